/*
 * Builds, once at load, the search entries for the calendar and the everyday tools. An entry ties
 * a screen, and often a tab or part of it, to its titles in two languages and to the words and
 * patterns by which people ask for it. Some entries also carry an answer function; it is handed
 * over uncalled, so that its line is worked out for the query and not at load. Word lists are
 * single strings parted by 、, and the lists made from the calendar's own tables of animals,
 * branches and solar terms are joined with the same mark to fit in.
 */
import { JIE_QI_NAMES } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import { ANIMALS } from '@/daily/calendar/zodiac';
import { NEAREST, NEAREST_IN_ENGLISH } from '../../words/relatives';
import { activitiesOfDay, directionsOfDay, firstAndFifteenth } from '../dayAnswers';
import { type Feature, row } from '../feature';
import { doubleHour } from '../hourAnswers';

/**
 * The English animal names, in the order of ANIMALS. They stay an array because the entry for
 * double-hours uses them twice: once with " hour" after each name, and once bare among its added
 * words. Joining them here would put " hour" after the last name alone. The Chinese names don't
 * come from here: the almanac entry takes them from ANIMALS itself, for the words on clashes such
 * as 冲鼠. This constant and HOURS have to stand above DAILY, whose templates read them while the
 * module loads.
 */
const ANIMAL_NAMES = ANIMALS.map((animal) => nameIn('en', animal));
/** 子时 and 午时 stand by themselves. */
const HOURS = [...'丑寅卯辰巳未申酉戌亥'].map((branch) => `${branch}时`).join('、');

