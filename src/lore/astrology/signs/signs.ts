import type { Sign } from '../chart/zodiac';

export interface Rulers {
  modern: string;
  /** Where a planet that was found later has taken its place. */
  traditional?: string;
}

interface SunSign {
  en: string;
  rulers: Rulers;
  luckyColor: string;
}

/** The sun signs. The calendar knows their first and last days, and the chart their places. */
export const CONSTELLATION_TABLE: Readonly<Record<Sign, SunSign>> = {
  白羊: { en: 'Aries', rulers: { modern: '火星' }, luckyColor: '正红' },
  金牛: { en: 'Taurus', rulers: { modern: '金星' }, luckyColor: '草绿' },
  双子: { en: 'Gemini', rulers: { modern: '水星' }, luckyColor: '明黄' },
  巨蟹: { en: 'Cancer', rulers: { modern: '月亮' }, luckyColor: '银白' },
  狮子: { en: 'Leo', rulers: { modern: '太阳' }, luckyColor: '金色' },
  处女: { en: 'Virgo', rulers: { modern: '水星' }, luckyColor: '米灰' },
  天秤: { en: 'Libra', rulers: { modern: '金星' }, luckyColor: '浅粉' },
  天蝎: { en: 'Scorpio', rulers: { modern: '冥王星', traditional: '火星' }, luckyColor: '酒红' },
  射手: { en: 'Sagittarius', rulers: { modern: '木星' }, luckyColor: '紫色' },
  摩羯: { en: 'Capricorn', rulers: { modern: '土星' }, luckyColor: '深棕' },
  水瓶: { en: 'Aquarius', rulers: { modern: '天王星', traditional: '土星' }, luckyColor: '天蓝' },
  双鱼: { en: 'Pisces', rulers: { modern: '海王星', traditional: '木星' }, luckyColor: '海绿' },
};
