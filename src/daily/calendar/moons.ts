/** The moon of a lunar day. */
export interface Moon {
  name: string;
  /** What one sees of it, for those who don't know the names. */
  seen: string;
}

/** Old names of the moon, each with the first lunar day on which it is called so. */
// biome-ignore format: a moon a line
const MOONS: readonly [from: number, name: string, seen: string][] = [
  [1, '朔月', 'can’t be seen'],
  [2, '既朔月', 'can hardly be seen'],
  [3, '蛾眉新月', 'thin crescent at dusk'],
  [5, '蛾眉月', 'crescent at dusk'],
  [6, '夕月', 'sets before midnight'],
  [7, '上弦月', 'half, highest at dusk'],
  [9, '九夜月', 'a little more than half'],
  [10, '宵月', 'more than half, sets late at night'],
  [13, '渐盈凸月', 'almost full'],
  [14, '小望月', 'all but full'],
  [15, '望月', 'full'],
  [16, '既望月', 'about full'],
  [17, '立待月', 'rises soon after dark'],
  [18, '居待月', 'rises in the evening'],
  [19, '寝待月', 'rises at bedtime'],
  [20, '更待月', 'rises late in the evening'],
  [21, '渐亏凸月', 'more than half left'],
  [22, '下弦月', 'half, rises at midnight'],
  [24, '有明月', 'still up at daybreak'],
  [26, '蛾眉残月', 'thin crescent at dawn'],
  [28, '残月', 'last sliver before dawn'],
  [29, '晓月', 'can hardly be seen'],
  [30, '晦月', 'can’t be seen'],
];

export function moonOf(lunarDay: number): Moon {
  const [, name = '', seen = ''] = MOONS.findLast(([from]) => from <= lunarDay) ?? [];
  return { name, seen };
}
