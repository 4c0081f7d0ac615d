/*
 * Declares the natal chart tool, with its tile, its tab parameter and the data its screen is
 * given, and registers the sun sign section for birthday readings.
 */
import { maybe, oneOf } from '@/base/checks';
import { tool } from '@/core/screen';
import { ownBirthday } from '@/daily/birthdays/anniversary';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { birthReading } from '@/daily/birthdays/screens/detail/birthSections';

export const natal = tool({
  key: 'natal',
  title: { zh: '西洋星盘', en: 'Natal chart' },
  tile: {
    group: 'folk',
    icon: 'planet-outline',
    text: {
      zh: '太阳月亮与八大行星、上升天顶、宫位与相位',
      en: 'Sun, Moon and planets, Ascendant, houses and aspects',
    },
  },
  at: { tab: maybe(oneOf(['natal', 'transit', 'synastry'])) },
  // Imported on demand, so the screen's code isn't loaded with the declaration.
  load: () => import('./NatalScreen').then((file) => file.NatalScreen),
  given: ({ read, today, settings }) => ({
    today,
    settings,
    own: ownBirthday(read(anniversaryList), settings.selfId),
  }),
});

// Runs as a side effect of importing this module.
birthReading(() => import('../sunSign/SunSign').then((file) => file.SunSign));
