/*
 * Registers the screen for dreams, lots and bone weight, along with the two kinds of history
 * record that open in it and a section for birth readings. All of this happens on import, as the
 * calls stand at the top level. `classics` has to be defined before the history kinds, which take
 * it as their screen.
 */
import { isCount, isText, maybe, oneOf } from '@/base/checks';
import { tool } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { birthReading } from '@/daily/birthdays/screens/detail/birthSections';
import { historyKind } from '@/lore/history/kinds';
import { isRecordOf } from '@/lore/history/makeRecord';
import { type BonePayload, bonePayload } from '@/lore/lots/bones/history';
import { lotPayload } from '@/lore/lots/sets/history';

export const classics = tool({
  key: 'classics',
  title: { zh: '解梦 · 灵签 · 称骨', en: 'Dreams · Lots · Bone weight' },
  tile: {
    group: 'casting',
    icon: 'book-outline',
    text: {
      zh: '周公解梦、关帝灵签与称骨歌，原文出自公版古籍',
      en: 'Classical texts from public-domain sources',
    },
  },
  at: {
    tab: maybe(oneOf(['dream', 'lot', 'bone'])),
    record: maybe(isRecordOf('lot', 'bone')),
    dream: maybe(isText),
    lot: maybe(isCount),
  },
  // Imported on demand, so loading this module doesn't pull in the screen.
  load: () => import('./ClassicsScreen').then((file) => file.ClassicsScreen),
  given: ({ today, settings, read }) => ({
    today,
    home: settings,
    selfId: settings.selfId,
    anniversaries: read(anniversaryList),
  }),
});

historyKind({
  key: 'lot',
  label: { zh: '灵签', en: 'Oracle lot' },
  check: lotPayload,
  screen: classics,
});

historyKind({
  key: 'bone',
  label: { zh: '称骨', en: 'Bone weight' },
  check: bonePayload,
  // A weighed payload itself serves as the one birth of its record. Lots belong to no birth, so
  // their kind has no such function.
  births: (weighed: BonePayload) => [weighed],
  screen: classics,
});

birthReading(() => import('./bones/BoneSection').then((file) => file.BoneSection));
