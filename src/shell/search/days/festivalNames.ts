/** What people call festivals besides, and what they think of then. */
const OTHER_NAMES: Readonly<Record<string, string>> = {
  小年: '小年夜, kitchen god, 扫尘, 扫房, 送灶, 祭灶, 灶神, 灶王爷, 灶王爷上天',
  中元节: '鬼月, 普渡, 好兄弟, ghost month, hungry ghost',
  春节: '过完年, Chinese New Year, China New Year, Lunar New Year, CNY, LNY, 拜年, 红包, 利是, red envelope, red packet, fireworks, lion dance, 压岁钱, 春运, 春联, 农历年, 旧历年',
  元旦: 'New Year',
  元宵节:
    '闹元宵, last day of Chinese New Year, end of Chinese New Year, tang yuan, tangyuan, chap goh mei, chap goh meh',
  端午节: '五月五, 粽子节, Dragon Boat, dragonboat, dumpling festival, rice dumpling, zongzi',
  重阳节: 'chung yeung',
  大寒: '最冷, coldest day',
  夏至: '白天最长, longest day',
  大暑: '最热, hottest day',
  冬至: '做冬, 拜祖先, 过冬, 白天最短, dumpling, longest night, shortest day',
  除夕: '团年饭, 年夜饭, 团圆饭, 守岁, 围炉, reunion dinner, CNY eve, Chinese New Year’s Eve, Lunar New Year’s Eve, lunar NYE, Chinese NYE, Chinese New Year Eve, Lunar New Year Eve, New Year’s Eve dinner',
  清明: '扫墓, 上坟, 拜山, 挂山, 培墓, 挂青, 挂清, 挂纸, 压纸, Tomb-Sweeping Day, sweep, ancestor, ching ming, cheng beng',
  惊蛰: '打小人, 祭白虎',
  立春: '冬天结束, end of winter, 入春, 开春, 春天, first day of spring',
  立夏: '入夏, 夏天, first day of summer',
  立秋: '夏天结束, end of summer, 入秋, 秋天, first day of autumn',
  立冬: '入冬, 冬天, first day of winter',
  七夕节: '七月七, Double Seventh, 七夕情人节, Chinese Valentine’s Day',
  中秋节: 'Mid-Autumn, Moon Festival, mooncake, moon cake',
  劳动节: 'May Day, Labor Day',
  国庆节: 'golden week',
  圣诞节: 'Christmas, xmas',
  平安夜: 'xmas eve',
  // Its eve.
  万圣节: 'Halloween',
};

/**
 * Gives the other names of a festival, looked up by its exact Chinese key, so 重阳 without 节 finds
 * nothing. A festival without a row gives an empty list, never undefined, and callers can loop
 * over it unchecked. The row is cut at a comma with one blank after it: 大寒 gives 最冷 and "coldest
 * day", whose inner blank survives. A comma without its blank would leave two names joined as one.
 * Case and curly apostrophes come out as written in the table.
 */
export const otherNamesOf = (festival: string): readonly string[] =>
  OTHER_NAMES[festival]?.split(', ') ?? [];
