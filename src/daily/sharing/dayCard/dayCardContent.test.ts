/*
 * Checks dayCardContent on real dates, each row naming just the fields it is about.
 */
import { expect, test } from 'vitest';
import { dayCardContent } from './dayCardContent';

// The row with `ji` shows a list cut to four and ended by 等; the one with `yi` keeps seven, one
// above its limit of six.
test.each([
  [
    '2025-10-06',
    { day: '6', lunar: '八月十五', dayOff: '休', tags: ['中秋节'] },
    { line: '明月几时有？把酒问青天。', author: '苏轼', title: '水调歌头' },
  ],
  [
    '2026-04-05',
    { head: '2026 年 4 月 · 星期日', tags: ['清明'] },
    { line: '清明时节雨纷纷', author: '杜牧（存疑）', title: '清明' },
  ],
  ['2026-02-14', { dayOff: '班', wuHou: '鱼陟负冰', ji: ['开市', '作灶', '安床', '入宅等'] }, null],
  ['2024-06-28', { yi: ['畋猎', '捕捉', '结网', '取渔', '祭祀', '沐浴', '馀事勿取'] }, null],
  ['2026-10-14', { dayOff: null, tags: [], ganZhi: '丙午年 戊戌月 辛酉日' }, null],
])('the card of %s', (date, content, poem) => {
  // Fields that a row leaves out aren't compared, but the poem is checked in each, null included.
  expect(dayCardContent(date)).toMatchObject({ ...content, poem });
});
