import type { Lang } from '@/base/language/lang';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { DatedMoment } from '@/daily/birthdays/birth/birth';
import { momentText } from '@/daily/birthdays/screens/birth/momentText';
import type { NatalPillars } from '@/lore/pillars/natal';
import { TEXTS } from '../destinyTexts';

/** Where a birth comes from, and how its chart was reckoned. */
export function birthNotes(
  { moment, input, hour }: NatalPillars,
  { placeName, placeFromRecord }: DatedMoment,
  /** Whose saved birthday it is, as long as nothing has been changed. */
  person: Anniversary | undefined,
  lang: Lang,
): string[] {
  const t = TEXTS[lang];
  const stoodIn = hour && input.trueSolarTime && placeName;
  const isNextDay = hour && input.sect !== 2 && moment.time.startsWith('23');
  const lines = [
    [
      person && t.fromRecord(person.name),
      placeFromRecord ? placeName && t.ownPlace(placeName) : stoodIn && t.cityInstead(stoodIn),
    ],
    [hour && momentText(moment, lang), isNextDay && t.lateHour],
  ];
  return lines.map((parts) => parts.filter(Boolean).join(' · ')).filter(Boolean);
}
