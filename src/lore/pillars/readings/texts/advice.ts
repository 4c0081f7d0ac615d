import type { Element } from '@/daily/calendar/ganZhi';

/** What belongs to each element in everyday life. */
export const CORRESPONDENCES: Record<
  Element,
  Record<'direction' | 'colours' | 'trades' | 'numbers' | 'season', string>
> = {
  木: {
    direction: '东方',
    colours: '青色、绿色',
    trades: '教育、文化出版、园艺林业、家具纺织、中医药',
    numbers: '三、八',
    season: '春',
  },
  火: {
    direction: '南方',
    colours: '红色、紫色、橙色',
    trades: '能源电力、电子、餐饮、传媒演艺、照明',
    numbers: '二、七',
    season: '夏',
  },
  土: {
    direction: '中部（本地）及东北、西南',
    colours: '黄色、棕色、米色',
    trades: '房地产、建筑、农业、仓储、中介、行政管理',
    numbers: '五、十',
    season: '四季末',
  },
  金: {
    direction: '西方',
    colours: '白色、金色、银色',
    trades: '金融、机械五金、汽车、法律、精密制造',
    numbers: '四、九',
    season: '秋',
  },
  水: {
    direction: '北方',
    colours: '黑色、蓝色、灰色',
    trades: '物流航运、贸易、旅游、水产、咨询与传播',
    numbers: '一、六',
    season: '冬',
  },
};
