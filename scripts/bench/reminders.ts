/*
 * Times the planning of reminders for 10,000 events and 500 to-dos from 25 different days, and
 * gives the median against the bare library. The sources are built once, before the clock starts.
 */
import { addDays, dateOf } from '@/base/dates';
import { normalizeSettings } from '@/core/settings';
import { normalizeNotes } from '@/daily/notes/notes';
import { planAll } from '@/daily/reminders/plan';
import { timeBareYear } from './calendar';
import { manyEvents } from './events';
import { median, type Row } from './row';

const TODOS = 500;
const ROUNDS = 25;
const FIRST_DAY = '2026-01-01';

/** How long all reminders take to plan, each time for another month. */
export function reminderRows(): Row[] {
  const todos = Array.from({ length: TODOS }, (_, index) => ({
    id: `${index}`,
    title: '交房租',
    due: addDays(FIRST_DAY, index),
    time: '09:00',
  }));
  const sources = {
    anniversaries: [],
    events: manyEvents(),
    notes: normalizeNotes({ todos }),
    settings: normalizeSettings({ dailyBrief: true, festivalAlerts: { on: true } }),
  };
  const times = Array.from({ length: ROUNDS }, (_, round) => {
    // Round 24 plans from 2027-12-22. The last to-do is due on 2027-05-15, so from round 17 on
    // they all lie in the past.
    const now = dateOf(addDays(FIRST_DAY, 30 * round));
    const start = performance.now();
    planAll(sources, now);
    // The subtraction comes first, so the bare year's own run doesn't count.
    return (performance.now() - start) / timeBareYear(now.getFullYear());
  });
  const name = 'all reminders of 10,000 events and 500 to-dos, against the same';
  return [{ name, value: median(times), unit: 'times', limit: 2.4 }];
}
