import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { goTo, SCREEN_KEYS, settle, startFor } from '../scripts/browser/screens';
import { journey } from './journey';

journey.for(SCREEN_KEYS)('the screen %s opens', async (screen, { open }) => {
  const page = await open({ screen: startFor(screen), stored: SAMPLE_DATA });
  await goTo(page, screen);
  await settle(page);
  if (await page.getByText('这一页没能打开').isVisible()) throw new Error(`${screen} is not drawn`);
});
