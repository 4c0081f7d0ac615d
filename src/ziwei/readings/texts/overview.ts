import type { PalaceName } from './names';

/** The palaces that can hold the body palace: which one it is follows from the hour of birth. */
export type BodyPalaceName = Extract<
  PalaceName,
  '命宫' | '夫妻' | '财帛' | '迁移' | '官禄' | '福德'
>;

export const BODY_IN: Partial<Record<BodyPalaceName, string>> = {
  命宫: '身宫与命宫重在一处，子时、午时出生的人都是这样。传统上认为年轻时什么性情，中年以后大体还是什么性情，想改的习惯得自己动手改，换个环境帮不上太多。',
  迁移: '身宫落在迁移宫，年岁越长，越倾向于到外面去找位置：换城市、常出差、跟生人打交道，都比守着老地方有劲。住处不妨挑在出门方便的地段。',
};

interface FiveClassText {
  /** Follows the name of the class, without a full stop. */
  text: string;
  /** The nominal age at which the first decade begins. */
  start: number;
}

/** The five-elements classes under the names that the engine gives them. */
export const FIVE_CLASS: Record<string, FiveClassText> = {
  水二局: {
    text: '山涧、井泉、江河、大海都归这一局，传统上取它随地势转弯的性子',
    start: 2,
  },
  土五局: {
    text: '说的不是田里的泥，多是城墙、屋瓦和驿路上的土，传统上看作压得实、经得起踩的底子',
    start: 5,
  },
};
