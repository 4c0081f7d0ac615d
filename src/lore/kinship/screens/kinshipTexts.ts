/*
 * Holds the words of the kinship screens in Chinese and English. Steps and ways arrive in Chinese,
 * so the Chinese functions use them nearly as they are, while the English ones translate each
 * relation through STEPS and relativeIn.
 */
import type { Step } from '../steps';

/**
 * Both languages need the same keys, as the screens read either. A test looks for the installed
 * library's version in both sources.
 */
export const TEXTS = {
  zh: {
    me: '我是',
    speakers: { none: '不说', male: '男', female: '女' },
    meWord: '我',
    // The cast widens the ten literal types to string, the type that the English function returns.
    step: (step: Step) => step as string,
    way: (way: string) => `我的${way}`,
    pick: '依次点下面的按钮，比如「妈妈 → 哥哥 → 女儿」',
    back: '退一步',
    clear: '清空',
    loading: '正在翻称谓表…',
    call: '我叫对方',
    callMe: '对方叫我',
    exact: (titles: readonly string[]) => `关系上是${titles.join('、')}`,
    self: '这条关系也可能绕回你自己。',
    none: '算不出来：关系太绕或不合常理（比如「老公的老公」）。',
    reverse: '反查称呼',
    reversePlaceholder: '输入称呼，如 表姐、舅公、连襟',
    reverseNone: '没查到这个称呼',
    sexNote: '「老公 / 老婆」以及「对方叫我」跟你的性别有关，选上性别结果更准。',
    source:
      '称谓规则来自开源项目 relationship.js 1.2.9（MIT 许可）。各地叫法不同，这里是通行说法。',
  },
  en: {
    me: 'I am',
    speakers: { none: '—', male: 'Male', female: 'Female' },
    meWord: 'Me',
    step: (step: Step) => STEPS[step],
    // 妈妈的兄弟的老婆 becomes "My mother’s brother’s wife".
    way: (way: string) => `My ${way.split('的').map(relativeIn).join('’s ')}`,
    pick: 'Tap the buttons in order: Mother → Older brother → Daughter. The titles are Chinese.',
    back: 'Back',
    clear: 'Clear',
    loading: 'Looking it up…',
    call: 'I call them',
    callMe: 'They call me',
    exact: (titles: readonly string[]) => `More precisely: ${titles.join(', ')}`,
    self: 'This may also lead back to you.',
    none: 'There is no usual title for this relative.',
    reverse: 'Look up a title',
    reversePlaceholder: 'e.g. 表姐',
    reverseNone: 'Title not found',
    sexNote: 'Husband, wife and “They call me” depend on whether you are a man or a woman.',
    source:
      'Titles from relationship.js 1.2.9 (MIT). They differ from place to place; these are the common ones.',
  },
};

const STEPS: Record<Step, string> = {
  爸爸: 'Father',
  妈妈: 'Mother',
  哥哥: 'Older brother',
  弟弟: 'Younger brother',
  姐姐: 'Older sister',
  妹妹: 'Younger sister',
  老公: 'Husband',
  老婆: 'Wife',
  儿子: 'Son',
  女儿: 'Daughter',
};

/** Ways to a relative also name siblings without their age, and say for whom alone they hold. */
function relativeIn(name: string): string {
  // Splits off the mark for whom a way holds: (男性)老婆 gives 男 and 老婆, and ends as "(for a man)
  // wife".
  const [, sex, relative = ''] = /^(?:\((.)性\))?(.+)$/.exec(name) ?? [];
  const others: Record<string, string> = { 兄弟: 'brother', 姐妹: 'sister', 自己: 'self' };
  // A name in neither table stays in Chinese. The cast doesn't promise that it is a step, hence
  // the optional call.
  const word = others[relative] ?? STEPS[relative as Step]?.toLowerCase() ?? relative;
  return sex ? `(for a ${sex === '男' ? 'man' : 'woman'}) ${word}` : word;
}
