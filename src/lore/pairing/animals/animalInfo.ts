import { type Branch, clashOf, type Element, ZHI, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import { ANIMALS, type Animal, animalOf } from '@/daily/calendar/zodiac';
import { SAN_HE, XING, ZHI_HAI, ZHI_HE } from '@/lore/pillars/relations';
import { ANIMAL_TEXTS, type AnimalText } from './animalTexts';

/** All there is to tell about an animal of the zodiac. */
export interface AnimalProfile extends AnimalText {
  animal: Animal;
  branch: Branch;
  wuxing: Element;
  yinYang: '阳' | '阴';
  /** From 1 to 12. */
  order: number;
  compatible: AnimalRelations;
  yearsNote: string;
  note: string;
}

/** The animals that tradition sees beside one, and across from it. */
interface AnimalRelations {
  sanHe: string[];
  liuHe: string;
  chong: string;
  hai: string;
  /** The ones that it punishes, and how; it may be itself. */
  xing: string[];
  xingType: string;
  basis: string;
}

const NOTE =
  '这些是民间对属相的印象。同一个属相的人数以亿计，各有各的脾气，都是经历和自己的选择养成的。';

const RELATIONS_BASIS =
  '三合、六合、冲、害、刑都取自传统的地支关系表，是民俗说法，只作文化参考，不代表两个人合不合得来。';

/** Null for what names no animal. */
export function animalInfo(value: string): AnimalProfile | null {
  const animal = normalizeAnimal(value);
  return animal && profileOf(animal);
}

/** The twelve in their order. @public */
export function allAnimals(): AnimalProfile[] {
  return ANIMALS.map(profileOf);
}

function profileOf(animal: Animal): AnimalProfile {
  const place = ANIMALS.indexOf(animal);
  const branch = ZHI[place] as Branch;
  return {
    animal,
    branch,
    wuxing: ZHI_WUXING[branch],
    yinYang: place % 2 === 0 ? '阳' : '阴',
    order: place + 1,
    ...ANIMAL_TEXTS[animal],
    compatible: relationsOf(branch),
    yearsNote: `属${animal}按农历年算，过了正月初一就换属相。八字的年柱以立春为界，生日落在春节和立春之间的，年支和属相会对不上，属相不因此改变。`,
    note: NOTE,
  };
}

/** The animal that is named by itself, with 属 before it, or by its branch. */
export function normalizeAnimal(value: string): Animal | null {
  const name = value.trim().replace(/^属/, '');
  return ANIMALS.find((animal, place) => name === animal || name === ZHI[place]) ?? null;
}

function relationsOf(branch: Branch): AnimalRelations {
  const holds = ({ chars }: { chars: readonly Branch[] }) => chars.includes(branch);
  const others = (chars: readonly Branch[] = []) =>
    chars.filter((each) => each !== branch).map(animalOf);
  const punishment = XING.find(holds);
  return {
    sanHe: others(SAN_HE.find(holds)?.chars),
    liuHe: partnerOf(branch, Object.keys(ZHI_HE)),
    chong: animalOf(clashOf(branch)),
    hai: partnerOf(branch, ZHI_HAI),
    xing: punishment ? others(punishment.chars) : [animalOf(branch)],
    xingType: punishment?.name ?? '自刑',
    basis: RELATIONS_BASIS,
  };
}

function partnerOf(branch: Branch, pairs: readonly string[]): string {
  const pair = pairs.find((each) => each.includes(branch)) ?? '';
  return animalOf(pair.replace(branch, '') as Branch);
}
