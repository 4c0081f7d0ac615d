/*
 * Offers a birthday's chart as a tile, and on a press opens the screen with the key "destiny". It
 * hands over just the record's id; the destiny screen finds the birth through that id.
 */
import { open } from '@/core/navigation';
import { BirthTile } from '@/daily/birthdays/screens/detail/BirthTile';
import type { BirthSectionProps } from '@/daily/birthdays/screens/detail/birthSections';
import { useTexts } from '@/ui/text/contexts';
import type { DestinyAt } from '../destinyAt';

const TEXTS = {
  zh: { title: '四柱排盘与命盘解读', text: '四柱、十神、神煞、大运流年，逐条带依据的解读' },
  en: {
    title: 'Four pillars & reading',
    text: 'Pillars, ten gods, stars, luck cycles, with a reasoned reading',
  },
};

/** The way from a birthday to its chart. */
export function ChartTile({ record }: BirthSectionProps) {
  const t = useTexts(TEXTS);
  // A record without a start year has the tile told that the year is missing, since the pillars
  // can't be cast from a month and day alone.
  return (
    <BirthTile
      record={record}
      missing={record.startYear ? null : 'year'}
      icon="grid-outline"
      title={t.title}
      text={t.text}
      onPress={() => open<DestinyAt>({ key: 'destiny' }, { id: record.id })}
      testID="birth-chart"
    />
  );
}
