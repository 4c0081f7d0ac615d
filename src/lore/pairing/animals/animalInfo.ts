import { type Branch, clashOf, type Element, ZHI, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import { ANIMALS, animalOf } from '@/daily/calendar/zodiac';
import { SAN_HE, ZHI_HAI, ZHI_HE } from '@/lore/pillars/relations';
import { ANIMAL_TEXTS, type AnimalText } from './animalTexts';

/** All there is to tell about an animal of the zodiac. */
interface AnimalProfile extends AnimalText {
  animal: string;
  branch: Branch;
  wuxing: Element;
  yinYang: '阳' | '阴';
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
}

const NOTE =
  '以上是传统民俗说法，描述的是人们对各生肖的大致印象，供文化了解与娱乐参考。同一生肖的人成千上万、各不相同，性格由经历、环境与自己的选择塑造，生肖不预示未来。';

/** Null for what names no animal. */
export function animalInfo(value: string): AnimalProfile | null {
  const animal = normalizeAnimal(value);
  if (!animal) return null;
  const place = ANIMALS.indexOf(animal);
  const branch = ZHI[place] as Branch;
  return {
    animal,
    branch,
    wuxing: ZHI_WUXING[branch],
    yinYang: place % 2 === 0 ? '阳' : '阴',
    ...ANIMAL_TEXTS[animal],
    compatible: relationsOf(branch),
    yearsNote: `属${animal}按农历年算：民间通行以农历正月初一（春节）换生肖；严格的命理论法则以立春为界。在春节与立春之间出生的人，两种说法可能差一个生肖。`,
    note: NOTE,
  };
}

/** The animal that is named by itself, with 属 before it, or by its branch. */
function normalizeAnimal(value: string): keyof typeof ANIMAL_TEXTS | null {
  const name = value.trim().replace(/^属/, '');
  const animal = ANIMALS[ZHI.indexOf(name as Branch)] ?? name;
  return animal in ANIMAL_TEXTS ? (animal as keyof typeof ANIMAL_TEXTS) : null;
}

function relationsOf(branch: Branch): AnimalRelations {
  const triad = SAN_HE.find(({ chars }) => chars.includes(branch))?.chars ?? [];
  return {
    sanHe: triad.filter((each) => each !== branch).map(animalOf),
    liuHe: partnerOf(branch, Object.keys(ZHI_HE)),
    chong: animalOf(clashOf(branch)),
    hai: partnerOf(branch, ZHI_HAI),
  };
}

function partnerOf(branch: Branch, pairs: readonly string[]): string {
  const pair = pairs.find((each) => each.includes(branch)) ?? '';
  return animalOf(pair.replace(branch, '') as Branch);
}
