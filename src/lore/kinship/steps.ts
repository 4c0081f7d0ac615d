// biome-ignore format: as they stand on the keypad, four to a row
export const STEPS = [
  '爸爸', '妈妈', '哥哥', '弟弟',
  '姐姐', '妹妹', '老公', '老婆',
  '儿子', '女儿',
] as const;

/** From one relative to the next. */
export type Step = (typeof STEPS)[number];

/** The speaker's gender; "none" leaves it open. The tables list their answers in this order. */
export const SPEAKERS = ['none', 'male', 'female'] as const;

export type Speaker = (typeof SPEAKERS)[number];
