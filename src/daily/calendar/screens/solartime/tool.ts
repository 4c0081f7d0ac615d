/*
 * Describes the true solar time tool: its screen gets the present moment, and from the settings
 * the user's place and the choice about summer time.
 */
import { tool } from '@/core/screen';

export const solarTime = tool({
  key: 'solartime',
  title: { zh: '真太阳时', en: 'True solar time' },
  tile: {
    group: 'calendar',
    icon: 'sunny-outline',
    text: {
      zh: '按经度与均时差换算你所在地的真实太阳时刻',
      en: 'Convert clock time using longitude and the equation of time',
    },
  },
  load: () => import('./SolarTimeScreen').then((file) => file.SolarTimeScreen),
  given: ({ now, settings: { placeName, longitude, utcOffset, dstAdjust } }) => ({
    now,
    placeName,
    longitude,
    utcOffset,
    dstAdjust,
  }),
});
