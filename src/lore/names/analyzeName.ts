/*
 * Rates a Chinese name by adding up the strokes of its characters in five ways. analyzeName strips
 * separators, refuses what can't be counted, splits the surname from the given name and looks up
 * the strokes. gridsOf then forms the sums, and each sum gets its element and meaning from the
 * rating tables. The summary and notes are written last, from those finished counts. Refusals are
 * returned as values with ok set to false, not thrown.
 */
import type { Lang } from '@/base/language/lang';
import type { Element } from '@/daily/calendar/ganZhi';
import { type KangxiChar, kangxiStrokes } from './kangxiStrokes';
import type { LuckWord } from './numbers';
import { GRID_ROLES } from './plainReadings';
import { elementOf, type SancaiEntry, type ShuliEntry, sancaiOf, shuli } from './ratings';
import { isCompoundSurname } from './surnames';

/** A name by the five grids: sums of strokes, each with its own meaning. */
export interface NameAnalysis {
  /**
   * Tells the two results apart: callers must check ok before they read the grids.
   */
  ok: true;
  name: string;
  surnameLength: SurnameLength;
  chars: KangxiChar[];
  grids: Record<GridKey, NameGrid>;
  sancai: SancaiEntry;
  summary: string;
  /** How it was counted, where that isn't plain. */
  notes: string[];
  disclaimer: string;
}

export interface NameGrid extends ShuliEntry {
  name: string;
  alias: string;
  role: string;
  /**
   * The full sum, which may exceed 81; the number under which it is looked up is kept apart as
   * lookup.
   */
  value: number;
  element: Element;
  formula: string;
}

/**
 * Taken from GRID_ROLES, so a grid added there must also be built in gridsOf before the types
 * agree.
 */
export type GridKey = keyof typeof GRID_ROLES;

export type SurnameLength = 1 | 2;

/** Why a name can't be analysed. */
interface NameAnalysisError {
  ok: false;
  code: keyof typeof REFUSALS | 'unknown-char';
  message: Record<Lang, string>;
  /** The characters whose strokes aren't known. */
  unknown?: string[];
}

const DISCLAIMER = '五格剖象法是熊崎健翁在 1918–1929 年前后整理的，只数笔画，不看字义和读音。';

const ONLY_HAN =
  /^[\u2e80-\u2e99\u2e9b-\u2ef3\u2f00-\u2fd5\u3005\u3007\u3021-\u3029\u3038-\u303b\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufa6d\ufa70-\ufad9\u{16fe2}-\u{16ff6}\u{20000}-\u{2fa1d}\u{30000}-\u{33479}]+$/u;
/** Blanks, and the dots with which foreign names are written. */
const SEPARATORS = /[\s·•・.]/g;

/**
 * The keys are also the error codes, so a new refusal is added here and nowhere else in the types.
 */
const REFUSALS = {
  empty: { zh: '请输入姓名。', en: 'Enter a name.' },
  'not-chinese': {
    zh: '只支持汉字姓名（五格按汉字的康熙笔画计算）。',
    en: 'Only Chinese characters can be counted.',
  },
  length: {
    zh: '姓名需为 2–4 个汉字（姓 1–2 字，名 1–3 字）。',
    en: 'A name has 2–4 characters, 1–2 of them its surname.',
  },
  'surname-length': {
    zh: '复姓后面至少要有一个名字。',
    en: 'A compound surname needs a given name after it.',
  },
};

/** Without a length, surnames of two characters are found in the list of them. */
export function analyzeName(
  text: string,
  givenLength?: SurnameLength,
): NameAnalysis | NameAnalysisError {
  const name = text.replace(SEPARATORS, '');
  // Spreading splits by code point, so a rare character stored as two UTF-16 units counts as one.
  // name.length would count it twice.
  const letters = [...name];
  if (!name) return refused('empty');
  if (!ONLY_HAN.test(name)) return refused('not-chinese');
  if (letters.length < 2 || letters.length > 4) return refused('length');
  // A pair from the list counts as a compound surname only if a given name follows. 上官 alone is
  // thus read as the surname 上 and the given name 官.
  const isCompound = letters.length > 2 && isCompoundSurname(letters.slice(0, 2).join(''));
  const surnameLength = givenLength ?? (isCompound ? 2 : 1);
  // With two to four letters and a surname of one or two, this is true only for two letters with
  // length 2. It guarantees gridsOf a given name.
  if (letters.length === surnameLength) return refused('surname-length');
  const counted = letters.map(kangxiStrokes);
  // Must run before the set removes repeats, because letters and counted are matched by index.
  const unknown = [...new Set(letters.filter((_, index) => !counted[index]))];
  if (unknown.length > 0) {
    const missing = unknown.join('、');
    const zh = `字库里没有「${missing}」的康熙笔画，暂时无法计算。`;
    const en = `The strokes of ${missing} aren’t known.`;
    return { ok: false, code: 'unknown-char', message: { zh, en }, unknown };
  }
  // Every entry exists by now, as a missing one has returned above; the filter doesn't tell the
  // type checker so.
  const chars = counted as KangxiChar[];
  const grids = gridsOf(chars.slice(0, surnameLength), chars.slice(surnameLength));
  const { tian, ren, di } = grids;
  const sancai = sancaiOf(tian.element, ren.element, di.element);
  const counts = { name, surnameLength, chars, grids, sancai };
  // The note about a compound surname is wanted only if the list decided on it, not if the caller
  // gave the length.
  return {
    ok: true,
    ...counts,
    summary: summaryOf(counts),
    notes: notesOf(counts, !givenLength && surnameLength === 2),
    disclaimer: DISCLAIMER,
  };
}

