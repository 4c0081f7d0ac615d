import { expect, test } from 'vitest';
import { parseQuickEvent } from './quickEntry';

/** A Wednesday morning. */
const NOW = { date: '2026-05-13', time: '08:20' };

const DAYS = [
  ['明天', '2026-05-14'],
  ['大后日', '2026-05-16'],
  ['3日后', '2026-05-16'],
  ['周五', '2026-05-15'],
  ['下周三', '2026-05-20'],
  ['周六（5.23）', '2026-05-23'],
  ['20号', '2026-05-20'],
  ['6月2日', '2026-06-02'],
  ['6/2', '2026-06-02'],
  ['2026-06-02', '2026-06-02'],
] as const;

/** A part of the day, an hour, and when that is. */
const HOURS = [
  ['早上', '6点', '06:00'],
  ['上午', '十点半', '10:30'],
  ['下午', '5点', '17:00'],
  ['晚上', '八点一刻', '20:15'],
  ['', ' 14:30', '14:30'],
] as const;

/** How people put them together, and what is left as the title. */
const ORDERS: [order: (day: string, part: string, hour: string) => string, title: string][] = [
  [(day, part, hour) => `${day}${part}${hour}看牙`, '看牙'],
  [(day, part, hour) => `看牙，${day}${part}${hour}`, '看牙'],
  [(day, part, hour) => `${day}${part}我们${hour}出发`, '我们 出发'],
  [(day, part, hour) => `${day}${part}去爬山，${hour}集合`, '去爬山，集合'],
  [(day, part, hour) => `晚上加班，${day}${part}${hour}到公司`, '晚上加班，到公司'],
  [(day, part, hour) => `${day}${part}${hour}开会，下班后去超市`, '开会，下班后去超市'],
  [(day, part, hour) => `${day}带天天去中山路18号，${part}${hour}`, '带天天去中山路18号'],
];

const read = (sentence: string) => parseQuickEvent(sentence, NOW);

/** The sentences that are read in another way than follows from their parts. */
function misread(expected: [sentence: string, fields: object][]) {
  return expected.flatMap(([sentence, fields]) => {
    const event = read(sentence);
    const is = Object.fromEntries(Object.keys(fields).map((key) => [key, event[key as 'date']]));
    return JSON.stringify(is) === JSON.stringify(fields) ? [] : [{ sentence, is }];
  });
}

test('a day and an hour are read in all their usual orders', () => {
  const sentences = DAYS.flatMap(([day, date]) =>
    HOURS.flatMap(([part, hour, start]) =>
      ORDERS.map(([order, title]): [string, object] => [
        order(day, part, hour),
        { title, date, start, repeat: 'none' },
      ]),
    ),
  );
  expect(misread(sentences)).toEqual([]);
});

test('what has been moved is at its new moment, and what may be moved stays', () => {
  const sentences = DAYS.flatMap(([day, date]) =>
    HOURS.flatMap(([part, hour, start]): [string, object][] => {
      const at = day + part + hour;
      const is = { date, start, movedFrom: '后天下午4点', unused: undefined };
      const was = { date: '2026-05-15', start: '16:00', movedFrom: undefined };
      return [
        [`后天下午4点的会改到${at}`, is],
        [`因为下雨，后天下午4点的会推迟到${at}了`, is],
        [`后天下午4点爬山，下雨改到${at}`, was],
        [`后天下午4点的会能不能改到${at}`, was],
        [`后天下午4点打电话把会改到${at}`, was],
      ];
    }),
  );
  expect(misread(sentences)).toEqual([]);
});

test('a reminder rings at its own moment, wherever that stands', () => {
  const asks = ['提醒我', '叫我一声', '通知我'].flatMap(
    (ask) =>
      [
        [`前一天晚上8点${ask}`, 24 * 60],
        [`明天晚上8点${ask}`, 5 * 24 * 60],
        [`提前一小时${ask}`, 60],
        [`到点${ask}`, 0],
      ] as const,
  );
  const sentences = asks.flatMap(([ask, remind]) =>
    ['，', '', '，麻烦', '，请', '，帮我'].map((link): [string, object] => [
      `下周二晚上8点看演出${link}${ask}`,
      { title: '看演出', date: '2026-05-19', start: '20:00', remind },
    ]),
  );
  expect(misread(sentences)).toEqual([]);
});
