import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { type DateText, daysBetween } from '@/base/dates';
import { longWeekday } from '@/base/language/weekday';
import type { Page } from '@/core/screen';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { solarBirthOf } from '@/daily/birthdays/birth/birth';
import { lunarDateIn, nameIn } from '@/daily/calendar/calendarNames';
import { ANIMALS, zodiacOf } from '@/daily/calendar/zodiac';
import { Chip } from '@/ui/controls/Chip';
import { Pressable } from '@/ui/controls/Pressable';
import { DateField } from '@/ui/forms/dates/DateField';
import { OptionSheet } from '@/ui/forms/OptionSheet';
import { PickerField } from '@/ui/forms/PickerField';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { clausesOf, Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import {
  findDays,
  hoursForMatter,
  MATTERS,
  type Matter,
  type MatterDay,
  type MatterHour,
  matterOf,
} from '../luckyDays';
import { TEXTS } from './zeJiTexts';

const RANGES = [30, 60, 90, 180] as const;

interface ZeJiScreenProps {
  today: DateText;
  /** The user's own birthday, if the app knows it. */
  own?: Anniversary;
  /** Opened at what the user plans. */
  page: Page<{ matter?: string }>;
}

/** Finds the days that the almanac marks as good for what the user plans. */
export function ZeJiScreen({ today, own: birthday, page }: ZeJiScreenProps) {
  const own = useStyles(zeJiStyles);
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const [matter, setMatter] = useState(matterOf(page.at.matter ?? '')?.key ?? 'wedding');
  const [from, setFrom] = useState(today);
  const [days, setDays] = useState<number>(60);
  const [restOnly, setRestOnly] = useState(false);
  const [avoidAnimal, setAvoidAnimal] = useState<string | null>(null);
  const [sheet, setSheet] = useState<'matter' | 'animal' | null>(null);
  const [openDay, setOpenDay] = useState<DateText | null>(null);
  const born = solarBirthOf(birthday);
  const ownAnimal = born && zodiacOf(born).animal;
  const { found } = findDays({ matter, from, days, restOnly, avoidAnimal });
  const labelOf = (each?: Matter) => (lang === 'zh' ? each?.label : each?.en) ?? '';
  const label = labelOf(MATTERS.find(({ key }) => key === matter));
  const blackDays = found.filter(({ tianShenType }) => tianShenType === '黑道');
  const startAvoiding = () => (ownAnimal ? setAvoidAnimal(ownAnimal) : setSheet('animal'));
  return (
    <ScreenScroll>
      <PickerField
        label={t.matter}
        value={label}
        onPress={() => setSheet('matter')}
        testID="zeji-matter"
      />
      <DateField label={t.from} date={from} onChange={setFrom} testID="zeji-from" />
      <Text style={styles.label}>{t.range}</Text>
      <View style={styles.chipRow}>
        {RANGES.map((range) => (
          <Chip
            key={range}
            title={t.ranges[range]}
            selected={range === days}
            onPress={() => setDays(range)}
            testID={`zeji-range-${range}`}
          />
        ))}
      </View>
      <View style={[styles.chipRow, own.filters]}>
        <Chip
          title={t.restOnly}
          selected={restOnly}
          onPress={() => setRestOnly(!restOnly)}
          testID="zeji-rest"
        />
        <Chip
          title={avoidAnimal ? t.avoided(avoidAnimal) : t.avoid}
          selected={avoidAnimal !== null}
          onPress={() => (avoidAnimal ? setAvoidAnimal(null) : startAvoiding())}
          testID="zeji-avoid"
        />
        {avoidAnimal && (
          <Chip
            title={t.otherAnimal}
            selected={false}
            onPress={() => setSheet('animal')}
            testID="zeji-animal"
          />
        )}
      </View>

      {found.length > 0 ? (
        <SectionTitle>{t.found(label, found.length)}</SectionTitle>
      ) : (
        <Text style={styles.footnote}>{t.empty(label)}</Text>
      )}
      {found.map((day) => (
        <Fragment key={day.date}>
          {day === blackDays[0] && <BlackDaysTitle count={blackDays.length} />}
          <DayRow
            day={day}
            today={today}
            isOpen={day.date === openDay}
            onToggle={() => setOpenDay(day.date === openDay ? null : day.date)}
            matter={matter}
            avoidAnimal={avoidAnimal}
          />
        </Fragment>
      ))}
      <Text style={styles.footnote}>{t.note}</Text>

      <OptionSheet
        visible={sheet === 'matter'}
        title={t.pickMatter}
        options={MATTERS.map((each) => ({ key: each.key, text: labelOf(each) }))}
        selected={matter}
        onPick={setMatter}
        onClose={() => setSheet(null)}
        columns={2}
      />
      <OptionSheet
        visible={sheet === 'animal'}
        title={t.pickAnimal}
        options={ANIMALS.map((animal) => ({ key: animal, text: nameIn(lang, animal) }))}
        selected={avoidAnimal}
        onPick={setAvoidAnimal}
        onClose={() => setSheet(null)}
        columns={4}
      />
    </ScreenScroll>
  );
}

/** Where the list begins anew, with the days that the almanac likes less. */
function BlackDaysTitle({ count }: { count: number }) {
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  return (
    <>
      <SectionTitle>{t.blackDays(count)}</SectionTitle>
      <Text style={styles.fieldHint}>{t.blackDaysNote}</Text>
    </>
  );
}

interface DayRowProps {
  day: MatterDay;
  today: DateText;
  isOpen: boolean;
  onToggle: () => void;
  matter: string;
  avoidAnimal: string | null;
}

/** A day that was found; it opens to its hours. */
function DayRow({ day, today, isOpen, onToggle, matter, avoidAnimal }: DayRowProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(zeJiStyles);
  const isYellow = day.tianShenType === '黄道';
  const clash = day.chongAnimal ? t.clash(day.chongAnimal) : day.chong;
  return (
    <View style={styles.day}>
      <Pressable
        style={styles.head}
        onPress={onToggle}
        accessibilityState={{ expanded: isOpen }}
        testID={`zeji-day-${day.date}`}
      >
        <View style={styles.line}>
          <Text style={styles.date}>{day.date}</Text>
          <Text style={isYellow ? styles.yellow : styles.black}>
            {isYellow ? t.yellowPath : t.blackPath}
            {day.isRest && <Text style={styles.gold}>{` ${t.rest}`}</Text>}
          </Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.sub}>
            {`${longWeekday(lang, day.weekday)} · ${lunarDateIn(lang, day.lunarText)} · ${day.ganZhi}`}
          </Text>
          <Text style={[styles.sub, styles.god]}>{`${day.tianShen} · ${clash}`}</Text>
        </View>
        <Text style={styles.link}>
          {`${t.inDays(daysBetween(today, day.date))} · ${isOpen ? t.hoursOpen : t.hoursShut}`}
        </Text>
      </Pressable>
      {isOpen && (
        <View style={styles.hours}>
          {hoursForMatter({ date: day.date, matter, avoidAnimal }).map((hour) => (
            <HourRow key={hour.branch} hour={hour} />
          ))}
        </View>
      )}
    </View>
  );
}

