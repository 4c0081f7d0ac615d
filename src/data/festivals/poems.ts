/*
 * Holds ten poems under short keys, each with its title, author, text and a source record built by
 * wikisource. Because of satisfies, each entry is checked against FestivalPoem while the exact
 * keys stay in the type, so a misspelt key fails to compile.
 */
import type { FestivalPoem, PoemSource } from './types';

/** A classical poem for ten of the days. */
export const POEMS = {
  元日: {
    title: '元日',
    author: '王安石',
    text: '',
    source: wikisource('元日', 2026880),
  },
  生查子: {
    title: '生查子·元夕',
    author: '欧阳修（一说朱淑真）',
    text: '',
    source: wikisource('生查子', 6005814),
  },
  寒食: {
    title: '寒食',
    author: '韩翃',
    text: '',
    source: wikisource('寒食', 2365097),
  },
  清明: {
    title: '清明',
    author: '杜牧',
    text: '',
    source: wikisource('清明', 2441564),
  },
  鹊桥仙: {
    title: '鹊桥仙',
    author: '秦观',
    text: '',
    source: wikisource('鵲橋仙', 1491911),
  },
  水调歌头: {
    title: '水调歌头',
    author: '苏轼',
    text: '',
    source: wikisource('水調歌頭', 10430631),
  },
  九月九日: {
    title: '九月九日忆山东兄弟',
    author: '王维',
    text: '',
    source: wikisource('九月九日憶山東兄弟', 2648561),
  },
  除夜作: {
    title: '除夜作',
    author: '高适',
    text: '',
    source: wikisource('除夜作', 1438149),
  },
  冬至夜: {
    title: '邯郸冬至夜思家',
    author: '白居易',
    text: '',
    source: wikisource('邯鄲冬至夜思家', 1991976),
  },
  春夜喜雨: {
    title: '春夜喜雨',
    author: '杜甫',
    text: '',
    source: wikisource('春夜喜雨', 2261431),
  },
} satisfies Record<string, FestivalPoem>;

/**
 * The address is made from the revision number alone, so it stays with that revision when the page
 * is edited; page is just the name to show. This must remain a function declaration: POEMS calls
 * it while the module loads, before this line is reached.
 */
function wikisource(page: string, revision: number): PoemSource {
  const url = `https://zh.wikisource.org/w/index.php?oldid=${revision}`;
  return { site: '维基文库', page, url, revision, license: '公有领域' };
}
