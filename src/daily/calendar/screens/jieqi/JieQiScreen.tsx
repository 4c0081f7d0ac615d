/*
 * Shows the solar terms of one year in a table, with a bar to step through the years. The next
 * term, worked out from today, decides which year the page opens at, and its row is marked while
 * that year is on display. The refs from useOpenedAt join the scroll view, its content and the
 * marked row.
 */
import { View } from 'react-native';
import { type DateText, parseDate } from '@/base/dates';
import { nameIn } from '@/daily/calendar/englishNames';
import { type JieQiEntry, jieQiTable } from '@/daily/calendar/lunarLibrary';
import { Table } from '@/ui/cards/Table';
import { StepBar } from '@/ui/controls/StepBar';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useOpenedAt } from '@/ui/page/useOpenedAt';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { useCurrent } from '@/ui/timing/useCurrent';

const TEXTS = {
  zh: {
    year: (year: number) => `${year} 年`,
    // Also finds the marked row, so rows and mark must both be built with it.
    term: (name: string) => name,
    note: '节气时刻按东八区（北京时间）给出，来自天文历算，非平均分配。',
  },
  en: {
    year: (year: number) => `${year}`,
    term: (name: string) => `${nameIn('en', name)} ${name}`,
    note: 'Times are Beijing time (UTC+8). They follow the sun, so the terms aren’t equally long.',
  },
};

/** The 24 solar terms of a year. It opens at the next one, which stands out. */
export function JieQiScreen({ today }: { today: DateText }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const next = nextTerm(today);
  const [year, setYear] = useCurrent(yearOf(next.date));
  // Dates compare as text in calendar order. The count of rows before today is therefore the whole
  // table for a past year and 0 for a later one.
  const terms = jieQiTable(year);
  const { scroll, page, row } = useOpenedAt();
  return (
    <ScreenScroll ref={scroll}>
      <View ref={page}>
        <StepBar period="year" onStep={(by) => setYear(year + by)}>
          {t.year(year)}
        </StepBar>
        <Table
          rows={terms.map(({ name, date, time }) => [t.term(name), `${date} ${time}`])}
          marked={year === yearOf(next.date) ? t.term(next.name) : undefined}
          markedRef={row}
          past={terms.filter(({ date }) => date < today).length}
        />
      </View>
      <Text style={shared.footnote}>{t.note}</Text>
    </ScreenScroll>
  );
}

/** The term of today or the first one after it; at the end of December that is next year's. */
function nextTerm(today: DateText): JieQiEntry {
  // Next year's table is joined on because this year's runs out before December does: on 28
  // December the search goes on to the first term of January.
  const terms = [0, 1].flatMap((years) => jieQiTable(yearOf(today) + years));
  // A term of today still counts. The cast holds because next year's dates all lie after today, so
  // find has a match.
  return terms.find(({ date }) => date >= today) as JieQiEntry;
}

const yearOf = (date: DateText) => parseDate(date).year;
