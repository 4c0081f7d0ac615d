/*
 * Describes one palace in Chinese paragraphs: its duties if it has them, then its stems, star,
 * door and god, and last the marks that apply. Most of the wording comes from fixed tables, while
 * the door's paragraph also weighs the element of the door against that of the palace.
 */
import type { QimenChart } from '../castQimen';
import { PALACES, type PalaceNumber } from '../palaces';
import { doorRelation } from './doorRelation';
import { DOOR_TEXT, GOD_TEXT, STAR_TEXT, STEM_NOTE } from './notes';
import { DOOR_OMENS } from './omens';

/** What stands in a palace and what it stands for, a paragraph for each layer of the plate. */
export function explainPalace(chart: QimenChart, number: PalaceNumber): string[] {
  // The centre has no star, door or god to look up, so it is answered before the palace is read.
  if (number === 5) {
    return [
      `地盘干${chart.centre}。转盘奇门里中宫不单独放星、门、神，它的地盘干寄在坤二宫一起看，天禽星也跟着天芮星走。`,
    ];
  }
  const palace = chart.palaces[number];
  const { god, star, door, tianPan, diPan, kong, ma, ruMu, jiXing } = palace;
  const { element } = PALACES[number];
  // One palace can hold both duties; they are then joined in a single sentence.
  const onDuty = [
    ...(chart.zhiFu.palace === number ? ['值符所在（这个时辰由它带头）'] : []),
    ...(chart.zhiShi.palace === number ? ['值使所在（这个时辰办事走它）'] : []),
  ];
  const notes = [
    ...(kong.length > 0 ? ['本宫逢旬空，这里的事暂时落不到实处。'] : []),
    ...(ma ? ['本宫有马星，主走动，要动就快。'] : []),
    ...ruMu.map((stem) => `${stem}在这里入墓，收着，一时施展不开。`),
    ...jiXing.map((stem) => `${stem}在这里击刑，容易有摩擦。`),
  ];
  const doorElement = DOOR_OMENS[door].element;
  return [
    ...(onDuty.length > 0 ? [`这里是${onDuty.join('、')}。`] : []),
    `天盘干${tianPan.join('、')}（天上转来的），地盘干${diPan.join('、')}（本地固定的）。${tianPan.map((stem) => STEM_NOTE[stem]).join('；')}。`,
    STAR_TEXT[star] + (star === '天芮' ? '（天禽随天芮同在此宫。）' : ''),
    `${DOOR_TEXT[door]}${door}属${doorElement}、本宫属${element}：${doorRelation(doorElement, element).note}`,
    GOD_TEXT[god],
    ...notes,
  ];
}
