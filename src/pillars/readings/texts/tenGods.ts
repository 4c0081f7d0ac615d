import type { Position, TenGod } from './keys';

/** What each place in the chart stands for. */
export const POSITION_MEANING: Record<Position, string> = {
  年干: '年干主祖上门第与早年环境（「年为根」）',
  月干: '月干主父母兄弟、青年时期与事业平台（「月为苗」）',
  时干: '时干主子女晚辈、晚年与个人志向（「时为果」）',
  年支: '年支主祖业根基与幼年所处的环境',
  月支: '月支即月令，是格局的根本，也主家庭与事业根基',
  日支: '日支为配偶宫，也代表自身内在（「日为花」）',
  时支: '时支为子女宫，也主晚年归宿',
};

/** What a ten god means at each place. */
export const TEN_GOD_AT: Record<Position, Partial<Record<TenGod, string>>> = {
  年干: {},
  月干: {
    七杀: '月干见七杀，传统上认为家里管得严，刚工作就挑重担，本领多半是逼出来的；旁有食神或印星，压力更能用到正处。',
  },
  时干: {},
  年支: {
    偏印: '年支本气为偏印，传统上认为幼年常由祖辈或亲戚带着，独自也能玩半天。',
  },
  月支: {},
  日支: {},
  时支: {},
};
