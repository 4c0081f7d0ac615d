import { beforeAll, expect, it, vi } from 'vitest';
import { topPlace } from '@/core/navigation';
import { allScreens, isScreen, screenOf } from '@/core/screen';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { Event } from '@/daily/events/event';
import { FEATURES } from './features/features';
import type { Search } from './result';
import { SOURCES, searchAll } from './searchAll';
import { normalize } from './words/normalize';
import '../declarations';
import { isLinked } from '../links';

// As on phones.
vi.mock('@/daily/events/device/systemCalendar', async (original) => ({
  ...(await original<object>()),
  systemCalendarSupported: () => true,
}));

const TODAY = '2026-09-13';

const searches: Record<string, Search> = {};
// It takes seconds where the machine has other work.
beforeAll(async () => {
  for (const { kind, search } of SOURCES) searches[kind] = await search.load();
}, 60_000);

const PEOPLE = ['妈妈', '王小明', 'Li Smith'].map(
  (name) =>
    ({ id: name, name, kind: 'birthday', calendar: 'lunar', month: 3, day: 3 }) as Anniversary,
);

const found = (
  text: string,
  lang: 'zh' | 'en' = 'zh',
  events: readonly Event[] = [],
  anniversaries = PEOPLE,
) =>
  searchAll(searches, {
    text: normalize(text),
    typed: text,
    today: TODAY,
    lang,
    events,
    anniversaries,
  });

