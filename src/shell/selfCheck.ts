/*
 * Carries out one check, named by the action in a JSON text, and writes its outcome to the store
 * as JSON. A table leads from the action to a function, whose result, or whose failure turned into
 * a result, is put beside the action and the time. The checks call the app's real features and so
 * have real effects: birthdays are added, widget ticks are taken in, a file is kept. The
 * calendar's check removes its copy again after reading it back.
 */
import { addDays, compareDates, type DateText, dateOf, dateText, isDateText } from '@/base/dates';
import { open } from '@/core/navigation';
import { loadRecord } from '@/core/records';
import { importBirthdays } from '@/daily/birthdays/actions/contacts';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { importCandidates } from '@/daily/birthdays/contacts';
import {
  removeSystemCalendarSync,
  SYNC_CALENDAR_TITLE,
  syncToSystemCalendar,
} from '@/daily/events/device/systemCalendar';
import { mapSystemEvents } from '@/daily/events/device/systemOccurrence';
import { notesRecord } from '@/daily/notes/notesRecord';
import { cardPicture } from '@/daily/sharing/dayCard/actions/cardPicture';
import { dayCard } from '@/daily/sharing/dayCard/screens/screen';
import { almanacIcs } from '@/daily/sharing/exports/almanacIcs';
import { collectAlmanacItems, DEFAULT_KINDS, windowOf } from '@/daily/sharing/exports/almanacItems';
import { monthPrintHtml } from '@/daily/sharing/exports/monthPrint';
import { takeWidgetOperations } from '@/daily/widgets/actions/widgetFiles';
import { appLockAvailable, authenticateDetailed } from '@/platform/authentication';
import { readContacts } from '@/platform/contacts';
import { deviceCalendar } from '@/platform/deviceCalendar';
import { fileSize, keepTextFile } from '@/platform/documents/files';
import { makePdf } from '@/platform/documents/printing';
import { writeText } from '@/platform/storage/storedTexts';

/**
 * Lets a developer try on a real device what no test can: a request in the store, such as
 * {"action":"app-lock"}, is carried out at the next start, and its report is left there.
 */
type Check = (request: { date?: unknown }) => Promise<object>;

/**
 * There is one place for all checks, so each report replaces the one before.
 */
const REPORT_KEY = 'lanshu.selftest.result';
/** How long a screen takes to be drawn, at most. */
const DRAWING_MS = 1500;

const CHECKS: Record<string, Check> = {
  'app-lock': checkAppLock,
  'syscal-sync': checkCalendarCopy,
  'widget-ops': checkWidgetTicks,
  'contacts-import': checkContacts,
  'export-files': checkExports,
  'daycard-capture': checkDayCard,
};

/**
 * Resolves once the report is written. Text that isn't JSON rejects before any check runs, and no
 * report is written then.
 */
export async function runSelfCheck(text: string): Promise<void> {
  // The text "null" is valid JSON, and reading an action from null would throw.
  const request = JSON.parse(text) ?? {};
  const check = CHECKS[request.action];
  // An unknown action leaves an earlier report as it was.
  if (!check) return;
  // A failure becomes a report as well, as otherwise nothing in the store would tell of it.
  const report = await check(request).catch((failure) => ({
    state: 'failed',
    error: String(failure),
  }));
  // Taken after the check, so it tells when the check ended.
  const at = new Date().toISOString();
  // The report is spread last and would win over action and at, so no check may return fields of
  // these names.
  await writeText(REPORT_KEY, JSON.stringify({ action: request.action, at, ...report }));
}

async function checkAppLock() {
  const available = await appLockAvailable();
  // Asked even where no lock is available, so that the report has the reason, too. The null keeps
  // error in the report, since JSON drops what is undefined.
  const { success, error = null, types } = await authenticateDetailed('岚书自测');
  return { state: success ? 'unlocked' : 'failed', available, error, types };
}

/** Saves the widget's ticks and reports the notes after them. */
async function checkWidgetTicks() {
  // Has to be finished before the notes are loaded, or the report would show them without the
  // ticks.
  await takeWidgetOperations();
  const { todos, habits } = await loadRecord(notesRecord);
  return {
    todos: todos.map(({ id, done, due, doneCount }) => ({ id, done, due, doneCount })),
    habits: habits.map(({ id, checks }) => ({ id, checks })),
  };
}

