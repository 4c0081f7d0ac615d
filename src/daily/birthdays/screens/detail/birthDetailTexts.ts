/*
 * Holds the words for the details of a birthday or anniversary in Chinese and English, under the
 * same keys in both. Where a text depends on values, it is a function that takes parts of the
 * profile or the count and only formats them; whether it is shown is up to the caller. Animals and
 * star signs arrive by their Chinese names, which the English texts translate through `nameIn`.
 */
import { counted } from '@/base/language/counted';
import { daysToGo, inDays, nearDay } from '@/base/language/inDays';
import { withSign } from '@/base/language/withSign';
import type { BirthdayProfile } from '@/daily/birthdays/birth/profile';
import type { TrueSolarBirth } from '@/daily/birthdays/birth/trueSolarTime';
import type { CountUp } from '@/daily/birthdays/countUp';
import { nameIn } from '@/daily/calendar/englishNames';
import type { ShichenRow } from '@/daily/calendar/hours/shichen';

/**
 * Null is taken out of both types because the rows check for a value before they ask for its text.
 */
type Age = NonNullable<BirthdayProfile['age']>;
type OwnAnimalYear = NonNullable<BirthdayProfile['benMing']>;

/**
 * `needs` is looked up by the `missing` value of a tile, so its keys must match the values allowed
 * there.
 */
