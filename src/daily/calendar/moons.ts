/** The moon of a lunar day. */
export interface Moon {
  name: string;
  /** What one sees of it. */
  seen: { zh: string; en: string };
}

/** Old names of the moon, each with the first lunar day on which it is called so. */
// biome-ignore format: a moon a line
const MOONS: readonly [from: number, name: string, zh: string, en: string][] = [
  [1, '朔月', '看不见', 'can’t be seen'],
  [2, '既朔月', '几乎看不见', 'can hardly be seen'],
  [3, '蛾眉新月', '傍晚西边的细月牙', 'thin crescent at dusk'],
  [5, '蛾眉月', '傍晚西边的月牙', 'crescent at dusk'],
  [6, '夕月', '天一黑就在，夜半前落下', 'sets before midnight'],
  [7, '上弦月', '半个月亮，傍晚最高', 'half, highest at dusk'],
  [9, '九夜月', '半个多一点', 'a little more than half'],
  [10, '宵月', '大半个，后半夜落下', 'more than half, sets late at night'],
  [13, '渐盈凸月', '快圆了', 'almost full'],
  [14, '小望月', '差一点就圆', 'all but full'],
  [15, '望月', '满月', 'full'],
  [16, '既望月', '满月前后', 'about full'],
  [17, '立待月', '天黑后站着等一会儿就升起', 'rises soon after dark'],
  [18, '居待月', '天黑后坐着等它升起', 'rises in the evening'],
  [19, '寝待月', '躺下了才升起', 'rises at bedtime'],
  [20, '更待月', '夜深才升起', 'rises late in the evening'],
  [21, '渐亏凸月', '还剩大半个', 'more than half left'],
  [22, '下弦月', '半个月亮，半夜升起', 'half, rises at midnight'],
  [24, '有明月', '天亮时还在天上', 'still up at daybreak'],
  [26, '蛾眉残月', '黎明东边的细月牙', 'thin crescent at dawn'],
  [28, '残月', '天亮前的一丝月牙', 'last sliver before dawn'],
  [29, '晓月', '拂晓才露面，几乎看不见', 'can hardly be seen'],
  [30, '晦月', '看不见', 'can’t be seen'],
];

export function moonOf(lunarDay: number): Moon {
  const [, name = '', zh = '', en = ''] = MOONS.findLast(([from]) => from <= lunarDay) ?? [];
  return { name, seen: { zh, en } };
}
