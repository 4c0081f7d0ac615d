/**
 * Holds the words of the history list and its rows in both languages, under the same keys, so that
 * a component can pick a language first and then any text.
 */
export const TEXTS = {
  zh: {
    all: '全部',
    empty: '还没有记录。起卦、求签、排奇门盘、称骨、合婚之后，结果会自动记在这里。',
    emptyKind: '这一类还没有记录。',
    remove: (what: string) => `删除「${what}」`,
    clear: '清空全部记录',
    today: '今天',
    yesterday: '昨天',
    count: (count: number) => `${count} 条`,
    footnote: '记录只存在本机，不上传、不同步；最多保留最近 300 条。',
  },
  en: {
    all: 'All',
    empty:
      'No records yet. Casts, lots, Qimen plates, bone weights and comparisons are saved here automatically.',
    emptyKind: 'Nothing of this kind yet.',
    remove: (what: string) => `Delete “${what}”`,
    clear: 'Clear all records',
    today: 'Today',
    yesterday: 'Yesterday',
    // The number alone, which needs no plural form in a heading.
    count: (count: number) => `${count}`,
    footnote: 'Records stay on this device only and are never uploaded; the latest 300 are kept.',
  },
};
