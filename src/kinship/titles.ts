import relationship from 'relationship.js';
import { toHansChars } from '@/ui/text/simplified';
import { spoken } from './spoken';
import type { Speaker, Step } from './steps';

/** What two relatives call each other. */
export interface Kinship {
  /** How the speaker calls the relative. */
  call: Titles;
  callMe: Titles;
  /** The way can lead back to the speaker: the father's son may be oneself. */
  self: boolean;
}

export interface Titles {
  /** As people say to each other. */
  spoken: string[];
  /** What exactly they are to each other, where that is another word. */
  exact: string[];
}

const SELF = '自己';

/** Those whose spouses are siblings have a word for each other that is better known. */
const IN_LAWS: Record<string, string> = {
  大姨夫: '连襟',
  小姨夫: '连襟',
  大婶子: '妯娌',
  小婶子: '妯娌',
};

/** Null where no relative is known by that way. */
export function calc(steps: readonly Step[], speaker: Speaker): Kinship | null {
  const text = steps.join('的');
  const call = ask({ text, speaker });
  if (call.length === 0) return null;
  return {
    call: titlesOf(call),
    callMe: titlesOf(ask({ text, speaker, reverse: true })),
    self: call.includes(SELF),
  };
}

/** The ways that lead to those who are called by a title. */
export function chainOf(title: string, speaker: Speaker): string[] {
  const text = toHansChars(title.trim());
  // To the library, the mother's sister's children are 姨表 only; people call them 表姐, too.
  const texts = text.startsWith('表') ? [text, `姨${text}`] : [text];
  return distinct(texts.flatMap((each) => ask({ text: each, speaker, type: 'chain' })));
}

function titlesOf(answer: readonly string[]): Titles {
  const titles = answer.filter((title) => title !== SELF);
  const exact = titles.filter((title) => spoken(title) !== title);
  return {
    spoken: distinct(titles.map(spoken)),
    exact: distinct(exact.map((title) => IN_LAWS[title] ?? title)),
  };
}

interface Question {
  text: string;
  speaker: Speaker;
  type?: 'default' | 'chain';
  reverse?: boolean;
}

function ask({ text, speaker, type = 'default', reverse = false }: Question): string[] {
  if (!text) return [];
  const sex = { none: -1, male: 1, female: 0 } as const;
  try {
    return distinct(relationship({ text, sex: sex[speaker], type, reverse })).filter(Boolean);
  } catch {
    // It fails on texts that it can't read.
    return [];
  }
}

const distinct = (texts: readonly string[]): string[] => [...new Set(texts)];
