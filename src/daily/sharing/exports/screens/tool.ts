/*
 * Describes the export screen as a tool of the calendar group, with its title, its tile and a
 * loader.
 */
import { tool } from '@/core/screen';

export const calendarExport = tool({
  key: 'export',
  title: { zh: '导出与打印', en: 'Export & print' },
  tile: {
    group: 'calendar',
    icon: 'print-outline',
    text: {
      zh: '节假日节气导入系统日历，打印月历 PDF',
      en: 'Holidays & solar terms to your calendar; printable month PDF',
    },
  },
  // The dynamic import keeps the screen's code out until load is called.
  load: () => import('./ExportScreen').then((file) => file.ExportScreen),
  given: ({ today }) => ({ today }),
});
