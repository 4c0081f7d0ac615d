import { MOVED } from './phrases';
import type { Sentence } from './sentence';
import { pattern } from './signs';

/** Words that belonged to a date or a time, which has left a line break. */
const FILLERS = pattern(
  [
    '\\s(?:在|要|去|的|把|和|跟|从|起|开始|记得|别忘了|N下)\\s',
    '^\\s+的',
    // 周五前交报告, 明天起休假
    '\\n(?:[之以]?前|起)(?=[提交完报到写还付做回发送办买订续准确给打填缴出休请放停戒住值上吃减练])',
    // 会议改到周五, 到10点叫我
    `(?:${MOVED}|^\\s)到\\n`,
  ].join('|'),
);

/** What the readers have left of a sentence, without the words that only led to a day or an hour. */
export function titleOf(sentence: Sentence): string {
  return (
    sentence
      .rest(FILLERS)
      .replace(/[(（]\s*[)）]/g, ' ')
      .replace(/^[\s，,。、:：]+|[\s，,。、:：的]+$/g, '')
      .replace(/\s+/g, ' ')
      .replace(/ ([，,。、！!？?])/g, '$1')
      // 同学聚会，晚上六点，在海底捞
      .replace(/([，,])[\s，,]+(\p{Script=Han})/gu, '$1$2')
      // 我这个月二十号要出差
      .replace(/^我\s+/, '')
      .replace(/^(?:[记記]得|[要得])(.)/, '$1')
      // 报名截止到周五
      .replace(/截止到$/, '截止')
  );
}
