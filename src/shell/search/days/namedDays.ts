import { addDays, type DateText, parseDate, ymd } from '@/base/dates';
import { nextOccurrence } from '@/daily/calendar/festivals/festivals';
import { nextLunarDay, nextMonthDay } from '@/daily/events/sentence/nextDay';
import { normalize } from '../words/normalize';
import { withoutQuestion } from '../words/questions';

type Rows = readonly (readonly [names: string, ...day: number[]])[];

/** Days that people speak of and that have no page among the festivals. */
const DAYS: Rows = [
  ['警察节', 1, 10],
  ['228、二二八、和平纪念日', 2, 28],
  ['女生节', 3, 7],
  ['白色情人节、White Day、Pi Day', 3, 14],
  ['315、三一五、消费者权益日', 3, 15],
  ['St Patrick’s Day', 3, 17],
  ['愚人节、April Fools’ Day、April Fools', 4, 1],
  ['地球日、世界地球日、Earth Day', 4, 22],
  ['读书日、世界读书日', 4, 23],
  ['护士节、国际护士节、Nurses’ Day', 5, 12],
  ['520、五二零', 5, 20],
  ['高考、Gaokao', 6, 7],
  ['618、六一八', 6, 18],
  ['香港回归、香港回归纪念日、回归纪念日', 7, 1],
  ['美国独立日、美国国庆、Independence Day、Fourth of July', 7, 4],
  ['新加坡国庆、新加坡国庆日、Singapore National Day', 8, 9],
  ['医师节、中国医师节', 8, 19],
  ['抗战胜利纪念日', 9, 3],
  ['918、九一八', 9, 18],
  ['孔子诞辰、孔子诞、孔圣诞、孔子生日、Confucius’ birthday', 9, 28],
  ['烈士纪念日', 9, 30],
  ['双十节、双十、双十国庆', 10, 10],
  ['程序员节', 10, 24],
  ['光复节、台湾光复节', 10, 25],
  ['万圣夜、万圣节前夜、Halloween', 10, 31],
  ['记者节', 11, 8],
  ['双十一、双11、光棍节、Singles’ Day', 11, 11],
  ['宪法日、国家宪法日', 12, 4],
  ['双十二、双12', 12, 12],
  ['公祭日、国家公祭日', 12, 13],
  ['澳门回归、澳门回归纪念日', 12, 20],
  ['节礼日、Boxing Day', 12, 26],
  ['跨年、跨年夜、元旦跨年、元旦前夜、New Year’s Eve、NYE', 12, 31],
];

/** The same of the lunar calendar. */
const LUNAR_DAYS: Rows = [
  ['开年、开年饭、车公诞、车公生日、车公、回娘家', 1, 2],
  ['赤口', 1, 3],
  ['接神、接灶神', 1, 4],
  ['破五、迎财神、接财神、God of Wealth Day、Welcome the God of Wealth', 1, 5],
  ['人日、人胜节、众人生日', 1, 7],
  ['天穿日', 1, 20],
  ['填仓节', 1, 25],
  ['出正月', 2, 1],
  ['头牙、头祃', 2, 2],
  ['天贶节、晒衣节、六月六', 6, 6],
  [
    '鬼门开、开鬼门、鬼门关开、鬼月开始、Ghost Gate opens、Ghost Month Start、Ghost Month Starts、Hungry Ghost Month Start',
    7,
    1,
  ],
  // Its last day, in short months too.
  ['鬼门关、关鬼门、鬼门关闭、Ghost Gate closes', 7, 30],
  ['黄大仙诞、黄大仙生日、黄大仙、Wong Tai Sin’s birthday', 8, 23],
  ['尾牙、尾祃、尾牙宴', 12, 16],
  ['送神、谢灶、南方小年', 12, 24],
];

/** Days from Easter Sunday. */
const EASTER_DAYS: Rows = [
  ['耶稣受难日、受难日、受难节、Good Friday', -2],
  ['复活节、Easter、Easter Sunday', 0],
  ['复活节周一、Easter Monday', 1],
];

const BLACK_FRIDAY: Rows = [['黑五、黑色周五、黑色星期五、Black Friday', 1]];

/** How the next of such days is found from what stands beside its names. */
const KINDS: readonly (readonly [Rows, (today: DateText, ...day: number[]) => DateText | null])[] =
  [
    [DAYS, (today, month = 0, day = 0) => nextMonthDay(month, day, today)],
    [LUNAR_DAYS, (today, month = 0, day = 0) => nextLunarDay({ month, day, leap: false }, today)],
    [EASTER_DAYS, (today, days = 0) => nextFromEaster(days, today)],
    [
      BLACK_FRIDAY,
      (today, days = 0) => addDays(nextOccurrence('感恩节', addDays(today, -days)) ?? today, days),
    ],
  ];

/** As it stands in a question, and without the little words that a question loses: "god wealth day". */
const keysOf = (name: string): string[] => {
  const key = normalize(name);
  return /^[a-z]/.test(key) ? [...new Set([key, withoutQuestion(key)])] : [key];
};

const BY_NAME = new Map(
  KINDS.flatMap(([rows, next]) =>
    rows.flatMap(([names, ...day]) =>
      names
        .split('、')
        .flatMap((name) =>
          keysOf(name).map(
            (key) => [key, { name, next: (today: DateText) => next(today, ...day) }] as const,
          ),
        ),
    ),
  ),
);

export const dayNames: readonly string[] = [...BY_NAME.keys()];

/** The next day of a normalised name, with the name as it is written: 双十一. */
export function namedDay(name: string, today: DateText): { name: string; date: DateText } | null {
  const named = BY_NAME.get(name);
  const date = named?.next(today);
  return named && date ? { name: named.name, date } : null;
}

function nextFromEaster(days: number, today: DateText): DateText | null {
  const { year } = parseDate(today);
  const dates = [year, year + 1].map((each) => addDays(easterOf(each), days));
  return dates.find((date) => date >= today) ?? null;
}

/** The Sunday after the first full moon of spring, by the rule of the Gregorian calendar. */
function easterOf(year: number): DateText {
  const century = Math.floor(year / 100);
  const golden = year % 19;
  const leftOut = century - Math.floor(century / 4) - Math.floor((8 * century + 13) / 25);
  const epact = (leftOut + 19 * golden + 15) % 30;
  const moon = epact - (epact > 28 || (epact === 28 && golden > 10) ? 1 : 0);
  const sunday = (year + Math.floor(year / 4) + moon + 2 - century + Math.floor(century / 4)) % 7;
  return addDays(ymd(year, 3, 28), moon - sunday);
}
