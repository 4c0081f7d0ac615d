/*
 * Holds the poems by short keys, each with its text and the page revision to compare it with. The
 * entries call `lines` and `wikisource` while the module loads; this works because function
 * declarations are hoisted, and constants in their place below the table would throw. `satisfies`
 * checks each entry's shape but keeps the exact keys, so a misspelt key fails to compile.
 */
import type { FestivalPoem, PoemSource } from './types';

/** A classical poem for ten of the days, as schoolbooks print it; editions differ in a few words. */
export const POEMS = {
  元日: {
    title: '元日',
    author: '王安石',
    text: lines('爆竹声中一岁除，春风送暖入屠苏。', '千门万户曈曈日，总把新桃换旧符。'),
    source: wikisource('元日', 2026880),
  },
  生查子: {
    title: '生查子·元夕',
    author: '欧阳修（一说朱淑真）',
    text: lines(
      '去年元夜时，花市灯如昼。',
      '月上柳梢头，人约黄昏后。',
      '',
      '今年元夜时，月与灯依旧。',
      '不见去年人，泪湿春衫袖。',
    ),
    source: wikisource('生查子', 6005814),
  },
  寒食: {
    title: '寒食',
    author: '韩翃',
    text: lines('春城无处不飞花，寒食东风御柳斜。', '日暮汉宫传蜡烛，轻烟散入五侯家。'),
    source: wikisource('寒食', 2365097),
  },
  清明: {
    title: '清明',
    author: '杜牧（存疑）',
    text: lines('清明时节雨纷纷，', '路上行人欲断魂。', '借问酒家何处有？', '牧童遥指杏花村。'),
    source: wikisource('清明', 2441564),
  },
  鹊桥仙: {
    title: '鹊桥仙',
    author: '秦观',
    text: lines(
      '纤云弄巧，飞星传恨，银汉迢迢暗度。',
      '金风玉露一相逢，便胜却人间无数。',
      '',
      '柔情似水，佳期如梦，忍顾鹊桥归路。',
      '两情若是久长时，又岂在朝朝暮暮。',
    ),
    source: wikisource('鵲橋仙', 1491911),
  },
  水调歌头: {
    title: '水调歌头',
    author: '苏轼',
    text: lines(
      '明月几时有？把酒问青天。',
      '不知天上宫阙，今夕是何年。',
      '我欲乘风归去，又恐琼楼玉宇，高处不胜寒。',
      '起舞弄清影，何似在人间。',
      '',
      '转朱阁，低绮户，照无眠。',
      '不应有恨，何事长向别时圆？',
      '人有悲欢离合，月有阴晴圆缺，此事古难全。',
      '但愿人长久，千里共婵娟。',
    ),
    source: wikisource('水調歌頭', 10430631),
  },
  九月九日: {
    title: '九月九日忆山东兄弟',
    author: '王维',
    text: lines('独在异乡为异客，每逢佳节倍思亲。', '遥知兄弟登高处，遍插茱萸少一人。'),
    source: wikisource('九月九日憶山東兄弟', 2648561),
  },
  除夜作: {
    title: '除夜作',
    author: '高适',
    text: lines('旅馆寒灯独不眠，客心何事转凄然。', '故乡今夜思千里，霜鬓明朝又一年。'),
    source: wikisource('除夜作', 1438149),
  },
  冬至夜: {
    title: '邯郸冬至夜思家',
    author: '白居易',
    text: lines('邯郸驿里逢冬至，抱膝灯前影伴身。', '想得家中夜深坐，还应说着远行人。'),
    source: wikisource('邯鄲冬至夜思家', 1991976),
  },
  春夜喜雨: {
    title: '春夜喜雨',
    author: '杜甫',
    text: lines(
      '好雨知时节，当春乃发生。',
      '随风潜入夜，润物细无声。',
      '野径云俱黑，江船火独明。',
      '晓看红湿处，花重锦官城。',
    ),
    source: wikisource('春夜喜雨', 2261431),
  },
} satisfies Record<string, FestivalPoem>;

/**
 * The address is built from the revision alone, and `page` is only stored beside it, so a change
 * to one calls for a look at the other.
 */
function wikisource(page: string, revision: number): PoemSource {
  const url = `https://zh.wikisource.org/w/index.php?oldid=${revision}`;
  return { site: '维基文库', page, url, revision, license: '公有领域' };
}

/**
 * An empty verse puts two line breaks in a row, which is how stanzas are parted: 'a', '', 'b'
 * gives a, a blank line, then b.
 */
function lines(...verses: string[]): string {
  return verses.join('\n');
}
