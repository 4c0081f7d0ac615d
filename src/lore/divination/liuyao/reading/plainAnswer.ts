import { answerTo } from '../../answers';
import { MATTERS, type Matter, mayWait } from '../../matters';
import { TONE_WORDS, type Tone } from '../../reading';
import type { Finding } from './finding';
import type { YongShen } from './yongShen';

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
const HINT_FOR_HIDDEN = '用神是伏神，事情还没浮到台面上，需要耐心等条件成熟';

/** The reading in a few sentences. Of love it names the tone for a woman when it was read for a man. */
export function plainAnswer(
  matter: Matter,
  tone: Tone,
  yongShen: YongShen,
  findings: readonly Finding[],
  toneForWoman?: Tone,
): string {
  return [
    `简单说：${subjectOf(yongShen, matter)}是这次看的重点。`,
    ADVICE[tone],
    answerTo(matter, tone),
    mayWait(matter) ? hintsOf(yongShen, findings) : '',
    toneForWoman ? `（以上按男士看妻财；若你是女士，看官鬼爻，${TONE_WORDS[toneForWoman]}。）` : '',
    '这些都是传统六爻的看法，只作参考，事情怎么走仍取决于你的选择与努力。',
  ].join('');
}

function subjectOf({ source, line }: YongShen, matter: Matter): string {
  return source === 'world'
    ? '代表你自己的世爻'
    : `代表「${MATTERS[matter].zh}」的${line.relative}爻`;
}

function hintsOf({ source }: YongShen, findings: readonly Finding[]): string {
  const tags = new Set(findings.map(({ tag }) => tag));
  const hints = Object.entries(HINTS).flatMap(([tag, hint]) => (tags.has(tag) ? hint : []));
  if (source === 'hidden') hints.push(HINT_FOR_HIDDEN);
  return hints.length > 0 ? `另外，${hints.join('；')}。` : '';
}
