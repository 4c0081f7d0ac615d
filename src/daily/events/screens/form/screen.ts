import { screen } from '@/core/screen';
import { eventList } from '@/daily/events/eventList';
import { remindersSwitch } from '@/daily/reminders/remindersSwitch';

export const eventForm = screen({
  key: 'eventForm',
  title: ({ read }, { draft }) =>
    read(eventList).some(({ id }) => id === draft.id)
      ? { zh: '编辑日程', en: 'Edit event' }
      : { zh: '新建日程', en: 'New event' },
  isForm: true,
  insideOnly: true,
  load: () => import('./EventForm').then((file) => file.EventForm),
  given: ({ read }) => ({
    events: read(eventList),
    remindersOn: read(remindersSwitch) === 1,
  }),
});
