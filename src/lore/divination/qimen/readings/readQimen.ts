import { withSign } from '@/base/language/withSign';
import { answerTo } from '@/lore/divination/answers';
import { MATTERS, type Matter, mayWait } from '@/lore/divination/matters';
import type { CastReading, Tone } from '@/lore/divination/reading';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { QimenChart } from '../castQimen';
import { type OuterPalace, PALACES } from '../palaces';
import { type QimenPalace, visibleStem } from '../plate';
import { LOOKS, type Look } from './looks';
import { type PalacePoint, palacePoints } from './palacePoints';

/** What a plate says to a question; its points are those that hold for the whole plate. */
export interface QimenReading extends CastReading {
  matter: Matter;
  tone: Tone;
  /** The palaces that the matter looks at, the most important first. */
  focus: readonly FocusPalace[];
  /** One for each role, in the order in which the matter looks at them. */
  evaluations: readonly PalaceEvaluation[];
}

export interface FocusPalace {
  palace: OuterPalace;
  /** The roles that were looked for and found here. */
  roles: readonly FocusRole[];
  points: readonly ReadingParagraph[];
}

export interface FocusRole {
  role: string;
  /** The star, door, god or stem that has it in this hour. */
  player: string;
  /** What it stands for. */
  thing: string;
  /** What that means for the user. */
  tone: Tone;
  /** It is the other side, which does badly where that is good for the user. */
  isOpponent: boolean;
}

/** How a role stands in its palace. What helps an opponent is good here, too. */
export interface PalaceEvaluation {
  role: string;
  palace: OuterPalace;
  /** What is looked for, and what it stands for: 日干辛：你自己. */
  why: string;
  /** The sum of its factors. */
  score: number;
  level: Tone;
  factors: readonly { score: number; basis: string; plain: string }[];
}

/** What a look finds. */
interface Finding extends PalaceEvaluation {
  look: Look;
  player: string;
  points: readonly PalacePoint[];
  /** The score as the user sees it. */
  worth: number;
}

export const TONE_WORDS: Readonly<Record<Tone, string>> = {
  good: '助力较多',
  mixed: '有助有阻',
  hard: '阻力较多',
};

/** The same of the other side, which somebody who asks about a lawsuit has. */
export const OPPONENT_WORDS: Readonly<Record<Tone, string>> = {
  good: '对方受阻',
  mixed: '对方有助有阻',
  hard: '对方得力',
};

/**
 * The words for plates on which all stars or all doors are at home, or all opposite it. Stars stand for the
 * circumstances, doors for what the user does.
 */
const WHOLE_PLATE = {
  伏吟: {
    星伏吟: '九星都留在原位（伏吟），外面的形势一时不动。',
    门伏吟: '八门都留在原位（伏吟），手上的事推得慢。',
    星伏吟门伏吟: '九星和八门都留在原位（伏吟），里里外外都推得慢。',
  },
  反吟: {
    星反吟: '九星都转到了对面（反吟），外面的形势说变就变，多留余地。',
    门反吟: '八门都转到了对面（反吟），手上的事容易来回，多留余地。',
    星反吟门反吟: '九星和八门都转到了对面（反吟），事情容易来回，多留余地。',
  },
};

export function readQimen(chart: QimenChart, matter: Matter): QimenReading {
  const findings = looksAt(chart, matter).map((look) => findingOf(chart, look, matter));
  const points = Object.entries(WHOLE_PLATE).flatMap(([pattern, texts]) => {
    const names = chart.geju.filter((name) => name.endsWith(pattern));
    const text = texts[names.join('') as keyof typeof texts];
    const rule = pattern === '伏吟' && mayWait(matter) ? '旧说宜守不宜急。' : '';
    return text ? [{ text: text + rule, basis: `全盘${names.join('、')}` }] : [];
  });
  const worth = findings.reduce((sum, finding) => sum + finding.worth, 0) / findings.length;
  // Either pattern of the whole plate hinders.
  const tone = toneOf(Math.round(worth - points.length));
  const entries = findings.map(
    ({ look, role, palace, score }) =>
      `${role}（${PALACES[palace].label}宫，${withSign(score)}${look.against ? '，反计' : ''}）`,
  );
  const bases = points.map(({ basis }) => `；${basis}`).join('');
  return {
    matter,
    tone,
    plainSummary: extremesOf(findings) + answerTo(matter, tone).advice,
    summary: `${MATTERS[matter].zh}：看${entries.join('、')}${bases}；整体${TONE_WORDS[tone]}。`,
    focus: focusOf(findings),
    evaluations: findings.map(({ look, player, points, worth, ...evaluation }) => evaluation),
    points,
  };
}

