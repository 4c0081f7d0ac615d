import { tool } from '@/core/screen';
import { remindersSwitch } from '@/reminders/remindersSwitch';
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
  words:
    '打卡提醒、打卡统计、完成率、热力图、清单、分组、优先级、重要、待办、待办提醒、重复待办、每月提醒、交房租、记事、日记、备忘、便签、打卡、习惯、签到、todo、memo、habit',
  load: () => import('./NotesScreen').then((file) => file.NotesScreen),
  given: ({ today, settings, read }) => {
    // Not handed on, or each letter would draw the whole screen anew: its boxes take it when they open.
    read(draftsRecord);
    return {
      today,
      weekStart: settings.weekStart,
      notes: read(notesRecord),
      remindersOn: read(remindersSwitch) === 1,
    };
  },
});
