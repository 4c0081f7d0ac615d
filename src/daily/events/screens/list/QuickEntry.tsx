import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { addDays, type DateText, type Moment, weekdayOf } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { secondDateIn } from '@/daily/calendar/englishNames';
import { normalizeEvent } from '@/daily/events/event';
import { nextOccurrence } from '@/daily/events/recurrence';
import { aheadText, leadsOf } from '@/daily/events/reminderLeads';
import { describeRepeat } from '@/daily/events/repeatText';
import type { QuickEvent } from '@/daily/events/sentence/quickEntry';
import { useLang, useTexts } from '@/ui/text/contexts';
import { LiveView } from '@/ui/text/Live';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './eventsTexts';

interface QuickEntryProps {
  now: Moment;
  text: string;
  /** What the sentence means; null while there is none. */
  event: QuickEvent | null;
  /** The user hasn't got any events yet. */
  isNew: boolean;
  /** Tells of the event that was saved last. */
  saved?: ReactNode;
  onWrite: (text: string) => void;
  onEnter: () => void;
}

/** Longer titles are cut, so that the day and the button below stay in sight. */
const LONGEST_TITLE = 60;

/** Takes a sentence, and shows what it means while the user types. */
export function QuickEntry(props: QuickEntryProps) {
  const { now, text, event, isNew, saved, onWrite, onEnter } = props;
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(quickStyles);
  const { c, styles: shared } = useTheme();
  // The help stays once it has shown, or the list below would move just as the user taps on it.
  const [wantsHelp, setWantsHelp] = useState(false);
  return (
    <View style={styles.box}>
      <TextInput
        style={shared.input}
        value={text}
        onChangeText={onWrite}
        onFocus={() => setWantsHelp(true)}
        onSubmitEditing={event ? onEnter : undefined}
        returnKeyType="done"
        placeholder={t.quickHint}
        placeholderTextColor={c.muted}
        accessibilityLabel={t.quickHint}
        testID="quick-entry"
      />
      {event && (
        <Text style={styles.preview} aria-live="polite" testID="quick-preview">
          <Text style={styles.title}>{shortened(event.title, LONGEST_TITLE)}</Text>
          {` · ${detailsOf(event, now, lang)}`}
        </Text>
      )}
      {!event && isNew && wantsHelp && <Text style={styles.help}>{t.quickHelp}</Text>}
      <LiveView style={styles.saved} aria-live="polite">
        {saved}
      </LiveView>
    </View>
  );
}

/** Before this hour, people who are still up may take the new day for 明天. */
const DAWN = '04:00';

/** "2025-10-07 周二（明天） · 15:00–16:00 · 每周 · 提前 1 小时提醒 · @三楼" */
function detailsOf(event: QuickEvent, now: Moment, lang: Lang): string {
  const { date: today, time } = now;
  const t = TEXTS[lang];
  const { allDay, start, end, beforeNoon, repeat, interval = 1, repeatUntil, location } = event;
  // The series may leave out its first day, so the next one is shown.
  const date = nextOccurrence(event, event.date)?.date ?? event.date;
  const weekday = (each: DateText) => shortWeekday(lang, weekdayOf(each));
  const leads = leadsOf(normalizeEvent(event));
  const lost = leadsOf(event).find((lead) => !leads.includes(lead));
  const isRow = repeat === 'daily' && repeatUntil && interval === 1;
  const near = { [today]: t.today, [addDays(today, 1)]: t.tomorrow }[date];
  const hints = [
    near,
    event.lunarGuess && t.lunar(secondDateIn(lang, dayInfo(date).lunar)),
    near === t.tomorrow && time < DAWN && t.isAlready(weekday(today)),
    isOver(event, now) && t.isOver,
    event.dayUnknown && t.dayUnknown,
    event.onlyOnce && t.onlyOnce,
    event.oneOfSeveral && t.oneOfSeveral,
    event.movedFrom && t.movedFrom(event.movedFrom),
    event.unused && t.unused(event.unused),
    lost !== undefined && t.unused(aheadText(lost, allDay, lang)),
  ];
  return [
    `${date} ${weekday(date)}${t.inBrackets(hints.filter((hint) => typeof hint === 'string'))}`,
    repeatUntil && t.until(`${repeatUntil} ${weekday(repeatUntil)}`),
    allDay
      ? t.allDay
      : `${[start, end].filter(Boolean).join('–')}${t.inBrackets(beforeNoon ? [t.ifBeforeNoon(beforeNoon)] : [])}`,
    // Several days in a row are told by their last one, without "every day".
    repeat !== 'none' && !isRow && describeRepeat(event, lang),
    ...leads.map((lead) => t.quickRemind(lead, allDay)),
    location && `@${location}`,
  ]
    .filter(Boolean)
    .join(' · ');
}

/** Whether its last day is over, or its hour today. */
function isOver(event: QuickEvent, { date: today, time }: Moment): boolean {
  const { date, repeat, start = time, end = start } = event;
  const isOnlyToday = repeat === 'none' && date === today;
  return !nextOccurrence(event, today) || (isOnlyToday && start <= end && end < time);
}

const quickStyles = sheetOf((c) => ({
  box: { padding: 14, borderRadius: 16, backgroundColor: c.cardAlt },
  preview: { marginTop: 12, fontSize: 15, lineHeight: 23, color: c.inkSoft },
  title: { fontWeight: '800', color: c.ink },
  // The line in here has room of its own, because it can be tapped.
  saved: { marginTop: 6, marginBottom: -6 },
  help: { marginTop: 10, fontSize: 12, lineHeight: 19, color: c.muted },
}));
