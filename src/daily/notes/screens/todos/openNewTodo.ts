import { open } from '@/core/navigation';
import { changeDrafts } from '../../actions/drafting';
import { notesScreen } from '../tool';

/** Opens the to-dos with a new one in their box. What was begun there before stays in front of it. */
export async function openNewTodo(title: string): Promise<void> {
  await changeDrafts(({ todo }) =>
    todo.includes(title) ? {} : { todo: `${todo} ${title}`.trim() },
  );
  open(notesScreen, { tab: 'todo' });
}