// biome-ignore format: what a mother, a student, an adept and others type, and what stands first
it.each([
  ['妈妈生日', '妈妈'], ['国庆放假几天', '国庆节放假'], ['下个月有什么节日', '国庆节'], ['10月有几个节气', '寒露'], ['春节放假几天', '春节放假'], ['五一放假', '劳动节放假'],
  ['结婚吉日', '择日：结婚嫁娶'], ['搬家哪天好', '择日：搬家入宅'], ['今天宜忌', '黄历'], ['财神方位', '吉神方位'],
  ['农历生日', '生日与纪念日'], ['舅妈怎么叫', '舅妈'], ['梦见蛇', '梦见蛇'], ['掉牙的梦', '梦见掉牙'], ['梦见前女友', '梦见前女友'], ['梦见手机丢了', '梦见手机丢了'], ['关帝灵签', '求签'],
  ['觀音靈籤', '没有这一种签'], ['字太小', '字体大小'], ['属龙', '属龙'], ['属猴和属虎配吗', '属猴 × 属虎'], ['清明扫墓', '清明'],
  ['中秋节是哪天', '中秋节'], ['宝宝起名', '姓名测试'],
  ['清明放假', '清明放假'], ['关公生日', '关圣帝君圣诞'], ['观音', '观世音菩萨圣诞'], ['泰山奶奶', '泰山圣母碧霞元君诞'], ['文昌爷生', '文昌梓潼帝君圣诞'], ['拜三界公', '下元水官大帝圣诞'], ['九月十九观音', '观世音菩萨出家'], ['三月二十三妈祖生', '天后妈祖圣诞'], ['三太子生日', '佛道日历里没有这位神明'], ['闰月生的生日怎么过', '闰月的生日'], ['每两小时提醒我喝水', '一天提醒几次'], ['初一十五提醒我拜拜', '节日提醒'], ['怎么让生日每年按农历提醒', '按农历过的生日'], ['待办过期了怎么办', '过期的待办'], ['鬼门什么时候关', '2027-08-31'], ['冬至几点', '冬至'], ['家里拜拜的日子', '择日：拜拜'],
  ['求个签', '求签'], ['外公的哥哥', '外公的哥哥'], ['我妈生日', '妈妈'], ['提醒不响', '提醒不响'], ['历史上的今天', '历史上的今天'], ['外孙满月', '生日与纪念日'],

  ['高考倒计时', '2027-06-07'], ['水瓶座', '水瓶座'], ['星座配对', '星座配对'], ['塔罗牌', '塔罗牌'], ['夜间模式', '深色模式'],
  ['2027年10月1日', '2027-10-01'], ['下周一', '2026-09-14'], ['离过年还有几天', '春节'], ['算日子', '日期计算'],
  ['导入备份', '备份与恢复'], ['导出日历', '导出与打印'], ['同步日历', '系统日历'], ['堂弟', '堂弟'], ['亲家母', '亲家母'], ['提车哪天好', '择日：提车'],

  ['紫薇斗数', '紫微斗数'], ['奇门遁甲', '奇门遁甲'], ['六爻摇卦', '六爻起卦'], ['梅花易数', '梅花易数'], ['小六壬', '小六壬'],
  ['称骨算命', '称骨'], ['四柱排盘', '四柱排盘'], ['夏令时', '中国的夏令时'], ['三命通会', '三命通会'], ['乾卦', '乾为天'], ['水山蹇', '水山蹇'], ['四柱反查', '四柱反推'], ['擇日', '择日'],
  ['合婚', '八字合婚'], ['真太陽時', '真太阳时'], ['十神', '十神'],

  ['中秋節', '中秋节'], ['放假', '中秋节放假'], ['冬至', '冬至'], ['腊月初八', '2027-01-15'], ['八月十五', '中秋节'],
  ['第33签', '关帝灵签 第 33 签'], ['黄道吉日', '择日'], ['属相配对', '生肖配对'], ['测名字', '姓名测试'], ['繁體', '语言与繁体'],
  ['观音诞', '观世音菩萨圣诞'], ['旬空', '旬空'], ['打印', '导出与打印'], ['舅妈生日', '添加生日：舅妈'], ['老板生日', '添加生日：老板'], ['婆婆农历生日怎么加', '添加生日：婆婆'], ['怎么设蜜码', '手机上才有隐私锁'], ['星期天放在第一列', '每周起始'],
  ['老婆的妈妈叫什么', '老婆的妈妈'], ['紫微星盘', '紫微斗数'], ['天干地支', '天干'],

  ['吃药', '待办'], ['上坟', '择日：上坟'], ['女儿', '生日与纪念日'], ['妈妈多大', '妈妈'], ['明天星期几', '2026-09-14'], ['明天是什么日子', '2026-09-14'], ['堂嫂', '堂嫂'], ['恢复数据', '备份与恢复'], ['还信用卡', '新建待办：还信用卡'], ['字大一点', '字体大小'],

  ['解梦', '周公解梦'], ['做梦', '周公解梦'], ['大水冲进屋', '水流洋洋'], ['王侯并坐', '王侯并坐'], ['床帐破损', '床帐破损'],

  ['数据会不会丢', '备份与恢复'], ['換手機資料怎麼轉', '换手机'], ['要不要注册账号', '不用账号'], ['每日一牌', '抽一张牌'], ['塔逆位', '高塔 · 逆位'], ['摩羯金星', '金星在摩羯座'], ['太阳刑月亮', '太阳和月亮成四分相'], ['土星回归', '没有土星回归的日期'], ['聖杯皇后', '圣杯王后'], ['自刑', '生肖配对'], ['妈祖签', '没有这一种签'],
  ['四柱查日期', '四柱反推'], ['八字', '四柱排盘'], ['八字是什么', '八字'], ['明天会下雨吗', '没有天气预报'], ['什么时候吃粽子', '端午节'], ['今天冲什么生肖', '今天冲猴'], ['拜财神是哪一天', '增福财神诞'], ['软件怎么用', '全部工具'],
  ['把日历导出来', '导出与打印'], ['二嫂的弟弟怎么叫', '二嫂的弟弟'], ['白羊和处女合适吗', '白羊座 × 处女座'], ['这个月有几天假', '中秋节放假'], ['下周五交报告', '新建日程：交报告'],
  ['晚上别响', '关掉提醒'], ['忘记密码', '手机上才有隐私锁'], ['时区', '换了时区'],
  ['聽日下晝三點見供應商', '新建日程：見供應商'], ['提醒我交水电费', '新建待办：交水电费'], ['爸爸生日5月3号', '添加生日：爸爸'], ['怎么加日程', '新建日程'], ['把老伴的生日记上', '添加生日：老伴'],
  ['明天运势', '四柱排盘'], ['明天搬家', '搬家：明天不合适'], ['生日能不能提前三天告诉我', '生日提醒'], ['四月谁过生日', '妈妈'], ['周六有空吗', '没有日程'],

  ['明天能动土不', '动土：明天不合适'], ['星期一放最前面', '每周起始'], ['提醒都没跳出来', '提醒不响'], ['不想让别人打开看', '手机上才有隐私锁'], ['二月二剃头', '龙抬头'], ['初二回娘家', '2027-02-07'],
  ['明天换手机', '新建日程：换手机'], ['提醒我周五关掉空调', '新建日程：关掉空调'], ['想把生日记下来', '添加生日或纪念日'], ['农历生日怎么加', '添加农历生日'], ['把手机日历里的东西弄进来', '系统日历'], ['我的八字是什么', '四柱排盘'],

  ['周六补不补班', '2026-09-19'], ['我生日阴历是几月几', '生日与纪念日'], ['把明天的会取消', '改日程、删日程'], ['关机了还提醒吗', '关掉岚书以后的提醒'], ['寒假放到几号', '没有校历'], ['我和他配不配，他属兔我属鸡', '属兔 × 属鸡'], ['羊年谁犯太岁', '2027 羊年犯太岁：羊、牛、狗、鼠'], ['2月20日开学第一天', '新建日程：开学第一天'], ['属猪的明年会不会犯太岁', '属猪：2027 年不犯太岁'], ['夜晚唔好嘈我', '关掉提醒'], ['怎么设隔周', '隔几天、隔几周重复'], ['舅舅的儿子叫表哥还是堂哥', '舅舅的儿子'],

  ['今年过年是哪天啊我好买火车票', '春节'], ['观音菩萨生日是哪天，我要去上香', '观世音菩萨圣诞'], ['怎么加个锁，不想让我妈看到', '手机上才有隐私锁'], ['清明回家 放假安排', '清明放假'], ['我姨奶奶的儿子我该叫啥呀，过年要见面', '姨奶奶的儿子'],
  ['后天要去接老伴出院，你到时候提醒我一下啊', '新建日程：去接老伴出院'], ['明天早上八点叫我起床，别忘了', '新建日程：起床'], ['我老伴生日是腊月初六，帮我记上', '添加生日：老伴'], ['家里没米了，记一下买米', '新建待办：家里没米了，买米'],
  ['我闺女属兔，她对象属鸡，配不配啊', '属兔 × 属鸡'], ['我女朋友是天蝎的，我是双鱼，合适不', '天蝎座 × 双鱼座'], ['我今年六十三，属啥的', '1964 年属龙'], ['俺家老头子五三年的今年虚岁多大了', '1953 年属蛇'], ['过年要见我老公的舅舅，我该怎么叫', '老公的舅舅'], ['老婆舅舅怎么称呼', '老婆的舅舅'], ['我闺女对象的妈妈，我该喊啥', '女婿的妈妈'], ['我婆婆属虎，我属猴，老吵架咋办', '属虎 × 属猴'], ['黄历上那个冲是什么意思', '冲煞'], ['一百天以后是哪天', '2026-12-22'],
  ['提醒能不能早一天啊，当天来不及', '日程提前提醒'], ['别老是给我弹那个提醒', '关掉提醒'], ['我丫头明年能不能考上大学', '问一件事成不成'], ['右眼皮一直跳', '没有眼皮跳、打喷嚏的说法'], ['水火既济是好卦还是坏卦', '水火既济'], ['院子里要砍棵树，看哪天好', '择日：砍树'], ['梦见没穿衣服上街，丢死人了', '露体无衣'], ['梦见我爸了，他都走了好几年了', '梦见去世的爸爸'], ['给我爷爷记个生日，三月十二，农历的', '添加生日：爷爷'], ['加个生日，小红，腊月二十', '添加生日：小红'], ['初五出车行不行', '黄历'], ['2027.2.30', '没有这一天'], ['2月29日', '2028-02-29'],

  ['日程怎么删除', '改日程、删日程'], ['下周一理发', '理发：明天不合适'], ['属狗的正月初一结婚好吗', '结婚：正月初一（2/6 周六）不合适'], ['备分', '备份与恢复'], ['奇門盾甲', '奇门遁甲'], ['习贯打卡', '打卡'], ['端五节', '端午节'],

  ['chunjiefangjia', '春节放假'], ['mingtian xingqi ji', '2026-09-14'], ['shu long', '属龙'], ['mengjian she', '梦见蛇'], ['lvxing', '择日：旅行'],

  ['農民曆', '黄历'], ['行事曆', '日程'], ['列印', '导出与打印'], ['籤詩', '求签'], ['表姊', '表姐'], ['國慶連假', '国庆节放假'], ['甲冑披身', '甲胄披身'],

  ['易经第五卦', '水天需'], ['堂哥和表哥的区别', '堂哥'], ['孩子叫我表姐什么', '孩子叫你的表姐'], ['明年犯太歲', '2027 羊年犯太岁：羊、牛、狗、鼠'], ['属虎的明年犯太岁吗', '属虎：2027 年不犯太岁'], ['本命年是哪年', '2026 马年是属马的本命年'],
  ['06年属什么', '2006 年属狗'], ['105年次屬什麼', '2016 年属猴'], ['1995年1月12日属什么', '1995-01-12 属狗'], ['73年属牛还是属虎', '1973 年属牛'],
  ['5月20日什么星座', '05-20 是金牛座'], ['屬虎同屬羊夾唔夾', '属虎 × 属羊'], ['天蝎座和什么座最配', '天蝎座配什么'], ['金牛座和摩羯座', '金牛座 × 摩羯座'],
  ['1988年', '1988 年属龙'], ['兔 2027', '属兔：2027 年不犯太岁'], ['8月20号后100天是哪天', '2026-11-28'], ['春节前三天', '2027-02-03'],
  ['我和老婆合不合', '八字合婚'], ['清明挂山', '清明'], ['上次月圆是哪天', '2026-08-27'], ['2027年5月第二个周日是几号', '2027-05-09'], ['动士', '择日：动土修造'], ['梦见老伴', '梦见老伴'], ['老弟的孙喊我什么', '弟弟的孙子'],
])('%s finds %s first', (text, title) => {
  expect(found(text)[0]?.results[0]?.title).toBe(title);
});

