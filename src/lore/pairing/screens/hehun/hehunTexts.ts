/*
 * Holds the wording of the comparison in Chinese and English under the same keys, so a component
 * can use either without asking which language it got. Wording that depends on data is a function.
 * The Chinese terms of the result serve as keys, which Chinese can show directly and English has
 * to look up.
 */
import type { Verdict } from '@/lore/pairing/branchRelation';
import type { HehunItem } from '@/lore/pairing/hehun/hehun';
import type { Side } from '@/lore/pairing/hehun/sides';

/** What each comparison looks at, for those who have never heard its name. */
type Subjects = Record<HehunItem['aspect'], string>;

/**
 * `satisfies Subjects` makes the compiler ask for a text for each aspect and refuse unknown ones,
 * in both languages. An aspect that is added or renamed has to be changed in both lists.
 */
export const TEXTS = {
  zh: {
    // The index is accepted but not used, so that both languages are called in the same way.
    side: (name: Side['name'], _index: number): string => name,
    calc: '合婚',
    samePerson: '两边是同一个人',
    missingPerson: '先填好两个人的生辰',
    child: '还小，长大以后再看',
    score: '综合',
    points: '分',
    items: '逐条对照',
    subjects: {
      生肖: '两人的属相',
      年命纳音: '两人出生那年的五行',
      日干: '两人生日的天干',
      夫妻宫: '两人生日的地支，旧说看婚姻',
      日主五行: '代表两人自己的五行',
      五行互补: '一方缺的，另一方多不多',
      红鸾天喜: '旧说里主姻缘和喜事的星',
      孤辰寡宿: '旧说里主孤单的星',
    } satisfies Subjects,
    verdict: (verdict: Verdict) => verdict as string,
    basis: (text: string) => `依据：${text}`,
    skipped: '未对照',
    note: '旧时说亲，先拿两个人的八字一条条对：生肖、年命纳音、日干、夫妻宫、日主五行、五行互补、红鸾天喜、孤辰寡宿。这是传统文化，不是对你们感情的预测。',
  },
  en: {
    // 男方 at index 0 becomes "Partner A (male)", and 乙方 at index 1 becomes "Partner B". The index
    // has to be 0 or 1, as there are only two letters.
    side: (name: Side['name'], index: number): string =>
      `Partner ${'AB'[index]}${{ 男方: ' (male)', 女方: ' (female)', 甲方: '', 乙方: '' }[name]}`,
    calc: 'Compare',
    samePerson: 'Both sides are the same person',
    missingPerson: 'Enter the births of both people first',
    child: 'Still a child: this can wait for some years',
    score: 'Overall',
    points: '/ 100',
    items: 'Item by item',
    subjects: {
      生肖: 'Your zodiac animals',
      年命纳音: 'The elements of your birth years',
      日干: 'The stems of your birthdays',
      夫妻宫: 'The branches of your birthdays, said to stand for marriage',
      日主五行: 'The elements that stand for each of you',
      五行互补: 'Whether one has much of what the other lacks',
      红鸾天喜: 'The stars of love and of happy events',
      孤辰寡宿: 'The stars of solitude',
    } satisfies Subjects,
    verdict: (verdict: Verdict) => ({ 吉: 'Good', 平: 'Neutral', 忌: 'Difficult' })[verdict],
    basis: (text: string) => `Based on: ${text}`,
    skipped: 'Not compared',
    note: 'This compares two birth charts item by item, as matchmakers used to do. It is tradition and judges no relationship.',
  },
};
