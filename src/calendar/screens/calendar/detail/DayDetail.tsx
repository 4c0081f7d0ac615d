/*
 * Shows the selected day: its facts, its events, a button to add one, the almanac on demand, and
 * the card of what happened on this day. The date passes through useLate first, and everything
 * below is drawn from that later date. Facts and agenda are worked out anew from the props at each
 * drawing; nothing is stored here. Taps go back to the parent through callbacks, and even whether
 * the almanac is open is the parent's to remember.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';
import { anniversaryMarks, type MarkedAnniversary } from '@/calendar/anniversaryMarks';
import { almanacOf } from '@/calendar/dayAlmanac';
import { dayInfo } from '@/calendar/dayInfo';
import { faithOfDay, ZHAI_KEYS, ZHAI_KINDS } from '@/calendar/faithDays';
import { festivalsOnDate } from '@/calendar/festivals';
import { type DateText, daysBetween } from '@/dates';
import { agendaBetween } from '@/events/agenda';
import type { SystemOccurrence } from '@/events/device/systemOccurrence';
import type { Event } from '@/events/event';
import { OccurrenceRow } from '@/events/screens/OccurrenceRow';
import { DetailRow } from '@/ui/DetailRow';
import { Pressable } from '@/ui/Pressable';
import type { ScreenProps } from '@/ui/screen';
import { sheetOf } from '@/ui/styles';
import { Text } from '@/ui/Text';
import { useTheme } from '@/ui/theme';
import { useLate } from '@/ui/useLate';
import { OnThisDayCard } from '../../home/OnThisDayCard';
import type { AnyOccurrence } from '../occurrences';
import { AlmanacPanel } from './AlmanacPanel';

/**
 * Indexed by weekday, with Sunday at 0, the same order as the characters of the Chinese text.
 */
const WEEKDAYS = 'Sun Mon Tue Wed Thu Fri Sat'.split(' ');

const TEXTS = {
  zh: {
    title: '当日详情',
    date: '日期',
    // Picks one character by its place: 0 gives 星期日 and 3 gives 星期三.
    weekday: (weekday: number) => `星期${'日一二三四五六'.charAt(weekday)}`,
    lunar: '农历',
    ganZhi: '干支',
    term: '节气',
    distance: '距今',
    // Counts from today to the shown day, so days to come are positive. The past is negated for
    // display: -3 reads 3 天前.
    fromToday: (days: number) => {
      if (days === 0) return '今天';
      return days > 0 ? `${days} 天后` : `${-days} 天前`;
    },
    buddhist: '佛教',
    taoist: '道教',
    fast: '斋日',
    festival: (name: string) => `${name} 的来历与习俗 ›`,
    anniversaries: '生日纪念日',
    addEvent: '在这天添加日程',
    showAlmanac: '展开黄历',
    hideAlmanac: '收起黄历',
  },
  en: {
    title: 'Day detail',
    date: 'Date',
    // An index outside 0 to 6 gives an empty text instead of the word undefined.
    weekday: (weekday: number) => WEEKDAYS[weekday] ?? '',
    lunar: 'Lunar',
    ganZhi: 'GanZhi',
    term: 'Solar term',
    distance: 'From today',
    fromToday: (days: number) => {
      if (days === 0) return 'Today';
      return days > 0 ? `in ${days} day(s)` : `${-days} day(s) ago`;
    },
    buddhist: 'Buddhist',
    taoist: 'Taoist',
    fast: 'Fast day',
    festival: (name: string) => `About ${name} ›`,
    anniversaries: 'Birthdays',
    addEvent: 'Add an event on this day',
    showAlmanac: 'Show almanac',
    hideAlmanac: 'Hide almanac',
  },
};

/**
 * What the facts card needs. Description gathers just these into one object and passes them on
 * whole.
 */
interface DayFactsProps extends ScreenProps {
  date: DateText;
  today: DateText;
  /**
   * When false, faithOfDay isn't even asked, because FaithRows isn't drawn.
   */
  showFaith: boolean;
  anniversaries: readonly MarkedAnniversary[];
  onOpenFestival: (name: string, date: DateText) => void;
}

interface DayDetailProps extends DayFactsProps {
  /** The clock's hour; it matters on today's page alone. */
  nowHour: number;
  /**
   * These serve twice: the agenda is built from them, and each occurrence looks up its event here
   * by id.
   */
  events: readonly Event[];
  systemOccurrences: readonly SystemOccurrence[];
  showAlmanac: boolean;
  onOpen: (occurrence: AnyOccurrence) => void;
  onAddEvent: (date: DateText) => void;
  /**
   * Gets the state that is wanted, not the present one; the panel changes only once the parent
   * passes showAlmanac back.
   */
  onToggleAlmanac: (shown: boolean) => void;
}

/**
 * All that there is to say of the selected day. A tapped day is marked at once; this follows in the
 * next picture.
 */
export function DayDetail({ date, ...props }: DayDetailProps) {
  // Null means that there is nothing to draw yet. The date is taken out of the other props, so
  // that the late one alone reaches Description and all its parts speak of the same day.
  const described = useLate(date);
  return described === null ? null : <Description {...props} date={described} />;
}

/**
 * All props that aren't named here end up in facts. A new prop for this part alone has to be
 * named, or it is passed on to DayFacts as well.
 */
