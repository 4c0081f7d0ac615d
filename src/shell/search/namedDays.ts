/*
 * Finds the next date of a day that people call by name, or null for a name it doesn't know.
 * namedDay looks through the fixed, the lunar and the Easter table in turn, and the first row with
 * the name decides how the date is worked out. A name has to equal a whole entry between two 、, so
 * april fools is found and April Fools is not.
 */
import { addDays, type DateText, parseDate, ymd } from '@/base/dates';
import { nextLunarDay, nextMonthDay } from '@/daily/events/sentence/nextDay';

/** Days that people speak of and that have no page among the festivals. */
const DAYS: readonly (readonly [month: number, day: number, names: string])[] = [
  [1, 10, '警察节'],
  [2, 28, '228、二二八、和平纪念日'],
  [3, 7, '女生节'],
  [3, 14, '白色情人节、white day、pi day'],
  [3, 15, '315、三一五、消费者权益日'],
  [3, 17, 'st patricks day'],
  [4, 1, '愚人节、april fools day、april fools'],
  [4, 22, '地球日、世界地球日、earth day'],
  [4, 23, '读书日、世界读书日'],
  [5, 12, '护士节、国际护士节、nurses day'],
  [5, 20, '520、五二零'],
  [6, 7, '高考、gaokao'],
  [6, 18, '618、六一八'],
  [7, 1, '香港回归、香港回归纪念日、回归纪念日'],
  [7, 4, '独立日、美国独立日、独立纪念日、independence day、fourth of july'],
  [8, 9, '新加坡国庆、新加坡国庆日、singapore national day'],
  [8, 19, '医师节、中国医师节'],
  [9, 3, '抗战胜利纪念日、军人节'],
  [9, 18, '918、九一八'],
  [9, 30, '烈士纪念日'],
  [10, 10, '双十节、双十、双十国庆'],
  [10, 24, '程序员节'],
  [10, 25, '光复节、台湾光复节'],
  [10, 31, '万圣夜、万圣节前夜、halloween'],
  [11, 8, '记者节'],
  [11, 11, '双十一、双11、光棍节、singles day'],
  [12, 4, '宪法日、国家宪法日'],
  [12, 12, '双十二、双12'],
  [12, 13, '公祭日、国家公祭日'],
  [12, 20, '澳门回归、澳门回归纪念日'],
  [12, 26, 'boxing day、节礼日'],
  [12, 31, '跨年、跨年夜、元旦前夜、new years eve'],
];

/** The same of the lunar calendar. */
const LUNAR_DAYS: typeof DAYS = [
  [1, 2, '开年、开年饭、车公诞、回娘家'],
  [1, 3, '赤口'],
  [1, 4, '接神、接灶神'],
  [1, 5, '破五、迎财神、接财神'],
  [1, 7, '人日、人胜节、众人生日、renri'],
  [1, 20, '天穿日'],
  [1, 25, '填仓节'],
  [2, 2, '头牙、头祃'],
  [6, 6, '天贶节、晒衣节、六月六'],
  [12, 16, '尾牙、尾祃'],
  [12, 24, '送神、谢灶、南方小年'],
];

/** Days from Easter Sunday. */
const EASTER_DAYS: readonly (readonly [days: number, names: string])[] = [
  [-2, '耶稣受难日、受难日、受难节、good friday'],
  [0, '复活节、easter、easter sunday'],
  [1, '复活节周一、easter monday'],
];

/** The next day of this name: 双十一. */
export function namedDay(name: string, today: DateText): DateText | null {
  // The names stand last in rows of two and of three parts alike, hence at(-1).
  const isNamed = (row: readonly (number | string)[]) =>
    String(row.at(-1)).split('、').includes(name);
  const [month, day] = DAYS.find(isNamed) ?? [];
  if (month && day) return nextMonthDay(month, day, today);
  const [lunarMonth, lunarDay] = LUNAR_DAYS.find(isNamed) ?? [];
  if (lunarMonth && lunarDay)
    return nextLunarDay({ month: lunarMonth, day: lunarDay, leap: false }, today);
  const [fromEaster] = EASTER_DAYS.find(isNamed) ?? [];
  // 0 is Easter Sunday itself, so only undefined may mean that no row was found.
  return fromEaster === undefined ? null : nextFromEaster(fromEaster, today);
}

function nextFromEaster(days: number, today: DateText): DateText | null {
  const { year } = parseDate(today);
  // This year's may be over: on 1 May 2026 Easter, 5 April, is past, and that of 2027 is taken.
  const dates = [year, year + 1].map((each) => addDays(easterOf(each), days));
  return dates.find((date) => date >= today) ?? null;
}

/** The Sunday after the first full moon of spring, by the rule of the Gregorian calendar. */
function easterOf(year: number): DateText {
  // For 2026 golden is 12, leftOut 9, epact and moon 12: the full moon falls 12 days after 21
  // March, on 2 April. sunday is 4, a Thursday, and 28 March plus 8 days gives 5 April.
  const century = Math.floor(year / 100);
  const golden = year % 19;
  const leftOut = century - Math.floor(century / 4) - Math.floor((8 * century + 13) / 25);
  const epact = (leftOut + 19 * golden + 15) % 30;
  const moon = epact - (epact > 28 || (epact === 28 && golden > 10) ? 1 : 0);
  const sunday = (year + Math.floor(year / 4) + moon + 2 - century + Math.floor(century / 4)) % 7;
  return addDays(ymd(year, 3, 28), moon - sunday);
}
