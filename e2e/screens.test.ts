import { allRecords } from '@/platform/storage/storedRecord';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { goTo, SCREEN_KEYS, settle, startFor } from '../scripts/browser/screens';
import { journey } from './journey';

journey.for(SCREEN_KEYS)('the screen %s opens', async (screen, { open }) => {
  const page = await open({ screen: startFor(screen), stored: SAMPLE_DATA });
  await goTo(page, screen);
  await settle(page);
  if (await page.getByText('这一页没能打开').isVisible()) throw new Error(`${screen} is not drawn`);
});

const RECORDS = [
  ...allRecords().map(({ key }) => key),
  // No screen’s declaration leads to these.
  'lanshu.settings.v1',
  'lanshu.unsaved.v1',
  'lanshu.notifications.v1',
];

/**
 * What no version of the app has ever stored. Every other one is empty, and passed over without a
 * word: of the settings and the unsaved forms, which follow each other, one always says something.
 */
const NONSENSE = [
  null,
  7,
  [],
  'text',
  {},
  [{ id: 'x', name: 7, title: '?', date: '2025-02-30', longitude: 1e300 }],
  [null],
  { todos: 7, memos: [null], lists: {}, lang: ['en'], utcOffset: '8' },
  [[]],
  { 1: [{ screen: 'eventForm', at: {} }, null] },
];

journey.for(SCREEN_KEYS.map((screen, turn) => [screen, turn] as const))(
  'whatever is stored, the app opens at %s and says that something is wrong',
  async ([screen, turn], { open }) => {
    const stored = RECORDS.map((key, index) => [key, NONSENSE[(turn + index) % NONSENSE.length]]);
    const page = await open({ screen, stored: Object.fromEntries(stored) });
    await page.getByRole('alertdialog').getByText('没有删掉').waitFor();
    await settle(page);
    if (await page.getByText('这一页没能打开').isVisible())
      throw new Error(`${screen} is not drawn`);
  },
);
