/*
 * Shows the animal and the star sign of a date, followed by two sections to look others up. The
 * date yields both signs and the lunar year, and that year also steers which years are listed for
 * an animal. An animal or sign in the page's address is preselected, and its section is marked as
 * the place to start. Names stay Chinese in state and comparisons and are translated when shown.
 * Near a change of signs, a note says how the Sun's position differs from the usual dates.
 */
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { monthDay } from '@/base/language/shortDate';
import type { Page } from '@/core/screen';
import { nameIn } from '@/daily/calendar/englishNames';
import { signChangeText } from '@/daily/calendar/signChangeText';
import {
  ANIMALS,
  CONSTELLATIONS,
  type SignChange,
  signChangeOn,
  yearsOfAnimal,
  zodiacOf,
} from '@/daily/calendar/zodiac';
import { Cells } from '@/ui/cards/Cells';
import { Table } from '@/ui/cards/Table';
import { ChoiceGrid } from '@/ui/forms/ChoiceGrid';
import { DateField } from '@/ui/forms/dates/DateField';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { StartHere } from '@/ui/page/StartHere';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useCurrent } from '@/ui/timing/useCurrent';

/**
 * Both languages have the same functions, so signNote can pick one by lang. Signs come in by their
 * bare Chinese names: the Chinese texts add the words around them, the English ones look the name
 * up first.
 */
const TEXTS = {
  zh: {
    pick: '查询日期',
    animal: '生肖',
    constellation: '星座',
    // Explains why the animal may seem a year off: 15 January 2000 still lies in lunar 1999, the
    // year of the Rabbit.
    lunarNote: (year: number, ganZhi: string) =>
      `按农历年算：该日属农历 ${year} 年（${ganZhi}），公历一月出生的人常常还属上一个生肖。`,
    signByHour: (change: string) =>
      `${change}（北京时间）。星座按通常的日期写；这一天出生的人，要看出生时刻。`,
    // For a day near the change but not on it, when one sign holds from morning to night although
    // the usual dates may name the other.
    signAllDay: (change: string, sign: string) =>
      `${change}（北京时间），所以这一天整天都在${sign}座。上面的星座按通常的日期写。`,
    animals: '十二生肖',
    years: (animal: string) => `属${animal}的年份`,
    constellations: '星座日期',
    disclaimer: '历法数据基于天文历算与公开历表，供日常查阅参考。',
  },
  en: {
    pick: 'Date',
    animal: 'Animal sign',
    constellation: 'Star sign',
    lunarNote: (year: number, ganZhi: string) =>
      `Animal signs follow the lunar year, and this date falls in lunar ${year} (${ganZhi}). People born in January often still have the sign before.`,
    signByHour: (change: string) =>
      `${change}, Beijing time. The sign above is that of the usual dates; for a birth on this day, the time decides.`,
    signAllDay: (change: string, sign: string) =>
      `${change}, Beijing time, so it is in ${nameIn('en', sign)} all day. The sign above is that of the usual dates.`,
    animals: 'Twelve animals',
    years: (animal: string) => `Years of the ${nameIn('en', animal)}`,
    constellations: 'Star sign dates',
    disclaimer: 'Dates follow astronomical calculation and published tables, for everyday use.',
  },
};

interface ZodiacScreenProps {
  today: DateText;
  /** Opened at an animal or a sun sign that the user looks up, by its Chinese name. */
  page: Page<{ animal?: string; sign?: string }>;
}

