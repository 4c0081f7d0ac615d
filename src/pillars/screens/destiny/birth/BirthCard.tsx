import { View } from 'react-native';
import type { Anniversary } from '@/birthdays/anniversary';
import { draftLunarMonthName, splitDraftDate } from '@/birthdays/anniversaryDraft';
import { LUNAR_DAY_NAMES } from '@/calendar/lunarMonths';
import type { NatalPillars } from '@/pillars/natal';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../destinyTexts';
import type { Birth } from './birth';

interface BirthCardProps extends ScreenProps {
  birth: Birth;
  /** Whose saved birthday it is, as long as nothing has been changed. */
  person: Anniversary | undefined;
  chart: NatalPillars;
  onChange: () => void;
}

/** The birth for which the chart is cast, and how it was reckoned. It opens the form. */
export function BirthCard({ lang, palette, birth, person, chart, onChange }: BirthCardProps) {
  const t = TEXTS[lang];
  const { styles: shared } = useTheme();
  const styles = birthStyles(palette);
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
    <Pressable
      style={({ pressed }) => [shared.card, styles.card, pressed && styles.pressed]}
      onPress={onChange}
      accessibilityState={{ expanded: false }}
      testID="birth-change"
    >
      <View style={styles.head}>
        <Text style={styles.date}>
          {`${writtenDate(birth, lang)} ${hour ? birth.time : t.noHour} · ${t[input.gender]}`}
        </Text>
        <Text style={[shared.quickLink, styles.change]}>{t.change}</Text>
      </View>
      {notes.filter(Boolean).map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
    </Pressable>
  );
}

function writtenDate(birth: Birth, lang: ScreenProps['lang']): string {
  if (birth.calendar === 'solar') return birth.date;
  const { year, day } = splitDraftDate(birth.date);
  const month = draftLunarMonthName({ ...birth, withYear: true }, birth.date);
  return TEXTS[lang].lunarDate(`${year}`, `${month}${LUNAR_DAY_NAMES[day - 1]}`);
}

const birthStyles = sheetOf((c) => ({
  card: { paddingVertical: 12 },
  pressed: { backgroundColor: c.cardAlt },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  date: { flexShrink: 1, fontSize: 16, lineHeight: 23, fontWeight: '800', color: c.ink },
  change: { flexShrink: 0 },
  note: { marginTop: 2, fontSize: 12, lineHeight: 19, color: c.muted },
}));
