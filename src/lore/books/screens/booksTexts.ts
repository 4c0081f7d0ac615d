import { counted } from '@/base/language/counted';
export const TEXTS = {
  zh: {
    search: '检索原文',
    placeholder: (books: number) =>
      books > 2 ? '在三本书里检索，如「伤官」「财多身弱」' : '检索原文，如「伤官」',
    hits: (count: number) => (count > 0 ? `找到 ${count} 处` : '没有找到'),
    moreHits: (shown: number) => `不止 ${shown} 处，先列前 ${shown} 处`,
    closeHits: '结束检索',
    noPunctuation: '《三命通会》四库本没有标点，检索时别带标点。',
    chapters: (count: number) => `${count} 篇`,
    size: (characters: number) => `${(Math.round(characters / 1000) / 10).toFixed(1)} 万字`,
    backToBooks: '书目',
    backToContents: '目录',
    previous: '上一篇',
    next: '下一篇',
    glyphs: '字形',
    simplified: '简体',
    original: '原字形',
    edition: '版本',
    license: '许可',
    missing: '缺漏',
    source: '来源',
    openSource: '打开来源页 ›',
    note: '原文照录，不加释义；□、? 是原页就有的缺字占位，不补。',
  },
  en: {
    search: 'Search the texts',
    placeholder: (books: number) =>
      books > 2 ? 'Search all three books in Chinese' : 'Search in Chinese: 伤官',
    hits: (count: number) => {
      if (count === 0) return 'No matches';
      return count === 1 ? '1 match' : `${count} matches`;
    },
    moreHits: (shown: number) => `The first ${shown} matches`,
    closeHits: 'End search',
    noPunctuation: 'The Siku edition of Sanming Tonghui has no punctuation.',
    chapters: (count: number) => counted(count, 'chapter'),
    size: (characters: number) => `${Math.round(characters / 1000)},000 characters`,
    backToBooks: 'Books',
    backToContents: 'Contents',
    previous: 'Previous',
    next: 'Next',
    glyphs: 'Characters',
    simplified: 'Simplified',
    original: 'Original',
    edition: 'Edition',
    license: 'License',
    missing: 'Gaps',
    source: 'Source',
    openSource: 'Open source page ›',
    note: 'The texts stand as they are in the source; □ and ? are its gaps.',
  },
};
