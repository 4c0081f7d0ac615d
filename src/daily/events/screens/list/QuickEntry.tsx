import { useState } from 'react';
import { View } from 'react-native';
import { addDays, type DateText, dateText, type Moment, timeText, weekdayOf } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import type { RawEvent } from '@/daily/events/event';
import { nextOccurrence } from '@/daily/events/recurrence';
import { describeRepeat } from '@/daily/events/repeatText';
import {
  parseQuickEvent,
  type QuickEvent,
  quickEventToRaw,
} from '@/daily/events/sentence/quickEntry';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './eventsTexts';

interface QuickEntryProps {
  today: DateText;
  onEnter: (event: RawEvent) => void;
}

/** Outlives the screen, so that users can look something up on another tab and then go on writing. */
let written = '';

/** Reads a sentence while the user types, shows what it means, and hands that on when confirmed. */
export function QuickEntry({ today, onEnter }: QuickEntryProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(quickStyles);
  const { c, styles: shared } = useTheme();
  // 半小时后 counts from the minute in which it is typed, and again from the one in which it is entered.
  const [{ text, now }, setTyped] = useState(() => ({ text: written, now: thisMinute() }));
  // Once it has shown, the help stays: a list that moves under the finger is missed.
  const [wantsHelp, setWantsHelp] = useState(false);
  const write = (sentence: string) => {
    written = sentence;
    setTyped({ text: sentence, now: thisMinute() });
  };
  const event = text.trim() ? parseQuickEvent(text, now) : null;
  const enter = () => {
    if (!event) return;
    onEnter(quickEventToRaw(parseQuickEvent(text, thisMinute())));
    write('');
  };
  return (
    <View style={styles.box}>
      <TextInput
        style={shared.input}
        value={text}
        onChangeText={write}
        onFocus={() => setWantsHelp(true)}
        onSubmitEditing={enter}
        returnKeyType="done"
        placeholder={t.quickHint}
        placeholderTextColor={c.muted}
        accessibilityLabel={t.quickHint}
        testID="quick-entry"
      />
      {event && (
        <>
          <Text style={styles.preview} aria-live="polite" testID="quick-preview">
            <Text style={styles.title}>{event.title}</Text>
            {` · ${detailsOf(event, today, lang)}`}
          </Text>
          <Pressable style={styles.go} onPress={enter} testID="quick-go">
            <Text style={styles.goText}>{t.quickGo}</Text>
          </Pressable>
        </>
      )}
      {!event && wantsHelp && <Text style={styles.help}>{t.quickHelp}</Text>}
    </View>
  );
}

function thisMinute(): Moment {
  const now = new Date();
  return { date: dateText(now), time: timeText(now) };
}

/** "2025-10-07 周二（明天） · 15:00–16:00 · 每周 · 提前 1 小时提醒 · @三楼" */
function detailsOf(event: QuickEvent, today: DateText, lang: Lang): string {
  const t = TEXTS[lang];
  const { allDay, start, end, repeat, repeatUntil, remind, location } = event;
  // A series may count from a day that it leaves out.
  const date = nextOccurrence(quickEventToRaw(event), event.date)?.date ?? event.date;
  const weekday = (each: DateText) => shortWeekday(lang, weekdayOf(each));
  const near = { [today]: t.today, [addDays(today, 1)]: t.tomorrow }[date];
  const hints = [
    near,
    event.dayUnknown && t.dayUnknown,
    event.onlyOnce && t.onlyOnce,
    event.oneOfSeveral && t.oneOfSeveral,
  ];
  return [
    `${date} ${weekday(date)}${t.inBrackets(hints.filter((hint) => typeof hint === 'string'))}`,
    repeatUntil && t.until(`${repeatUntil} ${weekday(repeatUntil)}`),
    allDay ? t.allDay : [start, end].filter(Boolean).join('–'),
    // Days in a row are told by their last one.
    repeat !== 'none' && !(repeat === 'daily' && repeatUntil) && describeRepeat(event, lang),
    remind !== null && t.quickRemind(remind),
    location && `@${location}`,
  ]
    .filter(Boolean)
    .join(' · ');
}

const quickStyles = sheetOf((c) => ({
  box: { padding: 14, borderRadius: 16, backgroundColor: c.cardAlt },
  preview: { marginTop: 12, fontSize: 15, lineHeight: 23, color: c.inkSoft },
  title: { fontWeight: '800', color: c.ink },
  go: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, marginBottom: -8 },
  goText: { fontSize: 15, fontWeight: '800', color: c.brand },
  help: { marginTop: 10, fontSize: 12, lineHeight: 19, color: c.muted },
}));
