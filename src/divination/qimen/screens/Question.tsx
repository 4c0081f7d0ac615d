/*
 * Draws the moment and the matter of a question as fields that keep no state of their own: what
 * they show comes in through the props, and each pick goes straight out through `onMoment` or
 * `onMatter`. A pick therefore shows only once the parent passes the new value back. Date and time
 * are two fields over one moment; the quick button beside them gives up a picked moment by sending
 * null.
 */
import { View } from 'react-native';
import { dateOf, dateOfTime, dateText, timeText } from '@/dates';
import { MATTER_KEYS, MATTERS, type Matter } from '@/divination/matters';
import { Chip } from '@/ui/Chip';
import { DateTimeField } from '@/ui/forms/DateTimeField';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import type { QimenInput } from '../castQimen';
import { TEXTS } from './qimenTexts';

export type Moment = Pick<QimenInput, 'date' | 'time'>;

interface QuestionProps {
  lang: ScreenProps['lang'];
  shown: Moment;
  /** It follows the clock. */
  isNow: boolean;
  /** Null for the present moment. */
  onMoment: (moment: Moment | null) => void;
  matter: Matter;
  onMatter: (matter: Matter) => void;
}

/** When and about what the user asks. */
export function Question({ lang, shown, isNow, onMoment, matter, onMatter }: QuestionProps) {
  const t = TEXTS[lang];
  const { c, styles: shared } = useTheme();
  const styles = questionStyles(c);
  // Each field changes one half and sends the other as it is shown: with 2024-05-01 and 09:30 on
  // screen, picking 10:15 sends 2024-05-01 with 10:15.
  const { date, time } = shown;
  return (
    <View>
      <View style={styles.moment}>
        <View style={styles.date}>
          <DateTimeField
            label={t.date}
            mode="date"
            value={dateOf(date)}
            display={date}
            onChange={(picked) => onMoment({ date: dateText(picked), time })}
            testID="qimen-date"
          />
        </View>
        <View style={styles.time}>
          <DateTimeField
            label={t.time}
            mode="time"
            value={dateOfTime(time)}
            display={time}
            onChange={(picked) => onMoment({ date, time: timeText(picked) })}
            quickLabel={isNow ? undefined : t.toNow}
            onQuick={() => onMoment(null)}
            testID="qimen-time"
          />
        </View>
      </View>
      <View style={[shared.chipRow, styles.matters]} role="group" aria-label={t.matter}>
        {MATTER_KEYS.map((key) => (
          <Chip
            key={key}
            title={MATTERS[key][lang]}
            selected={key === matter}
            onPress={() => onMatter(key)}
            testID={`matter-${key}`}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The widths grow with the font, so a large font moves the time below the date sooner: at scale 1
 * the two need 146 + 12 + 104 = 262 across, at 1.5 they need 219 + 12 + 156 = 387.
 */
const questionStyles = sheetOf((c) => ({
  moment: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  // As much as each needs: on most phones they stand side by side.
  date: { flexGrow: 1, flexBasis: Math.round(146 * c.fontScale) },
  time: { flexGrow: 1, flexBasis: Math.round(104 * c.fontScale) },
  // Reaches a little into the margin, which spares a phone the third row.
  matters: { marginRight: -6 },
}));
