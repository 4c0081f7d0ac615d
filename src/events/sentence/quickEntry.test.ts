/*
 * Runs typed sentences through `parseQuickEvent` on a fixed day, so that expected dates don't
 * depend on the clock. The tables compare one-line summaries made by `brief`, where a row shows
 * the title that is left and what was understood. The last test carries an event on through
 * `quickEventToRaw` and `normalizeEvent`.
 */
import { expect, test } from 'vitest';
import { normalizeEvent } from '../event';
import { parseQuickEvent, type QuickEvent, quickEventToRaw } from './quickEntry';

/** A Wednesday, the 19th of the third lunar month. */
const TODAY = '2025-04-16';

/** "title | date start–end repeat/interval#nth -remind @location", without what isn't there. */
function brief({ title, date, start, end, repeat, interval, nth, remind, location }: QuickEvent) {
  // A missing field gives a falsy part, which the filter drops. `remind` is compared with null
  // because 0 is a real reminder and has to show as "-0"; an `nth` of -1, the last one, is truthy
  // and shows as "#-1".
  const parts = [
    date,
    start && ` ${start}`,
    end && `–${end}`,
    repeat !== 'none' && ` ${repeat}`,
    interval && `/${interval}`,
    nth && `#${nth}`,
    remind !== null && ` -${remind}`,
    location && ` @${location}`,
  ];
  return `${title} | ${parts.filter(Boolean).join('')}`;
}

const read = (sentence: string) => brief(parseQuickEvent(sentence, TODAY));

// Without a word for the time of day, 3点 is expected as 15:00 but 7点 as 07:00. Two hours from
// 19:00 end at 21:00; from 23:00 they would pass midnight, so the words stay in the title.
test.each([
  ['明天下午3点开会', '开会 | 2025-04-17 15:00'],
  ['周五3点开会', '开会 | 2025-04-18 15:00'],
  ['周二二十点开会', '开会 | 2025-04-22 20:00'],
  ['7点', '新日程 | 2025-04-16 07:00'],
  ['下午 3:30 开会', '开会 | 2025-04-16 15:30'],
  ['明天6:15的火车', '火车 | 2025-04-17 06:15'],
  ['晚上八点三刻跑步', '跑步 | 2025-04-16 20:45'],
  ['明早6点起床', '起床 | 2025-04-17 06:00'],
  ['周六晚7点一起吃饭', '一起吃饭 | 2025-04-19 19:00'],
  ['今晚和小李8点吃饭', '和小李 吃饭 | 2025-04-16 20:00'],
  ['下午三点钟10个人开会', '10个人开会 | 2025-04-16 15:00'],
  ['明天买一点水果', '买一点水果 | 2025-04-17'],
  ['下周一一点开会', '开会 | 2025-04-21 13:00'],
  ['周六下午打球', '打球 | 2025-04-19 14:00'],
  ['明晚聚餐两小时', '聚餐 | 2025-04-17 19:00–21:00'],
  ['9点开会1.5小时', '开会 | 2025-04-16 09:00–10:30'],
  ['晚上11点 两小时', '两小时 | 2025-04-16 23:00'],
  ['8:30pm 开会', '开会 | 2025-04-16 20:30'],
])('the time of %s', (sentence, event) => {
  expect(read(sentence)).toBe(event);
});

// Midnight after an evening belongs to the next date: 晚上12点 on the 16th is the 17th at 00:00,
// while 凌晨12点 stays on the 16th. An end earlier than its start, as in 21:00–01:00, runs past
// midnight and keeps the date of the start.
test.each([
  ['晚上12点', '2025-04-17 00:00'],
  ['今晚零点', '2025-04-17 00:00'],
  ['明天24点', '2025-04-18 00:00'],
  ['晚上1点', '2025-04-17 01:00'],
  ['凌晨12点', '2025-04-16 00:00'],
  ['每周五晚上12点', '2025-04-19 00:00 weekly'],
  ['晚上9点到1点', '2025-04-16 21:00–01:00'],
  ['22:00-01:00', '2025-04-16 22:00–01:00'],
  ['上午10点到2点', '2025-04-16 10:00–14:00'],
  ['上午9点到12点', '2025-04-16 09:00–12:00'],
  ['9点到下午2点', '2025-04-16 09:00–14:00'],
  ['下午3-5点半', '2025-04-16 15:00–17:30'],
  ['6点～8点', '2025-04-16 18:00–20:00'],
])('midnight and noon in %s', (sentence, event) => {
  expect(read(sentence)).toBe(`新日程 | ${event}`);
});

