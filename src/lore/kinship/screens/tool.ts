/*
 * Describes the kinship tool to the app: its names, its tile, two optional texts to open it with,
 * and a screen imported only on load.
 */
import { isText, maybe } from '@/base/checks';
import { tool } from '@/core/screen';

export const kinship = tool({
  key: 'kinship',
  title: { zh: '亲戚称呼', en: 'Kinship titles' },
  tile: {
    group: 'calendar',
    icon: 'git-network-outline',
    text: {
      zh: '妈妈的哥哥的女儿叫什么，对方又叫我什么',
      en: 'What to call a relative, and what they call you',
    },
  },
  at: { title: maybe(isText), relative: maybe(isText) },
  load: () => import('./KinshipScreen').then((file) => file.KinshipScreen),
});
