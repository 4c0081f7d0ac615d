import {
  type Branch,
  GAN,
  GAN_WUXING,
  hourPillarsFor,
  isStemBranch,
  type Stem,
  type StemBranch,
  ZHI,
} from '@/daily/calendar/ganZhi';

/** Stems and branches as old prints have them: 巳, 已 and 己 stand for one another. */

export function stemAt(letter: string | undefined): Stem | undefined {
  const read = letter && '巳已'.includes(letter) ? '己' : letter;
  return GAN.find((stem) => stem === read);
}

export function branchAt(letter: string | undefined): Branch | undefined {
  const read = letter && '己已'.includes(letter) ? '巳' : letter;
  return ZHI.find((branch) => branch === read);
}

/** The pair that two characters stand for; none where the calendar has no such pair. */
export function pillarAt(
  one: string | undefined,
  other: string | undefined,
): StemBranch | undefined {
  const pair = `${stemAt(one)}${branchAt(other)}`;
  return isStemBranch(pair) ? pair : undefined;
}

export function hourPillarOf(dayStem: Stem, branch: Branch): StemBranch {
  return hourPillarsFor(dayStem)[ZHI.indexOf(branch)] as StemBranch;
}

/** Two different stems of one element, as in a heading over both: 甲乙. */
export function kindredStems(text: string): [Stem, Stem] | undefined {
  const [one, other] = [...text].map(stemAt);
  if (text.length !== 2 || !one || !other || one === other) return undefined;
  return GAN_WUXING[one] === GAN_WUXING[other] ? [one, other] : undefined;
}
