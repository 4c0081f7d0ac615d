import type { TimeText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import type { BirthDate } from '@/daily/birthdays/birth/birth';
import type { RawPayload } from './payload';
import type { HistoryRecord, KindKey } from './record';

/** A birth as a reading holds it: a copy, which stays when the birthday is deleted. */
export interface HeldBirth extends BirthDate {
  time: TimeText;
  hourKnown?: boolean;
  name?: string;
}

interface HistoryKind {
  key: KindKey;
  /** Its name on the filter and above its records. */
  label: Record<Lang, string>;
  /** What a record was made from, checked for its form alone; null when it can't be that. */
  check: (payload: RawPayload) => object | null;
  /** The births that a payload holds, where it holds any. */
  births?(payload: object): readonly HeldBirth[];
  /** The tool, which can be opened at a record that it has made. */
  screen: { key: string; opensAt?: { record?: HistoryRecord } };
}

const declared = new Map<KindKey, HistoryKind>();

/**
 * Makes the readings of a tool something that the history keeps. Tools call it beside their
 * declaration, so that the history knows none of them:
 *
 *     historyKind({
 *       key: 'qimen',
 *       label: { zh: '奇门', en: 'Qimen' },
 *       check: qimenPayload,
 *       screen: qimen,
 *     });
 *
 * The screen hands its readings over with `useRecorded`; the properties of its page say which records
 * it is opened at: `page: Page<{ record?: HistoryRecord<'qimen', QimenPayload> }>`.
 */
export function historyKind(kind: HistoryKind): void {
  declared.set(kind.key, kind);
}

export const kindOf = (key: KindKey): HistoryKind | undefined => declared.get(key);
