/*
 * Turns a pair that has already been worked out into English: a summary, the reasons and the
 * basis, in the shape that PairCard takes. The relation or the angle comes with the pair, and the
 * tables here supply its name and a plain explanation. Apart from that, only the bond between the
 * elements of two animals is worked out here, since its wording depends on the direction.
 */
import { nameIn } from '@/daily/calendar/englishNames';
import { bondBetween, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import { kindName } from '@/lore/astrology/signs/englishKinds';
import type { AnimalPair, RelationKind } from '@/lore/pairing/animals/animalPair';
import type { SignPair } from '@/lore/pairing/signs/signPair';

/**
 * The Record type requires an entry for each RelationKind. The names are used twice: as titles of
 * the reasons on the card and, through pairingTexts, as labels in the table of the others.
 */
export const RELATIONS: Readonly<Record<RelationKind, { name: string; plain: string }>> = {
  六合: {
    name: 'Pair 六合',
    plain:
      'The twelve branches make six pairs. Matchmakers of old liked these best: quick to grow close, and ready to think of each other.',
  },
  三合: {
    name: 'Triad 三合',
    plain:
      'Three branches make a triad. Those who belong to one are said to like the same things, and to take the same side.',
  },
  相冲: {
    name: 'Clash 相冲',
    plain:
      'The two branches face each other on the wheel. Ideas and pace are said to collide: agree first who decides the big things.',
  },
  相刑: {
    name: 'Punishment 相刑',
    plain:
      'Folk belief sees two who compete, and who find fault with each other. Offer a way out first, and it is mostly over.',
  },
  相害: {
    name: 'Harm 相害',
    plain:
      'Tradition speaks of messages passed on wrongly, and of misunderstandings. If something sounds odd, ask the same day.',
  },
  相破: {
    name: 'Break 相破',
    plain: 'The slightest of them all. Matchmakers only said: now and then the two will disagree.',
  },
  比和: {
    name: 'The same animal 比和',
    plain:
      'Alike in temper, the two understand each other without many words. When they argue, neither gives in first.',
  },
  无: {
    name: 'None of the six relations',
    plain:
      'No pair or triad, no clash, punishment, harm or break. Tradition calls that an ordinary match, neither good nor bad.',
  },
};

/** By the angle between the two signs. */
const ASPECTS: Readonly<Record<number, { name: string; plain: string }>> = {
  0: {
    name: 'conjunction',
    plain:
      'One sign: alike in tastes and pace, and quick to understand. The weak points are alike as well, and neither can warn the other.',
  },
  30: {
    name: 'semi-sextile',
    plain:
      'Neighbours with neither element nor mode in common. Each sees what the other is busy with, but hardly why: just ask.',
  },
  60: {
    name: 'sextile',
    plain:
      'Fire goes with air, and water with earth: the elements help each other. Astrologers speak of easy company that spurs both on.',
  },
  90: {
    name: 'square',
    plain:
      'One mode, but two elements: both want to do things their own way. There is said to be much friction, and much to learn.',
  },
  120: {
    name: 'trine',
    plain:
      'One element: the same things matter to both, and they go about them alike. To astrologers it is the smoothest match; in time, look for something new together.',
  },
  150: {
    name: 'quincunx',
    plain:
      'Neither element nor mode in common, and no neighbours either: the other often seems hard to read. Talk your habits over one by one.',
  },
  180: {
    name: 'opposition',
    plain:
      'Opposite each other: fire faces air, and earth faces water. Each has what the other lacks, which attracts them, and has them pull in two directions.',
  },
};

export function animalTexts(first: string, second: string, pair: AnimalPair) {
  const [one, other] = pair.branches;
  // The direction of the bond, not the order of choice, decides who is named first. With 子 (water)
  // chosen first and 丑 (earth) second, it is earth that controls water, so earth belongs in front.
  const { kind, from, to } = bondBetween(ZHI_WUXING[one], ZHI_WUXING[other]);
  const [giver, taker] = [nameIn('en', from), nameIn('en', to)];
  // The same animal twice has one branch, so the summary mentions it once. Each relation of the
  // pair becomes a reason of its own, in the order given. When both elements are the same, the
  // basis names only the giver, as the taker would repeat it.
  return {
    summary:
      one === other
        ? `The branch of the ${nameIn('en', first)} is ${one}.`
        : `The branch of the ${nameIn('en', first)} is ${one}, that of the ${nameIn('en', second)} ${other}.`,
    reasons: pair.relations.map((relation) => {
      const { name, plain } = RELATIONS[relation.kind];
      return { text: name, plain };
    }),
    basis: `Five elements: ${kind === 'same' ? `both are ${giver}` : `${giver} ${BONDS[kind]} ${taker}`}`,
  };
}

export function signTexts(first: string, second: string, pair: SignPair) {
  const { angle } = pair.aspect;
  // The table covers the steps of 30° from 0 to 180, the widest that two signs can be apart. For
  // another angle the name and the explanation stay empty, and nothing throws.
  const { name, plain } = ASPECTS[angle] ?? { name: '', plain: '' };
  // A sign takes up 30° of the circle, so the angle gives the number of signs between the two:
  // Aries and Leo at 120° are 120 / 30 = 4 signs apart. At 0 both are one sign, and the summary
  // says so without a number.
  const apart = angle / 30;
  // Only 30° gives exactly 1 and needs the singular.
  const signs = apart === 1 ? 'sign' : 'signs';
  return {
    summary:
      apart === 0
        ? `Both are ${nameIn('en', first)}.`
        : `${nameIn('en', first)} and ${nameIn('en', second)} are ${apart} ${signs} apart.`,
    reasons: [{ text: `Aspect: ${name} (${angle}°)`, plain }],
    basis: `Elements: ${pair.elements.map(kindName).join(' and ')} · Modes: ${pair.modes.map(kindName).join(' and ')}`,
  };
}

/**
 * There is no entry for 'same', because animalTexts deals with that kind before it looks here.
 * Standing below the functions does no harm: they read it when called, after the module has
 * loaded.
 */
const BONDS = { generate: 'feeds', control: 'controls' } as const;
