import { expect, test } from 'vitest';
import { addDays, ymd } from '@/base/dates';
import { born } from '@/daily/birthdays/birth/testBirth';
import { branchOf, SIXTY } from '@/daily/calendar/ganZhi';
import { natal } from '@/lore/pillars/natal';
import { type StarName, shenShaOf } from '@/lore/pillars/stars';
import { boardOf } from './testBoard';

/** The stars that the four pillars have, too, by their names there. */
const SHARED: Partial<Record<StarName, readonly string[]>> = {
  天乙贵人: ['流魁', '流钺'],
  禄神: ['流禄'],
  文昌: ['流昌'],
  驿马: ['流马'],
  桃花: ['咸池'],
  华盖: ['华盖'],
  将星: ['将星'],
  劫煞: ['劫煞'],
  孤辰: ['孤辰'],
  寡宿: ['寡宿'],
};

// Each of the two has tables of its own, so that a slip in one shows against the other.
test.each(Array.from({ length: 12 }, (_, index) => 1984 + index))(
  'the ten stars that a Ziwei board of %i shares with the four pillars stand on the same branches',
  (year) => {
    // Where the day has the pillar of its year, it makes no difference from which of them a star is counted.
    const days = Array.from({ length: 60 }, (_, index) => addDays(ymd(year, 6, 1), index));
    const date = days.find((day) => {
      const chart = natal(born(day, '12:00'));
      return chart.day.ganZhi === chart.year.ganZhi;
    });
    const chart = natal(born(date ?? '', '12:00'));
    const { palaces, layers } = boardOf(date ?? '', '12:00', { on: date });
    for (const [star, names] of Object.entries(SHARED)) {
      const found = palaces.filter(({ index, adjectiveStars, jiangqian12 }) => {
        const here = [...adjectiveStars.map(({ name }) => name), jiangqian12];
        return [...here, ...layers.yearly.stars[index]].some((name) => names.includes(name));
      });
      const expected = SIXTY.slice(0, 12).filter((pair) =>
        shenShaOf(chart, pair).includes(star as StarName),
      );
      expect(found.map(({ earthlyBranch }) => earthlyBranch).sort(), star).toEqual(
        expected.map(branchOf).sort(),
      );
    }
  },
);
