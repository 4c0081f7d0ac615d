import { type Branch, bondBetween, ZHI, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import { ANIMALS } from '@/daily/calendar/zodiac';
import { branchRelation, verdictOf } from '../branchRelation';
import { TONES, type Tone } from '../tone';

/** Two animals, as tradition sees them together. */
interface AnimalPair {
  relations: { kind: RelationKind; text: string; plain: string }[];
  /** How the elements of their branches stand to each other. */
  wuxing: string;
  tone: Tone;
  summary: string;
  note: string;
}

type RelationKind = keyof typeof RELATION_PLAIN;

/** The animals that stand in each relation to one. */
type AnimalTable = Record<(typeof TABLE_KINDS)[number], string[]>;

const NOTE =
  '生肖配对是民间把地支关系套到属相上的说法，只看出生年份，同一年出生的人千千万万。两个人相处得好不好，取决于性格、沟通与彼此的用心，这里仅供文化参考。';

const RELATION_PLAIN = {
  六合: '六合是地支两两相合，传统上被看作最和顺的一种搭配，意思是彼此容易接纳、互相补位。',
  三合: '三合是三支合成一个五行局，同局的两支被认为志趣相近、容易站在一边。',
  相冲: '相冲是地支在十二宫里正对面，传统上认为两人的节奏和想法容易顶在一起，需要更多包容。',
  相刑: '相刑在民间说法里代表彼此容易较劲、互相挑剔，相处时要多给对方台阶。',
  相害: '相害（又叫六害）被认为是关系里容易有误会和小摩擦，多把话说开就好。',
  相破: '相破的力量比较轻，传统合婚多只提一句，说明偶尔会有意见不合。',
  比和: '同一个生肖，传统叫「比和」，脾气相近、容易理解对方，但也可能谁都不肯让一步。',
  无: '这两个生肖之间没有六合、三合、冲、刑、害、破中的任何一种，传统上算平常的搭配，不好不坏。',
} as const;

const TABLE_KINDS = ['六合', '三合', '相冲', '相刑', '相害', '相破'] as const;

/** Null where one of them is no animal. */
export function animalPair(a: string, b: string): AnimalPair | null {
  const [one, other] = [a, b].map(readAnimal) as [string, string];
  const [x, y] = [one, other].map((animal) => ZHI[ANIMALS.indexOf(animal)]);
  if (!x || !y) return null;
  const found = branchRelation(x, y);
  const relations = Object.values(found)
    .flat()
    .map((text) => {
      const kind = kindOf(text);
      return { kind, text, plain: RELATION_PLAIN[kind] };
    });
  const kinds = [...new Set(relations.map(({ kind }) => kind))].join('、');
  return {
    relations: relations.length > 0 ? relations : [noRelation(x, y)],
    wuxing: elementsOf(x, y),
    tone: TONES[verdictOf(found)],
    summary: `属${one}与属${other}：地支${x}${y}${kinds || '之间没有特别的合冲关系'}。`,
    note: NOTE,
  };
}

export function animalTable(animal: string): AnimalTable {
  const others = ANIMALS.filter((each) => each !== animal);
  return Object.fromEntries(
    TABLE_KINDS.map((kind) => [
      kind,
      others.filter((other) =>
        animalPair(animal, other)?.relations.some((relation) => relation.kind === kind),
      ),
    ]),
  ) as AnimalTable;
}

const readAnimal = (text: string): string => text.replace(/^属/, '');

const noRelation = (x: Branch, y: Branch) => ({
  kind: '无' as const,
  text: `${x}${y}无合冲刑害破`,
  plain: RELATION_PLAIN.无,
});

function kindOf(text: string): RelationKind {
  if (text.includes('自刑')) return '相刑';
  return (
    (Object.keys(RELATION_PLAIN) as RelationKind[]).find((kind) => text.includes(kind)) ?? '无'
  );
}

/** The one that generates or controls is named first. */
function elementsOf(x: Branch, y: Branch): string {
  const { kind, from, to } = bondBetween(ZHI_WUXING[x], ZHI_WUXING[y]);
  if (kind === 'same') return `${x}${y}本气都属${from}，五行相同`;
  const [giver, taker] = from === ZHI_WUXING[x] ? [x, y] : [y, x];
  return `${giver}属${from}、${taker}属${to}，${from}${kind === 'generate' ? '生' : '克'}${to}`;
}
