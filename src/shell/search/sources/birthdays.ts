import { weekdayOf } from '@/base/dates';
import { daysToGo } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import { onceForEach, onceInARow } from '@/base/once';
import { open } from '@/core/navigation';
import { type Anniversary, labelOf } from '@/daily/birthdays/anniversary';
import {
  type AnniversaryNextDate,
  nextAnniversary,
  ordinalOn,
} from '@/daily/birthdays/nextAnniversary';
import { ANNIVERSARY_TEXTS } from '@/daily/birthdays/screens/anniversaryTexts';
import { birthDetail } from '@/daily/birthdays/screens/detail/screen';
import { scoreText } from '../match';
import { normalize } from '../normalize';
import { joined, lunarText, nextFirst, type Search } from '../result';
import { otherNamesOfRelative } from '../sameWords';

/** What people add to a name, as in 妈妈的生日 and 豆豆几岁; the page of a birth tells it all. */
const ADDED = [
  '生日、几岁、多大、岁数、虚岁、周岁、生肖、属相、属什么、星座、八字、出生、哪年、礼物、农历、阴历、公历、阳历',
  'birthday、bday、how old、age、turn、present、in law',
].flatMap((words) => words.split('、'));

const indexOf = onceForEach((records: readonly Anniversary[]) =>
  records.map((record) => {
    const names = [record.name, labelOf(record), labelOf(record, 'en')].map(normalize);
    const [name = ''] = names;
    const others =
      record.kind === 'birthday' ? [...partsOf(name), ...otherNamesOfRelative(name)] : [];
    return { record, names: [...names, ...others] };
  }),
);
const nextDatesOn = onceInARow((today) =>
  onceForEach((record: Anniversary) => nextAnniversary(record, today)),
);

/** Contacts have whole names, of which people say a part: 小明 is 王小明, and Anna is Anna Smith. */
const partsOf = (name: string): string[] =>
  /^[\u4e00-\u9fff]{3}$/.test(name)
    ? [name.slice(1)]
    : name.split(' ').filter((part) => part !== name && !ADDED.includes(part));

/** Birthdays and anniversaries, by name, and by what the app calls them; the next one first. */
export const searchBirthdays: Search = ({ text, today, lang, anniversaries }) =>
  indexOf(anniversaries)
    .map(({ record, names }) => ({ record, score: scoreText(text, names, ADDED) }))
    .filter(({ score }) => score >= 12)
    .map(({ record, score }) => {
      const next = nextDatesOn(today)(record);
      return { record, score, next, date: next?.date ?? '' };
    })
    .sort(nextFirst(today))
    .map(({ record, score, next }) => ({
      key: `ann-${record.id}`,
      score,
      title: record.name,
      subtitle: () => (next ? whenText(record, next, lang) : ''),
      open: () => open(birthDetail, { id: record.id }),
    }));

/** "2027-04-09 周五 · 农历三月初三 · 满 67 岁 · 还有 106 天" */
function whenText(record: Anniversary, next: AnniversaryNextDate, lang: Lang): string {
  const { date, lunar, daysLeft } = next;
  const count = ordinalOn(record, next);
  const t = record.kind === 'birthday' ? AGE[lang] : ANNIVERSARY_TEXTS[lang].ordinal;
  return joined(
    `${date} ${shortWeekday(lang, weekdayOf(date))}`,
    record.calendar === 'lunar' && lunarText(`${lunar.monthText}${lunar.dayText}`, lang),
    count !== null && count > 0 && t(count),
    daysToGo(daysLeft, lang),
  );
}

const AGE = {
  zh: (years: number) => `满 ${years} 岁`,
  en: (years: number) => `turns ${years}`,
};
