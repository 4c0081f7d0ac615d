/*
 * Plans from a fixed noon and checks which reminders win the limited places, 60 unless a test
 * passes another number. Times earlier that day are already past, so morning series begin on the
 * following day. The fixtures go through the normalize functions first, which lets them give only
 * the fields that matter. Several checks read the last item of a plan or the first one with a
 * certain text, and so rely on planAll returning the earliest first.
 */
import { expect, test, vi } from 'vitest';
import { addDays, hm, timeText } from '@/base/dates';
import { normalizeSettings } from '@/core/settings';
import { normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { normalizeEvent } from '@/daily/events/event';
import { normalizeNotes } from '@/daily/notes/notes';
import { planAll } from './plan';
import type { PlannedNotification } from './plannedNotification';

/** One for each of the next hours, more than there is room for. */
const todos = Array.from({ length: 72 }, (_, hour) => ({
  id: `${hour}`,
  title: '喝水',
  due: addDays('2026-05-21', Math.floor(hour / 24)),
  time: hm(hour % 24, 30),
}));

// Briefs and alerts are taken off the 60 places before the to-dos get theirs: with both on, 60 -
// 12 - 7 leaves 41. All 72 to-dos fire within four days, so their rank is simply their wait and
// the later ones drop out.
test.each([
  [false, false, { todo: 60 }],
  [false, true, { todo: 48, festival: 12 }],
  [true, false, { todo: 53, brief: 7 }],
  [true, true, { todo: 41, festival: 12, brief: 7 }],
])('briefs (%s) and festival alerts (%s) have places of their own', (dailyBrief, on, shares) => {
  const settings = normalizeSettings({ dailyBrief, festivalAlerts: { on, zhai: 'ten' } });
  const sources = { anniversaries: [], events: [], notes: normalizeNotes({ todos }), settings };
  const planned = planAll(sources, new Date('2026-05-20T12:00'));
  const counts: Record<string, number> = {};
  for (const { id } of planned) {
    const [source = ''] = id.split(':');
    counts[source] = (counts[source] ?? 0) + 1;
  }
  // The comparison covers the whole record, so a reminder from a source that the row doesn't list
  // fails it too.
  expect(counts).toEqual(shares);
  // Of the user's own reminders, the earliest are planned.
  expect(planned.filter(({ kind }) => kind === 'todo').at(-1)?.id).toBe(`todo:${shares.todo - 1}`);
});

// The visit in 41 days is the next time of its kind, so it outranks medicines more than a week
// away and takes one place. Five medicines then share 59: eleven full days from 2026-05-21 and
// four reminders on 2026-06-01. With 200 places they share 199, which is 39 full days and four on
// 2026-06-29.
test.each([
  [1, 60, '2026-07-18', ['0 2026-07-18']],
  // The last day has room for four of them.
  [5, 60, '2026-06-01', ['3 2026-06-01', 'visit 2026-06-30']],
  [5, 200, '2026-06-29', ['3 2026-06-29', 'visit 2026-06-30']],
])(
  '%i daily medicines are announced in %i places until %s, and %j say that more follow',
  (count, places, last, withMore) => {
    const medicines = Array.from({ length: count }, (_, id) => ({
      id: `${id}`,
      title: '吃药',
      due: '2026-05-20',
      time: '07:30',
      repeat: 'daily' as const,
    }));
    const visit = {
      id: 'visit',
      title: '体检',
      due: '2026-06-30',
      time: '09:00',
      repeat: 'yearly',
    };
    const plan = planAll(
      {
        anniversaries: [],
        events: [],
        notes: normalizeNotes({ todos: [...medicines, visit] }),
        settings: normalizeSettings({ backupRemind: false }),
      },
      new Date('2026-05-20T12:00'),
      places,
    );
    const nameOf = ({ id, date }: PlannedNotification) => `${id.replace('todo:', '')} ${date}`;
    // Sixty days suffice for the longest case, one medicine on 59 days. The slice below cuts off
    // the fifth medicine of the last day.
    const daily = Array.from({ length: 60 }, (_, day) => addDays('2026-05-21', day))
      .filter((date) => date <= last)
      .flatMap((date) => medicines.map(({ id }) => `${id} ${date}`));
    expect(plan.map(nameOf).sort()).toEqual(
      [...daily.slice(0, places - 1), 'visit 2026-06-30'].sort(),
    );
    // The note starts at the last planned reminder not later than the first one left out. Medicine
    // 4 of 2026-06-01 fires at the same instant as medicine 3, so medicine 3 already carries it,
    // and so does the later visit.
    expect(plan.filter(({ body }) => body.includes('打开一次岚书')).map(nameOf)).toEqual(withMore);
  },
);

test('where places are few, habits make room after three days for pills and appointments', () => {
  const daily = (count: number, fields: object) =>
    Array.from({ length: count }, (_, id) => ({ ...fields, id: `${id}` }));
  // Briefs and alerts leave 41 places. Habits of three days (15), pills of seven (14) and the
  // three meetings come first, 32 in all. What remains goes by time, so habits of the 24th and
  // 25th come before pills of the 28th.
  const planned = planAll(
    {
      anniversaries: [],
      events: ['2026-05-26', '2026-05-27', '2026-05-28'].map((date) =>
        normalizeEvent({ title: '家长会', date, start: '18:00', remind: 60 }),
      ),
      notes: normalizeNotes({
        todos: daily(2, { title: '吃药', due: '2026-05-21', time: '07:30', repeat: 'daily' }),
        habits: daily(5, { name: '喝水', remindAt: '10:00' }),
      }),
      settings: normalizeSettings({ dailyBrief: true, festivalAlerts: { on: true, zhai: 'ten' } }),
    },
    new Date('2026-05-20T12:00'),
  );
  const lastOf = (title: string) => planned.findLast((item) => item.title.includes(title))?.date;
  expect([lastOf('家长会'), lastOf('吃药'), lastOf('喝水')]).toEqual([
    '2026-05-28',
    '2026-05-27',
    '2026-05-25',
  ]);
});

test('single lessons of the next weeks get their places in the order of their days', () => {
  // The ids count down while the days go up, so an order by id instead of by time would show.
  const lessons = Array.from({ length: 120 }, (_, id) => ({
    ...{ id: `${120 - id}`, title: '课', start: `1${id % 2}:00`, remind: 0 },
    date: addDays('2026-05-21', Math.floor(id / 2)),
  }));
  const sources = { anniversaries: [], notes: normalizeNotes({}), settings: normalizeSettings({}) };
  const events = lessons.map((lesson) => normalizeEvent(lesson));
  const planned = planAll({ ...sources, events }, new Date('2026-05-20T12:00'));
  const days = planned.filter(({ eventId }) => eventId).map(({ date }) => date);
  expect(days).toEqual(lessons.slice(0, days.length).map(({ date }) => date));
});

// Seven pills fall within the coming week. From the 28th on they rank behind the interviews, each
// of which is the next time of its own event within 60 days. The first reminder without a place is
// thus the pill of the 28th at 08:00, two hours before the first interview.
test('a daily pill that finds no place among many dates after a week says so on the last day before', () => {
  const pill = { title: '吃药', date: '2026-05-20', start: '08:00', repeat: 'daily', remind: 0 };
  const dates = Array.from({ length: 70 }, (_, id) => ({
    ...{ title: '面试', start: `1${id % 2}:00`, remind: 0 },
    date: addDays('2026-05-28', Math.floor(id / 2)),
  }));
  const sources = { anniversaries: [], notes: normalizeNotes({}), settings: normalizeSettings({}) };
  const events = [pill, ...dates].map((event) => normalizeEvent(event));
  const planned = planAll({ ...sources, events }, new Date('2026-05-20T12:00'));
  expect(planned.filter(({ title }) => title === '吃药')).toHaveLength(7);
  expect(planned.find(({ body }) => body.includes('打开一次岚书'))).toMatchObject({
    title: '吃药',
    date: '2026-05-27',
  });
});

test('the last festival alert says that more follow', () => {
  const settings = normalizeSettings({ festivalAlerts: { on: true } });
  const sources = { anniversaries: [], events: [], notes: normalizeNotes({}), settings };
  const planned = planAll(sources, new Date('2026-05-20T12:00'));
  // With a single alert, the check below couldn't tell the last from all.
  expect(planned.length).toBeGreaterThan(1);
  // The last alert itself counts as the start of the gap, so the note appears although nothing was
  // left out.
  expect(planned.filter(({ body }) => body.includes('打开一次岚书'))).toEqual(planned.slice(-1));
});

// Memos have no reminders themselves, but they are data worth a backup.
test.each([
  ['only memos', ['backup'], [{ id: '1', date: '2026-05-20', text: '桂花开了' }]],
  ['nothing yet', [], []],
])('a user who has %s is reminded of %j', (_, expected, memos) => {
  const notes = normalizeNotes({ memos });
  const sources = { anniversaries: [], events: [], notes, settings: normalizeSettings({}) };
  const planned = planAll(sources, new Date('2026-05-20T12:00'));
  expect(planned.map(({ id }) => id)).toEqual(expected);
});

test('every reminder keeps its time of day when the clocks change, and some count all day', () => {
  vi.stubEnv('TZ', 'America/New_York');
  const birthday = { id: 'birthday', name: '老周', calendar: 'solar', month: 4, day: 1 } as const;
  const planned = planAll(
    {
      anniversaries: [
        normalizeAnniversary({ ...birthday, startYear: 2025, remind: true, milestones: true }),
      ],
      events: [normalizeEvent({ title: '跑步', date: '2026-03-10', start: '07:30', remind: 30 })],
      notes: normalizeNotes({
        todos: [{ id: '1', title: '交房租', due: '2026-03-31', time: '18:00' }],
        habits: [{ id: '1', name: '早睡', remindAt: '22:00' }],
      }),
      settings: normalizeSettings({ dailyBrief: true, festivalAlerts: { on: true } }),
    },
    // Two days before summer time begins.
    new Date('2026-03-06T12:00'),
  );
  // Reminders with neither countsAllDay nor until leave the third part undefined, which join turns
  // into an empty text and trim removes.
  const times = planned.map(({ id, fireAt, countsAllDay, until }) => {
    const end = countsAllDay ? 'all day' : until && `to ${timeText(until)}`;
    return [id.split(':')[0], timeText(fireAt), end].join(' ').trim();
  });
  // Duplicates collapse, so each source has one line only if its time of day is the same before
  // and after the change. Habits shifted by an hour would add a second line.
  expect([...new Set(times)].sort()).toEqual([
    'backup 10:00',
    'birthday 09:00 all day',
    'brief 08:00 to 12:00',
    'evt 07:00 to 07:30',
    'festival 20:00 all day',
    'habit 22:00 all day',
    'todo 18:00 all day',
  ]);
});
