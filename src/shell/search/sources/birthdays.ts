import { daysToGo } from '@/base/language/inDays';
import { onceForEach, onceInARow } from '@/base/once';
import { open } from '@/core/navigation';
import { type Anniversary, labelOf } from '@/daily/birthdays/anniversary';
import { nextAnniversary } from '@/daily/birthdays/nextAnniversary';
import { birthDetail } from '@/daily/birthdays/screens/detail/screen';
import { scoreText } from '../match';
import { normalize } from '../normalize';
import { joined, nextFirst, type Search } from '../result';

/** What people add to a name, as in 妈妈的生日 and 豆豆几岁; the page of a birth tells it all. */
const ADDED = [
  '生日、几岁、多大、岁数、生肖、属相、属什么、星座、八字、出生、哪年、礼物、农历、阴历、公历、阳历',
  'birthday、how old、present',
].flatMap((words) => words.split('、'));

const indexOf = onceForEach((records: readonly Anniversary[]) =>
  records.map((record) => {
    const names = [record.name, labelOf(record), labelOf(record, 'en')].map(normalize);
    const parts = record.kind === 'birthday' ? partsOf(names[0] ?? '') : [];
    return { record, names: [...names, ...parts] };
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
      subtitle: () => (next ? joined(next.date, daysToGo(next.daysLeft, lang)) : ''),
      open: () => open(birthDetail, { id: record.id }),
    }));
