/*
 * Builds one flat list of entries that pair a screen, and often a state to open it at, with the
 * words people may type for it. The hand-written places come first, less those whose `exists` is
 * false; then one entry is generated for each matter, animal and constellation from the calendar
 * and lore tables, so a row added there gets its entry here by itself. All of it is worked out
 * once, when the module loads: the two device checks are asked then, and their answers hold as
 * long as the module stays loaded. Nothing here compares text; the list is plain data.
 */
import type { Bilingual } from '@/core/screen';
import { nameIn } from '@/daily/calendar/englishNames';
import { ANIMALS, CONSTELLATIONS } from '@/daily/calendar/zodiac';
import { systemCalendarSupported } from '@/daily/events/device/systemCalendar';
import { MATTERS } from '@/lore/luckydays/luckyDays';
import { appLockSupported } from '@/platform/authentication';

/** A place in the app under the names by which people look for it. */
interface Tool {
  /** The key of its screen. */
  screen: string;
  /** What the screen is opened at. */
  at?: object;
  /** False where nobody can use it. */
  exists?: boolean;
  /** What it is called, where that isn't the title on the screen's tile. */
  title?: Bilingual;
  /** What else people call it, or expect there, divided by 、. The first four are shown below its title. */
  words: string;
}

/**
 * Several entries may share a `screen` and differ only in `at`, so the screen's key alone doesn't
 * identify one. Where a word stands under more than one, as 配对 does for 生肖配对, 星座配对 and `hehun`,
 * the order of this array settles equal fits. Put the most telling words first, as only the first
 * four are displayed. The long texts are template literals, so a word that starts a new line
 * carries the line break and indentation before it, and has to be trimmed after splitting at 、.
 * The 时辰 entry spells its twelve hours by code: 子 gives 子时, 丑 gives 丑时. An entry without `exists`
 * is kept.
 */
