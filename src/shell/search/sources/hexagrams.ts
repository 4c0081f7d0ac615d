/*
 * Scores the typed text against the names of each hexagram and keeps a row for those above zero,
 * which opens the hexagram's page by its full name.
 */
import { open } from '@/core/navigation';
import { allHexagrams } from '@/lore/divination/hexagrams';
import { hexagramPage } from '@/lore/divination/screens/hexagram/screen';
import { normalize } from '../normalize';
import type { Search } from '../result';

const SUBTITLE = {
  zh: '《周易》的卦辞、爻辞和白话',
  en: 'The Book of Changes, with its meaning',
};
/**
 * Built once on loading, so a search only scores. The form with 卦 is added to the names here.
 */
const HEXAGRAMS = allHexagrams().map(({ name, short }) => ({
  name,
  names: [name, short, `${short}卦`].map(normalize),
}));
/** 天干 is no 乾为天. */
const BEGINS = 72;

/** The hexagrams of the Book of Changes, by their names: 乾卦, 地天泰. */
export const searchHexagrams: Search = ({ text, lang }, scoreOf) =>
  HEXAGRAMS.map(({ name, names }) => ({
    key: `hexagram-${name}`,
    score: scoreOf(text, names, BEGINS),
    title: name,
    subtitle: () => SUBTITLE[lang],
    open: () => open(hexagramPage, { name }),
  })).filter(({ score }) => score > 0);
