/*
 * Reads a lot's number where the words around it speak of lots.
 */
import { cnNum } from '@/daily/events/sentence/words';
import { LOT_SETS } from '@/lore/lots/sets/lotSets';

const LOT =
  /^(?<named>关[帝公](?:灵?签)?|灵签|[求抽]签)?第?(?<number>\d{1,3}|[一二三四五六七八九十百]{1,4})(?<sign>签(?![约证名到字]).*|号)?$/;

/** The lot that a number names: 第33签, 第五十七签是什么意思, 求签8. */
export function lotNumberOf(text: string): number | null {
  const { named, number = '', sign = '' } = LOT.exec(text)?.groups ?? {};
  // 33号 counts and 三号 doesn't; 签 is enough after either kind of number.
  const isLot = named || sign.startsWith('签') || (sign === '号' && /\d/.test(number));
  const found = cnNum(number);
  // Zero is falsy, so 第0签 gives null too.
  return isLot && found && found <= LOT_SETS[0].total ? found : null;
}
