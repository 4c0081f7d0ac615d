import type { Answer } from './library';
import { spoken, unranked } from './spoken';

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

/** People whose spouses are siblings have a better known word for each other. */
const IN_LAWS: Record<string, string> = {
  大姨夫: '连襟',
  小姨夫: '连襟',
  大婶子: '妯娌',
  小婶子: '妯娌',
};

/** Null where no relative is known. */
export function kinshipOf({ call, callMe }: Answer): Kinship | null {
  if (call.length === 0) return null;
  return { call: titlesOf(call), callMe: titlesOf(callMe), self: call.includes(SELF) };
}

function titlesOf(answer: readonly string[]): Titles {
  const titles = answer.filter((title) => title !== SELF);
  const called = new Set(titles.map((title) => unranked(spoken(title))));
  const exact = new Set(titles.map((title) => IN_LAWS[title] ?? unranked(title)));
  return { spoken: [...called], exact: [...exact].filter((title) => !called.has(title)) };
}
