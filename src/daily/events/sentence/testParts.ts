import { type DateText, minutesOfTime, type TimeText, timeOfMinutes } from '@/base/dates';
import type { QuickEvent } from './quickEntry';

/**
 * The parts of the sentences with which quick entry is tested, each with what it means. Another way to write one is
 * another row: the test and scripts/sentences.mts put it together with all the others.
 */

/** A Wednesday morning. */
export const NOW = { date: '2026-05-13', time: '08:20' };

const DAYS: [day: string, date: DateText][] = [
  ['明天', '2026-05-14'],
  ['明个儿', '2026-05-14'],
  ['大后日', '2026-05-16'],
  ['3日后', '2026-05-16'],
  ['周五', '2026-05-15'],
  ['下周三', '2026-05-20'],
  ['下周3', '2026-05-20'],
  ['下周的周三', '2026-05-20'],
  ['周六（5.23）', '2026-05-23'],
  ['20号', '2026-05-20'],
  ['6月2日', '2026-06-02'],
  ['6 月 2 日', '2026-06-02'],
  ['6月份2号', '2026-06-02'],
  ['6/2', '2026-06-02'],
  ['6/2（二）', '2026-06-02'],
  ['2027年元月8日', '2027-01-08'],
  ['2026-06-02', '2026-06-02'],
];

/** A part of the day, an hour, and when that is. */
const HOURS: [part: string, hour: string, start: TimeText][] = [
  ['早上', '6点', '06:00'],
  ['早', '6点', '06:00'],
  ['上午', '十点半', '10:30'],
  ['下午', '5点', '17:00'],
  ['下午', '五六点', '17:00'],
  ['晚上', '八点一刻', '20:15'],
  ['晚', '8：15', '20:15'],
  ['', ' 14:30', '14:30'],
  ['', ' 2:30pm', '14:30'],
];

/** A day that is one word with its part, an hour, and when that is. */
const HALF_DAYS: [day: string, hour: string, date: DateText, start: TimeText][] = [
  ['明早', '7点半', '2026-05-14', '07:30'],
  ['明下午', '2点', '2026-05-14', '14:00'],
  ['今晚', '8点', '2026-05-13', '20:00'],
  ['除夕夜', '8点', '2027-02-05', '20:00'],
  ['跨年夜', '9点半', '2026-12-31', '21:30'],
];

/** The date is left out where it depends on the hour: 每天早上6点 begins tomorrow. */
const SERIES: [series: string, means: Partial<QuickEvent>][] = [
  ['每天', { repeat: 'daily' }],
  ['每个工作日', { repeat: 'workdays' }],
  ['每周五', { repeat: 'weekly', date: '2026-05-15' }],
  ['每周5', { repeat: 'weekly', date: '2026-05-15' }],
  ['逢周五', { repeat: 'weekly', date: '2026-05-15' }],
  ['每两周周四', { repeat: 'weekly', interval: 2, date: '2026-05-14' }],
  ['每月20号', { repeat: 'monthly', date: '2026-05-20' }],
];

const LENGTHS: [length: string, minutes: number][] = [
  ['半小时', 30],
  ['45分钟', 45],
  ['45min', 45],
  ['一小时', 60],
  ['两个小时', 120],
];

/** Most have a character that could also belong to a day, an hour, a length or a reminder. */
const TITLES =
  `看牙 开会 周会 月会 年会 三方会议 一对一面谈 分享会 交周报 写日报 写半年总结 早餐会 早教课 晚会彩排 上早班 值夜班
  吃晚饭 喝下午茶 午休 点外卖 看日出 半程马拉松 百日宴 生日会 满月酒 同学聚会 二手书市 三楼漏水报修 四级考试 五金店买灯泡
  六级口语 八段锦 九寨沟攻略 十字绣课 千岛湖游玩 天文馆参观 天台烧烤 日语课 月嫂面试 年检 后院除草 前台取快递 中介看房
  下棋 上海出差 改简历 到店取货 推拿 提车 提前还贷 取消订单 延长签证 号码转网 刻章 分期还款 时装秀 3D打印课 2号楼停水
  4S店保养 5G套餐 1对1辅导 带天天打疫苗 给老王打电话 交房租500元 机票改签 接孩子放学 坐G102次高铁 每日优鲜退款 明明生日
  小周婚礼 一周年纪念 周边游 会员日 双十一囤货 世界杯决赛 提醒客户续保`.split(/\s+/);

