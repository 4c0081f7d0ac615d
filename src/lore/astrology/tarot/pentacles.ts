/*
 * Holds the meanings of the fourteen pentacles, in English and Chinese, for both ways up. deck.ts
 * puts this suit last and reads the table by rank, adding the id, number and names, so these cards
 * fill indexes 64 to 77 and the King closes the deck. Where the book reports readings that clash,
 * as for the Five and the Seven, they stay together in one string. meaningOf hands that string
 * over whole, so nothing downstream chooses between them or knows that there are several.
 */
import type { CardMeanings, Rank } from './types';

/**
 * No number is written here, as it comes from the rank's place in deck.ts. The King has index 13
 * there, so he gets the id pentacles-14 and lands at 22 + 3 × 14 + 13 = 77. The drawing tests
 * count on that: a random source stuck at its upper end must turn up pentacles-14 first. Both
 * sides of each rank have text in both languages, so meaningOf adds no note for this suit. A new
 * key would not make a new card, since deck.ts asks only for the ranks on its own list.
 */
export const PENTACLES: Record<Rank, CardMeanings> = {
  Ace: {
    uprightEn: 'Perfect contentment, felicity, ecstasy; also speedy intelligence; gold.',
    uprightZh: '十足的满足、幸福、狂喜；也指来得飞快的消息；黄金。',
    reversedEn:
      'The evil side of wealth, bad intelligence; also great riches. In any case it shews prosperity, comfortable material conditions, but whether these are of advantage to the possessor will depend on whether the card is reversed or not.',
    reversedZh:
      '财富坏的一面、坏消息；也指大富。不管怎样，都是兴旺，手头宽裕；至于这对主人有没有好处，就看牌是正是倒了。',
  },
  Two: {
    uprightEn:
      'On the one hand it is represented as a card of gaiety, recreation and its connexions, which is the subject of the design; but it is read also as news and messages in writing, as obstacles, agitation, trouble, embroilment.',
    uprightZh:
      '一方面，它讲欢乐、消遣一类的事，牌上画的就是这个；可也有人解作书信和字条，解作障碍、不安、麻烦、是非缠身。',
    reversedEn:
      'Enforced gaiety, simulated enjoyment, literal sense, handwriting, composition, letters of exchange.',
    reversedZh: '强颜欢笑、假装尽兴、字面意思、笔迹、写作、汇票。',
  },
  Three: {
    uprightEn:
      'Métier, trade, skilled labour; usually, however, regarded as a card of nobility, aristocracy, renown, glory.',
    uprightZh: '行当、手艺、技术活；不过一般拿它讲高贵、名门、声望、荣耀。',
    reversedEn: 'Mediocrity, in work and otherwise, puerility, pettiness, weakness.',
    reversedZh: '平庸，干活如此，别的也如此；幼稚、小气、软弱。',
  },
  Four: {
    uprightEn:
      'The surety of possessions, cleaving to that which one has, gift, legacy, inheritance.',
    uprightZh: '家产稳当、攥紧手里的东西、礼物、遗赠、继承。',
    reversedEn: 'Suspense, delay, opposition.',
    reversedZh: '悬而未决、耽搁、阻力。',
  },
  Five: {
    uprightEn:
      'The card foretells material trouble above all, whether in the form illustrated—that is, destitution—or otherwise. For some cartomancists, it is a card of love and lovers—wife, husband, friend, mistress; also concordance, affinities. These alternatives cannot be harmonized.',
    uprightZh:
      '首先预示钱财上的麻烦，也许像牌上画的那样，一贫如洗，也许是别的样子。有些解牌人却说它讲爱情和情人：妻子、丈夫、朋友、情妇；也指和谐、投缘。这两种说法没法调和。',
    reversedEn: 'Disorder, chaos, ruin, discord, profligacy.',
    reversedZh: '失序、混乱、败落、不和、放荡。',
  },
  Six: {
    uprightEn:
      'Presents, gifts, gratification; another account says attention, vigilance; now is the accepted time, present prosperity, etc.',
    uprightZh: '礼物、馈赠、酬谢；另一说是留心、警觉；现在正是时候、眼下兴旺，等等。',
    reversedEn: 'Desire, cupidity, envy, jealousy, illusion.',
    reversedZh: '欲望、贪财、眼红、嫉妒、错觉。',
  },
  Seven: {
    uprightEn:
      'These are exceedingly contradictory; in the main, it is a card of money, business, barter; but one reading gives altercation, quarrels—and another innocence, ingenuity, purgation.',
    uprightZh:
      '各种说法矛盾得厉害：大体上讲钱、生意、以货易货；可有一说是口角、争吵，还有一说是清白、率真、洗净。',
    reversedEn: 'Cause for anxiety regarding money which it may be proposed to lend.',
    reversedZh: '打算借出去的那笔钱，叫人不放心。',
  },
  Eight: {
    uprightEn:
      'Work, employment, commission, craftsmanship, skill in craft and business, perhaps in the preparatory stage.',
    uprightZh: '工作、职业、委托、手艺、干活和做生意的本领，也许还在打基础。',
    reversedEn:
      'Voided ambition, vanity, cupidity, exaction, usury. It may also signify the possession of skill, in the sense of the ingenious mind turned to cunning and intrigue.',
    reversedZh:
      '落空的雄心、虚荣、贪财、勒索、高利贷。也可能真有本领，只是聪明脑子用在了耍滑和算计上。',
  },
  Nine: {
    uprightEn: 'Prudence, safety, success, accomplishment, certitude, discernment.',
    uprightZh: '谨慎、安全、成功、成就、笃定、眼力。',
    reversedEn: 'Roguery, deception, voided project, bad faith.',
    reversedZh: '耍无赖、欺骗、落空的计划、不讲信用。',
  },
  Ten: {
    uprightEn: 'Gain, riches; family matters, archives, extraction, the abode of a family.',
    uprightZh: '获利、财富；家事、档案、出身、一家人的宅子。',
    reversedEn: 'Chance, fatality, loss, robbery, games of hazard; sometimes gift, dowry, pension.',
    reversedZh: '偶然、劫数、损失、抢劫、赌博；有时是礼物、嫁妆、养老金。',
  },
  Page: {
    uprightEn:
      'Application, study, scholarship, reflection; another reading says news, messages and the bringer thereof; also rule, management.',
    uprightZh: '用功、读书、学问、思考；另一说是消息、口信和送信的人；也指规矩、管理。',
    reversedEn: 'Prodigality, dissipation, liberality, luxury; unfavourable news.',
    reversedZh: '挥霍、放纵、大方、奢侈；不利的消息。',
  },
  Knight: {
    uprightEn:
      'Utility, serviceableness, interest, responsibility, rectitude—all on the normal and external plane.',
    uprightZh: '有用、肯出力、利益、责任、正直，不过说的都是日常的、看得见的事。',
    reversedEn:
      'Inertia, idleness, repose of that kind, stagnation; also placidity, discouragement, carelessness.',
    reversedZh: '不动弹、闲散、懒洋洋的休息、停滞；也指平静、泄气、马虎。',
  },
  Queen: {
    uprightEn: 'Opulence, generosity, magnificence, security, liberty.',
    uprightZh: '富裕、慷慨、气派、安稳、自由。',
    reversedEn: 'Evil, suspicion, suspense, fear, mistrust.',
    reversedZh: '邪恶、猜疑、悬心、害怕、不信任。',
  },
  // The American reprint of 1918 shortens both texts of this card; the longer wording is that of 1911.
  King: {
    uprightEn:
      'Valour, realizing intelligence, business and normal intellectual aptitude, sometimes mathematical gifts and attainments of this kind; success in these paths.',
    uprightZh:
      '勇气、能成事的才智、做生意的天分、寻常的聪明，有时也指数学天赋和这一类造诣；凭这些取得成功。',
    reversedEn: 'Vice, weakness, ugliness, perversity, corruption, peril.',
    reversedZh: '恶习、软弱、丑陋、乖戾、腐败、危险。',
  },
};
