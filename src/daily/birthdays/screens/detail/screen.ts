/*
 * Declares the page of one saved record, found by the id in its address. The title is the record's
 * name, or the general one when no record has that id.
 */
import { isText } from '@/base/checks';
import { screen } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { remindersSwitch } from '@/daily/reminders/remindersSwitch';
import { birthReadings, birthTools } from './birthSections';

export const birthDetail = screen({
  key: 'annDetail',
  title: ({ read }, { id }) =>
    read(anniversaryList).find((record) => record.id === id)?.name ?? {
      zh: '生日与纪念日',
      en: 'Birthdays & anniversaries',
    },
  insideOnly: true,
  at: { id: isText },
  load: async () => {
    // All at once, so that nothing moves on the page after it has been drawn.
    const sections = Promise.allSettled([birthTools.load(), birthReadings.load()]);
    // The tools and readings are already loading by now, so the wait is that of the slowest
    // module, not the sum.
    const { BirthDetailScreen } = await import('./BirthDetailScreen');
    // allSettled doesn't reject, so a tool that fails to load can't keep the page from opening.
    await sections;
    return BirthDetailScreen;
  },
  given: ({ read, today, settings }) => ({
    anniversaries: read(anniversaryList),
    remindersOn: read(remindersSwitch) === 1,
    today,
    settings,
  }),
});
