import { maybe, oneOf } from '@/base/checks';
import { isDateText } from '@/base/dates';
import { tool } from '@/core/screen';
import { remindersSwitch } from '@/daily/reminders/remindersSwitch';
import { draftsRecord } from '../drafts';
import { notesRecord } from '../notesRecord';

export const notesScreen = tool({
  key: 'notes',
  title: { zh: '待办 · 记事 · 打卡', en: 'To-do · Notes · Habits' },
  tile: {
    group: 'calendar',
    icon: 'checkbox-outline',
    text: {
      zh: '要做的事、每天的记事、习惯打卡，只存在本机',
      en: 'Tasks, daily notes and habit check-ins, on this device only',
    },
  },
  at: { tab: maybe(oneOf(['todo', 'memo', 'habit'])), date: maybe(isDateText) },
  load: () => import('./NotesScreen').then((file) => file.NotesScreen),
  given: ({ today, settings, read }) => {
    // Loads the drafts without passing them on, or each letter would redraw the whole screen. The boxes
    // read them when they open.
    read(draftsRecord);
    return {
      today,
      weekStart: settings.weekStart,
      notes: read(notesRecord),
      remindersOn: read(remindersSwitch) === 1,
    };
  },
});
