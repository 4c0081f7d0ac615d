/*
 * Shows one birthday or anniversary: its next date, the days since it began and, for a birthday,
 * the profile with the tools and readings that start from it. The screen finds the record by the
 * page's id, works out the next date and the profile once, and hands both down. The cards turn
 * them into text, while two plain functions make the rows of the profile and the hints below it. A
 * record without a profile gets the cards and a footnote. Changes are left to the form and to
 * `toggleSelf`, both of which are given just the id.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type DateText, weekdayOf } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { longWeekday } from '@/base/language/weekday';
import type { Page } from '@/core/screen';
import type { Settings } from '@/core/settings';
import { toggleSelf } from '@/daily/birthdays/actions/saving';
import { type Anniversary, isCalledBirthday, ownBirthday } from '@/daily/birthdays/anniversary';
import { ASSUMED_TEXTS } from '@/daily/birthdays/birth/assumed';
import { type BirthdayProfile, birthProfileOf } from '@/daily/birthdays/birth/profile';
import { countText } from '@/daily/birthdays/countText';
import { countUp } from '@/daily/birthdays/countUp';
import { type AnniversaryWithNext, withNextDates } from '@/daily/birthdays/nextAnniversary';
import { lunarDateOfYearIn, nameIn } from '@/daily/calendar/englishNames';
import { clockShiftText } from '@/daily/calendar/hours/clockShiftTexts';
import { signChangeText } from '@/daily/calendar/signChangeText';
import { reminderState } from '@/daily/reminders/actions/reminderState';
import { ReminderHint } from '@/daily/reminders/screens/ReminderHint';
import { DetailRow } from '@/ui/cards/DetailRow';
import { Button } from '@/ui/controls/Button';
import { useCityName } from '@/ui/forms/cities/useCityName';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { ANNIVERSARY_TEXTS, dateNote } from '../anniversaryTexts';
import { editAnniversary } from '../form/openForm';
import { NextDate } from '../NextDate';
import { BirthReadings, BirthTools } from './BirthHub';
import { TEXTS } from './birthDetailTexts';

interface BirthDetailScreenProps {
  anniversaries: readonly Anniversary[];
  /**
   * Goes through reminderState before it counts; the raw value is only passed on to ReminderHint.
   */
  remindersOn: boolean;
  today: DateText;
  /**
   * Serves twice: `selfId` tells which birthday is the user's own, and the whole goes to the tools
   * and readings as `home`.
   */
  settings: Settings;
  page: Page<{ id: string }>;
}

/** All that is known of one birthday or anniversary. */
export function BirthDetailScreen({
  anniversaries,
  remindersOn,
  today,
  settings,
  page,
}: BirthDetailScreenProps) {
  const styles = useStyles(detailStyles);
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // Whether reminders really come, as opposed to `remindersOn`, which is only what was passed in.
  // A record can ask for a reminder while this is false; NextCard then shows the hint instead of
  // the days ahead.
  const reminds = reminderState(remindersOn) === 'on';
  const { id } = page.at;
  // Until one of the birthdays is the user's own, the button for that is at the top; a tap doesn't move it.
  const [asksForSelf] = useState(!ownBirthday(anniversaries, settings.selfId));
  // Finds nothing once the record has been deleted while its page is still open.
  const record = anniversaries.find((each) => each.id === id);
  // withNextDates takes a list, so the record goes in as a list of one. Without a record the list
  // is empty, `item` is undefined and the text for a deleted record is shown.
  const [item] = withNextDates(record ? [record] : [], today);
  if (!item) {
    return (
      <ScreenScroll>
        <Text style={shared.sheetEmpty}>{t.gone}</Text>
      </ScreenScroll>
    );
  }
  const profile = birthProfileOf(item, today, settings);
  const isSelf = id === settings.selfId;
  // A birthday without a profile is treated like an anniversary from here on. The JSX below tests
  // `profile` once more, since the type checker doesn't narrow it through this flag.
  const isBirthday = item.kind === 'birthday' && Boolean(profile);
  // Decides the label of the edit button only. A birthday with a date but no hour is incomplete
  // and asks to be filled in; an anniversary has nothing to fill in and counts as complete.
  const isComplete = !isBirthday || Boolean(profile?.solarDate && profile.hour);
  // What the tools and the readings have in common; the profile is added where it is known to
  // exist.
  const birth = { record: item, anniversaries, today, home: settings };
  // One element for two places: `asksForSelf` puts it either at the top or among the actions, so
  // it is never there twice. For anything but a birthday it is false, which renders nothing.
  const selfButton = isBirthday && (
    <Button
      title={isSelf ? t.isSelf : t.setSelf}
      kind="ghost"
      icon={isSelf ? 'person' : 'person-outline'}
      onPress={() => toggleSelf(id)}
      style={asksForSelf && styles.first}
      testID="detail-self"
    />
  );
  return (
    <ScreenScroll>
      {asksForSelf && selfButton}
      <NextCard item={item} reminds={reminds} remindersOn={remindersOn} />
      <CountCard item={item} reminds={reminds} today={today} />
      {isBirthday && profile ? (
        <>
          <BirthTools {...birth} profile={profile} />
          <Profile item={item} profile={profile} />
          <BirthReadings {...birth} profile={profile} />
        </>
      ) : (
        <Text style={shared.footnote}>{t.anniversaryOnly}</Text>
      )}
      <View style={styles.actions}>
        {!asksForSelf && selfButton}
        <Button
          title={isComplete ? t.edit : t.fill}
          kind="ghost"
          icon="create-outline"
          onPress={() => editAnniversary(id)}
          testID="detail-edit"
        />
      </View>
    </ScreenScroll>
  );
}

