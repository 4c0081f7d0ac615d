import type { Animal } from '@/daily/calendar/zodiac';
import type { ChartName } from '@/lore/ziwei-engine/names';
import { t } from '@/lore/ziwei-engine/translation';
import type { Gender, Name, OriginStar } from '../keys';

type OwnName = Gender | Animal | OriginStar;

/** What only the library names; all else is called as in the app. */
// biome-ignore format: a row for things of one kind
const ENGLISH: Readonly<Record<OwnName, string>> = {
  男: 'Male', 女: 'Female',
  鼠: 'Rat', 牛: 'Ox', 虎: 'Tiger', 兔: 'Rabbit', 龙: 'Dragon', 蛇: 'Snake',
  马: 'Horse', 羊: 'Sheep', 猴: 'Monkey', 鸡: 'Rooster', 狗: 'Dog', 猪: 'Pig',
  命鸾: 'Birth Luan',
};

const isOwn = (name: Name): name is OwnName => Object.hasOwn(ENGLISH, name);

export const englishOf = (name: Name): string =>
  isOwn(name) ? ENGLISH[name] : t(name as ChartName, 'en');
