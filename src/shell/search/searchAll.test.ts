/*
 * Runs the whole search over the app's real screens, tools and texts, and checks what stands
 * first, what must not appear and how the groups are ordered. The tests reach searchAll through
 * found, which normalises the text, fixes today, adds three people and gives back groups, each
 * with a kind, a title and results. What is expected hangs on that day, those people and the names
 * that features and festivals carry, so a new word somewhere can change the first result of a row
 * that doesn't mention it. The bare import of declarations has to stay: it is there for what
 * loading it does.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { allScreens, isScreen, screenOf } from '@/core/screen';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { Event } from '@/daily/events/event';
import { LOT_SETS } from '@/lore/lots/sets/lotSets';
import { normalize } from './normalize';
import { searchAll } from './searchAll';
import { TOOLS } from './tools';
import '../declarations';
import { isLinked } from '../links';

// As on phones.
vi.mock('@/daily/events/device/systemCalendar', async (original) => ({
  ...(await original<object>()),
  // Only this function is replaced, the rest of the module stays real. Rows such as 同步日历 expect
  // the page for the device's calendars to be there.
  systemCalendarSupported: () => true,
}));

/**
 * A Sunday, twelve days before Mid-Autumn: so 下周一 is the very next day, and 放假 and “next holiday”
 * lead to the Mid-Autumn break.
 */
const TODAY = '2026-09-13';

beforeAll(async () => {
  // found doesn't wait for anything, so these texts have to be loaded before the first test asks
  // for a lot.
  await LOT_SETS[0].texts.load();
});

/**
 * None has a year of birth, so 妈妈多大 has to find her even where no age can be told.
 */
const PEOPLE = ['妈妈', '王小明', 'Li Smith'].map(
  (name) =>
    ({ id: name, name, kind: 'birthday', calendar: 'lunar', month: 3, day: 3 }) as Anniversary,
);

/**
 * searchAll takes text that is normalised already, as SearchQuery demands. Where no events are
 * given, results come from the app's own contents and PEOPLE.
 */
const found = (text: string, lang: 'zh' | 'en' = 'zh', events: readonly Event[] = []) =>
  searchAll({
    text: normalize(text),
    today: TODAY,
    lang,
    events,
    anniversaries: PEOPLE,
  });

