/** Where the ratings of numbers and patterns come from, as the app may say it. */
export const source = {
  note: '五格剖象法由熊崎健翁在日本整理成体系（1918–1929 年前后），后来经台湾传到大陆。八十一数和三才都没有公认的定本，各种传本互相转抄。这里的吉凶照流传较广的说法写下，没有逐家核对；三才里评法相反的，标作「说法不一」。',
  line: {
    zh: '81 数理与三才：照流传较广的说法整理。白话为岚书自撰。',
    en: '81 numbers and three talents: the ratings in wide use. The plain readings are our own.',
  },
  /** Stands under a number on which the versions of the table differ. */
  otherRatings: {
    zh: '这个数各家评法不同，这里取流传较广的一种。',
    en: 'Other versions of the table rate this number differently.',
  },
} as const;
