/*
 * Shows one year's solar terms with their times and lets the user step from year to year. The
 * chosen year is local state, and the table is computed from it on every render, while today's
 * date decides which rows count as past and which one is marked.
 */
import { useState } from 'react';
import { jieQiTable } from '@/calendar/lunarLibrary';
import type { DateText } from '@/dates';
import { ScreenScroll } from '@/ui/ScreenScroll';
import { StepBar } from '@/ui/StepBar';
import { Table } from '@/ui/Table';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';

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
export function JieQiScreen({ lang, today }: ScreenProps & { today: DateText }) {
  const t = TEXTS[lang];
  const { styles } = useTheme();
  const thisYear = Number(today.slice(0, 4));
  const [year, setYear] = useState(thisYear);
  const terms = jieQiTable(year);
  // Zero-padded dates compare correctly as text. A term that falls today is still the next one and
  // not yet past; after the year's last term, in late December, nothing is marked.
  const next = year === thisYear ? terms.find(({ date }) => date >= today) : undefined;
  return (
    <ScreenScroll>
      <StepBar lang={lang} period="year" onStep={(by) => setYear(year + by)}>
        {t.year(year)}
      </StepBar>
      <Table
        rows={terms.map(({ name, date, time }) => [name, `${date} ${time}`])}
        marked={next?.name}
        past={terms.filter(({ date }) => date < today).length}
      />
      <Text style={styles.footnote}>{t.note}</Text>
    </ScreenScroll>
  );
}