function HourRow({ hour }: { hour: MatterHour }) {
  const t = useTexts(TEXTS);
  const styles = useStyles(zeJiStyles);
  const { branch, range, ganZhi, tianShen, tianShenType, chongAnimal } = hour;
  return (
    <View style={styles.hour}>
      <View style={styles.hourName}>
        <Words
          words={clausesOf(`${t.hour(branch, range)}· ${ganZhi} · ${tianShen}`)}
          style={styles.hourText}
        />
      </View>
      <Text style={tianShenType === '黄道' ? styles.yellow : styles.black}>
        {tianShenType === '黄道' ? t.yellowPath : t.blackPath}
      </Text>
      <View style={styles.marks}>
        {hour.matchesMatter && <Text style={styles.gold}>{t.suits}</Text>}
        {hour.forbidsMatter && <Text style={styles.black}>{t.forbids}</Text>}
        {hour.clashesAnimal && <Text style={styles.black}>{t.clash(chongAnimal ?? '')}</Text>}
      </View>
    </View>
  );
}

const zeJiStyles = sheetOf((c) => ({
  filters: { marginBottom: 0 },
  day: {
    marginBottom: 8,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.lineSoft,
    backgroundColor: c.card,
  },
  head: { gap: 3, paddingHorizontal: 14, paddingVertical: 12 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  date: { fontSize: 17, fontWeight: '900', fontVariant: ['tabular-nums'], color: c.ink },
  sub: { fontSize: 12, lineHeight: 18, color: c.muted },
  // At the right also where it takes a line of its own.
  god: { marginLeft: 'auto' },
  yellow: { fontSize: 12, fontWeight: '900', color: c.ok },
  black: { fontSize: 12, fontWeight: '900', color: c.muted },
  gold: { fontSize: 12, fontWeight: '900', color: c.gold },
  link: { alignSelf: 'flex-end', fontSize: 12, fontWeight: '800', color: c.brand },
  hours: {
    marginHorizontal: 14,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  hour: { flexDirection: 'row', gap: 6, paddingVertical: 5 },
  // As wide as one mark, so that the paths stand in a column.
  marks: { flexDirection: 'row', gap: 6, minWidth: Math.round(24 * c.fontScale) },
  hourName: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  hourText: { fontSize: 12, fontWeight: '700', color: c.inkSoft },
}));
