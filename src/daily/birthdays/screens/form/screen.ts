import { screen } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { remindersSwitch } from '@/daily/reminders/remindersSwitch';

export const anniversaryForm = screen({
  key: 'annForm',
  title: ({ read }, { id }) =>
    read(anniversaryList).some((record) => record.id === id)
      ? { zh: '编辑', en: 'Edit' }
      : { zh: '添加', en: 'Add' },
  isForm: true,
  insideOnly: true,
  load: () => import('./AnniversaryForm').then((file) => file.AnniversaryForm),
  given: ({ read, today }) => ({
    anniversaries: read(anniversaryList),
    remindersOn: read(remindersSwitch) === 1,
    today,
  }),
});
