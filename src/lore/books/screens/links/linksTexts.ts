/**
 * Holds the words around the links from a chart to the old books, in Chinese and in English under
 * the same keys.
 */
export const TEXTS = {
  zh: {
    title: '古籍原文',
    note: '按日柱、日干、时柱、月令与天干十神，从古籍书房里找出原文提到它们的段落。只是出处与原文，不是解读。',
    // Gets the number of links that are still hidden, not of all.
    more: (count: number) => `再看 ${count} 条 ›`,
    less: '收起',
    read: '读原文 ›',
  },
  en: {
    title: 'Classical sources',
    note: 'Where the old books speak of what stands in this chart: its day, hour, month and ten gods. They are in Chinese.',
    more: (count: number) => `${count} more ›`,
    less: 'Less',
    read: 'Read ›',
  },
};
