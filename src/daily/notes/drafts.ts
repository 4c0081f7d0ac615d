import { storedRecord } from '@/platform/storage/storedRecord';

/** The texts that the user has written and not added yet. */
export interface Drafts {
  todo: string;
  memo: string;
  habit: string;
}

const NOTHING: Drafts = { todo: '', memo: '', habit: '' };

/** They are stored, because the user can leave the screen without being asked, and phones may end the app. */
export const draftsRecord = storedRecord<Drafts>({
  key: 'lanshu.notesDrafts.v1',
  empty: () => NOTHING,
  restore: (json) => {
    const { todo, memo, habit } = Object(json);
    return { todo: textOf(todo), memo: textOf(memo), habit: textOf(habit) };
  },
  atOnce: true,
  // Another device may have a draft of its own in that place.
  backup: false,
});

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');
