import { anyName } from '@/base/anyName';
import { ASPECTS, type Aspect } from './aspects';
import { BODIES } from './bodies';
import { SIGNS } from './zodiac';

/** What a text names of a chart, in its order. */
interface NamedSky {
  /** The bodies, the ascendant and the midheaven. */
  points: Point[];
  aspect: Aspect | undefined;
  /** From 1 to 12. */
  house: number | undefined;
  isRetrograde: boolean;
  /** What else the text says. */
  rest: string;
}

export type Point = (typeof BODIES)[number] | 'ascendant' | 'midheaven';

const POINTS = new Map<string, Point>([
  ...BODIES.flatMap((body) =>
    [body.zh, body.id.toLowerCase()].map((name) => [name, body] as const),
  ),
  ...['上升点', '上升', 'ascendant', 'rising', 'asc'].map((name) => [name, 'ascendant'] as const),
  ...['天顶', '中天', 'midheaven', 'mc'].map((name) => [name, 'midheaven'] as const),
]);

/** Their full names, and the short Chinese ones, which are said only between two bodies: 太阳刑月亮. */
const ASPECT_NAMES: Readonly<Record<Aspect['id'], readonly [full: string, short: string]>> = {
  conjunction: ['合相|会合|conjunct(?:ion)?s?', '合'],
  sextile: ['六分相?|sextiles?', '六合'],
  square: ['四分相?|刑相|squared?s?', '刑'],
  trine: ['三分相?|拱相|trines?', '拱'],
  opposition: ['对分相?|对冲|冲相|oppos(?:ition|ite|es?)', '冲'],
};

const ORDINALS =
  'first second third fourth fifth sixth seventh eighth ninth tenth eleventh twelfth'.split(' ');
const FIGURES = '一 二 三 四 五 六 七 八 九 十 十一 十二'.split(' ');

const POINT = new RegExp(`(?<![a-z])(?:${[...POINTS.keys()].join('|')})(?![a-z])`, 'g');
/** By themselves, 九宫 and 十二宫 are all of them. */
const HOUSE = new RegExp(
  `(?!^(?:九|十二)宫)第?(${anyName(FIGURES)}|1[0-2]|[1-9])宫|(?<![a-z])(?:(1[0-2]|[1-9])(?:st|nd|rd|th)? house|house (1[0-2]|[1-9])|(${anyName(ORDINALS)}) house)(?![a-z])`,
);
const RETROGRADE = /逆行|(?<![a-z])(?:in )?(?:retrogrades?|rx)(?![a-z])/g;

/** 日天蝎月双鱼升处女, but not 5月金牛座. */
const SHORT = new RegExp(`(?<![\\d一二三四五六七八九十上生])([日月升])(?=${SIGNS.join('|')})`, 'g');
const IN_FULL: Readonly<Record<string, string>> = { 日: '太阳', 月: '月亮', 升: '上升' };

/** Takes a text in small letters and Simplified characters, with blanks between words and figures. */
export function skyNamed(typed: string): NamedSky {
  // 水逆 is 水星逆行.
  const text = typed
    .replace(/([水金火木土])逆行?/g, '$1星逆行')
    .replace(SHORT, (short) => IN_FULL[short] ?? short);
  const points: Point[] = [];
  let house: number | undefined;
  let rest = text
    .replace(HOUSE, (_, chinese, before, after, ordinal) => {
      const named = FIGURES.indexOf(chinese) + 1 || ORDINALS.indexOf(ordinal) + 1;
      house = named || Number(chinese ?? before ?? after);
      return ' ';
    })
    .replace(POINT, (name) => {
      points.push(POINTS.get(name) as Point);
      return ' ';
    });
  const aspect = ASPECTS.find(({ id }) => {
    const [full, short] = ASPECT_NAMES[id];
    const name = new RegExp(
      `(?<![a-z])(?:${full}${points.length === 2 ? `|${short}` : ''})(?![a-z])`,
    );
    const isNamed = name.test(rest);
    rest = rest.replace(name, ' ');
    return isNamed;
  });
  const isRetrograde = rest.search(RETROGRADE) >= 0;
  return { points, aspect, house, isRetrograde, rest: rest.replace(RETROGRADE, ' ') };
}
