/*
 * Declares the casting tool and ties three kinds of history records to it. The calls to
 * historyKind run when the module is loaded, and their keys have to agree with the modes and
 * record kinds that the tool accepts.
 */
import { maybe, oneOf } from '@/base/checks';
import { dateText, timeText } from '@/base/dates';
import { tool } from '@/core/screen';
import { liuyaoPayload } from '@/lore/divination/liuyao/history';
import { meihuaPayload } from '@/lore/divination/meihua/history';
import { historyKind } from '@/lore/history/kinds';
import { isRecordOf } from '@/lore/history/makeRecord';
import { momentOf } from '@/lore/history/payload';

export const divination = tool({
  key: 'divination',
  title: { zh: '起卦', en: 'Casting' },
  tile: {
    group: 'casting',
    icon: 'git-commit-outline',
    text: {
      zh: '六爻纳甲、梅花易数、小六壬',
      en: 'Six-line, plum blossom and Xiao Liu Ren',
    },
  },
  at: {
    mode: maybe(oneOf(['liuyao', 'meihua', 'xlr'])),
    record: maybe(isRecordOf('liuyao', 'meihua', 'xlr')),
  },
  // The screen is imported only when it is needed, so that loading this module does not pull it
  // in.
  load: () => import('./DivinationScreen').then((file) => file.DivinationScreen),
  given: ({ now }) => ({ now: { date: dateText(now), time: timeText(now) } }),
});

historyKind({
  key: 'liuyao',
  label: { zh: '六爻', en: 'Six lines' },
  check: liuyaoPayload,
  screen: divination,
});

historyKind({
  key: 'meihua',
  label: { zh: '梅花', en: 'Plum blossom' },
  check: meihuaPayload,
  screen: divination,
});

// Needs no payload check of its own, since momentOf does for it.
historyKind({
  key: 'xlr',
  label: { zh: '小六壬', en: 'Xiao Liu Ren' },
  check: momentOf,
  screen: divination,
});
