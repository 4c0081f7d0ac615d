import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { MATTERS, type Matter } from '../../matters';
import type { Relative } from '../najia';
import { named } from './finding';
import type { Gender, YongShen } from './yongShen';

/** What each relative is in a life, and what it stands for in a question. */
const RELATIVES: Readonly<Record<Relative, string>> = {
  父母: '父母爻（文书、证件、长辈、房屋）',
  兄弟: '兄弟爻（同辈、竞争者、花销）',
  子孙: '子孙爻（晚辈、开心的事、化解之力）',
  妻财: '妻财爻（钱财、物品；男问感情时也代表对方）',
  官鬼: '官鬼爻（工作、规矩、压力；女问感情时也代表对方）',
};

const THINGS: Readonly<Partial<Record<Matter, string>>> = {
  wealth: '钱财、收益',
  career: '工作、职位、上司',
  love: '感情对象',
  exam: '考卷、文书、证书',
  lost: '丢失的东西',
  lawsuit: '官司、公家的裁断',
};

export function tellYongShen(
  yongShen: YongShen,
  matter: Matter,
  gender: Gender | null,
): ReadingParagraph {
  const { source, line } = yongShen;
  const reason = source === 'hidden' ? '不上卦取伏神' : '取法：动者优先，次持世/持应，次不空不破';
  return {
    text: `用神就是代表你所问之事的那一爻。${whereOf(yongShen, matter, gender)}`,
    basis: `${MATTERS[matter].zh} → 用神${line.relative}${source === 'world' ? '（世爻）' : ''}；${reason}`,
  };
}

function whereOf(yongShen: YongShen, matter: Matter, gender: Gender | null): string {
  const { zh } = MATTERS[matter];
  const place = placeOf(yongShen);
  if (yongShen.source === 'world') {
    return `问「${zh}」，传统上看世爻，简单说就是代表你自己的那一爻：本卦世爻是${place}。`;
  }
  if (matter === 'love' && !gender) {
    return `问感情，传统上男士看妻财、女士看官鬼，简单说就是看「对方」那一爻；这里两种都说明，先看妻财：${place}。`;
  }
  return `问「${zh}」，传统上看${RELATIVES[yongShen.line.relative]}，简单说它代表${THINGS[matter]}：本卦用神是${place}。`;
}

/** 二爻的庚寅木, or 伏在三爻下的戊午火 */
export function placeOf({ source, line, at }: YongShen): string {
  return `${source === 'hidden' ? `伏在${at.label}下` : at.label}的${named(line)}`;
}
