/*
 * Turns a chart and the line chosen for the matter into scored findings, each with a text for the
 * reader and the basis for it. The findings cover the line's hiding place, its strength, its
 * relation to the world line and the other moving lines. Relations between elements are looked up
 * in rule tables, and the scores are left for the caller to add up.
 */
import { palaceHexagram } from '@/lore/divination/hexagrams';
import { elementRelation } from '@/lore/divination/relation';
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
  // Positions count from 1 and the array from 0. This returns the chart's own object, on which the
  // identity check in towardsWorld relies.
  return lines[ben.shi - 1] as LiuyaoLine;
}

function underCover({ line, at }: YongShen, { ben }: LiuyaoChart): Finding[] {
  const { relative } = line;
  // The hidden line is the "me" of the relation. Fire under earth is iGenerate, which adds -1 to
  // the -1 for being hidden; equal elements add no finding.
  const cover = COVER[elementRelation(line.element, at.element)];
  return [
    {
      score: -1,
      hint: '结果还没露头',
      text: '六个爻里见不到它，这样藏在底下的叫「伏神」：事情还没摆到台面上。',
      until: '条件齐了才露头。',
      basis: `用神${relative}不上卦，伏于${at.label}${at.relative}${at.ganZhi}之下：伏神${named(line)}（取自${palaceHexagram(ben.palace).name}）`,
    },
    ...(cover ? [found(cover, named(line), named(at))] : []),
  ];
}

function towardsWorld({ line, at }: YongShen, world: LiuyaoLine): Finding[] {
  // Compares objects, not contents: a copied line would miss this case.
  if (at === world) {
    return [
      {
        score: 1,
        text: '它就落在代表你的世爻上，这件事离你很近。',
        until: '多半看你自己怎么做。',
        basis: `用神${line.relative}持世`,
      },
    ];
  }
  // Here the world is "me", so generatesMe means that the matter's line feeds it. Relations
  // without a rule give no finding.
  const rule = TO_WORLD[elementRelation(world.element, line.element)];
  return rule ? [found(rule, named(world), named(line))] : [];
}

/** Another moving line helps the matter if it generates its relative, and hinders it if it controls that. */
function amongMoving(relative: Relative, lines: readonly LiuyaoLine[]): Finding[] {
  // For 妻财 the helper is 子孙, one place back, and the rival is 兄弟, two places back.
  const helper = relativeAfter(relative, -1);
  const rival = relativeAfter(relative, -2);
  const moving = (wanted: Relative) =>
    lines.filter((line) => line.change && line.relative === wanted);
  const helpers = moving(helper);
  const rivals = moving(rival);
  // A rival that moves with a helper feeds it, and hinders nothing.
  const bothMove = helpers.length > 0 && rivals.length > 0;
  const findings: Finding[] = [];
  if (helpers.length > 0) {
    // One sound line among the helpers is enough for the full score.
    const active = helpers.some(isSound);
    findings.push({
      score: active ? 2 : 0,
      text: active
        ? `生它的${helper}（原神）在动，在背后推它一把。`
        : `生它的${helper}（原神）也在动，只是${whyIdle(helpers)}${bothMove ? '' : '，帮不上大忙'}。`,
      ...(active && { brief: '背后有人推一把' }),
      basis: `原神${helper}发动：${listed(helpers)}`,
    });
  }
  if (rivals.length > 0) {
    const active = rivals.some(isSound);
    findings.push({
      score: active ? -2 : 0,
      text: active
        ? `克它的${rival}（忌神）在动${bothMove ? '' : '，中间多一层牵制'}。`
        : `克它的${rival}（忌神）也在动，不过${whyIdle(rivals)}，拦不住什么。`,
      ...(active && !bothMove && { brief: '旁边有事牵着' }),
      basis: `忌神${rival}发动：${listed(rivals)}`,
    });
  }
  // With both sides sound the scores are 2, -2 and 2: the sum is 2, as if the helper moved alone.
  if (bothMove) {
    findings.push({
      score: 2,
      text: '忌神去生原神，原神再来生它，一环接一环，阻力转了个弯，成了助力。',
      basis: `${rival}动生${helper}，${helper}动生${relative}`,
    });
  }
  return findings;
}

/**
 * Being void or broken by the month is each enough to idle a moving line.
 */
const isSound = ({ kong, yuePo }: LiuyaoLine): boolean => !kong && !yuePo;

/** Of lines none of which is sound. */
function whyIdle(lines: readonly LiuyaoLine[]): string {
  // The order matters for lines that are both void and broken: they are called void.
  if (lines.every(({ kong }) => kong)) return '正落在旬空';
  if (lines.every(({ yuePo }) => yuePo)) return '被这个月冲破了';
  // Reached by a mixture, some lines void and the others broken; with a sound line among them the
  // sentence would be untrue.
  return '不是落在旬空，就是被这个月冲破';
}

function listed(lines: readonly LiuyaoLine[]): string {
  return lines
    .map(
      (line) =>
        `${named(line)}（${line.label}）${line.kong ? '旬空' : ''}${line.yuePo ? '月破' : ''}`,
    )
    .join('、');
}