it.each([
  ['birth chart', 'Four Pillars'],
  ['astrology', 'Natal chart'],
  ['language', 'Language'],
  ['dark mode', 'Dark mode'],
  ['dragon boat', 'Dragon Boat Festival'],
  ['mid autumn festival', 'Mid-Autumn Festival'],
  ['chinese new year', 'Spring Festival'],
  ['mid autumn 2028', 'Mid-Autumn Festival'],
  ['buddha’s birthday', 'Buddha’s birthday'],
  ['national day holiday', 'National Day break in China'],
  ['print', 'Export & print'],
  ['backup', 'Backup & restore'],
  ['dream of snake', 'Dream: snake'],
  ['i dreamt my teeth fell out', 'Dream: teeth fell out'],
  ['lucky day to move', 'A day for moving house'],
  ['can I plant a tree on Sept 20', '9/20 Sun is not a good day for planting'],
  ['reminder', 'Events'],
  ['mother in law', 'Mother in law'],
  ['mom', '妈妈'],
  ['import calendar', 'Import a calendar file'],
  ['hexagram', 'Six lines'],
  ['when is mid-autumn', 'Mid-Autumn Festival'],
  ['mid autum festival', 'Mid-Autumn Festival'],
  ['when is zhongqiu jie', 'Mid-Autumn Festival'],
  ['chongyang festival', 'Double Ninth Festival'],
  ['huang li tomorrow', 'Almanac'],
  ['women', 'Women’s Day'],
  ['tommorow', '2026-09-14'],
  ['birtday', 'Birthdays & anniversaries'],
  ['Li Smith', 'Li Smith'],
  ['days until christmas', 'Christmas Day'],
  ['halloween', '2026-10-31'],
  ['when is cny 2028', 'Spring Festival'],
  ['chinese new year’s eve dinner', 'New Year’s Eve (lunar)'],
  ['lunar new year’s eve', 'New Year’s Eve (lunar)'],
  ['is anyone off work in china for new year', 'Spring Festival break in China'],
  ['when is thanksgiving', 'Thanksgiving (US)'],
  ['export my data', 'Backup & restore'],
  ['delete all my data', 'Delete everything'],
  ['chinese valentine’s day', 'Qixi Festival'],
  ['what do I call my wife’s brother', 'Wife’s brother'],
  ['fasting', 'Buddhist & Taoist days'],
  ['ox personality', 'Year of the Ox'],
  ['on this day in history', 'On this day'],
  ['what is my sign', 'Zodiac'],
  ['im born in 1997 whats my zodiac', '1997: Year of the Ox'],
  ['what year is it in the chinese calendar', '2026: Year of the Horse'],
  ['whats my sign march 12', 'Mar 12: Pisces'],
  ['march 14 star sign', 'Mar 14: Pisces'],
  ['leo or virgo august 23', 'Aug 23: Virgo'],
  ['what does 3 of cups mean', 'Three of Cups'],
  ['reversed tower', 'The Tower · Reversed'],
  ['i drew the hierofant, what now', 'The Hierophant'],
  ['how to lay a celtic cross', 'Celtic cross'],
  ['venus in the 7th house', 'Venus in house 7'],
  ['leo rising', 'Ascendant in Leo'],
  ['rat and ox compatibility', 'Rat × Ox'],
  ['lunch with Sam on Friday at 1 pm', 'New event: lunch with Sam'],
  ['take pills every day at 8am', 'New event: take pills'],
  ['add anna birthday june 5', 'Add a birthday: anna'],
  ['how does this work', 'All tools'],
  ['im a tiger my wife is a monkey', 'Tiger × Monkey'],
  ['1988', '1988: Year of the Dragon'],
  ['is 2027 lucky for rabbits', 'Rabbit in 2027: no offence to Tai Sui'],
  ['100 days after 3 october', '2027-01-11'],
  ['two weeks before easter', '2027-03-14'],
  ['when does the spring festival start', 'Spring Festival'],
  ['father’s day china', 'Father’s Day'],
  ['the second monday in march', '2027-03-08'],
  ['last friday of the month', '2026-09-25'],
  ['god of wealth day', '2027-02-10'],
  ['pai thni kong', 'The Jade Emperor’s birthday'],
  ['goddess of mercy birthday', 'Guanyin’s birthday'],
  ['kuan yin lots', 'No lots of this temple'],
  ['baby born on 3 august 100 days', '2026-11-10'],
  ['days since 3 may 2019', '2690 days apart'],
  ['lunar 8/15 2027', '2027-09-15'],
  ['february 2027', '2027-02-01'],
  ['my son was born on 12 feb 2021', 'Add a birthday: son'],
  ['what does 休 mean', '休 and 班 in the calendar'],
  ['how long until october', '2026-10-01'],
  ['october 3 plus 100 days', '2027-01-11'],
  ['remind me every 3 months to change filter', 'Every few days or weeks'],
  ['how long ago was october 3', '345 days apart'],
  ['is 6 february good for travelling', '2/6 Sat is a good day for a journey'],
  ['when does ghost month start', '2027-08-02'],
  ['are me and my wife compatible', 'Compatibility'],
  ['what time is good today', 'Lucky hours'],
  ['import school timetable', 'Import a calendar file'],
  ['remind me to buy red envelopes', 'New to-do: buy red envelopes'],
])('%s finds %s first in English', (text, title) => {
  expect(found(text, 'en')[0]?.results[0]?.title).toBe(title);
});

