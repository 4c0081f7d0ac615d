import relationship from 'relationship.js';
import { toHansChars } from '@/ui/text/script';

// biome-ignore format: as they stand on the keypad, four to a row
export const STEPS = [
  '爸爸', '妈妈', '哥哥', '弟弟',
  '姐姐', '妹妹', '老公', '老婆',
  '儿子', '女儿',
] as const;

export type Step = (typeof STEPS)[number];

export type Speaker = 'male' | 'female' | null;

/** What two relatives call each other. */
export interface KinshipResult {
  /** How the speaker calls the relative. */
  call: string[];
  callMe: string[];
  /** The way can lead back to the speaker: the father's son may be oneself. */
  self: boolean;
}

const SELF = '自己';

/** Null where no relative is known by that way. */
export function calc(steps: readonly Step[], speaker: Speaker): KinshipResult | null {
  const text = steps.join('的');
  const call = ask({ text, speaker });
  if (call.length === 0) return null;
  return {
    call: call.filter((title) => title !== SELF),
    callMe: ask({ text, speaker, reverse: true }).filter((title) => title !== SELF),
    self: call.includes(SELF),
  };
}

/** The ways that lead to those who are called by a title. */
export function chainOf(title: string, speaker: Speaker): string[] {
  return ask({ text: toHansChars(title.trim()), speaker, type: 'chain' });
}

interface Question {
  text: string;
  speaker: Speaker;
  type?: 'default' | 'chain';
  reverse?: boolean;
}

function ask({ text, speaker, type = 'default', reverse = false }: Question): string[] {
  if (!text) return [];
  const sex = speaker === null ? -1 : speaker === 'male' ? 1 : 0;
  try {
    return [...new Set(relationship({ text, sex, type, reverse }))].filter(Boolean);
  } catch {
    // It fails on texts that it can't read.
    return [];
  }
}
