/*
 * Registers the search for favourable days as a tool, with its tile, the matter it may be opened
 * at, and a screen that is imported only when load is called.
 */
import { isText, maybe } from '@/base/checks';
import { tool } from '@/core/screen';
import { ownBirthday } from '@/daily/birthdays/anniversary';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';

/**
 * Any text passes the check on matter; ZeJiScreen turns an unknown key into its default.
 */
export const zeji = tool({
  key: 'zeji',
  title: { zh: '择日', en: 'Pick a date' },
  tile: {
    group: 'folk',
    icon: 'sparkles-outline',
    text: {
      zh: '按事项查近期适合的日子，标出值神与冲的生肖',
      en: 'Days the almanac marks suitable for what you plan to do',
    },
  },
  at: { matter: maybe(isText) },
  load: () => import('./ZeJiScreen').then((file) => file.ZeJiScreen),
  given: ({ read, today, settings }) => ({
    today,
    own: ownBirthday(read(anniversaryList), settings.selfId),
  }),
});