/** Adds the birthdays that the contacts have and the user hasn't. */
async function checkContacts() {
  // A failed reading becomes undefined, which keeps it apart from null, reported as denied.
  const contacts = await readContacts().catch(() => undefined);
  if (!contacts) return { state: contacts === null ? 'denied' : 'unavailable' };
  const found = importCandidates(contacts, await loadRecord(anniversaryList));
  const added = found.filter(({ duplicate }) => !duplicate);
  await importBirthdays(added);
  // Lists duplicates, too, so there are as many names as found, not as imported. Without a year a
  // line ends in a bar, as in "name|calendar|5-12|".
  const names = found.map(({ name, calendar, month, day, startYear }) =>
    [name, calendar, `${month}-${day}`, startYear ?? ''].join('|'),
  );
  return { state: 'imported', found: found.length, imported: added.length, names };
}

/** Makes the almanac's calendar file, and a year to print. */
async function checkExports() {
  const now = new Date();
  const today = dateText(now);
  const items = collectAlmanacItems(windowOf(today, 1), DEFAULT_KINDS);
  const ics = almanacIcs(items, '岚书', now);
  // On 2025-10-06 this is 2025-01-01, so the twelve months are those of the current year, whatever
  // the day.
  const from = `${today.slice(0, 4)}-01-01`;
  const look = { marks: {}, traditional: false, weekStart: 0 } as const;
  const pdf = await makePdf(monthPrintHtml({ from, count: 12, ...look }));
  return {
    state: 'exported',
    icsEntries: items.length,
    icsBytes: ics.length,
    pdfPages: pdf.numberOfPages,
    pdfBytes: await fileSize(pdf.uri),
    pdfUri: pdf.uri,
    icsUri: keepTextFile('selftest.ics', ics),
  };
}

/** Draws a day's card, which has to be on the screen. */
async function checkDayCard({ date }: { date?: unknown }) {
  // A date that is absent or malformed is left out rather than reported, and the card opens
  // without one.
  open(dayCard, isDateText(date) ? { date } : {});
  // Opening doesn't tell when the card is drawn, and a picture taken at once could come too early.
  await new Promise((resolve) => setTimeout(resolve, DRAWING_MS));
  const uri = await cardPicture();
  return { state: 'captured', uri, size: await fileSize(uri) };
}

/** Copies samples into the app's own calendar, reads them back, and deletes that calendar in any case. */
async function checkCalendarCopy() {
  const today = dateText(new Date());
  const { ok, error = null, written } = await syncToSystemCalendar(samples(today), today, true);
  // A failed reading is held back here, so that the calendar is still removed before the error is
  // thrown on. Where the copying wasn't ok, the empty list counts as read, and readBackCount is 0.
  const [read] = await Promise.allSettled([ok ? readOwnCalendar(today, addDays(today, 60)) : []]);
  const removed = await removeSystemCalendarSync();
  if (read.status === 'rejected') throw read.reason;
  return {
    state: ok ? 'synced' : 'failed',
    error,
    written,
    readBack: read.value.slice(0, 12),
    readBackCount: read.value.length,
    removed,
  };
}

/**
 * All begin within two days, well inside the 60 that are read back. The fortnightly one falls on
 * days 1, 15, 29, 43 and 57 after today.
 */
const samples = (today: DateText) => [
  {
    id: 'st1',
    title: '自测-单次',
    date: addDays(today, 2),
    start: '09:00',
    end: '10:00',
    remind: 15,
    remindMore: [1440],
  },
  {
    id: 'st2',
    title: '自测-每两周',
    date: addDays(today, 1),
    start: '19:00',
    repeat: 'weekly',
    interval: 2,
    remind: null,
  },
  { id: 'st3', title: '自测-农历每月', date: today, repeat: 'lunarMonthly', remind: null },
];

/**
 * The events of the app's own calendar, each with its start as "2025-10-08 09:00" and its other
 * fields.
 */
async function readOwnCalendar(from: DateText, to: DateText) {
  if (!deviceCalendar) return [];
  const { platform } = deviceCalendar;
  const calendars = await deviceCalendar.calendars();
  const own = calendars.filter(({ title }) => title === SYNC_CALENDAR_TITLE).map(({ id }) => id);
  // The end is a day later, so that events during the last day are read, too.
  const events = await deviceCalendar.events(own, dateOf(from), dateOf(addDays(to, 1)));
  return events
    .map((event) => {
      // Events are mapped one at a time and only the first result is taken, so each gives one
      // line. An all-day event has no time, and its start is the date alone, as "2025-10-06".
      const [day] = mapSystemEvents([event], calendars, platform);
      const start = [day?.date, day?.event.start].filter(Boolean).join(' ');
      const { title, recurrence, alarms } = event;
      return { title, start, recurring: recurrence !== null, alarms: alarms.length };
    })
    .sort((a, b) => compareDates(a.start, b.start));
}
