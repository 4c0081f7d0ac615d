import type { BrightnessGrade } from './names';

interface BrightnessText {
  /** Stands in brackets after a star's name. */
  label: string;
  /** Ends a sentence that begins with the star's name and 在此. */
  text: string;
}

export const BRIGHTNESS: Record<BrightnessGrade, BrightnessText> = {
  庙: { label: '入庙', text: '亮度最高，好的一面先显出来。' },
  旺: { label: '旺', text: '亮度仅次于入庙，长处用起来不费力。' },
  得: { label: '得地', text: '亮度中上，长处站得住，短处也管得住。' },
  利: { label: '利益', text: '亮度居中，长处要主动去用才见得到。' },
  平: { label: '平和', text: '不明不暗，周围坐着什么星，影响更大。' },
  不: { label: '不得地', text: '亮度偏低，长处多练几回才拿得稳。' },
  陷: { label: '落陷', text: '亮度最低，短处容易先露出来，长处要慢慢养。' },
};
