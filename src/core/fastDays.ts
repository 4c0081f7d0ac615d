/** The customs of fast days that a user can follow; the calendar knows which days each of them keeps. */
export const ZHAI_KEYS = ['shuowang', 'six', 'ten', 'guanyin'] as const;

export type ZhaiKey = (typeof ZHAI_KEYS)[number];
