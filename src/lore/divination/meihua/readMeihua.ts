import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { answerTo } from '../answers';
import { MATTERS, type Matter } from '../matters';
import { type MatterReading, TONE_WORDS, type Tone } from '../reading';
import { TRIGRAMS, type TrigramName, withElement } from '../trigrams';
import type { MeihuaCast } from './castMeihua';
import { OTHERS, TI_YONG } from './relationTexts';

const ADVICE: Readonly<Record<Tone, string>> = {
  good: '整体看助力多于阻力，也就是说条件偏有利，可以按计划推进，细节仍需用心。',
  mixed: '整体看有助力也有阻力，也就是说能做成但会有波折，宜抓住关键、留好余地。',
  hard: '整体看阻力多于助力，也就是说眼下不算好时机，不妨放慢、多准备，或换个方式。',
};

export function readMeihua(cast: MeihuaCast, matter: Matter): MatterReading {
  const { hu, bian, ti, yong, tiYong } = cast;
  const subject = matter === 'general' ? '所问之事' : `「${MATTERS[matter].zh}」这件事`;
  const score = scoreOf(cast);
  const tone = toneOf(score);
  const { name, short } = TI_YONG[tiYong];
  return {
    matter,
    score,
    tone,
    points: [
      tellSides(cast, subject),
      tellRelation(cast, subject),
      tellCourse(cast),
      tellOutcome(cast),
    ],
    summary: `体${withElement(ti)}、用${withElement(yong)}，${name}；互${hu.name}，变${bian.name}。综合${TONE_WORDS[tone]}。`,
    plainSummary: `简单说：体卦是你，用卦是${subject}；${short}。${ADVICE[tone]}${answerTo(matter, tone)}这是梅花易数的传统看法，只作参考，结果仍取决于你的选择与行动。`,
  };
}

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

function tellSides({ moving, ti, yong }: MeihuaCast, subject: string): ReadingParagraph {
  const [yongSide, tiSide] = moving > 3 ? ['上卦', '下卦'] : ['下卦', '上卦'];
  return {
    text: `梅花看「体」和「用」：体卦代表你自己，用卦代表${subject}。动爻在哪个三爻卦里，那个就是用卦，也就是说本卦${yongSide}${described(yong)}是用卦，${tiSide}${described(ti)}是体卦。`,
    basis: `动爻第${moving}爻在${yongSide} → 用卦${withElement(yong)}，体卦${withElement(ti)}`,
  };
}

function tellRelation({ ti, yong, tiYong }: MeihuaCast, subject: string): ReadingParagraph {
  const { name, classic, text } = TI_YONG[tiYong];
  return {
    text: `你（体，${TRIGRAMS[ti].element}）和${subject}（用，${TRIGRAMS[yong].element}）的关系：${text}`,
    basis: `${name}：「${classic}」（《梅花易数·体用总诀》）`,
  };
}

function tellCourse({ hu, others: [lower, upper] }: MeihuaCast): ReadingParagraph {
  const both = [lower, upper];
  const told = both.map(
    ({ role, trigram, relation }) => role.slice(2) + withElement(trigram) + OTHERS[relation].text,
  );
  const reasons = both.map(
    ({ role, trigram, relation }) => role + withElement(trigram) + OTHERS[relation].label,
  );
  return {
    text: `互卦「${hu.name}」代表事情的过程，可以理解为中间阶段的状况：${told.join('；')}。`,
    basis: `互卦${hu.name}：${reasons.join('，')}`,
  };
}

function tellOutcome({ bian, others: [, , last] }: MeihuaCast): ReadingParagraph {
  const { text, label } = OTHERS[last.relation];
  return {
    text: `变卦「${bian.name}」代表事情的结果或后来的走向：用卦变成${withElement(last.trigram)}，对你来说，它${text.replace('这一段', '后来')}。`,
    basis: `变卦${bian.name}，用卦所变${withElement(last.trigram)}${label}`,
  };
}

/** 巽（风，五行属木） */
function described(trigram: TrigramName): string {
  const { image, element } = TRIGRAMS[trigram];
  return `${trigram}（${image}，五行属${element}）`;
}
