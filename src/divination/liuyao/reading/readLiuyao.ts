/*
 * Turns a cast chart and a matter into a scored reading with explained points and two summaries.
 * readLiuyao selects the line that stands for the matter, has assess produce findings about it,
 * and adds those on health and on the two sides of the question. Their scores make one sum, which
 * toneOf reduces to a tone, and the tone chooses the advice and the answer. A second reading for a
 * woman runs through the same selection and assessment but stays out of that sum.
 */
import type { ReadingParagraph } from '@/pillars/readings/paragraph';
import { answerTo } from '../../answers';
import { hexagramText, tellPrimary } from '../../changes/hexagramText';
import { MATTERS, type Matter } from '../../matters';
import { elementRelation } from '../../relation';
import { TONE_WORDS, type Tone } from '../../tones';
import type { LiuyaoChart, LiuyaoLine } from '../castLiuyao';
import type { Relative } from '../najia';
import { assess, worldOf } from './assess';
import { type Finding, named, scoreOf, tagsOf } from './finding';
import { WORLD_AND_RESPONSE } from './placeTexts';
import { askedOf, type Gender, selectYongShen, type YongShen } from './yongShen';

export interface LiuyaoReading {
  matter: Matter;
  /** What speaks for the matter, less what speaks against it. */
  score: number;
  /**
   * In the order they are shown, each with its text and the basis for it.
   */
  points: ReadingParagraph[];
  /** One sentence in the terms of the method, and the answer in plain words. */
  summary: string;
  plainSummary: string;
}

/** What each relative is in a life, and what it stands for in a question. */
const RELATIVES: Readonly<Record<Relative, string>> = {
  父母: '父母爻（文书、证件、长辈、房屋）',
  兄弟: '兄弟爻（同辈、竞争者、花销）',
  子孙: '子孙爻（晚辈、开心的事、化解之力）',
  妻财: '妻财爻（钱财、物品；男问感情时也代表对方）',
  官鬼: '官鬼爻（工作、规矩、压力；女问感情时也代表对方）',
};

/**
 * Used in the sentence about the chosen line, unless that is the line of the world, which has its
 * own wording. A matter read from another line needs an entry here.
 */
const THINGS: Readonly<Partial<Record<Matter, string>>> = {
  wealth: '钱财、收益',
  career: '工作、职位、上司',
  love: '感情对象',
  exam: '考卷、文书、证书',
  lost: '丢失的东西',
  lawsuit: '官司、公家的裁断',
};

const ADVICE: Readonly<Record<Tone, string>> = {
  good: '卦面上帮忙的力量多于阻碍，也就是说条件偏有利，按计划稳步推进即可，细节仍要自己把握。',
  mixed: '卦面上助力和阻力都有，也就是说事情有可为之处也有卡点，宜看清关键环节、给自己留些余地。',
  hard: '卦面上阻力多于助力，也就是说眼下时机不算理想，不妨放慢节奏、多做准备，或者换个方式再试。',
};

/** What is worth waiting for or watching, by the tag of its finding. */
const HINTS = {
  旬空: '用神逢旬空，通俗地讲是还没到位，常见的说法是等出空之时再看',
  月破: '用神逢月破，意思是这个月大环境不帮忙，过了这个月再观察',
  回头克: '用神动而回头克，变化中容易受阻，关键环节要多留一手',
};
/**
 * Kept apart from HINTS because it depends on where the line was found, not on the tag of a
 * finding.
 */
const HINT_FOR_HIDDEN = '用神是伏神，事情还没浮到台面上，需要耐心等条件成熟';

/** Where a question of love doesn't say who asks, it is read for a man and, in short, for a woman. */
export function readLiuyao(
  chart: LiuyaoChart,
  matter: Matter,
  gender: Gender | null = null,
): LiuyaoReading {
  // Only the selection falls back to a man. The gender itself stays null, by which the later steps
  // know that both readings have to be told.
  const yongShen = selectYongShen(chart, askedOf(matter, gender ?? 'male'));
  const findings = assess(chart, yongShen);
  const forWoman = matter === 'love' && !gender ? readForWoman(chart) : null;
  const ofHealth = matter === 'health' ? tellHealth(chart.lines) : [];
  const response = responseOf(chart);
  // The reading for a woman is left out, as it judges a different line and would blur the score of
  // this one.
  const score = scoreOf([...findings, ...ofHealth, response]);
  const tone = toneOf(score);
  // Taken from the findings on the chosen line only; the health points and the response add to the
  // score but not to these tags.
  const tags = tagsOf(findings);
  const god = `${named(yongShen.line)}${yongShen.source === 'hidden' ? '（伏神）' : ''}`;
  // The points are cut down to text and basis at the end, so scores, tags and names don't leak
  // into the result. In the plain summary, sentences that don't apply are falsy and drop out
  // before joining.
  return {
    matter,
    score,
    points: [
      tellYongShen(yongShen, matter, gender),
      ...findings,
      ...(forWoman ? [forWoman.paragraph] : []),
      ...ofHealth,
      response,
      tellPrimary(chart.ben),
      ...tellChanged(chart),
    ].map(({ text, basis }) => ({ text, basis })),
    summary: `问${MATTERS[matter].zh}，用神${yongShen.line.relative}${god}：${tags}；${response.name}。综合看${TONE_WORDS[tone]}。`,
    plainSummary: [
      `简单说：${subjectOf(yongShen, matter)}是这次看的重点。`,
      ADVICE[tone],
      answerTo(matter, tone),
      // Who is ill, or misses somebody, isn't told to wait.
      matter !== 'health' && matter !== 'lost' && hintsOf(yongShen, findings),
      forWoman && `（以上按男士看妻财；若你是女士，看官鬼爻，${TONE_WORDS[forWoman.tone]}。）`,
      '这些都是传统六爻的看法，只作参考，事情怎么走仍取决于你的选择与努力。',
    ]
      .filter(Boolean)
      .join(''),
  };
}

