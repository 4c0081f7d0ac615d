/*
 * Holds the names and meanings of the 22 greater cards, in English and Chinese and for both ways
 * up. The order of the array is itself data: deck.ts maps over it and makes the number and the id
 * from the index, so the first entry becomes major-00 and the last major-21. These cards open the
 * deck, which puts the Ace of Wands at index 22. Moving an entry gives new ids to the cards
 * between its old and new place. Adding or removing one also shifts the place of the lesser cards
 * in the deck, though not their ids, which are counted within each suit.
 */
import type { CardMeanings } from './types';

/**
 * Adds to the meanings the names that a greater card must bring along; a lesser card gets its
 * names from its suit and rank. Neither number nor id is stored, so nothing here can disagree with
 * the place in the array. deck.ts spreads this object last, after id, arcana, suit and number, so
 * a field added here under one of those names would replace the derived value. The type inherited
 * from the meanings lets a text be null, but the deck test accepts a null reversed text for
 * cups-02 only, so each entry here needs both reversed texts.
 */
interface GreaterCard extends CardMeanings {
  /**
   * Copied to the card as it stands, article included: "The Fool" has one, "Fortitude" has none,
   * and no code adds or strips it. It plays no part in the id, so rewording a name leaves major-08
   * as major-08 and lookups by id still work. The deck test does spell out the names at indexes 0,
   * 8, 11 and 21, so The Fool, Fortitude, Justice and The World can't be reworded or moved without
   * changing that test.
   */
  nameEn: string;
  /**
   * Also copied as it stands, whereas a lesser card's Chinese name is joined from two parts: 圣杯
   * and 二 give 圣杯二. It need not be a literal rendering of the English: The Last Judgment is plain
   * 审判 here. The instructions of the Celtic cross mention 正义 in running text, the same name as
   * number 11 has here. Nothing links the two, so a new name for that card has to be carried over
   * to that sentence by hand.
   */
  nameZh: string;
}

