/*
 * Writes events and birthdays to a calendar file, and reads events back from one into the stored
 * list. The code for the calendar format is imported only when there is something to write or a
 * file to read. What fails inside the `try` blocks ends in a notice and not in an error for the
 * caller.
 */
import { changeRecord, loadRecord, withRecords } from '@/app/records';
import { app } from '@/app/state';
import { textsOf } from '@/app/texts';
import { anniversaryList } from '@/birthdays/anniversaryList';
import { dateText } from '@/dates';
import { notify } from '@/platform/dialog';
import { pickTextFile, shareTextFile } from '@/platform/files';
import { counted } from '@/ui/text/counted';
import { eventList } from '../eventList';

/**
 * The last entry admits any file, so importIcs must reckon with a text that is no calendar.
 */
const CALENDAR_TYPES = ['text/calendar', 'text/x-vcalendar', 'application/ics', '*/*'];
/** A file from elsewhere may bring a warning for every event. */
const WARNINGS_SHOWN = 5;

/** Hands out all events and birthdays as one calendar file. */
export async function exportIcs(): Promise<void> {
  const { title, nothing, unavailable } = textsOf(TEXTS);
  // Both lists are loaded ahead of the `try`: an error in loading goes to the caller and isn't
  // reported as missing sharing.
  const events = await loadRecord(eventList);
  const anniversaries = await loadRecord(anniversaryList);
  if (events.length + anniversaries.length === 0) return notify(title, nothing);
  try {
    const { toICS } = await import('../ical/icalExport');
    await shareTextFile({
      name: `lanshu-${dateText(app().now)}.ics`,
      type: 'text/calendar',
      text: toICS(events, anniversaries, { calName: '岚书' }),
      title,
    });
  } catch {
    notify(title, unavailable);
  }
}

export async function importIcs(): Promise<void> {
  const { title, imported, invalid } = textsOf(TEXTS);
  try {
    const text = await pickTextFile(CALENDAR_TYPES);
    if (text === null) return;
    const { fromICS } = await import('../ical/icalImport');
    const { events, warnings } = fromICS(text, { utcOffset: app().settings.utcOffset });
    if (events.length === 0) return notify(title, invalid);
    if (await changeRecord(eventList, (list) => withRecords(list, events))) {
      // The warnings are written in Chinese only.
      const shown = app().settings.lang === 'zh' ? warnings.slice(0, WARNINGS_SHOWN) : [];
      // With 7 warnings in Chinese, the first line counts all 7 and 5 of them follow; in another
      // language the count stands alone.
      notify(title, [imported(events.length, warnings.length), ...shown].join('\n'));
    }
  } catch {
    notify(title, invalid);
  }
}

/**
 * It can stand below the functions because they read it only when called, after the module has
 * run.
 */
const TEXTS = {
  zh: {
    title: '日程',
    nothing: '还没有日程或纪念日可以导出',
    unavailable: '当前设备暂不支持系统分享。',
    invalid: '没有读到日程，确认是 .ics 日历文件',
    imported: (count: number, warnings: number) =>
      `导入了 ${count} 条日程${warnings ? `，${warnings} 条有提示（重复规则不支持的只导入了首次）` : ''}`,
  },
  en: {
    title: 'Events',
    nothing: 'Nothing to export yet',
    unavailable: 'Sharing is not available on this device.',
    invalid: 'No events found; make sure it is an .ics calendar file',
    imported: (count: number, warnings: number) =>
      `Imported ${counted(count, 'event')}${warnings ? `; ${warnings} with notes (unsupported repeats imported once)` : ''}`,
  },
};