it.each([
  ['下周一', '设置'],
  ['水瓶座', '解梦'],
  ['start', 'Natal chart'],
  ['双十一', '国庆节'],
  ['day officer', '放假安排'],
  ['cancer screening', '巨蟹座'],
  ['she', '属蛇'],
  ['manage', '属马'],
  ['大家', '大家'],
  ['我想死了，活着没意思', '死'],
])('%s doesn’t find %s', (text, title) => {
  const groups = found(text);
  const titles = groups.flatMap((group) => [
    group.title.zh,
    ...group.results.map((row) => row.title),
  ]);
  expect(titles).not.toContain(title);
});

it('finds all whose names sound as they were typed', () => {
  const people = ['李伟', '李薇', '李娜'].map((name) => ({ ...PEOPLE[0], id: name, name }));
  const [group] = found('li wei', 'zh', [], people as Anniversary[]);
  expect(group?.results.map(({ title }) => title)).toEqual(['李伟', '李薇']);
});

it('knows no dream yet after “梦见”', () => {
  expect(found('梦见').map(({ kind }) => kind)).toEqual(['tool']);
});

it('shows the next of many events first, and the latest of those that are over', () => {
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
    '2026-09-14 周一 · 明天',
    '2026-12-01 周二 · 79 天后',
    '2026-09-12 周六 · 昨天',
    '2015-03-02 周一 · 4213 天前',
  ]);
});

