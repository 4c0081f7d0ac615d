/** Where the ratings of numbers and patterns come from, as the app may say it. */
export const source = {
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
