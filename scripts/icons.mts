import { writeFile } from 'node:fs/promises';
import { openBrowser } from './browser/chromium';

/**
 * Draws the app's icons into assets/: mountains in the morning mist and a cinnabar sun, on paper.
 * Run it again after a change here: npx tsx scripts/icons.mts
 */

const PAPER = '#F5F0E6';

/** On a square of 1024. The mist is paper, laid over the foot of each ridge. */
const SCENE = `
  <rect width="1024" height="1024" fill="${PAPER}"/>
  <circle cx="664" cy="346" r="112" fill="#B4402F"/>
  <path fill="#C9CDBD" d="M0 586 C150 546 232 376 330 318 C396 280 446 376 520 432 C610 500 700 416 782 396 C880 374 940 486 1024 526 V1024 H0 Z"/>
  <path fill="${PAPER}" d="M0 622 C180 586 300 606 470 598 C640 590 820 566 1024 596 V1024 H0 Z"/>
  <path fill="#8B9A86" d="M0 746 C120 716 210 646 300 636 C400 626 450 706 560 694 C680 680 740 556 836 550 C920 546 970 636 1024 666 V1024 H0 Z"/>
  <path fill="${PAPER}" d="M0 780 C200 746 380 782 560 766 C740 750 880 746 1024 768 V1024 H0 Z"/>
  <path fill="#4A5C4E" d="M0 896 C140 836 260 808 400 820 C560 834 640 886 780 876 C890 868 960 832 1024 820 V1024 H0 Z"/>
`;

const ICONS = [
  // Inside the app, on the splash and in the browser's tab: a sheet with round corners.
  {
    file: 'icon.png',
    size: 256,
    drawing: `<clipPath id="sheet"><rect width="1024" height="1024" rx="246"/></clipPath>
      <g clip-path="url(#sheet)">${SCENE}</g>`,
  },
  // Phones cut the corners themselves; Android also shows no more than the middle two thirds.
  { file: 'launcher.png', size: 1024, drawing: SCENE },
  {
    file: 'launcher-android.png',
    size: 1024,
    drawing: `<rect width="1024" height="1024" fill="${PAPER}"/>
      <g transform="translate(128 128) scale(0.75)">${SCENE}</g>`,
  },
  // Beside a notification Android draws only the shape, in one colour and very small.
  {
    file: 'notification.png',
    size: 96,
    drawing: `<g fill="#FFF">
      <circle cx="700" cy="262" r="122"/>
      <path d="M40 700 C160 620 240 330 380 330 C510 330 560 580 690 540 C800 500 880 560 984 640 C800 740 640 760 480 700 C320 650 180 650 40 700 Z"/>
      <path d="M40 790 C180 740 320 740 480 790 C640 840 800 830 984 730 V900 H40 Z"/>
    </g>`,
  },
];

const browser = await openBrowser();
const page = await browser.newPage();
for (const { file, size, drawing } of ICONS) {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(
    `<body style="margin: 0"><svg viewBox="0 0 1024 1024" style="display: block">${drawing}</svg>`,
  );
  await writeFile(`assets/${file}`, await page.screenshot({ omitBackground: true }));
}
await browser.close();
