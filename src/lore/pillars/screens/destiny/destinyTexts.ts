/*
 * Holds the wording of the chart screens in Chinese and English under the same keys. Fixed labels
 * are strings; wording that depends on a name, a pillar or a known hour is a function. Screens
 * take one language through useTexts or index TEXTS themselves, as birthNotes does. Values of the
 * chart that are already Chinese words pass through on the Chinese side and are looked up in
 * tables on the English side.
 */
import { capitalized } from '@/base/language/capitalized';
import { nameIn } from '@/daily/calendar/englishNames';
import type { Element, Stem } from '@/daily/calendar/ganZhi';
import { GROUPS, LEVELS, PILLARS, SEASONS } from '@/lore/pillars/englishPillars';
import type { PillarName } from '@/lore/pillars/natal';
import { SEASON_TEXT } from '@/lore/pillars/readings/texts/personality';
import type { DayMasterStrength } from '@/lore/pillars/strength';
import type { TenGodGroup } from '@/lore/pillars/tenGods';

/**
 * Both languages need the same keys with the same parameters, because callers pick the language at
 * run time. The keys male and female are also looked up by the chart's gender value in BirthCard,
 * so renaming them breaks that lookup. The spaces that open the English chosen and dayUnsureNote
 * are part of the text; the Chinese ones have none.
 */
