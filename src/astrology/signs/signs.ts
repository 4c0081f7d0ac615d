import type { Sign } from '../chart/zodiac';

interface SunSign {
  en: string;
  /** The traditional ruler, where a planet found later has taken its place. */
  rulers: { modern: string; traditional?: string };
}

/** The sun signs. Their first and last days are the calendar's to know, their places the chart's. */
export const SUN_SIGNS: Readonly<Record<Sign, SunSign>> = {
  白羊: { en: 'Aries', rulers: { modern: '火星' } },
  金牛: { en: 'Taurus', rulers: { modern: '金星' } },
  双子: { en: 'Gemini', rulers: { modern: '水星' } },
  巨蟹: { en: 'Cancer', rulers: { modern: '月亮' } },
  狮子: { en: 'Leo', rulers: { modern: '太阳' } },
  处女: { en: 'Virgo', rulers: { modern: '水星' } },
  天秤: { en: 'Libra', rulers: { modern: '金星' } },
  天蝎: { en: 'Scorpio', rulers: { modern: '冥王星', traditional: '火星' } },
  射手: { en: 'Sagittarius', rulers: { modern: '木星' } },
  摩羯: { en: 'Capricorn', rulers: { modern: '土星' } },
  水瓶: { en: 'Aquarius', rulers: { modern: '天王星', traditional: '土星' } },
  双鱼: { en: 'Pisces', rulers: { modern: '海王星', traditional: '木星' } },
};
