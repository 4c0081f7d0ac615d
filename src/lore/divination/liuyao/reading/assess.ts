import { palaceHexagram } from '../../hexagrams';
import { elementRelation } from '../../relation';
import type { LiuyaoChart, LiuyaoLine } from '../castLiuyao';
import { type Relative, relativeAfter } from '../najia';
import { type Finding, found, named } from './finding';
import { COVER, TO_WORLD } from './placeTexts';
import { strengthOf } from './strength';
import type { YongShen } from './yongShen';

/** How well the line of the matter is placed, and what helps or hinders it. */
export function assess(chart: LiuyaoChart, yongShen: YongShen): Finding[] {
  return [
    ...(yongShen.source === 'hidden' ? underCover(yongShen, chart) : []),
    ...strengthOf(yongShen.line, chart.calendar),
    ...(yongShen.source === 'line' ? towardsWorld(yongShen, worldOf(chart)) : []),
    ...amongMoving(yongShen.line.relative, chart.lines),
  ];
}

export function worldOf({ ben, lines }: LiuyaoChart): LiuyaoLine {
  return lines[ben.shi - 1] as LiuyaoLine;
}

function underCover({ line, at }: YongShen, { ben }: LiuyaoChart): Finding[] {
  const { relative } = line;
  const cover = COVER[elementRelation(line.element, at.element)];
  return [
    {
      score: -1,
      text: `六个爻里没有直接出现${relative}，它藏在${at.label}底下（伏神）。通俗地讲，所问之事还没浮到台面上，需要条件成熟才会显露。`,
      basis: `用神${relative}不上卦，伏于${at.label}${at.relative}${at.ganZhi}之下：伏神${named(line)}（取自${palaceHexagram(ben.palace).name}）`,
    },
    ...(cover ? [found(cover, named(line), named(at))] : []),
  ];
}

function towardsWorld({ line, at }: YongShen, world: LiuyaoLine): Finding[] {
  if (at === world) {
    return [
      {
        score: 1,
        text: '用神正好在世爻（代表你自己）上，也就是说这件事和你贴得很近，主动权较多在你手里。',
        basis: `用神${line.relative}持世`,
      },
    ];
  }
  const rule = TO_WORLD[elementRelation(world.element, line.element)];
  return rule ? [found(rule, named(world), named(line))] : [];
}

/** What generates the relative of the matter helps it when it moves, and what controls it hinders it. */
function amongMoving(relative: Relative, lines: readonly LiuyaoLine[]): Finding[] {
  const helper = relativeAfter(relative, -1);
  const rival = relativeAfter(relative, -2);
  const moving = (wanted: Relative) =>
    lines.filter((line) => line.change && line.relative === wanted);
  const helpers = moving(helper);
  const rivals = moving(rival);
  const findings: Finding[] = [];
  if (helpers.length > 0) {
    const active = helpers.some(isSound);
    findings.push({
      score: active ? 2 : 0,
      text: `生用神的「原神」（${helper}）在动${active ? '' : '，但它逢空或月破，帮忙的力量打了折扣'}，相当于有人在背后推这件事一把。`,
      basis: `原神${helper}发动：${listed(helpers)}`,
    });
  }
  if (rivals.length > 0) {
    const active = rivals.some(isSound);
    findings.push({
      score: active ? -2 : 0,
      text: `克用神的「忌神」（${rival}）在动${active ? '' : '，不过它逢空或月破，阻力有限'}，意思是有牵制这件事的因素在活动，需多加留意。`,
      basis: `忌神${rival}发动：${listed(rivals)}`,
    });
  }
  if (helpers.length > 0 && rivals.length > 0) {
    findings.push({
      score: 2,
      text: '忌神和原神同时在动，传统叫「忌神生原神、原神生用神」的连续相生，通俗地讲是阻力反而被转化成了助力。',
      basis: `${rival}动生${helper}，${helper}动生${relative}`,
    });
  }
  return findings;
}

const isSound = ({ kong, yuePo }: LiuyaoLine): boolean => !kong && !yuePo;

function listed(lines: readonly LiuyaoLine[]): string {
  return lines
    .map(
      (line) =>
        `${named(line)}（${line.label}）${line.kong ? '旬空' : ''}${line.yuePo ? '月破' : ''}`,
    )
    .join('、');
}