function refused(code: keyof typeof REFUSALS): NameAnalysisError {
  return { ok: false, code, message: REFUSALS[code] };
}

/** A surname or given name of one character is counted with one stroke more, except in the total. */
function gridsOf(surname: KangxiChar[], given: KangxiChar[]): Record<GridKey, NameGrid> {
  const tian = sumOf(surname);
  // Joins the last character of the surname to the first of the given name: for 上官文, 官 8 + 文 4 =
  // 12. Both parts must have at least one character, which analyzeName ensures.
  const ren = sumOf([surname.at(-1), given[0]] as KangxiChar[]);
  const di = sumOf(given);
  // The extra strokes are already in the two sums, so 李白 gives 8 + 6 − 12 = 2. With strokes of at
  // least 1 the result is never below 2.
  const wai = tian.value + di.value - ren.value;
  return {
    tian: gridOf('tian', tian),
    ren: gridOf('ren', ren),
    di: gridOf('di', di),
    wai: gridOf('wai', {
      value: wai,
      formula: `天格 ${tian.value} + 地格 ${di.value} − 人格 ${ren.value} = ${wai}`,
    }),
    zong: gridOf('zong', sumOf([...surname, ...given])),
  };
}

function sumOf(chars: readonly KangxiChar[]): Pick<NameGrid, 'value' | 'formula'> {
  // A lone character starts from 1: 李 alone gives 8. The total always has two characters or more,
  // so it never gets this stroke.
  const value = chars.reduce((sum, { strokes }) => sum + strokes, chars.length === 1 ? 1 : 0);
  const parts = chars.map(({ char, strokes }) => `${char}${strokes}`);
  if (chars.length === 1) parts.push('1');
  return { value, formula: `${parts.join(' + ')} = ${value}` };
}

function gridOf(key: GridKey, sum: Pick<NameGrid, 'value' | 'formula'>): NameGrid {
  const { name, alias, role } = GRID_ROLES[key];
  return { name, alias, role, ...sum, element: elementOf(sum.value), ...shuli(sum.value) };
}

type Counts = Pick<NameAnalysis, 'name' | 'surnameLength' | 'chars' | 'grids' | 'sancai'>;

/** The verdict, and the ratings that it comes from. */
function summaryOf({ name, grids: { ren, di, zong }, sancai }: Counts): string {
  const rated = [ren, di, zong].map((grid) => `${grid.name} ${grid.value}（${grid.luck}）`);
  const lucks = [ren, di, zong, sancai].map(({ luck }) => luck);
  // Only 吉 and 凶 weigh in the balance; any other word, such as 说法不一, counts for neither side.
  const count = (wanted: LuckWord) => lucks.filter((luck) => luck === wanted).length;
  const praise = count('吉') - count('凶');
  // Four ratings give a balance from −4 to 4. Three good and one bad make 2, which is praise; two
  // good and one bad make 1, which is mixed.
  const verdict =
    praise >= 2 ? '评得不错' : praise <= -2 ? '评得不高。它只数笔画，别往心里去' : '有褒有贬';
  return `按笔画算，旧书对这个名字${verdict}。${name}：${rated.join('、')}，三才「${sancai.elements}」（${sancai.luck}）。`;
}

function notesOf({ name, surnameLength, chars, grids }: Counts, isGuessed: boolean): string[] {
  // Destructuring goes by code point too, so a rare character isn't cut in half.
  const [first, second] = name;
  const guessed = `「${first}${second}」按复姓计算；如果姓只有「${first}」一个字，请改为单姓。`;
  const threeGiven = '三字名的地格按名字三个字笔画相加计算（各家做法不一，这是较常见的一种）。';
  // The set merges the equal notes of a repeated character, so 王东东 explains 东 once.
  return [
    ...(isGuessed ? [guessed] : []),
    ...(chars.length - surnameLength === 3 ? [threeGiven] : []),
    ...new Set(chars.flatMap(strokeNotes)),
    ...Object.values(grids).flatMap(gridNotes),
  ];
}

function strokeNotes({ char, traditional, strokes, source, ambiguous }: KangxiChar): string[] {
  const others = ambiguous?.join('」「');
  const notes =
    source === 'number' ? [`「${char}」是数字字，五格惯例按数值计 ${strokes} 画。`] : [];
  // For 云, counted as 雲 with 云 as another form, the note names both; a character without other
  // forms gets the short note.
  if (traditional !== char) {
    const usual = others ? `（另有「${others}」写法，姓名里通常用「${traditional}」）` : '';
    notes.push(`「${char}」按繁体「${traditional}」计 ${strokes} 画${usual}。`);
  } else if (others) {
    notes.push(`「${char}」按本字计 ${strokes} 画（繁体里另有「${others}」写法）。`);
  }
  return notes;
}

/**
 * Up to 81 the lookup equals the value and there is no note; 96 is looked up as 16 and gets one.
 */
function gridNotes({ name, value, lookup, luck }: NameGrid): string[] {
  return [
    ...(lookup !== value ? [`${name} ${value} 超过 81，按惯例减 80 后查 ${lookup} 的数理。`] : []),
    ...(luck === '说法不一' ? [`${name} ${value} 各家评价不一，没有多数意见。`] : []),
  ];
}
