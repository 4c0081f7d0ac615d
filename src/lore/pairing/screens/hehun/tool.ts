/*
 * Registers the comparison when the module is imported: as a tool with a tile, as a kind of
 * history, and as a tile at birthdays. The components sit behind dynamic imports, so their code is
 * fetched only when a loader is called.
 */
import { isText, maybe } from '@/base/checks';
import { tool } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { birthTool } from '@/daily/birthdays/screens/detail/birthSections';
import { historyKind } from '@/lore/history/kinds';
import { isRecordOf } from '@/lore/history/makeRecord';
import { type HehunPayload, hehunPayload } from '@/lore/pairing/hehun/history';

export const hehun = tool({
  key: 'hehun',
  title: { zh: '八字合婚', en: 'Compatibility' },
  tile: {
    group: 'folk',
    icon: 'heart-outline',
    text: {
      zh: '两人生辰逐条对照：生肖、纳音、夫妻宫、五行',
      en: 'Compare two birth charts rule by rule',
    },
  },
  at: { id: maybe(isText), record: maybe(isRecordOf('hehun')) },
  load: () => import('./HehunScreen').then((file) => file.HehunScreen),
  given: ({ today, settings, read }) => ({ today, settings, anniversaries: read(anniversaryList) }),
});

historyKind({
  key: 'hehun',
  label: { zh: '合婚', en: 'Compatibility' },
  check: hehunPayload,
  // These are the same two fields that HehunScreen turns back into a pair when a record is opened.
  births: ({ a, b }: HehunPayload) => [a, b],
  screen: hehun,
});

birthTool(() => import('./HehunTile').then((file) => file.HehunTile));
