import type { Relation } from '@/lore/divination/relation';
import type { Rule } from './finding';

/** How the line that covers a hidden one stands to it. */
export const COVER: Readonly<Record<Relation, Rule | null>> = {
  same: null,
  generatesMe: {
    score: 1,
    text: '压在它上面的「飞神」反倒生它：暗中有接济，出头有望。',
    basis: (hidden, cover) => `飞神${cover}生伏神${hidden}`,
  },
  controlsMe: {
    score: -2,
    text: '压在它上面的「飞神」克着它，一时露不了面，要请人拉一把。',
    basis: (hidden, cover) => `飞神${cover}克伏神${hidden}`,
  },
  iControl: {
    score: 1,
    text: '压在它上面的「飞神」受它克，它有冲出来的力气。',
    basis: (hidden, cover) => `伏神${hidden}克飞神${cover}`,
  },
  iGenerate: {
    score: -1,
    text: '它的力气都给了压在上面的「飞神」，露面会慢一些。',
    basis: (hidden, cover) => `伏神${hidden}生飞神${cover}（泄气）`,
  },
};

/** How the line of the matter stands to that of the world, which stands for the user. */
export const TO_WORLD: Readonly<Partial<Record<Relation, Rule>>> = {
  generatesMe: {
    score: 1,
    text: '它来生代表你的世爻，这件事向着你。',
    basis: (world, god) => `用神${god}生世爻${world}`,
  },
  iGenerate: {
    score: 0,
    text: '代表你的世爻去生它，你付出得多些。',
    until: '算一算值不值。',
    basis: (world, god) => `世爻${world}生用神${god}`,
  },
};

/** How the world and its response stand to each other. */
export const WORLD_AND_RESPONSE: Readonly<
  Record<Relation, { name: string; score: number; text: string }>
> = {
  same: {
    name: '世应比和',
    score: 1,
    text: '两边五行相同，合得来，也谈得拢。',
  },
  generatesMe: {
    name: '应生世',
    score: 1,
    text: '应生世，外面在帮你。',
  },
  iControl: {
    name: '世克应',
    score: 0,
    text: '世克应，外面的事你应付得来，别逞强就好。',
  },
  iGenerate: {
    name: '世生应',
    score: 0,
    text: '世生应，你往外给得多，给自己留得少。',
  },
  controlsMe: {
    name: '应克世',
    score: -1,
    text: '应克世，外面有压力，多找人商量。',
  },
};
