import { nearWays } from './nearTitles';
import { STEPS, type Step } from './steps';

/** Where the age of a brother or sister isn't told, the elder stands for both. */
const OF_ANY_AGE = new Map<string, Step>([
  ['兄弟', '哥哥'],
  ['姐妹', '姐姐'],
]);

/** The steps to a relative who is named by another: 外公的哥哥 is 妈妈的爸爸的哥哥. None where somebody is unknown. */
export function wayTo(relative: string): readonly Step[] {
  const steps = relative.split('的').flatMap(stepsTo);
  return steps.every((step) => step !== undefined) ? steps : [];
}

function stepsTo(title: string): (Step | undefined)[] {
  const [way = title] = isStep(title) ? [title] : (nearWays(title, 'none') ?? []);
  return way
    .split('的')
    .map((name) => name.replace(/^\(.性\)/, ''))
    .map((name) => (isStep(name) ? name : OF_ANY_AGE.get(name)));
}

const isStep = (name: string): name is Step => STEPS.some((step) => step === name);
