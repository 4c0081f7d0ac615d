/*
 * Names the organs of each element and the everyday habits that look after them.
 */
import type { Element } from '@/daily/calendar/ganZhi';
import type { Told } from '@/lore/pillars/ages';

/** The organs that the old medicine counts under each element. */
export const ORGANS: Record<Element, string> = {
  木: '肝胆（兼筋、目）',
  火: '心与小肠（兼血脉）',
  土: '脾胃（兼肌肉、消化）',
  金: '肺与大肠（兼皮肤、呼吸）',
  水: '肾与膀胱（兼骨、耳）',
};

/**
 * Clauses without a closing 。, unlike whole sentences; 金 has one wording for all ages.
 */
export const CARE: Record<Element, Told> = {
  木: { child: '早些睡，多到有树的地方跑跑', grown: '早睡，少生闷气' },
  火: { child: '玩一阵歇一阵', grown: '忙一阵歇一阵' },
  土: { child: '三餐准点，零食放在饭后', grown: '三餐准点，吃到七八分饱' },
  金: '多去空气好的地方走走',
  水: { child: '多喝水，出汗了换件干衣服', grown: '保暖，别累过了头' },
};
