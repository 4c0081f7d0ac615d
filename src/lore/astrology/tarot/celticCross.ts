import type { SpreadLayout } from './types';

/**
 * The ten-card layout as the book tells it in its Part III, § 7, "An Ancient Celtic Method of Divination".
 * The app draws the ten cards and leaves the Significator out.
 */
export const CELTIC_CROSS: SpreadLayout = {
  nameZh: '凯尔特十字',
  instructions: [
    '先挑一张牌代表所问的人，叫作指示牌。男子满四十岁用骑士，不到四十用国王；女子过了四十用王后，不到四十用侍从。',
    '花色看长相：金发或红褐头发、蓝眼睛，用权杖；浅棕头发，用圣杯；深棕头发，用宝剑；头发近黑、眼睛也深，用星币。要是性情跟长相对不上，可以照性情来挑。',
    '问的若是一件事，就挑一张意思相合的牌。比如问「这事是不是非打官司不可」，就用「正义」。',
    '指示牌正面朝上放在桌上。其余的牌背面朝上，洗牌、切牌，做三遍。',
    '翻开第一张，盖在指示牌上，说：「这张罩着他。」',
    '第二张横放在第一张上，说：「这张拦着他。」',
    '第三张放在指示牌上方，说：「这张在他头顶。」',
    '第四张放在指示牌下方，说：「这张在他脚下。」',
    '第五张放在指示牌背对的一边，说：「这张在他身后。」指示牌看不出朝哪边的，动手之前先定好。',
    '第六张放在指示牌面向的一边，说：「这张在他面前。」十字到这里就摆成了。',
    '再翻四张，在十字右边从下往上排成一列：第七张是他自己，第八张是他的家，第九张是他的希望或害怕，第十张是将来。',
    '第十张最要用心看，别的牌解出来的，都该归到它身上。它若含糊，定不下结论，就拿它当指示牌，重新洗牌，再摆一次。它若是侍从、骑士、王后或国王，事情最后就落在那样一个人手里，也可以拿它当指示牌再问。',
  ],
  positions: [
    {
      id: 'covers',
      n: 1,
      zh: '笼罩',
      en: 'What covers him',
      meaningEn:
        'This card gives the influence which is affecting the person or matter of inquiry generally, the atmosphere of it in which the other currents work.',
      meaningZh: '眼下笼罩着这个人或这件事的影响，别的力量都在这层气氛里起作用。',
    },
    {
      id: 'crosses',
      n: 2,
      zh: '阻拦',
      en: 'What crosses him',
      meaningEn:
        'It shews the nature of the obstacles in the matter. If it is a favourable card, the opposing forces will not be serious, or it may indicate that something good in itself will not be productive of good in the particular connexion.',
      meaningZh:
        '事情里的障碍是什么。若是好牌，阻力就不大；也可能是说，东西本身虽好，用在这里却不见好。',
    },
    {
      id: 'crowns',
      n: 3,
      zh: '头顶',
      en: 'What crowns him',
      meaningEn:
        "It represents (a) the Querent's aim or ideal in the matter; (b) the best that can be achieved under the circumstances, but that which has not yet been made actual.",
      meaningZh:
        '问牌人在这件事上的目标或理想；也指照眼下的情形，最好能做到哪一步，只是还没有成真。',
    },
    {
      id: 'beneath',
      n: 4,
      zh: '脚下',
      en: 'What is beneath him',
      meaningEn:
        'It shews the foundation or basis of the matter, that which has already passed into actuality and which the Significator has made his own.',
      meaningZh: '这件事的根基，也就是已经成为事实、已经归他所有的东西。',
    },
    {
      id: 'behind',
      n: 5,
      zh: '身后',
      en: 'What is behind him',
      meaningEn: 'It gives the influence that is just passed, or is now passing away.',
      meaningZh: '刚刚过去，或者正在过去的影响。',
    },
    {
      id: 'before',
      n: 6,
      zh: '面前',
      en: 'What is before him',
      meaningEn:
        'It shews the influence that is coming into action and will operate in the near future.',
      meaningZh: '正在到来，不久就要起作用的影响。',
    },
    {
      id: 'himself',
      n: 7,
      zh: '自己',
      en: 'Himself',
      meaningEn:
        'Himself—that is, the Significator—whether person or thing—and shews its position or attitude in the circumstances.',
      meaningZh: '所问的人或事本身，以及在这番情形里的处境或态度。',
    },
    {
      id: 'house',
      n: 8,
      zh: '家',
      en: 'His house',
      meaningEn:
        'His house, that is, his environment and the tendencies at work therein which have an effect on the matter—for instance, his position in life, the influence of immediate friends, and so forth.',
      meaningZh: '周围的环境，以及其中左右这件事的种种，比如他的地位、身边朋友的影响。',
    },
    {
      id: 'hopes',
      n: 9,
      zh: '希望或害怕',
      en: 'His hopes or fears',
      meaningEn: 'His hopes or fears in the matter.',
      meaningZh: '他在这件事上盼着什么，或者怕着什么。',
    },
    {
      id: 'outcome',
      n: 10,
      zh: '将来',
      en: 'What will come',
      meaningEn:
        'What will come, the final result, the culmination which is brought about by the influences shewn by the other cards that have been turned up in the divination.',
      meaningZh: '最后的结果，前面各张牌显出的影响，都汇到这里。',
    },
  ],
};
