import { screen } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';

export const contactImport = screen({
  key: 'contacts',
  title: { zh: '从通讯录导入生日', en: 'Import birthdays' },
  phoneOnly: true,
  load: () => import('./ContactImportScreen').then((file) => file.ContactImportScreen),
  given: ({ read }) => ({ anniversaries: read(anniversaryList) }),
});
