/*
 * Draws the card that stands for the birth form while it is closed: the birth in one line, with
 * notes on how its chart was reckoned. `BirthCard` takes the date, time and place from `birth`,
 * but the moment, the gender and whether an hour counts from `chart`. `EnteredCard` lays this out
 * and calls `onChange`.
 */
import type { Anniversary } from '@/birthdays/anniversary';
import { draftLunarMonthName, splitDraftDate } from '@/birthdays/anniversaryDraft';
import { LUNAR_DAY_NAMES } from '@/calendar/lunarMonths';
import type { NatalPillars } from '@/pillars/natal';
import { EnteredCard } from '@/ui/forms/EnteredCard';
import type { ScreenProps } from '@/ui/theme/screen';
import { TEXTS } from '../destinyTexts';
import type { Birth } from './birth';

interface BirthCardProps {
  lang: ScreenProps['lang'];
  birth: Birth;
  /** Whose saved birthday it is, as long as nothing has been changed. */
  person: Anniversary | undefined;
  chart: NatalPillars;
  onChange: () => void;
}

/** The birth for which the chart is cast, and how it was reckoned. It opens the form. */
export function BirthCard({ lang, birth, person, chart, onChange }: BirthCardProps) {
  const t = TEXTS[lang];
  const { moment, input, hour } = chart;
  // The place is told only when the chart has an hour and was cast in true solar time; otherwise
  // this is falsy and its note drops out.
  const place = hour && input.trueSolarTime && birth.placeName;
  const notes = [
    [
      person && t.fromRecord(person.name),
      place && (birth.placeFromRecord ? t.ownPlace(place) : t.cityInstead(place)),
    ],
    [hour && t.moment(moment), hour && moment.dstMinutes !== 0 && t.summerTime],
  ].map((parts) => parts.filter(Boolean).join(' · '));
  // A line of notes with no parts is an empty string and is dropped here.
  return (
    <EnteredCard
      text={`${writtenDate(birth, lang)} ${hour ? birth.time : t.noHour} · ${t[input.gender]}`}
      notes={notes.filter(Boolean)}
      onChange={onChange}
      testID="birth-change"
    />
  );
}

function writtenDate(birth: Birth, lang: ScreenProps['lang']): string {
  if (birth.calendar === 'solar') return birth.date;
  const { year, day } = splitDraftDate(birth.date);
  const month = draftLunarMonthName({ ...birth, withYear: true }, birth.date);
  // Days count from 1 and the names from 0, so day 15 takes the name at index 14.
  return TEXTS[lang].lunarDate(`${year}`, `${month}${LUNAR_DAY_NAMES[day - 1]}`);
}
