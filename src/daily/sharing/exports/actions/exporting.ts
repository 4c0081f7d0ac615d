import { addDays, addMonths, type DateText, dateText } from '@/base/dates';
import { loadForFile } from '@/core/records';
import { app } from '@/core/state';
import { inUsersScript, textsOf, wantsTraditional } from '@/core/texts';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { eventList } from '@/daily/events/eventList';
import { shareFile, shareTextFile } from '@/platform/documents/files';
import { makePdf, printHtml } from '@/platform/documents/printing';
import { almanacIcs } from '../almanacIcs';
import { collectAlmanacItems, type Kind, windowOf } from '../almanacItems';
import { monthPrintHtml } from '../monthPrint';
import { type PersonalMarks, personalMarks } from '../personalMarks';

/** How far an export came that failed. */
export type Failure = 'notMade' | 'notShared' | 'notPrinted';

/** The months that a user wants on paper. */
interface MonthChoice {
  /** The first day of the first month. */
  from: DateText;
  count: number;
  withMine: boolean;
}

/** Hands out the almanac of the coming years as a calendar file. */
export function shareAlmanac(years: number, kinds: readonly Kind[]): Promise<Failure | null> {
  const { now } = app();
  const today = dateText(now);
  const { calendar, title } = textsOf(TEXTS);
  return inSteps(
    async () => {
      const items = collectAlmanacItems(windowOf(today, years), kinds).map((item) => ({
        ...item,
        title: inUsersScript(item.title),
        note: inUsersScript(item.note),
      }));
      return almanacIcs(items, inUsersScript(calendar), now);
    },
    (text) =>
      shareTextFile({ name: `lanshu-holidays-${today}.ics`, type: 'text/calendar', text, title }),
    'notShared',
  );
}

export function printMonths(choice: MonthChoice): Promise<Failure | null> {
  return inSteps(() => monthsHtml(choice), printHtml, 'notPrinted');
}

/** Hands the months out as a PDF. */
export function shareMonths(choice: MonthChoice): Promise<Failure | null> {
  const name = `lanshu-calendar-${choice.from.slice(0, 7)}.pdf`;
  const { title } = textsOf(TEXTS);
  return inSteps(
    async () => {
      const html = await monthsHtml(choice);
      return html === null ? null : makePdf(html);
    },
    ({ uri }) => shareFile({ uri, name, type: 'application/pdf', title }),
    'notShared',
  );
}

/** Makes something and hands it out. Null when all went well, or the user has been told already. */
async function inSteps<Made>(
  make: () => Promise<Made | null>,
  handOut: (made: Made) => Promise<unknown>,
  failure: Failure,
): Promise<Failure | null> {
  let step: Failure = 'notMade';
  try {
    const made = await make();
    step = failure;
    if (made !== null) await handOut(made);
    return null;
  } catch {
    return step;
  }
}

/** Null when the user's own days can't be read. */
async function monthsHtml({ from, count, withMine }: MonthChoice): Promise<string | null> {
  const to = addDays(addMonths(from, count), -1);
  const marks = withMine ? await marksBetween(from, to) : {};
  const { settings } = app();
  const traditional = wantsTraditional(settings);
  return (
    marks && monthPrintHtml({ from, count, marks, traditional, weekStart: settings.weekStart })
  );
}

async function marksBetween(from: DateText, to: DateText): Promise<PersonalMarks | null> {
  const events = await loadForFile(eventList);
  const anniversaries = events && (await loadForFile(anniversaryList));
  return anniversaries && personalMarks(events, anniversaries, from, to, app().settings.lang);
}

const TEXTS = {
  zh: { calendar: '岚书 · 节假日节气', title: '导出与打印' },
  en: { calendar: 'Lanshu · Holidays & terms', title: 'Export & print' },
};
