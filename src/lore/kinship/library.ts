import relationship from 'relationship.js';
import type { Speaker, Step } from './steps';

/** What two relatives call each other, in the words of books; empty where nobody is known. */
export interface Answer {
  /** How the speaker calls the relative. */
  call: readonly string[];
  callMe: readonly string[];
}

export function answerOf(steps: readonly Step[], speaker: Speaker): Answer {
  const text = steps.join('的');
  const call = ask({ text, speaker });
  return { call, callMe: call.length > 0 ? ask({ text, speaker, reverse: true }) : [] };
}

/** Titles that people use for more relatives than the library does. */
const WIDER = new Map([
  ['太外公', ['外曾祖父', '外曾外祖父']],
  ['太外婆', ['外曾祖母', '外曾外祖母']],
  ['伯公', ['伯外公']],
  ['伯婆', ['伯外婆']],
  ['叔公', ['叔外公']],
  ['叔婆', ['叔外婆']],
  ['媳妇', ['儿媳']],
]);

/** The ways that lead to those who are called by a title, in Simplified. */
export function waysTo(title: string, speaker: Speaker): string[] {
  // To the library, the mother's sister's children are 姨表 only; people call them 表姐, too.
  const wider = title.startsWith('表') ? [`姨${title}`] : (WIDER.get(title) ?? []);
  const asked = [title, ...wider].flatMap((text) => ask({ text, speaker, type: 'chain' }));
  // The library also says 妈妈的妈妈的妈妈的自己, and 自己的儿子.
  const ways = [...new Set(asked.map((way) => way.replace(/的自己|自己的/, '')))];
  // To the library, 外甥 are the sister's daughters, too; people call them 外甥女.
  const sons = ways.filter((way) => !/(女儿|姐妹)$/.test(way));
  const hasOwnTitle = () => ask({ text: `${title}女`, speaker, type: 'chain' }).length > 0;
  return sons.length > 0 && sons.length < ways.length && hasOwnTitle() ? sons : ways;
}

/** What one relative calls the other, where the speaker calls them by these titles. @public */
export function between(one: string, other: string, speaker: Speaker): string[] {
  // The library takes somebody unknown for the speaker.
  const isKnown = ask({ text: one, speaker }).length > 0;
  return isKnown ? ask({ text: other, target: one, speaker }) : [];
}

interface Question {
  text: string;
  /** Who calls them so, by title; the speaker where it is missing. */
  target?: string;
  speaker: Speaker;
  type?: 'default' | 'chain';
  reverse?: boolean;
}

function ask({ speaker, type = 'default', ...question }: Question): string[] {
  if (!question.text) return [];
  const sex = { none: -1, male: 1, female: 0 } as const;
  try {
    return [...new Set(relationship({ ...question, sex: sex[speaker], type }))].filter(Boolean);
  } catch {
    // It fails on texts that it can't read.
    return [];
  }
}
