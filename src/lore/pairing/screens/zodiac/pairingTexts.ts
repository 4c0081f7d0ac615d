import { nameIn } from '@/daily/calendar/englishNames';

export const TEXTS = {
  zh: {
    tab: '配对',
    animals: '生肖配对',
    signs: '星座配对',
    first: '我',
    second: '对方',
    tones: { 和: '传统上算和顺', 平: '传统上算平常', 需磨合: '传统上说需要磨合' },
    wuxing: '五行',
    animalPair: (first: string, second: string) => `属${first} × 属${second}`,
    signPair: (first: string, second: string) => `${first}座 × ${second}座`,
    relation: (kind: string) => kind,
    named: (animals: readonly string[]) => animals.map((animal) => `属${animal}`).join('、'),
    labelled: (label: string, text: string) => `${label}：${text}`,
    aspectText: (name: string, angle: number) => `相位：${name}（${angle}°）`,
    table: (animal: string) => `属${animal}的对照表`,
    nobody: '无',
    aspect: '相位',
    elements: '元素',
    modes: '模式',
    animalNote: (note: string) => note,
    signNote: (note: string) => note,
  },
  en: {
    tab: 'Pairing',
    animals: 'Animal signs',
    signs: 'Star signs',
    first: 'Me',
    second: 'The other',
    tones: {
      和: 'Traditionally harmonious',
      平: 'Traditionally neutral',
      需磨合: 'Traditionally needs effort',
    },
    wuxing: 'Five elements',
    animalPair: (first: string, second: string) =>
      `${nameIn('en', first)} × ${nameIn('en', second)}`,
    signPair: (first: string, second: string) => `${nameIn('en', first)} × ${nameIn('en', second)}`,
    relation: (kind: string) => `${RELATIONS[kind] ?? ''} ${kind}`.trim(),
    named: (animals: readonly string[]) => animals.map((animal) => nameIn('en', animal)).join(', '),
    labelled: (label: string, text: string) => `${label}: ${text}`,
    aspectText: (name: string, angle: number) => `Aspect: ${name} (${angle}°)`,
    table: (animal: string) => `The ${nameIn('en', animal)} and the others`,
    nobody: 'none',
    aspect: 'Aspect',
    elements: 'Elements',
    modes: 'Modes',
    animalNote: () =>
      'Folk tradition looks only at the year of birth, and millions share it. How two people get on depends on their tempers, and on whether they talk things over.',
    signNote: () =>
      'This compares only the Sun signs, by the aspects of Western astrology. How it really goes is up to the two of you: take it as something to chat about.',
  },
};

const RELATIONS: Record<string, string> = {
  六合: 'Pair',
  三合: 'Triad',
  相冲: 'Clash',
  相刑: 'Punishment',
  相害: 'Harm',
  相破: 'Break',
};
