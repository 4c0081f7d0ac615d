/*
 * Holds the Chinese and English wording for the bone screens, with functions where a lunar date or
 * a part of the birth has to be put into words. Screens take one language through `useTexts` and
 * look up errors and notes by the codes in the weighing.
 */
import { capitalized } from '@/base/language/capitalized';
import { lunarDateIn, lunarTextIn } from '@/daily/calendar/englishNames';
import type { BonePart } from '@/lore/lots/bones/boneWeight';

/**
 * Both languages need the same keys: `errors` is indexed by the error of a weighing and `notes` by
 * its flags. `BonePage` joins `mend` directly to the error, which is why the English one begins
 * with a space.
 */
export const TEXTS = {
  zh: {
    title: '称骨',
    hint: '把农历出生年、月、日、时各自的「骨重」相加，再对照称骨歌。年按农历正月初一换年。',
    manual: '手动输入',
    lunar: (date: string) => `农历 ${date}`,
    // The Chinese basis is shown as it comes.
    basis: ({ basis }: BonePart) => basis,
    total: '总骨重',
    noVerse: '此重量的歌诀各本互不一致，未收录。',
    uncertain: '这一首的原文没有把握，未收录，只说大意。',
    notes: {
      hasVariants: '此首各本有异文，以上是通行的一种。',
      isLateHour: '夜子时（23 点后）按次日取年月日。',
      isLeapMonth: '闰月按同月取骨重（各家说法不一，另一说为下半月按下月）。',
    },
    byClock: '称骨按钟表的时刻定时辰，不换成真太阳时，所以可能与命盘的时辰不同。',
    errors: {
      noDate: '选好出生日期和时刻，就能称骨。',
      noHour: '称骨要用出生时辰；时辰不详时四项缺一，不计算。',
      noSuchDay: '日期不成立。',
      noLeapMonth: '日期不成立。',
    },
    mend: '点这里去修改生日。',
    source: '出处：民间流传的称骨歌，歌诀由岚书录入。',
  },
  en: {
    title: 'Bone weight',
    hint: 'An old song gives each year, month, day and double-hour of birth a weight. Together they lead to a verse.',
    manual: 'Enter manually',
    lunar: (date: string) => lunarTextIn('en', date),
    // Year and hour lose the last character of their basis, as the English word in front replaces
    // it: a year with the basis 甲子年 becomes "Year 甲子". Month and day are translated whole by
    // `lunarDateIn`.
    basis: ({ part, basis }: BonePart) =>
      part === 'year' || part === 'hour'
        ? `${capitalized(part)} ${basis.slice(0, -1)}`
        : capitalized(lunarDateIn('en', basis)),
    total: 'Total',
    noVerse: 'Copies disagree on the verse for this weight, so it is not included.',
    uncertain: 'The wording of this verse isn’t certain, so only its meaning is told.',
    notes: {
      hasVariants: 'Versions of this verse differ; a common one is shown.',
      isLateHour: 'Born after 23:00: year, month and day are taken from the next day.',
      isLeapMonth:
        'A leap month counts as the same month (customs differ; another rule uses the next month for days 16+).',
    },
    byClock:
      'Bones are weighed by the clock and not by true solar time, so the double-hour may differ from that of the chart.',
    errors: {
      noDate: 'Pick the date and time of birth to weigh it.',
      noHour: 'This needs the hour of birth.',
      noSuchDay: 'That date does not exist.',
      noLeapMonth: 'That date does not exist.',
    },
    mend: ' Tap here to edit the birthday.',
    source: 'Source: a folk song passed down over generations, written down by Lanshu.',
  },
};