/** What the matter looks at. Where the gods have their classic names, 朱雀 stands for 玄武. */
function looksAt({ palaces }: QimenChart, matter: Matter): readonly Look[] {
  const isClassic = Object.values(palaces).some(({ god }) => god === '朱雀');
  return LOOKS[matter].map((look) =>
    isClassic && look.role === '玄武' ? { ...look, role: '朱雀' } : look,
  );
}

function findingOf(chart: QimenChart, look: Look, matter: Matter): Finding {
  const { role, thing, against } = look;
  const player = playerOf(chart, role);
  const here = palaceOf(chart, player);
  const points = palacePoints(chart, here, matter);
  const factors = points
    .filter((point) => isNewsTo(role, point))
    .map(({ text, basis, of, own = 0, placed = 0 }) => ({
      score: placed + (of === role ? 0 : own),
      basis,
      plain: text,
    }));
  const score = factors.reduce((sum, factor) => sum + factor.score, 0);
  return {
    role,
    palace: here.palace,
    why: `${roleName(role, player)}：${thing}`,
    score,
    level: toneOf(score),
    factors,
    ...{ look, player, points, worth: against ? 0 - score : score },
  };
}

/** A role is told nothing by what it is itself, only by where that stands. */
const isNewsTo = (role: string, { of, placed }: PalacePoint) => placed !== undefined || of !== role;

function palaceOf(chart: QimenChart, sought: string): QimenPalace {
  const found = Object.values(chart.palaces).find(({ god, star, door, tianPan, ma }) =>
    [god, star, door, ...tianPan, ma && '马星'].includes(sought),
  );
  if (!found) throw new RangeError(`${sought} is not on the plate`);
  return found;
}

/** The thing that has a role in this hour. Most roles are things of the plate themselves. */
function playerOf({ siZhu, zhiShi }: QimenChart, role: Look['role']): string {
  if (role === '日干') return visibleStem(siZhu.day);
  if (role === '时干') return visibleStem(siZhu.hour);
  return role === '值使' ? zhiShi.door : role;
}

/** 日干辛; most roles have the name of what has them. */
export const roleName = (role: string, player: string) => (player === role ? role : role + player);

/** The findings by their palaces, in which no point comes twice. */
function focusOf(findings: readonly Finding[]): FocusPalace[] {
  const palaces = new Set(findings.map(({ palace }) => palace));
  return [...palaces].map((palace) => {
    const here = findings.filter((finding) => finding.palace === palace);
    return {
      palace,
      roles: here.map(({ role, player, look: { thing, against = false }, worth }) => ({
        role,
        player,
        thing,
        tone: toneOf(worth),
        isOpponent: against,
      })),
      points:
        here[0]?.points.filter((point) => here.some(({ role }) => isNewsTo(role, point))) ?? [],
    };
  });
}

/** Names what stands best and what stands worst, unless nothing stands well or badly. */
function extremesOf(findings: readonly Finding[]): string {
  const byWorth = [...findings].sort((a, b) => b.worth - a.worth);
  const [best, worst] = [byWorth[0], byWorth.at(-1)];
  const clauses = [
    best && best.worth > 0 && said(best, 'well'),
    worst && worst.worth < 0 && said(worst, 'badly'),
  ].filter(Boolean);
  return clauses.length > 0 ? `${clauses.join('；')}。` : '';
}

const said = ({ look, palace }: Finding, how: 'well' | 'badly') =>
  look[how].replace('{dir}', PALACES[palace].direction);

function toneOf(score: number): Tone {
  if (score >= 2) return 'good';
  return score <= -2 ? 'hard' : 'mixed';
}
