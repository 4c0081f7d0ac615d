/*
 * Draws the home card for today from data computed beforehand: the date, the lunar date, badges,
 * pillars, and a few lines on where the day stands. The wording comes from the shared texts, which
 * take the card's data and return finished strings, so what is decided here is mainly which lines
 * appear. Badges and Line are helpers that share the one style sheet. The holiday line and the sun
 * line can be tapped and open their tools; the others are plain.
 */
import type Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { pad2 } from '@/base/dates';
import { longWeekday } from '@/base/language/weekday';
import { open } from '@/core/navigation';
import { lunarDateIn, nameIn } from '@/daily/calendar/englishNames';
import { holidays } from '@/daily/calendar/screens/holidays/tool';
import { solarTime } from '@/daily/calendar/screens/solartime/tool';
import type { TodayCardData } from '@/daily/calendar/today';
import { DayBadge } from '@/ui/cards/DayBadge';
import { Pillar } from '@/ui/cards/DetailRow';
import { Pressable } from '@/ui/controls/Pressable';
import { useCityName } from '@/ui/forms/cities/useCityName';
import { pageHeading } from '@/ui/page/pageHeading';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Icon } from '@/ui/text/Icon';
import { Text } from '@/ui/text/Text';
import { clausesOf, Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './texts';

/**
 * The card reads no clock itself: date, time and solar time all come in through card, so they
 * belong to one moment.
 */
interface TodayCardProps {
  card: TodayCardData;
  /** What the user's own birthdays and anniversaries of today are called. */
  own: readonly string[];
  placeName: string;
}

/** Today in both calendars: the date first, then where it stands in the year. */
export function TodayCard({ card, own, placeName }: TodayCardProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const cityName = useCityName();
  const styles = useStyles(cardStyles);
  const { lunar, ganZhi, shichen, nextHoliday, trueSolar } = card;
  // May be an empty string, in which case its line is left out below, icon included.
  const season = t.season(card);
  // If the device's clock shows another time than the place has, the user is somewhere else.
  const sunLine = trueSolar?.clock === card.time ? t.trueSolar : t.trueSolarAway;
  // Without a solar time there is no place to speak of, and the line asks for one; sunLine is then
  // picked but not called. Otherwise a card.time of 09:30 with a place clock of 09:30 gives the
  // usual text, and with 08:30 the one that offers another city. A user elsewhere whose device
  // shows the same time gets the usual text.
  const sunText = trueSolar ? sunLine(trueSolar, cityName(placeName)) : t.pickPlace;
  return (
    <View style={styles.card} testID="today-card">
      <Text style={styles.kicker}>{t.today}</Text>
      <View style={styles.dateLine} {...pageHeading}>
        <Text style={styles.year}>{`${card.year} ·`}</Text>
        <Text style={styles.date}>{`${pad2(card.month)}-${pad2(card.day)}`}</Text>
        <Text style={styles.weekday}>{longWeekday(lang, card.weekday)}</Text>
      </View>
      <View style={styles.lunarLine} accessible>
        <Text style={styles.lunar}>{t.lunarYear(lunar)}</Text>
        <Text style={styles.lunarDay}>{lunarDateIn(lang, lunar)}</Text>
      </View>
      <Badges card={card} own={own} />
      <View style={styles.pillars}>
        <Pillar label={t.ganZhi} value={`${ganZhi.year} ${ganZhi.month} ${ganZhi.day}`} />
        <Pillar label={t.shichen} value={`${shichen.branch} · ${shichen.range}`} />
      </View>
      <View style={styles.lines}>
        <Line icon="leaf-outline" text={t.jieQi(card)} />
        {season !== '' && <Line icon="partly-sunny-outline" text={season} />}
        <Line
          icon="flag-outline"
          text={nextHoliday ? t.holiday(nextHoliday) : t.holidayUnknown}
          onPress={() => open(holidays)}
          testID="today-holiday"
        />
        <Line
          icon="sunny-outline"
          text={sunText}
          onPress={() => open(solarTime)}
          testID="today-place"
        />
      </View>
    </View>
  );
}

/**
 * The user's own days come first, then festivals, then whether the day is off or a workday. Own
 * names are shown as they were given, while festival names are translated. Names serve as keys, so
 * each list must be free of duplicates; the same name in both lists does no harm, as the lists are
 * keyed apart.
 */
function Badges({ card, own }: Pick<TodayCardProps, 'card' | 'own'>) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(cardStyles);
  const { festivals, dayOff } = card;
  // Returning null, not an empty row, saves the top margin of 12 on a day without badges.
  if (own.length + festivals.length === 0 && !dayOff) return null;
  return (
    <View style={styles.badges}>
      {own.map((name) => (
        <DayBadge key={name} kind="own">
          {name}
        </DayBadge>
      ))}
      {festivals.map((name) => (
        <DayBadge key={name} kind="festival">
          {nameIn(lang, name)}
        </DayBadge>
      ))}
      {dayOff?.type === 'holiday' && <DayBadge kind="off">{t.rest}</DayBadge>}
      {dayOff?.type === 'workday' && <DayBadge kind="work">{t.work}</DayBadge>}
    </View>
  );
}