/** By number from 0; the book puts Fortitude at 8 and Justice at 11. */
export const GREATER_ARCANA: GreaterCard[] = [
  {
    nameEn: 'The Fool',
    nameZh: '愚人',
    uprightEn: 'Folly, mania, extravagance, intoxication, delirium, frenzy, bewrayment.',
    uprightZh: '犯傻、着魔、没节制、醉酒、说胡话、发狂、说漏嘴。',
    reversedEn: 'Negligence, absence, distribution, carelessness, apathy, nullity, vanity.',
    reversedZh: '疏忽、缺席、分散、粗心、冷漠、不作数、一场空。',
  },
  {
    nameEn: 'The Magician',
    nameZh: '魔术师',
    uprightEn:
      'Skill, diplomacy, address, subtlety; sickness, pain, loss, disaster, snares of enemies; self-confidence, will; the Querent, if male.',
    uprightZh:
      '本领、手腕、机敏、巧思；疾病、痛苦、损失、灾祸、仇人设下的圈套；自信、意志；问牌人若是男子，就指他本人。',
    reversedEn: 'Physician, Magus, mental disease, disgrace, disquiet.',
    reversedZh: '医生、术士、精神疾病、丢脸、不安。',
  },
  {
    nameEn: 'The High Priestess',
    nameZh: '女祭司',
    uprightEn:
      'Secrets, mystery, the future as yet unrevealed; the woman who interests the Querent, if male; the Querent herself, if female; silence, tenacity; mystery, wisdom, science.',
    uprightZh:
      '秘密、玄机、还没揭晓的将来；问牌人若是男子，指他在意的女子，若是女子，就指她本人；沉默、坚持；神秘、智慧、学问。',
    reversedEn: 'Passion, moral or physical ardour, conceit, surface knowledge.',
    reversedZh: '激情、内心或肉体的火热、自负、一知半解。',
  },
  {
    nameEn: 'The Empress',
    nameZh: '皇后',
    uprightEn:
      'Fruitfulness, action, initiative, length of days; the unknown, clandestine; also difficulty, doubt, ignorance.',
    uprightZh: '丰产、行动、带头、长寿；未知的事、私下里的事；也指困难、疑惑、无知。',
    reversedEn:
      'Light, truth, the unravelling of involved matters, public rejoicings; according to another reading, vacillation.',
    reversedZh: '光明、真相、一团乱麻理出了头绪、众人同庆；另一说是拿不定主意。',
  },
  {
    nameEn: 'The Emperor',
    nameZh: '皇帝',
    uprightEn:
      'Stability, power, protection, realization; a great person; aid, reason, conviction; also authority and will.',
    uprightZh: '稳固、权力、保护、实现；大人物；帮助、理性、信念；也指权威和意志。',
    reversedEn:
      'Benevolence, compassion, credit; also confusion to enemies, obstruction, immaturity.',
    reversedZh: '仁慈、怜悯、信誉；也指敌人乱了阵脚、受阻、不成熟。',
  },
  {
    nameEn: 'The Hierophant',
    nameZh: '教皇',
    uprightEn:
      'Marriage, alliance, captivity, servitude; by another account, mercy and goodness; inspiration; the man to whom the Querent has recourse.',
    uprightZh: '结婚、结盟、被囚、受人使唤；另一说是慈悲和善良；灵感；问牌人去求助的那个男子。',
    reversedEn: 'Society, good understanding, concord, over-kindness, weakness.',
    reversedZh: '交际、合得来、和睦、好心过了头、软弱。',
  },
  {
    nameEn: 'The Lovers',
    nameZh: '恋人',
    uprightEn: 'Attraction, love, beauty, trials overcome.',
    uprightZh: '吸引、爱情、美、闯过了难关。',
    reversedEn:
      'Failure, foolish designs. Another account speaks of marriage frustrated and contrarieties of all kinds.',
    reversedZh: '失败、糊涂的打算。另一说是婚事不成，处处不顺。',
  },
  {
    nameEn: 'The Chariot',
    nameZh: '战车',
    uprightEn: 'Succour, providence; also war, triumph, presumption, vengeance, trouble.',
    uprightZh: '救援、天佑；也指战争、凯旋、狂妄、报复、麻烦。',
    reversedEn: 'Riot, quarrel, dispute, litigation, defeat.',
    reversedZh: '闹事、吵架、争执、打官司、落败。',
  },
  {
    nameEn: 'Fortitude',
    nameZh: '力量',
    uprightEn: 'Power, energy, action, courage, magnanimity; also complete success and honours.',
    uprightZh: '威力、干劲、行动、勇气、大度；也指大获成功，荣誉加身。',
    reversedEn: 'Despotism, abuse of power, weakness, discord, sometimes even disgrace.',
    reversedZh: '专横、滥用权力、软弱、不和，有时甚至是名誉扫地。',
  },
  {
    nameEn: 'The Hermit',
    nameZh: '隐士',
    uprightEn:
      'Prudence, circumspection; also and especially treason, dissimulation, roguery, corruption.',
    uprightZh: '谨慎、想得周全；不过尤其指背叛、作假、耍无赖、腐败。',
    reversedEn: 'Concealment, disguise, policy, fear, unreasoned caution.',
    reversedZh: '隐瞒、乔装、城府、害怕、没来由的小心。',
  },
  {
    nameEn: 'Wheel of Fortune',
    nameZh: '命运之轮',
    uprightEn: 'Destiny, fortune, success, elevation, luck, felicity.',
    uprightZh: '命运、机缘、成功、高升、好运、幸福。',
    reversedEn: 'Increase, abundance, superfluity.',
    reversedZh: '增多、丰足、多得用不完。',
  },
  {
    nameEn: 'Justice',
    nameZh: '正义',
    uprightEn: 'Equity, rightness, probity, executive; triumph of the deserving side in law.',
    uprightZh: '公道、正当、正直、执行；打官司，有理的一方赢。',
    reversedEn:
      'Law in all its departments, legal complications, bigotry, bias, excessive severity.',
    reversedZh: '各门各类的法律、官司纠葛、偏执、偏心、过分严厉。',
  },
  {
    nameEn: 'The Hanged Man',
    nameZh: '倒吊人',
    uprightEn:
      'Wisdom, circumspection, discernment, trials, sacrifice, intuition, divination, prophecy.',
    uprightZh: '智慧、想得周全、眼力、考验、牺牲、直觉、预见、预言。',
    reversedEn: 'Selfishness, the crowd, body politic.',
    reversedZh: '自私、人群、国家。',
  },
  {
    nameEn: 'Death',
    nameZh: '死神',
    uprightEn:
      'End, mortality, destruction, corruption; also, for a man, the loss of a benefactor; for a woman, many contrarieties; for a maid, failure of marriage projects.',
    uprightZh:
      '终结、死亡、毁灭、腐朽；男子抽到，也指失去恩人；妇人抽到，诸事不顺；姑娘抽到，婚事告吹。',
    reversedEn: 'Inertia, sleep, lethargy, petrifaction, somnambulism; hope destroyed.',
    reversedZh: '不动弹、睡眠、昏沉、僵成石头、梦游；希望破灭。',
  },
  {
    nameEn: 'Temperance',
    nameZh: '节制',
    uprightEn: 'Economy, moderation, frugality, management, accommodation.',
    uprightZh: '节约、适度、俭朴、会管事、肯通融。',
    reversedEn:
      'Things connected with churches, religions, sects, the priesthood, sometimes even the priest who will marry the Querent; also disunion, unfortunate combinations, competing interests.',
    reversedZh:
      '跟教会、宗教、教派、神职沾边的事，有时甚至就是给问牌人证婚的那位神父；也指不合、搭配不当、利益相争。',
  },
  {
    nameEn: 'The Devil',
    nameZh: '恶魔',
    uprightEn:
      'Ravage, violence, vehemence, extraordinary efforts, force, fatality; that which is predestined but is not for this reason evil.',
    uprightZh: '破坏、暴力、猛烈、非凡的努力、强力、宿命；事情早已注定，但注定不等于不好。',
    reversedEn: 'Evil fatality, weakness, pettiness, blindness.',
    reversedZh: '厄运、软弱、小心眼、看不清。',
  },
  {
    nameEn: 'The Tower',
    nameZh: '高塔',
    uprightEn:
      'Misery, distress, indigence, adversity, calamity, disgrace, deception, ruin. It is a card in particular of unforeseen catastrophe.',
    uprightZh: '凄惨、困苦、贫穷、逆境、灾难、耻辱、受骗、败落。尤其指谁也没料到的大祸。',
    reversedEn:
      'According to one account, the same in a lesser degree; also oppression, imprisonment, tyranny.',
    reversedZh: '有一说还是正位那些灾祸，只是轻些；也指压迫、监禁、暴政。',
  },
  {
    nameEn: 'The Star',
    nameZh: '星星',
    uprightEn:
      'Loss, theft, privation, abandonment; another reading says—hope and bright prospects.',
    uprightZh: '损失、失窃、匮乏、被人丢下；另一说却是希望和光明前景。',
    reversedEn: 'Arrogance, haughtiness, impotence.',
    reversedZh: '傲慢、目中无人、无能为力。',
  },
  {
    nameEn: 'The Moon',
    nameZh: '月亮',
    uprightEn:
      'Hidden enemies, danger, calumny, darkness, terror, deception, occult forces, error.',
    uprightZh: '暗处的敌人、危险、诽谤、黑暗、惊恐、欺骗、神秘力量、差错。',
    reversedEn: 'Instability, inconstancy, silence, lesser degrees of deception and error.',
    reversedZh: '不安定、善变、沉默，欺骗和差错也有，只是小些。',
  },
  {
    nameEn: 'The Sun',
    nameZh: '太阳',
    uprightEn: 'Material happiness, fortunate marriage, contentment.',
    uprightZh: '日子富足、婚姻美满、心满意足。',
    reversedEn: 'The same in a lesser sense.',
    reversedZh: '还是富足、美满、称心，只是都淡一些。',
  },
  {
    nameEn: 'The Last Judgment',
    nameZh: '审判',
    uprightEn:
      'Change of position, renewal, outcome. Another account specifies total loss through lawsuit.',
    uprightZh: '处境变动、更新、结局。另一说讲得具体：打官司输个精光。',
    reversedEn: 'Weakness, pusillanimity, simplicity; also deliberation, decision, sentence.',
    reversedZh: '软弱、胆小、头脑简单；也指商议、决定、判决。',
  },
  {
    nameEn: 'The World',
    nameZh: '世界',
    uprightEn: 'Assured success, recompense, voyage, route, emigration, flight, change of place.',
    uprightZh: '稳稳到手的成功、报偿、远行、路线、移居他乡、逃离、换个地方。',
    reversedEn: 'Inertia, fixity, stagnation, permanence.',
    reversedZh: '不动弹、固定、停滞、长久不变。',
  },
];
