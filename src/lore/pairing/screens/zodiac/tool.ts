/*
 * Registers the pairing screen as a tool with its tile, and a reading about a birthday's own
 * animal, both as soon as the module is imported.
 */
import { maybe, oneOf } from '@/base/checks';
import { tool } from '@/core/screen';
import { birthReading } from '@/daily/birthdays/screens/detail/birthSections';

export const pairing = tool({
  key: 'pairing',
  title: { zh: '生肖星座配对', en: 'Sign pairing' },
  tile: {
    group: 'folk',
    icon: 'people-circle-outline',
    text: {
      zh: '两个生肖的合冲刑害、两个星座的相位，列出依据',
      en: 'Animal-sign relations and star-sign aspects, with the rule behind each',
    },
  },
  at: { tab: maybe(oneOf(['animal', 'sign'])) },
  load: () => import('./PairingScreen').then((file) => file.PairingScreen),
});

// The component lives in the neighbouring animal folder and loads separately from the pairing
// screen.
birthReading(() => import('../animal/OwnAnimal').then((file) => file.OwnAnimal));