/** How people put a day and an hour together, and what is left as the title. */
const ORDERS: [order: (day: string, part: string, hour: string) => string, title: string][] = [
  [(day, part, hour) => `${day}${part}${hour}看牙`, '看牙'],
  [(day, part, hour) => `看牙，${day}${part}${hour}`, '看牙'],
  [(day, part, hour) => `${day}${part}我们${hour}出发`, '我们 出发'],
  [(day, part, hour) => `${day}${part}去爬山，${hour}集合`, '去爬山，集合'],
  [(day, part, hour) => `晚上加班，${day}${part}${hour}到公司`, '晚上加班，到公司'],
  [(day, part, hour) => `${day}${part}${hour}开会，下班后去超市`, '开会，下班后去超市'],
  [(day, part, hour) => `${day}带天天去中山路18号，${part}${hour}`, '带天天去中山路18号'],
];

/** What is said of an appointment on Friday at 16:00, and whether that moves it. */
const MOVES: [move: (moment: string) => string, isMoved: boolean][] = [
  [(moment) => `后天下午4点的会改到${moment}`, true],
  [(moment) => `因为下雨，后天下午4点的会推迟到${moment}了`, true],
  [(moment) => `后天下午4点爬山，下雨改到${moment}`, false],
  [(moment) => `后天下午4点的会能不能改到${moment}`, false],
  [(moment) => `后天下午4点打电话把会改到${moment}`, false],
];

/** When somebody wants to be reminded of what begins next Tuesday at 20:00, in minutes ahead. */
const REMINDERS: [when: string, remind: number][] = [
  ['前一天晚上8点', 24 * 60],
  ['明天晚上8点', 5 * 24 * 60],
  ['到点', 0],
  ...LENGTHS.map(([length, minutes]): [string, number] => [`提前${length}`, minutes]),
];
const ASKS = ['提醒我', '叫我一声', '通知我'];
const LINKS = ['，', '', '，麻烦', '，请', '，帮我'];

/** A sentence, and what its event has to have. */
export type Composed = [sentence: string, means: Partial<QuickEvent>];

const atHours = (days: Composed[]) =>
  days.flatMap(([day, means]) =>
    HOURS.map(([part, hour, start]) => ({ day, part, hour, start, means })),
  );

/** Each day at each hour, in the pieces that an order sets apart. */
export const MOMENTS = [
  ...atHours(DAYS.map(([day, date]) => [day, { date, repeat: 'none' }])),
  ...HALF_DAYS.map(([day, hour, date, start]) => {
    const means: Partial<QuickEvent> = { date, repeat: 'none' };
    return { day, part: '', hour, start, means };
  }),
];
/** Each series at each hour. */
export const SERIES_MOMENTS = atHours(SERIES);

export function ordered(moments: typeof MOMENTS): Composed[] {
  return moments.flatMap(({ day, part, hour, start, means }) =>
    ORDERS.map(([order, title]): Composed => [order(day, part, hour), { ...means, start, title }]),
  );
}

export function moved(): Composed[] {
  const was = { date: '2026-05-15', start: '16:00', movedFrom: undefined };
  return MOMENTS.flatMap(({ day, part, hour, start, means }) => {
    const is = { ...means, start, movedFrom: '后天下午4点', unused: undefined };
    return MOVES.map(([move, isMoved]): Composed => [move(day + part + hour), isMoved ? is : was]);
  });
}

export function reminded(): Composed[] {
  return REMINDERS.flatMap(([when, remind]) =>
    ASKS.flatMap((ask) =>
      LINKS.map((link): Composed => {
        const means = { title: '看演出', date: '2026-05-19', start: '20:00', remind };
        return [`下周二晚上8点看演出${link}${when}${ask}`, means];
      }),
    ),
  );
}

/** Titles alone, behind a day, and on either side of a moment, there also with a length behind them. */
export function titled(moments: typeof MOMENTS, titles = TITLES): Composed[] {
  return moments.flatMap(({ day, part, hour, start, means }) => {
    const moment = day + part + hour;
    const lasting = LENGTHS.map(([length, minutes]) => {
      return [length, timeOfMinutes(minutesOfTime(start) + minutes)] as const;
    });
    return titles.flatMap((title): Composed[] => [
      [title, { title }],
      [day + title, { ...means, title }],
      [`${title}，${moment}`, { ...means, start, title }],
      [moment + title, { ...means, start, title }],
      ...lasting.map(([length, end]): Composed => {
        return [moment + title + length, { ...means, start, end, title }];
      }),
    ]);
  });
}
