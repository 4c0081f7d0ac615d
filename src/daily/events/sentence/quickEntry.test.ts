import { expect, test } from 'vitest';
import { normalizeEvent } from '../event';
import { nextOccurrence } from '../recurrence';
import { parseQuickEvent, type QuickEvent, quickEventToRaw } from './quickEntry';

/** A Wednesday, the 19th of the third lunar month. */
const TODAY = '2025-04-16';

/** "title | first day start–end repeat/interval#nth since anchor to until -remind @location", without what isn't there. */
function brief(event: QuickEvent) {
  const { title, date, start, end, repeat, interval, nth, repeatUntil, remind, location } = event;
  const first = nextOccurrence(quickEventToRaw(event), date)?.date;
  const parts = [
    first,
    start && ` ${start}`,
    end && `–${end}`,
    repeat !== 'none' && ` ${repeat}`,
    interval && `/${interval}`,
    nth && `#${nth}`,
    first !== date && ` since ${date}`,
    repeatUntil && ` to ${repeatUntil}`,
    remind !== null && ` -${remind}`,
    location && ` @${location}`,
  ];
  return `${title} | ${parts.filter(Boolean).join('')}`;
}

const at = (date: string, time = '00:00') => ({ date, time });
const read = (sentence: string) => brief(parseQuickEvent(sentence, at(TODAY)));

test.each([
  ['明天下午3点开会', '开会 | 2025-04-17 15:00'],
  ['周五3点开会', '开会 | 2025-04-18 15:00'],
  ['周二二十点开会', '开会 | 2025-04-22 20:00'],
  ['7点', '新日程 | 2025-04-16 07:00'],
  ['明天早八有课', '有课 | 2025-04-17 08:00'],
  ['下午 3:30 开会', '开会 | 2025-04-16 15:30'],
  ['明天5:30的火车', '火车 | 2025-04-17 05:30'],
  ['晚上八点三刻跑步', '跑步 | 2025-04-16 20:45'],
  ['明早6点起床', '起床 | 2025-04-17 06:00'],
  ['周六晚7点一起吃饭', '一起吃饭 | 2025-04-19 19:00'],
  ['今晚和小李8点吃饭', '和小李 吃饭 | 2025-04-16 20:00'],
  ['下午三点钟10个人开会', '10个人开会 | 2025-04-16 15:00'],
  ['明天买一点水果', '买一点水果 | 2025-04-17'],
  ['三点三十张总来访', '张总来访 | 2025-04-16 15:30'],
  ['下周一一点开会', '开会 | 2025-04-21 13:00'],
  ['周六下午打球', '打球 | 2025-04-19 14:00'],
  ['明晚聚餐两小时', '聚餐 | 2025-04-17 19:00–21:00'],
  ['9点开会1.5小时', '开会 | 2025-04-16 09:00–10:30'],
  ['晚上11点 两小时', '两小时 | 2025-04-16 23:00'],
  ['8:30pm 开会', '开会 | 2025-04-16 20:30'],
  ['明儿个一早买鱼，提醒我一声', '一早买鱼 | 2025-04-17 -0'],
  ['周六同学聚会，晚上六点，带相册', '同学聚会，带相册 | 2025-04-19 18:00'],
  ['今晚加班到10点，带电脑', '加班，带电脑 | 2025-04-16 19:00–22:00'],
  ['明天下午开会到五点', '开会 | 2025-04-17 14:00–17:00'],
  ['今晚看球到1点', '看球 | 2025-04-16 19:00–01:00'],
  ['从3点开会到5点', '开会 | 2025-04-16 15:00–17:00'],
  // An event can't have an end without a start, or one days later, so the title keeps it.
  ['明天开会到下午五点', '开会到下午五点 | 2025-04-17'],
  ['周六值班到晚上8点半', '值班到晚上8点半 | 2025-04-19'],
  ['明天9点出差到后天下午5点', '出差到后天下午5点 | 2025-04-17 09:00'],
  ['会议改到周五下午3点', '会议 | 2025-04-18 15:00'],
  ['明早6点起来做早饭', '起来做早饭 | 2025-04-17 06:00'],
  ['到10点叫我', '叫我 | 2025-04-16 10:00'],
  ['下午茶三点半', '下午茶 | 2025-04-16 15:30'],
  ['下午茶馆见', '茶馆见 | 2025-04-16 14:00'],
  ['中午饭和小李吃', '中午饭和小李吃 | 2025-04-16'],
  ['明天中午饭局', '饭局 | 2025-04-17 12:00'],
  ['明晚饭7点', '晚饭 | 2025-04-17 19:00'],
  ['晚会8点', '晚会 | 2025-04-16 20:00'],
  ['新生报到8点半', '新生报到 | 2025-04-16 08:30'],
  ['明天9点到公司', '到公司 | 2025-04-17 09:00'],
])('the time of %s', (sentence, event) => {
  expect(read(sentence)).toBe(event);
});

