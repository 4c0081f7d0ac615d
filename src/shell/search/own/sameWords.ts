import { normalize } from '../words/normalize';
import { NEAREST, RELATIVES as OTHERS } from '../words/relatives';

/**
 * Each row is one relative by all that people call them, in common words. Some mean one of two: 婆婆, grandma.
 */
const RELATIVES = table(`
  妈妈 母亲 娘 老娘 我娘 mom mother
  爸爸 父亲 爹 我爹 dad father papa
  外婆 姥姥 外祖母 婆婆 阿婆 grandma grandmother nana
  奶奶 祖母 阿奶 grandma grandmother nana
  外公 姥爷 外祖父 公公 grandpa grandfather
  爷爷 祖父 grandpa grandfather
  老婆 妻子 太太 媳妇 爱人 老伴 内人 wife
  老公 丈夫 先生 爱人 老伴 husband
  婆婆 家婆 奶奶 mother-in-law mum-in-law
  岳母 丈母娘 外母 mother-in-law mum-in-law
  公公 家公 father-in-law dad-in-law
  岳父 丈人 外父 father-in-law dad-in-law
  儿子 仔仔 son boy
  女儿 闺女 囡囡 daughter girl
  哥哥 哥 大哥 brother
  弟弟 弟 brother
  姐姐 姐 大姐 sister
  妹妹 妹 sister
  舅舅 舅父 舅 uncle
  叔叔 阿叔 叔父 uncle
  伯伯 伯父 大伯 阿伯 uncle
  姑姑 姑妈 姑母 阿姑 aunt auntie
  姨妈 阿姨 姨母 大姨 小姨 aunt auntie
  男朋友 男友 对象 boyfriend
  女朋友 女友 对象 girlfriend`);

/** Each row is one thing to go to by all that people call it. */
export const PLANS = table(`
  牙医 看牙 补牙 洗牙 拔牙 牙科 dentist dental
  医生 看病 看医生 医院 复诊 复查 门诊 doctor hospital clinic
  体检 检查身体 check-up checkup medical
  开会 会议 例会 周会 meeting
  家长会 parent-teacher parents-evening parents-meeting
  年会 尾牙 annual-party annual-dinner company-party company-dinner year-end-party year-end-dinner office-party staff-party
  聚餐 吃饭 饭局 晚饭 晚餐 dinner
  聚会 派对 轰趴 party
  面试 interview
  考试 测验 exam test
  上课 课程 class lesson
  理发 剪头发 剪发 haircut hairdresser
  航班 飞机 机票 登机 flight plane
  火车 高铁 动车 车票 train
  婚礼 喜酒 喝喜酒 吃酒 wedding
  演唱会 音乐会 concert gig
  电影 看电影 movie film cinema
  健身 健身房 gym workout
  搬家 moving-house
  出差 business-trip
  旅行 旅游 度假 trip travel vacation`);

/** Whether people call somebody so whom they know. */
export const isPerson = (word: string): boolean =>
  RELATIVES.some((words) => words.includes(word)) || OTHER_PEOPLE.has(word);
const OTHER_PEOPLE = new Set([
  ...NEAREST,
  ...OTHERS,
  ...'同学 同事 朋友 闺蜜 室友 老师 老板 领导 客户 邻居'.split(' '),
  ...'friend,best friend,colleague,teacher,boss,neighbour,neighbor'.split(','),
]);

/** 婆婆 is a husband's mother, and in the south also one's own grandmother. */
export const meansSeveral = (word: string): boolean =>
  RELATIVES.filter((words) => words.includes(word)).length > 1;

/** What else somebody is called, whose normalised name is a word for a relative. */
export const otherNamesOfRelative = (name: string): string[] =>
  RELATIVES.filter((words) => words.includes(name)).flat();

function table(rows: string): string[][] {
  return rows
    .trim()
    .split('\n')
    .map((row) => row.trim().split(' ').map(normalize));
}
