/*
 * Registers the tarot tool with its title and tile; the screen's code is imported only once load
 * is called.
 */
import { tool } from '@/core/screen';

export const tarot = tool({
  key: 'tarot',
  title: { zh: '塔罗牌', en: 'Tarot' },
  tile: {
    group: 'casting',
    icon: 'albums-outline',
    text: {
      zh: '抽一张、三张或十张，78 张牌意译自 1911 年的塔罗书',
      en: 'Draw one card, three or ten; meanings from a tarot book of 1911',
    },
  },
  load: () => import('./TarotScreen').then((file) => file.TarotScreen),
});
