import { type DateParts, type DateText, parseDate } from '@/base/dates';
import { newId } from '@/base/ids';
import { open } from '@/core/navigation';
import { heldOne } from '@/core/records';
import { app } from '@/core/state';
import {
  type AnniversaryDraft,
  draftFromAnniversary,
  emptyAnniversaryDraft,
  joinDraftDate,
} from '@/daily/birthdays/anniversaryDraft';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { dayInfo, type LunarDateInfo } from '@/daily/calendar/dayInfo';
import { anniversaryForm } from './screen';

/** A new record has its id from here on, so that saving it again makes no second one. */
export function openNewAnniversary(): void {
  openDraft(newId('ann'), emptyAnniversaryDraft(app().now));
}

/** Opens the form on somebody's birthday; the year of birth is left out unless it is known. */
export function openNewBirthday(name: string, date: DateText, given: BirthdayGiven): void {
  const { isLunar, hasYear } = given;
  const { leap = false, ...own }: Partial<LunarDateInfo> & DateParts = isLunar
    ? dayInfo(date).lunar
    : parseDate(date);
  const draft: AnniversaryDraft = {
    ...emptyAnniversaryDraft(app().now),
    name,
    calendar: isLunar ? 'lunar' : 'solar',
    date: joinDraftDate(hasYear ? own.year : null, own.month, own.day),
    leapMonth: leap,
    withYear: hasYear,
  };
  openDraft(newId('ann'), draft, { isDated: true });
}

interface BirthdayGiven {
  /** It is kept by the lunar calendar. */
  isLunar: boolean;
  /** The date has the year of birth, and not that of the next birthday. */
  hasYear: boolean;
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
