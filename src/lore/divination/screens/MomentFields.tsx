import { View } from 'react-native';
import { dateOf, dateOfTime, dateText, type Moment, timeText } from '@/base/dates';
import { DateTimeField } from '@/ui/forms/dates/DateTimeField';
import { useLang, useTexts } from '@/ui/text/contexts';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

const TEXTS = {
  zh: { date: '日期', time: '时间', toNow: '回到现在' },
  en: { date: 'Date', time: 'Time', toNow: 'Back to now' },
};

/** A moment as it was picked. */
export interface PickedMoment extends Moment {
  /** Its hour was picked, too, and isn't just that of the clock. */
  isTimed?: true;
}

interface MomentFieldsProps {
  shown: PickedMoment;
  /** It follows the clock. */
  isNow: boolean;
  /** Null for the present moment. */
  onChange: (moment: PickedMoment | null) => void;
  testID: string;
}

/** The moment for which something is cast. */
export function MomentFields({ shown, isNow, onChange, testID }: MomentFieldsProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(momentStyles);
  const { date, time } = shown;
  return (
    <View style={styles.moment}>
      <View style={styles.date}>
        <DateTimeField
          label={t.date}
          mode="date"
          value={dateOf(date)}
          display={date}
          onChange={(picked) => onChange({ ...shown, date: dateText(picked) })}
          testID={`${testID}-date`}
        />
      </View>
      <View style={[styles.time, lang === 'en' && styles.longLink]}>
        <DateTimeField
          label={t.time}
          mode="time"
          value={dateOfTime(time)}
          display={time}
          onChange={(picked) => onChange({ date, time: timeText(picked), isTimed: true })}
          quickLabel={isNow ? undefined : t.toNow}
          onQuick={() => onChange(null)}
          testID={`${testID}-time`}
        />
      </View>
    </View>
  );
}

const momentStyles = sheetOf((c) => ({
  moment: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  // As much as each needs: on most phones they stand side by side.
  date: { flexGrow: 1, flexBasis: Math.round(146 * c.fontScale) },
  time: { flexGrow: 1, flexBasis: Math.round(104 * c.fontScale) },
  longLink: { flexBasis: Math.round(124 * c.fontScale) },
}));