const PLACES: readonly Tool[] = [
  {
    screen: 'calendar',
    title: { zh: '万年历', en: 'Calendar' },
    words: `日历、月历、农历、阴历、公历、阳历、国历、年历、周视图、日视图、年视图、时间轴、月相、闰月、闰年、
      按小时看、lunar calendar、month view、week view、year view、moon phase、full moon、leap year`,
  },
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    title: { zh: '黄历', en: 'Almanac' },
    words: `宜忌、老黄历、吉时、冲煞、皇历、通书、通胜、胎神、彭祖百忌、黄道日、黑道日、宜、忌、宜什么、忌什么、
      lucky hours`,
  },
  {
    screen: 'calendar',
    at: { part: 'history' },
    title: { zh: '历史上的今天', en: 'On this day' },
    words: '历史今天、today in history',
  },
  {
    screen: 'faith',
    words: `斋日、吃素、初一十五、神诞、佛历、道历、佛教、道教、十斋日、六斋日、观音斋、吃斋、斋戒、素食、上香、
      烧香、拜佛、放生、三元五腊、fast days、fasting、vegetarian、temple、guanyin、buddha’s birthday`,
  },
  {
    screen: 'countdown',
    title: { zh: '倒数日', en: 'Countdown' },
    words: '倒计时、倒数、还有几天、还有多少天、高考、中考、考研、考试、days left、exam',
  },
  {
    screen: 'holidays',
    words: `放假、调休、补班、拼假、假期、请假、年假、休假、节假日、连休、连假、长假、寒假、暑假、上班、加班、
      vacation、day off、annual leave、long weekend、workday`,
  },
  {
    screen: 'events',
    title: { zh: '日程', en: 'Events' },
    words: `安排、行程、会议、提醒、预约、课程表、课表、闹钟、重复、排班、倒班、轮班、夜班、时间表、行事历、导入日历、
      开会、约会、面试、聚餐、一句话新建、快速新建、隔周、每两周、每月最后、每月第几个周、日程分类、地点、
      schedule、appointment、meeting、reminder、alarm、timetable、shift、import calendar、event`,
  },
  {
    screen: 'anniversary',
    words: `农历生日、周年、百天、正数日、在一起、恋爱、结婚纪念日、满月、周岁、生日、纪念日、100天、忌日、冥诞、虚岁、大寿、
      在一起第几天、520天、1000天、查生日、lunar birthday、wedding anniversary、birthday`,
  },
  {
    screen: 'datecalc',
    words: '相差、间隔、天数、年龄、多少天、几岁、工作日、days between、how old、age、working days',
  },
  {
    screen: 'datecalc',
    at: { tab: 'shift' },
    title: { zh: '几天后是哪天', en: 'Days from a date' },
    words: '几天后、几天前、预产期、头七、加减、孕周、due date、pregnancy',
  },
  {
    screen: 'solartime',
    words: '太阳时、经度、时差、城市、时区、定位、出生地、city、time zone、location',
  },
  {
    screen: 'reference',
    words: `十二时辰、时辰、晚子时、夏令时、日光节约时间、${[...'子丑寅卯辰巳午未申酉戌亥'].map((branch) => `${branch}时`).join('、')}、
      几点是什么时辰、什么时辰、shichen、daylight saving、summer time`,
  },
  { screen: 'jieqi', words: '节气、节气表、七十二候、三伏、数九、24节气、入梅、出梅、养生' },
  {
    screen: 'zodiac',
    words: '生肖、属相、星座、本命年、属什么、star sign、chinese zodiac、constellation',
  },
  {
    screen: 'zeji',
    words: '黄道吉日、吉日、好日子、择吉、挑日子、看日子、lucky day、good day、auspicious',
  },
  {
    screen: 'destiny',
    words: `八字、生辰八字、大运、流年、算命、四柱、命盘、排盘、命理、五行、五行缺什么、喜用神、运势、运程、
      财运、桃花运、事业运、幸运色、犯太岁、太岁、bazi、birth chart、fortune telling、five elements、eight characters`,
  },
  {
    screen: 'ziwei',
    words: `紫微、紫薇斗数、十二宫、夫妻宫、紫薇、斗数、命宫、财帛宫、官禄宫、迁移宫、疾厄宫、福德宫、田宅宫、
      子女宫、ziwei、purple star`,
  },
  {
    screen: 'reverse',
    words:
      '反推、八字反推、八字反查、四柱反查、反查生日、反查出生、由八字查生日、eight characters、reverse',
  },
  {
    screen: 'pairing',
    at: { tab: 'animal' },
    title: { zh: '生肖配对', en: 'Animal pairing' },
    words:
      '属相配对、六合、三合、相冲、相害、相刑、相破、自刑、六冲、犯冲、配对、合不合、zodiac compatibility、match',
  },
  {
    screen: 'pairing',
    at: { tab: 'sign' },
    title: { zh: '星座配对', en: 'Star-sign pairing' },
    words: '星座速配、速配、配对、星座合不合、zodiac compatibility、match',
  },
  {
    screen: 'natal',
    words: `星盘、上升星座、月亮星座、占星、太阳星座、本命盘、宫位、相位、行星、水逆、水星逆行、
      astrology、rising sign、moon sign、ascendant、birth chart、horoscope、mercury retrograde`,
  },
  {
    screen: 'natal',
    at: { tab: 'transit' },
    title: { zh: '行运盘', en: 'Transits' },
    words: '行运、星座运势、流年星盘',
  },
  {
    screen: 'natal',
    at: { tab: 'synastry' },
    title: { zh: '星盘合盘', en: 'Synastry' },
    words: '合盘、比较盘',
  },
  {
    screen: 'export',
    words: `打印、导出、月历、打印日历、导出日历、订阅、节气导出、节假日导出、PDF、ics、
      printer、export calendar`,
  },
  {
    screen: 'kinship',
    words: `亲戚、称呼、称谓、辈分、怎么叫、叫什么、叫我什么、family、relatives、uncle、aunt、cousin、nephew、niece、
      grandmother、grandfather、mother in law、father in law`,
  },
  {
    screen: 'notes',
    at: { tab: 'todo' },
    title: { zh: '待办', en: 'To-do' },
    words: `清单、购物清单、任务、重复待办、备忘、交房租、信用卡、还款、水电费、缴费、吃药、买菜、作业、优先级、待办分组、
      todo、checklist、shopping list、task、deadline、bill、rent、medicine、homework`,
  },
  {
    screen: 'notes',
    at: { tab: 'memo' },
    title: { zh: '记事', en: 'Notes' },
    words: '日记、备忘录、便签、笔记、备忘、随手记、心情、记账、memo、diary、journal',
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    title: { zh: '打卡', en: 'Habits' },
    words: `习惯、签到、打卡统计、完成率、热力图、喝水、跑步、早起、运动、锻炼、健身、背单词、减肥、体重、戒烟、月经、生理期、
      check in、streak、workout、exercise、drink water、weight`,
  },
  {
    screen: 'daycard',
    title: { zh: '日签', en: 'Day card' },
    words: '日历图片、分享图片、壁纸、今日图片、wallpaper、share picture',
  },
  {
    screen: 'contacts',
    title: { zh: '从通讯录导入生日', en: 'Import birthdays' },
    words: '通讯录、联系人、导入生日、批量导入、contacts、address book',
  },
  { screen: 'books', words: '古籍、古书、命书、原文、书房、经典、classics、books' },
  // The books' own titles come with their texts, which are too big for a search.
  {
    screen: 'books',
    at: { bookId: 'ditiansui' },
    title: { zh: '滴天髓', en: '滴天髓' },
    words: '',
  },
  {
    screen: 'books',
    at: { bookId: 'sanmingtonghui' },
    title: { zh: '三命通会', en: '三命通会' },
    words: '',
  },
  {
    screen: 'books',
    at: { bookId: 'yuanhaiziping' },
    title: { zh: '渊海子平', en: '渊海子平' },
    words: '子平',
  },
  {
    screen: 'tarot',
    words: '塔罗、抽牌、每日一牌、牌阵、大阿尔卡那、愚人、正位、逆位、韦特、cards',
  },
  {
    screen: 'compass',
    words: `指南针、财神方位、喜神、风水、罗盘、方位、方向、财神、福神、贵人、财位、朝向、朝哪、
      direction、feng shui`,
  },
  {
    screen: 'hehun',
    words:
      '合婚、合八字、姻缘、配对、婚配、缘分、合不合、八字合不合、marriage match、relationship、love',
  },
  {
    screen: 'name',
    words:
      '测名字、起名、五格、笔画、名字、测名、取名、改名、三才、小名、姓名学、姓名、康熙笔画、baby name、chinese name',
  },
  { screen: 'qimen', words: '奇门、遁甲、九宫、qimen' },
  {
    screen: 'classics',
    at: { tab: 'dream' },
    title: { zh: '周公解梦', en: 'Dreams' },
    words: '解梦、做梦、梦见、噩梦、梦到、梦、dream、nightmare',
  },
  {
    screen: 'classics',
    at: { tab: 'lot' },
    title: { zh: '求签', en: 'Oracle lots' },
    words:
      '灵签、抽签、解签、关帝灵签、签文、签诗、观音灵签、黄大仙、月老、上上签、签、fortune sticks',
  },
  {
    screen: 'classics',
    at: { tab: 'bone' },
    title: { zh: '称骨', en: 'Bone weight' },
    words: '骨重、称骨算命、称骨歌、袁天罡、几两',
  },
  {
    screen: 'divination',
    at: { mode: 'liuyao' },
    title: { zh: '六爻起卦', en: 'Six lines' },
    words: `占卜、摇卦、易经、八卦、起卦、算卦、卜卦、周易、六十四卦、铜钱、卦、
      divination、i ching、iching、book of changes、hexagram、coins`,
  },
  {
    screen: 'divination',
    at: { mode: 'meihua' },
    title: { zh: '梅花易数', en: 'Plum blossom' },
    words: '梅花、数字起卦、时间起卦、体用',
  },
  {
    screen: 'divination',
    at: { mode: 'xlr' },
    title: { zh: '小六壬', en: 'Xiao Liu Ren' },
    words: '六壬、掐指一算、大安、留连、速喜、赤口',
  },
  {
    screen: 'history',
    title: { zh: '我的记录', en: 'History' },
    words: '记录、历史记录、占卜记录、求签记录、起过的卦、my records、past readings',
  },
  {
    screen: 'widget',
    title: { zh: '桌面小组件', en: 'Widgets' },
    words: '小组件、小部件、桌面、锁屏',
  },
  {
    screen: 'settings',
    title: { zh: '设置', en: 'Settings' },
    words: `字体大小、深色模式、语言、繁体、字号、字体、大字、字太小、夜间模式、深色、浅色、主题、主题色、换颜色、
      英文、简体、正体、繁简、每周起始、周数、皮肤、主题配色、青瓷、黛蓝、墨色、藕荷、长辈模式、老人模式、
      暗黑模式、黑暗模式、暗色、周一开始、周日开始、变大、大一点、language、dark mode、font、font size、text size、theme、
      night mode、week numbers、first day of the week`,
  },
  {
    screen: 'settings',
    at: { part: 'reminders' },
    title: { zh: '提醒设置', en: 'Alerts' },
    words: `通知、早报、节日提醒、节气提醒、斋日提醒、推送、关闭提醒、调休提醒、补班提醒、铃声、静音、震动、提前提醒、
      设置提醒、关提醒、关掉提醒、提醒关、提醒不响、提醒没响、闹钟不响、闹钟没响、没有提醒、不提醒、收不到、没收到、没声音、notifications、
      morning brief、sound、mute、turn off`,
  },
  {
    screen: 'settings',
    at: { part: 'backup' },
    title: { zh: '备份与恢复', en: 'Backup & restore' },
    words: `备份、恢复、导出数据、换手机、恢复数据、数据、同步、新手机、换机、误删、数据恢复、
      sync、data、new phone、export data、back up`,
  },
  {
    screen: 'settings',
    at: { part: 'calendars' },
    exists: systemCalendarSupported(),
    title: { zh: '系统日历', en: 'Device calendars' },
    words:
      '同步日历、手机日历、日历同步、苹果日历、谷歌日历、手表同步、sync calendar、google calendar',
  },
  {
    screen: 'settings',
    at: { part: 'lock' },
    exists: appLockSupported(),
    title: { zh: '隐私锁', en: 'App lock' },
    words: '指纹、面容、密码、加密、密码锁、解锁、face id、password、fingerprint',
  },
  {
    screen: 'privacy',
    title: { zh: '隐私说明', en: 'Privacy' },
    words: `隐私、权限、安全、联网、离线、账号、密码、注册、登录、广告、收费、删除数据、清空、
      开源许可、版权、offline、account、password、ads、delete data、licence、license`,
  },
  {
    screen: 'tools',
    title: { zh: '全部工具', en: 'All tools' },
    words: '工具、功能、帮助、教程、使用说明、怎么用、help、guide、features',
  },
  {
    screen: 'me',
    title: { zh: '我的', en: 'Me' },
    words: '我的生辰、版本、关于、个人资料、profile、version、about',
  },
];