test.each([
  ['晚上12点', '2025-04-17 00:00'],
  ['今晚零点', '2025-04-17 00:00'],
  ['明天24点', '2025-04-18 00:00'],
  ['晚上1点', '2025-04-17 01:00', '20:15'],
  ['半夜两点', '2025-04-16 02:00', '00:30'],
  ['凌晨12点', '2025-04-16 00:00'],
  ['每周五晚上12点', '2025-04-19 00:00 weekly'],
  ['晚上9点到1点', '2025-04-16 21:00–01:00'],
  ['22:00-01:00', '2025-04-16 22:00–01:00'],
  ['上午10点到2点', '2025-04-16 10:00–14:00'],
  ['上午9点到12点', '2025-04-16 09:00–12:00'],
  ['9点到下午2点', '2025-04-16 09:00–14:00'],
  ['下午3-5点半', '2025-04-16 15:00–17:30'],
  ['6点～8点', '2025-04-16 18:00–20:00'],
])('midnight and noon in %s', (sentence, event, now = '00:00') => {
  expect(brief(parseQuickEvent(sentence, at(TODAY, now))).split(' | ')[1]).toBe(event);
});

test.each([
  ['大后天体检', '体检 | 2025-04-19'],
  ['两个星期后复查', '复查 | 2025-04-30'],
  ['这周一交报告', '交报告 | 2025-04-14'],
  ['下周日爬山', '爬山 | 2025-04-27'],
  ['三月八日剪头发', '剪头发 | 2026-03-08'],
  ['12月25日（周四）聚会', '聚会 | 2025-12-25'],
  ['周五（5月9日）聚会', '聚会 | 2025-05-09'],
  ['明天（周四）聚会', '聚会 | 2025-04-17'],
  ['明天周五的会议材料', '周五的会议材料 | 2025-04-17'],
  ['下周五25号体检', '体检 | 2025-04-25'],
  ['明年3月1日续签', '续签 | 2026-03-01'],
  ['28年6月1日护照到期', '护照到期 | 2028-06-01'],
  ['明天讨论5月1日的安排', '讨论5月1日的安排 | 2025-04-17'],
  ['周五讨论下周一的安排', '讨论下周一的安排 | 2025-04-18'],
  ['去年5月底的账', '去年5月底的账 | 2025-04-16'],
  ['31号盘点', '盘点 | 2025-05-31'],
  ['5/1 3点出发', '出发 | 2025-05-01 15:00'],
  ['去2号楼取快递', '去2号楼取快递 | 2025-04-16'],
  ['5号房租', '房租 | 2025-05-05'],
  ['6月底交论文', '交论文 | 2025-06-30'],
  ['下下个月3号复查', '复查 | 2025-06-03'],
  ['廿五號開會', '開會 | 2025-04-25'],
  ['5 月 20 日 晚上 8 点 和 3 个人吃饭', '和 3 个人吃饭 | 2025-05-20 20:00'],
  ['5月1日到5日去云南', '去云南 | 2025-05-01 daily to 2025-05-05'],
  // These days have begun.
  ['4月12日到18日去云南', '去云南 | 2025-04-12 daily to 2025-04-18'],
  ['12号到18号出差', '出差 | 2025-04-12 daily to 2025-04-18'],
  ['明天起出差三天', '出差 | 2025-04-17 daily to 2025-04-19'],
  ['周五请两天假', '请两天假 | 2025-04-18 daily to 2025-04-19'],
  ['国庆节去杭州玩三天两夜', '去杭州玩 | 2025-10-01 daily to 2025-10-03'],
  ['明天起每天9点吃药七天', '吃药 | 2025-04-17 09:00 daily to 2025-04-23'],
  ['三天后出差', '出差 | 2025-04-19'],
  ['明天的会推迟三天', '会推迟三天 | 2025-04-17'],
  ['明天买三天的菜', '买三天的菜 | 2025-04-17'],
  ['明天9点出差三天', '出差三天 | 2025-04-17 09:00'],
  ['5-7号出差', '出差 | 2025-05-05 daily to 2025-05-07'],
  ['下周一到周五出差', '出差 | 2025-04-21 daily to 2025-04-25'],
  ['12月30日到1月2日每天9点培训', '培训 | 2025-12-30 09:00 daily to 2026-01-02'],
  // An event can't go from an hour of one day to another day, so the title keeps the others.
  ['周五晚上到周日露营', '周五 到周日露营 | 2025-04-18 19:00'],
  ['明后天出差', '明后天出差 | 2025-04-17'],
  ['5月最后一个周五交周报', '5月最后一个周五交周报 | 2025-04-16'],
  ['请假到下周五', '请假到下周五 | 2025-04-16'],
  ['5月1日出差到周五', '出差到周五 | 2025-05-01'],
  ['报名截止到周五', '报名截止 | 2025-04-18'],
  ['周五前交报告', '交报告 | 2025-04-18'],
  ['周五前准备材料', '准备材料 | 2025-04-18'],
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

test.each([
  ['周三周五健身', '健身 | 2025-04-16'],
  ['周一三五跑步', '跑步 | 2025-04-16'],
  ['周二、周四晚上7点上课', '上课 | 2025-04-17 19:00'],
  ['周六日加班', '加班 | 2025-04-19'],
  ['下禮拜三五游泳', '游泳 | 2025-04-23'],
  ['1号15号交水费', '交水费 | 2025-05-01'],
  // The title keeps days that can't be taken out of it whole.
  ['明后天出差', '明后天出差 | 2025-04-17'],
])('of the days in %s, the next one is entered, and the event says so', (sentence, event) => {
  expect(read(sentence)).toBe(event);
  expect(parseQuickEvent(sentence, at(TODAY)).oneOfSeveral).toBe(true);
});

test.each([
  ['周三五点开会', '开会 | 2025-04-16 17:00'],
  ['周二三亚出差', '三亚出差 | 2025-04-22'],
  ['周六日语课', '日语课 | 2025-04-19'],
  ['周三，一起吃饭', '一起吃饭 | 2025-04-16'],
])('%s names one day', (sentence, event) => {
  expect(read(sentence)).toBe(event);
  expect(parseQuickEvent(sentence, at(TODAY)).oneOfSeveral).toBeUndefined();
});

test.each([
  // The first and the last day on which people speak of New Year.
  ['初六返程', '2026-01-19', '返程 | 2026-01-24'],
  ['初六返程', '2026-03-03', '返程 | 2026-03-24'],
  ['初六返程', '2026-03-04', '初六返程 | 2026-03-04'],
  ['初八9点上班', '2026-02-10', '上班 | 2026-02-24 09:00'],
  ['除夕到初六回老家', '2026-02-10', '回老家 | 2026-02-16 daily to 2026-02-22'],
  ['初六到初八值班', '2026-02-10', '值班 | 2026-02-22 daily to 2026-02-24'],
  ['初二、初三走亲戚', '2026-02-10', '走亲戚 | 2026-02-18'],
  ['每年初二回娘家', '2026-02-10', '回娘家 | 2026-02-18 lunarYearly'],
  ['初三家长会', '2026-01-20', '初三家长会 | 2026-01-20'],
  ['正月初十五看灯', '2026-02-10', '正月初十五看灯 | 2026-02-10'],
])('%s, typed on %s', (sentence, today, event) => {
  expect(brief(parseQuickEvent(sentence, at(today)))).toBe(event);
});

test.each([
  ['大年三十晚上6点年夜饭', '年夜饭 | 2026-02-16 18:00'],
  ['除夕', '除夕 | 2026-02-16'],
  ['大年初二回娘家', '回娘家 | 2026-02-18'],
  ['清明节扫墓', '扫墓 | 2026-04-05'],
  ['八月十五赏月', '赏月 | 2025-10-06'],
  ['十月一去旅游', '去旅游 | 2025-10-01'],
  ['五月二十约会', '约会 | 2025-05-20'],
  ['聖誕節派對', '派對 | 2025-12-25'],
  ['明年中秋节去杭州', '去杭州 | 2026-09-25'],
  ['中秋节前一天买月饼', '买月饼 | 2025-10-05'],
  ['国庆节到10月7日回老家', '回老家 | 2025-10-01 daily to 2025-10-07'],
  ['植树节到4月20日出差', '出差 | 2025-03-12 daily to 2025-04-20'],
  ['十一去北京', '去北京 | 2025-10-01'],
  ['明天买中秋月饼', '买中秋月饼 | 2025-04-17'],
  ['每年中秋节团圆饭', '团圆饭 | 2025-10-06 lunarYearly'],
  // Only from a long last month on does the series always fall on the last day of the year, so the days
  // before the one that is meant are left out.
  ['每年除夕守岁', '守岁 | 2026-02-16 lunarYearly since 2024-02-09'],
  ['每年国庆节看升旗', '看升旗 | 2025-10-01 yearly'],
  ['每年母亲节送花', '送花 | 2025-05-11 monthlyNth/12#2'],
])('the festival in %s', (sentence, event) => {
  expect(read(sentence)).toBe(event);
});

test.each([
  '春节前交报告',
  '十一个人聚餐',
  '五一广场集合',
  '和李国庆吃饭',
  '高端午餐会',
  '买端午粽子',
  '和小雪吃饭',
  '加班到春节',
  '准备下周的会议',
  '愚人节聚会',
  '双十一买东西',
])('%s names no day, and the event says so', (sentence) => {
  expect(parseQuickEvent(sentence, at(TODAY))).toMatchObject({
    title: sentence,
    date: TODAY,
    dayUnknown: true,
  });
});

test('a festival that no repeat can follow comes once, and the event says so', () => {
  const event = parseQuickEvent('每年清明节扫墓', at(TODAY));
  expect(event).toMatchObject({ date: '2026-04-05', repeat: 'none', onlyOnce: true });
});

test.each([
  ['凌晨1点看球', '看球 | 2025-04-17 01:00'],
  ['早上7点跑步', '跑步 | 2025-04-17 07:00'],
  ['9点看电影', '看电影 | 2025-04-16 21:00'],
  ['晚上和小李吃饭', '和小李吃饭 | 2025-04-16 21:00'],
  ['下午打球', '打球 | 2025-04-17 14:00'],
  ['19:00-21:00值班', '值班 | 2025-04-16 19:00–21:00'],
  ['周三下午3点开会', '开会 | 2025-04-23 15:00'],
  ['半小时后关火', '关火 | 2025-04-16 20:45 -0'],
  ['每个月15号提醒客户续保', '提醒客户续保 | 2025-05-15 monthly -0'],
  ['30分钟后提醒我关火', '关火 | 2025-04-16 20:45 -0'],
  ['5小时后吃药', '吃药 | 2025-04-17 01:15 -0'],
  ['两周后的周四体检', '体检 | 2025-05-01'],
  ['半年后复查', '复查 | 2025-10-16'],
])('%s, typed at a quarter past eight in the evening, is still to come', (sentence, event) => {
  expect(brief(parseQuickEvent(sentence, at(TODAY, '20:15')))).toBe(event);
});

test.each([
  ['7点起床', '2025-04-17 07:00'],
  ['6点半送孩子上学', '2025-04-17 06:30'],
  ['2点上班', '2025-04-16 14:00'],
  ['8点吃晚饭', '2025-04-16 20:00'],
  ['12点睡觉', '2025-04-17 00:00'],
  // A series doesn't depend on the hour at which it is written down.
  ['每天8点吃药', '2025-04-17 08:00 daily'],
])('%s, typed at ten past eight, is %s', (sentence, event) => {
  expect(brief(parseQuickEvent(sentence, at(TODAY, '08:10'))).split(' | ')[1]).toBe(event);
});

test.each([
  ['晚上九点倒垃圾', '20:15', undefined],
  ['半夜两点', '20:15', undefined],
  ['凌晨五点出发', '20:15', undefined],
  ['晚上九点倒垃圾', '22:00', true],
  ['愚人节晚上九点聚会', '20:15', true],
])('%s, typed at %s, lacks its day: %s', (sentence, now, dayUnknown) => {
  expect(parseQuickEvent(sentence, at(TODAY, now)).dayUnknown).toBe(dayUnknown);
});

test('a line without a Chinese character becomes the title as it stands', () => {
  expect(read('Dentist tomorrow 3pm')).toBe('Dentist tomorrow 3pm | 2025-04-16');
});

test.each([
  ['天天背单词', '背单词 | 2025-04-16 daily'],
  ['每晚吃药', '吃药 | 2025-04-16 19:00 daily'],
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
  ['每年腊月三十吃年夜饭', '吃年夜饭 | 2026-02-16 lunarYearly since 2024-02-09'],
  ['爷爷生日农历二月三十 每年', '爷爷生日 | 2026-04-16 lunarYearly since 2024-04-08'],
  ['奶奶生日1945年农历八月初三 每年', '奶奶生日 | 1945-09-08 lunarYearly'],
  ['每月15号还款 提前半天', '还款 | 2025-05-15 monthly -720'],
])('the series of %s', (sentence, event) => {
  expect(read(sentence)).toBe(event);
});

test.each([
  ['後天下午三點半到五點 面試 ＠臺北車站', '面試 | 2025-04-18 15:30–17:00 @臺北車站'],
  ['每個月第二個禮拜六家長會', '家長會 | 2025-05-10 monthlyNth#2'],
  ['媽媽生日農曆臘月廿三 每年提醒', '媽媽生日 | 2026-02-10 lunarYearly -0'],
  ['別忘了明天交電費', '交電費 | 2025-04-17'],
  ['聽日下晝三點見供應商', '見供應商 | 2025-04-17 15:00'],
])('%s keeps the characters that were typed', (sentence, event) => {
  expect(read(sentence)).toBe(event);
});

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
  '3日内交房租',
  '农历八月0',
  '99999999999天后',
  '给 bob@example.com 写信',
  '？！@ ：- 到 点',
])('what no event can be stays whole as a title: %s', (sentence) => {
  expect(read(sentence)).toBe(`${sentence} | ${TODAY}`);
});

test('a series begins on the first day that it has', () => {
  expect(parseQuickEvent('周一到周五早上8点打卡', at('2025-04-19')).date).toBe('2025-04-21');
});

test('the event that a sentence stands for passes as one', () => {
  const event = parseQuickEvent('每两周周四下午3點讀書會 @圖書館', at(TODAY));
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
