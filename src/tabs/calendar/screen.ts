/*
 * Declares the calendar screen: its component is imported on demand, and given gathers the clock,
 * the display settings and the stored events, anniversaries and notes into props.
 */
import { anniversaryList } from '@/birthdays/anniversaryList';
import { screen } from '@/core/screen';
import { eventList } from '@/events/eventList';
import { notesRecord } from '@/notes/notesRecord';

export const calendar = screen({
  key: 'calendar',
  title: { zh: '万年历', en: 'Calendar' },
  words:
    '周视图、一周日程、生日显示、日历、日视图、时间轴、按小时、月历、农历、阴历、黄历、老黄历、宜忌、今天宜什么、calendar、lunar、almanac',
  load: () => import('./CalendarScreen').then((file) => file.CalendarScreen),
  // Settings are picked one by one, so a new one reaches the component only once it is added here.
  given: ({ now, today, settings, read }) => ({
    now,
    today,
    calendarView: settings.calendarView,
    weekStart: settings.weekStart,
    showWeekNumbers: settings.showWeekNumbers,
    showAlmanac: settings.showAlmanac,
    showFaith: settings.showFaith,
    zhaiKind: settings.zhaiKind,
    events: read(eventList),
    anniversaries: read(anniversaryList),
    notes: read(notesRecord),
  }),
});
