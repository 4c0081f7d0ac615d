/*
 * Turns a birth into the twelve-palace board as HTML. buildZiweiBoard works out the palaces for
 * the given day, BOARD_PLACES puts them in screen order, and each becomes one block after the
 * block for the middle. The markup gives no positions, just the order of the blocks.
 */
import type { DateText } from '@/base/dates';
import { buildZiweiBoard, type ZiweiBoard, type ZiweiPalace } from '@/lore/ziwei/board';
import { BOARD_PLACES, boardName } from '@/lore/ziwei/boardLayout';
import { DEFAULT_ZIWEI_SCHOOL } from '@/lore/ziwei/schools';
import type { NatalPillars } from '../pillars/natal';
import { joined, sectionOf, textOf } from './markup';

/** Between stars; at the end of a text an ordinary one takes no room. */
const GAP = '\u00a0 ';

/** The twelve palaces, as they lie on the screen; nothing without the hour. */
export function boardSection({ input }: NatalPillars, today: DateText): string {
  const board = buildZiweiBoard(input, today, DEFAULT_ZIWEI_SCHOOL);
  if (!board) return '';
  // A null place holds no palace and is dropped; the order of the rest decides where each palace
  // lands.
  const palaces = BOARD_PLACES.flatMap((index) =>
    index === null ? [] : [palaceOf(board.palaces[index])],
  );
  return sectionOf(
    '紫微十二宫',
    `<div class="board">
${[middleOf(board), ...palaces].join('\n')}
</div>`,
  );
}

/** It comes first, and the palaces fill the places around it. */
function middleOf({ meta }: ZiweiBoard): string {
  const { fiveElementsClass, soul, body, chineseDate, lunarDate, time } = meta;
  const lines = [chineseDate, `${lunarDate} ${time}`, fiveElementsClass];
  return `<div class="middle">
${textOf('b', '紫微斗数命盘')}
${[...lines, `命主 ${soul} · 身主 ${body}`].map((line) => textOf('p', line)).join('\n')}
</div>`;
}

function palaceOf(palace: ZiweiPalace): string {
  const { name, isBodyPalace, heavenlyStem, earthlyBranch, majorStars, minorStars } = palace;
  // A star 紫微 with brightness 庙 and mutagen 权 reads 紫微(庙)化权; without either it is just the name.
  const majors = majorStars.map(
    (star) => star.name + (star.brightness ? `(${star.brightness})` : '') + transformed(star),
  );
  const minors = minorStars.map((star) => star.name + transformed(star));
  // Without major stars the palace says 空宫, while a lack of minor stars leaves an empty paragraph.
  return `<div${isBodyPalace ? ' class="body"' : ''}>
<h3>${textOf('span', boardName(name) + (isBodyPalace ? ' · 身' : ''))}${textOf('i', heavenlyStem + earthlyBranch)}</h3>
<p class="major">${joined(majors.length > 0 ? majors : ['空宫'], GAP)}</p>
<p>${joined(minors, GAP)}</p>
</div>`;
}

const transformed = ({ mutagen }: ZiweiPalace['majorStars' | 'minorStars'][number]) =>
  mutagen ? `化${mutagen}` : '';
