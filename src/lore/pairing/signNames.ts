import { anyName } from '@/base/anyName';
import { nameIn } from '@/daily/calendar/englishNames';
import { ANIMALS, type Animal, CONSTELLATIONS } from '@/daily/calendar/zodiac';

/** The animals of the zodiac and the sun signs that a text names, in its order. */
interface NamedSigns {
  animals: Animal[];
  signs: string[];
  /** It is plain that a sign is meant: 属牛, 牛年 or 狮子座, and not just 牛 or 狮子. */
  isMarked: boolean;
  /** What else the text says. */
  rest: string;
}

const OTHER_ANIMALS: Partial<Record<Animal, string>> = {
  鼠: '老鼠 rat mouse',
  牛: 'ox cow bull buffalo',
  虎: '老虎',
  兔: '兔子 hare bunny',
  蛇: '小龙',
  羊: 'goat sheep ram lamb',
  猴: '猴子',
  鸡: 'chicken cock',
  猪: 'boar',
};

const OTHER_SIGNS: Readonly<Record<string, string>> = {
  白羊: '牡羊',
  双子: '双生',
  处女: '室女',
  天秤: '天平',
  天蝎: 'scorpion',
  射手: '人马',
  摩羯: '魔羯 山羊座 capricornus',
  水瓶: '宝瓶',
};

const animalNamed = byName(ANIMALS, OTHER_ANIMALS);
const signNamed = byName(
  CONSTELLATIONS.map(({ name }) => name),
  OTHER_SIGNS,
);

// 金牛 and 山羊座 are signs, and no animals. A fox is no ox.
const NAMED = new RegExp(
  `(?<![a-z])(?:(${anyName(signNamed.keys())})(座|[男女])?|(生肖|属|肖)?(${anyName(animalNamed.keys())})(年(?!份)|宝宝)?)(?:e?s)?(?![a-z])`,
  'g',
);

/** Takes a text in small letters and Simplified characters. */
export function signsNamed(text: string): NamedSigns {
  const animals: Animal[] = [];
  const signs: string[] = [];
  let isMarked = /\byears? of\b|\bzodiac\b/.test(text);
  const rest = text.replace(NAMED, (_, sign, suffix, before, animal, after) => {
    if (sign) signs.push(signNamed.get(sign) ?? sign);
    else animals.push(animalNamed.get(animal) as Animal);
    isMarked ||= Boolean(suffix || before || after);
    return ' ';
  });
  return { animals, signs, isMarked, rest };
}

function byName<Sign extends string>(
  signs: readonly Sign[],
  others: Partial<Readonly<Record<Sign, string>>>,
): ReadonlyMap<string, Sign> {
  return new Map(
    signs.flatMap((sign) =>
      [sign, nameIn('en', sign).toLowerCase(), ...(others[sign]?.split(' ') ?? [])].map(
        (name) => [name, sign] as const,
      ),
    ),
  );
}
