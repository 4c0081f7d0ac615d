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

/**
 * What one is to the grandparents' generation of a family by marriage, by what one calls them: the library's
 * titles for it don't tell an 外孙 from a 孙子.
 */
const GRANDCHILDREN: Record<string, string> = {
  外公: '外孙',
  外婆: '外孙',
  姑婆: '侄孙',
  舅公: '外甥孙',
  姨婆: '外甥孙',
};

/** Null where no relative is known. */
export function kinshipOf({ call, callMe }: Answer): Kinship | null {
  if (call.length === 0) return null;
  return {
    call: titlesOf(call, callMe),
    callMe: titlesOf(callMe, call),
    self: call.includes(SELF),
  };
}

function titlesOf(answer: readonly string[], back: readonly string[]): Titles {
  // The library's 姨甥女 is the daughter of the wife's sister, or of a cousin, who is her 表舅 or 表姨.
  const isCousin = back.some((title) => title === '姨舅父' || title === '姨姨母');
  const titles = answer
    .filter((title) => title !== SELF)
    .map((title) => (isCousin && title === '姨甥女' ? '姨表甥女' : title));
  const byMarriage = back.find((title) => /[眷姻]/.test(title)) ?? '';
  const grandchild = GRANDCHILDREN[spoken(byMarriage)] ?? '$&';
  const words = titles.flatMap((title) => unranked(spoken(title)).split('/'));
  const called = new Set(words.map((word) => word.replace(/^孙子?/, grandchild)));
  const exact = new Set(titles.map((title) => IN_LAWS[title] ?? unranked(title)));
  return { spoken: [...called], exact: [...exact].filter((title) => !called.has(title)) };
}
