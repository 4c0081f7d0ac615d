/** The image behind each sound element, and the character that it suggests. */
export const NAYIN_TEXT = {
  海中金: '金沉海底，传统上取象才干深藏、日久方显',
  覆灯火: '覆灯之火，传统上取象光不外露、照顾身边人',
} as const satisfies Record<string, string>;