interface CardProps {
  item: AnniversaryWithNext;
  /** Whether any reminders come at all. */
  reminds: boolean;
}

/**
 * Shows the next date, the days left and the state of the reminder. The hint appears only if this
 * record wants a reminder and none would come; a record with its own reminder off says so,
 * whatever the general setting.
 */
function NextCard({ item, reminds, remindersOn }: CardProps & { remindersOn: boolean }) {
  const lang = useLang();
  const t = useTexts(ANNIVERSARY_TEXTS);
  const styles = useStyles(detailStyles);
  const { next, calendar, remind, remindDaysBefore } = item;
  const isBirthday = isCalledBirthday(item);
  const note = dateNote(item, lang);
  // A lunar birthday is counted as such, because the age beside it goes by the Gregorian calendar.
  const isLunarBirthday = isBirthday && calendar === 'lunar';
  // May be empty, and the separator is then left out together with it.
  const count = countText(item, lang);
  return (
    <View style={styles.card} testID="detail-next">
      <Text style={styles.label}>{isBirthday ? TEXTS[lang].nextBirthday : TEXTS[lang].next}</Text>
      <NextDate item={item} style={styles.date} />
      <Text style={styles.left}>
        {t.daysLeft(next.daysLeft)}
        {count && ` · ${isLunarBirthday ? TEXTS[lang].lunarBirthday(count) : count}`}
      </Text>
      {note && <Text style={styles.note}>{note}</Text>}
      {remind && !reminds ? (
        <ReminderHint remindersOn={remindersOn} style={styles.hint} />
      ) : (
        <Text style={styles.note}>
          {remind ? TEXTS[lang].remindOn(remindDaysBefore) : TEXTS[lang].remindOff}
        </Text>
      )}
    </View>
  );
}

/** The days since it began. */
function CountCard({ item, reminds, today }: CardProps & { today: DateText }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(detailStyles);
  // Not every record has such a count; without one the whole card is dropped.
  const count = countUp(item, today);
  if (!count) return null;
  // `dayN` is null as long as the count hasn't begun, and only `startsIn` is shown then.
  // Afterwards the card tells the day, the origin and the next milestone. The promise of a
  // reminder needs three things: the record's reminder, its milestones, and reminders that really
  // come.
  const { origin, dayN, startsIn, next } = count;
  return (
    <View style={styles.card} testID="detail-count">
      {dayN === null ? (
        <Text style={styles.left}>{t.countStarts(startsIn)}</Text>
      ) : (
        <>
          <Text style={[styles.left, styles.count]}>{ANNIVERSARY_TEXTS[lang].countDay(dayN)}</Text>
          <Text style={styles.note}>{t.countFrom(origin)}</Text>
          <Text style={styles.note}>
            {t.countNext(next)}
            {item.remind && item.milestones && reminds && t.willRemind}
          </Text>
        </>
      )}
    </View>
  );
}

interface ProfileProps {
  item: AnniversaryWithNext;
  profile: BirthdayProfile;
}

function Profile({ item, profile }: ProfileProps) {
  const lang = useLang();
  const cityName = useCityName();
  const { styles: shared } = useTheme();
  // Can be empty, in which case the card is left out but the heading and the hints remain.
  const rows = profileRows(profile, lang);
  return (
    <>
      <SectionTitle>{TEXTS[lang].profile}</SectionTitle>
      {rows.length > 0 && (
        <View style={[shared.card, { paddingVertical: 7 }]} testID="detail-profile">
          {rows.map(([label, value], index) => (
            <DetailRow key={label} label={label} value={value} first={index === 0} />
          ))}
        </View>
      )}
      {profileHints(item, profile, lang, cityName).map((hint) => (
        <Text key={hint} style={shared.footnote}>
          {hint}
        </Text>
      ))}
    </>
  );
}

