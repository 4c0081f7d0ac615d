/*
 * Gives each element two ready sentences for advice, one on its signs and one on its trades; the
 * Record type demands an entry for all five.
 */
import type { Element } from '@/daily/calendar/ganZhi';

interface Correspondence {
  /** Directions, seasons, colours and numbers. */
  signs: string;
  /**
   * A finished sentence like signs, with its own 。, so add no punctuation after it.
   */
  trades: string;
}

/** What belongs to each element in everyday life. */
export const CORRESPONDENCES: Record<Element, Correspondence> = {
  木: {
    signs: '木在东方，属春天，颜色是青和绿，数字是三、八。',
    trades: '教育、文化出版、园艺林业、家具纺织和中医药，都算木的行当。',
  },
  火: {
    signs: '南方和夏天属火，红、紫、橙是它的颜色，二、七是它的数字。',
    trades: '行业里有能源电力、电子、餐饮、传媒演艺、照明。',
  },
  土: {
    signs: '土居中间，也占东北和西南，四季的末尾归它。颜色是黄、棕、米色，数字是五、十。',
    trades: '房地产、建筑、农业、仓储、中介、行政管理都靠着土。',
  },
  金: {
    signs: '西方属金，季节是秋天，颜色取白、金、银，数字取四、九。',
    trades: '金融、机械五金、汽车、法律、精密制造，吃的是金的饭。',
  },
  水: {
    signs: '水归北方和冬天，黑、蓝、灰都是它，数字是一、六。',
    trades: '物流航运、贸易、旅游、水产，还有咨询与传播，讲的都是流动。',
  },
};
