import { shichenTable } from '@/daily/calendar/hours/shichen';
import { chinaDstWindows } from '@/daily/calendar/hours/solarTime';
import { Table } from '@/ui/cards/Table';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';

const TEXTS = {
  zh: {
    shichen: '十二时辰',
    shichenNote: '一个时辰等于两个钟点，子时跨越午夜（23:00–00:59）。',
    zi: '晚子时的两种口径',
    ziBody:
      '23:00–23:59 属于当天还是次日，传统上有两种口径：一种以 23:00 换日，一种以 00:00 换日。两种都有典籍依据，本 App 在时辰显示上采用 23:00 起算子时的通行做法，并在此说明差异。',
    dst: '中国夏令时（1986–1991）',
    dstBody: '这六年中国实行过夏令时，钟表比标准时快 1 小时。换算真太阳时时会自动扣除。',
    leap: '农历闰月',
    leapBody:
      '农历每 2–3 年会多出一个月，称为闰月，写作「闰六月」。同一个农历生日在有闰月的年份可能出现两次，本 App 按你选择的口径推算。',
  },
  en: {
    shichen: 'The twelve shichen',
    shichenNote: 'One shichen is two clock hours; the zi hour straddles midnight (23:00–00:59).',
    zi: 'Two conventions for the late zi hour',
    ziBody:
      'Whether 23:00–23:59 belongs to the current day or the next has two traditional readings: one rolls the day at 23:00, the other at 00:00. Both have classical support. This app labels the shichen from 23:00, and notes the difference here.',
    dst: 'China daylight saving (1986–1991)',
    dstBody:
      'For six years clocks in China ran an hour ahead of standard time. True solar time conversion deducts it automatically.',
    leap: 'Lunar leap months',
    leapBody:
      'Every two or three years the lunar calendar repeats a month, written 闰六月. A lunar birthday can therefore occur twice in such a year; the app follows the convention you choose.',
  },
};

/** How this calendar counts hours and months, to be read up. */
export function ReferenceScreen() {
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  return (
    <ScreenScroll>
      <SectionTitle first>{t.shichen}</SectionTitle>
      <Table rows={shichenTable().map(({ branch, range }) => [branch, range])} />
      <Text style={styles.footnote}>{t.shichenNote}</Text>
      <SectionTitle>{t.zi}</SectionTitle>
      <Text style={styles.paragraph}>{t.ziBody}</Text>
      <SectionTitle>{t.dst}</SectionTitle>
      <Table
        rows={chinaDstWindows().map(({ year, start, end }) => [
          `${year}`,
          `${start.slice(5)} → ${end.slice(5)}`,
        ])}
      />
      <Text style={styles.footnote}>{t.dstBody}</Text>
      <SectionTitle>{t.leap}</SectionTitle>
      <Text style={styles.paragraph}>{t.leapBody}</Text>
    </ScreenScroll>
  );
}
