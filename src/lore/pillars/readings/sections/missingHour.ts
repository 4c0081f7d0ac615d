import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';

const PARAGRAPHS: ReadingParagraph[] = [
  {
    text: '哪些五行帮得上，哪些要节制，得先知道日主是强是弱。这要四柱一起看：同一天里换个时辰，答案常常反过来，所以这里不挑。',
    basis: '时辰未知：旺衰未评，不取喜忌',
  },
  {
    text: '出生证明、家谱或旧信里，也许写着时间。补上它，运势和紫微命盘也能看了。',
    basis: '时辰未知：运势与紫微命盘都要用到时辰',
  },
];

/** What only the hour would settle: it stands where the advice would. */
export const missingHour = ({ favorable }: ChartFacts): ReadingParagraph[] =>
  favorable ? [] : PARAGRAPHS;
