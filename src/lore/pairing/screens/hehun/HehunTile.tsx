/*
 * Puts a tile on a birthday that leads to its comparison with a second person. The saved birthdays
 * decide what it offers: the comparison opened with this id, or the form for a new birthday when
 * there is nobody to compare with.
 */
import { View } from 'react-native';
import { open } from '@/core/navigation';
import { BirthTile } from '@/daily/birthdays/screens/detail/BirthTile';
import type { BirthSectionProps } from '@/daily/birthdays/screens/detail/birthSections';
import { openNewAnniversary } from '@/daily/birthdays/screens/form/openForm';
import { grownPeople, isChild } from '@/lore/pairing/hehun/pair';
import { useTexts } from '@/ui/text/contexts';

const TEXTS = {
  zh: {
    title: '八字合婚',
    text: '与另一位已存的生辰逐条对照',
    needOther: '再存一位带年份的生日即可对照',
  },
  en: {
    title: 'Compatibility',
    text: 'Compare with another saved birth date',
    needOther: 'Save another birthday with a year to compare',
  },
};

/** The way from a birthday to its comparison with another; without another, to the form for one. A child has none. */
export function HehunTile({ record, anniversaries, today, profile }: BirthSectionProps) {
  const t = useTexts(TEXTS);
  const { id, startYear } = record;
  // The record itself is left out by its id, so a single saved adult counts as having no other.
  const hasOther = grownPeople(anniversaries, today).some((other) => other.id !== id);
  // A record without a year is not counted here. It is reported through `missing` instead, so the
  // tile is neither dimmed nor given the text about another birthday.
  const lacksOther = Boolean(startYear) && !hasOther;
  // Only a known solar date can rule somebody out as a child; without one the tile stays.
  if (profile.solarDate && isChild(profile.solarDate, today)) return null;
  return (
    <View style={lacksOther && { opacity: 0.6 }}>
      <BirthTile
        record={record}
        missing={startYear ? null : 'year'}
        icon="heart-outline"
        title={t.title}
        text={lacksOther ? t.needOther : t.text}
        onPress={() => (lacksOther ? openNewAnniversary() : open({ key: 'hehun' }, { id }))}
        testID="birth-hehun"
      />
    </View>
  );
}