/** The label and value of everything that is known. */
function profileRows(profile: BirthdayProfile, lang: Lang): [string, string][] {
  // Lists all rows in the order they are shown, each with a value that is falsy if something it
  // needs is unknown; the filter at the end drops those. The labels serve as React keys, so no two
  // may read the same within a language.
  const t = TEXTS[lang];
  const { solarDate, lunar, bornOn, animal, ganZhiYear, constellation } = profile;
  const { yearPillar, dayPillar, age, benMing, hour } = profile;
  const weekday = solarDate && longWeekday(lang, weekdayOf(solarDate));
  // Needs the hour of birth, and even with one it can be missing.
  const sun = hour?.trueSolar;
  // The day of birth is one line of several parts: the weekday, then the solar term, then the
  // festivals. A missing term becomes an empty list that `flat` removes, so a day with one
  // festival and no term has two parts and one separator.
  const rows: [string, string | null | undefined][] = [
    [t.solarBirth, solarDate],
    [t.lunarBirth, lunar && lunarDateOfYearIn(lang, lunar)],
    [
      t.bornOn,
      bornOn &&
        [
          weekday,
          ...[bornOn.jieQi ?? [], bornOn.festivals].flat().map((name) => nameIn(lang, name)),
        ].join(' · '),
    ],
    [t.animal, animal && ganZhiYear && t.animalText(animal, ganZhiYear)],
    [t.constellation, constellation && t.constellationText(constellation)],
    [t.yearPillar, yearPillar],
    [t.dayPillar, dayPillar],
    // A child that is still expected has none.
    [t.age, age && age.actual >= 0 ? t.ageText(age) : null],
    [t.benMing, benMing && animal && t.benMingText(benMing, animal)],
    [t.shichen, hour && `${hour.time} · ${t.shichenText(hour.shichen)}`],
    [t.trueSolar, sun && `${t.trueSolarText(sun)} · ${t.shichenText(sun.shichen)}`],
  ];
  // The type guard tells the compiler that the values left are strings.
  return rows.filter((row): row is [string, string] => Boolean(row[1]));
}

/** What the profile rests on, and what is missing in it. */
function profileHints(
  { startYear }: AnniversaryWithNext,
  { solarDate, hour, animal, ganZhiYear, yearPillar, signChange }: BirthdayProfile,
  lang: Lang,
  cityName: (name: string) => string,
): string[] {
  // The hints appear in the order they are pushed, and each serves as its own React key, so none
  // may be pushed twice.
  const t = TEXTS[lang];
  const hints: string[] = [];
  // The animal goes by the lunar year, the pillar by the Start of Spring. Someone born between an
  // early lunar new year and the Start of Spring can have 庚午 as lunar year but still 己巳 as year
  // pillar. Only when the two differ is there anything to explain.
  if (animal && yearPillar && ganZhiYear !== yearPillar) hints.push(t.twoYears(animal, yearPillar));
  if (signChange) {
    const change = signChangeText(signChange, lang);
    // With an hour the sign is settled by the moment of birth; without one the text says that noon
    // was assumed.
    hints.push(hour ? t.signByHour(change) : t.signByDate(change));
  }
  const sun = hour?.trueSolar;
  // Everything in here concerns the corrected time, so it is skipped if the hour is unknown or
  // there is no solar time for it.
  if (sun) {
    const place = cityName(sun.placeName ?? '');
    // Tells a birthplace that was recorded from one that was merely assumed.
    hints.push(sun.placeFromRecord ? t.ownPlace(place) : ASSUMED_TEXTS[lang].place(place));
    const shift = clockShiftText(sun.clockShift, lang);
    if (shift) hints.push(shift);
    // The sun's double-hour comes first, the clock's second; both have the same type, so the
    // compiler wouldn't notice a swap.
    if (sun.shiftsShichen) hints.push(t.shifts(sun.shichen, hour.shichen));
    // Looks at the solar time, not at the clock. A birth at 22:50 with a correction of +15 minutes
    // falls at 23:05 and gets the hint; one at 23:05 with −15 falls at 22:50 and doesn't.
    if (sun.time.startsWith('23')) hints.push(t.lateHour);
  }
  // Only the first gap is named. No Gregorian date despite a year means that the year lacks the
  // recorded day; without a year, it is the year that is missing. The hour is asked for once the
  // date stands.
  if (!solarDate) hints.push(startYear ? t.noSuchDay : t.noYear);
  else if (!hour) hints.push(t.noHour);
  return hints;
}

/**
 * `first` keeps the button at the top apart from the card below it; among the actions, the gap of
 * the container does that.
 */
const detailStyles = sheetOf((c) => ({
  card: {
    marginBottom: 12,
    padding: 18,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  label: { fontSize: 13, fontWeight: '800', color: c.muted },
  date: { marginTop: 2, fontSize: 24, fontWeight: '900', color: c.ink },
  left: { marginTop: 2, fontSize: 17, fontWeight: '800', color: c.brand },
  count: { textTransform: 'capitalize' },
  note: { marginTop: 4, fontSize: 13, lineHeight: 19, color: c.muted },
  hint: { marginTop: 0, marginBottom: -12 },
  first: { marginBottom: 12 },
  actions: { gap: 12, marginTop: 24 },
}));
