/*
 * Describes the widget guide as a screen that depends on hasWidgets and imports its component only
 * when loaded.
 */
import { screen } from '@/core/screen';
import { hasWidgets } from '@/platform/hasWidgets';

export const widgetGuide = screen({
  key: 'widget',
  title: { zh: '桌面小组件', en: 'Widgets' },
  exists: hasWidgets,
  load: () => import('./WidgetGuide').then((file) => file.WidgetGuide),
  given: ({ today }) => ({ today }),
});