/** The animal and the sun sign of a date, with the tables to look others up. */
export function ZodiacScreen({ today, page: { at } }: ZodiacScreenProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(zodiacStyles);
  const { styles: shared } = useTheme();
  // The date field changes this, and both signs, the notes and the years below are worked out from
  // it.
  const [date, setDate] = useCurrent(today);
  // Null means that the section follows the animal of the date. Once one is chosen, here or by the
  // address, it stays when the date changes.
  const [chosen, setChosen] = useState(at.animal ?? null);
  // Shared by both StartHere sections, so that the one named in the address can move the page to
  // itself.
  const scroll = useRef<ScrollView>(null);
  // lunarYear can be the year before that of the date, as the lunar year begins in January or
  // February. It is also the year around which yearsOfAnimal is asked for the chosen animal.
  const { animal, branch, constellation, lunarYear, ganZhiYear } = zodiacOf(date);
  // Empty on most days, and the note is then left out.
  const change = signChangeOn(date);
  // The grid and the list of years use this one, while the result at the top keeps the animal of
  // the date.
  const shown = chosen ?? animal;
  // The table finds its marked row by the name as shown, so the rows and the mark must both pass
  // through here. The grid instead gets the Chinese names as values and this function for display.
  const nameOf = (sign: string) => nameIn(lang, sign);
  return (
    <ScreenScroll ref={scroll} testID="screen-zodiac">
      <DateField label={t.pick} date={date} onChange={setDate} testID="zodiac-date" />
      <Cells style={styles.result} testID="zodiac-result">
        <Sign label={t.animal} sign={nameOf(animal)} note={branch} />
        <Sign label={t.constellation} sign={nameOf(constellation)} note={monthDay(lang, date)} />
      </Cells>
      <Text style={shared.footnote}>{t.lunarNote(lunarYear, ganZhiYear)}</Text>
      {change && <Text style={shared.footnote}>{signNote(date, change, lang)}</Text>}

      <StartHere scroll={scroll} when={at.animal !== undefined}>
        <SectionTitle>{t.animals}</SectionTitle>
        <ChoiceGrid
          label={t.animals}
          options={ANIMALS}
          nameOf={nameOf}
          value={shown}
          onChange={setChosen}
          testID="animal"
        />
        <Text style={styles.yearsTitle}>{t.years(shown)}</Text>
        <View style={styles.years}>
          <Words words={yearsOfAnimal(shown, lunarYear).map(String)} style={styles.year} />
        </View>
      </StartHere>

      <StartHere scroll={scroll} when={at.sign !== undefined}>
        <SectionTitle>{t.constellations}</SectionTitle>
        <Table
          rows={CONSTELLATIONS.map(({ name, from, to }) => [
            nameOf(name),
            `${monthDay(lang, from)} – ${monthDay(lang, to)}`,
          ])}
          marked={nameOf(at.sign ?? constellation)}
        />
      </StartHere>
      <Text style={shared.footnote}>{t.disclaimer}</Text>
    </ScreenScroll>
  );
}

/** What the usual dates don't tell of a day: the Sun changes signs then, or is still in the one before. */
function signNote(date: DateText, change: SignChange, lang: Lang): string {
  // Read straight from TEXTS, since this is a plain function and can't use a hook.
  const t = TEXTS[lang];
  const text = signChangeText(change, lang);
  // On the day itself both signs occur, so the text names no single one and points to the time of
  // birth.
  if (date === change.date) return t.signByHour(text);
  // Before the change the Sun is in the sign it leaves, after it in the one it enters. With a
  // change on the 20th, the 19th gives change.from and the 21st change.to. Dates compare as text
  // in calendar order.
  return t.signAllDay(text, date < change.date ? change.from : change.to);
}

/**
 * Takes texts that are ready to show, so the caller translates the sign and chooses the note: the
 * branch for the animal, the day for the star sign.
 */
function Sign({ label, sign, note }: { label: string; sign: string; note: string }) {
  const styles = useStyles(zodiacStyles);
  return (
    <View style={styles.half}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.sign}>{sign}</Text>
      <Text style={styles.note}>{note}</Text>
    </View>
  );
}

/**
 * The sign has its text centred besides its column, because a long English name at this size may
 * run over two lines.
 */
const zodiacStyles = sheetOf((c) => ({
  result: {
    gap: 18,
    marginTop: 6,
    padding: 18,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  half: { alignItems: 'center', gap: 2 },
  label: { fontSize: 12, fontWeight: '800', color: c.muted },
  sign: { textAlign: 'center', fontSize: 34, fontWeight: '900', color: c.brand },
  note: { fontSize: 14, color: c.muted },
  yearsTitle: { marginTop: 16, fontSize: 14, fontWeight: '800', color: c.inkSoft },
  years: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 4 },
  // Four in a row on a phone.
  year: { width: 80, fontSize: 15, lineHeight: 26, fontVariant: ['tabular-nums'], color: c.muted },
}));
