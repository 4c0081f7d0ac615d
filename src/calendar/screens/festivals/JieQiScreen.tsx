/*
 * Lists the solar terms of one year with their dates and times, and lets the user step from year
 * to year. The shown year is the only state, and the table is made from it at each drawing. Past
 * terms are faint, and today's date decides which they are.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { jieQiTable } from '@/calendar/lunarLibrary';
import type { DateText } from '@/dates';
import { ScreenScroll } from '@/ui/ScreenScroll';
import { useA11y } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import { StepBar } from '../StepBar';

const TEXTS = {
  zh: {
    year: (year: number) => `${year} 年`,
    note: '节气时刻按东八区（北京时间）给出，来自天文历算，非平均分配。',
  },
  en: {
    year: (year: number) => `${year}`,
    note: 'Times are Beijing time (UTC+8), from astronomical calculation rather than even division.',
  },
};

/** The 24 solar terms of a year; in the current one the next term stands out. */
export function JieQiScreen({ lang, palette, today }: ScreenProps & { today: DateText }) {
  const t = TEXTS[lang];
  const a11y = useA11y();
  const styles = termStyles(palette);
  const { styles: shared } = useTheme();
  // A date's text begins with its year: 2025-06-10 gives 2025.
  const thisYear = Number(today.slice(0, 4));
  const [year, setYear] = useState(thisYear);
  const terms = jieQiTable(year);
  // Dates are compared as text, which agrees with their order in time because year, month and day
  // stand in that order with padding. The first match is taken, so the table must run forward in
  // time. A term that falls on today still counts as next. In another year, or after the year's
  // last term, next is undefined and no row stands out.
  const next = year === thisYear ? terms.find(({ date }) => date >= today) : undefined;
  return (
    <ScreenScroll>
      <StepBar
        title={t.year(year)}
        previous={a11y('上一年', 'Previous year')}
        next={a11y('下一年', 'Next year')}
        onStep={(by) => setYear(year + by)}
      />
      {terms.map((term) => {
        // Strictly before, so today's term isn't faint and next at once.
        const isPast = term.date < today;
        return (
          <View key={term.name} style={[styles.row, term === next && styles.next]}>
            <Text style={[styles.name, isPast && styles.past]}>{term.name}</Text>
            <Text style={[styles.date, isPast && styles.past]}>{`${term.date} ${term.time}`}</Text>
          </View>
        );
      })}
      <Text style={shared.footnote}>{t.note}</Text>
    </ScreenScroll>
  );
}

const termStyles = sheetOf((c) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 6,
    paddingHorizontal: 14,
    paddingVertical: 11,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.track,
    backgroundColor: c.card,
  },
  next: { borderColor: c.goldSoft, backgroundColor: c.cardAlt },
  name: { fontSize: 15, fontWeight: '900', color: c.ink },
  date: { fontSize: 14, fontVariant: ['tabular-nums'], color: c.muted },
  past: { color: c.faint },
}));
