/*
 * Moves events between the app and iCalendar files: the export writes events and anniversaries
 * into one text and shares it, the import merges the events of a picked file into the stored list.
 * The import first tries the merge on a loaded copy, asks about look-alikes, large numbers and the
 * user's own events, then merges again on the list that changeRecord hands over. If the user
 * closes the question about look-alikes or own events, or declines to add many, it ends with
 * nothing written. What the questions and the closing report say comes from one table in Chinese
 * and English.
 */
import { dateText } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import { counted } from '@/base/language/counted';
import { late } from '@/base/lateModule';
import { ownWork } from '@/base/ownWork';
import { changeRecord, loadForFile, loadRecord } from '@/core/records';
import { app } from '@/core/state';
import { inUsersScript, reasonOf, textsOf } from '@/core/texts';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { ask, notify } from '@/platform/dialog';
import { EncodingError, ZipError } from '@/platform/documents/decodeText';
import { pickTextFile, shareTextFile } from '@/platform/documents/files';
import type { Event } from '../event';
import { eventList } from '../eventList';
import { noteLines } from '../ical/importNotes';
import { knownIds, withKnownIds } from '../ical/knownIds';
import { type FileEvents, listWithFile, wholeId } from '../ical/listWithFile';
import { ownIn, type Touched, touchedBy } from '../ical/touched';
import { nextOccurrence } from '../recurrence';

/** So many new events come in only after a question: they go one by one. */
const MANY_EVENTS = 50;
/**
 * With five different titles, namesOf names three and passes 2 on to the closing phrase.
 */
const MOST_TITLES = 3;
const LONGEST_TITLE = 20;

/** Hands out all events and birthdays as one calendar file. */
export async function exportIcs(): Promise<void> {
  const { title, nothing, lacking, unavailable } = textsOf(TEXTS);
  const events = await loadForFile(eventList);
  // If the events could not be had, the anniversaries are not loaded either, so one failure does
  // not bring two messages.
  const anniversaries = events && (await loadForFile(anniversaryList));
  // An empty list is truthy, so this stops only for a list that was not delivered. Going on would
  // hand out a file that lacks those entries without saying so.
  if (!events || !anniversaries) return;
  if (events.length + anniversaries.length === 0) return notify(title, nothing);
  try {
    const { toICS } = await late(import('../ical/icalExport'));
    const leftOut: string[] = [];
    const text = ownWork(() =>
      toICS(events, anniversaries, {
        calName: '岚书',
        lang: app().settings.lang,
        inScript: inUsersScript,
        // An entry that can't be written doesn't stop the export; its name is kept for the message
        // after sharing.
        onLeftOut: (name) => leftOut.push(name),
      }),
    );
    const name = `lanshu-${dateText(app().now)}.ics`;
    await shareTextFile({ name, type: 'text/calendar', text, title });
    // Reached only once sharing has resolved. If it throws, the message in the catch block is the
    // only one.
    if (leftOut.length > 0) notify(title, lacking(leftOut));
  } catch (error) {
    notify(title, reasonOf(error, unavailable));
  }
}