// biome-ignore format: what a mother, a student, an adept and others type, and what stands first
it.each([
  ['妈妈生日', '妈妈'], ['国庆放假几天', '国庆节放假'], ['春节放假几天', '春节放假'], ['五一放假', '劳动节放假'],
  ['结婚吉日', '择日：结婚嫁娶'], ['搬家哪天好', '择日：搬家入宅'], ['今天宜忌', '黄历'], ['财神方位', '罗盘方位'],
  ['农历生日', '生日与纪念日'], ['梦见蛇', '蛇咬人'], ['关帝灵签', '求签'],
  ['觀音靈籤', '求签'], ['字太小', '设置'], ['属龙', '属龙'], ['清明扫墓', '清明'], ['灯谜', '元宵节'],
  ['中秋节是哪天', '中秋节'], ['宝宝起名', '姓名测试'],
  ['清明放假', '清明放假'], ['2027年春节放假', '春节放假'], ['青年节放假', '青年节'], ['2027年黄历', '黄历'], ['关公生日', '关圣帝君圣诞'], ['观音', '观世音菩萨出家'], ['观音生日', '观世音菩萨圣诞'],
  ['外公的哥哥', '外公的哥哥'], ['历史上的今天', '历史上的今天'], ['外孙满月', '生日与纪念日'],

  ['高考倒计时', '倒数日'], ['水瓶座', '水瓶座'], ['星座配对', '星座配对'], ['塔罗牌', '塔罗牌'], ['夜间模式', '设置'],
  ['2027年10月1日', '2027-10-01'], ['下周一', '2026-09-14'],
  ['导入备份', '备份与恢复'], ['导出日历', '导出与打印'], ['同步日历', '系统日历'], ['堂弟', '堂弟'],

  ['紫薇斗数', '紫微斗数'], ['奇门遁甲', '奇门遁甲'], ['六爻摇卦', '六爻起卦'], ['梅花易数', '梅花易数'], ['小六壬', '小六壬'],
  ['称骨算命', '称骨'], ['四柱排盘', '四柱排盘'], ['夏令时', '时辰对照'], ['三命通会', '三命通会'], ['乾卦', '乾为天'], ['水山蹇', '水山蹇'], ['四柱反查', '四柱反推'], ['擇日', '择日'],
  ['八字', '四柱排盘'], ['紫微', '紫微斗数'], ['合婚', '八字合婚'], ['真太陽時', '真太阳时'], ['十神', '十神'],

  ['中秋節', '中秋节'], ['春', '春节'], ['放假', '中秋节放假'], ['冬至', '冬至'], ['腊月初八', '2027-01-15'], ['八月十五', '中秋节'], ['七夕情人节', '七夕节'],
  ['第33签', '关帝灵签 第 33 签'], ['黄道吉日', '择日'], ['属相配对', '生肖配对'], ['测名字', '姓名测试'], ['繁體', '设置'],
  ['观音诞', '观世音菩萨圣诞'], ['旬空', '旬空'], ['打印', '导出与打印'], ['舅妈生日', '生日与纪念日'],
  ['紫微星盘', '紫微斗数'], ['天干地支', '天干'],

  ['我妈生日', '妈妈'], ['农历新年', '春节'], ['吃药', '待办'], ['上坟', '择日：祭祀祈福'], ['妈妈多大', '妈妈'], ['堂嫂', '堂嫂'], ['恢复数据', '备份与恢复'], ['还信用卡', '待办'],

  ['妈妈生日是哪天', '妈妈'], ['妈妈生日还有几天', '妈妈'], ['除夕是几月几号', '除夕'], ['五一怎么放假', '劳动节放假'], ['10月1日是星期几', '2026-10-01'], ['梦见蛇是什么意思', '蛇咬人'],
  ['今天是什么日子', TODAY], ['明天有什么安排', '2026-09-14'], ['舅舅的儿子怎么称呼', '舅舅的儿子'], ['表弟的儿子叫我什么？', '表弟的儿子'], ['提醒怎么关', '提醒设置'], ['今天忌什么', '黄历'],
  ['放假通知', '中秋节放假'], ['关提醒', '提醒设置'], ['提醒不响', '提醒设置'], ['提醒没有响', '提醒设置'], ['闹钟为什么不响', '提醒设置'], ['暗黑模式', '设置'], ['周一开始', '设置'], ['工作日', '日期计算'], ['元霄', '元宵节'], ['惊蜇', '惊蛰'],

  ['梦见妈妈', '身拜尊长'], ['做梦掉牙', '齿自落'], ['解梦', '周公解梦'], ['做梦', '周公解梦'], ['王侯并坐', '王侯并坐'], ['床帐破损', '床帐破损'],

  ['数据会不会丢', '备份与恢复'], ['換手機資料怎麼轉', '备份与恢复'], ['要不要注册账号', '隐私说明'], ['每日一牌', '塔罗牌'], ['自刑', '生肖配对'], ['时区', '真太阳时'],

  ['農民曆', '黄历'], ['行事曆', '日程'], ['列印', '导出与打印'], ['籤詩', '求签'], ['表姊', '表姐'], ['國慶連假', '国庆节放假'], ['甲冑披身', '甲胄披身'],
  ['日光節約時間', '时辰对照'], ['姓名學', '姓名测试'], ['筆劃', '姓名测试'],

  ['查生日', '生日与纪念日'], ['合不合', '生肖配对'], ['我们合不合适', '生肖配对'], ['今天合不合适搬家', '择日：搬家入宅'], ['今天表白合不合适', '黄历'], ['今天相亲合不合适', '黄历'], ['3号和5号合不合适', '黄历'], ['10月2日合不合适搬家', '择日：搬家入宅'], ['正月适合搬家吗', '择日：搬家入宅'], ['八字合不合', '八字合婚'], ['星座合不合', '星座配对'], ['今天宜什么', '黄历'], ['几两', '称骨'],
])('%s finds %s first', (text, title) => {
  // Only the top row of the first group counts. Where nothing is found, ?. gives undefined, and
  // the test fails by comparison instead of throwing.
  expect(found(text)[0]?.results[0]?.title).toBe(title);
});

