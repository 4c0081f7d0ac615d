/*
 * Shows the rows for the date of an event, for the choice between all day and set hours, and for
 * start and end. The draft holds texts while the pickers work with Date objects, so each row
 * converts on the way in and on the way out. Date, all-day and start go through setters of
 * eventDraft, whereas the end is put into the draft directly. The rows for the hours are there
 * only while the event isn't all-day.
 */
import { View } from 'react-native';
import { dateOf, dateOfTime, dateText, timeText, weekdayOf } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { secondDateIn } from '@/daily/calendar/englishNames';
import { type EventDraft, setAllDay, setDate, setStart } from '@/daily/events/eventDraft';
import { FieldCard, MomentRow } from '@/ui/forms/FieldRow';
import { Segment } from '@/ui/forms/Segment';
import { useLang, useTexts } from '@/ui/text/contexts';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { TEXTS } from './eventFormTexts';

interface WhenFieldsProps {
  /**
   * What the form began with; setDate takes it beside the current draft.
   */
  opened: EventDraft;
  draft: EventDraft;
  onChange: (draft: EventDraft) => void;
}

/** The day of an event, and its hours. */
export function WhenFields({ opened, draft, onChange }: WhenFieldsProps) {
  const styles = useStyles(whenStyles);
  const lang = useLang();
  const t = useTexts(TEXTS);
  // An end at or before the start counts as the next day: 22:00 to 06:00 shows “06:00, next day”.
  // The times are compared as strings, which works because their hours have two digits. With no
  // end set, the row says so and its picker opens at 09:00.
  const { date, allDay, start, end } = draft;
  return (
    <FieldCard>
      <MomentRow
        label={t.date}
        value={dayText(draft, lang)}
        mode="date"
        moment={dateOf(date)}
        onPick={(picked) => onChange(setDate(draft, dateText(picked), opened))}
        testID="event-date"
      />
      <View style={styles.segment}>
        <Segment
          label={t.time}
          bare
          value={allDay}
          options={[
            [true, t.allDay],
            [false, `${t.start} / ${t.end}`],
          ]}
          onChange={(chosen) => onChange(setAllDay(draft, chosen))}
          testID="event-allday"
        />
      </View>
      {!allDay && (
        <>
          <MomentRow
            label={t.start}
            value={start}
            mode="time"
            moment={dateOfTime(start)}
            onPick={(picked) => onChange(setStart(draft, timeText(picked)))}
            testID="event-start"
          />
          <MomentRow
            label={t.end}
            value={end && end <= start ? t.nextDay(end) : end || t.noEnd}
            mode="time"
            moment={dateOfTime(end || '09:00')}
            onPick={(picked) => onChange({ ...draft, end: timeText(picked) })}
            testID="event-end"
          />
        </>
      )}
    </FieldCard>
  );
}

/** "2025-10-06 周一", with the lunar date if the event repeats by it. */
function dayText({ date, repeat }: EventDraft, lang: Lang): string {
  const day = `${date} ${shortWeekday(lang, weekdayOf(date))}`;
  // Lunar rules are recognised by the start of their name, so a new one needs the same prefix to
  // get its lunar date shown.
  if (!repeat.startsWith('lunar')) return day;
  return `${day} · ${secondDateIn(lang, dayInfo(date).lunar)}`;
}

const whenStyles = sheetOf(() => ({
  segment: { paddingHorizontal: 12, paddingBottom: 12, paddingTop: 2 },
}));