/** Takes up the events of a calendar file. What it would do to the user's own ones, it asks first. */
export async function importIcs(): Promise<void> {
  const { title, imported, silent, removed, asInFile, kept, cut, invalid, packed, encoding } =
    textsOf(TEXTS);
  try {
    const text = await pickTextFile();
    // Null ends the import without a word. The strict comparison lets an empty text go on to the
    // parser, so that it can still be reported.
    if (text === null) return;
    const { fromICS } = await late(import('../ical/icalImport'));
    const read = ownWork(() => fromICS(text));
    // Notes count as content, too: a file without events that has something to report goes on, and
    // its notes reach the final message.
    if (read.events.length + read.notes.length === 0) {
      return notify(title, read.breaksOff ? cut : invalid);
    }
    const before = await loadRecord(eventList);
    const ids = ownWork(() => knownIds(read, before));
    // Three answers come back: true gives the file's events the ids known here, so they replace
    // what is there; false leaves the file's own ids, so both stand; null ends the import.
    const isNewer = await replacesAlike(read.events.filter((event) => ids.has(wholeId(event))));
    if (isNewer === null) return;
    const file = isNewer ? ownWork(() => withKnownIds(read, ids)) : read;
    // A trial run: nothing is stored yet, it only shows what the questions below have to ask
    // about.
    const after = ownWork(() => listWithFile(before, file));
    const known = new Set(before.map(({ id }) => id));
    const keepsBoth = ids.size > 0 && !isNewer;
    // Only events with an id new to the list count: of 60 in the result, 20 of them here before,
    // 40 are new, which is below the limit. Whoever keeps look-alikes beside each other is not
    // asked for the number as well.
    if (!keepsBoth && !(await mayAdd(after.filter(({ id }) => !known.has(id))))) return;
    const mayTouch = await mayTouchOwn(before, file, after);
    if (mayTouch === null) return;
    let came: Event[] = [];
    let others: Touched = { deleted: [], changed: [] };
    // The merge is done again on the list as it is at the time of writing, which may have changed
    // while the questions were open. The report is built from this run, not from the trial.
    const saved = await changeRecord(eventList, (list) => {
      // An empty last argument protects nothing. After a no, the user's own events that the file
      // speaks of are passed, and they stay as they are.
      const all = listWithFile(list, file, mayTouch ? [] : ownIn(list, file));
      const unchanged = new Set(list);
      const inFile = new Set(file.events.map(({ id }) => id));
      // Compared by object, not by content: an event that the merge hands on as the same object
      // has not come from the file. One that is built anew counts, even if it says the same as
      // before.
      came = all.filter((event) => inFile.has(event.id) && !unchanged.has(event));
      others = touchedBy(file, list, all).others;
      return all;
    });
    if (!saved) return;
    const today = dateText(app().now);
    // An event that has no occurrence left from today on is not counted, as a reminder would do
    // nothing for it.
    const isSilent = (event: Event) =>
      event.remind === null && nextOccurrence(event, today) !== null;
    const silentOnes = came.filter(isSilent).length;
    const lines = silentOnes > 0 ? [silent(silentOnes)] : [];
    lines.push(...noteLines(file.notes, app().settings.lang));
    if (others.deleted.length > 0) lines.push(removed(namesOf(others.deleted)));
    if (others.changed.length > 0) lines.push(asInFile(namesOf(others.changed)));
    if (!mayTouch) lines.push(kept);
    if (file.breaksOff) lines.push(cut);
    // These are part of the total, not added to it: 5 imported with 2 known means 3 new ones.
    const knownOnes = came.filter(({ id }) => known.has(id)).length;
    notify(title, [imported(came.length, knownOnes), ...lines].join('\n'));
  } catch (error) {
    const unread = error instanceof EncodingError ? encoding : invalid;
    // The error's class picks the text that goes to reasonOf: packed for an archive, encoding for
    // letters that can't be read, invalid for the rest.
    notify(title, reasonOf(error, error instanceof ZipError ? packed : unread));
  }
}

/** Asks whether a file has a newer version of the events that look the same here, or those of somebody else. */
async function replacesAlike(events: readonly Event[]): Promise<boolean | null> {
  // False without a question means that nothing looks alike, and the caller takes the file as it
  // is.
  if (events.length === 0) return false;
  const { alike, newerOrOther, update, keepBoth, andOthers } = textsOf(TEXTS);
  const message = newerOrOther(namesOf(events, andOthers));
  // The second argument is the answer for a question that is closed, so that closing it is not
  // mistaken for keeping both.
  return ask({ title: alike, message, yes: update, no: keepBoth, harmless: true }, null);
}

/** Asks about many new events: the file may be the wrong one. */
async function mayAdd(events: readonly Event[]): Promise<boolean> {
  // 49 new events come in unasked, 50 bring up the question.
  if (events.length < MANY_EVENTS) return true;
  const { many, add, cancel, andOthers } = textsOf(TEXTS);
  const message = namesOf(events, andOthers);
  return ask({ title: many(events.length), message, yes: add, no: cancel, harmless: true });
}

/**
 * True also if the file touches nothing of the user's own. False keeps those events and still
 * imports the others, null gives up the whole import.
 */
async function mayTouchOwn(
  list: readonly Event[],
  file: FileEvents,
  after: readonly Event[],
): Promise<boolean | null> {
  const { deleted, changed } = ownWork(() => touchedBy(file, list, after).own);
  if (deleted.length + changed.length === 0) return true;
  const { question, deletes, changes, others, yes, no } = textsOf(TEXTS);
  const lines = [
    ...(deleted.length > 0 ? [deletes(namesOf(deleted))] : []),
    ...(changed.length > 0 ? [changes(namesOf(changed))] : []),
    others,
  ];
  return ask({ title: question, message: lines.join('\n'), yes, no }, null);
}

/** The first few titles, and how many more there are. */
function namesOf(events: readonly Event[], more = textsOf(TEXTS).more): string {
  const { names } = textsOf(TEXTS);
  // The days of one timetable may be several events.
  const titles = [...new Set(events.map(({ title }) => shortened(title, LONGEST_TITLE)))];
  // Counted after titles are shortened and doubles dropped, so two long titles that shorten to the
  // same text are one. Up to three titles give zero or less, and nothing is added.
  const rest = titles.length - MOST_TITLES;
  return names(titles.slice(0, MOST_TITLES)) + (rest > 0 ? more(rest) : '');
}

