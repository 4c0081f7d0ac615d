/** The matters that the user can ask about, in the order of the screen; records show the short names. */
export const MATTERS = {
  general: { zh: '综合', en: 'General', short: '综合' },
  wealth: { zh: '求财', en: 'Money', short: '求财' },
  career: { zh: '工作事业', en: 'Career', short: '事业' },
  love: { zh: '感情婚姻', en: 'Love', short: '感情' },
  health: { zh: '健康', en: 'Health', short: '健康' },
  exam: { zh: '考试学业', en: 'Exams', short: '考试' },
  travel: { zh: '出行', en: 'Travel', short: '出行' },
  lost: { zh: '失物寻人', en: 'Lost items', short: '失物' },
  lawsuit: { zh: '官非诉讼', en: 'Legal', short: '官非' },
} as const;

export type Matter = keyof typeof MATTERS;

export const MATTER_KEYS = Object.keys(MATTERS) as Matter[];

/** Whether a reading may advise to wait. It never does so to users who are ill or miss somebody. */
export function mayWait(matter: Matter): boolean {
  return matter !== 'health' && matter !== 'lost';
}

/** The matter of a stored value. An unknown one is read in general. */
export function matterOf(value: unknown): Matter {
  return MATTER_KEYS.find((key) => key === value) ?? 'general';
}
