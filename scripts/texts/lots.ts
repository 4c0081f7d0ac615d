import { joined, type Line, linesOf, numeral, phrasesOf, WIDE, withoutBlanks } from './canon';
import { clausesOf } from './clauses';
import type { Repository } from './download';

/** What a lot's heading tells beside its number, such as a title and a rank. */
export type Marks = readonly string[];

/** What the canon prints on one lot. */
interface CanonLot {
  marks: Marks;
  poem: readonly string[];
  sections: readonly CanonSection[];
}

interface CanonSection {
  heading: string | null;
  /** Of lines, whose phrases are set apart by a wide blank. */
  paragraphs: readonly (readonly string[])[];
}

export interface CanonSet {
  id: string;
  repository: Repository;
  total: number;
  /** Puts the rank last, null where there is none. */
  marksOf: (heading: string, number: number) => Marks;
  read: (lines: readonly Line[], number: number) => Omit<CanonLot, 'marks'>;
}

const SYMBOLS = '魁𩲃𩵄䰢魓𩳐魒';
const HOURS = '子丑寅卯辰巳午未申酉戌亥';

export const CANON_SETS: readonly CanonSet[] = [
  { id: 'jiangdong', repository: 'KR5g0114', total: 100, marksOf: ordinalOnly, read: jiangdong },
  { id: 'sisheng', repository: 'KR5g0107', total: 49, marksOf: sishengMarks, read: sisheng },
  { id: 'xuanzhen', repository: 'KR5g0108', total: 365, marksOf: xuanzhenMarks, read: xuanzhen },
  { id: 'weifang', repository: 'KR5g0109', total: 99, marksOf: ordinalOnly, read: weifang },
  { id: 'hongen', repository: 'KR5g0110', total: 53, marksOf: ordinalAndRank, read: verses },
  { id: 'zhusheng', repository: 'KR5g0111', total: 64, marksOf: ordinalAndRank, read: verses },
  { id: 'ruyi', repository: 'KR5g0112', total: 120, marksOf: ordinalAndRank, read: ruyi },
];

/** The lots of a set from its files. Throws where a file isn't what it should be. */
export function readLots(set: CanonSet, files: readonly string[]): CanonLot[] {
  const lines = files.flatMap(linesOf).filter(({ text }) => !isTitle(text));
  const starts: number[] = [];
  const headings: Marks[] = [];
  for (const [at, { text }] of lines.entries()) {
    const marks = headingOf(set, text, starts.length + 1);
    if (!marks) continue;
    starts.push(at);
    headings.push(marks);
  }
  if (starts.length !== set.total) {
    throw new Error(`${set.id} has ${starts.length} lots instead of ${set.total}`);
  }
  return headings.map((marks, index) => ({
    marks,
    ...set.read(lines.slice((starts[index] ?? 0) + 1, starts[index + 1]), index + 1),
  }));
}

/** Stands at the beginning and again at the end. */
const isTitle = (text: string): boolean => /靈(應寳)?[籤籖]/.test(text);

function headingOf(set: CanonSet, text: string, number: number): Marks | null {
  if (number > set.total) return null;
  try {
    return set.marksOf(withoutBlanks(text), number);
  } catch {
    return null;
  }
}

/** What follows the ordinal; throws where it isn't the heading that is expected. */
function afterOrdinal(heading: string, ordinal: RegExp): string {
  const [found] = ordinal.exec(heading) ?? [];
  if (found === undefined) throw new Error(`${heading} is no heading`);
  return heading.slice(found.length);
}

function ordinalOnly(heading: string, number: number): Marks {
  if (heading !== `第${numeral(number)}`) throw new Error(`${heading} is no heading`);
  return [];
}

function ordinalAndRank(heading: string, number: number): Marks {
  const rank = afterOrdinal(heading, new RegExp(`^第${numeral(number)}籤?(?=[上中下大吉平]*$)`));
  return rank ? [rank] : [];
}

/** Two stars name each lot. They are left out: common fonts have no glyphs for three of the seven. */
function sishengMarks(heading: string, number: number): Marks {
  const symbols = [...SYMBOLS];
  const symbol = `${symbols[Math.floor((number - 1) / 7)]}${symbols[(number - 1) % 7]}`;
  const rest = afterOrdinal(heading, new RegExp(`^${symbol}第${numeral(number)}籤?`));
  return [rest.slice(2), rest.slice(0, 2)].filter(Boolean);
}

/** Thirty lots for each double-hour, and five for the elements. */
function xuanzhenMarks(heading: string, number: number): Marks {
  const hour = HOURS[Math.floor((number - 1) / 30)];
  const ordinal = hour
    ? new RegExp(`^${hour}時第?${numeral(((number - 1) % 30) + 1)}(?=.{4,6}$)`, 'u')
    : /^[金木水火土]行/;
  const rest = afterOrdinal(heading, ordinal);
  const name = heading.slice(0, heading.length - rest.length);
  return [name, ...phrasesOf(rest, 4)];
}

