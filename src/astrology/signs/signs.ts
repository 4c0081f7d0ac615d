interface SunSign {
  name: string;
  en: string;
  symbol: string;
  element: '火象' | '土象' | '风象' | '水象';
  modality: '基本宫' | '固定宫' | '变动宫';
  /** The traditional ruler, where a planet found later has taken its place. */
  rulers: { modern: string; traditional?: string };
  luckyColor: string;
}

/** The sun signs from the spring equinox on. Their first and last days are the calendar's to know. */
export const CONSTELLATION_TABLE = [
  {
    name: '白羊',
    en: 'Aries',
    symbol: '♈',
    element: '火象',
    modality: '基本宫',
    rulers: { modern: '火星' },
    luckyColor: '正红',
  },
  {
    name: '金牛',
    en: 'Taurus',
    symbol: '♉',
    element: '土象',
    modality: '固定宫',
    rulers: { modern: '金星' },
    luckyColor: '草绿',
  },
  {
    name: '双子',
    en: 'Gemini',
    symbol: '♊',
    element: '风象',
    modality: '变动宫',
    rulers: { modern: '水星' },
    luckyColor: '明黄',
  },
  {
    name: '巨蟹',
    en: 'Cancer',
    symbol: '♋',
    element: '水象',
    modality: '基本宫',
    rulers: { modern: '月亮' },
    luckyColor: '银白',
  },
  {
    name: '狮子',
    en: 'Leo',
    symbol: '♌',
    element: '火象',
    modality: '固定宫',
    rulers: { modern: '太阳' },
    luckyColor: '金色',
  },
  {
    name: '处女',
    en: 'Virgo',
    symbol: '♍',
    element: '土象',
    modality: '变动宫',
    rulers: { modern: '水星' },
    luckyColor: '米灰',
  },
  {
    name: '天秤',
    en: 'Libra',
    symbol: '♎',
    element: '风象',
    modality: '基本宫',
    rulers: { modern: '金星' },
    luckyColor: '浅粉',
  },
  {
    name: '天蝎',
    en: 'Scorpio',
    symbol: '♏',
    element: '水象',
    modality: '固定宫',
    rulers: { modern: '冥王星', traditional: '火星' },
    luckyColor: '酒红',
  },
  {
    name: '射手',
    en: 'Sagittarius',
    symbol: '♐',
    element: '火象',
    modality: '变动宫',
    rulers: { modern: '木星' },
    luckyColor: '紫色',
  },
  {
    name: '摩羯',
    en: 'Capricorn',
    symbol: '♑',
    element: '土象',
    modality: '基本宫',
    rulers: { modern: '土星' },
    luckyColor: '深棕',
  },
  {
    name: '水瓶',
    en: 'Aquarius',
    symbol: '♒',
    element: '风象',
    modality: '固定宫',
    rulers: { modern: '天王星', traditional: '土星' },
    luckyColor: '天蓝',
  },
  {
    name: '双鱼',
    en: 'Pisces',
    symbol: '♓',
    element: '水象',
    modality: '变动宫',
    rulers: { modern: '海王星', traditional: '木星' },
    luckyColor: '海绿',
  },
] as const satisfies readonly SunSign[];

export type SignName = (typeof CONSTELLATION_TABLE)[number]['name'];
