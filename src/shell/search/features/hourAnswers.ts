/*
 * Answers questions about the Chinese double-hours with one line of text in the language of the
 * query. Two readers look at the text: namedHour finds a double-hour called by its branch or its
 * animal, and timeIn finds a clock time. doubleHour tries the name, then the time, then the
 * present hour, while luckyHoursOfDay takes the list of a whole day and joins neighbouring lucky
 * hours into spans. namedHour and animalHour are constants that stand below their users, so
 * neither answer may be run before the module has loaded.
 */
import { parseTime, timeOfMinutes } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { app } from '@/core/state';
import { hoursOf } from '@/daily/calendar/almanac/dayAlmanac';
import { nameIn } from '@/daily/calendar/englishNames';
import { SHICHEN, shichenOf } from '@/daily/calendar/hours/shichen';
import { ANIMALS } from '@/daily/calendar/zodiac';
import { sentence } from '@/daily/events/sentence/sentence';
import { readTime } from '@/daily/events/sentence/time';
import { joined, type SearchQuery } from '../result';
import { ofDay } from './dayAnswers';
import type { Answer } from './feature';

/** The double-hour that is named, or the one of the hour that is named, or the present one. */
export function doubleHour({ text, lang }: SearchQuery): Answer {
  // A name beats a clock time: with both in the text, the time is read but has no say in the
  // answer.
  const named = namedHour(text);
  const time = timeIn(text);
  // The hour alone is enough, since double-hours change on the full hour: 15:20 is looked up as
  // 15. The present comes from the app's state and not from a new Date, so the answer goes by the
  // same clock as the app.
  const { branch, range } = named ?? shichenOf(time ? parseTime(time).hour : app().now.getHours());
  const hours = { zh: `${branch}时，${range}`, en: `${branch}, ${range}` }[lang];
  // Whoever names a double-hour wants its range, so no time and no "Now" goes before it.
  if (named) return { line: capitalized(hours) };
  // Past this point a null time means that the present hour was used, which is why it turns into
  // 现在 or "Now".
  return {
    line: lang === 'zh' ? `${time ? `${time} ` : '现在'}是${hours}` : `${time ?? 'Now'}: ${hours}`,
  };
}

/** The lucky hours of a day; before them the luck of the one that is named. */
export const luckyHoursOfDay = ofDay((date, lang, text) => {
  const all = hoursOf(date);
  const time = timeIn(text);
  // Null when the text names no hour. The present hour is no fallback here, because the question
  // is about a date that needn't be today.
  const asked = namedHour(text) ?? (time ? shichenOf(parseTime(time).hour) : null);
  // With nothing asked, the branch compared is undefined and matches no entry, so found stays
  // undefined and the answer has only the spans.
  const found = all.find(({ branch }) => branch === asked?.branch);
  // Runs of lucky double-hours as full hours from 0 to 23, in the order of the loop below.
  const spans: { from: number; to: number }[] = [];
  // The first double-hour is that of the coming night.
  const [first, ...others] = all;
  // The hour that starts at 23 goes last, so that it can join the one from 21. Left in front, it
  // would split the evening and open the list with the night. An empty day skips the loop.
  for (const { luck, range } of first ? [...others, first] : others) {
    const from = Number(range.slice(0, 2));
    // Past midnight the count starts again: 23 + 2 = 25 gives 1.
    const to = (from + 2) % 24;
    const last = spans.at(-1);
    // An unlucky hour leaves a gap, and the next lucky one then no longer starts where the last
    // span ended.
    if (luck !== '吉') continue;
    // last is the very object in spans, so this lengthens the span in place. Lucky hours from 1, 3
    // and 7 become 1–5 and 7–9.
    if (last?.to === from) last.to = to;
    else spans.push({ from, to });
  }
  // A span may run over midnight: with 21 and 23 both lucky it reads 21–1.
  const hours = spans.map(({ from, to }) => `${from}–${to}`);
  return lang === 'zh'
    ? joined(
        found && `${found.branch}时（${found.range}）${found.luck}`,
        `吉时：${hours.join('、')} 点`,
      )
    : joined(
        found && `${found.range} is ${nameIn('en', found.luck)}`,
        `lucky hours ${hours.join(', ')}`,
      );
});

/** 午时, "rat hour" */
const namedHour = (text: string) =>
  SHICHEN.find(
    ({ branch }, index) => text.includes(`${branch}时`) || text.includes(animalHour(index)),
  );

/**
 * The index is that of SHICHEN, so both tables must keep the same order, the rat beside 子. The
 * name is put in lower case because namedHour compares it with the text as it stands.
 */
const animalHour = (index: number): string =>
  `${nameIn('en', ANIMALS[index] ?? '').toLowerCase()} hour`;

/** 上午 names no hour. */
function timeIn(text: string): string | null {
  // Without a digit or 点 the text is not parsed at all, so a mere part of the day gives null and
  // the callers go on to their next choice.
  if (!/[\d点]/.test(text)) return null;
  const minutes = readTime(sentence(text), '00:00')?.start;
  // Compared with undefined and not tested for truth, because midnight is 0 minutes and a real
  // time.
  return minutes === undefined ? null : timeOfMinutes(minutes);
}
