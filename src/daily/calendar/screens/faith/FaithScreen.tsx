/*
 * Lists the days of one month that have a Buddhist or Taoist feast or are fast days of the chosen
 * kind. The shown month and the fasts-only switch are local state, while the kind is a setting: a
 * chip writes it with changeSettings, and it comes back as a prop. The filtered list feeds the
 * rows, the empty card and the choice of the row that gets the opening ref. Pressing a row opens
 * the calendar at its date.
 */
import { type Ref, useState } from 'react';
import { View } from 'react-native';
import { type DateText, monthNumber, monthOfNumber, parseDate } from '@/base/dates';
import { monthTitle } from '@/base/language/months';
import { shortDate } from '@/base/language/shortDate';
import { changeSettings } from '@/core/changeSettings';
import { ZHAI_KEYS, type ZhaiKey } from '@/core/fastDays';
import { openCalendarAt } from '@/core/navigation';
import { secondDateIn } from '@/daily/calendar/englishNames';
import { type FaithDay, faithMonth, ZHAI_KINDS } from '@/daily/calendar/festivals/faithDays';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { Chip } from '@/ui/controls/Chip';
import { Pressable } from '@/ui/controls/Pressable';
import { StepBar } from '@/ui/controls/StepBar';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useOpenedAt } from '@/ui/page/useOpenedAt';
import { useLang, useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useCurrent } from '@/ui/timing/useCurrent';

const TEXTS = {
  zh: {
    kind: '斋日按',
    onlyFasts: '只看斋日',
    noFasts: '这个月没有所选的斋日。',
    nothing: '这个月没有所选的斋日，也没有佛道纪念日。',
    fast: '斋',
    buddhist: '佛',
    taoist: '道',
    open: '在万年历里看 ›',
    taoistNote: '道教神诞取自通行的道历表；其中三元（上元、中元、下元）与五腊是道教最重要的节日。',
    sources:
      '日期来自农历历法库的佛历、道历表。各地寺观的习惯不尽相同，以当地为准。闰月不过这些节日。',
  },
  en: {
    kind: 'Fast days',
    onlyFasts: 'Fast days only',
    noFasts: 'None of the selected fast days fall in this month.',
    nothing: 'No selected fast days and no Buddhist or Taoist festivals this month.',
    fast: 'Fast',
    buddhist: 'Buddhist',
    taoist: 'Taoist',
    open: 'Open in calendar ›',
    taoistNote: 'The main Taoist festivals are the Three Primes and the Five La days.',
    sources:
      'Dates follow the usual Buddhist and Taoist calendars. Temples have customs of their own, and leap months don’t repeat these feasts.',
  },
};

interface FaithScreenProps {
  today: DateText;
  zhaiKind: ZhaiKey;
}

