import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { MATTERS, type Matter } from '../../matters';
import { type MatterReading, TONE_WORDS, type Tone } from '../../reading';
import { elementRelation } from '../../relation';
import type { LiuyaoChart, LiuyaoLine } from '../castLiuyao';
import type { Relative } from '../najia';
import { assess, worldOf } from './assess';
import { type Finding, named, scoreOf, tagsOf } from './finding';
import { WORLD_AND_RESPONSE } from './placeTexts';
import { plainAnswer } from './plainAnswer';
import { placeOf, tellYongShen } from './tellYongShen';
import { askedOf, type Gender, selectYongShen } from './yongShen';

/** Where a question of love doesn't say who asks, it is read for a man and, in short, for a woman. */
export function readLiuyao(
  chart: LiuyaoChart,
  matter: Matter,
  gender: Gender | null = null,
): MatterReading {
  const yongShen = selectYongShen(chart, askedOf(matter, gender ?? 'male'));
  const findings = assess(chart, yongShen);
  const forWoman = matter === 'love' && !gender ? readForWoman(chart) : null;
  const ofHealth = matter === 'health' ? tellHealth(chart.lines) : [];
  const response = responseOf(chart);
  const score = scoreOf([...findings, ...ofHealth, response]);
  const tone = toneOf(score);
  const tags = tagsOf(findings);
  const god = `${named(yongShen.line)}${yongShen.source === 'hidden' ? '（伏神）' : ''}`;
  return {
    matter,
    score,
    tone,
    points: [
      tellYongShen(yongShen, matter, gender),
      ...findings,
      ...(forWoman ? [forWoman.paragraph] : []),
      ...ofHealth,
      response,
    ].map(({ text, basis }) => ({ text, basis })),
    summary: `问${MATTERS[matter].zh}，用神${yongShen.line.relative}${god}：${tags}；${response.name}。综合看${TONE_WORDS[tone]}。`,
    plainSummary: plainAnswer(matter, tone, yongShen, findings, forWoman?.tone),
  };
}

function toneOf(score: number): Tone {
  if (score >= 3) return 'good';
  return score <= -3 ? 'hard' : 'mixed';
}

function readForWoman(chart: LiuyaoChart): { tone: Tone; paragraph: ReadingParagraph } {
  const yongShen = selectYongShen(chart, askedOf('love', 'female'));
  const findings = assess(chart, yongShen);
  const score = scoreOf(findings);
  const tone = toneOf(score);
  return {
    tone,
    paragraph: {
      text: `如果你是女士，传统上改看官鬼爻（${placeOf(yongShen)}）。简单说它的情况是：${TONE_WORDS[tone]}（${tagsOf(findings)}）。`,
      basis: `女问感情 → 用神官鬼；综合分 ${score}`,
    },
  };
}

function tellHealth(lines: readonly LiuyaoLine[]): Finding[] {
  const moving = (wanted: Relative) =>
    lines
      .filter(({ relative, change }) => change && relative === wanted)
      .map(({ ganZhi }) => ganZhi)
      .join('、');
  const healers = moving('子孙');
  const troubles = moving('官鬼');
  const findings: Finding[] = [];
  if (healers) {
    findings.push({
      score: 1,
      text: '子孙爻（福神，传统上代表医药与化解之力）在动，意思是调养、就医容易见到效果。',
      basis: `子孙${healers}发动`,
    });
  }
  if (troubles) {
    findings.push({
      score: -1,
      text: '官鬼爻（传统上代表病症与压力）在动，通俗地讲是身体状况有起伏，宜重视、及时检查。',
      basis: `官鬼${troubles}发动`,
    });
  }
  findings.push({
    score: 0,
    text: '身体方面以医生的诊断为准，这里只是传统文化角度的参考，相当于一种提醒。',
    basis: '健康类说明',
  });
  return findings;
}

/** The line of the world is the one who asks; its response is the other side. */
function responseOf(chart: LiuyaoChart): Finding & { name: string } {
  const world = worldOf(chart);
  const response = chart.lines[chart.ben.ying - 1] as LiuyaoLine;
  const { name, score, text } =
    WORLD_AND_RESPONSE[elementRelation(world.element, response.element)];
  return {
    name,
    score,
    text: `看世应：世爻是你，应爻是对方或所面对的环境。${text}`,
    basis: `世爻${named(world)}（${world.label}）· 应爻${named(response)}（${response.label}）→ ${name}`,
  };
}
