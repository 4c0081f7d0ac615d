/*
 * Describes the natal chart as a tool, whose screen is imported only when load is called. It also
 * passes on the sun sign as a folded birth section.
 */
import { anniversaryList } from '@/birthdays/anniversaryList';
import { foldedBirthSection } from '@/birthdays/screens/detail/birthSections';
import { tool } from '@/core/screen';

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
  words:
    '星盘、本命盘、星座、上升星座、月亮星座、太阳星座、上升、行星、宫位、相位、水逆、行运、行运盘、合盘、比较盘、transit、synastry、rising、horoscope',
  load: () => import('./NatalScreen').then((file) => file.NatalScreen),
  // Own is undefined when no anniversary has the id in selfId.
  given: ({ read, today, settings }) => ({
    today,
    own: read(anniversaryList).find(({ id }) => id === settings.selfId),
  }),
});

foldedBirthSection(() => import('../sunSign/SunSign').then((file) => file.SunSign));