it.each([
  ['birth chart', 'Four Pillars'],
  ['astrology', 'Natal chart'],
  ['language', 'Settings'],
  ['solstice', 'Winter Solstice'],
  ['dark mode', 'Settings'],
  ['dragon boat', 'Dragon Boat Festival'],
  ['mid autumn festival', 'Mid-Autumn Festival'],
  ['chinese new year', 'Spring Festival'],
  ['cny', 'Spring Festival'],
  ['dongzhi', 'Winter Solstice'],
  ['buddha’s birthday', 'Buddhist & Taoist days'],
  ['national day holiday', 'National Day break in China'],
  ['next holiday', 'Mid-Autumn Festival break in China'],
  ['next public holiday', 'Mid-Autumn Festival break in China'],
  ['when is the next holiday', 'Mid-Autumn Festival break in China'],
  ['what day is October 1', '2026-10-01'],
  ['tomb-sweeping day', 'Qingming'],
  ['print', 'Export & print'],
  ['backup', 'Backup & restore'],
  ['how do I export my data', 'Backup & restore'],
  ['sync my calendar', 'Device calendars'],
  ['reminder', 'Events'],
  ['mother in law', 'Kinship titles'],
  ['import calendar', 'Events'],
  ['hexagram', 'Six lines'],
  ['when is mid-autumn', 'Mid-Autumn Festival'],
  ['days until christmas', 'Christmas Day'],
  ['halloween', '2026-10-31'],
  ['chinese valentine’s day', 'Qixi Festival'],
  ['fasting', 'Buddhist & Taoist days'],
  ['buy a car', 'A day for contracts and purchases'],
  ['on this day in history', 'On this day'],
  ['eight characters', 'Four Pillars'],
  ['fathers day', 'Father’s Day'],
  ['good day to move', 'A day for moving house'],
  ['reminders', 'Events'],
  ['my names', 'Name analysis'],
  ['festivals', 'Mid-Autumn Festival'],
  ['my birthday', 'Birthdays & anniversaries'],
  ['diaries', 'Notes'],
  ['stars', 'Zodiac'],
])('%s finds %s first in English', (text, title) => {
  expect(found(text, 'en')[0]?.results[0]?.title).toBe(title);
});

// 春节2026 is over on TODAY and has to be found all the same: a year that is named outweighs the
// next time.
it.each([
  ['2028春节', '2028-01-26'],
  ['mid-autumn 2029', '2029-09-22'],
  ['春节2026', '2026-02-17'],
  ['2028五一', '2028-05-01'],
])('%s finds the festival of that year', (text, date) => {
  expect(found(text)[0]?.results[0]?.subtitle()).toContain(date);
});

it.each([
  ['下周一', '设置'],
  ['水瓶座', '解梦'],
  ['学校什么时候开学', '解梦'],
  ['start', 'Natal chart'],
  ['双十一', '国庆节'],
  ['2027年腊月初八', '腊八节'],
  ['2027年会', '日程'],
  ['day officer', '放假安排'],
])('%s doesn’t find %s', (text, title) => {
  const groups = found(text);
  // The titles of groups count too, since 解梦 or 日程 could stand above rows with other names.
  const titles = groups.flatMap((group) => [
    group.title.zh,
    ...group.results.map((row) => row.title),
  ]);
  expect(titles).not.toContain(title);
});

// 梦见 only begins a question, so a tool may be offered but no single dream.
it('knows no dream yet after “梦见”', () => {
  expect(found('梦见').map(({ kind }) => kind)).toEqual(['tool']);
});

it('shows the next of many events first, and the latest of those that are over', () => {
  // The titles and so the scores are equal, which leaves the order to the dates: seen from 13
  // September 2026, first 14 September and 1 December, going forward, then 12 September and 2015,
  // going back.
  const dates = ['2015-03-02', '2026-12-01', '2026-09-12', '2026-09-14'];
  const events = dates.map((date, id) => ({
    id,
    title: '开会',
    date,
    repeat: 'none',
    allDay: true,
  }));
  const [group] = found('开会', 'zh', events as never);
  expect(group?.results.map((row) => row.subtitle())).toEqual([
    '2026-09-14',
    '2026-12-01',
    '2026-09-12',
    '2015-03-02',
  ]);
});

// Ten events that bear the very name stand above the festival and the holiday, eleven go below
// both, or between them where 国庆 is only part of the title. The last row shows that eleven events
// still come before a tool.
it.each([
  [10, '国庆节', '国庆节', ['event', 'festival', 'holiday']],
  [11, '国庆节', '国庆节', ['festival', 'holiday', 'event']],
  [11, '国庆节', '国庆', ['festival', 'event', 'holiday']],
  [11, '开会', '开会', ['event', 'tool']],
])('%i events that are called %s are found by %s among %j', (count, title, text, kinds) => {
  // One a year from 2017: the tenth is 2026-10-01, which is still ahead of TODAY, and the eleventh
  // falls in 2027.
  const events = Array.from({ length: count }, (_, id) => ({
    id,
    title,
    date: `${2017 + id}-10-01`,
    repeat: 'none',
    allDay: true,
  }));
  expect(found(text, 'zh', events as never).map(({ kind }) => kind)).toEqual(kinds);
});