it.each([
  ['年会几点', '部门年会'],
  ['年会是哪天', '部门年会'],
  ['when is my dentist appointment', 'Dentist'],
  ['小明生日', '王小明'],
  ['Li’s birthday', 'Li Smith'],
  ['老妈几时生日', '妈妈'],
  ['牙医约在几点', 'Dentist'],
  ['什么时候去保养车', '给车做保养'],
  ['年会改到二十号了，帮我改一下', '部门年会'],
  ['提醒我给车做保养', '给车做保养'],
  ['十二月三十号公司年会', '部门年会'],
  ['我老公的年会是几号来着', '部门年会'],
  ['when is Xiaoming’s birthday', '王小明'],
  ['nianhui shi ji hao', '部门年会'],
  ['Smtih’s birthday', 'Li Smith'],
  ['dentits', 'Dentist'],
])('%s asks about the user’s own %s', (text, title) => {
  const events = ['部门年会', 'Dentist', '给车做保养'].map(
    (each) =>
      ({ id: each, title: each, date: '2026-12-30', repeat: 'none', allDay: true }) as Event,
  );
  expect(found(text, 'zh', events)[0]?.results[0]?.title).toBe(title);
});

it.each([
  ['meeting from 11 to 1pm on Monday', '2026-09-14 Mon (Tomorrow) · 11:00–13:00'],
  ['yoga every Thursday at 7.30pm', '2026-09-17 Thu · 19:30 · Weekly'],
  [
    'book club on the first monday of every month',
    '2026-10-05 Mon · All day · Monthly on the 1st Mon',
  ],
  ['pick up the kids at 3pm on wednesdays', '2026-09-16 Wed · 15:00 · Weekly'],
  ['remind me to call Mom next Friday', '2026-09-18 Fri · All day · alert at start'],
])('reads the day and the hour of “%s”', (text, subtitle) => {
  expect(found(text, 'en')[0]?.results[0]?.subtitle()).toBe(subtitle);
});

