/*
 * Draws one day of the search results as a card whose head is pressed to show or hide the
 * double-hours. The day comes ready rated from findDays; the hours are rated by hoursForMatter
 * during rendering, and only while the card is open. No open state is kept here: the head reports
 * a press through onToggle and the parent answers with a new isOpen. DayRow and HourRow take their
 * styles from one theme-dependent sheet and judge the path by the same test on tianShenType.
 */
import { View } from 'react-native';
import { type DateText, daysBetween } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { inDays } from '@/base/language/inDays';
import { longWeekday } from '@/base/language/weekday';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { nameIn, secondDateIn } from '@/daily/calendar/englishNames';
import { DayBadge } from '@/ui/cards/DayBadge';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { clausesOf, Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { hoursForMatter, type MatterDay, type MatterHour } from '../luckyDays';
import { TEXTS } from './zeJiTexts';

interface DayRowProps {
  day: MatterDay;
  /**
   * The distance shown is counted from today, not from the start of the search. With today on 1
   * May, a search from 10 May and a day on 12 May, daysFromStart is 2 but the row speaks of 11
   * days.
   */
  today: DateText;
  isOpen: boolean;
  onToggle: () => void;
  /**
   * A key from MATTERS, not a label: hoursForMatter throws on an unknown key as soon as the row
   * opens.
   */
  matter: string;
  /**
   * Compared by === with names from ANIMALS, so it must be the Chinese name. With null no hour
   * gets the clash mark.
   */
  avoidAnimal: string | null;
}

/** A day that was found; it opens to its hours. */
export function DayRow({ day, today, isOpen, onToggle, matter, avoidAnimal }: DayRowProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(dayStyles);
  // Reads the path alone, not kindOf. A torn day on the yellow path therefore still gets the
  // yellow label, and the extra line with its suits and avoids tells of the contradiction.
  const isYellow = day.tianShenType === '黄道';
  const { festivals, jieQi } = dayInfo(day.date);
  // A missing jieQi becomes an empty list, which flat() removes, so no null reaches nameIn and a
  // day without names gets no line.
  const names = [festivals, jieQi ?? []].flat().map((name) => nameIn(lang, name));
  // Where no known animal ends the clash text, chongAnimal is null and the almanac's own text is
  // shown instead.
  const clash = day.chongAnimal ? t.clash(day.chongAnimal) : day.chong;
  // The hours lie outside the Pressable, so a press on one of them doesn't shut the card. Their
  // keys need each branch to occur once in a day.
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
          <View style={styles.kinds}>
            <Text style={isYellow ? styles.yellow : styles.black}>
              {isYellow ? t.yellowPath : t.blackPath}
            </Text>
            {day.isRest && <DayBadge kind="off">{t.rest}</DayBadge>}
          </View>
        </View>
        {names.length > 0 && <Text style={styles.name}>{names.join(' · ')}</Text>}
        <View style={styles.line}>
          <Text style={styles.sub}>
            {`${longWeekday(lang, day.weekday)} · ${secondDateIn(lang, day.lunarText)} · ${day.ganZhi}`}
          </Text>
          <Text style={styles.sub}>{`${day.tianShen} · ${clash}`}</Text>
        </View>
        {day.avoids.length > 0 && <Text style={styles.sub}>{t.torn(day.suits, day.avoids)}</Text>}
        <Text style={styles.link}>
          {`${capitalized(inDays(daysBetween(today, day.date), lang))} · ${isOpen ? t.hoursOpen : t.hoursShut}`}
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
  const styles = useStyles(dayStyles);
  // clashesAnimal is true only if chongAnimal equals an animal that was given, so the empty
  // fallback in the clash mark is there for the type alone.
  const { branch, range, ganZhi, tianShen, tianShenType, chongAnimal } = hour;
  const isYellow = tianShenType === '黄道';
  return (
    <View style={styles.hour}>
      <View style={styles.hourName}>
        <Words
          words={clausesOf(`${t.hour(branch, range)}· ${ganZhi} · ${tianShen}`)}
          style={[styles.hourText, isYellow && styles.yellowHour]}
        />
      </View>
      <Text style={isYellow ? styles.yellow : styles.black}>
        {isYellow ? t.yellowPath : t.blackPath}
      </Text>
      <View style={styles.marks}>
        {hour.matchesMatter && <Text style={styles.gold}>{t.suits}</Text>}
        {hour.forbidsMatter && <Text style={styles.black}>{t.forbids}</Text>}
        {hour.clashesAnimal && <Text style={styles.black}>{t.clash(chongAnimal ?? '')}</Text>}
      </View>
    </View>
  );
}

/**
 * Built from the theme's colours and font scale. The hour's name takes the free width, and the
 * marks keep their minimum width even when empty: at a font scale of 1.3, 24 becomes 31.
 */
const dayStyles = sheetOf((c) => ({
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
  name: { fontSize: 13, fontWeight: '800', color: c.brand },
  sub: { fontSize: 12, lineHeight: 18, color: c.muted },
  // The badge is higher than its line; the negative margin keeps the row as high as the others.
  kinds: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: -4 },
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
  hourText: { fontSize: 12, color: c.muted },
  yellowHour: { fontWeight: '700', color: c.inkSoft },
}));
