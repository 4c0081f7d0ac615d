/*
 * Draws the tile that leads from a saved birthday to its board, handing over only the record's id,
 * from which ZiweiScreen works out the birth.
 */
import { open } from '@/core/navigation';
import { BirthTile } from '@/daily/birthdays/screens/detail/BirthTile';
import type { BirthSectionProps } from '@/daily/birthdays/screens/detail/birthSections';
import { useTexts } from '@/ui/text/contexts';
import type { ZiweiAt } from './ziweiAt';

const TEXTS = {
  zh: { title: '紫微斗数', text: '十二宫、四化、格局与大限流年' },
  en: { title: 'Zi Wei chart', text: 'Twelve palaces, transformations, patterns and periods' },
};

/** The way from a birthday to its board. */
export function ZiweiTile({ record, profile }: BirthSectionProps) {
  const t = useTexts(TEXTS);
  // Looks at the hour alone. The year takes precedence below: a record that lacks both reports
  // 'year'.
  const missing = profile.hour ? null : 'hour';
  return (
    <BirthTile
      record={record}
      missing={record.startYear ? missing : 'year'}
      icon="star-outline"
      title={t.title}
      text={t.text}
      onPress={() => open<ZiweiAt>({ key: 'ziwei' }, { id: record.id })}
      testID="birth-ziwei"
    />
  );
}
