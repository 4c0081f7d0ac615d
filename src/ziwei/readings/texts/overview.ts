import type { FiveElementsClass } from '@/ziwei-engine/names';
import type { PalaceName } from './names';

/** The palaces that can hold the body palace: which one it is follows from the hour of birth. */
export type BodyPalaceName = Extract<
  PalaceName,
  '命宫' | '夫妻' | '财帛' | '迁移' | '官禄' | '福德'
>;

export const BODY_IN: Record<BodyPalaceName, string> = {
  命宫: '身宫与命宫重在一处，子时、午时出生的人都是这样。传统上认为年轻时什么性情，中年以后大体还是什么性情，想改的习惯得自己动手改，换个环境帮不上太多。',
  夫妻: '巳时、亥时出生的人，身宫落在夫妻宫。往后做事有没有劲，传统上认为多半看跟最亲近的人合不合拍；没有伴侣的，就看最常说话的那一位。要换工作、换城市，先听听这个人怎么想。',
  财帛: '身宫落在财帛宫，多半越往后越肯在钱上用心，怎么挣、怎么留，都要自己弄明白才安心。学理财从自家的水电费看起，比从股票看起稳当。',
  迁移: '身宫落在迁移宫，年岁越长，越倾向于到外面去找位置：换城市、常出差、跟生人打交道，都比守着老地方有劲。住处不妨挑在出门方便的地段。',
  官禄: '身宫落在官禄宫，精神往往从做事里来，真到了退休，也想找个地方接着上班。趁早练一门年纪大了还做得动的手艺，修表、教书、看稿子都算。',
  福德: '身宫落在福德宫，丑时、未时出生的人如此。年轻时图热闹，中年以后往往更看重日子合不合心意，为一个爱好搬家，也说得出口。家里的开销，不妨给兴趣单列一项。',
};

/** What stands for each class; it follows the name and a comma, without a full stop. */
export const FIVE_CLASS: Record<FiveElementsClass, string> = {
  水二局: '山涧、井泉、江河、大海都归这一局，传统上取它随地势转弯的性子',
  木三局: '杨柳、松柏、桑树、石榴都在里头，有的成材，有的养蚕，传统上看重它一圈一圈慢慢长的耐心',
  金四局: '金有的还混在沙里、沉在海底，有的已经打成了剑和发钗，共同处是要经过淘洗和敲打才见用处',
  土五局: '说的不是田里的泥，多是城墙、屋瓦和驿路上的土，传统上看作压得实、经得起踩的底子',
  火六局: '炉火、灯火、山火、雷火和天上的日头都算在内，传统上取它照得远、也要有人看着的脾性',
};
