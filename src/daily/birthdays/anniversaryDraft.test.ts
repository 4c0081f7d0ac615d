/*
 * Checks the pure functions that carry an anniversary form from an empty draft to a saved record
 * and back. The cases build a draft, pass it through the setters or the validator, and look at the
 * date text, the kind or the record that comes out. The date stays text along the way,
 * "YYYY-MM-DD" or "MM-DD", and is read with the draft's calendar, leap month and year switch.
 * Today is handed to the functions that need it, so those results don't hang on the clock.
 */
import { expect, test } from 'vitest';
import { dateText } from '@/base/dates';
import {
  type AnniversaryDraft,
  createAnniversary,
  draftFromAnniversary,
  draftMonthLength,
  draftWheelDate,
  emptyAnniversaryDraft,
  isOfThisYear,
  setDraftDate,
  setDraftLunarMonth,
  setDraftName,
  setDraftToday,
  setDraftWithYear,
  splitDraftDate,
  validateAnniversaryDraft,
} from './anniversaryDraft';

/**
 * Lends its year to dates without one: "03-15" becomes "2025-03-15" once a year is to be recorded.
 */
const TODAY = '2025-04-16';

/**
 * The name is filled in because validation looks at it first and would answer 'name' before it
 * reached the date. A case that gives no date gets the current day from the empty draft.
 */
const draft = (fields: Partial<AnniversaryDraft>): AnniversaryDraft => ({
  ...emptyAnniversaryDraft(),
  name: '妈妈',
  ...fields,
});

test('a name that says it is no birthday chooses the kind once, and the user has the last word', () => {
  const named = setDraftName(draft({ name: '妈妈忌' }), '妈妈忌日');
  expect(named.kind).toBe('anniversary');
  // The draft's name already says anniversary here, so the longer name is no news and the kind
  // that the user set back survives.
  expect(setDraftName({ ...named, kind: 'birthday' }, '妈妈忌日。').kind).toBe('birthday');
  expect(setDraftName(draft({}), '妈妈生日').kind).toBe('birthday');
  expect(setDraftName(draft({}), '結婚紀念日').kind).toBe('anniversary');
});

test.each<Partial<AnniversaryDraft>>([
  { hourKnown: true, birthTime: '08:30' },
  { gender: 'female' },
  { placeName: '上海', longitude: 121.47 },
])('a birth with %j stays one, whatever its new name says', (birth) => {
  // One known fact of the birth is enough to block the change: saving as an anniversary would null
  // the hour, the gender and the place.
  expect(setDraftName(draft(birth), '老婆 结婚十周年').kind).toBe('birthday');
});

test.each([
  [{ name: ' ' }, 'name'],
  [{ date: '2024/02/05' }, 'date'],
  [{ date: '2024-2-5' }, null],
  [{ date: '13-01' }, 'range'],
  [{ date: '02-30' }, 'range'],
  [{ date: '1990-04-31' }, 'range'],
  [{ date: '02-29' }, null],
  [{ date: '2023-02-29' }, 'range'],
  [{ date: '2023-02-29', withYear: false }, null],
  [{ date: '02-30', calendar: 'lunar' }, null],
  [{ date: '02-31', calendar: 'lunar' }, 'range'],
] as const)('%o can be saved unless something is wrong: %s', (fields, problem) => {
  // Form comes before existence: "2024-2-5" passes because one digit will do, while "13-01" has
  // the right form but no such month. With withYear false the typed year is ignored, so 29
  // February of 2023 is judged as a plain "02-29".
  expect(validateAnniversaryDraft(draft(fields))).toBe(problem);
});

test('a record edited without a change stays what it was', () => {
  const fields = {
    date: '1960-06-05',
    calendar: 'lunar',
    leapMonth: true,
    hourKnown: true,
    birthTime: '08:30',
    placeName: '纽约',
    longitude: -74.01,
    utcOffset: -5,
  } as const;
  const record = createAnniversary(draft(fields));
  expect(record).toMatchObject({ startYear: 1960, month: 6, day: 5, utcOffset: -5 });
  // Without the id as second argument a new one would be made. The creation time is stamped anew
  // on each call, hence it is copied back before the comparison.
  const again = createAnniversary(draftFromAnniversary(record), record.id);
  expect({ ...again, createdAt: record.createdAt }).toEqual(record);
});

