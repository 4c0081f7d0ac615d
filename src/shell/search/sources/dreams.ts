import { counted } from '@/base/language/counted';
import { open } from '@/core/navigation';
import type { DreamEntry } from '@/lore/lots/dreams/book';
import { FOLK_NOTES, type FolkNote } from '@/lore/lots/dreams/folkNotes';
import { lookUpDream } from '@/lore/lots/dreams/lookUp';
import { dreamtIn, searchDreams as searchBook } from '@/lore/lots/dreams/search';
import { classics } from '@/lore/lots/screens/tool';
import { parseDateQuery } from '../days/dateQuery';
import type { Search, SearchResult } from '../result';
import { contentOf } from '../words/questions';
import { lotNumberOf } from './lotNumber';

const TEXTS = {
  zh: {
    title: (dreamt: string) => `梦见${dreamt}`,
    note: ({ text }: FolkNote) => text,
    inBook: (lines: number) => (lines > 0 ? `古书里有 ${lines} 条` : '古书里没有写这个'),
  },
  en: {
    title: (dreamt: string) => `Dream: ${dreamt}`,
    note: ({ english }: FolkNote) => english.text,
    inBook: (lines: number) =>
      lines > 0
        ? `${counted(lines, 'line')} in the old book, in Chinese`
        : 'The old book doesn’t know it',
  },
};

const ASKED = 95;
const MOST_LINES = 3;
/** So many characters may tell a dream without saying that it is one: 大水冲进屋. */
const SENTENCE = 5;
/** In English, only who says so tells of a dream. */
const HAN = /[\u4e00-\u9fff]/;
const DREAM = /梦|\b(?:dream|nightmare)/;
/** 梦想清单 isn't about a dream that somebody had, and 晚上总做梦 tells none. */
const DREAMT = /梦[见到]|解梦|\b(?:dream|nightmare)/;
/** What stands around an image: 做梦掉牙, 掉牙的梦, 掉牙是什么征兆, 一条蛇. */
const NO_IMAGE = new RegExp(
  [
    '(?:周公)?(?:[做作]了?(?:一?个)?)?[解噩恶怪]?的?梦',
    '了?(?:是?什么意思|怎么回事|是好是坏|[好吉]利?吗|怎么办|预示.*|代表.*|什么征兆)$',
    '^(?:里有?|到(?!处))',
    '^一?[条只头匹群](?=.)',
  ].join('|'),
  'g',
);
const AROUND_IMAGE =
  /\b(?:dream\w*(?: book)?|nightmares?|last night|had|having|keep|kept|always|again|bad|weird|strange|scary|interpretation|dictionary|symbolism|symbol|someone|somebody)\b/g;

/** What people say of a dream today, and the lines of the old book that fit it. */
export const searchDreams: Search = ({ text, today, lang }) => {
  if (!DREAM.test(text)) {
    const isOther = !HAN.test(text) || lotNumberOf(text) || parseDateQuery(text, today);
    return isOther ? [] : unsaidDreams(text);
  }
  const isChinese = HAN.test(text);
  const dreamt = isChinese ? imageOf(text) : contentOf(text.replace(AROUND_IMAGE, ' '));
  if (contentOf(dreamt) === '') return [];
  const { note, lines } = lookUpDream(dreamt);
  // Whoever can read the lines finds them below.
  const isKnown = note !== null || lines.length > 0;
  const isTold = note || !isChinese || !isKnown;
  if (!isKnown && !DREAMT.test(text)) return [];
  const t = TEXTS[lang];
  return [
    ...(isTold
      ? [
          {
            key: 'dream',
            score: ASKED,
            title: t.title(dreamt),
            subtitle: () => (note ? t.note(note) : t.inBook(lines.length)),
            open: () => open(classics, isKnown ? { dream: dreamt } : { tab: 'dream' }),
          },
        ]
      : []),
    ...(isChinese ? lines.slice(0, MOST_LINES).map((line) => lineRow(line, ASKED, dreamt)) : []),
  ];
};

/** The lines that are very close to what was typed: it may mean something else. A few characters have to stand there. */
function unsaidDreams(text: string): SearchResult[] {
  const dreamt = imageIn(text);
  const isSentence = text.length >= SENTENCE;
  return searchBook(dreamt, { limit: MOST_LINES })
    .filter(({ score, simplified }) => (isSentence ? score >= 40 : simplified.includes(dreamt)))
    .map((line) => lineRow(line, line.score / 2, dreamt));
}

/** 爸爸 in 梦见我爸了，他都走了好几年了 has died. */
const LATE = /(?:去世|过世|不在|走|没)了?(?:好|很|几|多|[\d一二两三四五六七八九十])+(?:年|久|个月)/;

/** What was dreamt is told in one clause, and what people say to it in others: 梦见没穿衣服，丢死人了. */
function imageOf(text: string): string {
  const images = text
    .split(/[,，。]|了(?=[他她])/)
    .filter((clause) => DREAMT.test(clause))
    .map(imageIn);
  const image = images.find(contentOf) ?? imageIn(text);
  return LATE.test(text) && !LATE.test(image) ? `去世的${image.replace(/^我|了$/g, '')}` : image;
}

const imageIn = (text: string): string => dreamtIn(text).replace(NO_IMAGE, '');

const lineRow = (line: DreamEntry, score: number, dreamt: string): SearchResult => ({
  key: `dream-${line.id}`,
  score,
  title: line.keySimplified,
  subtitle: () => line.plain,
  open: () => open(classics, { dream: dreamt }),
});

searchDreams.names = FOLK_NOTES.map(({ image }) => `梦见${image}`);
