/*
 * Holds the wording of the pairing screen in Chinese and English under the same keys and with
 * matching calls. The Chinese side mostly passes on text that the pair already carries, while the
 * English side builds its own with the help of englishPairing. A key added to one language is
 * needed in the other too, as the components read both in the same way.
 */
import { nameIn } from '@/daily/calendar/englishNames';
import type { AnimalPair, RelationKind } from '@/lore/pairing/animals/animalPair';
import type { SignPair } from '@/lore/pairing/signs/signPair';
import { animalTexts, RELATIONS, signTexts } from './englishPairing';

export const TEXTS = {
  zh: {
    tab: '配对',
    animals: '生肖配对',
    signs: '星座配对',
    first: '我',
    second: '对方',
    tones: { 和: '传统上算和顺', 平: '传统上算平常', 需磨合: '传统上说需要磨合' },
    // 鼠 and 牛 become 属鼠 × 属牛.
    animalPair: (first: string, second: string) => `属${first} × 属${second}`,
    signPair: (first: string, second: string) => `${first}座 × ${second}座`,
    // The names are not needed, since the summary in the pair is already Chinese. They stay as
    // parameters because the English function uses them in the same places.
    animalTexts: (_first: string, _second: string, pair: AnimalPair) => ({
      summary: pair.summary,
      reasons: pair.relations,
      basis: `五行：${pair.wuxing.text}`,
    }),
    // Two signs have a single aspect, so the list of reasons holds one entry, with the angle in
    // its title.
    signTexts: (_first: string, _second: string, pair: SignPair) => ({
      summary: pair.summary,
      reasons: [
        { text: `相位：${pair.aspect.name}（${pair.aspect.angle}°）`, plain: pair.aspect.plain },
      ],
      basis: `元素：${pair.elements.map((element) => `${element}象`).join(' / ')} · 模式：${pair.modes.map((mode) => `${mode}宫`).join(' / ')}`,
    }),
    // The kinds are Chinese words themselves, so they can stand as labels unchanged.
    relation: (kind: string) => kind,
    named: (animals: readonly string[]) => animals.map((animal) => `属${animal}`).join('、'),
    table: (animal: string) => `属${animal}的对照表`,
    nobody: '无',
    animalNote: (note: string) => note,
    signNote: (note: string) => note,
  },
  en: {
    tab: 'Pairing',
    animals: 'Animal signs',
    signs: 'Star signs',
    first: 'Me',
    second: 'The other',
    tones: {
      和: 'Traditionally harmonious',
      平: 'Traditionally neutral',
      需磨合: 'Traditionally needs effort',
    },
    animalPair: (first: string, second: string) =>
      `${nameIn('en', first)} × ${nameIn('en', second)}`,
    signPair: (first: string, second: string) => `${nameIn('en', first)} × ${nameIn('en', second)}`,
    animalTexts,
    signTexts,
    // The cast tells the compiler what the parameter type does not: only kinds that RELATIONS has
    // may come in. For another string the lookup gives undefined, and reading its name throws.
    // AnimalAnswer passes the entries of TABLE_KINDS.
    relation: (kind: string) => RELATIONS[kind as RelationKind].name,
    // An empty list gives an empty string, on which AnimalAnswer falls back to `nobody`.
    named: (animals: readonly string[]) => animals.map((animal) => nameIn('en', animal)).join(', '),
    table: (animal: string) => `The ${nameIn('en', animal)} and the others`,
    nobody: 'none',
    // The note of the pair is in Chinese and is ignored here: the English footnote is the same for
    // every pair.
    animalNote: () =>
      'Folk tradition looks only at the year of birth, and millions share it. How two people get on depends on their tempers, and on whether they talk things over.',
    signNote: () =>
      'This compares only the Sun signs, by the aspects of Western astrology. How it really goes is up to the two of you: take it as something to chat about.',
  },
};