export const TEXTS = {
  zh: {
    fromRecord: (name: string) => `生辰取自「${name}」`,
    male: '男',
    female: '女',
    trueSolar: '真太阳时',
    on: '用',
    off: '不用',
    saveHour: (name: string) => `把这个时辰存回「${name}」`,
    savedHour: '已存回生日记录',
    done: '完成',
    lateHour: '23 点起日柱算次日',
    ownPlace: (place: string) => `出生地 ${place}`,

    tenGod: '十神',
    stem: '天干',
    branch: '地支',
    hidden: '藏干',
    // Builds the name by adding 柱 to the key, the same form that DetailsPage uses as its glossary
    // term.
    pillar: (key: PillarName) => `${key}柱`,
    self: '日主',
    dayMaster: '日主',
    // Stem and element are joined without a space: 甲 and 木 give 甲木.
    dayMasterText: (stem: Stem, element: Element) => `${stem}${element}`,
    strength: '旺衰',
    // The level is shown as it is, but seasonLabel is only a key, and its wording comes from the
    // texts of the personality reading.
    strengthText: ({ level, seasonLabel }: DayMasterStrength) =>
      `${level} · ${SEASON_TEXT[seasonLabel]}`,
    // The declared string return keeps callers from depending on the literal group names, which
    // the English entry replaces.
    group: (group: TenGodGroup): string => group,
    favorable: '喜',
    unfavorable: '忌',
    chosen: '（自选）',
    balance: '喜忌',
    balanced: '中和，无明显偏向',
    override: '喜用取法',
    auto: '自动',
    hourUnknownNote:
      '时辰不详：只给年月日三柱。旺衰、喜忌与运势要看时柱（同一天里能从「旺」摆到「偏弱」），不足以给出就不给。',
    dayUnsureNote: '另外 23:00 之后日柱会翻到次日，所以日柱本身也可能差一天。',
    elements: '五行分布',
    elementNames: { 木: '木', 火: '火', 土: '土', 金: '金', 水: '水' },
    // Takes lists because elements can tie: 木 and 火 against 水 gives 以木、火为主，水偏弱. An empty list
    // would leave a hole in the sentence, so each needs at least one name.
    elementLead: (most: readonly string[], least: readonly string[]) =>
      `以${most.join('、')}为主，${least.join('、')}偏弱`,

    pages: '看什么',
    reading: '解读',
    outlook: '运势',
    luck: '大运',
    details: '细盘',
    howTo: '第一次看？四步读懂这张盘',
    // Gives four steps in either case, as the heading howTo promises. Only the first and third
    // depend on the hour: three pillars of two characters make six, the fourth makes eight, and
    // without it the favoured elements are left open.
    steps: (hourKnown: boolean) => [
      hourKnown
        ? '上面的八个字，是出生那一刻的年、月、日、时，一柱两个字，合称四柱，也叫八字。字的颜色是它所属的五行。'
        : '上面的六个字，是出生的年、月、日，一柱两个字；加上时辰那一柱，合称四柱，也叫八字。字的颜色是它所属的五行。',
      '先找日柱上面那个字：它叫日主，代表自己。其余的字都拿来和它比，比出来的关系就是十神。',
      hourKnown
        ? '再看喜和忌：对这张盘有帮助的五行叫喜用神，用不上的叫忌神。'
        : '再看还差什么：哪些五行帮得上，哪些用不上，要有时辰才说得定。',
      '「解读」逐条讲性格、健康和家人，「大运」看一生怎样十年一变。带虚线的词，点一下就有解释。',
    ],
    // Only the phrase about the hour changes, between solar time and the clock; the rest of the
    // note is fixed.
    note: (bySun: boolean) =>
      `四柱照干支历排，月份随节气换，时辰按${bySun ? '真太阳时' : '钟表'}定。各家读法不一样。这是传统文化，不是预测；看病、花大钱、结婚这些事，不要靠它来定。`,
  },
  en: {
    fromRecord: (name: string) => `Birth data from “${name}”`,
    male: 'Male',
    female: 'Female',
    trueSolar: 'True solar time',
    on: 'On',
    off: 'Off',
    saveHour: (name: string) => `Save this hour to “${name}”`,
    savedHour: 'Saved to the birthday entry',
    done: 'Done',
    lateHour: 'From 23:00 the day pillar is that of the next day',
    ownPlace: (place: string) => `Birthplace ${place}`,

    tenGod: 'Ten god',
    stem: 'Stem',
    branch: 'Branch',
    hidden: 'Hidden',
    // Looks the whole name up, since the Chinese key cannot be extended into an English one.
    pillar: (key: PillarName) => PILLARS[key],
    self: 'Self',
    dayMaster: 'Day master',
    // The stem stays a Chinese character; only the element is put into English.
    dayMasterText: (stem: Stem, element: Element) => `${stem} ${nameIn('en', element)}`,
    strength: 'Strength',
    // The level is capitalized because it opens the line, and the season follows the colon as the
    // table has it.
    strengthText: ({ level, seasonLabel }: DayMasterStrength) =>
      `${capitalized(LEVELS[level])}: ${SEASONS[seasonLabel]}`,
    group: (group: TenGodGroup) => GROUPS[group],
    favorable: 'Favours',
    unfavorable: 'Avoids',
    chosen: ' (your choice)',
    balance: 'Favours / avoids',
    balanced: 'Balanced, with no clear leaning',
    override: 'Choose what it favours',
    auto: 'Auto',
    hourUnknownNote:
      'Without the hour there are only the pillars of year, month and day. Strength, outlook and what the chart favours need the fourth one.',
    dayUnsureNote: ' After 23:00 the pillar of the day changes, too.',
    elements: 'Five elements',
    elementNames: { 木: 'Wood', 火: 'Fire', 土: 'Earth', 金: 'Metal', 水: 'Water' },
    // Joins tied names with “and”: Wood and Fire against Water gives “Most Wood and Fire, least
    // Water”. The names must already be in English, as nothing is translated here.
    elementLead: (most: readonly string[], least: readonly string[]) =>
      `Most ${most.join(' and ')}, least ${least.join(' and ')}`,

    pages: 'What to read',
    reading: 'Reading',
    outlook: 'Outlook',
    luck: 'Luck',
    details: 'Details',
    howTo: 'New to this? Four steps to read the chart',
    // Branches on the hour at the same two steps as the Chinese list, so a change to one list
    // usually needs its counterpart in the other.
    steps: (hourKnown: boolean) => [
      hourKnown
        ? 'The eight characters above are the year, month, day and hour of birth, two to a pillar. Their colours are their elements.'
        : 'The six characters above are the year, month and day of birth, two to a pillar; the hour would add a fourth one. Their colours are their elements.',
      'Start with the upper character of the day pillar: it is the day master, the person. What the others are to it makes the ten gods.',
      hourKnown
        ? 'Then see what the chart favours, the elements that help it, and what it avoids.'
        : 'Which elements help the chart, and which it should avoid, only the hour can tell.',
      '“Reading” goes through character, health and family; “Luck” shows a life in steps of ten years. Tap a dotted word for its meaning, in Chinese.',
    ],
    note: (bySun: boolean) =>
      `The pillars follow the old calendar of sixty: months change with the solar terms, hours ${bySun ? 'with the sun' : 'by the clock'}. Schools read a chart in different ways. It is tradition, not a prediction, and no ground for decisions on health, money or marriage.`,
  },
};
