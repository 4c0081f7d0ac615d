import { ARCHAIC_WORDS } from './archaicWords';
import { OMEN_PHRASES, OMEN_SINGLE } from './omens';

/** A line of the book, in Simplified characters, as a sentence of today. Throws for any other line. */
export function explainDream(line: string): string {
  const [image, omen] = cutAtPortends(line) ?? [];
  if (image && omen) return told(image, omen);
  const verdicts = /^(.+?)者?([吉凶])(.{1,3}?)者?([吉凶])$/.exec(line);
  if (verdicts && verdicts[2] !== verdicts[4]) return toldBoth(verdicts);
  for (let at = 1; at < line.length; at += 1) {
    const ending = plainOmen(line.slice(at));
    if (ending) return told(line.slice(0, at), ending);
  }
  throw new Error(`no omen is known in ${line}`);
}

function told(image: string, omen: string): string {
  return `梦到「${plainImage(image)}」，旧书认为这预示${omen}。`;
}

/** One image is lucky and the other is not, or the luck turns. */
function toldBoth([, first = '', verdict, second = '']: readonly string[]): string {
  const [lucky = '', unlucky = ''] = (verdict === '吉' ? [first, second] : [second, first]).map(
    (image) => image.replace(/[者则]$/, ''),
  );
  return unlucky === '反'
    ? `旧书的意思是：梦到「${plainImage(lucky)}」起初算好兆头，但会由好转坏。`
    : `旧书把这一条分成两种情形：「${lucky}」算好兆头，「${unlucky}」则不太吉利。`;
}

/** 主 stands between an image and its omen; 主人 is the master of the house. */
function cutAtPortends(line: string): [image: string, omen: string | undefined] | null {
  const [, image, omen = ''] = /^(.+?)必?主(?!人)(.+)$/.exec(line) ?? [];
  return image ? [image, OMEN_SINGLE[omen] ?? plainOmen(omen)] : null;
}

/** Nothing unless the text is made of omens from end to end. */
function plainOmen(text: string): string | undefined {
  const phrases: string[] = [];
  for (let at = 0; at < text.length; ) {
    const phrase = longestAt(text, at, OMEN_PHRASES);
    if (phrase) phrases.push(OMEN_PHRASES[phrase] ?? '');
    // By itself it says no more than that something will come.
    else if (text[at] !== '有') return undefined;
    at += phrase?.length ?? 1;
  }
  return phrases.join('，');
}

function plainImage(image: string): string {
  const text = image.replace(/(?<=.)者$/, '');
  let plain = '';
  for (let at = 0; at < text.length; ) {
    const word = longestAt(text, at, ARCHAIC_WORDS);
    plain += word ? ARCHAIC_WORDS[word] : text[at];
    at += word?.length ?? 1;
  }
  return plain;
}

/** The longest word of a table that stands at a place of a line; no line is long. */
function longestAt(text: string, at: number, table: Readonly<Record<string, string>>) {
  for (let end = text.length; end > at; end -= 1) {
    const word = text.slice(at, end);
    if (table[word] !== undefined) return word;
  }
  return null;
}
