import type { Palette } from './palette';

/** What every screen is given. */
export interface ScreenProps {
  lang: 'zh' | 'en';
  palette: Palette;
}