/** The Buddhist and Taoist feasts of a month, with the fast days that the user keeps. It opens at today. */
export function FaithScreen({ today, zhaiKind }: FaithScreenProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const thisMonth = parseDate(today);
  // The month is held as one running number, so a step over the year's end needs no special case:
  // December plus 1 is January of the next year once monthOfNumber has split it again.
  const [shown, setShown] = useCurrent(monthNumber(thisMonth.year, thisMonth.month));
  const { year, month } = monthOfNumber(shown);
  // Unlike zhaiKind this isn't saved, so it is off again when the screen is next mounted.
  const [onlyFasts, setOnlyFasts] = useState(false);
  // A fast day of the chosen kind stays in either case; a day with just feasts stays while the
  // switch is off. A feast that falls on such a fast day is therefore still listed under fasts
  // only.
  const days = faithMonth(year, month).days.filter(
    ({ zhai, buddhist, taoist }) =>
      zhai[zhaiKind] || (!onlyFasts && buddhist.length + taoist.length > 0),
  );
  // The refs go to the scroll view, to the view inside it and to the row of the day found below.
  const { scroll, page, row } = useOpenedAt();
  // The first listed day from today on, today included. This relies on order: the days must run
  // from early to late, and the dates must sort as text. In a past month nothing matches and no
  // row gets the ref; in a later month the first row does.
  const next = days.find(({ date }) => date >= today);
  return (
    <ScreenScroll ref={scroll}>
      <View ref={page}>
        <StepBar period="month" onStep={(by) => setShown(shown + by)}>
          {monthTitle(lang, year, month)}
        </StepBar>
        <Text style={[shared.label, { marginTop: 10 }]}>{t.kind}</Text>
        <View style={shared.chipRow}>
          {ZHAI_KEYS.map((key) => (
            <Chip
              key={key}
              title={ZHAI_KINDS[key][lang]}
              selected={key === zhaiKind}
              onPress={() => changeSettings({ zhaiKind: key })}
              testID={`zhai-${key}`}
            />
          ))}
        </View>
        <Text style={shared.fieldHint}>
          {ZHAI_KINDS[zhaiKind][lang === 'en' ? 'noteEn' : 'note']}
        </Text>
        <View style={shared.chipRow}>
          <Chip
            title={t.onlyFasts}
            selected={onlyFasts}
            onPress={() => setOnlyFasts(!onlyFasts)}
            testID="faith-only-fasts"
          />
        </View>
        {days.length > 0 && <InChinese what="The names of the feasts are" />}
        {days.length === 0 && <EmptyCard text={onlyFasts ? t.noFasts : t.nothing} />}
        {days.map((day) => (
          <DayRow
            key={day.date}
            day={day}
            isToday={day.date === today}
            isFast={day.zhai[zhaiKind]}
            onPress={() => openCalendarAt(day.date)}
            ref={day === next ? row : undefined}
          />
        ))}
      </View>
      <Text style={shared.footnote}>{t.taoistNote}</Text>
      <Text style={shared.footnote}>{t.sources}</Text>
    </ScreenScroll>
  );
}

interface DayRowProps {
  day: FaithDay;
  isToday: boolean;
  /**
   * Decided by the parent, since day.zhai holds a flag per kind and the row doesn't know the
   * chosen one.
   */
  isFast: boolean;
  onPress: () => void;
  /**
   * Passed on to the Pressable, so that the parent can reach this row's native view.
   */
  ref?: Ref<View>;
}

function DayRow({ day, isToday, isFast, onPress, ref }: DayRowProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(faithStyles);
  // Pairs of label and name let one loop draw both lists, Buddhist first. The label is also part
  // of the key, which keeps a name found in both lists apart. On a plain fast day the list is
  // empty and the row has just its head and link.
  const feasts = [
    ...day.buddhist.map((name) => [t.buddhist, name] as const),
    ...day.taoist.map((name) => [t.taoist, name] as const),
  ];
  return (
    <Pressable
      style={[styles.day, isToday && styles.today]}
      onPress={onPress}
      ref={ref}
      testID={`faith-${day.date}`}
    >
      <View style={styles.head}>
        <Text style={styles.date}>{shortDate(lang, day.date)}</Text>
        <Text style={styles.lunar}>{secondDateIn(lang, day.lunarText)}</Text>
        {isFast && <Text style={styles.fast}>{t.fast}</Text>}
      </View>
      {feasts.map(([faith, name]) => (
        <Text key={faith + name} style={styles.feast}>
          <Text style={styles.faith}>{faith}</Text>
          {` ${name}`}
        </Text>
      ))}
      <Text style={styles.link}>{t.open}</Text>
    </Pressable>
  );
}

/**
 * The today style holds a border color alone and must follow day in the style array to replace its
 * color.
 */
const faithStyles = sheetOf((c) => ({
  day: {
    gap: 4,
    marginBottom: 8,
    padding: 14,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  today: { borderColor: c.brand },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  date: { fontSize: 16, fontWeight: '900', color: c.ink },
  lunar: { flex: 1, fontSize: 13, color: c.muted },
  fast: {
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: c.track,
    fontSize: 12,
    fontWeight: '900',
    color: c.brand,
  },
  feast: { fontSize: 14, lineHeight: 22, color: c.inkSoft },
  faith: { fontWeight: '900', color: c.brandSoft },
  link: { alignSelf: 'flex-end', fontSize: 12, fontWeight: '700', color: c.brand },
}));
