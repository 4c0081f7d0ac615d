import type { Relation } from '../../relation';
import type { Rule } from './finding';

/** How the line that covers a hidden one stands to it. */
export const COVER: Readonly<Record<Relation, Rule | null>> = {
  same: null,
  generatesMe: {
    score: 1,
    text: '压在上面的那一爻（飞神）反而生它，意思是外面有东西在暗中养着这件事，出头有望。',
    basis: (hidden, cover) => `飞神${cover}生伏神${hidden}`,
  },
  controlsMe: {
    score: -2,
    text: '压在上面的那一爻（飞神）克制它，相当于被压着出不来，需要等待或借外力。',
    basis: (hidden, cover) => `飞神${cover}克伏神${hidden}`,
  },
  iControl: {
    score: 1,
    text: '它能克制压在上面的飞神，简单说是有冲出来的力量。',
    basis: (hidden, cover) => `伏神${hidden}克飞神${cover}`,
  },
  iGenerate: {
    score: -1,
    text: '它反过来去生上面的飞神，意思是自己的力气被耗掉，显露得慢。',
    basis: (hidden, cover) => `伏神${hidden}生飞神${cover}（泄气）`,
  },
};

/** How the line of the matter stands to that of the world, which is the one who asks. */
export const TO_WORLD: Readonly<Partial<Record<Relation, Rule>>> = {
  generatesMe: {
    score: 1,
    text: '用神来生世爻，意思是这件事会主动向你靠拢。',
    basis: (world, god) => `用神${god}生世爻${world}`,
  },
  iGenerate: {
    score: 0,
    text: '世爻去生用神，简单说是你为这件事付出得多，要留意投入与回报是否相称。',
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
    text: '你和对方（或外部环境）五行相同，也就是说立场接近、容易谈得拢。',
  },
  generatesMe: {
    name: '应生世',
    score: 1,
    text: '应爻来生世爻，意思是对方或外部环境在帮你。',
  },
  iControl: {
    name: '世克应',
    score: 0,
    text: '世爻克应爻，简单说你比较能掌握局面，但也别太强势。',
  },
  iGenerate: {
    name: '世生应',
    score: 0,
    text: '世爻去生应爻，相当于你在迁就、付出，对方得益较多。',
  },
  controlsMe: {
    name: '应克世',
    score: -1,
    text: '应爻克世爻，意思是外部有压力或对方不太配合，需要多沟通。',
  },
};
