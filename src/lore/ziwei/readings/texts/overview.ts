import type { FiveElementsClass, PalaceName } from '@/lore/ziwei-engine/names';

interface BodyText {
  text: string;
  /** What matters more from then on. */
  matter: string;
}

/** The body palace can lie in these: which one it is follows from the hour of birth. */
export const BODY_IN: Partial<Record<PalaceName, BodyText>> = {
  命宫: {
    text: '身宫与命宫重在一处，子时、午时出生的人都是这样。年轻时什么性情，中年以后大体还是什么性情，想改的习惯得自己动手改，换个环境帮不上太多。',
    matter: '自己的主张',
  },
  夫妻: {
    text: '巳时、亥时出生的人，身宫落在夫妻宫。往后做事有没有劲，多半看跟最亲近的人合不合拍；没有伴侣的，就看最常说话的那一位。要换工作、换城市，先听听这个人怎么想。',
    matter: '感情',
  },
  财帛: {
    text: '身宫落在财帛宫，越往后越肯在钱上用心，怎么挣、怎么留，都要自己弄明白才安心。学理财从自家的水电费看起，比从股票看起稳当。',
    matter: '钱怎么用',
  },
  迁移: {
    text: '身宫落在迁移宫，年岁越长，越想到外面去找位置：换城市、常出差、跟生人打交道，都比守着老地方有劲。住处可以挑在出门方便的地段。',
    matter: '外面的天地',
  },
  官禄: {
    text: '身宫落在官禄宫，精神往往从做事里来，真到了退休，也想找个地方接着上班。有一门年纪大了还做得动的手艺最好，修表、教书、看稿子都算。',
    matter: '工作',
  },
  福德: {
    text: '身宫落在福德宫，丑时、未时出生的人如此。年轻时图热闹，中年以后更看重日子合不合心意，为一个爱好搬家，也说得出口。家里的开销，可以给兴趣单列一项。',
    matter: '兴趣',
  },
};

/** What stands for each class; it follows the name and a comma, without a full stop. */
export const FIVE_CLASS: Record<FiveElementsClass, string> = {
  水二局: '山涧、井泉、江河、大海都归这一局，古人取它随地势转弯的性子',
  木三局: '杨柳、松柏、桑树、石榴都在里头，有的成材，有的养蚕，古人看重它一圈一圈慢慢长的耐心',
  金四局: '金有的还混在沙里、沉在海底，有的已经打成了剑和发钗，共同处是要经过淘洗和敲打才见用处',
  土五局: '说的不是田里的泥，多是城墙、屋瓦和驿路上的土，压得实，经得起踩',
  火六局: '炉火、灯火、山火、雷火和天上的日头都算在内，照得远，也要有人看着',
};
