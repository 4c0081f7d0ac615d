import { addDays, type DateText, weekdayOf } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import { type CalendarAt, open } from '@/core/navigation';
import type { Event } from '@/daily/events/event';
import { nextOccurrence } from '@/daily/events/recurrence';
import { TextLink } from '@/ui/controls/TextLink';
import { useLang, useTexts } from '@/ui/text/contexts';
import { headingOf, TEXTS } from './eventsTexts';

interface SavedLineProps {
  event: Event;
  today: DateText;
}

/** Longer titles are cut, so that the day stays in sight on the same line. */
const LONGEST_TITLE = { zh: 12, en: 20 };

/** Says that an event has been saved, and for when: the list may not show that day. A tap leads there. */
export function SavedLine({ event, today }: SavedLineProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { title, start } = event;
  const date = nextOccurrence(event, today)?.date ?? event.date;
  const when = [dayOf(date, today, lang), start].filter(Boolean).join(' ');
  return (
    <TextLink
      title={t.saved(shortened(title, LONGEST_TITLE[lang]), when)}
      onPress={() => open<CalendarAt>({ key: 'calendar' }, { date, part: 'day' })}
      testID="event-saved"
    />
  );
}

/** "今天", "明天", or "周四" within a week; then as the headings of the list have it. */
function dayOf(date: DateText, today: DateText, lang: Lang): string {
  const t = TEXTS[lang];
  const near = { [today]: t.today, [addDays(today, 1)]: t.tomorrow }[date];
  const isInWeek = date > today && date < addDays(today, 7);
  return near ?? (isInWeek ? shortWeekday(lang, weekdayOf(date)) : headingOf(date, today, lang));
}
