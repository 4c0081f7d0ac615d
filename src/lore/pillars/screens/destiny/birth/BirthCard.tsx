import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { DatedMoment } from '@/daily/birthdays/birthMoment';
import { birthText } from '@/daily/birthdays/screens/birthText';
import type { NatalPillars } from '@/lore/pillars/natal';
import { EnteredCard } from '@/ui/forms/EnteredCard';
import { useLang, useTexts } from '@/ui/text/contexts';
import { TEXTS } from '../destinyTexts';

interface BirthCardProps {
  birth: DatedMoment;
  /** Whose saved birthday it is, as long as nothing has been changed. */
  person: Anniversary | undefined;
  chart: NatalPillars;
  onChange: () => void;
}

/** The birth for which the chart is cast, and how it was reckoned. It opens the form. */
export function BirthCard({ birth, person, chart, onChange }: BirthCardProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { moment, input, hour } = chart;
  const place = hour && input.trueSolarTime && birth.placeName;
  const notes = [
    [
      person && t.fromRecord(person.name),
      place && (birth.placeFromRecord ? t.ownPlace(place) : t.cityInstead(place)),
    ],
    [hour && t.moment(moment), hour && moment.dstMinutes !== 0 && t.summerTime],
  ].map((parts) => parts.filter(Boolean).join(' · '));
  return (
    <EnteredCard
      text={`${birthText(birth, lang)} · ${t[input.gender]}`}
      notes={notes.filter(Boolean)}
      onChange={onChange}
      testID="birth-change"
    />
  );
}
