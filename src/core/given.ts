import { dateText } from '@/base/dates';
import type { StoredRecord } from '@/platform/storage/storedRecord';
import { heldRecord } from './records';
import { type Bilingual, type Running, screenOf } from './screen';
import type { AppState, Place } from './state';

type Told = Pick<AppState, 'now' | 'settings' | 'records'>;

/** The app as a declaration sees it, and the set of records that the declaration has read. */
function runningApp({ now, settings, records }: Told) {
  const reads = new Set<StoredRecord<unknown>>();
  const running: Running = {
    now,
    today: dateText(now),
    settings,
    read(record) {
      reads.add(record as StoredRecord<unknown>);
      const held = heldRecord(record, records);
      return held ? held.value : record.empty();
    },
  };
  return { running, reads };
}

/**
 * The properties that a screen gets from its declaration, and the records that were read for them.
 */
export function givenTo({ screen, at }: Place, told: Told) {
  const { running, reads } = runningApp(told);
  return { given: screenOf(screen).given(running, at), reads: [...reads] };
}

/** What the header says over a screen; nothing where it shows the brand. Never throws. */
export function titleOf({ screen, at }: Place, told: Told): string | undefined {
  const title = titleIn(screen, at, runningApp(told).running);
  return typeof title === 'object' ? title[told.settings.lang] : title;
}

/** Never throws: a screen that can't be drawn still needs the header, which has the way back. */
function titleIn(screen: string, at: object, running: Running): Bilingual | string | undefined {
  try {
    return screenOf(screen).title(running, at);
  } catch {
    return { zh: '没能打开', en: 'Not opened' };
  }
}