test.each([
  [
    { kind: 'anniversary', hourKnown: true, placeName: '上海', longitude: 121.47 },
    { birthTime: null, hourKnown: false, gender: null, placeName: null, utcOffset: null },
  ],
  [
    { date: '1960-06-05', withYear: false },
    { startYear: null, milestones: false },
  ],
  [{ leapMonth: true }, { leapMonth: false }],
] as const)('%o leaves %o', (fields, kept) => {
  // Fields that don't fit the kind, the calendar or the year switch are cleared on saving, though
  // the draft still holds them.
  expect(createAnniversary(draft(fields))).toMatchObject(kept);
});

test.each([
  ['solar', '2025-08-01', false],
  ['lunar', '2025-06-08', true],
] as const)('today on the %s calendar is %s', (calendar, date, leapMonth) => {
  // The draft starts on another day, so a setter that did nothing would fail. 1 August 2025 is the
  // eighth day of the second, leap sixth month, which is why the lunar case must also switch
  // leapMonth on.
  const begun = draft({ calendar, date: '2025-07-31' });
  expect(setDraftToday(begun, '2025-08-01')).toMatchObject({ date, leapMonth });
});

test.each([
  ['1990-03-15', false, '03-15'],
  ['03-15', true, '2025-03-15'],
  ['1990-03-15', true, '1990-03-15'],
])('%s with its year recorded or not (%s) is %s', (date, withYear, result) => {
  // Turning the year off cuts it from the text, so turning it on again can bring back no more than
  // the year of today.
  expect(setDraftWithYear(draft({ date }), withYear, TODAY)).toMatchObject({
    withYear,
    date: result,
  });
});

test.each([
  ['2024-00-15', { year: 2024, month: 1, day: 15 }],
  ['02-29', { year: null, month: 2, day: 29 }],
  ['', { year: null, month: 1, day: 1 }],
])('the date "%s" in numbers', (text, parts) => {
  // A zero counts as missing, so month "00" becomes 1. An empty text splits into a single part,
  // too few for a date, and gets the defaults.
  expect(splitDraftDate(text)).toEqual(parts);
});

test.each([
  [{ date: '2027-08-15' }, true],
  [{ date: '2026-08-15' }, false],
  // In January the lunar year is still the one before, and a switch of the calendar keeps the year's number.
  [{ date: '2026-08-15', calendar: 'lunar' }, true],
  [{ date: '2027-08-15', calendar: 'lunar' }, true],
  [{ date: '1962-08-15', calendar: 'lunar' }, false],
  [{ date: '08-15', withYear: false }, false],
] as const)('in January 2027, %o is of this year: %s', (fields, isPresent) => {
  // On 10 January 2027 the lunar year is still 2026, so a lunar draft passes with either number
  // and a solar one with 2027 alone.
  expect(isOfThisYear(draft(fields), '2027-01-10')).toBe(isPresent);
});

test('a leap month stays in a year that lacks it', () => {
  // The sixth month came twice in 2025, but not in 2024.
  const born = draft({ calendar: 'lunar', date: '2025-06-30', leapMonth: true });
  // Changing the year rewrites the date text alone; the leap flag is neither checked nor cleared.
  const earlier = setDraftDate(born, { year: 2024 }, TODAY);
  expect(createAnniversary(earlier)).toMatchObject({ month: 6, leapMonth: true });

  // The leap sixth month of 2025 has 29 days, so picking it pulls day 30 back to 29.
  const picked = setDraftLunarMonth(born, { month: 6, leap: true }, TODAY);
  expect(picked.date).toBe('2025-06-29');
});

test('without a year a lunar month offers its 30th day, whatever this year has', () => {
  const fields = { calendar: 'lunar', leapMonth: true } as const;
  expect(draftMonthLength(draft({ ...fields, date: '2025-06-01' }), TODAY)).toBe(29);
  expect(draftMonthLength(draft({ ...fields, date: '06-01', withYear: false }), TODAY)).toBe(30);
});

test.each([
  ['1990-05-04', '1990-05-04'],
  ['2023-02-30', '2023-02-28'],
  ['02-29', '2000-02-29'],
])('the wheels of %s stand at %s', (date, shown) => {
  // "MM-DD" is five characters long, so a longer text is one with a year. Yearless dates are shown
  // in a leap year, which lets "02-29" stand; in 2023 day 30 is cut to 28.
  const wheels = draftWheelDate(draft({ date, withYear: date.length > 5 }), TODAY);
  expect(dateText(wheels)).toBe(shown);
});
