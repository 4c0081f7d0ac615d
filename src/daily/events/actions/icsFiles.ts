import { dateText } from '@/base/dates';
import { counted } from '@/base/language/counted';
import { changeRecord, loadForFile } from '@/core/records';
import { app } from '@/core/state';
import { textsOf } from '@/core/texts';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { notify } from '@/platform/dialog';
import { EncodingError } from '@/platform/documents/decodeText';
import { pickTextFile, shareTextFile } from '@/platform/documents/files';
import { eventList } from '../eventList';
import { importInto } from '../ical/importInto';
import { noteLines } from '../ical/importNotes';

/** Hands out all events and birthdays as one calendar file. */
export async function exportIcs(): Promise<void> {
  const { title, nothing, lacking, unavailable } = textsOf(TEXTS);
  const events = await loadForFile(eventList);
  const anniversaries = events && (await loadForFile(anniversaryList));
  if (!events || !anniversaries) return;
  if (events.length + anniversaries.length === 0) return notify(title, nothing);
  try {
    const { toICS } = await import('../ical/icalExport');
    const leftOut: string[] = [];
    await shareTextFile({
      name: `lanshu-${dateText(app().now)}.ics`,
      type: 'text/calendar',
      text: toICS(events, anniversaries, {
        calName: '岚书',
        lang: app().settings.lang,
        onLeftOut: (name) => leftOut.push(name),
      }),
      title,
    });
    if (leftOut.length > 0) notify(title, lacking(leftOut));
  } catch {
    notify(title, unavailable);
  }
}

export async function importIcs(): Promise<void> {
  const { title, imported, removed, invalid, encoding } = textsOf(TEXTS);
  try {
    const text = await pickTextFile();
    if (text === null) return;
    const { fromICS } = await import('../ical/icalImport');
    const { events, cancelled, notes } = fromICS(text);
    if (events.length + notes.length === 0) return notify(title, invalid);
    let gone: string[] = [];
    const saved = await changeRecord(eventList, (list) => {
      gone = list.filter(({ id }) => cancelled.includes(id)).map((event) => event.title);
      return importInto(list, events, cancelled);
    });
    if (!saved) return;
    const lines = noteLines(notes, app().settings.lang);
    if (gone.length > 0) lines.push(removed(gone));
    notify(title, [imported(events.length), ...lines].join('\n'));
  } catch (error) {
    notify(title, error instanceof EncodingError ? encoding : invalid);
  }
}

const TEXTS = {
  zh: {
    title: '日程',
    nothing: '还没有日程或纪念日可以导出',
    lacking: (titles: string[]) =>
      `文件里没有「${titles.join('」「')}」：日历文件写不下它的日期。其余的都在里面。`,
    unavailable: '当前设备暂不支持系统分享。',
    invalid: '没有读到日程，确认是 .ics 日历文件',
    encoding: '这个文件的文字编码，这台设备读不了。在电脑上把它另存为 UTF-8，再导入一次。',
    imported: (count: number) => `导入了 ${count} 条日程`,
    removed: (titles: string[]) => `这里原有的「${titles.join('」「')}」也已去掉`,
  },
  en: {
    title: 'Events',
    nothing: 'Nothing to export yet',
    lacking: (titles: string[]) =>
      `The file lacks “${titles.join('”, “')}”, whose dates no calendar file can hold. All else is in it.`,
    unavailable: 'Sharing is not available on this device.',
    invalid: 'No events found; make sure it is an .ics calendar file',
    encoding:
      'This device can’t read the characters of that file. Save it as UTF-8 on a computer, then import it again.',
    imported: (count: number) => `Imported ${counted(count, 'event')}`,
    removed: (titles: string[]) => `Removed here, too: “${titles.join('”, “')}”`,
  },
};
