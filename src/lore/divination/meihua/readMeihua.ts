/*
 * Turns a finished cast and the matter asked about into a reading with a score, a tone and Chinese
 * text. The score adds up four relations, the tone follows from the score, and the tone picks the
 * verdict and advice. The four points are worded from the cast alone, apart from the subject named
 * in the first. Wording and weights come from the tables TI_YONG and OTHERS, so a change there
 * shifts both text and tone.
 */
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { answerTo } from '../answers';
import { MATTERS, type Matter, mayWait } from '../matters';
import { type MatterReading, TONE_WORDS, type Tone } from '../reading';
import { TRIGRAMS, type TrigramName, withElement } from '../trigrams';
import type { MeihuaCast } from './castMeihua';
import { OTHERS, TI_YONG } from './relationTexts';

export function readMeihua(cast: MeihuaCast, matter: Matter): MatterReading {
  const { hu, bian, ti, yong, tiYong } = cast;
  const subject = matter === 'general' ? '你问的事' : `${MATTERS[matter].zh}这件事`;
  const score = scoreOf(cast);
  const tone = toneOf(score);
  const { name } = TI_YONG[tiYong];
  const { verdict, advice } = answerTo(matter, tone);
  // The reason stands between verdict and advice only where mayWait holds for the matter, since
  // its second half speaks of later on.
  return {
    matter,
    score,
    tone,
    points: [tellSides(cast, subject), tellRelation(cast), tellCourse(cast), tellOutcome(cast)],
    summary: `体${withElement(ti)}、用${withElement(yong)}，${name}；互${hu.name}，变${bian.name}。综合${TONE_WORDS[tone]}。`,
    plainSummary: verdict + (mayWait(matter) ? reasonOf(cast) : '') + advice,
  };
}

/**
 * Relies on the order of others: lower and upper trigram of 互卦, then what 用 has changed into. The
 * sum runs from -6 to 6: 体克用 (1), 生体 (1), 泄体 (-1) and 比和 (2) give 3, just enough for 'good'.
 */
function scoreOf({ tiYong, others: [lower, upper, last] }: MeihuaCast): number {
  return (
    TI_YONG[tiYong].score +
    OTHERS[lower.relation].huScore +
    OTHERS[upper.relation].huScore +
    OTHERS[last.relation].bianScore
  );
}

function toneOf(score: number): Tone {
  if (score >= 3) return 'good';
  return score <= -2 ? 'hard' : 'mixed';
}

/** How it stands now, and later on: 主动权在你手里，不过往后有阻力。 */
function reasonOf({ tiYong, others: [, , last] }: MeihuaCast): string {
  const { score, brief } = TI_YONG[tiYong];
  const { bianScore, later } = OTHERS[last.relation];
  // Only opposite signs make a turn; a bianScore of 0 never does. With 用克体 (-2) and a last trigram
  // that is 生体 (2) the product is -4, so 好在 leads into 往后有助力.
  const turns = score * bianScore < 0;
  return `${brief}，${turns ? (score > 0 ? '不过' : '好在') : ''}${later}。`;
}

function tellSides({ moving, ti, yong }: MeihuaCast, subject: string): ReadingParagraph {
  const [yongSide, tiSide] = moving > 3 ? ['上卦', '下卦'] : ['下卦', '上卦'];
  return {
    text: `动爻在${yongSide}，${yongSide}${described(yong)}就是「用」，代表${subject}；${tiSide}${described(ti)}是「体」，代表你。`,
    basis: `动爻第${moving}爻在${yongSide} → 用卦${withElement(yong)}，体卦${withElement(ti)}`,
  };
}

function tellRelation({ tiYong }: MeihuaCast): ReadingParagraph {
  const { name, classic, text } = TI_YONG[tiYong];
  return { text, basis: `${name}：「${classic}」（《梅花易数·体用总诀》）` };
}

function tellCourse({ hu, others: [lower, upper] }: MeihuaCast): ReadingParagraph {
  const [below, above] = [lower, upper].map(({ trigram }) => withElement(trigram));
  // Equal relations share one phrase after 都, which also keeps the same words from appearing
  // twice.
  const told =
    lower.relation === upper.relation
      ? `下卦${below}和上卦${above}都${OTHERS[lower.relation].text}`
      : `下卦${below}${OTHERS[lower.relation].text}；上卦${above}${OTHERS[upper.relation].text}`;
  const reasons = [lower, upper].map(
    ({ role, trigram, relation }) => role + withElement(trigram) + OTHERS[relation].label,
  );
  return {
    text: `中间这一段看互卦「${hu.name}」：${told}。`,
    basis: `互卦${hu.name}：${reasons.join('，')}`,
  };
}

function tellOutcome({ bian, others: [, , last] }: MeihuaCast): ReadingParagraph {
  const { text, label } = OTHERS[last.relation];
  return {
    text: `往后看变卦「${bian.name}」：用卦变成了${withElement(last.trigram)}，${text}。`,
    basis: `变卦${bian.name}，用卦所变${withElement(last.trigram)}${label}`,
  };
}

/** 巽（风，属木）, 坎（水） */
function described(trigram: TrigramName): string {
  const { image, element } = TRIGRAMS[trigram];
  return `${trigram}（${image}${image === element ? '' : `，属${element}`}）`;
}
