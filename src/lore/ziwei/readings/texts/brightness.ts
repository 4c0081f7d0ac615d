import type { Brightness } from '@/lore/ziwei-engine/names';

interface BrightnessText {
  /** Stands in brackets after a star's name. */
  label: string;
  /** What it means for the star; follows the label. */
  meaning: string;
}

export const BRIGHTNESS: Record<Brightness, BrightnessText> = {
  庙: { label: '入庙', meaning: '长处先显出来' },
  旺: { label: '旺', meaning: '长处用起来不费力' },
  得: { label: '得地', meaning: '长处站得住' },
  利: { label: '利益', meaning: '长处要主动去用' },
  平: { label: '平和', meaning: '多看周围的星' },
  不: { label: '不得地', meaning: '长处要多练' },
  陷: { label: '落陷', meaning: '短处先露，长处慢慢养' },
};