// Weeks begin on Monday, here 14 April, so 这周一 lies in the past and 下周日 is 14 + 7 + 6, the 27th. A
// day without a year or month is the next to come: 8 March moves to 2026, and the 31st skips
// April.
test.each([
  ['大后天体检', '体检 | 2025-04-19'],
  ['两个星期后复查', '复查 | 2025-04-30'],
  ['这周一交报告', '交报告 | 2025-04-14'],
  ['下周日爬山', '爬山 | 2025-04-27'],
  ['三月八日剪头发', '剪头发 | 2026-03-08'],
  ['12月25日（周四）聚会', '聚会 | 2025-12-25'],
  ['明年3月1日续签', '续签 | 2026-03-01'],
  ['28年6月1日护照到期', '护照到期 | 2028-06-01'],
  ['明天讨论5月1日的安排', '讨论5月1日的安排 | 2025-04-17'],
  ['31号盘点', '盘点 | 2025-05-31'],
  ['5/1 3点出发', '出发 | 2025-05-01 15:00'],
  ['去2号楼取快递', '去2号楼取快递 | 2025-04-16'],
  ['5号房租', '房租 | 2025-05-05'],
  ['6月底交论文', '交论文 | 2025-06-30'],
  ['下下个月3号复查', '复查 | 2025-06-03'],
  ['廿五號開會', '開會 | 2025-04-25'],
  ['5 月 20 日 晚上 8 点 和 3 个人吃饭', '和 3 个人吃饭 | 2025-05-20 20:00'],
  // No event lasts for days, so the title tells of the others.
  ['5月1日到5日去云南', '5月1日到5日去云南 | 2025-05-01'],
  ['5-7号出差', '5-7号出差 | 2025-05-05'],
  ['明后天出差', '明后天出差 | 2025-04-17'],
  ['周五前交报告', '交报告 | 2025-04-18'],
  ['农历八月十五回家', '回家 | 2025-10-06'],
  ['农历三月三去南宁', '去南宁 | 2026-04-19'],
  ['正月初一拜年', '拜年 | 2026-02-17'],
  ['妈妈农历生日八月十五', '妈妈农历生日 | 2025-10-06'],
  ['妈妈生日8月15（农历）', '妈妈生日 | 2025-10-06'],
  ['闰六月十五喝喜酒', '喝喜酒 | 2025-08-08'],
  ['下个月16号周五开会', '开会 | 2025-05-16'],
])('the day of %s', (sentence, event) => {
  expect(read(sentence)).toBe(event);
});

// The date is the first day of the series, not the day of typing: from Thursday 1 May, every
// Friday begins on 2 May. Half a day ahead is 720 minutes.
test.each([
  ['天天背单词', '背单词 | 2025-04-16 daily'],
  ['明天天津出差', '天津出差 | 2025-04-17'],
  ['每隔一天吃药', '吃药 | 2025-04-16 daily/2'],
  ['每周一次例会', '一次例会 | 2025-04-16 weekly'],
  ['每周一到周五早上8点打卡', '打卡 | 2025-04-16 08:00 weekdays'],
  ['每两周周四读书会 提前1小时提醒', '读书会 | 2025-04-17 weekly/2 -60'],
  ['从5月1日起每周五交周报', '交周报 | 2025-05-02 weekly'],
  ['每周五交周日的菜单', '交周日的菜单 | 2025-04-18 weekly'],
  ['每月31号盘点', '盘点 | 2025-05-31 monthly'],
  ['每月15发工资', '发工资 | 2025-05-15 monthly'],
  ['每3个月15号交保险', '交保险 | 2025-05-15 monthly/3'],
  ['每月最后一个周五交周报', '交周报 | 2025-04-25 monthlyNth#-1'],
  ['每月底交房租', '交房租 | 2025-04-30 monthlyLast'],
  ['每月初一吃素', '吃素 | 2025-04-28 lunarMonthly'],
  ['每年2月29日聚会', '聚会 | 2028-02-29 yearly'],
  ['每年腊月廿三祭灶', '祭灶 | 2026-02-10 lunarYearly'],
  // The next twelfth month is short, and a series that begins on its 29th never comes to the 30th.
  ['每年腊月三十吃年夜饭', '吃年夜饭 | 2024-02-09 lunarYearly'],
  ['爷爷生日农历二月三十 每年', '爷爷生日 | 2024-04-08 lunarYearly'],
  ['奶奶生日1945年农历八月初三 每年', '奶奶生日 | 1945-09-08 lunarYearly'],
  ['每月15号还款 提前半天', '还款 | 2025-05-15 monthly -720'],
])('the series of %s', (sentence, event) => {
  expect(read(sentence)).toBe(event);
});

// Patterns match a Simplified, half-width copy, but titles and places are cut from the typed text
// at the same positions.
test.each([
  ['後天下午三點半到五點 面試 ＠臺北車站', '面試 | 2025-04-18 15:30–17:00 @臺北車站'],
  ['每個月第二個禮拜六家長會', '家長會 | 2025-05-10 monthlyNth#2'],
  ['媽媽生日農曆臘月廿三 每年提醒', '媽媽生日 | 2026-02-10 lunarYearly -0'],
  ['別忘了明天交電費', '交電費 | 2025-04-17'],
])('%s keeps the characters that were typed', (sentence, event) => {
  expect(read(sentence)).toBe(event);
});

// A piece that can't be honoured must not be half read. April has no 31st, and 这个月 before 31号
// keeps it from being read alone, which would give 31 May.
test.each([
  '每隔100天换滤芯',
  '每周一、三、五健身',
  '每月第五个周五聚餐',
  '每月最后一个工作日报销',
  '每月5、15、25号浇水',
  '每年5月第二个周日母亲节',
  '这个月31号盘点',
  '每个工作日晚上12点关机',
  '提前60天提醒我续签证',
  '2月30日交房租',
  '农历八月0',
  '99999999999天后',
  '给 bob@example.com 写信',
  '？！@ ：- 到 点',
])('what no event can be stays whole as a title: %s', (sentence) => {
  expect(read(sentence)).toBe(`${sentence} | ${TODAY}`);
});

// 19 April is a Saturday, so a series on weekdays has to wait for Monday the 21st.
test('a series begins on the first day that it has', () => {
  expect(parseQuickEvent('周一到周五早上8点打卡', '2025-04-19').date).toBe('2025-04-21');
});

test('the event that a sentence stands for passes as one', () => {
  const event = parseQuickEvent('每两周周四下午3點讀書會 @圖書館', TODAY);
  // The pieces come in the order in which they were taken, not as they stand in the sentence: the
  // place before the time.
  expect(event.recognized).toEqual(['每两周周四', '@圖書館', '下午3點']);
  expect(normalizeEvent(quickEventToRaw(event))).toMatchObject({
    title: '讀書會',
    date: '2025-04-17',
    allDay: false,
    start: '15:00',
    repeat: 'weekly',
    interval: 2,
    location: '圖書館',
  });
});
