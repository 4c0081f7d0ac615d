import { Orientation, printAsync, printToFileAsync } from 'expo-print';

/** A4 in points. */
const PAGES = {
  /** Documents bring their own margins. */
  landscape: { width: 842, height: 595 },
  /**
   * For texts that run over several pages. Their style also names the margins, but iPhones ignore
   * it.
   */
  portrait: { width: 595, height: 842, margins: { top: 37, bottom: 37, left: 48, right: 48 } },
};

/** Otherwise Android enlarges a document's letters as it does the phone's, and lines run over the page. */
const AS_WRITTEN = { textZoom: 100 };

/** Whether a document can be kept as a file; else the print dialog has to do it. */
export const canMakePdf: boolean = true;

/**
 * Opens the print dialog on an HTML document with landscape pages; the user may close it without
 * printing. Throws when it can't be opened.
 */
export async function printHtml(html: string): Promise<void> {
  try {
    await printAsync({
      html,
      ...PAGES.landscape,
      ...AS_WRITTEN,
      orientation: Orientation.landscape,
    });
  } catch (error) {
    if ((error as { code?: unknown }).code !== 'ERR_PRINT_INCOMPLETE') throw error;
  }
}

/** Writes an HTML document as a PDF. Gives its address and how many pages it has. */
export function makePdf(
  html: string,
  page: keyof typeof PAGES = 'landscape',
): Promise<{ uri: string; numberOfPages: number }> {
  return printToFileAsync({ html, ...PAGES[page], ...AS_WRITTEN });
}
