import type { Element } from '@/daily/calendar/ganZhi';
import { isDarkPalette, type Palette } from '@/ui/theme/palette';

type Inks = Readonly<Record<Element, string>>;

const ON_LIGHT: Inks = {
  木: '#3F6B34',
  火: '#B0382A',
  土: '#7A5233',
  金: '#856200',
  水: '#24577F',
};

const ON_DARK: Inks = {
  木: '#84B96C',
  火: '#E8796A',
  土: '#C9A27E',
  金: '#E6C45A',
  水: '#7FB2E0',
};

/** The colours of the five elements, dark or light enough to be read on a card. */
export const elementInk = (palette: Palette): Inks => (isDarkPalette(palette) ? ON_DARK : ON_LIGHT);