// An empty list is expected here, not a weak likeness.
it.each(['大学', '小学', '义父', '我出生那天是星期几', '台湾', '日', 'movie', 'cancel'])(
  'nothing is better than something else for %s',
  (text) => {
    expect(found(text)).toEqual([]);
  },
);

it.each([
  ['马', '马拉松'],
  ['羊肉', '羊肉火锅'],
  ['Tiger', 'Tiger Woods talk'],
  ['年会几点', '年会'],
  ['车险什么时候到期', '车险续保'],
  ['车险还有多久到期', '车险续保'],
  ['小明生日', '王小明'],
  ['Li’s birthday', 'Li Smith'],
])('%s finds the user’s own %s first', (text, title) => {
  // All five are there in every row and fall on one day, so the date can't help the right one to
  // the top: 马 has to find 马拉松 by its title.
  const events = ['年会', '马拉松', '羊肉火锅', '车险续保', 'Tiger Woods talk'].map(
    (each) =>
      ({ id: each, title: each, date: '2026-12-30', repeat: 'none', allDay: true }) as Event,
  );
  expect(found(text, 'zh', events)[0]?.results[0]?.title).toBe(title);
});

it.each([
  // Taiwan's words find it, and are not shown to everybody.
  ['列印', '打印 · 导出 · 月历 · 打印日历'],
  ['舅妈', '亲戚称呼'],
])('below what %s finds stands %s', (text, subtitle) => {
  expect(found(text)[0]?.results[0]?.subtitle()).toBe(subtitle);
});

it('compares what people write for one another', () => {
  const event = {
    id: 'e',
    title: '记账',
    date: '2026-10-01',
    repeat: 'none',
    allDay: true,
  } as Event;
  // 账 and 帐 are made alike on both sides, so 記帳 finds 记账, and the title still stands as it was
  // written.
  expect(found('記帳', 'zh', [event])[0]?.results[0]?.title).toBe('记账');
  // 乾 is also written for 干, yet the hexagram 乾为天 has nothing to do with 天干.
  expect(found('天干').flatMap(({ results }) => results.map(({ title }) => title))).not.toContain(
    '乾为天',
  );
});

it('finds the user’s events with their next day', () => {
  const event = { id: 'e', title: '給媽媽打電話', date: '2026-09-01', repeat: 'weekly' } as Event;
  const [group] = found('打电话', 'zh', [{ ...event, allDay: false, start: '20:00' }]);
  expect(group?.results[0]).toMatchObject({ title: '給媽媽打電話' });
  // Weekly from 1 September gives the 8th, which is over on the 13th, and then the 15th, shown
  // with the hour at which it starts.
  expect(group?.results[0]?.subtitle()).toBe('2026-09-15 20:00');
});

it('knows every screen that a link opens, except the places in which one searches', () => {
  const linked = allScreens()
    .filter(isLinked)
    .map(({ key }) => key);
  const places = ['home', 'tools', 'me', 'search'];
  const notHere = ['contacts', 'compass', 'widget'];
  const features = TOOLS.map(({ screen }) => screen);
  // Fails both ways: when a linked screen has no tool, and when a tool names a screen that no link
  // opens. The two short lists are the exceptions, places without a tool and tools without a link.
  expect(new Set([...features, ...places])).toEqual(new Set([...linked, ...notHere]));
  // A tool may open its screen at a certain place, which the screen has to accept; where none is
  // given, it has to accept {}. isScreen comes first, so that screenOf is asked only about names
  // that are screens.
  const misled = TOOLS.filter(
    ({ screen, at }) => isScreen(screen) && !screenOf(screen).fits(at ?? {}),
  );
  expect(misled).toEqual([]);
  // A tool may go without a title only where its screen has a tile.
  const untitled = TOOLS.filter(
    ({ screen, title }) => isScreen(screen) && !title && !screenOf(screen).tile,
  );
  expect(untitled).toEqual([]);
});
