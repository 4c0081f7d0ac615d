import type { Lang } from '@/base/language/lang';
import type { Bilingual } from '@/core/screen';
import { anyOf, latin } from '../words/patterns';

const OF_WORK = anyOf(
  '班|假|休|[开复]工|营业|银行|放(?![生学心松下大弃屁疗血])',
  latin(
    'holidays?, off, work, working, workday, offices?, factory, factories, closed, open, reopen',
  ),
);

/** Those who live there have other holidays, and so have those who ask whether one of these is off. */
const ELSEWHERE = anyOf(
  '台湾|香港|澳门|新加坡|马来西亚|大马|美国|加拿大|英国|澳洲|日本|韩国',
  latin('taiwan, hong kong, hk, macau, singapore, sg, malaysia, us, usa, american, uk, british'),
  latin('canada, canadian, australian?, japan, japanese, korean?'),
  '228|二二八|双十(?![一二])|光复节|复活节|受难',
  latin('easter, good friday'),
);

/** Holidays of other places on days that the app doesn't know. */
const UNKNOWN = anyOf(
  '开斋|斋月|哈芝|屠妖|排灯|卫塞|大宝森',
  latin('ramadan, hari raya, eid, deepavali, diwali, thaipusam, pongal, vesak, wesak, songkran'),
  latin('passover, hanukkah, juneteenth, canadian thanksgiving, thanksgiving (?:in )?canada'),
  latin(
    '(?:anzac|australia|victoria|canada|waitangi|memorial|presidents|martin luther king|mlk) day',
  ),
);

const ONLY_CHINA: Bilingual = {
  zh: '这里只有中国大陆的放假安排，没有其他地方的',
  en: 'Lanshu has the holidays of mainland China only',
};

/** Whether it is asked who works and who doesn't. */
export const asksForWork = (text: string): boolean => OF_WORK.test(text);

/** What is said to those who ask for the holidays of other places. */
export const elsewhere = (text: string, lang: Lang): string | undefined =>
  UNKNOWN.test(text) || (asksForWork(text) && ELSEWHERE.test(text)) ? ONLY_CHINA[lang] : undefined;
