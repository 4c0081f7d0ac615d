import type { Element } from '@/daily/calendar/ganZhi';

/** The organs that the old medicine counts under each element. */
export const ORGANS: Record<Element, string> = {
  木: '肝胆（兼筋、目）',
  火: '心与小肠（兼血脉）',
  土: '脾胃（兼肌肉、消化）',
  金: '肺与大肠（兼皮肤、呼吸）',
  水: '肾与膀胱（兼骨、耳）',
};

export const CARE: Record<Element, string> = {
  木: '早睡，少生闷气',
  火: '忙一阵歇一阵',
  土: '三餐准点，吃到七八分饱',
  金: '多去空气好的地方走走',
  水: '保暖，别累过了头',
};
