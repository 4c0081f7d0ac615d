import { Orientation, printAsync, printToFileAsync } from 'expo-print';

/** A4 on its side, in points. What is printed brings its own margins. */
const PAGE = { width: 842, height: 595 };

/** Whether a document can be kept as a file; else the print dialog has to do it. */
export const canMakePdf = true;

/**
 * Opens the print dialog on an HTML document; the user may close it without printing. Throws when it
 * can't be opened.
 */
export async function printHtml(html: string): Promise<void> {
  try {
    await printAsync({ html, ...PAGE, orientation: Orientation.landscape });
  } catch (error) {
    if ((error as { code?: unknown }).code !== 'ERR_PRINT_INCOMPLETE') throw error;
  }
}

/** Writes an HTML document as a PDF and gives its address. */
export async function makePdf(html: string): Promise<string> {
  const { uri } = await printToFileAsync({ html, ...PAGE });
  return uri;
}
