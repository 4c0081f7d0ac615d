import type { Lang } from '@/base/language/lang';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { assumedTexts } from '@/daily/birthdays/birth/assumed';
import { momentText } from '@/daily/birthdays/screens/birth/momentText';
import type { NatalPillars } from '@/lore/pillars/natal';
import { TEXTS } from '../destinyTexts';

/** Where a birth comes from, and how its chart was reckoned. */
export function birthNotes(
  { moment, input, hour }: NatalPillars,
  /** As the user reads it. */
  placeName: string,
  /** Whose saved birthday it is, as long as nothing has been changed. */
  person: Anniversary | undefined,
  lang: Lang,
): string[] {
  const t = TEXTS[lang];
  const isNextDay = hour && input.sect !== 2 && moment.time.startsWith('23');
  const lines = [
    [
      person && t.fromRecord(person.name),
      input.placeFromRecord && placeName && t.ownPlace(placeName),
    ],
    assumedTexts({ ...input, placeName }, lang),
    [hour && momentText(moment, lang), isNextDay && t.lateHour],
  ];
  return lines.map((parts) => parts.filter(Boolean).join(' · ')).filter(Boolean);
}
