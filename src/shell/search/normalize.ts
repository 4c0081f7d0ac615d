import { searchable } from '@/base/script/simplified';

/** What people write for one another: characters, words of Taiwan, Hong Kong and everyday speech, and slips. */
const ALIKE: Readonly<Record<string, string>> = {
  账: '帐',
  姊: '姐',
  笔划: '笔画',
  资料: '数据',
  列印: '打印',
  汇出: '导出',
  汇入: '导入',
  设定: '设置',
  网路: '网络',
  档案: '文件',
  登入: '登录',
  农民历: '黄历',
  旧历: '农历',
  老历: '农历',
  礼拜: '周',
  星期: '周',
  老妈: '妈妈',
  老爸: '爸爸',
  没有: '没',
  元霄: '元宵',
  惊蜇: '惊蛰',
  calender: 'calendar',
};
const ALIKE_WORDS = new RegExp(Object.keys(ALIKE).join('|'), 'g');

/**
 * A text as it is compared: in small letters and Simplified characters, without apostrophes and the question mark at
 * its end. Blanks stand around Latin words and nowhere else.
 */
export function normalize(text: string): string {
  return searchable(text.toLowerCase())
    .replace(ALIKE_WORDS, (word) => ALIKE[word] ?? word)
    .replace(/['’]s?(?![a-z])|['’]|[?？]+$/g, '')
    .split(/([a-z]+)/)
    .map((part) => part.replace(/\s|^-$/g, ''))
    .filter(Boolean)
    .join(' ');
}
