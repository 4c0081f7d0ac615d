/*
 * Declares the events screen, whose component is imported only when `load` runs and whose props
 * `given` picks from the app's state.
 */
import { screen } from '@/core/screen';
import { eventList } from '@/events/eventList';

export const eventsScreen = screen({
  key: 'events',
  title: { zh: '日程', en: 'Events' },
  words:
    '一句话、快速新建、语音、隔周、每两周、每月最后、第几个周、多个提醒、同步到系统日历、手表、日程、分类、颜色、地点、工作日程、安排、行程、会议、提醒、ics、event、schedule',
  load: () => import('./EventsScreen').then((file) => file.EventsScreen),
  given: ({ today, settings, read }) => ({
    today,
    events: read(eventList),
    systemOn: settings.showSystemEvents,
  }),
});