function jiangdong(lines: readonly Line[]) {
  const [, poem = '', comment = '', verdict = ''] =
    /^(.*?)解曰(.*)聖[意息](.*)$/.exec(joined(lines)) ?? [];
  return {
    poem: phrasesOf(poem, 7),
    sections: [section('解曰', phrasesOf(comment, 4)), section('聖意', phrasesOf(verdict, 3))],
  };
}

/** Where the phrases of the comment don't have four characters each. */
const WEIFANG_PHRASES: Readonly<Record<number, number>> = { 20: 5, 38: 5, 39: 5, 55: 3 };

function weifang(lines: readonly Line[], number: number) {
  const [poem = '', comment = ''] = joined(lines).split('解曰');
  return {
    poem: phrasesOf(poem, [...poem].length / 4),
    sections: [section('解曰', phrasesOf(comment, WEIFANG_PHRASES[number] ?? 4))],
  };
}

function verses(lines: readonly Line[]) {
  return { poem: phrasesOf(joined(lines), 7), sections: [] };
}

/** Two lines hold the poem, the rest a comment in parallel clauses. */
function xuanzhen(lines: readonly Line[], number: number) {
  return {
    poem: phrasesOf(joined(lines.slice(0, 2)), 5),
    sections: [section(null, clausesOf(joined(lines.slice(2)), number))],
  };
}

const RUYI_MATTERS =
  '占陰晴 田蠶 墳葬 六畜 行人 求謀 求財 婚姻 (?<!恠異)官事 謁見 出行 修造 疾病 走失 [生主]産 捕[盗盜] 禱祀 恠異 移徙 家宅 文書';

/** A word on each of twenty matters, then on when and where. */
function ruyi(lines: readonly Line[]) {
  const [, poem = '', matters = '', closing = ''] =
    /^(.*?)(占陰晴.*)(已上.*)$/.exec(joined(lines)) ?? [];
  return {
    poem: phrasesOf(poem, 4),
    sections: [
      {
        heading: null,
        paragraphs: [[cutBefore(matters, RUYI_MATTERS)], [cutBefore(closing, '應 [及乃] 方位')]],
      },
    ],
  };
}

const SISHENG_MATTERS =
  '買賣 置貨 買貨 [脱脫]貨 脱事 種田 公訟 公事 (?<![添占冬])病[老者少不宜有傷犯冒久三五凶] 痘瘡 婚姻 入舍 出行 行人 借[物錢] 求醫 (?<!求醫)學藝 求官 名分 失物 走失 家宅 買田宅 買物 買頭疋 (?<![買置物舊疋])田宅 興販 遷移 移居 托人 謀事 交易 生産 (?<![生言])産[孕難宜子生平君] (?<!産)孕[生平難] 文書 更變 見貴 針灸';
/** Lots whose notes don't end in a verse. */
const WITHOUT_VERSE = [20, 24, 25];
/** The lot whose notes have two couplets before that verse. */
const WITH_COUPLETS = 48;

/** Twelve verses, the god's own word, and notes on all that people ask, closed by a verse. */
function sisheng(lines: readonly Line[], number: number) {
  const verdictAt = lines.findIndex(({ text }) => text.startsWith('聖意云'));
  const notesAt = lines.findIndex(({ text }, at) => at > verdictAt && text.startsWith('占'));
  const verdict = joined(lines.slice(verdictAt, notesAt)).slice('聖意云'.length);
  const notes = [...joined(lines.slice(notesAt))];
  const end = WITHOUT_VERSE.includes(number) ? notes.length : notes.length - 20;
  const couplets = number === WITH_COUPLETS ? end - 28 : end;
  const verses = [
    phrasesOf(notes.slice(couplets, end).join(''), 7),
    phrasesOf(notes.slice(end).join(''), 5),
  ];
  return {
    poem: phrasesOf(joined(lines.slice(0, verdictAt)), 7),
    sections: [
      section('聖意云', phrasesOf(verdict, 4)),
      {
        heading: null,
        paragraphs: [
          [cutBefore(notes.slice(0, couplets).join(''), SISHENG_MATTERS)],
          ...verses.filter(({ length }) => length > 0).map((verse) => [verse.join(WIDE)]),
        ],
      },
    ],
  };
}

const section = (heading: string | null, phrases: readonly string[]): CanonSection => ({
  heading,
  paragraphs: [[phrases.join(WIDE)]],
});

/** Sets a wide blank before each of the words, so that a text without punctuation can be read. */
function cutBefore(text: string, words: string): string {
  return text.replace(new RegExp(`(?<=..)(${words.replaceAll(' ', '|')})`, 'g'), `${WIDE}$1`);
}
