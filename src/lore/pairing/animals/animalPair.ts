/*
 * Compares two animals of the zodiac by their branches. animalPair reads the names, takes the
 * relations from branchRelation as sentences, and sorts each sentence back into a kind by the
 * words in it, which selects its plain explanation. animalTable runs that comparison against the
 * other animals and groups them by kind. The wording in branchRelation is therefore part of the
 * contract: a changed term there would fall through to 无 here.
 */
import { type Bond, type Branch, bondBetween, ZHI, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import { ANIMALS, type Animal } from '@/daily/calendar/zodiac';
import { branchRelation, verdictOf } from '../branchRelation';
import { TONES, type Tone } from '../tone';

/** Two animals, as tradition sees them together. */
export interface AnimalPair {
  a: Animal;
  b: Animal;
  branches: [Branch, Branch];
  /**
   * Never empty: a pair without any relation gets a single entry of the kind 无.
   */
  relations: { kind: RelationKind; text: string; plain: string }[];
  /** How the elements of their branches stand to each other. */
  wuxing: { text: string; kind: Bond['kind'] };
  tone: Tone;
  summary: string;
  note: string;
}

export type RelationKind = keyof typeof RELATION_PLAIN;

/** The animals that stand in each relation to one. */
type AnimalTable = { animal: Animal; branch: Branch } & Record<TableKind, Animal[]>;

type TableKind = (typeof TABLE_KINDS)[number];

const NOTE =
  '生肖配对是民间的说法，只看出生的年份，而同一年出生的人千千万万。两个人处得好不好，要看脾气，也看话说不说得开。';

const RELATION_PLAIN = {
  六合: '十二地支两两配成六对，叫六合。旧时给人说亲，最喜欢碰上这样的一对，说是容易走近，也肯替对方想。',
  三合: '三个地支合成一局，叫三合。同在一局的人，旧说志趣相近，遇事容易站到一边。',
  相冲: '两个地支在圆盘上正好相对，叫相冲。旧说想法和快慢容易顶上，大事先说好谁来定。',
  相刑: '相刑在民间讲的是爱较劲，也爱挑对方的错。先给一个台阶，多半就下来了。',
  相害: '相害又叫六害，老话说的是传错话、生误会。听着不对，当天就问一声。',
  相破: '相破分量最轻，旧时合婚也只提一句：偶尔意见不合。',
  比和: '同一个属相，叫「比和」。脾气相近，话说一半就懂；争起来，也谁都不肯先让。',
  无: '六合、三合、冲、刑、害、破，这两个属相一样也没碰上，旧时算平常的搭配，不好不坏。',
} as const;

/**
 * The kinds that animalTable lists. 比和 is missing because an animal isn't compared with itself
 * there, and 无 because it is no relation.
 */
export const TABLE_KINDS = ['六合', '三合', '相冲', '相刑', '相害', '相破'] as const;

/** Null where one of them is no animal. */
export function animalPair(a: string, b: string): AnimalPair | null {
  const [one, other] = [readAnimal(a), readAnimal(b)];
  if (!one || !other) return null;
  const [x, y] = [branchOfAnimal(one), branchOfAnimal(other)];
  const found = branchRelation(x, y);
  // Flattening keeps the order good, bad, neutral, so favourable relations come first in the list
  // and in the summary.
  const relations = Object.values(found)
    .flat()
    .map((text) => {
      const kind = kindOf(text);
      return { kind, text, plain: RELATION_PLAIN[kind] };
    });
  // The summary names a kind once, however many sentences have it. For 鼠 and 牛 it reads 地支「子丑」六合.
  const kinds = [...new Set(relations.map(({ kind }) => kind))].join('、');
  return {
    a: one,
    b: other,
    branches: [x, y],
    relations: relations.length > 0 ? relations : [noRelation(x, y)],
    wuxing: elementsOf(x, y),
    tone: TONES[verdictOf(found)],
    summary: `属${one}与属${other}：地支「${x}${y}」${kinds || '之间没有特别的合冲关系'}。`,
    note: NOTE,
  };
}

/** Null for what is no animal. */
export function animalTable(name: string): AnimalTable | null {
  const animal = readAnimal(name);
  if (!animal) return null;
  const others = ANIMALS.filter((each) => each !== animal);
  // An animal may stand under several kinds, and a kind that none has keeps an empty list.
  const found = Object.fromEntries(
    TABLE_KINDS.map((kind) => [
      kind,
      others.filter((other) =>
        animalPair(animal, other)?.relations.some((relation) => relation.kind === kind),
      ),
    ]),
  ) as Record<TableKind, Animal[]>;
  return { animal, branch: branchOfAnimal(animal), ...found };
}

function readAnimal(text: string): Animal | undefined {
  const name = text.replace(/^属/, '');
  return ANIMALS.find((animal) => animal === name);
}

/**
 * Both lists run in the same order, so the place of the animal is that of its branch: 鼠 is first
 * and gives 子.
 */
const branchOfAnimal = (animal: Animal) => ZHI[ANIMALS.indexOf(animal)] as Branch;

const noRelation = (x: Branch, y: Branch) => ({
  kind: '无' as const,
  text: `「${x}${y}」无合冲刑害破`,
  plain: RELATION_PLAIN.无,
});

function kindOf(text: string): RelationKind {
  // 自刑 doesn't contain 相刑, so the search below would miss it.
  if (text.includes('自刑')) return '相刑';
  return (
    (Object.keys(RELATION_PLAIN) as RelationKind[]).find((kind) => text.includes(kind)) ?? '无'
  );
}

/** The one that generates or controls is named first. */
function elementsOf(x: Branch, y: Branch): AnimalPair['wuxing'] {
  const { kind, from, to } = bondBetween(ZHI_WUXING[x], ZHI_WUXING[y]);
  if (kind === 'same') return { text: `「${x}${y}」本气都属${from}，五行相同`, kind };
  // The elements differ here, so comparing with that of x tells which branch acts. For 午 and 子, 水
  // controls 火, so 子 is named first although it came second.
  const [giver, taker] = from === ZHI_WUXING[x] ? [x, y] : [y, x];
  const does = kind === 'generate' ? '生' : '克';
  return { text: `「${giver}」属${from}、「${taker}」属${to}，${from}${does}${to}`, kind };
}