interface LineProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  text: string;
  /** Where the line leads, if anywhere. */
  onPress?: () => void;
  /**
   * Used only together with onPress; a plain line drops it.
   */
  testID?: string;
}

/**
 * Gives one row in two forms with the same content: a plain view, or, when onPress is set, a
 * pressable with a chevron at its end. The text is split into clauses that wrap as units, so a
 * narrow screen breaks it between them.
 */
function Line({ icon, text, onPress, testID }: LineProps) {
  const { c } = useTheme();
  const styles = useStyles(cardStyles);
  const content = (
    <>
      <Icon name={icon} size={16} color={c.gold} />
      <View style={styles.clauses}>
        <Words words={clausesOf(text)} style={styles.lineText} />
      </View>
    </>
  );
  if (!onPress) return <View style={styles.line}>{content}</View>;
  // The minimum height of 36 and the hitSlop of 4 above and below make a touch area at least 44
  // high, without the row taking that much room. In the style array the later entry wins, so
  // pressable's padding of 5 replaces the 2 of line.
  return (
    <Pressable
      style={[styles.line, styles.pressable]}
      onPress={onPress}
      hitSlop={{ top: 4, bottom: 4 }}
      testID={testID}
    >
      {content}
      <Icon name="chevron-forward" size={16} color={c.faint} />
    </Pressable>
  );
}

/**
 * The negative bottom margin of lines goes with the taller pressable rows that end the list: of
 * the card's padding of 16, it leaves 16 − 10 = 6 below them.
 */
const cardStyles = sheetOf((c) => ({
  card: {
    padding: 16,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  kicker: { fontSize: 12, fontWeight: '800', letterSpacing: 2, color: c.brandSoft },
  // Each part is a text of its own, so that the line breaks only between them.
  dateLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 5,
    marginTop: 2,
  },
  year: { fontSize: 18, fontWeight: '700', color: c.muted },
  date: { fontSize: 44, fontWeight: '900', letterSpacing: -0.5, color: c.ink },
  weekday: { fontSize: 18, fontWeight: '700', color: c.ink },
  lunarLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', marginTop: 2 },
  lunar: { fontSize: 16, fontWeight: '600', color: c.muted },
  lunarDay: { fontSize: 18, fontWeight: '900', color: c.ink },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 12 },
  pillars: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  lines: { marginTop: 10, marginBottom: -10 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    // Low, because today's events follow below; only what can be tapped needs more.
    paddingVertical: 2,
  },
  pressable: { minHeight: 36, paddingVertical: 5 },
  clauses: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  lineText: { fontSize: 13, lineHeight: 20, color: c.muted },
}));
