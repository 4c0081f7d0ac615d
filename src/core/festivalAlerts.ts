import { ZHAI_KEYS, type ZhaiKey } from './fastDays';

/** Which festivals the user wants to be told of, and when. */
export interface FestivalAlerts {
  on: boolean;
  festivals: boolean;
  workdays: boolean;
  international: boolean;
  jieqi: boolean;
  zhai: ZhaiKey | 'off';
  buddhist: boolean;
  taoist: boolean;
  /** The evening before, or the morning of the day. */
  timing: 'eve' | 'morning';
}

/** Turns any value into a complete record. */
export function normalizeAlerts(value: unknown): FestivalAlerts {
  const from = (typeof value === 'object' && value !== null ? value : {}) as Partial<
    Record<keyof FestivalAlerts, unknown>
  >;
  return {
    on: from.on === true,
    festivals: from.festivals !== false,
    workdays: from.workdays !== false,
    international: from.international === true,
    jieqi: from.jieqi === true,
    zhai: ZHAI_KEYS.find((key) => key === from.zhai) ?? 'off',
    buddhist: from.buddhist === true,
    taoist: from.taoist === true,
    timing: from.timing === 'morning' ? 'morning' : 'eve',
  };
}
