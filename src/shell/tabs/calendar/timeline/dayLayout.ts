import { minutesOfTime, type TimeText } from '@/base/dates';

/** What the layout reads of an occurrence; own events and those of device calendars both fit. */
interface DayItem {
  event: { allDay: boolean; start?: TimeText; end?: TimeText };
  /** Only of what began on the day before. */
  began?: TimeText;
  /** Only of another calendar's. */
  system?: true;
}

/** A timed occurrence as a block on the day's scale, in minutes after midnight. */
export interface TimedBlock<Item> {
  item: Item;
  top: number;
  height: number;
  /** The block's column among those that overlap, and how many columns these take. */
  col: number;
  cols: number;
}

export interface DayLayout<Item> {
  allDay: Item[];
  timed: TimedBlock<Item>[];
}

/** How long a timed occurrence without an end is taken to last. */
export const DEFAULT_MINUTES = 60;
/** The least height of a block, so that a short one can still be read and tapped. */
export const MIN_HEIGHT = 30;

const DAY_MINUTES = 1440;

/** The time that an occurrence takes up when it is drawn, which may be more than it lasts. */
interface Span<Item> {
  item: Item;
  start: number;
  end: number;
}

/** Lays out the occurrences of one day: overlapping ones stand side by side. */
export function layoutDay<Item extends DayItem>(
  occurrences: readonly Item[] = [],
): DayLayout<Item> {
  const allDay: Item[] = [];
  const spans: Span<Item>[] = [];
  for (const item of occurrences) {
    const { start } = item.event;
    if (item.event.allDay || !start) allDay.push(item);
    else spans.push(spanOf(item, start));
  }
  spans.sort((a, b) => a.start - b.start || b.end - a.end);
  return { allDay, timed: clustersOf(spans).flatMap(blocksOf) };
}

/**
 * The hour at the top of a timeline when it first shows: an hour before now, or the first block's. Where
 * that came earlier today, the timeline may begin up to `back` hours before now to show it. The end of
 * the last night doesn't count; of another calendar's, that is what stands at midnight.
 */
export function initialHour(
  layout: Pick<DayLayout<DayItem>, 'timed'>,
  isToday: boolean,
  nowHour: number,
  back = 1,
): number {
  const first = layout.timed.find(({ item, top }) => !(item.began || (item.system && top === 0)));
  const firstHour = first && Math.floor(first.top / 60);
  if (!isToday) return firstHour ?? 8;
  const beforeNow = nowHour - 1;
  return Math.max(0, Math.min(firstHour ?? beforeNow, beforeNow), nowHour - back);
}

/** An end that isn't after the start belongs to the next day: the span runs to midnight. */
function spanOf<Item extends DayItem>(item: Item, startTime: TimeText): Span<Item> {
  const begin = minutesOfTime(startTime);
  const end = item.event.end ? minutesOfTime(item.event.end) : begin + DEFAULT_MINUTES;
  const start = Math.min(begin, DAY_MINUTES - MIN_HEIGHT);
  const last = end > begin ? Math.min(end, DAY_MINUTES) : DAY_MINUTES;
  return { item, start, end: Math.max(last, start + MIN_HEIGHT) };
}

/** Parts the sorted spans into groups that don't touch each other. */
function clustersOf<Item>(spans: Span<Item>[]): Span<Item>[][] {
  const clusters: Span<Item>[][] = [];
  let latestEnd = 0;
  for (const span of spans) {
    const cluster = clusters.at(-1);
    if (cluster && span.start < latestEnd) cluster.push(span);
    else clusters.push([span]);
    latestEnd = Math.max(latestEnd, span.end);
  }
  return clusters;
}

/** Gives each span of a cluster the first column that is free when it starts. */
function blocksOf<Item>(cluster: Span<Item>[]): TimedBlock<Item>[] {
  const columnEnds: number[] = [];
  const columns = cluster.map(({ start, end }) => {
    const free = columnEnds.findIndex((columnEnd) => columnEnd <= start);
    const col = free < 0 ? columnEnds.length : free;
    columnEnds[col] = end;
    return col;
  });
  return cluster.map(({ item, start, end }, i) => ({
    item,
    top: start,
    height: end - start,
    col: columns[i] ?? 0,
    cols: columnEnds.length,
  }));
}
