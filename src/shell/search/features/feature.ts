import type { Bilingual } from '@/core/screen';
import type { SearchQuery } from '../result';

/** A place in the app under the names by which people look for it. Its own title may differ. */
export interface Feature {
  /** No other has it. */
  key: string;
  /** The key of its screen. */
  screen: string;
  /** What the screen is opened at. */
  at: object;
  zh: string;
  en: string;
  /** Other names of its own, which mean it even where the glossary explains them: 八字. */
  called: readonly string[];
  keywords: readonly string[];
  /** Keywords that mean it only by themselves: 周一 does, 下周一 doesn't. */
  alone: readonly string[];
  /** Words that people add to the keywords, and that by themselves don't mean it. */
  added: readonly string[];
  /** Keywords that are said of anything, so that nobody can know what stands beside them: 浇花打卡. */
  ofAnything: readonly string[];
  /** Sentences that ask for it, whichever words they have; normalised, as what was typed. */
  asked: RegExp | null;
  /** Stands below it in place of its keywords. */
  answer: ((query: SearchQuery) => Answer | null) | null;
}

/** What somebody wants to know, so far as a line can tell. */
export interface Answer {
  line: string;
  /** What the screen is opened at besides: the day that was asked for. */
  at?: object;
}

/** A feature as it is written: its words are divided by 、 and may stand on several lines. */
export type Row = Pick<Feature, 'screen' | 'zh' | 'en'> &
  Partial<
    Pick<Feature, 'key' | 'at' | 'answer'> &
      Record<'words' | 'called' | 'alone' | 'added' | 'ofAnything', string> & {
        /** An answer that is always the same. */
        line: Bilingual;
        /** Any of them. */
        asked: RegExp | readonly RegExp[];
        /** Whoever says this asks for something else. */
        unless: RegExp;
      }
  >;

export function row({
  words,
  called,
  alone,
  added,
  ofAnything,
  line,
  asked,
  unless,
  ...named
}: Row): Feature {
  const { screen, at = {}, key = ['tool', screen, ...Object.values(at)].join('-') } = named;
  return {
    asked: asked ? joined([asked].flat(), unless) : null,
    answer: line ? ({ lang }) => ({ line: line[lang] }) : null,
    ...named,
    key,
    at,
    called: listed(called),
    keywords: [...listed(called), ...listed(ofAnything), ...listed(words)],
    alone: listed(alone),
    added: listed(added),
    ofAnything: listed(ofAnything),
  };
}

function joined(patterns: readonly RegExp[], unless?: RegExp): RegExp {
  const all = patterns.map(({ source }) => source).join('|');
  return new RegExp(unless ? `^(?!.*(?:${unless.source})).*(?:${all})` : all);
}

export const listed = (words = ''): string[] =>
  words
    .split('、')
    .map((word) => word.trim())
    .filter(Boolean);
