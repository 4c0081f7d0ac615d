import type { TenGod } from './keys';

/** Ten years under a ten god… */
export const LUCK_TEN_GOD: Partial<Record<TenGod, string>> = {
  比肩: '比肩运，传统上主凡事靠自己、常与同辈打交道，宜单干或合伙；身弱者得帮手，身强者防固执。',
  正财: '正财运，传统上主踏实积累，工资、存款和家用是这十年的重心，宜记账、少冒险。',
};

/** …one year… */
export const YEAR_TEN_GOD: Partial<Record<TenGod, string>> = {
  伤官: '伤官之年，传统上主点子多、憋不住话，宜试新办法、拿出作品，开口留三分余地。',
  正印: '正印之年，传统上主学习与长辈相助，宜进修、考证，把拖着的手续一次办齐。',
};

/** …and one month. */
export const MONTH_TEN_GOD: Record<TenGod, string> = {
  比肩: '同辈往来多，适合自主推进',
  劫财: '人际活跃，开销宜节制',
  食神: '心情舒展，适合兴趣与休养',
  伤官: '表达欲强，言谈宜留余地',
  偏财: '机会与社交增多',
  正财: '务实积累，按部就班',
  七杀: '任务较多，宜调节节奏',
  正官: '职责与规则之事较多',
  偏印: '适合钻研与独处思考',
  正印: '适合学习与文书之事',
};

/** Ten years in which the day master passes through one of its twelve stages. */
export const DI_SHI_TEXT = {
  沐浴: '日主行至沐浴之地，传统上主新鲜事多，兴趣和感情都活泛，宜先试再定。',
  死: '日主行至十二长生的第八位（气势收敛之地），传统上主静多于动，宜收尾、定计划。',
} as const satisfies Record<string, string>;
