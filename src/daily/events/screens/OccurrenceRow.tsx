/*
 * Draws one occurrence as a row with its time on the left and its title and details on the right.
 * An item comes either from the user's own events or from a device calendar, and the presence of
 * "system" tells which. That choice decides the details, the fallback colour and whether estimates
 * and moved lunar dates can be pointed out.
 */
import { View } from 'react-native';
import { dayNumber, type TimeText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { lunarMonthDayOf } from '@/daily/calendar/lunarDates';
import { CardRow } from '@/ui/cards/CardRow';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { joined } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import type { AnyOccurrence } from '../agenda';
import { categoryOf } from '../categories';
import type { Event } from '../event';
import type { Occurrence } from '../recurrence';
import { describeRepeat } from '../repeatText';
import { occurrenceColor } from './occurrenceColor';

const TEXTS = {
  zh: {
    allDay: '全天',
    began: (time: TimeText) => `前一天 ${time} 开始`,
    estimated: '按周一至周五估算（当年调休尚未收录）',
    adjusted: '当月没有这一天，已回落',
    // A calendar without a name leaves just the general label, with no dangling separator.
    systemTag: (calendar: string) => (calendar ? `系统日历 · ${calendar}` : '系统日历'),
  },
  en: {
    allDay: 'All day',
    began: (time: TimeText) => `Since ${time} the day before`,
    estimated: 'Taken as Mon–Fri: China’s holidays that year aren’t known yet',
    adjusted: 'No such day this month; moved earlier',
    systemTag: (calendar: string) =>
      calendar ? `Device calendar · ${calendar}` : 'Device calendar',
  },
};

interface OccurrenceRowProps {
  item: AnyOccurrence;
  /** Without it, the row can't be tapped. */
  onPress?: () => void;
}

/** One occurrence of a day: when, what, and how it repeats. */
export function OccurrenceRow({ item, onPress }: OccurrenceRowProps) {
  const lang = useLang();
  const { c } = useTheme();
  const t = useTexts(TEXTS);
  const styles = useStyles(rowStyles);
  const { id, title, start, end } = item.event;
  // This check also narrows the type: calendarName is read only for device events, and estimated
  // and adjusted only for own ones.
  const isSystem = 'system' in item;
  // A device event contributes its place alone. Empty strings are fine here, as they are filtered
  // out before the separators are put in.
  const details = isSystem ? [item.event.location ?? ''] : ownDetails(item.event, lang);
  // Without a colour of its own, a device event gets a gold bar, while an own event gets null and
  // so no bar at all.
  const color = occurrenceColor(item, c) ?? (isSystem ? c.gold : null);
  return (
    <CardRow style={styles.row} onPress={onPress} testID={`occurrence-${id}-${item.date}`}>
      {color && <View style={[styles.bar, { backgroundColor: color }]} />}
      <View style={styles.time}>
        <Text style={start ? styles.start : styles.allDay}>{start ?? t.allDay}</Text>
        {end && <Text style={styles.end}>{end}</Text>}
      </View>
      <View style={styles.body}>
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
        {'began' in item && <Text style={styles.detail}>{t.began(item.began)}</Text>}
        {isSystem && <Text style={styles.detail}>{t.systemTag(item.event.calendarName)}</Text>}
        <View style={styles.details}>
          {joined(details.filter(Boolean), '·').map((detail, index, { length }) => (
            <Text key={detail} style={styles.detail} numberOfLines={index < length - 1 ? 1 : 2}>
              {detail}
            </Text>
          ))}
        </View>
        {!isSystem && item.estimated && <Text style={styles.warning}>{t.estimated}</Text>}
        {!isSystem && isMoved(item) && <Text style={styles.warning}>{t.adjusted}</Text>}
      </View>
    </CardRow>
  );
}

/** Whether a shorter month has moved the day. New Year's Eve hasn't moved: it may be the 29th or the 30th. */
function isMoved({ adjusted, date }: Occurrence): boolean {
  // The adjustment is checked first, so the lunar date is worked out only for days that were
  // moved. An event of New Year's Eve, the 30th, falls on 2029-02-12 as "shortMonth"; that day is
  // still in the twelfth lunar month, so no warning appears.
  return adjusted !== undefined && lunarMonthDayOf(dayNumber(date)).month !== 12;
}

/** "工作 · 三楼会议室" and 每周, as far as there are any. */
function ownDetails(event: Event, lang: Lang): string[] {
  const { category, location, repeat } = event;
  // Category and place share one entry so that they are cut off together, and the repeat stays an
  // entry of its own. With no known category, a place and a weekly repeat, this gives the place
  // and 每周; an event with none of them gives two empty strings.
  return [
    [categoryOf(category)?.[lang], location].filter(Boolean).join(' · '),
    repeat === 'none' ? '' : describeRepeat(event, lang),
  ];
}

/**
 * The start, the all-day label and the title share a line height of 20, which keeps their first
 * lines level although their font sizes differ. The time column widens with the font scale, so
 * that larger text still fits, and the bar is positioned absolutely, so a row with one is laid out
 * like a row without.
 */
const rowStyles = sheetOf((c) => ({
  // The title stands beside the start, and both in the middle where there is nothing below them.
  row: { flexWrap: 'wrap', alignContent: 'center', alignItems: 'flex-start' },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 4 },
  time: { width: 52 * c.fontScale },
  start: { fontSize: 15, lineHeight: 20, fontWeight: '800', color: c.ink },
  end: { fontSize: 13, lineHeight: 18, color: c.muted },
  allDay: { fontSize: 13, lineHeight: 20, fontWeight: '700', color: c.muted },
  body: { flex: 1, minWidth: 0, gap: 1 },
  title: { fontSize: 15, lineHeight: 20, fontWeight: '800', color: c.ink },
  // A long place is cut off, and how the event repeats stands below it.
  details: { flexDirection: 'row', flexWrap: 'wrap' },
  detail: { fontSize: 13, lineHeight: 18, color: c.muted },
  warning: { fontSize: 12, lineHeight: 17, color: c.gold },
}));
