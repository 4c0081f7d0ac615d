/*
 * Holds the words of the export screen in Chinese and English, under the same keys in both. Some
 * keys are looked up by value: those in kinds by each entry of KINDS, and the ones for failures by
 * the name an export reports. Renaming such a key therefore means changing the code that supplies
 * it.
 */
import { counted } from '@/base/language/counted';

export const TEXTS = {
  zh: {
    working: '正在生成…',
    notMade: '这台设备上生成失败了，可以稍后再试。',
    notShared: '没能分享出去，可以稍后再试。',
    notPrinted: '没能打开打印，可以稍后再试。',
    ics: '导出到系统日历',
    icsIntro:
      '生成一份 .ics 日历文件，用「日历」、Google 日历或 Outlook 打开就能导入。全天事件、不带提醒；重复导入会更新同一条，不会叠出两份。',
    kinds: {
      holidays: '放假与调休',
      terms: '二十四节气',
      festivals: '传统与公历节日',
      lunar: '初一、十五',
    },
    range: '时间范围',
    years: (count: number) => `${count} 年`,
    // Both dates are included, as windowOf gives them: one year from 2025-06-10 reads 2025-06-10 至
    // 2026-06-09.
    preview: (from: string, to: string, count: number) => `${from} 至 ${to}，共 ${count} 条`,
    // The year is the last one with a holiday table, not the end of the chosen range.
    known: (year: number) =>
      `放假安排目前收录到 ${year} 年（国办通知）；之后的年份等公布了再导一次。`,
    shareIcs: '生成 .ics 并分享',
    print: '打印月历',
    printIntro: '按 A4 横版排好，每月一页：公历、农历、节日节气、放假「休」与调休「班」。',
    start: '从哪个月开始',
    months: '几个月',
    // Twelve gets a name of its own, while 3 reads 3 个月.
    count: (count: number) => (count === 12 ? '一整年' : `${count} 个月`),
    mine: '带上我的日程与纪念日',
    sharePdf: '生成 PDF 并分享',
    printNow: '直接打印',
    pdfInDialog: '要存成 PDF，在打印窗口里选「另存为 PDF」。',
  },
  en: {
    working: 'Working…',
    notMade: 'Could not create the file on this device.',
    notShared: 'The file could not be shared. Please try again.',
    notPrinted: 'Printing could not be started. Please try again.',
    ics: 'Export to your calendar',
    icsIntro:
      'Creates an .ics file that Apple Calendar, Google Calendar or Outlook can import. All-day entries with Chinese titles, without alerts; importing again updates rather than duplicates.',
    kinds: {
      holidays: 'Public holidays and workdays in China',
      terms: 'Solar terms',
      festivals: 'Festivals',
      lunar: '1st & 15th lunar days',
    },
    range: 'Range',
    years: (count: number) => counted(count, 'year'),
    preview: (from: string, to: string, count: number) => `${from} – ${to}: ${count} entries`,
    known: (year: number) =>
      `China’s holidays are known up to ${year}; export again once later years are announced.`,
    shareIcs: 'Create .ics & share',
    print: 'Print a month calendar',
    printIntro:
      'In Chinese, on A4 landscape, one month per page: lunar dates, festivals, solar terms, and days off (休) and workdays (班) in China.',
    start: 'Starting month',
    months: 'Months',
    // A bare number is enough, as the label above the choices says Months.
    count: (count: number) => (count === 12 ? 'Full year' : `${count}`),
    mine: 'Include my events & anniversaries',
    sharePdf: 'Create PDF & share',
    printNow: 'Print',
    pdfInDialog: 'For a PDF, choose Save as PDF in the print dialog.',
  },
};
