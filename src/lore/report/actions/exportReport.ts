/*
 * Builds the report's HTML from the chart and the app's current settings, then hands it either to
 * PDF making and sharing or to the print dialog. One try block covers the whole path, and a
 * variable that changes along the way holds the message for the step in progress.
 */
import { dateText } from '@/base/dates';
import { late } from '@/base/lateModule';
import { app } from '@/core/state';
import { reasonOf, textsOf, wantsTraditional } from '@/core/texts';
import type { NatalPillars } from '@/lore/pillars/natal';
import { notify } from '@/platform/dialog';
import { shareFile } from '@/platform/documents/files';
import { canMakePdf, makePdf, printHtml } from '@/platform/documents/printing';
import type { Born } from '../reportHtml';

/**
 * Shares a chart as a PDF, or opens the print dialog if only that can make one. If a step fails, it tells
 * the user which.
 */
export async function exportReport(chart: NatalPillars, born: Born): Promise<void> {
  const { title, notMade, notShared, notPrinted } = textsOf(TEXTS);
  let failure = notMade;
  try {
    // Imported inside the try, so a module that fails to load is told as a report that could not
    // be made.
    const { reportHtml } = await late(import('../reportHtml'));
    const { now, settings } = app();
    const traditional = wantsTraditional(settings);
    const html = reportHtml({ chart, born, today: dateText(now), traditional });
    if (canMakePdf) {
      const { uri } = await makePdf(html, 'portrait');
      // The PDF exists from here on. Set before makePdf, this would report a failed PDF as a
      // sharing problem.
      failure = notShared;
      const name = `lanshu-chart-${chart.moment.date}.pdf`;
      await shareFile({ uri, name, type: 'application/pdf', title });
    } else {
      failure = notPrinted;
      await printHtml(html);
    }
  } catch (error) {
    notify(title, reasonOf(error, failure));
  }
}

const TEXTS = {
  zh: {
    title: '导出',
    notMade: '命盘报告没能生成，可以稍后再试。',
    notShared: '当前设备暂不支持系统分享。',
    notPrinted: '没能打开打印，可以稍后再试。',
  },
  en: {
    title: 'Export',
    notMade: 'The chart report could not be created. Please try again.',
    notShared: 'Sharing is not available on this device.',
    notPrinted: 'Printing could not be started. Please try again.',
  },
};
