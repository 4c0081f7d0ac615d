import type { RawPayload } from './payload';
import type { HistoryRecord, KindKey } from './record';

interface HistoryKind<Kind extends KindKey = KindKey, Payload extends object = object> {
  key: Kind;
  /** On its filter and over its records. */
  label: Record<'zh' | 'en', string>;
  /** What a record was made from, checked for its form alone; null when it can't be that. */
  check: (payload: RawPayload) => Payload | null;
  /** Shows a record in the tool that made it. */
  open: (record: HistoryRecord<Kind, Payload>) => void;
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
 *       open: (record) => open(qimen, { record }),
 *     });
 *
 * The screen hands its readings over with `useRecorded`.
 */
export function historyKind<Kind extends KindKey, Payload extends object>(
  kind: HistoryKind<Kind, Payload>,
): void {
  declared.set(kind.key, kind as unknown as HistoryKind);
}

export const kindOf = (key: KindKey): HistoryKind | undefined => declared.get(key);
