import { ANY_LENGTH, MOVED } from './phrases';
import type { Sentence } from './sentence';
import { ANY_SIGN, pattern } from './signs';

/** With these, 前 begins a word: 前台, 前10名, 前期调研, but not in 周五前期末考试 */
const NOT_BEFORE = `[${ANY_SIGN}往台端列任妻夫辈途景言锋身者夕后所半几]|提\\s|进[\\s路]|[期线](?![末中上下])|[男女]友`;
/** With these, 起 does: 起床, 起租 */
const NOT_FROM = '[一-龥]\\s|[床来飞草诉点身码源伏义兵航风雾名]|早(?!班)';

/** Words that belonged to a date or a time, which has left a line break. */
const FILLERS = pattern(
  [
    '\\s(?:在|要|去|的|把|和|跟|从|开始|记得|别忘了|N下)\\s',
    // 周三到周五每天9点培训
    '\\n\\s?(?:的|每天\\s)',
    '(?:原[定订来先]|本来|大[概约])[于在是]?\\s?\\n',
    // 化疗，下次5月8日
    '下次[是在]?\\n',
    // 周五前交报告, 明天起休假
    `\\n ?(?:[之以]前|前(?!${NOT_BEFORE})|起(?!${NOT_FROM}))`,
    // 会议改到周五, 到10点叫我, 开会从3点到5点
    `(?:(?:(?:${MOVED})(?:\\s?${ANY_LENGTH})?|^\\s)到|改为|[从由])\\n`,
    // 会议改到周五了
    '\\n[了吧](?=[\\s,。!])',
    // 妈妈生日是5月8日, 会议定为周五, but not 是不是周五
    '(?<!不)[定还就]?[是为](?=\\n\\s*(?:,|$))',
  ].join('|'),
);

/** What the readers have left of a sentence, without the words that only led to a day or an hour. */
export function titleOf(sentence: Sentence, before = ''): string {
  return (
    `${before} ${sentence.rest(FILLERS)}`
      .replace(/[(（]\s*[)）]/g, ' ')
      .replace(/^[\s，,。、:：]+|[\s，,。、:：的]+$/g, '')
      .replace(/\s+/g, ' ')
      .replace(/ ([，,。、！!？?])/g, '$1')
      // 同学聚会，晚上六点，在海底捞
      .replace(/([，,])[\s，,]+(\p{Script=Han})/gu, '$1$2')
      // 嗯，那个，帮我记一下啊，周六体检，别忘了啊
      .replace(
        /^(?:(?:嗯+|那[个個]|[帮幫]我[记記]一下啊?)\s?[，,]\s?)+|[\s，,]+[别別]忘了啊?[！!]?$/g,
        '',
      )
      // 我这个月二十号要出差
      .replace(/^我\s+/, '')
      // 要交作业, but not 要不要带伞 and 要是下雨
      .replace(/^(?:[记記]得(.)|[要得]([^不是]))/, '$1$2')
      // 报名截止到周五
      .replace(/截止到$/, '截止')
  );
}
