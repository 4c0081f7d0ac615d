/*
 * Describes the birthday list as a tool: its tile, its search words, the component to load and the
 * data handed to it.
 */
import { anniversaryList } from '@/birthdays/anniversaryList';
import { tool } from '@/core/screen';
import { remindersSwitch } from '@/reminders/remindersSwitch';

export const birthdays = tool({
  key: 'anniversary',
  title: { zh: '生日与纪念日', en: 'Birthdays & anniversaries' },
  tile: {
    group: 'calendar',
    icon: 'notifications-outline',
    title: { zh: '生日提醒', en: 'Reminders' },
    text: {
      zh: '农历生日与纪念日，自动推算下次日期',
      en: 'Lunar birthdays with the next date worked out for you',
    },
  },
  words:
    '生日、正数日、第几天、多少天、在一起、恋爱纪念日、百天、100天、1000天、520天、纪念日、倒数日、倒计时、周年、birthday、anniversary、countdown',
  // Importing inside the function puts off loading the component until `load` is called.
  load: () => import('./AnniversaryScreen').then((file) => file.AnniversaryScreen),
  // Reminders count as on only when the switch holds exactly 1.
  given: ({ read, today }) => ({
    anniversaries: read(anniversaryList),
    remindersOn: read(remindersSwitch) === 1,
    today,
  }),
});
