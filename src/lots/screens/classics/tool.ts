/*
 * Describes the screen shared by dreams, lots and bone weight, and names it as the one for history
 * records of the kind 'lot'.
 */
import { anniversaryList } from '@/birthdays/anniversaryList';
import { tool } from '@/core/screen';
import { historyKind } from '@/history/kinds';
import { lotPayload } from '@/lots/sets/history';

export const classics = tool({
  key: 'classics',
  title: { zh: '解梦 · 灵签 · 称骨', en: 'Dreams · Lots · Bone weight' },
  tile: {
    group: 'casting',
    icon: 'moon-outline',
    text: {
      zh: '翻一翻解梦书，求一支签，称一称骨重',
      en: 'An old dream book, temple lots and the weight of a birth',
    },
  },
  words:
    '解梦、梦见、周公解梦、做梦、灵签、求签、抽签、关帝灵签、称骨、称骨算命、骨重、dream, oracle, fortune stick',
  // The screen's module is imported only when this is called.
  load: () => import('./ClassicsScreen').then((file) => file.ClassicsScreen),
  given: ({ today, read }) => ({ today, anniversaries: read(anniversaryList) }),
});

// Reads `classics` at once, so it has to stand below that constant.
historyKind({
  key: 'lot',
  label: { zh: '灵签', en: 'Oracle lot' },
  check: lotPayload,
  screen: classics,
});
