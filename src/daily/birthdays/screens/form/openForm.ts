import { type DateText, dateText, parseDate } from '@/base/dates';
import { newId } from '@/base/ids';
import { open } from '@/core/navigation';
import { heldOne } from '@/core/records';
import { app } from '@/core/state';
import {
  type AnniversaryDraft,
  type DatedDraft,
  draftFromAnniversary,
  emptyAnniversaryDraft,
  joinDraftDate,
  setDraftName,
} from '@/daily/birthdays/anniversaryDraft';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { anniversaryForm } from './screen';

/** A new record has its id from here on, so that saving it again makes no second one. */
export function openNewAnniversary(): void {
  openDraft(newId('ann'), emptyAnniversaryDraft(app().now));
}

/** What is known of a birthday or an anniversary. */
interface YearlyDay {
  /** Today, where nobody has said it. */
  date?: DateText;
  /** It is kept by the lunar calendar. */
  isLunar: boolean;
  /** The date has the year of the first one, and not that of the next. */
  hasYear?: boolean;
}

/** Opens the form on the birthday of somebody with a name, or on an anniversary that is called so. */
export function openNamedAnniversary(name: string, day: YearlyDay): void {
  const draft = setDraftName(emptyAnniversaryDraft(app().now), name);
  openDraft(newId('ann'), { ...draft, ...datedOf(day) }, day.date ? { isDated: true } : {});
}

function datedOf({ date = dateText(app().now), isLunar, hasYear = true }: YearlyDay): DatedDraft {
  const { lunar } = dayInfo(date);
  const { year, month, day } = isLunar ? lunar : parseDate(date);
  return {
    calendar: isLunar ? 'lunar' : 'solar',
    date: joinDraftDate(hasYear ? year : null, month, day),
    leapMonth: isLunar && lunar.leap,
    withYear: hasYear,
  };
}

/** Opens a blank form for the user's own birth. */
export function openOwnBirth(): void {
  const { now, settings } = app();
  const draft = { ...emptyAnniversaryDraft(now), name: settings.lang === 'zh' ? '我' : 'Me' };
  openDraft(newId('ann'), draft, { isSelf: true });
}

/** Opens the form on a stored record, as it is by then. */
export function editAnniversary(id: string): void {
  const record = heldOne(anniversaryList, id);
  if (record) openDraft(id, draftFromAnniversary(record), { isDated: true });
}

function openDraft(
  id: string,
  draft: AnniversaryDraft,
  more: { isSelf?: true; isDated?: true } = {},
): void {
  open(anniversaryForm, { id, draft, opened: draft, ...more });
}