it('opens the form on what was typed as an event, and offers none for what is entered already', () => {
  const [group] = found('周五晚上7点和小李吃饭');
  expect(group?.results[0]?.subtitle()).toBe('2026-09-18 周五 · 19:00');
  group?.results[0]?.open();
  expect(topPlace()).toMatchObject({
    screen: 'eventForm',
    at: { draft: { title: '和小李吃饭', date: '2026-09-18', start: '19:00', allDay: false } },
  });
  const event = { id: 'e', title: '和小李吃饭', date: '2026-09-18', repeat: 'none', allDay: true };
  expect(found('周五和小李吃饭', 'zh', [event as Event])[0]?.kind).toBe('event');
});

it.each(['给老婆加个农历生日', '添加老婆的農曆生日', 'add 老婆’s birthday chinese calendar'])(
  '%s opens the form on a lunar birthday',
  (text) => {
    found(text)[0]?.results[0]?.open();
    expect(topPlace()).toMatchObject({
      screen: 'annForm',
      at: { draft: { name: '老婆', calendar: 'lunar' } },
    });
  },
);

it.each([
  ['下周有什么事', ['体检']],
  ['what’s on tomorrow', ['体检']],
  ['下下周日程', ['周会', '交房租']],
  ['这个月有什么安排', ['体检', '周会', '交房租']],
])('%s lists the events of these days', (text, titles) => {
  const events = [
    { id: 'a', title: '交房租', date: '2026-09-25', repeat: 'none', allDay: true },
    { id: 'b', title: '周会', date: '2026-09-21', repeat: 'weekly', allDay: true },
    { id: 'c', title: '体检', date: '2026-09-14', repeat: 'none', allDay: true },
  ] as Event[];
  const group = found(text, 'zh', events).find(({ kind }) => kind === 'event');
  expect(group?.results.map(({ title }) => title)).toEqual(titles);
});