/**
 * Both limits belong to the stronger tones: 3 is good and -3 is hard, while -2 to 2 is mixed.
 */
function toneOf(score: number): Tone {
  if (score >= 3) return 'good';
  return score <= -3 ? 'hard' : 'mixed';
}

function tellYongShen(yongShen: YongShen, matter: Matter, gender: Gender | null): ReadingParagraph {
  const { source, line } = yongShen;
  const { zh } = MATTERS[matter];
  const place = placeOf(yongShen);
  const found = source === 'hidden' ? '不上卦取伏神' : '取法：动者优先，次持世/持应，次不空不破';
  return {
    text: `用神就是代表你所问之事的那一爻。${told()}`,
    basis: `${zh} → 用神${line.relative}${source === 'world' ? '（世爻）' : ''}；${found}`,
  };

  // The order of the cases matters. The line of the world comes first, and love without a gender
  // must be caught before the general sentence, which would explain only one of the two readings.
  function told(): string {
    if (source === 'world') {
      return `问「${zh}」，传统上看世爻，简单说就是代表你自己的那一爻：本卦世爻是${place}。`;
    }
    if (matter === 'love' && !gender) {
      return `问感情，传统上男士看妻财、女士看官鬼，简单说就是看「对方」那一爻；这里两种都说明，先看妻财：${place}。`;
    }
    return `问「${zh}」，传统上看${RELATIVES[line.relative]}，简单说它代表${THINGS[matter]}：本卦用神是${place}。`;
  }
}

/** 二爻的庚寅木, or 伏在三爻下的戊午火 */
function placeOf({ source, line, at }: YongShen): string {
  return `${source === 'hidden' ? `伏在${at.label}下` : at.label}的${named(line)}`;
}

/**
 * Scores the findings on the woman's line alone, without the response that the main score
 * includes, so the two totals aren't built from the same parts.
 */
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
  // Joins the names of the changing lines of one relative. With none it gives an empty string,
  // which serves below as the test for whether there is anything to tell.
  const moving = (wanted: Relative) =>
    lines
      .filter(({ relative, change }) => change && relative === wanted)
      .map(({ ganZhi }) => ganZhi)
      .join('、');
  const healers = moving('子孙');
  const troubles = moving('官鬼');
  const findings: Finding[] = [];
  // Several moving lines still count once. If healers and troubles both move, 1 and -1 cancel out
  // and both are told.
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
  // Added whatever the lines do; its score of 0 leaves the tone alone.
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
  // The position is counted from 1 and the array from 0, so a response at 4 is lines[3].
  const response = chart.lines[chart.ben.ying - 1] as LiuyaoLine;
  // The relation is read from the world's element to the response's; swapping the two would tell
  // it from the other side.
  const { name, score, text } =
    WORLD_AND_RESPONSE[elementRelation(world.element, response.element)];
  return {
    name,
    score,
    text: `看世应：世爻是你，应爻是对方或所面对的环境。${text}`,
    basis: `世爻${named(world)}（${world.label}）· 应爻${named(response)}（${response.label}）→ ${name}`,
  };
}

function tellChanged({ bian }: LiuyaoChart): ReadingParagraph[] {
  // Without a changed hexagram the empty list adds no point.
  if (!bian) return [];
  return [
    {
      text: `变卦「${bian.name}」可以理解为事情的走向：${hexagramText(bian).plain}`,
      basis: `动爻变出${bian.name}；白话为岚书自撰`,
    },
  ];
}

function subjectOf({ source, line }: YongShen, matter: Matter): string {
  return source === 'world'
    ? '代表你自己的世爻'
    : `代表「${MATTERS[matter].zh}」的${line.relative}爻`;
}

function hintsOf({ source }: YongShen, findings: readonly Finding[]): string {
  const tags = new Set(findings.map(({ tag }) => tag));
  // The hints come in the order of HINTS, not of the findings, and each at most once even if
  // several findings share its tag.
  const hints = Object.entries(HINTS).flatMap(([tag, hint]) => (tags.has(tag) ? hint : []));
  if (source === 'hidden') hints.push(HINT_FOR_HIDDEN);
  return hints.length > 0 ? `另外，${hints.join('；')}。` : '';
}
