/*
 * Registers Qimen both as a tool with a tile and as a kind of history record, with the same screen
 * for the two, so that a kept plate opens where new ones are cast.
 */
import { maybe } from '@/base/checks';
import { timeText } from '@/base/dates';
import { tool } from '@/core/screen';
import { historyKind } from '@/lore/history/kinds';
import { isRecordOf } from '@/lore/history/makeRecord';
import { qimenPayload } from '../history';

export const qimen = tool({
  key: 'qimen',
  title: { zh: '奇门遁甲', en: 'Qi Men Dun Jia' },
  tile: {
    group: 'casting',
    icon: 'grid',
    text: {
      zh: '时家转盘奇门：九宫、八门、九星、八神',
      en: 'Rotating-plate Qi Men: palaces, doors, stars and spirits',
    },
  },
  at: { record: maybe(isRecordOf('qimen')) },
  // The import waits until the screen is asked for, so registering the tool doesn't load it.
  load: () => import('./QimenScreen').then((file) => file.QimenScreen),
  given: ({ today, now }) => ({ today, time: timeText(now) }),
});

historyKind({
  key: 'qimen',
  label: { zh: '奇门', en: 'Qimen' },
  check: qimenPayload,
  screen: qimen,
});
