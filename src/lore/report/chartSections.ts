/*
 * Writes three parts of the report as HTML: the table of pillars, the facts on strength and
 * relations, and the details for experts. Each asks the pillar modules for values of the chart and
 * lets the markup helpers put them together. An unknown hour leaves its column in the table nearly
 * blank and drops the strength part altogether.
 */
import { GAN_WUXING, naYinOf, type StemBranch } from '@/daily/calendar/ganZhi';
import { tiaoHouOf } from '../pillars/climate';
import { type NatalPillars, PILLAR_KEYS } from '../pillars/natal';
import { extraPillars, type PillarDetail, pillarDetails } from '../pillars/pillarDetails';
import { SEASON_TEXT } from '../pillars/readings/texts/personality';
import { groupsText } from '../pillars/readings/words';
import { relationsFull } from '../pillars/relations';
import { shenShaFull } from '../pillars/stars';
import { assessDayMasterStrength, getPattern } from '../pillars/strength';
import { termNote } from '../pillars/termNote';
import { factsOf, joined, sectionOf, textOf } from './markup';

type Row = readonly [name: string, valuesOf: (pillar: PillarDetail) => readonly string[]];

/** The rows that are the chart itself; they are printed large. */
const SIGNS: readonly Row[] = [
  ['天干', ({ gan }) => [gan]],
  ['地支', ({ zhi }) => [zhi]],
];

/** The four pillars, and all that stands under them. */
export function pillarsSection(chart: NatalPillars): string {
  // Keyed by pillar, because shenShaFull returns the stars apart from the details that the rows
  // read.
  const stars = new Map(shenShaFull(chart).map((found) => [found.pillar.key, found.stars]));
  const rows: readonly Row[] = [
    ['主星', ({ shiShen }) => [shiShen ?? '日主']],
    ...SIGNS,
    ['藏干', ({ hidden }) => hidden.map(({ gan }) => gan)],
    ['副星', ({ hidden }) => hidden.map(({ shiShen }) => shiShen)],
    ['星运', ({ diShi }) => [diShi]],
    ['神煞', ({ key }) => stars.get(key) ?? []],
    ['空亡', ({ xunKong }) => [xunKong.join('')]],
    ['纳音', ({ naYin }) => [naYin]],
  ];
  const details = pillarDetails(chart);
  const heads = PILLAR_KEYS.map((key) => textOf('th', `${key}柱`));
  const notes = [
    termNote(chart, 'zh'),
    '星运和自坐都是十二长生的名目，讲的是五行之气的起落，与寿数、病痛无关。',
  ].filter(Boolean);
  return sectionOf(
    '八字四柱',
    `<table>
<tr><th></th>${heads.join('')}</tr>
${rows.map((row) => rowOf(row, details)).join('\n')}
</table>
${notes.map((note) => `<p class="note">${note}</p>`).join('\n')}`,
  );
}

function rowOf(row: Row, details: readonly PillarDetail[]): string {
  const [name, valuesOf] = row;
  // Compares by identity, which works because the table spreads the very rows of SIGNS into its
  // own list.
  const isSign = SIGNS.includes(row);
  // Goes by the four keys rather than by the details, so that an unknown hour still gets a cell
  // and the columns stay under their heads.
  const cells = PILLAR_KEYS.map((key) => {
    const pillar = details.find((each) => each.key === key);
    const text = pillar && valuesOf(pillar).join(' ');
    // A known pillar with nothing to list, such as one without stars, shows a dash. A missing
    // pillar shows it in the rows 天干 and 地支 alone and stays blank in the others.
    return textOf('td', text || (pillar || isSign ? '—' : ''));
  });
  return `<tr${isSign ? ' class="sign"' : ''}>${textOf('th', name)}${cells.join('')}</tr>`;
}

/** How strong the person stands in the chart, and how its pillars get on; nothing without the hour. */
export function strengthSection(chart: NatalPillars): string {
  // For 庚午 壬午 辛亥 癸巳 the month gives 辛 nothing, three branches help with 6 each and the stem 庚 adds
  // 8: 0 + 18 + 8 = 26, which is below 35 and so 弱.
  const strength = assessDayMasterStrength(chart);
  if (!strength) return '';
  const { level, score, seasonLabel, rootCount, helpCount, favorable, unfavorable } = strength;
  const me = GAN_WUXING[chart.day.gan];
  const relations = relationsFull(chart).map(({ text }) => text);
  // The favorable groups are empty just for the level 中和, a score from 45 to 54, and then a
  // sentence on balance takes their place.
  const facts = factsOf([
    ['旺衰', joined([`日主${chart.day.gan}`, `${level}（${score}/100）`, getPattern(chart)])],
    ['月令', joined([SEASON_TEXT[seasonLabel], `得地${rootCount}支`, `得助${helpCount}干`])],
    [
      '喜忌',
      favorable.length > 0
        ? joined([`喜：${groupsText(favorable, me)}`, `忌：${groupsText(unfavorable, me)}`], '　')
        : '日主中和，以流通平衡为要。',
    ],
    ['干支关系', joined(relations, '；') || '四柱之间没有明显的合冲刑害'],
  ]);
  return `<section class="strength">${facts}</section>`;
}

/** Further details that experts look up in a chart. */
export function detailsSection(chart: NatalPillars): string {
  const { taiYuan, taiXi, mingGong, shenGong } = extraPillars(chart);
  const withImage = (name: string, pillar: StemBranch | null) =>
    pillar && `${name} ${pillar}（${naYinOf(pillar)}）`;
  // A pillar that is null stays null here, and joined leaves it out along with its separator.
  const derived = [
    withImage('胎元', taiYuan),
    withImage('胎息', taiXi),
    withImage('命宫', mingGong),
    withImage('身宫', shenGong),
  ];
  const { gods, source } = tiaoHouOf(chart.day.gan, chart.month.zhi);
  const seats = pillarDetails(chart).map(({ key, ziZuo }) => `${key}柱${ziZuo}`);
  return sectionOf(
    '专业细盘',
    factsOf([
      [mingGong ? '胎元命宫' : '胎元', joined(derived, '　')],
      ['调候用神', `${gods.join(' ')}（${source}）`],
      ['自坐', seats.join(' ')],
    ]),
  );
}
