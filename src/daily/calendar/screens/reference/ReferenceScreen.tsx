/*
 * Lays out a page to read, on the double-hours, the start of the day, the years of daylight saving
 * and the leap months. The rows for double-hours and clock changes come from the calendar's own
 * hour tables, while the explanations are fixed texts in both languages. The page takes no props
 * and keeps no state, so nothing on it depends on today's date or the user's place.
 */
import type { Lang } from '@/base/language/lang';
import { monthDay } from '@/base/language/shortDate';
import { shichenTable } from '@/daily/calendar/hours/shichen';
import { chinaDstWindows } from '@/daily/calendar/hours/standardTime';
import { Table } from '@/ui/cards/Table';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';

/**
 * The notes repeat facts that belong to the tables and calculations of the calendar, such as 子
 * beginning at 23:00 or summer time starting on 17 April in 1988. When those change, both
 * languages here must follow.
 */
const TEXTS = {
  zh: {
    shichen: '十二时辰',
    shichenNote: '一个时辰等于两个钟点，子时跨越午夜（23:00–00:59）。',
    zi: '晚子时的两种口径',
    ziBody:
      '23:00–23:59 属于当天还是次日，传统上有两种口径：一种以 23:00 换日，一种以 00:00 换日。两种都有典籍依据，本 App 在时辰显示上采用 23:00 起算子时的通行做法，并在此说明差异。',
    dst: '中国夏令时（1986–1991）',
    dstBody:
      '这六年中国实行过夏令时，钟表比标准时快 1 小时（1988 年从 4 月 17 日起，不少旧表误作 10 日）。换算真太阳时时会自动扣除。',
    leap: '农历闰月',
    leapBody:
      '农历每 2–3 年会多出一个月，称为闰月，写作「闰六月」。同一个农历生日在有闰月的年份可能出现两次，本 App 按你选择的口径推算。',
  },
  en: {
    shichen: 'The twelve double-hours',
    shichenNote:
      'One of them, a shichen, is two hours of the clock. The first, 子 (zi), goes across midnight, from 23:00 to 00:59.',
    zi: 'When does the day begin?',
    ziBody:
      'By one tradition the hour from 23:00 still belongs to the day, by the other to the next one. Old books support both. Lanshu begins the double-hour 子 at 23:00, as most do.',
    dst: 'China daylight saving (1986–1991)',
    dstBody:
      'In the summers of these six years clocks in China ran an hour ahead; many printed tables wrongly begin that of 1988 on 10 April. True solar time allows for it.',
    leap: 'Lunar leap months',
    leapBody:
      'Every two or three years the lunar calendar repeats a month. The second one is a leap month, such as 闰六月, leap month 6. A lunar birthday can come twice in such a year; Lanshu goes by the month that you entered.',
  },
};

/** How this calendar counts hours and months, to be read up. */
export function ReferenceScreen() {
  // Needed besides the texts because momentIn writes the dates of the table in the language of the
  // app.
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <ScreenScroll>
      <SectionTitle first>{t.shichen}</SectionTitle>
      <Table rows={shichenTable().map(({ branch, range }) => [branch, range])} />
      <Text style={shared.footnote}>{t.shichenNote}</Text>
      <SectionTitle>{t.zi}</SectionTitle>
      <Text style={shared.paragraph}>{t.ziBody}</Text>
      <SectionTitle>{t.dst}</SectionTitle>
      <Table
        rows={chinaDstWindows().map(({ year, start, end }) => [
          `${year}`,
          `${momentIn(lang, start)} → ${momentIn(lang, end)}`,
        ])}
      />
      <Text style={shared.footnote}>{t.dstBody}</Text>
      <SectionTitle>{t.leap}</SectionTitle>
      <Text style={shared.paragraph}>{t.leapBody}</Text>
    </ScreenScroll>
  );
}

/** "05-04 02:00" or "May 4 02:00" */
function momentIn(lang: Lang, moment: string): string {
  // Expects the date and the clock time with one space between them, as "05-04 02:00" has. The
  // empty default serves the type of date, since split gives at least one piece for any text.
  const [date = '', time] = moment.split(' ');
  // The year is left out here, as it already stands in the first column of the row. The clock time
  // is passed on as it came.
  return `${monthDay(lang, date)} ${time}`;
}