export const TEXTS = {
  zh: {
    gone: '这条记录已经删掉了。',
    nextBirthday: '下次生日',
    next: '下次',
    lunarBirthday: (count: string) => `${count}农历生日`,
    // With 3 it reads “提前 3 天”; 0 stands for the day itself and gets a word of its own.
    remindOn: (days: number) => `提醒已开 · ${days > 0 ? `提前 ${days} 天` : '当天'}`,
    remindOff: '未开提醒',
    countStarts: (days: number) => `${daysToGo(days, 'zh')}开始`,
    countFrom: (origin: string) => `从 ${origin} 起，当天算第 1 天`,
    // Prefers a word for a day that is close. Where `nearDay` has none, the date and the days left
    // are spelled out: n 1000 with 12 days left then reads “第 1000 天是 …，还有 12 天”.
    countNext: ({ n, date, daysLeft }: CountUp['next']) => {
      const near = nearDay(daysLeft, 'zh');
      return near ? `${near}正好第 ${n} 天` : `第 ${n} 天是 ${date}，还有 ${daysLeft} 天`;
    },
    willRemind: ' · 到时提醒',
    profile: '生辰档案',
    solarBirth: '公历生日',
    lunarBirth: '农历生日',
    bornOn: '出生那天',
    animal: '生肖',
    animalText: (animal: string, ganZhiYear: string) => `属${animal} · 农历${ganZhiYear}年`,
    constellation: '星座',
    constellationText: (sign: string) => `${sign}座`,
    yearPillar: '年柱',
    dayPillar: '日柱',
    age: '年龄',
    // Names both ways of counting, since the two ages usually differ: `actual` goes by the
    // Gregorian birthday, `nominal` by the lunar year.
    ageText: ({ actual, nominal }: Age) => `周岁 ${actual}（公历） · 虚岁 ${nominal}（农历）`,
    benMing: '本命年',
    // Year and age are only given for a year other than the present one; 2030 and 25 make “2030 年
    // · 虚岁 25”.
    benMingText: ({ isThisYear, year, age }: OwnAnimalYear, animal: string) =>
      isThisYear ? `今年就是（属${animal}）` : `${year} 年 · 虚岁 ${age}`,
    shichen: '出生时辰',
    shichenText: ({ branch, range }: ShichenRow) => `${branch}时 · ${range}`,
    trueSolar: '真太阳时',
    // `time` is already corrected, and the minutes only explain it: a clock time of 12:00 with a
    // correction of −14 arrives here as 11:46. A correction of 0 is put in words rather than as a
    // signed zero.
    trueSolarText: ({ time, correctionMinutes }: TrueSolarBirth) =>
      correctionMinutes === 0
        ? `${time}（与钟表相同）`
        : `${time}（较钟表 ${withSign(correctionMinutes)} 分钟）`,
    // Only for a place from the record itself; an assumed one has its wording in ASSUMED_TEXTS.
    ownPlace: (place: string) => `按出生地 ${place} 校正`,
    // Two plain strings, so their order matters: first the animal, then the pillar that belongs to
    // another year.
    twoYears: (animal: string, yearPillar: string) =>
      `属相在春节换，年柱在立春换，所以属${animal}，年柱却是${yearPillar}。`,
    lateHour: '23 点起就是第二天的子时，所以日柱是第二天的。',
    // Takes the sun's double-hour first, although the sentence begins with the clock's.
    shifts: (bySun: ShichenRow, byClock: ShichenRow) =>
      `看钟表是${byClock.branch}时，看太阳是${bySun.branch}时。时柱按真太阳时排，所以是${bySun.branch}时。`,
    // `change` comes without closing punctuation; the comma here, and the full stop in the English
    // text, are added by the template. The same holds for signByDate.
    signByHour: (change: string) => `${change}，星座照出生那一刻定。`,
    signByDate: (change: string) => `${change}，没有时辰，星座先按正午定。`,
    noYear: '这条记录只记了月日。补上出生年份，才能给出生肖、年龄与四柱。',
    noSuchDay: '记下的那一年没有这个日子。核对一下年份和日期，才能给出生肖、年龄与四柱。',
    noHour: '时辰不详：能排年月日三柱，时柱与旺衰要等补上出生时刻。',
    anniversaryOnly: '纪念日不做生辰档案。把类型改成「生日」，就能记下时辰与出生地。',
    hub: '用这个生辰',
    hubNote: '这里讲的都是传统的说法，看看就好，不是预测。',
    needs: {
      year: '补上出生年份即可使用',
      hour: '补上出生时刻即可使用',
      date: '记下的那一年没有这个日子，改对即可使用',
    },
    setSelf: '这是我',
    isSelf: '✓ 这是我',
    fill: '补充生辰',
    edit: '编辑',
  },
  en: {
    gone: 'This record has been deleted.',
    nextBirthday: 'Next birthday',
    next: 'Next',
    // The count goes behind the noun here and before it in Chinese, which is why the whole phrase
    // is a function.
    lunarBirthday: (count: string) => `lunar birthday ${count}`,
    remindOn: (days: number) =>
      `Reminder on · ${days > 0 ? `${counted(days, 'day')} ahead` : 'on the day'}`,
    remindOff: 'Reminder off',
    countStarts: (days: number) => `Starts ${inDays(days, 'en')}`,
    countFrom: (origin: string) => `${origin} was day 1`,
    countNext: ({ n, date, daysLeft }: CountUp['next']) =>
      nearDay(daysLeft, 'en')
        ? `Day ${n} is ${nearDay(daysLeft, 'en')}`
        : `Day ${n} on ${date}, ${inDays(daysLeft, 'en')}`,
    willRemind: ' · reminder on',
    profile: 'Birth profile',
    solarBirth: 'Gregorian',
    lunarBirth: 'Lunar',
    bornOn: 'Day of birth',
    animal: 'Animal sign',
    // Keeps the Chinese character beside the English name, as the pillars and the lunar year stay
    // in Chinese too.
    animalText: (animal: string, ganZhiYear: string) =>
      `${nameIn('en', animal)} ${animal} · lunar year ${ganZhiYear}`,
    constellation: 'Star sign',
    constellationText: (sign: string) => nameIn('en', sign),
    yearPillar: 'Year pillar',
    dayPillar: 'Day pillar',
    age: 'Age',
    ageText: ({ actual, nominal }: Age) => `${actual} (Gregorian) · ${nominal} (Chinese count)`,
    benMing: 'Own-sign year',
    // Uses the animal only for the present year, as the Chinese text does.
    benMingText: ({ isThisYear, year, age }: OwnAnimalYear, animal: string) =>
      isThisYear
        ? `This year (${nameIn('en', animal)})`
        : `${year}, at ${age} by the Chinese count`,
    shichen: 'Double-hour',
    shichenText: ({ branch, range }: ShichenRow) => `${branch} · ${range}`,
    trueSolar: 'True solar time',
    trueSolarText: ({ time, correctionMinutes }: TrueSolarBirth) =>
      correctionMinutes === 0
        ? `${time} (as the clock)`
        : `${time} (${withSign(correctionMinutes)} min)`,
    ownPlace: (place: string) => `Corrected for ${place}`,
    twoYears: (animal: string, yearPillar: string) =>
      `The animal changes at the lunar new year, the year pillar at the Start of Spring, in early February. That is why this ${nameIn('en', animal)} has the year pillar ${yearPillar}.`,
    lateHour:
      'From 23:00 on it is the next day’s first double-hour, so the day pillar is that of the next day.',
    // Same order of arguments as in Chinese, sun before clock, because one call serves both
    // languages.
    shifts: (bySun: ShichenRow, byClock: ShichenRow) =>
      `By the clock it was the double-hour ${byClock.branch}, by the sun ${bySun.branch}. The hour pillar follows the sun.`,
    signByHour: (change: string) => `${change}. The star sign is that of the moment of birth.`,
    signByDate: (change: string) => `${change}. Without the hour, the star sign is that of noon.`,
    noYear: 'This entry has no year. Add the birth year to get the animal sign, age and pillars.',
    noSuchDay:
      'The recorded year has no such day. Check the year and the date to get the animal sign, age and pillars.',
    noHour:
      'Hour unknown: the year, month and day pillars can still be cast; the hour pillar and strength need the time of birth.',
    anniversaryOnly:
      'Anniversaries have no birth profile. Switch the type to Birthday to record an hour and a birthplace.',
    hub: 'Use this birth date',
    hubNote: 'All this is tradition, for reading, not a prediction.',
    needs: {
      year: 'Add the birth year to use this',
      hour: 'Add the birth time to use this',
      date: 'That year has no such day: correct the date to use this',
    },
    setSelf: 'This is me',
    isSelf: '✓ This is me',
    fill: 'Add birth details',
    edit: 'Edit',
  },
};