/**
 * Both languages need the same keys with the same parameters, since the callers take the texts
 * apart without knowing which language they get.
 */
const TEXTS = {
  zh: {
    title: '日程',
    nothing: '还没有日程或纪念日可以导出',
    lacking: (titles: string[]) =>
      `文件里没有「${titles.join('」「')}」：日历文件写不下它的日期。其余的都在里面。`,
    unavailable: '当前设备暂不支持系统分享。',
    invalid: '没有读到日程，确认是 .ics 日历文件',
    packed: '这个文件不能直接读。它要是 .zip 压缩包，就先解压，再导入里面的 .ics 日历文件。',
    encoding:
      '这台设备读不出这个文件里的文字。它要是 .ics 日历文件，就在电脑上另存为 UTF-8，再导入一次。',
    imported: (count: number, known: number) =>
      `导入了 ${count} 条日程${known > 0 ? `，其中 ${known} 条原来就有` : ''}`,
    silent: (count: number) => `其中 ${count} 条没有提醒，点开就能加上`,
    removed: (titles: string) => `这里原有的${titles}也已去掉`,
    asInFile: (titles: string) => `这里原有的${titles}已改成文件里的样子`,
    kept: '你自己的日程没有动',
    cut: '这个文件不完整，后面的日程可能缺了；重新下载后再导入一次',
    alike: '这里已经有一样的日程',
    newerOrOther: (titles: string) =>
      `${titles}。文件是它们的新版本，就更新；是另一份，比如另一个班的，就都留下。`,
    update: '更新',
    keepBoth: '都留下',
    many: (count: number) => `导入 ${count} 条日程？`,
    // Takes no number although namesOf passes one: the question about many events has it in its
    // title already.
    andOthers: () => '等',
    add: '导入',
    cancel: '取消',
    question: '这个文件会改动你自己的日程',
    deletes: (titles: string) => `要删掉：${titles}`,
    changes: (titles: string) => `要改成文件里的样子：${titles}`,
    others: '选哪个，其余的都照常导入。',
    yes: '照文件改',
    no: '保留我的',
    // The joint closes one quotation and opens the next, so a and b become 「a」「b」. An empty list
    // would leave an empty pair, which is why the callers check the length first.
    names: (titles: string[]) => `「${titles.join('」「')}」`,
    more: (count: number) => `和另外 ${count} 条`,
  },
  en: {
    title: 'Events',
    nothing: 'Nothing to export yet',
    lacking: (titles: string[]) =>
      `The file lacks “${titles.join('”, “')}”, whose dates no calendar file can hold. Everything else is in it.`,
    unavailable: 'Sharing is not available on this device.',
    invalid: 'No events found; make sure it is an .ics calendar file',
    packed:
      'That file can’t be read as it is. If it is a .zip archive, unpack it first, then import the .ics calendar file in it.',
    encoding:
      'This device can’t read the text in that file. If it is an .ics calendar file, save it as UTF-8 on a computer, then import it again.',
    imported: (count: number, known: number) =>
      `Imported ${counted(count, 'event')}${known > 0 ? ` (${known} already here)` : ''}`,
    silent: (count: number) =>
      `${count} of them ${count === 1 ? 'has' : 'have'} no reminder; tap one to add it`,
    removed: (titles: string) => `Removed here, too: ${titles}`,
    asInFile: (titles: string) => `Changed to what the file says: ${titles}`,
    kept: 'Your own events are as they were',
    cut: 'The file breaks off, so events may be missing; download it again, then import it once more',
    alike: 'The same events are already here',
    newerOrOther: (titles: string) =>
      `${titles}. If the file is a newer version of them, update them. If it is another one, such as another class’s, keep both.`,
    update: 'Update',
    keepBoth: 'Keep both',
    many: (count: number) => `Import ${counted(count, 'event')}?`,
    andOthers: () => ' and others',
    add: 'Import',
    cancel: 'Cancel',
    question: 'This file changes events of your own',
    deletes: (titles: string) => `To be deleted: ${titles}`,
    changes: (titles: string) => `To become what the file says: ${titles}`,
    others: 'All others come in either way.',
    yes: 'Follow the file',
    no: 'Keep mine',
    names: (titles: string[]) => `“${titles.join('”, “')}”`,
    more: (count: number) => ` and ${count} more`,
  },
};
