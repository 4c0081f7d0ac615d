import type { DateText } from '@/base/dates';
import type { DaysFrom } from './dates';
import { readDays } from './days';
import { ANY_LENGTH, CLOCK } from './phrases';
import { WITHOUT_HOLIDAYS } from './repeat';
import { type Sentence, sentence } from './sentence';
import { ONE, patterns, sign } from './signs';
import { isBit } from './time';

/** A number alone is only a day where it begins something: 周三体检，5号复查, but not 中山路5号. */
const DAY =
  '(?:D|上?[这本下]*W|N月N|N/N|N-N-N|(?:N|下)?月[底末]|(?<=[\\s,。;、(到至成从月])N[号日])';
const MOMENTS = patterns(
  `${DAY}[号日]?(?:\\s?(?:${CLOCK}|P))?`,
  `(?:前N个?[天周]\\s?)?${CLOCK}`,
  `(?:推迟|延[后期迟]|顺延|往[前后].|坚持|持续|连[续着上])\\s?${ANY_LENGTH}`,
  // Of a series only: 每天三次吃药, 每周六游泳，共10节
  `(?<![第a-z])(?!${ONE})(?:N[到~-])?N次|N?共N(?:[节堂]|课时)`,
  // 还有24期, 上二休二
  `还[有剩]N期|[上做]N休N|${WITHOUT_HOLIDAYS}`,
  `[到至](?:年[底末]|(?:(?:N|[今明后])年)?N月(?!N|[底末]))|N?共N[次期]|每季度[末底初第]|隔N?[天周]|每初N|初${ONE}${sign('M', 15)}|农历初?N|逢N`,
);

/**
 * The first day or hour that no reader has used, as it was typed: 周日 in 周六去爸妈家，周日去岳母家. In 讨论周五的方案
 * and 不是周五, none is meant, but 周四啊不是周五 corrects itself.
 */
export function readUnused(
  words: Sentence,
  date: DateText | undefined,
  from: DaysFrom,
): string | undefined {
  const unused: string[] = [];
  words.take(MOMENTS, (found, row) => {
    const { typed, before, after } = found;
    const isMeant = !/^ ?的/.test(after) && !/(?<![啊哦])不[是在]$/.test(before) && !isBit(found);
    // 提醒我 stood before it: 周四提醒我周五交周报. In 周四提醒我周五10点开会, the hour has been taken from behind it.
    const isAsked =
      /\n ?\n ?\|(?! ?\n)/.test(`${before}|${after}`) && /提[醒我]/.test(words.taken.join());
    const flags = { hasDays: false, isAsked: false };
    const day = row === 0 ? readDays(sentence(typed), from, flags) : null;
    const isLeft = row === 3 ? from.series : row > 0 || (day && day.date !== date);
    if (isMeant && isLeft && !isAsked) unused.push(typed);
    return null;
  });
  return unused[0];
}
