import { toHansChars } from '@/base/script/simplified';
import { replaceTyped } from '../words/asTyped';
import { anyOf } from '../words/patterns';

/** A sentence without what is said to the app in it. */
export interface Spoken {
  /** What is to be entered, as it was typed. */
  said: string;
  /** The app was told to enter it. */
  isCommand: boolean;
  wantsAlert: boolean;
}

/** 你给我, 帮我, 麻烦你 */
const TO_APP = '(?:请|麻烦)?你?(?:[帮给替]我|帮忙)?';
const NOTED = '记(?:一下|住|上|着|下来?)|存(?:上|下来?)';
const NOT_FORGOTTEN = '(?:可|千万)?(?:别|不要)(?:[给让]我)?忘(?:记|了)?';
const SOFTENED = '[啊哈呀吧哦]*';

const ASIDE = new RegExp(
  [
    // 三月十号考试给我记上, 明天交电费，别忘了
    `[,，。\\s]*${TO_APP}(?:${NOTED}|${NOT_FORGOTTEN})${SOFTENED}(?=$|[,，。])`,
    // 没米了，记一下买米
    `(?<=[,，。\\s])${TO_APP}(?:记一下|${NOT_FORGOTTEN})`,
    // 后天接人，到时候你提醒我一下啊
    '[,，\\s]*(?:到时候?|记得|麻烦|请|你)+(?=提醒我)',
    `(?<=提醒我(?:一下)?)${SOFTENED}$`,
  ].join('|'),
  'g',
);

/** 八点叫我起床, 提前一周跟我说 */
const CALLS = new RegExp(
  [
    '(?:记得|到时候?)[叫喊]我',
    '(?<=[点分时后早晚上天])[叫喊]我(?=.)',
    '(?<=提前.{1,5})(?:[叫喊]我|跟我说|告诉我)',
  ].join('|'),
  'g',
);

const ALERT = /提醒我|^(?:提|[叫喊]醒?)我|remind me/i;

/** Stands before what is to be entered. */
const COMMAND = anyOf(
  `^${TO_APP}(?:记(?:一下|住|得|下|着)|(?:别|不要|唔好)忘(?:记|了)?)[:：,，]?`,
  '^(?:新建|添加|新增|加)(?:一?[个条])?(?:日程|行程|待办|提醒)[:：,，]?|^待办[:：]',
  '^(?:提|[叫喊]醒?)我',
  "^(?:please )?(?:remind me(?: to| about)?|remember to|don[’']?t forget(?: to)?) ",
  '^(?:i )?(?:need|have|got) to |^to-?do:? (?!lists?\\b)',
  '^(?:add|new|create)(?: an?)? (?:event|to-?do|task|reminder|appointment):?(?: to| for)? ',
);

export function spokenToApp(typed: string): Spoken {
  const plain = replaceTyped(replaceTyped(typed, ASIDE), CALLS, '提醒我');
  const simplified = toHansChars(plain);
  const [command = ''] = COMMAND.exec(simplified) ?? [];
  const wantsAlert = ALERT.test(simplified);
  return {
    said: plain.slice(command.length),
    isCommand: command !== '' || wantsAlert || plain !== typed,
    wantsAlert,
  };
}
