/*
 * Describes the date calculator tool, which loads its screen on demand, gives it today's date and
 * declares an optional tab, between or shift, to open on.
 */
import { maybe, oneOf } from '@/base/checks';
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
  at: { tab: maybe(oneOf(['between', 'shift'])) },
  load: () => import('./DateCalcScreen').then((file) => file.DateCalcScreen),
  given: ({ today }) => ({ today }),
});
