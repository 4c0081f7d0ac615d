/*
 * Scores the typed name against the names of the user's anniversaries and makes a row for each
 * that fits. Dates are looked up after the filter, so only for records with a score above zero.
 * They decide the order of the rows and fill the subtitles.
 */
import { daysToGo } from '@/base/language/inDays';
import { onceForEach, onceInARow } from '@/base/once';
import { open } from '@/core/navigation';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { nextAnniversary } from '@/daily/birthdays/nextAnniversary';
import { birthDetail } from '@/daily/birthdays/screens/detail/screen';
import { normalize } from '../normalize';
import { joined, nextFirst, type Search } from '../result';

const namesOf = onceForEach(({ name }: Anniversary) => [normalize(name)]);
const nextDatesOn = onceInARow((today) =>
  onceForEach((record: Anniversary) => nextAnniversary(record, today)),
);

/** Birthdays and anniversaries by name, also where people add what it is: 妈妈生日. The next one comes first. */
export const searchBirthdays: Search = ({ text, today, lang, anniversaries }, score) => {
  // 妈妈的生日 becomes 妈妈. 生日 alone would leave nothing, so then the whole text is kept.
  const name = text.replace(/的?生日$| birthday$/, '') || text;
  // 我妈 is 妈妈, and 我哥 is 哥哥.
  const called = name.replace(/^我(.)$/, '$1$1');
  // The doubled form counts only where the name as typed scores 0.
  return anniversaries
    .map((record) => ({
      record,
      score: score(name, namesOf(record)) || score(called, namesOf(record)),
    }))
    .filter((found) => found.score > 0)
    .map((found) => {
      const next = nextDatesOn(today)(found.record);
      // A record without a next date stays in the list, with an empty date and an empty subtitle.
      return { ...found, next, date: next?.date ?? '' };
    })
    .sort(nextFirst(today))
    .map(({ record, score, next }) => ({
      key: `ann-${record.id}`,
      score,
      title: record.name,
      subtitle: () => (next ? joined(next.date, daysToGo(next.daysLeft, lang)) : ''),
      open: () => open(birthDetail, { id: record.id }),
    }));
};
