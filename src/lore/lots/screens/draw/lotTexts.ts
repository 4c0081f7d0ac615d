export const TEXTS = {
  zh: {
    sets: '签谱',
    draw: '求签',
    drawHint: '心中默念所求之事，再点「求签」。',
    again: '再求一支',
    waiting: '求得的签会在这里。',
    number: (total: number) => `签号 1–${total}`,
    lookUp: '查看',
    lotTitle: (number: number) => `第 ${number} 签`,
    story: '典故',
    plain: '白话解签',
    advice: '建议',
    plainNote: '白话（岚书自撰）：据本签原文意译，仅供理解。',
    commentaries: '原文解说',
    missing: (headings: readonly string[]) =>
      `「${headings.join('、')}」的原文没有把握，此处从缺，不作补写。`,
    source: (source: string) => `出处：${source}。`,
  },
  en: {
    sets: 'Sets of lots',
    draw: 'Draw a lot',
    drawHint: 'Hold your question in mind, then draw.',
    again: 'Draw another',
    waiting: 'Your lot will appear here.',
    number: (total: number) => `Lot 1–${total}`,
    lookUp: 'Show',
    lotTitle: (number: number) => `Lot ${number}`,
    story: 'Story',
    plain: 'Plain-language reading',
    advice: 'Advice',
    plainNote:
      '白话（岚书自撰）: paraphrased by Lanshu from this lot’s original text, for understanding only.',
    commentaries: 'Original commentaries',
    missing: (headings: readonly string[]) =>
      `The wording of “${headings.join('、')}” isn’t certain, so it is left out, not filled in.`,
    source: (source: string) => `Source: ${source}.`,
  },
};