function Description({
  nowHour,
  events,
  systemOccurrences,
  showAlmanac,
  onOpen,
  onAddEvent,
  onToggleAlmanac,
  ...facts
}: DayDetailProps) {
  const { lang, palette, date, today } = facts;
  const t = TEXTS[lang];
  const styles = detailStyles(palette);
  // The span begins and ends on the same date, so only the first entry is of interest. If there is
  // none, agenda is undefined and the block of events is left out.
  const [agenda] = agendaBetween(events, systemOccurrences, date, date);
  // The almanac is computed only while its panel is open. The hour is passed on only when the
  // shown date equals today's; other days get null.
  return (
    <View testID="day-detail">
      <DayFacts {...facts} />
      {agenda && (
        <View style={styles.events}>
          {agenda.occurrences.map((item) => {
            // An occurrence whose id is not among the events finds nothing here. Its row is still
            // drawn, but without onPress.
            const event = events.find(({ id }) => id === item.eventId);
            // The key joins id and start, so that two occurrences of one event on the same day
            // stay apart.
            return (
              <OccurrenceRow
                key={`${item.eventId}:${item.start}`}
                lang={lang}
                palette={palette}
                item={item}
                event={event}
                onPress={event && (() => onOpen(item))}
              />
            );
          })}
        </View>
      )}
      <Pressable style={styles.add} onPress={() => onAddEvent(date)} testID="add-event">
        <Ionicons name="add" size={18} color={palette.brand} aria-hidden />
        <Text style={styles.addText}>{t.addEvent}</Text>
      </Pressable>
      <Pressable
        style={styles.toggle}
        onPress={() => onToggleAlmanac(!showAlmanac)}
        accessibilityState={{ expanded: showAlmanac }}
        testID="almanac-toggle"
      >
        <Text style={styles.toggleText}>{showAlmanac ? t.hideAlmanac : t.showAlmanac}</Text>
        <Ionicons
          name={showAlmanac ? 'chevron-up' : 'chevron-down'}
          size={16}
          color={palette.gold}
          aria-hidden
        />
      </Pressable>
      {showAlmanac && (
        <AlmanacPanel
          lang={lang}
          palette={palette}
          almanac={almanacOf(date)}
          nowHour={date === today ? nowHour : null}
        />
      )}
      <OnThisDayCard lang={lang} palette={palette} date={date} compact />
    </View>
  );
}

/** The day in both calendars, and what it is known for. */
function DayFacts({
  lang,
  palette,
  date,
  today,
  showFaith,
  anniversaries,
  onOpenFestival,
}: DayFactsProps) {
  const t = TEXTS[lang];
  const { styles: shared } = useTheme();
  const styles = detailStyles(palette);
  // Most days have no solar term; jieQi is then empty and its row is left out.
  const { weekday, lunar, ganZhi, jieQi } = dayInfo(date);
  const festivals = festivalsOnDate(date);
  // The marks are asked for this one day and looked up under its date. Without an entry labels is
  // undefined, and the row for birthdays doesn't appear.
  const labels = anniversaryMarks(anniversaries, date, date)[date]?.map(({ label }) => label);
  return (
    <View style={shared.card}>
      <Text style={styles.title} role="heading">
        {t.title}
      </Text>
      <DetailRow label={t.date} value={`${date} ${t.weekday(weekday)}`} />
      <DetailRow label={t.lunar} value={`${lunar.yearText} ${lunar.monthText}${lunar.dayText}`} />
      <DetailRow label={t.ganZhi} value={`${ganZhi.year} ${ganZhi.month} ${ganZhi.day}`} />
      {jieQi && <DetailRow label={t.term} value={jieQi} />}
      <DetailRow label={t.distance} value={t.fromToday(daysBetween(today, date))} />
      {showFaith && <FaithRows lang={lang} date={date} />}
      {labels && <DetailRow label={t.anniversaries} value={labels.join('、')} />}
      {festivals.length > 0 && (
        <View style={styles.links}>
          {festivals.map((name) => (
            <Pressable
              key={name}
              style={styles.link}
              onPress={() => onOpenFestival(name, date)}
              testID={`festival-${name}`}
            >
              <Text style={styles.linkText}>{t.festival(name)}</Text>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/** Every custom that keeps the day is named, not only the one that the user follows. */
function FaithRows({ lang, date }: Pick<ScreenProps, 'lang'> & { date: DateText }) {
  const t = TEXTS[lang];
  const { buddhist, taoist, zhai } = faithOfDay(date);
  // Goes through ZHAI_KEYS rather than the day's own flags, so the names keep the same order on
  // each day.
  const fasts = ZHAI_KEYS.filter((key) => zhai[key]).map((key) => ZHAI_KINDS[key][lang]);
  // Each row stands only if its list has something in it; a day without any of the three adds
  // nothing to the card.
  return (
    <>
      {buddhist.length > 0 && <DetailRow label={t.buddhist} value={buddhist.join('、')} />}
      {taoist.length > 0 && <DetailRow label={t.taoist} value={taoist.join('、')} />}
      {fasts.length > 0 && <DetailRow label={t.fast} value={fasts.join('、')} />}
    </>
  );
}

/**
 * Links, add button and toggle are at least 44 high, enough for a finger. The negative margins
 * take back some of the space below the links and the events.
 */
const detailStyles = sheetOf((c) => ({
  title: { marginBottom: 8, fontSize: 15, fontWeight: '900', color: c.brand },
  links: { marginBottom: -10 },
  link: {
    justifyContent: 'center',
    minHeight: 44,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  linkText: { fontSize: 14, fontWeight: '800', color: c.brand },
  events: { marginTop: 14, marginBottom: -8 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 46,
    marginTop: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: c.lineStrong,
  },
  addText: { fontSize: 13, fontWeight: '800', color: c.brand },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 46,
    marginTop: 8,
  },
  toggleText: { fontSize: 14, fontWeight: '800', color: c.gold },
}));
