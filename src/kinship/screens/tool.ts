/*
 * Describes the kinship tool by its titles, tile and words; this entry imports the screen's module
 * only when load is called.
 */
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
  words: '亲戚、称呼、称谓、辈分、怎么叫、叫什么、表姐、舅公、连襟、妯娌、relatives、family',
  load: () => import('./KinshipScreen').then((file) => file.KinshipScreen),
});
