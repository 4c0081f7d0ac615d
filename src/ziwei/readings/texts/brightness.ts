import type { BrightnessGrade } from './names';

interface BrightnessText {
  /** Stands in brackets after a star's name. */
  label: string;
  /** Ends a sentence that begins with the star's name and 在此. */
  text: string;
}

export const BRIGHTNESS: Partial<Record<BrightnessGrade, BrightnessText>> = {
  庙: { label: '入庙', text: '亮度最高，好的一面先显出来。' },
  陷: { label: '落陷', text: '亮度最低，好的一面来得慢，上面的建议不妨早些用起来。' },
};
