/*
 * Renders a toggle that unfolds the double-hours of a day, each with its time range, pillar,
 * spirit and path, and a note below them. The open state lives in the component and starts closed,
 * so the hours are looked up only in renders that show the list. The caller supplies the present
 * hour, which decides both the row that is marked and the 子 that is listed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { addDays, type DateText } from '@/base/dates';
import { type HourAlmanac, hoursOf } from '@/daily/calendar/almanac/dayAlmanac';
import { shichenOf } from '@/daily/calendar/hours/shichen';
import { Toggle } from '@/ui/controls/Toggle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

const TEXTS = {
  zh: {
    show: '展开时辰吉凶',
    hide: '收起时辰吉凶',
    now: '此刻',
    path: (spirit: string, path: string) => `${spirit} ${path}`,
    note: '时辰的黄道黑道与值神出自通书，按当日干支推排。子时用晚子口径（23:00 起，干支归次日），与「时辰对照」页一致。',
  },
  en: {
    show: 'Show hours',
    hide: 'Hide hours',
    now: 'Now',
    // The spirit's name passes through in Chinese; only the path is translated. 黄道 is the one
    // value tested for, so whatever else arrives reads as the black path.
    path: (spirit: string, path: string) =>
      `${spirit} ${path === '黄道' ? 'yellow path' : 'black path'}`,
    note: 'The almanac gives each double-hour a spirit on duty; on the yellow path the hour is lucky, on the black one it isn’t. The first, 子, starts at 23:00 and takes the next day’s pillar, as on the page of the double-hours.',
  },
};

interface HourLuckProps {
  date: DateText;
  /** Null on another day than today. */
  nowHour: number | null;
}

/** The twelve double-hours of a day and whether they are good for undertakings. */
export function HourLuck({ date, nowHour }: HourLuckProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(hourStyles);
  const [shown, setShown] = useState(false);
  // Null equals no branch, so no row is marked on another day. Rows are matched by branch because
  // one row covers two clock hours.
  const current = nowHour === null ? null : shichenOf(nowHour).branch;
  return (
    <>
      <View style={styles.toggle}>
        <Toggle
          title={shown ? t.hide : t.show}
          open={shown}
          onToggle={setShown}
          testID="hours-toggle"
        />
      </View>
      {shown &&
        hoursAt(date, nowHour).map(({ branch, ganZhi, range, tianShen, tianShenType }) => (
          <View key={branch} style={[styles.row, branch === current && styles.current]}>
            <View style={styles.head}>
              <Text style={styles.branch}>{branch}</Text>
              <Text style={styles.ganZhi}>{ganZhi}</Text>
              {branch === current && <Text style={styles.now}>{t.now}</Text>}
            </View>
            <Text style={styles.range}>{range}</Text>
            <Text style={[styles.luck, tianShenType === '黄道' && styles.good]}>
              {t.path(tianShen, tianShenType)}
            </Text>
          </View>
        ))}
      {shown && <Text style={styles.note}>{t.note}</Text>}
    </>
  );
}

/**
 * Between midnight and one o'clock, the present 子 hour is the one that began the evening before.
 */
function hoursAt(date: DateText, nowHour: number | null): HourAlmanac[] {
  const hours = hoursOf(date);
  // Null fails this test too and gets the date's own list. At 23 that list is also right, as its
  // first row is the 子 that has just begun.
  if (nowHour !== 0) return hours;
  // At 00:30 on 10 October the running 子 began at 23:00 on the 9th, so the first row comes from
  // the 9th and the others from the 10th. With the 10th's own first row, the mark would fall on
  // the 子 of the coming night.
  return [...hoursOf(addDays(date, -1)).slice(0, 1), ...hours.slice(1)];
}

const hourStyles = sheetOf((c) => ({
  toggle: { borderTopWidth: 1, borderTopColor: c.lineSoft },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  current: {
    marginHorizontal: -8,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: c.track,
  },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 6, minWidth: 96 },
  branch: { fontSize: 15, fontWeight: '900', color: c.ink },
  ganZhi: { fontSize: 12, color: c.muted },
  now: { fontSize: 10, fontWeight: '900', color: c.brand },
  range: { fontSize: 12, color: c.muted },
  luck: { fontSize: 12, fontWeight: '800', color: c.muted },
  good: { color: c.ok },
  note: { marginTop: 8, fontSize: 11, lineHeight: 17, color: c.muted },
}));
