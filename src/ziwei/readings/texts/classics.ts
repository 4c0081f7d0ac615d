/** The sections of 紫微斗数全书 that the patterns quote. */
export const CLASSICS = {
  骨髓赋: '斗数骨髓赋',
  女命骨髓赋: '女命骨髓赋',
  定贵局: '定贵局',
  定富局: '定富局',
  定贫贱局: '定贫贱局',
  得地合格诀: '得地合格诀',
  诸格诗: '诸格诗',
  天马: '诸星问答论·天马',
} as const;
export type ClassicSection = keyof typeof CLASSICS;

/** The quotes were compared with no page, so there is no address and no revision to name. */
export const CLASSICS_URL: string | null = null;
export const CLASSICS_REVISION: string | null = null;