/**
 * Keyed by the `key` of each row in `MATTERS`. A new matter needs its words here too: the lookup
 * in `TOOLS` has no fallback, so a missing key would put the text "undefined" among the words, and
 * the `Record<string, string>` type doesn't report it. General words are appended to these, so 安床
 * becomes 安床、吉日、好日子、good day, which are just the four displayed, while `wedding` shows 结婚、嫁娶、领证、婚礼
 * and none of the general ones. 开工 stands under both `open` and `build`; which comes first follows
 * the order of `MATTERS`, not of this object.
 */
const MATTER_WORDS: Readonly<Record<string, string>> = {
  wedding: '结婚、嫁娶、领证、婚礼、婚期、wedding、marry',
  engage: '订婚、定亲、提亲、下聘、engagement',
  move: '搬家、入宅、乔迁、新房、入伙、入厝、moving、move',
  open: '开业、开张、开市、开店、开工、open a shop',
  travel: '出行、出门、远行、旅行、旅游、出差、trip、travel、journey',
  contract: '签约、签合同、交易、买车、提车、买房、过户、contract、buy a car、buy a house',
  build: '装修、动土、破土、盖房、开工、renovation',
  bed: '安床',
  pray: '祭祀、祈福、拜拜、拜神、祭祖、上坟、还愿',
  medical: '求医、治病、看病、手术、体检、拔牙、剖腹产、surgery、operation',
  haircut: '理发、剪头发、剪发、烫发、染发、胎发、haircut',
  friends: '会亲友、走亲戚、聚会',
};

/** By which signs are known besides. */
const OTHER_SIGNS: Readonly<Record<string, string>> = {
  白羊: '牡羊座',
  射手: '人马座',
  摩羯: '魔羯座、山羊座',
};

/** Of two that fit equally well, the earlier one is shown first. */
export const TOOLS: readonly Tool[] = [
  ...PLACES.filter(({ exists = true }) => exists),
  ...MATTERS.map(({ key, label, en }) => ({
    screen: 'zeji',
    at: { matter: key },
    title: { zh: `择日：${label}`, en: `A day for ${en}` },
    words: `${MATTER_WORDS[key]}、吉日、好日子、good day`,
  })),
  ...ANIMALS.map((animal) => ({
    screen: 'zodiac',
    at: { animal },
    title: { zh: `属${animal}`, en: `Year of the ${nameIn('en', animal)}` },
    words: `${animal}年、${animal}`,
  })),
  ...CONSTELLATIONS.map(({ name }) => ({
    screen: 'zodiac',
    at: { sign: name },
    title: { zh: `${name}座`, en: nameIn('en', name) },
    words: OTHER_SIGNS[name] ?? '',
  })),
];
