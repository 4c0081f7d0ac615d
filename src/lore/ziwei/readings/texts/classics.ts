/** The sections of 紫微斗数全书 that the patterns quote. */
export const CLASSICS = {
  骨髓赋: '斗数骨髓赋',
  女命骨髓赋: '女命骨髓赋',
  得地合格诀: '得地合格诀',
  定富局: '定富局',
  定贵局: '定贵局',
  定贫贱局: '定贫贱局',
  诸格诗: '诸格诗',
  天马: '诸星问答论·天马',
} as const;
export type ClassicSection = keyof typeof CLASSICS;
