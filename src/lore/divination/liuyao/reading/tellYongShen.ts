/*
 * Writes the opening paragraph of a reading, which tells whose line is judged, where it stands and
 * why it was chosen. The findings that follow call this line 它, so the paragraph has to come
 * first.
 */
import type { Gender } from '@/daily/birthdays/anniversary';
import { MATTERS, type Matter } from '@/lore/divination/matters';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { named } from './finding';
import type { YongShen } from './yongShen';

/** What the line of a matter stands for. */
const THINGS: Readonly<Partial<Record<Matter, string>>> = {
  wealth: '钱财和收益',
  career: '工作、职位和上司',
  love: '对方',
  exam: '考卷、文书和证书',
  lost: '丢了的东西',
  lawsuit: '官司和公家的裁断',
};

export function tellYongShen(
  yongShen: YongShen,
  matter: Matter,
  gender: Gender | null,
): ReadingParagraph {
  const { source, line } = yongShen;
  const reason = source === 'hidden' ? '不上卦取伏神' : '取法：动者优先，次持世/持应，次不空不破';
  return {
    text: `${whoseOf(yongShen, matter, gender)}：${placeOf(yongShen)}。下面说的「它」就是这一爻。`,
    basis: `${MATTERS[matter].zh} → 用神${line.relative}${source === 'world' ? '（世爻）' : ''}；${reason}`,
  };
}

/**
 * The world is handled first because general, health and travel have no entry in THINGS.
 */
function whoseOf({ source, line }: YongShen, matter: Matter, gender: Gender | null): string {
  if (source === 'world') return '你自己看世爻';
  if (matter === 'love' && !gender) return '对方那一爻，男士看妻财，女士看官鬼。先看妻财';
  return `${THINGS[matter]}看${line.relative}爻`;
}

/** 二爻的庚寅木, or 伏在三爻下的戊午火 */
export function placeOf({ source, line, at }: YongShen): string {
  // A hidden line is placed by the visible one above it.
  return `${source === 'hidden' ? `伏在${at.label}下` : at.label}的${named(line)}`;
}
