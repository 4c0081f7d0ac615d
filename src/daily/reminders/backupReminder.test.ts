/*
 * Checks when the next backup reminder comes and whether the banner shows, for clocks that were
 * right, slightly ahead or years ahead. Each case changes a few fields of an otherwise empty state
 * and is put through both the status and the plan, which have to agree on the same due day.
 */
import { expect, test } from 'vitest';
import { dateText } from '@/base/dates';
import { type BackupState, backupStatus, planBackupReminder } from './backupReminder';

const NOW = new Date(2026, 4, 20, 12);

/** Local noon, so many days before now. */
const ago = (days: number) => new Date(2026, 4, 20 - days, 12).toISOString();

// For the overdue case the last backup was on 10 April, so it fell due on 10 May. Weekly steps
// lead over the 17th to the 24th, the first morning after NOW, 44 days after the backup.
test.each<[string, Partial<BackupState>, { on: string; days?: string; banner: boolean }]>([
  ['nothing known', {}, { on: '2026-06-19', banner: false }],
  ['first used ten days ago', { firstLaunchAt: ago(10) }, { on: '2026-06-09', banner: false }],
  ['backed up today', { lastBackupAt: ago(0) }, { on: '2026-06-19', days: '30', banner: false }],
  // Due on 10 May, and each week after that.
  ['overdue', { lastBackupAt: ago(40) }, { on: '2026-05-24', days: '44', banner: true }],
  [
    'overdue and put off',
    { lastBackupAt: ago(40), backupSnoozeUntil: ago(-7) },
    { on: '2026-05-31', days: '51', banner: false },
  ],
  [
    'put off a moment ago, by a clock that is ahead of the screen',
    { lastBackupAt: ago(40), backupSnoozeUntil: new Date(2026, 4, 27, 12, 1).toISOString() },
    { on: '2026-05-31', days: '51', banner: false },
  ],
  [
    'overdue, and put off while the clock was years ahead',
    { lastBackupAt: ago(40), backupSnoozeUntil: ago(-9000) },
    { on: '2026-05-24', days: '44', banner: true },
  ],
  [
    'backed up while the clock was years ahead',
    { lastBackupAt: ago(-9000), firstLaunchAt: ago(40) },
    { on: '2026-05-24', banner: true },
  ],
  ['an unreadable date', { lastBackupAt: 'May' }, { on: '2026-06-19', banner: false }],
])('%s', (_, given, { on, days, banner }) => {
  const state: BackupState = {
    lastBackupAt: null,
    firstLaunchAt: null,
    backupSnoozeUntil: null,
    backupRemind: true,
    ...given,
  };
  expect(backupStatus(state, NOW).showBanner).toBe(banner);
  const [reminder, ...more] = planBackupReminder(state, NOW, true, 'zh');
  expect(more).toEqual([]);
  expect(reminder?.date).toBe(on);
  // The text for somebody who never made a backup has no number, so the match gives undefined,
  // just as `days` is when a case leaves it out.
  expect(reminder?.body.match(/\d+/)?.[0]).toBe(days);
  expect(reminder && [dateText(reminder.fireAt), reminder.fireAt.getHours()]).toEqual([on, 10]);
  // Without data to lose, or with the switch off, even an overdue backup plans nothing.
  expect(planBackupReminder(state, NOW, false, 'zh')).toEqual([]);
  expect(planBackupReminder({ ...state, backupRemind: false }, NOW, true, 'zh')).toEqual([]);
});
