import { type Line, linesOf, WIDE, withoutBlanks } from './canon';

/** h is a heading, v a verse, n a note that stands by itself, t the text. */
export type Kind = 'h' | 'v' | 'n' | 't';

interface Paragraph {
  kind: Kind;
  text: string;
}

export interface Chapter {
  title: string;
  paragraphs: readonly Paragraph[];
}

/** A full line has 21 characters; a shorter one ends its paragraph. */
const FULL = 20;
const LONGEST_HEADING = 16;
/** What keeps the lines of a paragraph apart. */
const BETWEEN: Readonly<Record<Kind, string>> = { h: '', v: '\n', n: '', t: '' };
/** A note on somebody's birth: the pillar of the year and who it was, beside that of the month. */
const BIRTH =
  /\(([甲乙丙丁戊己巳已庚辛壬癸][子丑寅卯夘辰巳已己午未申酉戌戍亥])([^/)]*)\/([甲乙丙丁戊己巳已庚辛壬癸][子丑寅卯夘辰巳已己午未申酉戌戍亥])([^)]*)\)\s*/g;

const PARTS = ['基础', '十神', '神煞', '六亲', '女命', '赋论'];

/** A volume of 三命通會. Throws where the file isn't what it should be. */
export function readSanming(file: string): Chapter {
  const title = /^#\+PROPERTY: JUAN (卷\S+)/m.exec(file)?.[1];
  if (!title) throw new Error('a volume of 三命通會 without its number');
  const lines = linesOf(file.replace(/&KR\d+;/g, '□')).filter(
    ({ text }) => !/^(欽定四庫全書|三命通[會㑹][卷巻].{1,2})$/.test(text),
  );
  const paragraphs: Paragraph[] = [];
  for (const [at, line] of lines.entries()) {
    const kind = kindOf(line);
    const last = paragraphs.at(-1);
    const goesOn = kind === 't' ? !beginsAnew(line, lines[at - 1]) : kind !== 'h';
    if (last?.kind === kind && goesOn) last.text += BETWEEN[kind] + line.text;
    else paragraphs.push({ kind, text: line.text });
  }
  return { title, paragraphs: paragraphs.flatMap(readNotes) };
}

/** 渊海子平, in the Simplified characters of its file: six parts of sections. */
export function readYuanhai(file: string): Chapter[] {
  const chapters = file.split(/^【?渊海子平】\n?/m).slice(1);
  if (chapters.length !== PARTS.length) throw new Error('渊海子平 has another form than expected');
  return chapters.map((text, index) => ({
    title: PARTS[index] as string,
    paragraphs: text
      .split('\n')
      .slice(1)
      .filter((line) => line.trim() !== '')
      .flatMap(readYuanhaiLine),
  }));
}

/** A heading may have the first words of its section behind it, and lack its opening bracket. */
function readYuanhaiLine(line: string): Paragraph[] {
  const [, heading, rest = ''] = /^《?([^《》，。：]{2,30})》(.*)$/.exec(line.trim()) ?? [];
  if (!heading) return [{ kind: 't', text: line.trim() }];
  const paragraph: Paragraph = { kind: 't', text: rest.trim() };
  return [{ kind: 'h', text: withoutBlanks(heading) }, ...(paragraph.text ? [paragraph] : [])];
}

function kindOf({ indent, text }: Line): Kind {
  if (/^(\([^)]*\)\s*)+$/.test(text)) return 'n';
  const bare = text.replace(/(\s*\([^()]*\)?)+$/, '');
  const isMonth = indent === 1 && /^.月$/.test(bare);
  if (isMonth || (indent >= 2 && bare.length <= LONGEST_HEADING && !/[\s(]/.test(bare))) return 'h';
  const [verse = '', other = '', ...more] = text.split(/\s+/);
  return verse.length === other.length && more.length === 0 ? 'v' : 't';
}

/** A paragraph ends with a short line, or hangs below its first one. */
function beginsAnew(line: Line, before: Line | undefined): boolean {
  return !before || widthOf(before) < FULL || line.indent < before.indent;
}

/** Notes in small print stand in two columns beside each other. */
function widthOf({ indent, text }: Line): number {
  const printed = text.replace(/\(([^/)]*)\/?([^)]*)\)?/g, (_, right: string, left: string) =>
    right.length > left.length ? right : left,
  );
  return indent + [...printed].length;
}

/** Puts the halves of the notes behind each other; a heading's note follows it. */
function readNotes({ kind, text }: Paragraph): Paragraph[] {
  const read = text
    .replace(
      BIRTH,
      (_, year: string, who: string, month: string, more: string) =>
        `${WIDE}${year}年${month}月 ${who}${more}`,
    )
    .replace(/\(([^/)]*)\/?([^)]*)\)?/g, '（$1$2）')
    .replace(/）\s*（/g, '')
    // They keep columns apart on a printed page.
    .replace(/[ \u3000]{2,}/g, WIDE)
    .trim();
  if (kind !== 'h') return [{ kind, text: read }];
  const [heading = '', ...note] = read.split(/(?=（)/);
  const paragraph: Paragraph = { kind: 'n', text: note.join('') };
  return [{ kind, text: heading }, ...(paragraph.text ? [paragraph] : [])];
}
