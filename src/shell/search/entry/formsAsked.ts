/*
 * Finds the empty form that a search text asks for. The text must hold a word for adding, and what
 * contentOf leaves of it must be one of the names in a fixed table. The caller gets a title and an
 * open function, and nothing opens until it calls that.
 */
import { open } from '@/core/navigation';
import type { Bilingual } from '@/core/screen';
import { openNamedAnniversary, openNewAnniversary } from '@/daily/birthdays/screens/form/openForm';
import { openNewEvent } from '@/daily/events/screens/form/openForm';
import { notesScreen } from '@/daily/notes/screens/tool';
import { contentOf } from '../words/questions';

/** An empty form that people ask for. */
interface Form {
  title: Bilingual;
  open: () => void;
}

/**
 * The words are the source of a pattern that is anchored at both ends below, so 生日 doesn't take
 * 农历生日 from the row above it.
 */
const FORMS: readonly (Form & { words: string })[] = [
  {
    words: '日程|行程|提醒|活动|事件|event|appointment|reminder|meeting',
    title: { zh: '新建日程', en: 'New event' },
    open: () => openNewEvent(),
  },
  {
    words: '待办(?:事项)?|任务|事项|to ?do|task',
    title: { zh: '新建待办', en: 'New to-do' },
    open: () => open(notesScreen, { tab: 'todo' }),
  },
  {
    words: '打卡(?:项目?)?|习惯|habit',
    title: { zh: '新建打卡', en: 'New habit' },
    open: () => open(notesScreen, { tab: 'habit' }),
  },
  {
    words: '[农阴]历(?:生日|忌日)|(?:save )?lunar birthday',
    title: { zh: '添加农历生日', en: 'Add a lunar birthday' },
    open: () => openNamedAnniversary('', { isLunar: true }),
  },
  {
    words: '生日|忌日|(?:结婚)?纪念日|(?:save )?birthday|anniversary',
    title: { zh: '添加生日或纪念日', en: 'Add a birthday or anniversary' },
    open: openNewAnniversary,
  },
];

/**
 * 设置 doesn't count as adding. The English words are in lower case alone, so the text has to be
 * normalised first.
 */
const ADDING = /[增加建记写]|输入|录入|设(?!置)|\b(?:add|save|new|create|set|make|enter)\b/;
const forms = FORMS.map(({ words, ...form }) => ({ form, named: new RegExp(`^(?:${words})$`) }));

/** 加个日程, 怎么加生日, "new event": takes a normalised text that says nothing else. */
export function formAsked(text: string): Form | undefined {
  // A bare 生日 or "habit" stops here, as it names a thing without asking to add it.
  if (!ADDING.test(text)) return undefined;
  const asked = contentOf(text);
  return forms.find(({ named }) => named.test(asked))?.form;
}
