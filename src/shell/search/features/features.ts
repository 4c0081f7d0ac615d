import { JIE_QI_NAMES } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import { ANIMALS, CONSTELLATIONS } from '@/daily/calendar/zodiac';
import { systemCalendarSupported } from '@/daily/events/device/systemCalendar';
import type { BookId } from '@/lore/books/library';
import { NEAREST, RELATIVES } from '../words/relatives';
import { activitiesOfDay, directionsOfDay, firstAndFifteenth, yellowDays } from './dayAnswers';
import { type Feature, listed, row } from './feature';
import { OTHER_CALENDAR } from './help/events';
import { HELP } from './help/help';
import { doubleHour } from './hourAnswers';

/** In English all relatives are looked up, too: Chinese has titles for each of them. */
const NEAREST_IN_ENGLISH =
  'mother、mom、mum、father、dad、parent、brother、sister、wife、husband、son、daughter、baby、kid';
const RELATIVES_IN_ENGLISH =
  'uncle、aunt、cousin、nephew、niece、grandma、grandmother、grandpa、grandfather、in law、mother in law、father in law';
/** For whom it is, and by which calendar, may be said of anything. */
export const BESIDE_ANYTHING = [
  ...RELATIVES,
  ...NEAREST,
  ...listed(NEAREST_IN_ENGLISH),
  ...listed(RELATIVES_IN_ENGLISH),
  ...listed('孩子、宝宝、小孩、老人、日历、行事历、月历、农历、阴历、阳历、公历、calendar、lunar'),
];
const ANIMAL_NAMES = ANIMALS.map((animal) => nameIn('en', animal)).join('、');
const ANIMAL_WORDS = ANIMALS.map((animal) => `属${animal}`).join('、');
const SIGN_WORDS = CONSTELLATIONS.map(
  ({ name }) => `${name}座、${name}、${nameIn('en', name)}`,
).join('、');
/** 子时 and 午时 stand by themselves. */
const HOURS = [...'丑寅卯辰巳未申酉戌亥'].map((branch) => `${branch}时`).join('、');
const SIGN_NAMES = [...ANIMALS, ...CONSTELLATIONS.map(({ name }) => name)]
  .map((name) => nameIn('en', name).toLowerCase())
  .join('|');
/** Two people, of whom the signs aren't told: 我和老婆合不合, "are me and my wife compatible". */
const TWO_PEOPLE = new RegExp(
  `^(?!.*(?:[属座]|生肖|${CONSTELLATIONS.map(({ name }) => name).join('|')}|\\b(?:zodiac|signs?|animals?|names?|${SIGN_NAMES})\\b)).*(?:${[
    '两个?人.*(?:命盘|八字)|对比.*(?:命盘|八字)',
    '(?:我们?|我?俩)(?:[和跟与同].{1,5}|俩|两个?)?(?:八字|生辰|在一起)?[合配]|(?:我们?|我?俩).*(?:般配|合适|适合)(?=吗|$)',
    '\\b(?:i|me|my|we|us|our)\\b.*\\b(?:compatib\\w*|match|right for (?:me|each other)|(?:meant|made) for|suited|work out)',
    '\\b(?:compatib\\w*|match) (?:with|of|between)\\b',
  ].join('|')})`,
);

/** Their titles stand here once more, because they otherwise come with the whole texts. */
const BOOKS: Readonly<Record<BookId, string>> = {
  ditiansui: '滴天髓',
  sanmingtonghui: '三命通会',
  yuanhaiziping: '渊海子平',
};

/**
 * Of two that fit equally well, the earlier one is shown first. The first four words of a row are shown below
 * it, so words of Taiwan and of everyday speech come last.
 */
