/*
 * Words the rows about animals and sun signs, with the same keys in Chinese and English, so that a
 * caller picks a language once and then calls either side alike. Single animals and signs come in
 * under their Chinese names: the Chinese side puts them in as they are, the English side looks
 * them up first. Dates, pillars and lists of names that are already joined go in unchanged on both
 * sides, so the caller has to bring them in the right language.
 */
import { nameIn } from '@/daily/calendar/englishNames';
import type { Animal } from '@/daily/calendar/zodiac';
import { elementOf } from '@/lore/astrology/chart/zodiac';
import { placeOfSign } from '@/lore/astrology/signs/constellationInfo';
import { kindName } from '@/lore/astrology/signs/englishKinds';
import { CONSTELLATION_TEXTS } from '@/lore/astrology/signs/signTexts';
import { ANIMAL_TEXTS } from '@/lore/pairing/animals/animalTexts';
import type { TaiSui } from '@/lore/pillars/readings/taiSui';

/**
 * With no offences, the year has nothing against the animal. `offends` has words for that, while
 * `offender` needs at least one.
 */
type Offender = { animal: Animal; offences: readonly TaiSui[] };

/**
 * Has to stand above TEXTS: `sign: en` reads it while that object is being built.
 */
const en = (name: string) => nameIn('en', name);

/** What the rows about animals and sun signs say. */
export const TEXTS = {
  zh: {
    listed: '、',
    parted: '，',
    animal: (animal: string) => `属${animal}`,
    // Takes the sign without its last character: 白羊 becomes 白羊座.
    sign: (sign: string) => `${sign}座`,
    bornIn: (year: number, animal: string) => `${year} 年属${animal}`,
    bornOn: (date: string, animal: string) => `${date} 属${animal}`,
    signOf: (date: string, sign: string) => `${date} 是${sign}座`,
    span: (pillar: string, from: string, to: string) => `${pillar}年 · ${from} 到 ${to}`,
    change: '属相从正月初一换',
    // The two halves name different borders: between New Year and 立春, the animal and the year
    // pillar can belong to different years.
    changeNext: (date: string, animal: string) => `${date} 起属${animal}；八字的年柱从立春换`,
    years: (years: readonly number[]) => `${years.join('、')} 年`,
    ages: (ages: readonly number[]) => `今年满 ${ages.join('、')} 岁`,
    // Both ages are worked out by the caller: 36 and 37 give 今年满 36 岁，虚岁 37.
    turning: (age: number, counted: number) => `今年满 ${age} 岁，虚岁 ${counted}`,
    animalWords: (animal: Animal) => ANIMAL_TEXTS[animal].keywords.join('、'),
    signWords: (sign: keyof typeof CONSTELLATION_TEXTS) =>
      CONSTELLATION_TEXTS[sign].keywords.join('、'),
    own: (year: number, animal: string) => `${year} ${animal}年是属${animal}的本命年`,
    ownNext: (year: number, animal: string) => `${year} 年是属${animal}的`,
    animalMatches: (animal: string) => `属${animal}配什么`,
    signMatches: (sign: string) => `${sign}座配什么`,
    best: (names: string) => `最合：${names}`,
    hard: (names: string) => `要磨合：${names}`,
    clash: (day: string, animal: string) => `${day}冲${animal}`,
    side: (side: string) => `煞${side}`,
    offenders: (year: number, own: string, animals: string) => `${year} ${own}年犯太岁：${animals}`,
    offender: ({ animal, offences }: Offender) => `${animal}${offences.join('、')}`,
    // Joining no offences gives an empty text, which counts as false, so 不犯太岁 takes its place.
    offends: (year: number, { animal, offences }: Offender) =>
      `属${animal}：${year} 年${offences.join('、') || '不犯太岁'}`,
  },
  en: {
    listed: ', ',
    parted: ' · ',
    animal: (animal: string) => `Year of the ${en(animal)}`,
    sign: en,
    bornIn: (year: number, animal: string) => `${year}: Year of the ${en(animal)}`,
    bornOn: (date: string, animal: string) => `${date}: Year of the ${en(animal)}`,
    signOf: (date: string, sign: string) => `${date}: ${en(sign)}`,
    span: (pillar: string, from: string, to: string) => `${pillar} · ${from} to ${to}`,
    change: 'The animal changes at Chinese New Year',
    changeNext: (date: string, animal: string) => `From ${date} it is the ${en(animal)}`,
    years: (years: readonly number[]) => years.join(', '),
    ages: (ages: readonly number[]) => `Turning ${ages.join(', ')} this year`,
    turning: (age: number, counted: number) =>
      `turning ${age} this year, ${counted} by the Chinese count`,
    animalWords: () => '',
    // Instead of keywords, English names the element, found by way of the sign's place; without a
    // place, nothing is said.
    signWords: (sign: string) => {
      const place = placeOfSign(sign);
      return place ? `${kindName(elementOf(place))} sign` : '';
    },
    own: (year: number, animal: string) => `${year} is the own-sign year of the ${en(animal)}`,
    ownNext: (year: number, animal: string) => `${year}: ${en(animal)}`,
    animalMatches: (animal: string) => `Matches for the ${en(animal)}`,
    signMatches: (sign: string) => `Matches for ${en(sign)}`,
    best: (names: string) => `Best with ${names}`,
    hard: (names: string) => `Harder with ${names}`,
    clash: (day: string, animal: string) => `Clash ${day}: ${en(animal)}`,
    side: (side: string) => `Unlucky side: ${en(side)}`,
    // The year's own animal is taken only to keep the arguments the same as in Chinese.
    offenders: (year: number, _own: string, animals: string) => `Tai Sui ${year}: ${animals}`,
    offender: ({ animal, offences }: Offender) =>
      `${en(animal)}: ${offences.map((name) => OFFENCES[name]).join(', ')}`,
    // Tells only whether there is an offence; `offender` is the one that names them.
    offends: (year: number, { animal, offences }: Offender) =>
      `${en(animal)} in ${year}: ${offences.length > 0 ? 'offends Tai Sui' : 'no offence to Tai Sui'}`,
  },
};

/**
 * Read only when `offender` is called, so it may stand below TEXTS. Its keys are plain strings:
 * the compiler reports no missing offence, and `join` would leave a gap for it.
 */
const OFFENCES: Readonly<Record<string, string>> = {
  值太岁: 'own year',
  冲太岁: 'clash',
  刑太岁: 'punishment',
  害太岁: 'harm',
  破太岁: 'break',
};