it.each([
  [
    '姥姥几岁',
    '周岁 75（公历） · 虚岁 77（农历） · 2026-09-30 周三 · 农历八月二十 · 这天满 76 岁 · 还有 17 天',
  ],
  ['外婆属什么', '属虎 · 2026-09-30 周三 · 农历八月二十 · 这天满 76 岁 · 还有 17 天'],
])('to %s, a birthday answers %s', (text, subtitle) => {
  const born = { id: 'a', name: '外婆', kind: 'birthday', calendar: 'lunar', month: 8, day: 20 };
  const [group] = found(text, 'zh', [], [{ ...born, startYear: 1950 } as Anniversary]);
  expect(group?.results[0]?.subtitle()).toBe(subtitle);
});

it.each([
  // Taiwan's words find it, and are not shown to everybody.
  ['列印', '打印 · 打印日历 · 打印机 · 导出'],
  ['舅妈', '妈妈的兄弟的老婆'],
  ['紫微流年', '紫微 · 紫薇 · 紫薇斗数 · 斗数'],
  ['明天能不能理发', '黄历上说别的事不要做 · 之后的好日子：9/17 周四、10/16 周五、11/11 周三'],
  ['迁坟哪天好', '好日子：9/18 周五、9/25 周五、9/30 周三'],
  [
    '初五開工好嗎',
    '黄历上忌开市 · 之后的好日子：正月初九（2/14 周日）、正月廿一（2/26 周五）、二月初六（3/13 周六）',
  ],
  ['初六还是初八开工好', '正月初六（2/11 周四）不合适；正月初八（2/13 周六）不合适'],
  ['冬至前哪天种树好', '好日子：10/13 周二、10/25 周日、11/3 周二'],
  ['10月哪个周末适合结婚', '好日子：10/10 周六、10/25 周日'],
  ['哪天不能理发', '要避开：10/10 周六、10/20 周二、11/19 周四'],
  // It clashes with the first.
  [
    '属狗的正月初几结婚好',
    '不冲狗的好日子：正月初四（2/9 周二）、正月初九（2/14 周日）、正月十六（2/21 周日）',
  ],
  ['下个月哪天搬家好', '好日子：10/13 周二、10/26 周一、10/28 周三'],
  ['明天五行属什么', '明天属木，纳音松柏木'],
  ['农历八月初八值日星宿', '八月初八（9/18 周五）亢宿值日，属东方青龙，配龙'],
  ['明天下午三点吉利吗', '明天申时（15:00–16:59）凶 · 吉时：3–7、11–15、17–19 点'],
  ['今年三煞在哪边', '今天煞北：黄历里只有当天的煞方'],
  ['2028年是寡妇年吗', '农历 2028 年有两个立春，是双春年'],
  ['天赦日', '天赦日：10/1 周四、12/16 周三、2/28 周日'],
  ['贵人在哪个方向', '今天阳贵人正南，阴贵人东北'],
  ['财神在哪个方向', '今天财神正东，喜神西北，福神西南'],
  ['56年的今年多大', '今年满 70 岁，虚岁 71 · 丙申年 · 1956-02-12 到 1957-01-30'],
  [
    '元宵节吃什么',
    '元宵（北方，在糯米粉里滚成）、汤圆（南方，用糯米皮包成）、面灯（山东、陕西等地） · 2027-02-20 周六 · 还有 160 天 · 农历正月十五',
  ],
  ['下午三点是什么时辰', '15:00 是申时，15:00–16:59'],
  ['今天几点是吉时', '今天吉时：1–3、7–11、13–15、19–21、23–1 点'],
  ['愚人正位', '犯傻、着魔、没节制、醉酒、说胡话、发狂、说漏嘴。'],
  ['月亮天蝎', '心情，还有让人安心的习惯 · 专注、洞察力、忠诚、不服输、防备心 · 失势：施展不开'],
  // As in the browser of a phone.
  ['闹钟不响', '这个浏览器弹不出通知；装在手机上，岚书就能提醒'],
  ['月亮星座是什么', '太阳月亮与八大行星、上升天顶、宫位与相位'],
  ['老公的姐姐叫什么', '我叫对方：姐姐（大姑子） · 对方叫我：弟妹'],
  ['男朋友的妈妈怎么称呼', '我叫对方：阿姨 · 结婚以后再改口'],
  ['男朋友的外公外婆怎么叫', '我叫对方：外公、外婆 · 跟着男朋友叫'],
  ['我该叫女友家的舅舅什么', '我叫对方：舅舅 · 跟着女友叫'],
  ['表哥的老婆怎么称呼', '我叫对方：表嫂 · 对方叫我：表弟、表妹'],
  ['堂哥的儿子叫我什么', '对方叫我：堂叔、堂姑 · 我叫对方：堂侄'],
  ['初一十五', '接下来：八月十五（9/25 周五）、九月初一（10/10 周六）'],
  ['表姐的孩子叫我什么', '对方叫我：表舅、表姨 · 我叫对方：表外甥、表外甥女'],
  ['今年闰几月', '下一个从 2028-06-23 开始 · 农历闰五月初一 · 周五 · 649 天后'],
  ['今天农历几号', '农历八月初三 · 周日 · 今天'],
  ['除夕放假吗', '除夕也放假 · 02/05–02/13 · 共 9 天 · 还有 145 天'],
  ['元旦要不要调休', '不调休，不补班 · 01/01–01/03 · 共 3 天 · 还有 110 天'],
  ['三九天是哪几天', '三九天到 2027-01-17 结束 · 农历腊月初二 · 周六 · 118 天后'],
  ['明年国庆放几天', '10/01–10/07 · 共 7 天 · 还有 383 天'],
  ['重阳节放假吗', '2026-10-18 周日 · 还有 35 天 · 周末，不补班 · 农历九月初九'],
  ['过完年几号上班', '02/14 上班 · 02/05–02/13 · 共 9 天 · 还有 145 天'],
  ['今天到10月1号多少天', '2026-09-13 周日 – 2026-10-01 周四'],
  ['今年端午过了没', '2026-06-19 周五 · 86 天前 · 农历五月初五'],
  ['立春几点', '2027-02-04 周四 09:46 · 还有 144 天'],
  ['香港公众假期', '这里只有中国大陆的放假安排，没有其他地方的'],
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
  expect(found('記帳', 'zh', [event])[0]?.results[0]?.title).toBe('记账');
  expect(found('天干').flatMap(({ results }) => results.map(({ title }) => title))).not.toContain(
    '乾为天',
  );
});

