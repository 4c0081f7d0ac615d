/*
 * Holds the meanings of the fourteen cups, each with an upright and a reversed text in English and
 * Chinese. There is no logic here: deck.ts lists this table second among the suits, walks its own
 * rank list, looks each rank up by key and spreads the four texts into a finished card. That rank
 * list sets the order of the deck, so moving an entry within this object changes nothing. Later,
 * meaningOf picks the pair for the side that lies up and returns the strings whole, with
 * alternative readings still joined in one text.
 */
import type { CardMeanings, Rank } from './types';

/**
 * The keys do double duty: they find the entry, and they go into the English name. Two has index 1
 * in the rank list, so it becomes cups-02, "Two of Cups", at deck index 22 + 14 + 1 = 37. Its
 * reversed texts are null because the book gives none, and meaningOf turns that into a note. The
 * note depends on the English text alone, so the two languages must be null together. Keep null
 * here and not an empty string, since the deck test compares with null and expects no other card
 * to have such a gap.
 */
export const CUPS: Record<Rank, CardMeanings> = {
  Ace: {
    uprightEn:
      'House of the true heart, joy, content, abode, nourishment, abundance, fertility; Holy Table, felicity hereof.',
    uprightZh: '真心人的家，喜悦、满足、住处、滋养、丰足、多产；圣餐桌，以及由此而来的福分。',
    reversedEn: 'House of the false heart, mutation, instability, revolution.',
    reversedZh: '负心人的家，变化、不稳、天翻地覆。',
  },
  Two: {
    uprightEn:
      'Love, passion, friendship, affinity, union, concord, sympathy, the inter-relation of the sexes, and—as a suggestion apart from all offices of divination—that desire which is not in Nature, but by which Nature is sanctified.',
    uprightZh:
      '爱情、激情、友谊、投缘、结合、和睦、心意相通、男女之间的往来。还有一层，跟解牌全不相干，只是提一句：有一种渴望，大自然里本来没有，大自然却因它而神圣。',
    reversedEn: null,
    reversedZh: null,
  },
  Three: {
    uprightEn:
      'The conclusion of any matter in plenty, perfection and merriment; happy issue, victory, fulfilment, solace, healing.',
    uprightZh: '不管什么事，都在丰足、圆满和欢笑里收场；好结局、胜利、如愿、安慰、痊愈。',
    reversedEn:
      'Expedition, dispatch, achievement, end. It signifies also the side of excess in physical enjoyment, and the pleasures of the senses.',
    reversedZh: '迅速、利落、办成、了结。也指享乐过度的那一面，以及感官的快乐。',
  },
  Four: {
    uprightEn:
      'Weariness, disgust, aversion, imaginary vexations, as if the wine of this world had caused satiety only; another wine, as if a fairy gift, is now offered the wastrel, but he sees no consolation therein. This is also a card of blended pleasure.',
    uprightZh:
      '厌倦、反感、嫌弃、凭空想出来的烦恼，仿佛人间的酒只会叫人喝腻；如今又有一杯别样的酒递过来，像是仙人所赠，这浪荡子却不觉得它能解愁。也指掺了别的滋味的快乐。',
    reversedEn: 'Novelty, presage, new instruction, new relations.',
    reversedZh: '新鲜事、预兆、新的教导、新的交往。',
  },
  Five: {
    uprightEn:
      'It is a card of loss, but something remains over; three have been taken, but two are left; it is a card of inheritance, patrimony, transmission, but not corresponding to expectations; with some interpreters it is a card of marriage, but not without bitterness or frustration.',
    uprightZh:
      '讲的是失去，不过还剩下一些：三只杯子拿走了，两只还在；也讲继承、祖产、传承，只是没有盼的那么多；有些解牌人说是婚姻，不过免不了苦涩，或者不如意。',
    reversedEn: 'News, alliances, affinity, consanguinity, ancestry, return, false projects.',
    reversedZh: '消息、结盟、姻亲、血亲、祖先、归来、靠不住的计划。',
  },
  Six: {
    uprightEn:
      'A card of the past and of memories, looking back, as—for example—on childhood; happiness, enjoyment, but coming rather from the past; things that have vanished. Another reading reverses this, giving new relations, new knowledge, new environment, and then the children are disporting in an unfamiliar precinct.',
    uprightZh:
      '讲过去，讲回忆，比如回头看童年；幸福、享受，不过多半是从前带来的；也指已经消失的东西。另一说正好反过来，是新的交往、新的见识、新的环境，那么牌上的孩子就是在陌生的院子里玩耍了。',
    reversedEn: 'The future, renewal, that which will come to pass presently.',
    reversedZh: '将来、更新、不久就要发生的事。',
  },
  Seven: {
    uprightEn:
      'Fairy favours, images of reflection, sentiment, imagination, things seen in the glass of contemplation; some attainment in these degrees, but nothing permanent or substantial is suggested.',
    uprightZh:
      '仙人的恩惠、思绪里的影像、情感、想象、凝神时镜中所见；在这些事上会有些收获，却看不出哪一样长久，哪一样实在。',
    reversedEn: 'Desire, will, determination, project.',
    reversedZh: '愿望、意志、决心、计划。',
  },
  Eight: {
    uprightEn:
      'The card speaks for itself on the surface, but other readings are entirely antithetical—giving joy, mildness, timidity, honour, modesty. In practice, it is usually found that the card shews the decline of a matter, or that a matter which has been thought to be important is really of slight consequence—either for good or evil.',
    uprightZh:
      '牌上的人丢下杯子走开，意思一看就懂；别的解法却完全相反，说是喜悦、温和、胆怯、荣誉、谦逊。实际解起牌来，多半是一件事在走下坡路，或者大家当成要紧的事，其实没什么要紧，好不到哪里去，也坏不到哪里去。',
    reversedEn: 'Great joy, happiness, feasting.',
    reversedZh: '大喜、幸福、宴饮。',
  },
  Nine: {
    uprightEn:
      'Concord, contentment, physical bien-être; also victory, success, advantage; satisfaction for the Querent or person for whom the consultation is made.',
    uprightZh:
      '和睦、满足、身体舒坦；也指胜利、成功、占上风；问牌人称心，要是替别人问的，就是那人称心。',
    reversedEn:
      'Truth, loyalty, liberty; but the readings vary and include mistakes, imperfections, etc.',
    reversedZh: '真实、忠诚、自由；不过说法不一，也有人说是错误、缺陷等等。',
  },
  Ten: {
    uprightEn:
      "Contentment, repose of the entire heart; the perfection of that state; also perfection of human love and friendship; if with several picture-cards, a person who is taking charge of the Querent's interests; also the town, village or country inhabited by the Querent.",
    uprightZh:
      '满足，整颗心都安歇下来，再圆满不过；也指人间的爱情和友谊圆满；旁边若有几张人物牌，就指有人正替问牌人照管利益；也指问牌人住的城镇、村庄或国家。',
    reversedEn: 'Repose of the false heart, indignation, violence.',
    reversedZh: '负心人心安理得；愤慨、暴力。',
  },
  Page: {
    uprightEn:
      'Fair young man, one impelled to render service and with whom the Querent will be connected; a studious youth; news, message; application, reflection, meditation; also these things directed to business.',
    uprightZh:
      '金发的年轻男子，一心想出力，问牌人会跟他有来往；好学的青年；消息、口信；用功、思考、冥想；也指把这些功夫用在生意上。',
    reversedEn: 'Taste, inclination, attachment, seduction, deception, artifice.',
    reversedZh: '口味、偏好、依恋、引诱、欺骗、花招。',
  },
  Knight: {
    uprightEn:
      'Arrival, approach—sometimes that of a messenger; advances, proposition, demeanour, invitation, incitement.',
    uprightZh: '到来、走近，来的有时是个信使；主动接近、提议、举止、邀请、怂恿。',
    reversedEn: 'Trickery, artifice, subtlety, swindling, duplicity, fraud.',
    reversedZh: '使诈、花招、狡猾、诈骗、两面三刀、舞弊。',
  },
  Queen: {
    uprightEn:
      'Good, fair woman; honest, devoted woman, who will do service to the Querent; loving intelligence, and hence the gift of vision; success, happiness, pleasure; also wisdom, virtue; a perfect spouse and a good mother.',
    uprightZh:
      '善良的金发女子；诚实、尽心，会给问牌人出力；聪明里有爱，所以看得见别人看不见的；成功、幸福、快乐；也指智慧、美德；十全十美的妻子，又是好母亲。',
    reversedEn:
      'The accounts vary; good woman; otherwise, distinguished woman but one not to be trusted; perverse woman; vice, dishonour, depravity.',
    reversedZh:
      '说法不一：好女人；要不就是有身份的女人，只是信不过；乖张的女人；恶习、名声败坏、堕落。',
  },
  King: {
    uprightEn:
      'Fair man, man of business, law, or divinity; responsible, disposed to oblige the Querent; also equity, art and science, including those who profess science, law and art; creative intelligence.',
    uprightZh:
      '金发男子，经商的、当律师的，或者担任神职的；有担当，乐意帮问牌人的忙；也指公道、艺术和科学，连同以科学、法律、艺术为业的人；有创造力的头脑。',
    reversedEn:
      'Dishonest, double-dealing man; roguery, exaction, injustice, vice, scandal, pillage, considerable loss.',
    reversedZh: '不老实、两头骗的男人；耍无赖、勒索、不公、恶习、丑闻、掠夺、不小的损失。',
  },
};
