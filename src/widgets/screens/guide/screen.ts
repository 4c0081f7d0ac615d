/*
 * Describes the widget guide to `screen`; its component is imported once `load` is called.
 */
import { screen } from '@/core/screen';

export const widgetGuide = screen({
  key: 'widget',
  title: { zh: '桌面小组件', en: 'Widgets' },
  words: '小组件、桌面、锁屏、卡片、小工具、widget',
  phoneOnly: true,
  load: () => import('./WidgetGuide').then((file) => file.WidgetGuide),
  given: ({ today }) => ({ today }),
});
