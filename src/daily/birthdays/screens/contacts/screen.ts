/*
 * Describes the contact import as a screen: its component is loaded on demand and given the
 * current list of birthdays and anniversaries.
 */
import { screen } from '@/core/screen';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { isPhone } from '@/platform/isPhone';

export const contactImport = screen({
  key: 'contacts',
  title: { zh: '从通讯录导入生日', en: 'Import birthdays' },
  // Browsers know no contacts.
  exists: isPhone,
  load: () => import('./ContactImportScreen').then((file) => file.ContactImportScreen),
  given: ({ read }) => ({ anniversaries: read(anniversaryList) }),
});
