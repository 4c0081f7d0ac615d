import { compareDates, type DateText } from '@/base/dates';
import { daysToGo } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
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
import { birthdays } from '@/daily/birthdays/screens/list/tool';
import { type Days, daysAsked } from '../days/daysAsked';
import { birthAnswers } from '../own/birthAnswers';
import { otherNamesOfRelative } from '../own/sameWords';
import { dayText, joined, lunarText, nextFirst, type Search, type SearchResult } from '../result';
import { scoreText } from '../words/match';
import { normalize } from '../words/normalize';
import { anyOf, latin } from '../words/patterns';

/** What people add to a name, as in 妈妈的生日 and 豆豆几岁; the page of a birth tells it all. */
const ADDED = [
  '生日、几岁、多大、岁数、虚岁、周岁、生肖、属相、属什么、星座、本命年、八字、出生、哪年、礼物、提醒、高寿、五十大寿、六十大寿、七十大寿、八十大寿、九十大寿、大寿、农历、阴历、公历、阳历',
  'birthday、bday、how old、age、turn、present、reminder、in law、zodiac、chinese sign、star sign、sign、animal、born、lunar',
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

/** Asks for all of a day, week or month. */
const WHOSE = anyOf(
  // 这个月谁过生日, 有谁快生日了, 生日是谁
  '(?:有?谁|哪[个些位]人?|什么人|有人)的?(?:快要?|就要|[要过])*(?:生日|寿)了?|(?:生日|寿星)[是有]谁',
  '下一?个(?:过?生日|寿星)(?:的?是谁)?',
  latin('(?:whose|who has an?|any|upcoming|coming|next) birthdays?(?: is it)?'),
  '\\bbirthdays(?= .)',
);

/**
 * Birthdays and anniversaries, by name, and by what the app calls them, or all on the days that are asked
 * about; the next one first.
 */
export const searchBirthdays: Search = ({ text, today, lang, anniversaries }) => {
  const days = daysAsked(text, WHOSE, { today, soon: 365 });
  const asked = days && birthdaysOn(days, anniversaries, today);
  const found = indexOf(anniversaries)
    .map(({ record, names }) => ({
      record,
      score: asked?.includes(record) ? 100 : scoreText(text, names, ADDED),
    }))
    .filter(({ score }) => score >= 12);
  if (found.length === 0 && REMINDING.test(text)) return [REMINDERS[lang]];
  return found
    .map(({ record, score }) => {
      const next = nextDatesOn(today)(record);
      return { record, score, next, date: next?.date ?? '' };
    })
    .sort(nextFirst(today))
    .map(({ record, score, next }) => ({
      key: `ann-${record.id}`,
      score,
      title: record.name,
      subtitle: () =>
        joined(birthAnswers(text, record, { today, lang }), next && whenText(record, next, lang)),
      open: () => open(birthDetail, { id: record.id }),
    }));
};

/** Asks how early birthdays are announced, which each of them has for itself; not why it wasn't heard. */
const REMINDING = anyOf(
  '^(?!.*(?:响|收不到|声)).*(?:生日|纪念日).*(?:提前|提早|提醒|通知|告诉)',
  '^(?!.*(?:响|收不到|声)).*(?:提前|提醒|通知).*(?:生日|纪念日)',
  'birthday.*(?:remind|alert|notif|before)|(?:remind|alert|notif).*birthday',
);

const reminders = (title: string, where: string): SearchResult => ({
  key: 'ann-reminders',
  score: 95,
  title,
  subtitle: () => where,
  open: () => open(birthdays),
});
const REMINDERS = {
  zh: reminders('生日提醒', '点开一个生日，在「编辑」里开关提醒，选当天或提前 1、3、7 天'),
  en: reminders(
    'Birthday reminders',
    'Open a birthday and tap “Edit”: on or off, on the day or 1, 3 or 7 days before',
  ),
};

/** Those of some days, or else the next one of all. */
function birthdaysOn(
  { from, to }: Days,
  records: readonly Anniversary[],
  today: DateText,
): readonly Anniversary[] {
  const coming = records
    .filter(({ kind }) => kind === 'birthday')
    .map((record) => ({ record, date: nextDatesOn(today)(record)?.date ?? '' }))
    .filter(({ date }) => date >= from)
    .sort((a, b) => compareDates(a.date, b.date));
  const within = coming.filter(({ date }) => date <= to);
  return (within.length > 0 ? within : coming.slice(0, 1)).map(({ record }) => record);
}

/** "2027-04-09 周五 · 农历三月初三 · 这天满 67 岁 · 还有 106 天" */
function whenText(record: Anniversary, next: AnniversaryNextDate, lang: Lang): string {
  const { date, lunar, daysLeft } = next;
  const count = ordinalOn(record, next);
  const t = record.kind === 'birthday' ? AGE[lang] : ANNIVERSARY_TEXTS[lang].ordinal;
  return joined(
    dayText(date, lang),
    record.calendar === 'lunar' && lunarText(`${lunar.monthText}${lunar.dayText}`, lang),
    count !== null && count > 0 && t(count),
    daysToGo(daysLeft, lang),
  );
}

const AGE = {
  zh: (years: number) => `这天满 ${years} 岁`,
  en: (years: number) => `turns ${years}`,
};

searchBirthdays.ownNames = ({ anniversaries }) =>
  indexOf(anniversaries).flatMap(({ names }) => names.slice(0, 1));