it('finds the user’s events with their next day', () => {
  const event = { id: 'e', title: '給媽媽打電話', date: '2026-09-01', repeat: 'weekly' } as Event;
  const [group] = found('打电话', 'zh', [{ ...event, allDay: false, start: '20:00' }]);
  expect(group?.results[0]).toMatchObject({ title: '給媽媽打電話' });
  expect(group?.results[0]?.subtitle()).toBe('2026-09-15 周二 20:00 · 后天');
  const [day] = found('9月22号有什么事', 'zh', [{ ...event, allDay: false, start: '20:00' }]);
  expect(day?.results[0]?.subtitle()).toMatch(/周二 · 9 天后 · 20:00 給媽媽打電話$/);
});

it('knows every screen that a link opens, except the places in which one searches', () => {
  const linked = allScreens()
    .filter(isLinked)
    .map(({ key }) => key);
  const places = ['home', 'tools', 'me', 'search'];
  const notHere = ['contacts', 'compass', 'widget'];
  const features = FEATURES.map(({ screen }) => screen);
  expect(new Set([...features, ...places])).toEqual(new Set([...linked, ...notHere]));
  const misled = FEATURES.filter(
    ({ screen, at }) => isScreen(screen) && !screenOf(screen).fits(at),
  );
  expect(misled).toEqual([]);
});
