import { type Event, normalizeEvent } from '../event';
import { readBlocks, textIn, valueIn } from './block';
import { type Entry, foreignId, ownSeriesId, readEntry, UNTITLED, type Warn } from './entry';
import { clockAt } from './moment';

export interface IcsImportResult {
  events: Event[];
  /** What could not be kept, in Chinese. */
  warnings: string[];
}

/**
 * Reads the events of an iCalendar file. Never throws: what an event can't hold is left out with a
 * warning, and so is an entry that makes no event.
 */
export function fromICS(text: string, { utcOffset = 8 } = {}): IcsImportResult {
  const clock = clockAt(utcOffset);
  const entries: Entry[] = [];
  const ownSeries = new Set<string>();
  const warnings: string[] = [];
  let anniversaries = 0;
  for (const [index, block] of readBlocks(text).entries()) {
    const { properties } = block;
    if (valueIn(properties, 'X-LANSHU-KIND') === 'anniversary') {
      anniversaries += 1;
      continue;
    }
    // Each day of such a series is an entry, and the first one tells all.
    const series = ownSeriesId(properties);
    if (series && ownSeries.has(series)) continue;
    if (series) ownSeries.add(series);
    const title = textIn(properties, 'SUMMARY');
    const warn: Warn = (message) => warnings.push(`「${title || `#${index + 1}`}」${message}`);
    try {
      const entry = readEntry(block, clock, warn);
      if (entry) entries.push(entry);
    } catch (error) {
      warnings.push(`「${title || UNTITLED}」无法导入：${(error as Error).message}`);
    }
  }
  if (anniversaries > 0) {
    warnings.push(`跳过了 ${anniversaries} 条岚书纪念日（纪念日请在纪念日页管理）`);
  }
  return { events: eventsOf(entries), warnings };
}

/** Puts the changed days of a series beside it and takes them out of it. */
function eventsOf(entries: Entry[]): Event[] {
  const events = new Map<string, Event>();
  for (const { event, replaces } of entries) {
    if (!event || replaces) continue;
    const own = withOwnId(event, events);
    events.set(own.id, own);
  }
  for (const { event, replaces } of entries) {
    if (!replaces) continue;
    const series = events.get(replaces.seriesId);
    if (series && series.repeat !== 'none') {
      const exDates = [...(series.exDates ?? []), replaces.date];
      events.set(series.id, normalizeEvent({ ...series, exDates }));
    }
    if (event) events.set(event.id, event);
  }
  return [...events.values()];
}

/** Some files give different events one name; the later ones are known by their start and title. */
function withOwnId(event: Event, others: ReadonlyMap<string, Event>): Event {
  const { id, date, start, title } = event;
  const other = others.get(id);
  const isFirst = !other || (other.date === date && other.start === start && other.title === title);
  return isFirst ? event : { ...event, id: foreignId([id, date, start, title].join('|')) };
}
