/*
 * Checks the printed months by picking texts out of the HTML string that monthPrintHtml returns,
 * without a browser. The cases cover the lunar heading, the weekday order, the source of days off,
 * the limit on marks and the Traditional script. Personal marks are built with personalMarks, so
 * the path from events and anniversaries to the page is tested too.
 */
import { beforeAll, expect, test } from 'vitest';
import type { Lang } from '@/base/language/lang';
import { prepareScript } from '@/base/script/script';
import { normalizeAnniversary } from '@/daily/birthdays/anniversary';
import { normalizeEvent } from '@/daily/events/event';
import { type MonthPrint, monthPrintHtml } from './monthPrint';
import { personalMarks } from './personalMarks';

// The conversion to Traditional characters is a plain synchronous call within monthPrintHtml, so
// its preparation has to come first.
beforeAll(prepareScript);

/**
 * One month with weeks from Sunday and no marks; what a test passes in look replaces these.
 */
const printed = (from: string, look: Partial<MonthPrint> = {}) =>
  monthPrintHtml({ from, count: 1, weekStart: 0, marks: {}, traditional: false, ...look });

/** The texts of the elements that match. */
const textsOf = (html: string, tag: string) =>
  [...html.matchAll(new RegExp(`<${tag}\\b[^>]*>(.*?)</${tag}>`, 'gs'))].map(([, text = '']) =>
    text.replace(/<[^>]+>/g, ''),
  );

test.each([
  // Spring has begun on the 4th, but the year of the horse begins on the 17th.
  ['2026-02-01', '农历乙巳年（蛇）腊月 — 丙午年（马）正月'],
  ['2027-01-01', '农历丙午年（马） 冬月—腊月'],
  ['2025-08-01', '农历乙巳年（蛇） 闰六月—七月'],
])('the page of %s is headed %s', (from, heading) => {
  // The title and the lunar line run together once their tags are gone, hence toContain.
  expect(textsOf(printed(from), 'header')[0]).toContain(heading);
});

test('months run on over the year, and each names the source of its own days off', () => {
  const html = printed('2024-12-01', { count: 2, weekStart: 1 });
  expect(textsOf(html, 'h1')).toEqual(['2024年12月', '2025年1月']);
  // Two pages have fourteen heads; the first seven belong to December. A weekStart of 1 moves each
  // head by one place, so Monday leads.
  expect(textsOf(html, 'th').slice(0, 7).join('')).toBe('一二三四五六日');
  expect(textsOf(html, 'footer')).toEqual([
    expect.stringContaining('岚书尚未收录 2024 年的放假安排，本页未标注放假与调休'),
    expect.stringContaining('放假与调休依据：国办发明电〔2024〕12号'),
  ]);
});

test('a day shows three of its marks and says how many there are; what the user wrote is text', () => {
  const day = { date: '2026-08-31', allDay: true };
  const events = ['<b>组会</b>', '晨读 & 早饭', '体检', '看牙'].map((title) =>
    normalizeEvent({ ...day, title }),
  );
  const mother = { id: 'm', name: '妈妈', kind: 'birthday', calendar: 'solar', month: 8 } as const;
  const anniversaries = [normalizeAnniversary({ ...mother, day: 31 })];
  const marksIn = (lang: Lang) =>
    personalMarks(events, anniversaries, '2026-08-01', '2026-08-31', lang);
  const marks = marksIn('zh');
  const html = printed('2026-08-01', { marks });
  // The first paragraph is the lunar line of the page's header; the rest belong to the one day
  // with marks.
  const [, ...lines] = textsOf(html, 'p');
  // Four events and one birthday make five marks: three are shown, and a fourth line gives the
  // total, not the remainder.
  expect(lines).toHaveLength(4);
  // textsOf strips real tags, so the title keeps its b only if it was escaped.
  expect(lines).toContain('&lt;b&gt;组会&lt;/b&gt;');
  expect(lines.at(-1)).toBe('等 5 项');
  expect(lines).toContain('妈妈生日');
  expect(marksIn('en')['2026-08-31']?.[0]).toBe("妈妈's birthday");
});

test('who reads Traditional characters gets them', () => {
  const html = printed('2026-10-01', { traditional: true });
  expect(html).toContain('lang="zh-Hant"');
  expect(html).toContain('國慶節');
});
