/*
 * Puts the findings of the chart code into English: bodies, houses, aspects, patterns and
 * positions. The chart code hands over ids or Chinese wording, and the tables here are keyed by
 * exactly those, so the two must change together. Small functions at the end do the lookups.
 * `positionText` swaps only the sign before 座 and leaves degrees and minutes as they are; a text
 * without 座 comes back unchanged.
 */
import { capitalized } from '@/base/language/capitalized';
import { nameIn } from '@/daily/calendar/englishNames';
import type { AspectHit } from '@/lore/astrology/chart/aspects';
import type { BodyId } from '@/lore/astrology/chart/bodies';
import type { HouseTheme } from '@/lore/astrology/chart/chartBody';
import type { AspectPattern } from '@/lore/astrology/chart/patterns';
import type { YearTheme } from '@/lore/astrology/chart/profection';
import { bodyName } from '@/lore/astrology/signs/englishKinds';

/** What a body stands for, and the same in a word. */
const BODY_TEXTS: Readonly<Record<BodyId, { theme: string; word: string }>> = {
  Sun: { theme: 'Who you are, and what keeps you going', word: 'identity' },
  Moon: { theme: 'Moods, and the habits that comfort you', word: 'moods' },
  Mercury: { theme: 'How you think and talk', word: 'thoughts' },
  Venus: { theme: 'What you like, and who is dear to you', word: 'tastes' },
  Mars: { theme: 'Drive, and the wish to win', word: 'drive' },
  Jupiter: { theme: 'Confidence, wide views and chances', word: 'confidence' },
  Saturn: { theme: 'Duties, and what can’t be hurried', word: 'duty' },
  Uranus: { theme: 'Independence from the usual way', word: 'new ideas' },
  Neptune: { theme: 'Imagination and ideals', word: 'imagination' },
  Pluto: { theme: 'What you can’t let go of, and change to the core', word: 'persistence' },
};

/**
 * The keys are the Chinese themes themselves. Those after the blank line are the ones that
 * `profection.ts` gives to certain ages, and as `YearTheme` is derived from that table, rewording
 * one there fails the type check until its key is changed here.
 */
const HOUSES: Readonly<Record<HouseTheme | YearTheme, string>> = {
  给人的印象: 'how you come across',
  钱财和自己的底气: 'money, and what you can fall back on',
  '说话、学习、兄弟姐妹': 'talking, learning, brothers and sisters',
  家和老家: 'home, and where you come from',
  '恋爱、玩乐和创作': 'romance, play and making things',
  每天的活儿和身体: 'daily work and the body',
  伴侣和合伙人: 'partners, in love and in business',
  '合用的钱、交心的人': 'shared money, and those you confide in',
  '远行、深造和信念': 'far journeys, higher studies and beliefs',
  事业和名声: 'career and reputation',
  '朋友、团体和心愿': 'friends, groups and hopes',
  独处和藏在心底的事: 'time alone, and what you keep to yourself',

  自己的东西和会做的事: 'things of your own, and what you can do',
  玩乐和创作: 'play and making things',
  '玩乐、创作和小辈': 'play, making things and the young ones',
  每天的作息和身体: 'the daily routine and the body',
  最要好的玩伴: 'the best of playmates',
  最亲近的人: 'those who are closest to you',
  '交心的人，学着分享': 'those you confide in, and learning to share',
  '出远门、学新东西': 'trips, and new things to learn',
  '远行、读书和信念': 'far journeys, reading and beliefs',
  '学本事、让人看见': 'learning skills, and being seen',
  学业和名声: 'studies and reputation',
  做成的事和名声: 'what you have achieved, and your reputation',
};

interface PatternText {
  name: string;
  /** With the name of the body at which the figure points, if it points at one. */
  meaning: (apex: string) => string;
}

/**
 * The body pointed at matters only to the T-square and the yod; the other three ignore the
 * argument.
 */
const PATTERNS: Readonly<Record<AspectPattern['id'], PatternText>> = {
  grand_trine: {
    name: 'Grand trine',
    meaning: () =>
      'Each is a trine from the next: the three go together, and it takes little effort.',
  },
  t_square: {
    name: 'T-square',
    // With bodies at 0°, 180° and 90°, the first two are in opposition and the one at 90° is the
    // apex, square to both.
    meaning: (apex) =>
      `Two in opposition, both square to ${apex}: the tension gathers there, and so does the drive.`,
  },
  grand_cross: {
    name: 'Grand cross',
    meaning: () => 'Two oppositions, square to each other: much to look after, and much drive.',
  },
  mystic_rectangle: {
    name: 'Mystic rectangle',
    // Such as 0°, 60°, 180° and 240°: 0–180 and 60–240 are the oppositions, 0–60 and 180–240 the
    // sextiles, 60–180 and 240–0 the trines.
    meaning: () =>
      'Two oppositions, joined by trines and sextiles: views differ, but there is a way out.',
  },
  yod: {
    name: 'Yod',
    // With a sextile from 0° to 60°, the apex is at 210°, which is 150° from either.
    meaning: (apex) =>
      `Two in sextile point at ${apex}, 150° away: something there always wants adjusting.`,
  },
};

export const bodyTheme = (id: BodyId): string => BODY_TEXTS[id].theme;

/**
 * The cast only satisfies the index type. A theme that isn't in the table comes back as it was
 * given, in Chinese, rather than as undefined.
 */
export const houseTheme = (theme: string): string => HOUSES[theme as HouseTheme] ?? theme;

/** "Thoughts and tastes" */
export function aspectMeaning({ aId, bId }: AspectHit): string {
  // The set is for aspects between two charts, where both ends can be the same body: Sun to Sun
  // gives "Identity", not "Identity and identity".
  return capitalized([...new Set([aId, bId])].map((id) => BODY_TEXTS[id].word).join(' and '));
}

export const patternName = ({ id }: AspectPattern): string => PATTERNS[id].name;

/**
 * The apex is turned into its English name before the text is built, so the templates above never
 * see the chart's own wording.
 */
export const patternMeaning = ({ id, apex = '' }: AspectPattern): string =>
  PATTERNS[id].meaning(bodyName(apex));

/** "Leo 27°53′" for 狮子座 27°53′ */
export const positionText = (text: string): string =>
  text.replace(/^(.+)座/, (_, sign: string) => nameIn('en', sign));
