/** What people call festivals besides, and what they think of then. */
const OTHER_NAMES: Readonly<Record<string, string>> = {
  小年: '小年夜, 扫尘, 扫房, 送灶, 祭灶, 灶神, 灶王爷, 灶王爷上天',
  中元节: '鬼月, 鬼门开, 普渡, ghost month, hungry ghost',
  春节: 'Chinese New Year, Lunar New Year, 拜年, 回娘家, 红包, red envelope, red packet, fireworks, lion dance, 压岁钱, 春运, 春联, chunjie',
  元旦: 'New Year',
  元宵节: 'yuanxiao',
  端午节: '五月五, duanwu, dumpling festival, rice dumpling, zongzi',
  重阳节: 'chongyang',
  冬至: 'dongzhi, dumpling, longest night, shortest day',
  除夕: 'chuxi',
  清明: '扫墓, 上坟, Tomb-Sweeping Day, sweep, ancestor',
  立春: '入春, 开春, 春天, first day of spring',
  立夏: '入夏, 夏天, first day of summer',
  立秋: '入秋, 秋天, first day of autumn',
  立冬: '入冬, 冬天, first day of winter',
  七夕节: '七月七, 七夕情人节, Chinese Valentine’s Day',
  中秋节: 'Moon Festival, mooncake, zhongqiu',
  劳动节: 'May Day, Labor Day',
  圣诞节: 'Christmas',
  // Its eve.
  万圣节: 'Halloween',
};

/**
 * The key must be the festival's exact name as written above; any name without an entry gives an
 * empty list, so callers needn't check. Entries are cut at a comma with a space after it: 中秋节
 * gives three names, and "lion dance" stays whole. A comma without the space would leave two names
 * stuck together.
 */
export const otherNamesOf = (festival: string): readonly string[] =>
  OTHER_NAMES[festival]?.split(', ') ?? [];
