/*
 * Writes the two sections of the report that deal with time, the decades and the present year,
 * each as a string of HTML. Both lean on the birth hour: the decades get vaguer without it, and
 * the year is left out.
 */
import type { DateText } from '@/base/dates';
import { buildFortune } from '../pillars/fortune/fortune';
import { yearOn } from '../pillars/fortune/reckoning';
import { luckDetail } from '../pillars/luck';
import type { NatalPillars } from '../pillars/natal';
import { factsOf, joined, sectionOf, textOf } from './markup';

/** The decades of the life. */
export function luckSection(chart: NatalPillars): string {
  const { forward, start, jiaoYun, steps } = luckDetail(chart);
  // A start of 3 years, 4 months and 12 days is printed in full with the hour, and as 约 3 年 4 个月
  // without it.
  const { years, months, days } = start;
  // Without the hour the beginning is known to some two months.
  const begins = chart.hour
    ? `${years} 年 ${months} 个月 ${days} 天后起运（${jiaoYun} 交运）`
    : `约 ${years} 年 ${months} 个月后起运`;
  const decades = steps.map(
    ({ ganZhi, startAge, endAge, startYear, endYear }) =>
      `<li><b>${ganZhi}</b>${startAge}-${endAge}岁<br>${startYear}-${endYear}</li>`,
  );
  return sectionOf(
    '大运',
    `<p>${joined([forward ? '顺行' : '逆行', begins])}</p>
<ul class="luck">
${decades.join('\n')}
</ul>`,
  );
}

/** How the present year stands for the person; nothing without the hour. */
export function yearSection(chart: NatalPillars, today: DateText): string {
  const fortune = buildFortune(chart, 'year', today);
  if (!fortune) return '';
  const { ganzhiLabel, parts, focus, opportunity, caution, action, basis } = fortune;
  // The key of a part is also the name of the field of `fortune` that holds its score.
  const scores = parts.map(({ key, name }) => `<li>${name}<b>${fortune[key]}</b></li>`);
  return sectionOf(
    `${yearOn(today)} ${ganzhiLabel}年运势`,
    `<ul class="scores">
${scores.join('\n')}
</ul>
${factsOf([
  ['优势', focus + opportunity],
  ['隐忧', caution],
])}
${textOf('p', action)}
<p class="note">${basis}</p>`,
  );
}
