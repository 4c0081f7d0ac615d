/*
 * Turns a cast chart and a question into a scored reading. It picks the line that stands for the
 * question, collects findings about it, adds those about health and about the world and its
 * response, and sums them into a score that sets the tone. The same findings then supply the
 * detailed points, the one-line summary and the plain answer, so wording and score come from one
 * source.
 */
import type { Gender } from '@/daily/birthdays/anniversary';
import { MATTERS, type Matter, mayWait } from '@/lore/divination/matters';
import { type MatterReading, TONE_WORDS, type Tone } from '@/lore/divination/reading';
import { elementRelation } from '@/lore/divination/relation';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { LiuyaoChart, LiuyaoLine } from '../castLiuyao';
import type { Relative } from '../najia';
import { assess, worldOf } from './assess';
import { type Finding, named, scoreOf, tagsOf } from './finding';
import { WORLD_AND_RESPONSE } from './placeTexts';
import { plainAnswer } from './plainAnswer';
import { placeOf, tellYongShen } from './tellYongShen';
import { askedOf, selectYongShen, type YongShen } from './yongShen';

const ILLNESS: ReadingParagraph = {
  text: '它恰好是官鬼，问身体时就是不舒服的地方：下面说它越有力，越该早些去看医生。',
  basis: '官鬼持世',
};

/** Where a question of love doesn't say who asks, it is read for a man and, in short, for a woman. */
export function readLiuyao(
  chart: LiuyaoChart,
  matter: Matter,
  gender: Gender | null = null,
): MatterReading {
  // The default of a man matters for love alone, since askedOf ignores the gender elsewhere.
  const yongShen = selectYongShen(chart, askedOf(matter, gender ?? 'male'));
  const findings = assess(chart, yongShen);
  const forWoman = matter === 'love' && !gender ? readForWoman(chart) : null;
  const ofHealth = matter === 'health' ? tellHealth(chart.lines) : [];
  // In questions of health, 官鬼 stands for the illness.
  const isUnwell = matter === 'health' && yongShen.line.relative === '官鬼';
  const response = responseOf(chart, yongShen);
  // The sum takes in health and the response, while the tags below come from the findings alone.
  // The reading for a woman has its own score and isn’t added.
  const score = scoreOf([...findings, ...ofHealth, response]);
  // A strong line then means a strong illness, which is no good news.
  const tone = isUnwell && toneOf(score) === 'good' ? 'mixed' : toneOf(score);
  const tags = tagsOf(findings);
  const god = `${named(yongShen.line)}${yongShen.source === 'hidden' ? '（伏神）' : ''}`;
  // The score stays the plain sum even where the tone is held back: an unwell user with a sum of 5
  // gets 5 together with mixed. The final map cuts the points down to text and basis, so scores
  // and names don’t leak into them.
  return {
    matter,
    score,
    tone,
    points: [
      tellYongShen(yongShen, matter, gender),
      ...(isUnwell ? [ILLNESS] : []),
      ...findings.map(({ text, until = '', basis }) => ({
        text: mayWait(matter) ? text + until : text,
        basis,
      })),
      ...(forWoman ? [forWoman.paragraph] : []),
      ...ofHealth,
      response,
    ].map(({ text, basis }) => ({ text, basis })),
    summary: `问${MATTERS[matter].zh}，用神${yongShen.line.relative}${god}：${tags}；${response.name}。综合看${TONE_WORDS[tone]}。`,
    plainSummary: plainAnswer({ matter, tone, isUnwell, findings, forWoman }),
  };
}

/**
 * Both limits belong to the outer tones: 3 is good and -3 hard, while -2 to 2 is mixed.
 */
function toneOf(score: number): Tone {
  if (score >= 3) return 'good';
  return score <= -3 ? 'hard' : 'mixed';
}

/**
 * Repeats the main steps with 官鬼 as the line to judge. It must count the same findings and
 * response as a reading for a woman, or the two would disagree on the tone.
 */
function readForWoman(chart: LiuyaoChart): { tone: Tone; paragraph: ReadingParagraph } {
  const yongShen = selectYongShen(chart, askedOf('love', 'female'));
  const findings = [...assess(chart, yongShen), responseOf(chart, yongShen)];
  const score = scoreOf(findings);
  const tone = toneOf(score);
  return {
    tone,
    paragraph: {
      text: `问的人若是女士，改看官鬼爻，${placeOf(yongShen)}，${TONE_WORDS[tone]}（${tagsOf(findings)}）。`,
      basis: `女问感情 → 用神官鬼；综合分 ${score}`,
    },
  };
}

function tellHealth(lines: readonly LiuyaoLine[]): Finding[] {
  // Gives an empty string when no such line moves, and the finding is then left out. Two moving
  // lines are listed together and still count once.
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
      text: '子孙爻在动，它是医药，也是化解的力量，调养和就医容易见效。',
      basis: `子孙发动：${healers}`,
    });
  }
  if (troubles) {
    findings.push({
      score: -1,
      text: '官鬼爻在动，问身体时也指病症：哪里不舒服，早些去检查。',
      basis: `官鬼发动：${troubles}`,
    });
  }
  // Added whatever moves, and with a score of 0 so that the note can’t shift the tone.
  findings.push({
    score: 0,
    text: '身体怎么样，以医生的诊断为准，卦只当个提醒。',
    basis: '健康类说明',
  });
  return findings;
}

/** The line of the world stands for the user, and its response for the other side. */
function responseOf(chart: LiuyaoChart, { source }: YongShen): Finding & { name: string } {
  const world = worldOf(chart);
  const response = chart.lines[chart.ben.ying - 1] as LiuyaoLine;
  // The relation is seen from the world: generatesMe means that the response feeds the user.
  const { name, score, text } =
    WORLD_AND_RESPONSE[elementRelation(world.element, response.element)];
  return {
    name,
    score,
    text: `${source === 'world' ? '' : '世爻是你，'}应爻是对方，或者你面对的环境。${text}`,
    basis: `世爻${named(world)}（${world.label}）· 应爻${named(response)}（${response.label}）→ ${name}`,
  };
}
