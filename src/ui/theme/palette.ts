/** The colours of every screen, with the factor by which its texts are enlarged. */
export interface Palette {
  /** The page. */
  bg: string;
  /** Bars and sheet headers that lie over the page. */
  bgRaised: string;
  card: string;
  /** Pressed tiles, highlighted rows, boxes within cards. */
  cardAlt: string;
  /** Chips, switches and quiet buttons. */
  track: string;
  line: string;
  /** Hairlines between rows. */
  lineSoft: string;
  /** Borders of inputs and buttons. */
  lineStrong: string;
  ink: string;
  inkSoft: string;
  muted: string;
  /** For lines and marks: on light paper it is too pale to be read, as is goldSoft. */
  mutedSoft: string;
  faint: string;
  brand: string;
  brandSoft: string;
  danger: string;
  onBrand: string;
  gold: string;
  goldSoft: string;
  ok: string;
  okBg: string;
  /** The light brand colour, the same in every palette. */
  brandOnLight: string;
  fontScale: number;
}

export const LIGHT: Palette = {
  bg: '#F5F0E6',
  bgRaised: '#F8F2E8',
  card: '#FFF9EF',
  cardAlt: '#F2E7D6',
  track: '#ECE1D0',
  line: '#E0D1BD',
  lineSoft: '#EFE4D2',
  lineStrong: '#D8C9B3',
  ink: '#242B25',
  inkSoft: '#3B4039',
  muted: '#6D6254',
  mutedSoft: '#8A7A66',
  faint: '#A99F90',
  brand: '#7C2F22',
  brandSoft: '#9B3B2B',
  danger: '#A23A2A',
  onBrand: '#F8F1E7',
  gold: '#8B5E26',
  goldSoft: '#A0763A',
  ok: '#3F6B34',
  okBg: '#E8F0E4',
  brandOnLight: '#7C2F22',
  fontScale: 1,
};

export const DARK: Palette = {
  bg: '#14120F',
  bgRaised: '#1B1714',
  card: '#201B17',
  cardAlt: '#2A231B',
  track: '#2C251E',
  line: '#352C23',
  lineSoft: '#2A231C',
  lineStrong: '#3D3328',
  ink: '#EFE7DA',
  inkSoft: '#DBD2C3',
  muted: '#A79E90',
  mutedSoft: '#8E8578',
  faint: '#6E6659',
  brand: '#D9755A',
  brandSoft: '#E0876B',
  danger: '#E0705C',
  onBrand: '#1B1714',
  gold: '#C89A5C',
  goldSoft: '#D4A96C',
  ok: '#84B96C',
  okBg: '#22301E',
  brandOnLight: '#7C2F22',
  fontScale: 1,
};

export const ACCENT_IDS = ['zhusha', 'qingci', 'dailan', 'mo', 'ouhe'] as const;
export type AccentId = (typeof ACCENT_IDS)[number];

/** A colour family laid over the base palettes; dark pages keep their ground. */
export interface Accent {
  id: AccentId;
  zh: string;
  en: string;
  light: Partial<Palette>;
  dark: Partial<Palette>;
}

export const ACCENTS: readonly Accent[] = [
  { id: 'zhusha', zh: '朱砂', en: 'Cinnabar', light: {}, dark: {} },
  {
    id: 'qingci',
    zh: '青瓷',
    en: 'Celadon',
    light: {
      bg: '#EEF2EC',
      bgRaised: '#F2F5F0',
      card: '#F9FBF7',
      cardAlt: '#E1EAE2',
      track: '#DFE7DF',
      line: '#CCD9CE',
      lineSoft: '#E3EBE4',
      lineStrong: '#BFCFC2',
      brand: '#2F6159',
      brandSoft: '#3B7268',
      onBrand: '#F5F8F4',
    },
    dark: { brand: '#7CC0B2', brandSoft: '#8FCBBE' },
  },
  {
    id: 'dailan',
    zh: '黛蓝',
    en: 'Indigo',
    light: {
      bg: '#EEF0F3',
      bgRaised: '#F2F4F7',
      card: '#FAFBFC',
      cardAlt: '#E2E6EE',
      track: '#E0E4EC',
      line: '#CDD3DF',
      lineSoft: '#E4E8EF',
      lineStrong: '#BEC6D5',
      brand: '#2C4570',
      brandSoft: '#3A5684',
      onBrand: '#F5F7FA',
    },
    dark: { brand: '#8FA9DA', brandSoft: '#A0B6E0' },
  },
  {
    id: 'mo',
    zh: '墨',
    en: 'Ink',
    light: {
      bg: '#F2F1EE',
      bgRaised: '#F5F4F1',
      card: '#FBFAF8',
      cardAlt: '#E7E5E0',
      track: '#E5E3DE',
      line: '#D5D2CB',
      lineSoft: '#E8E6E1',
      lineStrong: '#C6C2BA',
      brand: '#2E2B28',
      brandSoft: '#4A4541',
      onBrand: '#F7F6F3',
    },
    dark: { brand: '#D9D4CC', brandSoft: '#C8C2B8' },
  },
  {
    id: 'ouhe',
    zh: '藕荷',
    en: 'Lotus',
    light: {
      bg: '#F4EFF1',
      bgRaised: '#F7F2F4',
      card: '#FDF9FA',
      cardAlt: '#EDE2E7',
      track: '#EBE0E5',
      line: '#DDCDD4',
      lineSoft: '#EEE3E8',
      lineStrong: '#D2BFC8',
      brand: '#6E3B5E',
      brandSoft: '#83496F',
      onBrand: '#FAF5F8',
    },
    dark: { brand: '#D49AC0', brandSoft: '#DCA9CA' },
  },
];

const built = new Map<string, Palette>();

/**
 * The palette of the user's settings. The same settings always give the same object, so that style
 * sheets are built again only when a setting changes.
 */
export function paletteFor(
  scheme: string,
  systemDark: boolean,
  fontScale = 1,
  accent: string = 'zhusha',
): Palette {
  const dark = scheme === 'dark' || (scheme === 'system' && systemDark);
  const base = dark ? DARK : LIGHT;
  if (fontScale === 1 && accent === 'zhusha') return base;
  const key = `${dark}:${fontScale}:${accent}`;
  const palette = built.get(key) ?? { ...applyAccent(base, accent, dark), fontScale };
  built.set(key, palette);
  return palette;
}

export function applyAccent(base: Palette, id: string, dark: boolean): Palette {
  return { ...base, ...accentOf(id)[dark ? 'dark' : 'light'] };
}

/** The accent of an id, or the first one for an unknown id. */
export function accentOf(id: string): Accent {
  return ACCENTS.find((accent) => accent.id === id) ?? (ACCENTS[0] as Accent);
}

const capped = new WeakMap<Palette, Map<number, Palette>>();

/** The palette with its font scale limited, for places where larger texts have no room. */
export function capScale(palette: Palette, max: number): Palette {
  if (palette.fontScale <= max) return palette;
  const copies = capped.get(palette) ?? new Map<number, Palette>();
  const copy = copies.get(max) ?? { ...palette, fontScale: max };
  capped.set(palette, copies.set(max, copy));
  return copy;
}

export function isDarkPalette(palette: Palette): boolean {
  return palette.bg === DARK.bg;
}
