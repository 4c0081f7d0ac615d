/*
 * Defines the home screen: its component comes through a dynamic import when needed, and its props
 * are derived from the clock, the settings and the stored lists.
 */
import { screen } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { eventList } from '@/daily/events/eventList';
import { countNotes } from '@/daily/notes/notes';
import { notesRecord } from '@/daily/notes/notesRecord';
import { backupStatus } from '@/daily/reminders/backupReminder';

export const home = screen({
  key: 'home',
  load: () => import('./HomeScreen').then((file) => file.HomeScreen),
  given: ({ now, settings, read }) => {
    const own = { events: read(eventList), anniversaries: read(anniversaryList) };
    const { showBanner, daysSince } = backupStatus(settings, now);
    // Users who have nothing else may have notes, and only they wait for them.
    const hasData = () =>
      own.events.length + own.anniversaries.length > 0 || countNotes(read(notesRecord)) > 0;
    // The order of the conditions matters: notes are read only if the banner is due and both lists
    // are empty. One anniversary is enough to skip them.
    return { now, settings, ...own, backup: showBanner && hasData() ? { daysSince } : null };
  },
});
