import { screen } from '@/core/screen';

export const widgetGuide = screen({
  key: 'widget',
  title: { zh: '桌面小组件', en: 'Widgets' },
  phoneOnly: true,
  load: () => import('./WidgetGuide').then((file) => file.WidgetGuide),
  given: ({ today }) => ({ today }),
});