const TOOLS: readonly Feature[] = [
  row({
    screen: 'calendar',
    zh: '万年历',
    en: 'Calendar',
    words: `
      日历、月历、农历、阴历、国历、阳历、新历、周视图、日视图、时间轴、换算、
      月相、闰年、年视图、月视图、切换月份、回到今天、chinese calendar、moon phase、lunar、convert、leap year、year view、
      month view、week view、back to today`,
    added: '转换、转成、转、查、日期、date、solar、western、gregorian',
    asked: /月有(?:多少|几|\d+)天(?!假)/,
  }),
  row({
    screen: 'calendar',
    at: { part: 'almanac' },
    zh: '黄历',
    en: 'Almanac',
    answer: activitiesOfDay,
    unless: /new year|festival/,
    asked: [/[宜忌](?:什么|哪些)/, /\bwhat.*\b(?:avoid|good for|should i (?:not )?do|not to do)\b/],
    called: '宜忌',
    words: `
      老黄历、皇历、通书、通胜、农民历、今天宜什么、适合做什么、能做什么、做什么好、
      不宜、${ANIMALS.map((animal) => `冲${animal}`).join('、')}、吉凶、
      almanac、tung shing`,
    alone: '宜、忌、not do today、avoid today',
    added: '生肖、属相、今日、煞东、煞南、煞西、煞北',
  }),
  row({
    screen: 'calendar',
    at: { part: 'history' },
    zh: '历史上的今天',
    en: 'On this day',
    asked: /发生过?(?:了?什么|啥)|what happened (?:today|on)|in history$/,
    words: '今天的历史、历史今天、history today',
  }),
  row({
    screen: 'faith',
    zh: '佛道日历',
    en: 'Buddhist & Taoist days',
    asked: [
      /^初一.?十五(?:是?[哪几].*)?$/,
      /(?:(?<!\d)1st|first) ?(?:and|&) ?(?:15th|fifteenth)\b(?!.*remind)/,
    ],
    answer: firstAndFifteenth,
    words: `
      佛历、道历、斋日、吃素、吃斋、素食、斋戒、佛道、佛教、道教、初一十五、十斋日、六斋日、
      观音斋、上香、烧香、拜佛、念佛、念经、神诞、佛诞、三元、五腊、放生、抄经、诵经、心经、
      buddhist、taoist、fast days、fasting、vegetarian、temple、Buddha’s birthday、guanyin、
      incense、no meat、not eat meat`,
    alone: '初一、十五',
    added: '初一、十五、节日',
  }),
  row({
    screen: 'countdown',
    zh: '倒数日',
    en: 'Countdown',
    line: {
      zh: '看假期、生日和日程还有几天；自己的日子先加进日程',
      en: 'The days until holidays, birthdays and events; enter a day of your own as an event',
    },
    alone: `
      还有几天、还有多少天、days left、how long until、考试、期末考试、期中考试、中考、高考、考研、考公、四六级、雅思、托福、退休、发工资、
      exam`,
    added: '考试、小朋友',
    ofAnything: '倒计时、倒数、countdown、days until',
  }),
  row({
    screen: 'holidays',
    zh: '放假安排',
    en: 'Public holidays in China',
    words: `
      调休、补班、拼假、假期、请假、年假、休假、法定节假日、节假日、连休、长假、节日、休息、加班、
      工作日、国定假日、连假、公休、补休、休班、
      vacation、day off、annual leave、long weekend、festival、make up day、workday、working saturday`,
    alone: '上班、值班、假、节',
    added: '拼、放、公司、学校、schedule、china',
    ofAnything: '放假、holiday',
  }),
  row({
    screen: 'events',
    zh: '日程',
    en: 'Events',
    words: `
      行程、会议、课程表、课表、上课、一句话、快速新建、每月最后、
      第几个周、日程分类、日程颜色、工作日程、重复、排班、倒班、三班倒、
      两班倒、轮班、轮休、夜班、白班、早班、中班、晚班、换班、约会、预约、面试、开会、聚餐、饭局、
      约饭、演唱会、航班、火车票、时间表、行事历、家长会、交班、调班、接孩子、社团、
      event、schedule、appointment、meeting、reminder、remind、class、lecture、
      repeat、recurring、shift、roster、timetable、doctor、dentist、dinner、party、flight、
      interview、babysitter`,
    alone: '安排、分类、地点、ics',
    added: '导入、night',
    ofAnything: '提醒、remind me',
  }),
  row({
    screen: 'anniversary',
    zh: '生日与纪念日',
    en: 'Birthdays & anniversaries',
    words: `
      农历生日、这是我、周年、正数日、第几天、在一起、恋爱纪念日、结婚多少年、
      结婚几年、结婚多少天、认识、满月、几个月、周岁、百天、百日宴、100天、1000天、520天、忌日、忌辰、冥诞、
      虚岁、过寿、大寿、做寿、祝寿、抓周、
      birthdate、hundred days、100 day、first month、since we met、years married、long married、together、been together、dating`,
    alone: `${NEAREST.join('、')}、老伴、出生、${NEAREST_IN_ENGLISH}`,
    added: `
      换算、提醒、出生、结婚、朋友、同学、同事、
      wedding、friend、reminder`,
    ofAnything: '生日、纪念日、birthday、anniversary',
  }),
  row({
    screen: 'datecalc',
    zh: '日期计算',
    en: 'Date calculator',
    words: `
      相差、差几天、差多少天、间隔、天数、算日子、算天数、多少天、年龄、几岁、多大、岁数、
      days between、difference、calculator、how many days、how old、age`,
    added: '计算、两个、日期',
  }),
  row({
    screen: 'datecalc',
    at: { tab: 'shift' },
    zh: '几天后是哪天',
    en: 'Days from a date',
    words: `
      几天后、几天前、天后、天前、个月后、个月前、周后、周前、预产期、头七、加减、推算日期、怀孕、
      孕周、
      days from now、days after、due date、pregnancy`,
  }),
  row({
    screen: 'solartime',
    zh: '真太阳时',
    en: 'True solar time',
    words: '太阳时、经度、均时差、solar time、longitude',
  }),
  row({
    screen: 'reference',
    zh: '时辰对照',
    en: 'Double-hours',
    asked: /现在.*时辰|^what time is it(?: now)?$|点.*(?:什么|哪个)时辰/,
    answer: doubleHour,
    words: `
      时辰、什么时辰、哪个时辰、当前时辰、十二时辰、子时、午时、几点、23点、半夜、${HOURS}、
      shichen、zi shi、double hour、chinese hour、hour of the、
      ${ANIMALS.map((animal) => `${nameIn('en', animal)} hour`).join('、')}`,
    added: `出生、现在、今天、now、${ANIMAL_NAMES}`,
  }),
  row({
    screen: 'jieqi',
    zh: '二十四节气',
    en: 'Solar terms',
    words: `
      节气、节气表、24节气、七十二候、三伏、三伏天、数九、入伏、出伏、入梅、出梅、梅雨、几点、交节、
      养生、种菜、
      solar term`,
    alone: '伏',
    added: `表、${JIE_QI_NAMES.join('、')}`,
  }),
  row({
    screen: 'zodiac',
    zh: '生肖与星座',
    en: 'Zodiac',
    words: `
      生肖、属相、星座、属什么、本命年、什么生肖、什么年、star sign、constellation、animal、born in`,
    alone: 'sign',
    added: 'chinese、sign、year',
  }),
  row({
    screen: 'zeji',
    zh: '择日',
    en: 'Pick a date',
    answer: yellowDays,
    asked: /哪一?天.*(?:黄道|吉日|日子好)/,
    words: '黄道吉日、择吉、好日、开运、lucky',
    added: '日子、日期、办事',
    ofAnything:
      '吉日、好日子、哪天好、哪天合适、哪天适合、哪天吉利、择日、挑日子、选日子、看日子、lucky day、good day、auspicious',
  }),
  row({
    screen: 'destiny',
    zh: '四柱排盘',
    en: 'Four Pillars',
    asked: [
      /\b(?:lack|lacking|missing) (?:water|fire|wood|metal|earth|an element)\b/,
      /适合.*(?:工作|行业|职业)/,
      /几岁.*结婚/,
      /什么时候能(?:结婚|脱单|发财|转运)/,
      /正缘/,
    ],
    called: '八字、四柱、大运、流年、流月、bazi',
    words: `
      生辰八字、算命、批八字、命盘、排盘、五行、缺什么、喜用神、十神、
      日主、运势、运程、财运、桃花运、桃花、事业运、犯太岁、冲太岁、安太岁、太岁、命理、运气、
      生辰、
      ba zi、day master、ten gods、career、rich、wealth、chinese astrology、birth chart、fortune、eight characters、luck、
      destiny、five elements、element`,
    alone: '命',
    added: '出生、生日、输入、生肖、属相、命里、五行、分析、tell',
  }),
  row({
    screen: 'ziwei',
    zh: '紫微斗数',
    en: 'Zi Wei chart',
    called: '紫微',
    words: `
      紫薇、紫薇斗数、斗数、杀破狼、来因宫、十二宫、夫妻宫、财帛宫、官禄宫、迁移宫、疾厄宫、福德宫、田宅宫、
      子女宫、兄弟宫、父母宫、擎羊、陀罗、左辅、右弼、
      ziwei、zi wei、purple star`,
    added: '命盘、星盘、排盘、算命、命宫、主星、流年、流月、流日、大限、小限、运势、运程、四化',
  }),
  row({
    screen: 'reverse',
    zh: '四柱反推',
    en: 'Pillars → birth date',
    words: `
      反推、反查、四柱反查、八字反推、八字反查、反查出生、由八字查生日、八字查日期、
      四柱查日期、八字查生日、四柱查生日、干支查日期、
      reverse、pillars to date`,
    added: '年柱、月柱、日柱、时柱、四柱、八字、日期、生日、干支',
  }),
  row({
    screen: 'pairing',
    at: { tab: 'animal' },
    zh: '生肖配对',
    en: 'Animal pairing',
    words: `
      属相配对、生肖相合、六合、三合、相冲、六冲、犯冲、相害、六害、相刑、三刑、自刑、相破、六破、
      配对、配不配、相配、般配、最配、配什么、合不合、
      pairing、match、compatible、zodiac compatibility、get along`,
    added: `
      ${ANIMAL_WORDS}、${ANIMAL_NAMES}、${ANIMALS.join('、')}、生肖、属相、属、合适、
      zodiac`,
  }),
  row({
    screen: 'pairing',
    at: { tab: 'sign' },
    zh: '星座配对',
    en: 'Star-sign pairing',
    words: `
      星座速配、速配、配对、配不配、相配、般配、合不合、
      sign match、pairing、match、compatible、compare`,
    added: `${SIGN_WORDS}、星座、合适、sign`,
  }),
  row({
    screen: 'natal',
    zh: '西洋星盘',
    en: 'Natal chart',
    words: `
      星盘、占星、本命盘、上升星座、月亮星座、太阳星座、宫位、相位、
      astrology、natal、rising sign、moon sign、sun sign、ascendant`,
    alone: '上升、行星',
    asked: [
      /[水金火木土]星星座/,
      /整宫/,
      /宫位制/,
      /大三角/,
      /\b(?:mercury|venus|mars|jupiter|saturn) sign\b/,
      /\bwhole ?sign/,
      /\bhouse system/,
      /\bgrand (?:trine|cross)/,
      /\bt ?square/,
      /日月升/,
      /\bbig (?:three|3)\b/,
    ],
  }),
  row({
    screen: 'natal',
    at: { tab: 'transit' },
    zh: '行运盘',
    en: 'Transits',
    words: '行运、流年星盘、transit',
  }),
  row({
    screen: 'natal',
    at: { tab: 'synastry' },
    zh: '星盘合盘',
    en: 'Synastry',
    words: '合盘、比较盘、组合盘、composite chart',
  }),
  ...(systemCalendarSupported()
    ? [
        row({
          screen: 'settings',
          at: { part: 'calendars' },
          zh: '系统日历',
          en: 'Device calendars',
          line: {
            zh: '显示手机日历里的日程，也能把岚书的日程同步过去',
            en: 'See the phone’s events here, and sync those of Lanshu to its calendar',
          },
          words: `
            同步日历、手机日历、日历同步、苹果日历、谷歌日历、行事历同步、手机行事历、
            sync calendar、google calendar、apple calendar、phone calendar`,
          added: '手机、同步、系统、日程、导、sync',
          asked: OTHER_CALENDAR,
        }),
      ]
    : []),
  row({
    screen: 'export',
    zh: '导出与打印',
    en: 'Export & print',
    words: `
      打印、导出、月历、打印日历、导出日历、同步日历、订阅、系统日历、
      印出来、打出来、打印机、挂墙、
      PDF、ics、export、download calendar、print、printer、paper`,
    added: '节假日、节日、节气、表、month、google',
  }),
  row({
    screen: 'kinship',
    zh: '亲戚称呼',
    en: 'Kinship titles',
    words: `
      亲戚、称呼、称谓、辈分、亲戚关系、叫什么、
      kinship、relative、${RELATIVES_IN_ENGLISH}、younger、older、elder、family、do i call、to call`,
    ofAnything: '怎么称呼、叫我什么',
    added: 'chinese、in chinese',
  }),
  row({
    screen: 'notes',
    at: { tab: 'todo' },
    zh: '待办',
    en: 'To-do',
    asked: /什么事没做|没做完?的事/,
    words: `
      待办事项、待办提醒、重复待办、每月提醒、交房租、优先级、购物清单、买菜、信用卡、还款、房贷、水电费、
      电费、缴费、截止日期、吃药、服药、降压药、维生素、打针、预防针、疫苗、产检、复诊、
      复查、挂号、快递、取件、交费、话费、学费、物业费、买东西、家务、浇花、作业、功课、复习、
      论文、任务、保险、护照、驾照、年检、水费、燃气费、停车费、打扫、浇水、换药、还书、
      todo、ddl、task、deadline、shopping、groceries、grocery、homework、
      bill、rent、chore、errand、pill、medicine、medication、vaccine、passport、insurance、
      vitamin、due today、due tomorrow、due this week`,
    alone: '重要、分组、药',
    added: '提醒、重复、吃、交、reminder、remind、take、pay、list',
    ofAnything: '待办、清单、to do list、checklist',
  }),
  row({
    screen: 'notes',
    at: { tab: 'memo' },
    zh: '记事',
    en: 'Notes',
    words:
      '备忘录、便签、笔记、随手记、写东西、写点东西、心情、想法、灵感、memo、note、journal、ideas、mood、mood tracker',
    alone: '写、记',
    added: 'write',
    ofAnything: '日记、备忘、diary',
  }),
  row({
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '打卡',
    en: 'Habits',
    words: `
      习惯、签到、打卡提醒、打卡统计、完成率、热力图、喝水、跑步、早起、运动、锻炼、健身、背单词、
      单词、阅读、练字、瑜伽、冥想、早睡、戒烟、戒酒、减肥、体重、体温、血压、考勤、
      check in、streak、exercise、workout、water、drink water、yoga、meditation、weight、quit smoking、
      gym、diet`,
    asked: /坚持了?(?:几|多)|打.{1,3}次卡/,
    added: '坚持、每天、计划、提醒、tracker、track、reminder',
    ofAnything: '打卡、habit',
  }),
  row({
    screen: 'daycard',
    zh: '日签',
    en: 'Day card',
    line: {
      zh: '把这一天做成一张图片，存下来或分享出去',
      en: 'The day as a picture, to keep or to share',
    },
    unless: /[命星]盘|八字|chart\b/,
    asked: [
      /(?:发到?|分享|转发?)(?:给|到)?.{0,3}(?:朋友圈|微信|群|姐妹|朋友)/,
      /[存保]成?.{0,2}(?:图片|照片)/,
      /图.{0,2}[存保]/,
      /\b(?:save|make) .*\b(?:picture|image)/,
      /\bsend (?:this|it) to\b/,
      /instagram/,
      /share .*\b(?:whatsapp|wechat|friends?)$/,
    ],
    words: '日历图片、分享图片、今日图片、壁纸、发朋友圈、wallpaper、share',
    added: '分享、图片、今天、picture',
  }),
  row({
    screen: 'contacts',
    zh: '从通讯录导入生日',
    en: 'Import birthdays',
    words:
      '通讯录、联系人、导入生日、批量导入、批量加、生日导入、contact、address book、import birthday',
    added: '生日、导入、birthday',
  }),
  row({
    screen: 'books',
    zh: '古籍书房',
    en: 'Classics library',
    words: '古籍、书房、滴天髓、三命通会、渊海子平、子平、命书、古书、classics、old books',
    alone: '原文、经典、books',
  }),
  row({
    screen: 'tarot',
    zh: '塔罗牌',
    en: 'Tarot',
    words: `
      塔罗、抽牌、韦特、大阿尔卡那、小阿尔卡那、正位、逆位、牌阵、塔罗占卜、card、arcana、deck、rider waite`,
    asked: /\bsuit of (?:wands|cups|swords|pentacles)/,
    added: '每日、今日、运势、感情、daily',
  }),
  row({
    screen: 'compass',
    key: 'lucky-directions',
    zh: '吉神方位',
    en: 'Lucky directions',
    unless: /煞|太岁|岁破|五黄|不[好利能宜]|忌/,
    asked: [
      /哪个?方/,
      /什么方[向位]/,
      /[朝往坐向]哪/,
      /which (?:direction|way)/,
      /\b(?:bed|desk|door|sofa|altar|house)\b.*\bfac(?:e|ing)\b/,
      /\bgod of\b(?!.*(?:birthday|\bday\b))(?<!\b(?:when|welcom).*)/,
    ],
    answer: directionsOfDay,
    words: '财神、喜神、福神、贵人、方位、财位、打麻将、打牌、direction',
    added: '方向、今天、麻将、坐',
  }),
  row({
    screen: 'compass',
    zh: '罗盘方位',
    en: 'Compass',
    answer: directionsOfDay,
    words: `
      罗盘、罗庚、罗经、指南针、指北针、风水、朝向、坐向、床头、鱼缸、摆放、大门、feng shui`,
    alone: '方向、东南西北、north',
  }),
  row({
    screen: 'hehun',
    zh: '八字合婚',
    en: 'Compatibility',
    asked: TWO_PEOPLE,
    line: {
      zh: '填上两个人的生辰，看八字合不合',
      en: 'Enter both births to see how well two people go together',
    },
    words: '合婚、婚配、姻缘、缘分、合八字、合不合、配对、marriage match',
    alone: '感情、爱情、love、relationship',
    added: '八字、两个人、两人',
  }),
  row({
    screen: 'name',
    zh: '姓名测试',
    en: 'Name analysis',
    line: {
      zh: '填上想好的名字，看笔画和五格；不替人起名',
      en: 'Rates a name that you have thought of, by its strokes; it suggests none',
    },
    asked: [
      /[起取](?:个|什么|好)*名/,
      /\b(?:is|are) .*\bnames?\b.*\b(?:lucky|good)/,
      /name.*\b(?:lucky|luck)$/,
    ],
    words: `
      测名字、名字、姓名、测名、姓名测分、五格、三才、康熙笔画、笔画、小名、店名、测字、name test、chinese name`,
    alone: 'name',
    added: '好听、打分、几分、吉凶、公司、店',
    ofAnything: '起名、取名、改名',
  }),
  row({
    screen: 'qimen',
    zh: '奇门遁甲',
    en: 'Qi Men Dun Jia',
    words: '奇门、遁甲、九宫、八门、八神、qimen、qi men',
    added: '排盘',
  }),
  row({
    screen: 'classics',
    at: { tab: 'dream' },
    zh: '周公解梦',
    en: 'Dreams',
    words: '噩梦',
    alone: '梦',
    added: `
      ${ANIMAL_NAMES}、
      teeth、tooth、falling out、falling、flying、water、fire、dead、death、money、fish、cat、
      chased`,
    ofAnything: '解梦、做梦、梦见、梦到、dream、dreamt、nightmare',
  }),
  row({
    screen: 'classics',
    at: { tab: 'lot' },
    zh: '求签',
    en: 'Oracle lots',
    words: `
      解签、签文、签诗、关帝、关公、事业签、姻缘签、财运签、学业签、健康签、观音灵签、
      上上签、下下签、
      oracle lot、lot、fortune stick、temple lot、kau cim、kau chim、chien tung、guan di、guandi`,
    alone: '签',
    added: `庙、姻缘、事业、财运、健康、考试、工作、占卜`,
    ofAnything: '求签、抽签、灵签',
  }),
  row({
    screen: 'classics',
    at: { tab: 'bone' },
    zh: '称骨',
    en: 'Bone weight',
    asked: /几斤|[命骨八字].*几两/,
    words: '骨重、称骨算命、称骨歌、几两、袁天罡',
    added: '重、命',
  }),
  row({
    screen: 'divination',
    at: { mode: 'liuyao' },
    zh: '六爻起卦',
    en: 'Six lines',
    asked: /丢.*[找算]|找不到了?$|失物|\blost my (?!phone)/,
    words: `
      起卦、摇卦、六爻、世应、算卦、占卜、卜卦、问卦、铜钱、纳甲、周易、易经、八卦、六十四卦、
      64卦、
      divination、yes or no、ask a question、iching、i ching、hexagram、coin、bagua`,
    alone: '卦',
  }),
  row({
    screen: 'divination',
    at: { mode: 'meihua' },
    zh: '梅花易数',
    en: 'Plum blossom',
    words: '梅花、数字起卦、时间起卦、体用、体用生克',
  }),
  row({
    screen: 'divination',
    at: { mode: 'xlr' },
    zh: '小六壬',
    en: 'Xiao Liu Ren',
    words: '六壬、掐指一算、大安、留连、速喜、赤口、空亡',
  }),
  row({
    screen: 'history',
    zh: '我的记录',
    en: 'History',
    asked: [
      /(?:上[次回]|以前|之前)(?:求|抽|起|算|占|问)?过?的(?:签|卦|八字|$)/,
      /[签卦占]卜?记录/,
      /\bdid i (?:draw|ask|cast)\b/,
    ],
    words: `
      起过的卦、问过的、占卜记录、求签记录、抽过的签、算过的、
      my records、past readings`,
    alone: '记录、历史',
    added: '以前、上次',
  }),
  row({
    screen: 'widget',
    zh: '桌面小组件',
    en: 'Widgets',
    words: '小组件、小部件、待办小组件、打卡小组件、锁屏小组件、widget',
    alone: '桌面、锁屏',
  }),
  row({
    screen: 'settings',
    zh: '设置',
    en: 'Settings',
    line: {
      zh: '外观、字号、语言、提醒、备份',
      en: 'Appearance, text size, language, reminders, backup',
    },
    words: '偏好、选项、preferences、options',
    added: 'app',
  }),
  row({
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '提醒设置',
    en: 'Alerts',
    line: {
      zh: '生日、日程、节日和早报的提醒，在设置里开关',
      en: 'For birthdays, events, festivals and the morning brief: in the settings',
    },
    words: '通知、推送、弹窗、开启提醒、打开提醒、alert、notification',
    added: '提醒、设置、日程、生日、reminder、on',
  }),
  row({
    screen: 'settings',
    at: { part: 'backup' },
    zh: '备份与恢复',
    en: 'Backup & restore',
    asked: [
      /(?:打卡|待办|记事|日记).*导出/,
      /导出.*(?:打卡|待办|记事|日记)/,
      /\bexport .*\b(?:notes?|diary|journal|habits?|to ?dos?|history)$/,
    ],
    line: {
      zh: '在设置里导出全部数据，也在那里从备份恢复',
      en: 'Export all data in the settings, and restore a backup there',
    },
    words: `
      备份提醒、导出数据、数据导出、恢复数据、数据、找回、
      back up、restore、recover、data、save、copy`,
    alone: '恢复、导出',
    added: `
      导入、导出、恢复、全部、所有、丢失、丢、不见、没、生日、日程、记事、待办、记录、东西、文件、
      export、import、lose、lost、losing、transfer、move、all、everything、phone、
      birthday、event、note、file`,
    ofAnything: '备份、backup',
  }),
  row({
    screen: 'privacy',
    zh: '隐私说明',
    en: 'Privacy',
    words: '隐私、权限、隐私政策、private、permission',
    added: '数据、信息、data',
  }),
  row({
    screen: 'tools',
    zh: '全部工具',
    en: 'All tools',
    line: {
      zh: '按用途排好，每样都有一句说明',
      en: 'Each with a line that says what it is for',
    },
    words: '全部功能、所有工具、all features',
    alone: `
      工具、功能、帮助、使用说明、说明书、教程、怎么用、怎么使用、怎么玩、
      help、instruction、how to start、menu、get started、guide、manual、tutorial、feature、tool、how to use`,
    added: '软件、应用、岚书、app、lanshu',
    asked: [
      /有什么功能/,
      /我?不会[用弄](?!.*(?:提醒|日程|生日))/,
      /教教我/,
      /^(?:你|它|这个?)?能做什么$/,
      /(?:软件|应用|app).*做什么/,
      /what (?:can|does) (?:this|the|it|lanshu).*\bdo$/,
      /^how does (?:this|it|the app|lanshu) work$/,
    ],
  }),
  row({
    screen: 'me',
    zh: '我的',
    en: 'Me',
    line: {
      zh: '自己的生辰、记录和设置，最下面是版本',
      en: 'Your own birth, records and settings; the version is at the end',
    },
    words:
      '我的生辰、个人资料、版本、关于岚书、更新、升级、谁做的、开发者、profile、version、update、what’s new',
    alone: '关于、作者、头像、昵称、性别、评分、about、rate、review、developer、who made this',
    added: '软件、岚书、app、lanshu',
  }),
];

/** What people look up by its own name in one of the tools. */
const ENTRIES: readonly Feature[] = [
  ...Object.entries(BOOKS).map(([bookId, title]) =>
    row({ screen: 'books', at: { bookId }, zh: title, en: title }),
  ),
];

/** The very thing comes before the tool that it is in. */
export const FEATURES = [...ENTRIES, ...TOOLS, ...HELP];
