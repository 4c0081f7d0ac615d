import { counted } from '@/base/language/counted';
import type { Lang } from '@/base/language/lang';
import { labelOf } from './anniversary';
import type { AnniversaryWithNext } from './nextAnniversary';

type Counted = Pick<AnniversaryWithNext, 'kind' | 'name' | 'ordinal'>;

/** "妈妈生日" or "爷爷的忌日": whose day it is, and what it is called. */
const NAMED_DAY =
  /^(.*?)的?((?:[农農阴陰公阳陽][历曆])?(?:生日|生辰|[诞誕]辰|冥[诞誕]|[忌祭][日辰]))$/;
/** What 结婚三十周年 and 恋爱纪念日 say besides what happened. */
const REMEMBERED = /的?(?:[\d一二三四五六七八九十]*[周週]年)?(?:[纪紀]念日?)?$/;

/** 爸爸忌日 and 爷爷去世纪念日, but not 爷爷（已过世） and 奶奶冥诞: these are birthdays. */
const OF_DEATH =
  /[忌祭][日辰]|(?:[去过過离離]世|逝)[^诞誕生]*(?:[纪紀]念|[周週]年)|death anniversary/i;

/**
 * Which one comes next: "第 12 个" of days that have a name, "7 周年" since something happened; "#12" or
 * "7 years". Empty while that isn't known.
 */
export function countText({ kind, name, ordinal }: Counted, lang: Lang): string {
  const isBirthday = kind === 'birthday';
  // Where that is kept as a birthday, the year is that of the birth.
  if (!ordinal || ordinal < 0 || (isBirthday && OF_DEATH.test(name))) return '';
  if (isBirthday || NAMED_DAY.test(name) || /anniversary$/i.test(name)) {
    return lang === 'zh' ? `第 ${ordinal} 个` : `#${ordinal}`;
  }
  return lang === 'zh' ? `${ordinal} 周年` : counted(ordinal, 'year');
}

/** The same with its name: "爷爷的第 12 个忌日", "领证 7 周年"; "Mum's birthday #60", "Wedding: 7 years". */
export function countedName(anniversary: Counted, lang: Lang): string {
  const name = labelOf(anniversary, lang);
  const count = countText(anniversary, lang);
  if (!count) return name;
  if (lang === 'en') return `${name}${count.startsWith('#') ? '' : ':'} ${count}`;
  if (!count.startsWith('第')) return `${name.replace(REMEMBERED, '')} ${count}`.trim();
  const [, whose, day = name] = NAMED_DAY.exec(name) ?? [];
  return `${whose ? `${whose}的` : ''}${count}${day}`;
}