/** The calendar, and all that one enters and lives with. */
export const DAILY: readonly Feature[] = [
  row({
    screen: 'calendar',
    zh: '万年历',
    en: 'Calendar',
    words: `
      日历、月历、农历、阴历、国历、阳历、新历、周视图、日视图、时间轴、换算、月相、闰年、年视图、月视图、
      切换月份、回到今天、
      chinese calendar、moon phase、lunar、convert、leap year、year view、month view、week view、back to today`,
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
      佛历、道历、斋日、吃素、吃斋、素食、斋戒、佛道、佛教、道教、初一十五、十斋日、六斋日、观音斋、上香、烧香、
      拜佛、念佛、念经、神诞、佛诞、三元、五腊、放生、抄经、诵经、心经、
      buddhist、taoist、fast days、fasting、vegetarian、temple、Buddha’s birthday、guanyin、incense、no meat、
      not eat meat`,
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
      还有几天、还有多少天、
      days left、how long until、考试、期末考试、期中考试、中考、高考、考研、考公、四六级、雅思、托福、退休、
      发工资、
      exam`,
    added: '考试、小朋友',
    ofAnything: '倒计时、倒数、countdown、days until',
  }),
  row({
    screen: 'holidays',
    zh: '放假安排',
    en: 'Public holidays in China',
    words: `
      调休、补班、拼假、假期、请假、年假、休假、法定节假日、节假日、连休、长假、节日、休息、加班、工作日、
      国定假日、连假、公休、补休、休班、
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
      行程、会议、课程表、课表、上课、一句话、快速新建、每月最后、第几个周、日程分类、日程颜色、工作日程、重复、
      排班、倒班、三班倒、两班倒、轮班、轮休、夜班、白班、早班、中班、晚班、换班、约会、预约、面试、开会、聚餐、
      饭局、约饭、演唱会、航班、火车票、时间表、行事历、家长会、交班、调班、接孩子、社团、
      event、schedule、appointment、meeting、reminder、remind、class、lecture、repeat、recurring、shift、roster、
      timetable、doctor、dentist、dinner、party、flight、interview、babysitter`,
    alone: '安排、分类、地点、ics',
    added: '导入、night',
    ofAnything: '提醒、remind me',
  }),
  row({
    screen: 'anniversary',
    zh: '生日与纪念日',
    en: 'Birthdays & anniversaries',
    words: `
      农历生日、这是我、周年、正数日、第几天、在一起、恋爱纪念日、结婚多少年、结婚几年、结婚多少天、认识、满月、
      几个月、周岁、百天、百日宴、100天、1000天、520天、忌日、忌辰、冥诞、虚岁、过寿、大寿、做寿、祝寿、抓周、
      birthdate、hundred days、100 day、first month、since we met、years married、long married、together、
      been together、dating`,
    alone: `${NEAREST.join('、')}、老伴、出生、${NEAREST_IN_ENGLISH.join('、')}`,
    added: '换算、提醒、出生、结婚、朋友、同学、同事、wedding、friend、reminder',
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
      几天后、几天前、个月后、个月前、周后、周前、预产期、头七、加减、推算日期、怀孕、孕周、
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
      ${ANIMAL_NAMES.map((animal) => `${animal} hour`).join('、')}`,
    added: `出生、现在、今天、now、${ANIMAL_NAMES.join('、')}`,
  }),
  row({
    screen: 'jieqi',
    zh: '二十四节气',
    en: 'Solar terms',
    words: `
      节气、节气表、24节气、七十二候、三伏、三伏天、数九、入伏、出伏、入梅、出梅、梅雨、几点、交节、养生、种菜、
      solar term`,
    alone: '伏',
    added: `表、${JIE_QI_NAMES.join('、')}`,
  }),
  row({
    screen: 'zodiac',
    zh: '生肖与星座',
    en: 'Zodiac',
    words:
      '生肖、属相、星座、属什么、本命年、什么生肖、什么年、star sign、constellation、animal、born in',
    alone: 'sign',
    added: 'chinese、sign、year',
  }),
  row({
    screen: 'notes',
    at: { tab: 'todo' },
    zh: '待办',
    en: 'To-do',
    asked: /什么事没做|没做完?的事/,
    words: `
      待办事项、待办提醒、重复待办、每月提醒、交房租、优先级、购物清单、买菜、信用卡、还款、房贷、水电费、电费、
      缴费、截止日期、吃药、服药、降压药、维生素、打针、预防针、疫苗、产检、复诊、复查、挂号、快递、取件、交费、
      话费、学费、物业费、买东西、家务、浇花、作业、功课、复习、论文、任务、保险、护照、驾照、年检、水费、燃气费、
      停车费、打扫、浇水、换药、还书、
      todo、ddl、task、deadline、shopping、groceries、grocery、homework、bill、rent、chore、errand、pill、
      medicine、medication、vaccine、passport、insurance、vitamin、due today、due tomorrow、due this week`,
    alone: '重要、分组、药',
    added: '提醒、重复、吃、交、reminder、remind、take、pay、list',
    ofAnything: '待办、清单、to do list、checklist',
  }),
  row({
    screen: 'notes',
    at: { tab: 'memo' },
    zh: '记事',
    en: 'Notes',
    words: `
      备忘录、便签、笔记、随手记、写东西、写点东西、心情、想法、灵感、
      memo、note、journal、ideas、mood、mood tracker`,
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
      习惯、签到、打卡提醒、打卡统计、完成率、热力图、喝水、跑步、早起、运动、锻炼、健身、背单词、单词、阅读、
      练字、瑜伽、冥想、早睡、戒烟、戒酒、减肥、体重、体温、血压、考勤、
      check in、streak、exercise、workout、water、drink water、yoga、meditation、weight、quit smoking、gym、diet`,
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
      /\bsend (?:this|it) to\b|instagram/,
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
    screen: 'compass',
    key: 'lucky-directions',
    zh: '吉神方位',
    en: 'Lucky directions',
    unless: /煞|太岁|岁破|五黄|不[好利能宜]|忌/,
    asked: [
      /哪个?方|什么方[向位]|[朝往坐向]哪|which (?:direction|way)/,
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
    words: '罗盘、罗庚、罗经、指南针、指北针、风水、朝向、坐向、床头、鱼缸、摆放、大门、feng shui',
    alone: '方向、东南西北、north',
  }),
  row({
    screen: 'widget',
    zh: '桌面小组件',
    en: 'Widgets',
    words: '小组件、小部件、待办小组件、打卡小组件、锁屏小组件、widget',
    alone: '桌面、锁屏',
  }),
];
