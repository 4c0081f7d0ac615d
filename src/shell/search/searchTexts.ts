/**
 * Holds the search page's wording in Chinese and English under the same keys; the sample searches
 * differ between them, also in number.
 */
export const TEXTS = {
  zh: {
    title: '搜索',
    empty: '没有找到。换个说法试试，比如「放假」「农历八月十五」「梦见蛇」。',
    tryTitle: '可以这样搜',
    clear: '清除',
    samples: ['国庆放几天', '腊月初八', '黄道吉日', '梦见掉牙', '第33签', '旬空', '冬至', '测名字'],
  },
  en: {
    title: 'Search',
    empty: 'Nothing found. Try “holiday”, “2027-1-1” or the name of a festival.',
    tryTitle: 'Try',
    clear: 'Clear',
    samples: ['holiday', '2027-1-1', 'Mid-Autumn', 'birthday', 'Winter Solstice', 'almanac'],
  },
};
