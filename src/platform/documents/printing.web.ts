export const canMakePdf: boolean = false;

/**
 * Holds the last document. It stays on the page, because some browsers read it until their dialog
 * has closed, and don't say when.
 */
let frame: HTMLIFrameElement | undefined;

/** Opens the print dialog on an HTML document, which stands in a frame that nobody sees. */
export async function printHtml(html: string): Promise<void> {
  frame?.remove();
  const printed = document.createElement('iframe');
  frame = printed;
  printed.setAttribute('aria-hidden', 'true');
  printed.tabIndex = -1;
  // Browsers print a frame that isn't displayed at all as a blank page.
  printed.style.cssText = 'position: fixed; width: 0; height: 0; border: 0';
  printed.srcdoc = html;
  await new Promise((loaded) => {
    printed.onload = loaded;
    document.body.append(printed);
  });
  printed.contentWindow?.print();
}

export function makePdf(_html: string): Promise<never> {
  return Promise.reject(new Error('browsers make a PDF from their print dialog'));
}
