/*
 * Holds the meanings of the fourteen Swords cards as one constant table: a rank leads to an
 * upright and a reversed sense, each in English and in Chinese. Nothing is computed here. The
 * object is built once when the module loads, and whoever imports it shares that same object, so
 * changing an entry at run time would change it for everyone. The two languages are separate
 * strings that nothing ties together, so an edit to one has to be carried over to the other by
 * hand. An entry has no field for its own rank or suit; the caller has to keep track of both.
 */
import type { CardMeanings, Rank } from './types';

/**
 * `Record<Rank, CardMeanings>` makes the set of keys exact: a rank left out or misspelt fails type
 * checking, so a lookup by `Rank` needs no fallback. Readers still see the reversed texts as
 * possibly null, because the annotation widens them, though each one is filled in here. Some
 * English texts lean on something outside themselves, and the Chinese spells it out: the reversed
 * Five says “The same”, where the Chinese repeats 贬黜、毁灭、损失 from the upright side, and the upright
 * Three and Ten mention “the design”, where the Chinese describes the picture. Keep such additions
 * when editing.
 */
export const SWORDS: Record<Rank, CardMeanings> = {
  Ace: {
    uprightEn:
      'Triumph, the excessive degree in everything, conquest, triumph of force. It is a card of great force, in love as well as in hatred. The crown may carry a much higher significance than comes usually within the sphere of fortune-telling.',
    uprightZh:
      '胜利、凡事都过头、征服、凭力量取胜。这张牌劲头很大，爱起来如此，恨起来也如此。剑尖上那顶王冠也许另有深意，远不是平常算命够得着的。',
    reversedEn:
      'The same, but the results are disastrous; another account says—conception, childbirth, augmentation, multiplicity.',
    reversedZh: '跟正位一样得胜，一样过头，只是结果很惨；另一说是怀孕、分娩、增加、繁多。',
  },
  Two: {
    uprightEn:
      'Conformity and the equipoise which it suggests, courage, friendship, concord in a state of arms; another reading gives tenderness, affection, intimacy. The suggestion of harmony and other favourable readings must be considered in a qualified manner, as Swords generally are not symbolical of beneficent forces in human affairs.',
    uprightZh:
      '一致，以及由此而来的平衡；勇气、友谊、手握兵器时的和睦；另一说是温柔、爱意、亲密。说它和谐也好，说别的好话也好，都得打点折扣，因为在人间的事情上，宝剑多半不是来行善的。',
    reversedEn: 'Imposture, falsehood, duplicity, disloyalty.',
    reversedZh: '冒充、谎言、两面三刀、不忠。',
  },
  Three: {
    uprightEn:
      'Removal, absence, delay, division, rupture, dispersion, and all that the design signifies naturally, being too simple and obvious to call for specific enumeration.',
    uprightZh:
      '搬走、缺席、耽搁、分开、决裂、离散。牌上画着三把剑刺穿一颗心，由此自然会想到的也都算，意思简单明白，用不着一一列举。',
    reversedEn: 'Mental alienation, error, loss, distraction, disorder, confusion.',
    reversedZh: '精神失常、差错、损失、心神不定、失序、混乱。',
  },
  Four: {
    uprightEn:
      "Vigilance, retreat, solitude, hermit's repose, exile, tomb and coffin. It is these last that have suggested the design.",
    uprightZh: '警醒、退避、独处、隐士的清静、流放、坟墓和棺材。牌面就是照最后这两样画的。',
    reversedEn: 'Wise administration, circumspection, economy, avarice, precaution, testament.',
    reversedZh: '管理得当、想得周全、节约、吝啬、防备、遗嘱。',
  },
  Five: {
    uprightEn:
      'Degradation, destruction, revocation, infamy, dishonour, loss, with the variants and analogues of these.',
    uprightZh: '贬黜、毁灭、撤销、恶名、耻辱、损失，以及跟这些相近的种种。',
    reversedEn: 'The same; burial and obsequies.',
    reversedZh: '跟正位一样，是贬黜、毁灭、损失；还有下葬和丧礼。',
  },
  Six: {
    uprightEn: 'Journey by water, route, way, envoy, commissionary, expedient.',
    uprightZh: '走水路、路线、道路、使者、受托办事的人、权宜之计。',
    reversedEn:
      'Declaration, confession, publicity; one account says that it is a proposal of love.',
    reversedZh: '宣布、坦白、公开；有一说是求爱。',
  },
  Seven: {
    uprightEn:
      'Design, attempt, wish, hope, confidence; also quarrelling, a plan that may fail, annoyance. The design is uncertain in its import, because the significations are widely at variance with each other.',
    uprightZh:
      '谋划、尝试、心愿、希望、信心；也指争吵、可能落空的计划、烦心。牌面的用意不好说，因为各种解法差得太远。',
    reversedEn: 'Good advice, counsel, instruction, slander, babbling.',
    reversedZh: '好建议、劝告、指点、诽谤、唠叨。',
  },
  Eight: {
    uprightEn:
      'Bad news, violent chagrin, crisis, censure, power in trammels, conflict, calumny; also sickness.',
    uprightZh: '坏消息、万分懊恼、危机、指责、有力使不出、冲突、诽谤；也指生病。',
    reversedEn:
      'Disquiet, difficulty, opposition, accident, treachery; what is unforeseen; fatality.',
    reversedZh: '不安、困难、阻力、意外、背叛；没料到的事；劫数。',
  },
  Nine: {
    uprightEn: 'Death, failure, miscarriage, delay, deception, disappointment, despair.',
    uprightZh: '死亡、失败、落空、耽搁、受骗、失望、绝望。',
    reversedEn: 'Imprisonment, suspicion, doubt, reasonable fear, shame.',
    reversedZh: '监禁、猜疑、怀疑、有来由的害怕、羞耻。',
  },
  Ten: {
    uprightEn:
      'Whatsoever is intimated by the design; also pain, affliction, tears, sadness, desolation. It is not especially a card of violent death.',
    uprightZh:
      '牌上一个人趴在地上，身中十剑，这画面暗示什么，就指什么；也指疼痛、苦难、眼泪、悲伤、凄凉。倒不是专指横死。',
    reversedEn:
      'Advantage, profit, success, favour, but none of these are permanent; also power and authority.',
    reversedZh: '好处、利润、成功、恩宠，不过没有一样长久；也指权力和威信。',
  },
  Page: {
    uprightEn:
      'Authority, overseeing, secret service, vigilance, spying, examination, and the qualities thereto belonging.',
    uprightZh: '职权、监督、密探差事、警觉、刺探、盘查，以及干这些事该有的本领。',
    reversedEn:
      'More evil side of these qualities; what is unforeseen, unprepared state; sickness is also intimated.',
    reversedZh: '监督、刺探这类本领更坏的一面；没料到的事，没有准备；也暗示生病。',
  },
  Knight: {
    uprightEn:
      'Skill, bravery, capacity, defence, address, enmity, wrath, war, destruction, opposition, resistance, ruin. There is therefore a sense in which the card signifies death, but it carries this meaning only in its proximity to other cards of fatality.',
    uprightZh:
      '本领、勇敢、才干、防御、机敏、敌意、愤怒、战争、毁灭、对抗、抵抗、败落。所以从某种意义上说，这张牌也指死亡，不过只有挨着别的凶牌，才这么讲。',
    reversedEn: 'Imprudence, incapacity, extravagance.',
    reversedZh: '冒失、无能、没节制。',
  },
  Queen: {
    uprightEn:
      'Widowhood, female sadness and embarrassment, absence, sterility, mourning, privation, separation.',
    uprightZh: '守寡、女子的悲伤和窘迫、不在身边、不育、服丧、匮乏、分离。',
    reversedEn: 'Malice, bigotry, artifice, prudery, bale, deceit.',
    reversedZh: '恶意、偏执、花招、假正经、祸害、欺骗。',
  },
  King: {
    uprightEn:
      'Whatsoever arises out of the idea of judgment and all its connexions—power, command, authority, militant intelligence, law, offices of the crown, and so forth.',
    uprightZh:
      '凡是由「审判」引出来的，都归这张牌：权力、号令、权威、好斗的才智、法律、王室的官职，等等。',
    reversedEn: 'Cruelty, perversity, barbarity, perfidy, evil intention.',
    reversedZh: '残忍、乖戾、野蛮、背信、居心不良。',
  },
};
