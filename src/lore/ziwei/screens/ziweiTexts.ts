/*
 * Holds the wording of the chart screens in Chinese and English, and words the names that come
 * from the engine. Components take the table of their language and fill its functions with text
 * that is already in that language: LayerBar, for one, passes what palaceName returns to
 * minorLimit. Palaces and stars go through the two functions at the end, because their names are
 * worded by the engine's translation or the board's layout and not by the table.
 */
import type { Lang } from '@/base/language/lang';
import { lunarTextIn } from '@/daily/calendar/englishNames';
import type { PalaceName } from '@/lore/ziwei-engine/names';
import type { StarFields } from '@/lore/ziwei-engine/stars/star';
import { t as translated } from '@/lore/ziwei-engine/translation';
import type { ZiweiBoard } from '../board';
import { boardName } from '../boardLayout';
import type { ZiweiSchool } from '../schools';

/**
 * Components read the same keys whatever the language, so a key added to one half belongs in the
 * other, with the same parameters. In schoolFields the compiler checks this against ZiweiSchool: a
 * rule without a label, or a label without a rule, doesn't compile.
 */
export const TEXTS = {
  zh: {
    scope: '看哪一层',
    scopes: { origin: '本命', decadal: '大限', yearly: '流年', monthly: '流月', daily: '流日' },
    /** Marks what the palaces are called in a layer: 年命 is the year's life palace. */
    marks: { decadal: '运', yearly: '年', monthly: '月', daily: '日' },
    // The nominal age is 1 from birth and grows with the year, not on the birthday: somebody born
    // in June 1990 is 2025 − 1990 + 1 = 36 in October 2025.
    age: (age: number) => `虚岁 ${age}`,
    // Nothing is translated here, so the palace has to arrive as it is to be shown: 父母 gives 小限父母.
    minorLimit: (palace: string) => `小限${palace}`,
    childhood: (age: number, palace: string) => `童限 ${age}岁在${palace}`,
    unborn: '这一天还没有出生，没有大限和小限',
    ended: '命盘排到虚岁 120 为止，这一天没有大限和小限',
    // The parts come as a list, so that the caller decides how they are set. Chinese has two,
    // English two or three.
    birth: ({ lunarDate, time }: ZiweiBoard['meta']) => [lunarDate, time],
    male: '男',
    female: '女',
    masters: (soul: string, body: string) => `命主 ${soul} · 身主 ${body}`,
    body: '身',
    origin: '因',
    bodyPalace: '身宫',
    originPalace: '来因',
    tapHint: '点一宫看三方四正与飞化',
    toReading: (palace: string) => `看${palace} ↓`,

    ages: (start: number, end: number) => `${start}–${end} 岁`,

    pages: '看什么',
    page: { palace: '本宫', chart: '命盘', compare: '合参' },

    birthMutagens: '生年四化',
    // The layer's name and its pillar make one heading: 流年 and 乙巳 give 流年四化（乙巳）.
    layerMutagens: (layer: string, ganZhi: string) => `${layer}四化（${ganZhi}）`,

    listed: '、',
    flight: (star: string, palace: string) => `${star}→${palace}`,
    empty: '空宫（借对宫主星）',
    sanfang: '三方四正',
    minorAges: '小限',
    flies: '宫干四化',
    selfMutagen: '自化',
    gods: '十二神',
    changsheng: '长生',
    boshi: '博士',
    jiangqian: '将前',
    suiqian: '岁前',
    palaceReading: '本宫解读',

    reading: '命盘解读',
    overview: '总论',
    patterns: (count: number) => `格局（${count}）`,
    noPattern: '这张盘没有合上古书里的格局，看各宫的星就好。',
    mutagens: '四化',
    classic: '古籍原句',
    kinds: { 吉: '吉', 中: '中', 忌: '忌' },

    compare: '双盘合参（紫微合盘）',
    compareHint: '选择另一位已知出生时辰的生辰档案，对照命宫星系、宫位叠合与生年四化互飞：',
    compareEmpty: '在「生日与纪念日」中存有其他带出生时辰的生辰后，可在此直接双盘合参。',

    school: (summary: string) => `排盘口径 · ${summary}`,
    schoolFields: {
      yearDivide: '换年分界',
      leapMonth: '闰月排法',
      lateZi: '晚子时(23时)',
      gengMutagen: '庚年四化',
      brightness: '庙旺亮度',
    } satisfies Record<keyof ZiweiSchool, string>,

    cast: '排盘',
    gone: '这条记录已经删掉了。',
    incomplete: '紫微命盘要看出生的年份和时辰。补上以后，就能排盘。',
    noSuchDate: '记下的出生日期在那一年并不存在，可能是闰月记错了。核对一下生日，就能排盘。',
    // Unlike noSuchDate this names the record, since in a comparison the reader has to know whose
    // date to check.
    noSuchDateOf: (name: string) =>
      `「${name}」记下的出生日期在那一年并不存在，可能是闰月记错了。核对以后再来对照。`,
    note: '紫微斗数各派排法不同，换年、闰月、晚子时、庚年四化和庙旺表都可以在「排盘口径」里换。解读说的是星曜和格局的传统意思，每段都标了依据。这是传统文化，不是预测，大事不要靠它来定。',
  },
  en: {
    scope: 'Layer',
    scopes: { origin: 'Natal', decadal: 'Decade', yearly: 'Year', monthly: 'Month', daily: 'Day' },
    // Their colour tells enough, and their words take the room.
    marks: { decadal: '', yearly: '', monthly: '', daily: '' },
    age: (age: number) => `age ${age} by the Chinese count`,
    // In lower case, as it follows the date and the age within one line.
    minorLimit: (palace: string) => `minor ${palace}`,
    childhood: (age: number, palace: string) => `Childhood limit (${age}): ${palace}`,
    unborn: 'Not born yet on this day: no decade and no minor limit',
    ended: 'The chart ends at age 120: no decade and no minor limit on this day',
    // The lunar date and the hours are there for every chart. A third part is added only where
    // chineseDate begins with another year than the one in year; it tells which year the chart was
    // cast for, so that the two don't seem to contradict each other.
    birth: ({ lunarDate, timeRange, chineseDate, year }: ZiweiBoard['meta']) => [
      lunarTextIn('en', lunarDate),
      timeRange.replace('~', '–'),
      ...(chineseDate.startsWith(year) ? [] : [`cast for ${year}`]),
    ],
    male: 'Male',
    female: 'Female',
    masters: (soul: string, body: string) => `Soul ${soul} · Body ${body}`,
    body: 'Body',
    origin: 'Origin',
    bodyPalace: 'Body',
    originPalace: 'Origin',
    tapHint: 'Tap a palace to see what belongs to it',
    toReading: (palace: string) => `${palace} ↓`,

    ages: (start: number, end: number) => `Ages ${start}–${end}`,

    pages: 'What to read',
    page: { palace: 'Palace', chart: 'Chart', compare: 'Compare' },

    birthMutagens: 'Birth-year transformations',
    layerMutagens: (layer: string, ganZhi: string) => `${layer} transformations (${ganZhi})`,

    listed: ', ',
    flight: (star: string, palace: string) => `${star} → ${palace}`,
    empty: 'Empty palace (borrows the opposite palace)',
    sanfang: 'Read together with',
    minorAges: 'Minor limit ages',
    flies: 'Palace-stem transfor\u00admations',
    selfMutagen: 'Its own',
    gods: 'Twelve spirits',
    changsheng: 'Growth',
    boshi: 'Boshi',
    jiangqian: 'Jiangqian',
    suiqian: 'Suiqian',
    palaceReading: 'Palace reading',

    reading: 'Chart reading',
    overview: 'Overview',
    patterns: (count: number) => `Patterns (${count})`,
    noPattern: 'No classical pattern is formed on this chart. Go by the stars of each palace.',
    mutagens: 'Transformations',
    classic: 'Classical text',
    kinds: { 吉: 'Good', 中: 'Mixed', 忌: 'Difficult' },

    compare: 'Two charts side by side',
    compareHint:
      'Pick another saved birth with its hour, to see how the stars and palaces of the two meet:',
    compareEmpty:
      'Save another birthday with its hour under Birthdays & anniversaries to compare the charts.',

    school: (summary: string) => `School rules · ${summary}`,
    schoolFields: {
      yearDivide: 'Year boundary',
      leapMonth: 'Leap month',
      lateZi: 'Late Zi (23:00)',
      gengMutagen: 'Geng mutagens',
      brightness: 'Brightness table',
    } satisfies Record<keyof ZiweiSchool, string>,

    cast: 'Cast the chart',
    gone: 'This record has been deleted.',
    incomplete: 'A Zi Wei chart needs the year and the hour of birth. Add them to cast it.',
    noSuchDate:
      'The recorded birth date doesn’t exist in its year; the leap month may be wrong. Check the birthday to cast the chart.',
    noSuchDateOf: (name: string) =>
      `The birth date recorded for “${name}” doesn’t exist in its year; the leap month may be wrong. Check it to compare the charts.`,
    note: 'Schools differ on how this chart is cast; under “School rules” you can follow another one. The reading tells what the stars traditionally mean. It is tradition, not a prediction.',
  },
};

/**
 * Only English goes through the engine's translation. Every other language gets the board's own
 * form of the name from boardName, which isn't told the language.
 */
export function palaceName(name: PalaceName, lang: Lang): string {
  return lang === 'en' ? translated(name, lang) : boardName(name);
}

/** A star with what it is in its palace: "太阳庙化禄", or "Taiyang 太阳, brilliant, Fortune". */
export function starText(
  { name, brightness, mutagen }: Pick<StarFields, 'name' | 'brightness' | 'mutagen'>,
  lang: Lang,
): string {
  // Brightness and mutagen may each be missing and then leave no trace: 太阳 with 庙 and 禄 gives
  // 太阳庙化禄, and without either just 太阳. The 化 is added here, as the mutagen is given without it.
  if (lang === 'zh') return `${name}${brightness ?? ''}${mutagen ? `化${mutagen}` : ''}`;
  // The Chinese name stays beside the translated one, so that a star can be found on the board. A
  // missing brightness or mutagen leaves an empty entry, which the filter drops.
  const parts = [
    `${translated(name, lang)} ${name}`,
    brightness && translated(brightness, lang).toLowerCase(),
    mutagen && translated(mutagen, lang),
  ];
  return parts.filter(Boolean).join(' ');
}
