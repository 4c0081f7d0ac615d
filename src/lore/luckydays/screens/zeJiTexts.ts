/*
 * Holds the words of the day search in Chinese and English, as strings and as functions that fill
 * in names and counts. Both languages need the same keys, because the screens read whichever set
 * useTexts hands them. Labels of matters arrive already in the right language. Animals and almanac
 * terms arrive in Chinese, so the English functions pass them through nameIn.
 */
import { counted } from '@/base/language/counted';
import { nameIn } from '@/daily/calendar/englishNames';

export const TEXTS = {
  zh: {
    matter: '要办的事',
    pickMatter: '选择事项',
    from: '从哪天起',
    range: '往后看',
    ranges: { 30: '30 天', 60: '60 天', 90: '90 天', 180: '半年' },
    restOnly: '只看休息日',
    avoid: '回避冲我的生肖',
    avoided: (animal: string) => `回避冲我的生肖：${animal}`,
    otherAnimal: '换个生肖',
    pickAnimal: '选择生肖',
    // The count covers the black and torn days too, which is why the two headings below speak of
    // days among these.
    found: (label: string, count: number) => `近期适合「${label}」的有 ${count} 天`,
    blackDays: (count: number) => `其中黑道日 ${count} 天`,
    blackDaysNote: '通书同样标了「宜」，只是当天值神属黑道，所以排在后面。',
    tornDays: (count: number) => `其中 ${count} 天有宜也有忌`,
    tornDaysNote:
      '通书对这件事说了两样话：一样标「宜」，一样标「忌」。有别的日子可选，就先选别的。',
    // DayRow calls this only if avoids has entries, and findDays drops days without suits, so
    // neither list is empty. With 交易 and 立券 it gives "宜交易 · 忌立券".
    torn: (suits: string[], avoids: string[]) => `宜${suits.join('、')} · 忌${avoids.join('、')}`,
    empty: (label: string) => `这段时间通书里没有标「宜${label}」的日子，可以把范围放长一些。`,
    note: '「宜」「忌」「值神」「冲煞」都照传统通书，按干支和建除十二神排。各家取舍不一，要紧的事还是自己拿主意。',
    yellowPath: '黄道',
    blackPath: '黑道',
    rest: '休',
    hoursShut: '看吉时 ▼',
    hoursOpen: '收起时辰 ▲',
    // No blank at the end: the full-width bracket brings its own space before the dot that HourRow
    // adds.
    hour: (branch: string, range: string) => `${branch}时（${range}）`,
    suits: '时宜',
    forbids: '时忌',
    clash: (animal: string) => `冲${animal}`,
  },
  en: {
    matter: 'What for',
    pickMatter: 'Choose an activity',
    from: 'Starting',
    range: 'Look ahead',
    ranges: { 30: '30 days', 60: '60 days', 90: '90 days', 180: '6 months' },
    restOnly: 'Days off in China only',
    avoid: 'Avoid my animal sign',
    avoided: (animal: string) => `Avoid my animal sign: ${nameIn('en', animal)}`,
    otherAnimal: 'Another animal',
    pickAnimal: 'Choose an animal sign',
    // English labels carry their article where they need one, as in "a wedding", so they follow
    // "for" unchanged.
    found: (label: string, count: number) => `${counted(count, 'good day')} for ${label}`,
    // ofThem is a constant defined further down; it is read only when this function is called,
    // after the module has loaded.
    blackDays: (count: number) => ofThem(count, 'on the black path'),
    blackDaysNote:
      'The almanac calls these good for your plan, too, but their spirit on duty is on the black path, an unlucky one. So they come further down.',
    tornDays: (count: number) => ofThem(count, 'both good and bad'),
    tornDaysNote:
      'The almanac has several words for this plan: it calls the day good for one and bad for another. If you can, take a different day.',
    torn: (suits: string[], avoids: string[]) =>
      `Good for ${namesOf(suits)} · bad for ${namesOf(avoids)}`,
    empty: (label: string) =>
      `The almanac has no good day for ${label} in this period. Try a longer one.`,
    note: 'All this is taken from the traditional almanac, which reckons by the cycle of sixty days. Schools differ; for anything that matters, use your own judgement.',
    yellowPath: 'Yellow path',
    blackPath: 'Black path',
    rest: 'Day off (CN)',
    hoursShut: 'Show hours ▼',
    hoursOpen: 'Hide hours ▲',
    // The blank at the end is needed, since HourRow sets its dot directly after this text.
    hour: (branch: string, range: string) => `${branch} (${range}) `,
    suits: 'suits',
    forbids: 'avoid',
    clash: (animal: string) => `clashes with the ${nameIn('en', animal)}`,
  },
};

/** "6 of them are on the black path" */
const ofThem = (count: number, what: string): string =>
  `${count} of them ${count === 1 ? 'is' : 'are'} ${what}`;

const namesOf = (words: string[]): string => words.map((word) => nameIn('en', word)).join(', ');
