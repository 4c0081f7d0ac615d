import type { TenGod } from '../tenGods';

/** What a day, week, month or year under a ten god is about, and one thing to do in it. */
export const TEN_GOD_ADVICE: Record<TenGod, { theme: string; action: string }> = {
  比肩: {
    theme: '同侪与协作，适合并肩推进但注意资源分摊',
    action: '主动约一次平级协作，明确分工与边界。',
  },
  劫财: {
    theme: '竞争与分利，钱财往来要留凭据',
    action: '检查一笔合作或借贷，把口头约定落成文字。',
  },
  食神: {
    theme: '表达与产出，适合创作、教学与交付',
    action: '完成一个可展示的产出并公开它。',
  },
  伤官: {
    theme: '才华外放但易冲撞规则，收着说话',
    action: '重要沟通先写草稿，删掉情绪化表达再发。',
  },
  偏财: {
    theme: '流动机会与意外之财，宜快进快出不贪仓',
    action: '评估一个短线机会，设好止损再参与。',
  },
  正财: {
    theme: '正财稳定，适合谈薪、报价与固定收入',
    action: '梳理固定收支，谈一次该谈的价格。',
  },
  七杀: {
    theme: '压力与挑战并存，扛住就是话语权',
    action: '把最难的一件事排在精力最好的时段。',
  },
  正官: {
    theme: '规则与名分，适合晋升、考试、签约',
    action: '推进一件需要盖章/审批/署名的正式事项。',
  },
  偏印: {
    theme: '钻研与独处，适合学习但防思虑过度',
    action: '安排一段不受打扰的深度学习时间。',
  },
  正印: {
    theme: '贵人与庇护，适合求助、进修、养身',
    action: '向一位长辈或前辈请教一个具体问题。',
  },
};
