/*
 * Declares the page of the form: what its address may hold, its title, and what the component is
 * given. The address carries the draft itself, so it is checked field by field, and each field may
 * be absent.
 */
import {
  fields,
  isCount,
  isLongitude,
  isText,
  isUtcOffset,
  isYesNo,
  maybe,
  oneOf,
} from '@/base/checks';
import { isTimeText } from '@/base/dates';
import { screen } from '@/core/screen';
import type { AnniversaryDraft } from '@/daily/birthdays/anniversaryDraft';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { remindersSwitch } from '@/daily/reminders/remindersSwitch';

// The form completes a draft that lacks a field.
const isDraft = fields<AnniversaryDraft>({
  name: maybe(isText),
  kind: maybe(oneOf(['birthday', 'anniversary'])),
  calendar: maybe(oneOf(['solar', 'lunar'])),
  date: maybe(isText),
  leapMonth: maybe(isYesNo),
  withYear: maybe(isYesNo),
  birthTime: maybe(isTimeText),
  hourKnown: maybe(isYesNo),
  gender: maybe(oneOf([null, 'male', 'female'])),
  placeName: maybe(isText),
  longitude: maybe((value) => value === null || isLongitude(value)),
  utcOffset: maybe(isUtcOffset),
  remind: maybe(isYesNo),
  remindDaysBefore: maybe(isCount),
  milestones: maybe(isYesNo),
});

/**
 * The two flags are either true or absent; false is not among their values.
 */
export const anniversaryForm = screen({
  key: 'annForm',
  // The user's own birth comes first, as its title is the same whether it is saved or not. For
  // others, a saved id means editing.
  title: ({ read }, { id, isSelf }) => {
    if (isSelf) return { zh: '我的生辰', en: 'My birth profile' };
    return read(anniversaryList).some((record) => record.id === id)
      ? { zh: '编辑', en: 'Edit' }
      : { zh: '添加', en: 'Add' };
  },
  isForm: true,
  insideOnly: true,
  at: {
    id: isText,
    draft: isDraft,
    opened: maybe(isDraft),
    isSelf: maybe(oneOf([true])),
    isDated: maybe(oneOf([true])),
  },
  // The form has a named export, so it is picked out of the module once that has loaded.
  load: () => import('./AnniversaryForm').then((file) => file.AnniversaryForm),
  // Reads the list live, which is how the form tells a saved record from a new one.
  given: ({ read, today, settings }) => ({
    anniversaries: read(anniversaryList),
    remindersOn: read(remindersSwitch) === 1,
    today,
    homeName: settings.placeName,
  }),
});
