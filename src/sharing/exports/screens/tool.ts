/*
 * Declares the export and print tool: its tile in the calendar group, its search words, and a
 * component that is loaded on demand and given today's date.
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
  words:
    '导出、打印、月历、PDF、打印日历、系统日历、导入日历、ics、订阅、节假日导出、节气导出、export、print',
  load: () => import('./ExportScreen').then((file) => file.ExportScreen),
  given: ({ today }) => ({ today }),
});
