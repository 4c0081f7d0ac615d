/*
 * Describes the date calculator as a tool: titles, tile, search words and screen.
 */
import { tool } from '@/core/screen';

export const dateCalculator = tool({
  key: 'datecalc',
  title: { zh: '日期计算', en: 'Date calculator' },
  tile: {
    group: 'calendar',
    icon: 'calculator-outline',
    text: {
      zh: '算两个日期相隔多久，或某天之后／之前是哪天',
      en: 'How long between two dates, or what date falls N days away',
    },
  },
  words: '日期计算、相差、间隔、多少天、天数、加减、几天后、年龄、days between、calculator',
  // The screen's module is imported only when this is called.
  load: () => import('./DateCalcScreen').then((file) => file.DateCalcScreen),
  // Passes on today alone.
  given: ({ today }) => ({ today }),
});
