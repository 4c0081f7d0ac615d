/*
 * Describes the birthdays tool for the calendar group; its screen module is imported only when
 * load runs.
 */
import { tool } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { remindersSwitch } from '@/daily/reminders/remindersSwitch';

export const birthdays = tool({
  key: 'anniversary',
  title: { zh: '生日与纪念日', en: 'Birthdays & anniversaries' },
  tile: {
    group: 'calendar',
    icon: 'gift-outline',
    text: {
      zh: '农历生日与纪念日，自动推算下次日期',
      en: 'Lunar birthdays with the next date worked out for you',
    },
  },
  load: () => import('./AnniversaryScreen').then((file) => file.AnniversaryScreen),
  // The switch counts as on only when it reads exactly 1; any other value gives false.
  given: ({ read, today }) => ({
    anniversaries: read(anniversaryList),
    remindersOn: read(remindersSwitch) === 1,
    today,
  }),
});
