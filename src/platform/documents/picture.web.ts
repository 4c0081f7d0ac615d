import type { View } from 'react-native';

/** Dots to a pixel of the page: as many as the best phones have, whatever the screen of this one. */
const SCALE = 3;

/**
 * Draws a view as a PNG and gives its address. Browsers draw no element onto a canvas, but an SVG that
 * holds a copy of it, together with the page's styles. Texts and colours come along, images and icons don't.
 */
export async function pictureOf(view: View): Promise<string> {
  // On a page, a view is its element.
  const element = view as unknown as HTMLElement;
  const { width, height } = element.getBoundingClientRect();
  const drawing = new Image();
  drawing.src = `data:image/svg+xml,${encodeURIComponent(svgOf(element, width, height))}`;
  await drawing.decode();
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * SCALE);
  canvas.height = Math.round(height * SCALE);
  canvas.getContext('2d')?.drawImage(drawing, 0, 0, canvas.width, canvas.height);
  return new Promise((resolve, reject) => {
    canvas.toBlob((png) => {
      if (png) resolve(URL.createObjectURL(png));
      else reject(new Error('the browser made no picture'));
    });
  });
}

function svgOf(element: HTMLElement, width: number, height: number): string {
  const svg = document.createElementNS('http://www.w3.org/2000/svg', 'svg');
  // The language decides in which shapes Chinese characters are drawn.
  svg.setAttribute('xml:lang', document.documentElement.lang);
  const styles = document.createElement('style');
  styles.textContent = [...document.styleSheets]
    .flatMap(({ cssRules }) => [...cssRules])
    .map(({ cssText }) => cssText)
    .join('\n');
  const content = document.createElementNS(svg.namespaceURI, 'foreignObject');
  content.append(styles, element.cloneNode(true));
  svg.append(content);
  for (const each of [svg, content]) {
    each.setAttribute('width', `${width}`);
    each.setAttribute('height', `${height}`);
  }
  return new XMLSerializer().serializeToString(svg);
}
