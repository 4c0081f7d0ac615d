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
  木: '规律作息、少熬夜、保持情绪舒展',
  火: '劳逸结合、避免长期紧绷',
  土: '饮食有节、三餐规律',
  金: '注意呼吸道保养、多到空气清新的地方活动',
  水: '注意保暖、不过度劳累',
};
