import { open } from '@/core/navigation';
import { type Anniversary, labelOf } from '@/daily/birthdays/anniversary';
import { nextAnniversary } from '@/daily/birthdays/nextAnniversary';
import { birthDetail } from '@/daily/birthdays/screens/detail/screen';
import { forEachList, normalize, scoreText } from '../match';
import { daysAhead, joined, type Search } from '../result';

const indexOf = forEachList((records: readonly Anniversary[]) =>
  records.map((record) => ({
    record,
    names: [record.name, labelOf(record), labelOf(record, 'en')].map(normalize),
  })),
);
/** What people add to a name, as in 妈妈的生日. */
const ADDED = ['生日', 'birthday'];

/** Birthdays and anniversaries, by name, and by what the app calls them. */
export const searchBirthdays: Search = ({ text, today, lang, anniversaries }) =>
  indexOf(anniversaries)
    .map(({ record, names }) => ({ record, score: scoreText(text, names, ADDED) }))
    .filter(({ score }) => score >= 60)
    .map(({ record, score }) => ({
      key: `ann-${record.id}`,
      score,
      title: record.name,
      subtitle: () => {
        const next = nextAnniversary(record, today);
        if (!next) return '';
        return joined(next.date, daysAhead(next.daysLeft, lang));
      },
      open: () => open(birthDetail, { id: record.id }),
    }));
