/*
 * Supplies the meanings of the fourteen Wands cards as static data, looked up by rank and then by
 * orientation and language. It has the same shape as the Swords table, so code that reads one can
 * read the other without a special case. There is no logic, and the import is for types alone, so
 * loading this module runs nothing but the building of the object. Several texts speak of
 * neighbouring cards or of the picture, yet they are plain prose: whoever shows them gets the
 * whole string, with its conditions inside it.
 */
import type { CardMeanings, Rank } from './types';

/**
 * Conditions that depend on other cards exist only in the wording. The upright Ten changes if the
 * Nine of Swords follows, and the upright Page if the Page of Cups does; no field carries this, so
 * a program can't act on it without reading the text. The Chinese names those cards 宝剑九 and 圣杯侍从,
 * and these names have to agree with the ones shown elsewhere, or a reader can't find the card
 * meant. The reversed Four refers back to its upright side (“The meaning remains unaltered”) but
 * also lists its own words, so it can be shown alone. No reversed text is null here, though the
 * type allows it.
 */
export const WANDS: Record<Rank, CardMeanings> = {
  Ace: {
    uprightEn:
      'Creation, invention, enterprise, the powers which result in these; principle, beginning, source; birth, family, origin, and in a sense the virility which is behind them; the starting point of enterprises; according to another account, money, fortune, inheritance.',
    uprightZh:
      '创造、发明、创业，以及促成这些的力量；本原、开端、源头；出生、家族、来历，某种意义上还有背后那股阳刚之气；事业的起点；另一说是钱、财产、遗产。',
    reversedEn: 'Fall, decadence, ruin, perdition, to perish; also a certain clouded joy.',
    reversedZh: '跌落、衰颓、败落、沉沦、灭亡；也指一种蒙着阴影的欢喜。',
  },
  Two: {
    uprightEn:
      "Between the alternative readings there is no marriage possible; on the one hand, riches, fortune, magnificence; on the other, physical suffering, disease, chagrin, sadness, mortification. The design gives one suggestion; here is a lord overlooking his dominion and alternately contemplating a globe; it looks like the malady, the mortification, the sadness of Alexander amidst the grandeur of this world's wealth.",
    uprightZh:
      '两种解法，怎么也撮合不到一起：一边是财富、好运、气派；另一边是疼痛、疾病、懊恼、悲伤、屈辱。牌面给了一点提示。一位领主看看自己的领地，又看看手里的地球仪，这光景像极了亚历山大：天下的富贵都在眼前，他却害着病，满心屈辱和悲伤。',
    reversedEn: 'Surprise, wonder, enchantment, emotion, trouble, fear.',
    reversedZh: '意外、惊叹、着迷、激动、烦恼、害怕。',
  },
  Three: {
    uprightEn:
      'He symbolizes established strength, enterprise, effort, trade, commerce, discovery; those are his ships, bearing his merchandise, which are sailing over the sea. The card also signifies able co-operation in business, as if the successful merchant prince were looking from his side towards yours with a view to help you.',
    uprightZh:
      '牌上这人代表稳固的实力、创业、努力、买卖、通商、发现；海上那些船是他的，船上装着他的货。也指生意上有得力的合作，好比这位发了财的大商人从他那边望向你这边，想帮你一把。',
    reversedEn:
      'The end of troubles, suspension or cessation of adversity, toil and disappointment.',
    reversedZh: '麻烦到了头，逆境、辛劳和失望暂时停下，或者就此了结。',
  },
  Four: {
    uprightEn:
      'They are for once almost on the surface—country life, haven of refuge, a species of domestic harvest-home, repose, concord, harmony, prosperity, peace, and the perfected work of these.',
    uprightZh:
      '难得一次，牌意差不多就写在牌面上：乡居、避风港、自家人过的丰收节、安歇、和睦、融洽、兴旺、太平，以及这一切的圆满。',
    reversedEn:
      'The meaning remains unaltered; it is prosperity, increase, felicity, beauty, embellishment.',
    reversedZh: '意思不变，还是兴旺、增长、幸福、美丽、装点。',
  },
  Five: {
    uprightEn:
      'Imitation, as, for example, sham fight, but also the strenuous competition and struggle of the search after riches and fortune. In this sense it connects with the battle of life. Hence some attributions say that it is a card of gold, gain, opulence.',
    uprightZh:
      '模仿，比如打一场假仗；也指为了钱财富贵，使出全力去争、去斗。这么看，它跟人生这场仗有关，所以有人说它是黄金、获利、富裕的牌。',
    reversedEn: 'Litigation, disputes, trickery, contradiction.',
    reversedZh: '打官司、争执、使诈、矛盾。',
  },
  Six: {
    uprightEn:
      "The card has been so designed that it can cover several significations; on the surface, it is a victor triumphing, but it is also great news, such as might be carried in state by the King's courier; it is expectation crowned with its own desire, the crown of hope, and so forth.",
    uprightZh:
      '这张牌的画面装得下好几种意思：表面看，是胜利者凯旋；也可以是重大消息，由国王的信使隆重送来；还可以是期盼终于如愿，戴上了希望之冠，等等。',
    reversedEn:
      'Apprehension, fear, as of a victorious enemy at the gate; treachery, disloyalty, as of gates being opened to the enemy; also indefinite delay.',
    reversedZh:
      '担忧、害怕，仿佛得胜的敌人到了城门口；背叛、不忠，仿佛有人给敌人开了城门；也指没有期限的拖延。',
  },
  Seven: {
    uprightEn:
      'It is a card of valour, for, on the surface, six are attacking one, who has, however, the vantage position. On the intellectual plane, it signifies discussion, wordy strife; in business—negotiations, war of trade, barter, competition. It is further a card of success, for the combatant is on the top and his enemies may be unable to reach him.',
    uprightZh:
      '这张牌讲勇气：表面看，是六个打一个，不过这一个占着高处。放到思想上，是讨论、舌战；放到生意上，是谈判、商战、以货易货、竞争。它也讲成功，因为这人站在上头，敌人未必够得着他。',
    reversedEn: 'Perplexity, embarrassments, anxiety. It is also a caution against indecision.',
    reversedZh: '困惑、窘迫、焦虑。也提醒人别犹豫不决。',
  },
  Eight: {
    uprightEn:
      'Activity in undertakings, the path of such activity, swiftness, as that of an express messenger; great haste, great hope, speed towards an end which promises assured felicity; generally, that which is on the move; also the arrows of love.',
    uprightZh:
      '事情正办得起劲，也指办事走的路；迅速，跟送急信的人一样；十分匆忙，满怀希望，快步奔向终点，那里有稳稳的幸福；总之，凡是正在动的都算；也指爱情之箭。',
    reversedEn:
      'Arrows of jealousy, internal dispute, stingings of conscience, quarrels; and domestic disputes for persons who are married.',
    reversedZh: '嫉妒之箭、内部纷争、良心刺痛、争吵；结了婚的人抽到，就指家里吵架。',
  },
  Nine: {
    uprightEn:
      'The card signifies strength in opposition. If attacked, the person will meet an onslaught boldly; and his build shews that he may prove a formidable antagonist. With this main significance there are all its possible adjuncts—delay, suspension, adjournment.',
    uprightZh:
      '讲的是对阵时的力量。有人来攻，牌上这人会大胆迎上去；看他的身板，说不定是个劲敌。除了这层主要的意思，还有它可能带来的种种：耽搁、搁置、延期。',
    reversedEn: 'Obstacles, adversity, calamity.',
    reversedZh: '障碍、逆境、灾难。',
  },
  Ten: {
    uprightEn:
      'A card of many significances, and some of the readings cannot be harmonized. I set aside that which connects it with honour and good faith. The chief meaning is oppression simply, but it is also fortune, gain, any kind of success, and then it is the oppression of these things. It is also a card of false-seeming, disguise, perfidy. The place which the figure is approaching may suffer from the rods that he carries. Success is stultified if the Nine of Swords follows, and if it is a question of a lawsuit, there will be certain loss.',
    uprightZh:
      '这张牌意思很多，有几种解法没法调和。有一说把它跟荣誉、诚信连在一起，本书不取。主要意思就是重压；可它也是好运、获利、各种成功，那时压人的就是这些东西。它还指假象、伪装、背信。牌上的人正走向一处地方，他扛的那些棍子，说不定会让那里遭殃。后面要是跟着宝剑九，成功也是白搭；问的若是官司，必有损失。',
    reversedEn: 'Contrarieties, difficulties, intrigues, and their analogies.',
    reversedZh: '处处不顺、困难、阴谋，以及诸如此类。',
  },
  Page: {
    uprightEn:
      'Dark young man, faithful, a lover, an envoy, a postman. Beside a man, he will bear favourable testimony concerning him. A dangerous rival, if followed by the Page of Cups. Has the chief qualities of his suit. He may signify family intelligence.',
    uprightZh:
      '黑发的年轻男子，忠实；情人、使者、邮差。旁边若是一张男子牌，他会替那人说好话。后面若跟着圣杯侍从，他就是个危险的对手。权杖牌的主要品性，他都有。也可能指家里来的消息。',
    reversedEn:
      'Anecdotes, announcements, evil news. Also indecision and the instability which accompanies it.',
    reversedZh: '逸闻、通告、坏消息。也指犹豫不决，以及随之而来的不安稳。',
  },
  Knight: {
    uprightEn:
      'Departure, absence, flight, emigration. A dark young man, friendly. Change of residence.',
    uprightZh: '动身、离家、逃走、移居他乡。一个黑发的年轻男子，待人友善。搬家。',
    reversedEn: 'Rupture, division, interruption, discord.',
    reversedZh: '破裂、分开、中断、不和。',
  },
  Queen: {
    uprightEn:
      'A dark woman, countrywoman, friendly, chaste, loving, honourable. If the card beside her signifies a man, she is well disposed towards him; if a woman, she is interested in the Querent. Also, love of money, or a certain success in business.',
    uprightZh:
      '黑发女子，住在乡间，友善、贞洁、重情、正派。旁边的牌若指男子，她对那人有好感；若指女子，她关心的是问牌人。也指爱钱，或者生意上有几分成功。',
    reversedEn:
      'Good, economical, obliging, serviceable. Signifies also—but in certain positions and in the neighbourhood of other cards tending in such directions—opposition, jealousy, even deceit and infidelity.',
    reversedZh:
      '善良、节俭、热心、肯帮忙。也指作对、嫉妒，甚至欺骗和不忠，不过要落在某些位置，旁边的牌又都往那边偏，才这么讲。',
  },
  King: {
    uprightEn:
      'Dark man, friendly, countryman, generally married, honest and conscientious. The card always signifies honesty, and may mean news concerning an unexpected heritage to fall in before very long.',
    uprightZh:
      '黑发男子，友善，住在乡间，多半结了婚，诚实，凭良心办事。这张牌总是指诚实，也可能是有消息来，说一笔意外的遗产不久就要到手。',
    reversedEn: 'Good, but severe; austere, yet tolerant.',
    reversedZh: '善良，但严厉；不苟言笑，却能容人。',
  },
};
