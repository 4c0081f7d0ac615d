/*
 * Describes the page of one record, found in the stored list by the `id` it is opened with, and
 * picks the data its component is given.
 */
import { anniversaryList } from '@/birthdays/anniversaryList';
import { screen } from '@/core/screen';
import { remindersSwitch } from '@/reminders/remindersSwitch';

export const birthDetail = screen({
  key: 'annDetail',
  // An id no longer in the list gets the general title.
  title: ({ read }, { id }) =>
    read(anniversaryList).find((record) => record.id === id)?.name ?? {
      zh: '生日与纪念日',
      en: 'Birthdays & anniversaries',
    },
  insideOnly: true,
  load: () => import('./BirthDetailScreen').then((file) => file.BirthDetailScreen),
  given: ({ read, today, settings }) => ({
    anniversaries: read(anniversaryList),
    remindersOn: read(remindersSwitch) === 1,
    today,
    settings,
  }),
});
