import { open } from '@/core/navigation';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { nextAnniversary } from '@/daily/birthdays/nextAnniversary';
import { birthDetail } from '@/daily/birthdays/screens/detail/screen';
import { forEachList, normalize, scoreText } from '../match';
import { daysAhead, joined, type Search } from '../result';

const indexOf = forEachList((records: readonly Anniversary[]) =>
  records.map((record) => ({ record, names: [normalize(record.name)] })),
);

/** Birthdays and anniversaries, by name. */
export const searchBirthdays: Search = ({ text, today, lang, anniversaries }) =>
  indexOf(anniversaries)
    .filter(({ names }) => scoreText(text, names) >= 60)
    .map(({ record }) => ({
      key: `ann-${record.id}`,
      title: record.name,
      subtitle: () => {
        const next = nextAnniversary(record, today);
        if (!next) return '';
        return joined(next.date, daysAhead(next.daysLeft, lang));
      },
      open: () => open(birthDetail, { id: record.id }),
    }));
