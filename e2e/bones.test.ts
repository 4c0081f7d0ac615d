/*
 * Checks the weighing of a birth in three places: opened from the history, entered anew, and shown
 * with a saved birthday. The mark on the share button tells whether a reading came from the
 * history or has just been saved, and the journeys wait for it before they go on. The history at
 * the end shows which readings were replaced and which were kept.
 */
import { expect } from 'vitest';
import { setClock, tap } from '../scripts/browser/app';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey, turn } from './journey';

/**
 * The payload holds only the birth, without its weight, so the total on the screen has to be
 * worked out again from the lunar date.
 */
const WEIGHED = {
  id: 'r9',
  kind: 'bone',
  createdAt: '2025-10-05T02:00:00.000Z',
  title: '称骨 · 外公 · 三两九钱',
  subtitle: '农历 1984-01-01 00:30',
  payload: {
    ...{ date: '1984-01-01', time: '00:30', calendar: 'lunar', leapMonth: false },
    name: '外公',
  },
};

journey('a lunar birth opens from the history as it was; a change is kept', async ({ open }) => {
  const page = await open({ screen: 'history', stored: { 'lanshu.history.v1': [WEIGHED] } });
  await page.getByTestId('history-r9').click();
  const total = page.getByTestId('bone-total');
  expect(await total.innerText()).toBe('三两九钱');
  await page.getByTestId('bone-share-from-history').waitFor();
  expect(await page.getByTestId('anniversary-month').innerText()).toContain('正月');

  // The weight is a sum of four parts, for year, month, day and hour; without the hour there is no
  // total.
  await page.getByTestId('birth-hour-false').click();
  await page.getByText('四项缺一').waitFor();
  await page.getByTestId('birth-hour-true').click();
  // The same figures, 1984-01-01, now mean a solar date. That is another day, so the total changes
  // from 三两九钱 to 四两七钱 and the reading is saved as a new one.
  await page.getByTestId('birth-calendar-solar').click();
  expect(await total.innerText()).toBe('四两七钱');
  await page.getByTestId('bone-share-saved').waitFor();
  await page.getByTestId('back').click();
  await page.getByText('称骨 · 四两七钱').waitFor();
});

journey('a birth is weighed once its date is picked, and saved only once', async ({ open }) => {
  const page = await open({ screen: 'classics' });
  await tap(page, 'classics-tab-bone');
  await page.getByText('选好出生日期和时刻').waitFor();
  await turn(page, 'anniversary-date', '日');
  await page.getByTestId('bone-share-saved').waitFor();
  // The user finds out the hour ten minutes later; that still corrects the saved reading.
  await tap(page, 'birth-hour-false');
  await setClock(page, '2025-10-06T09:40');
  await tap(page, 'birth-hour-true');
  await turn(page, 'birth-time', '时');
  const saved = page.getByTestId('bone-share-saved');
  // The mark of the previous save may still be on the screen, so waiting for it alone could
  // succeed too early. It has to go first and then come back.
  const savedAnew = async () => {
    await saved.waitFor({ state: 'detached' });
    await saved.waitFor();
  };
  await savedAnew();
  // A reading that was shared stays in the history beside the next one, also when the user comes back to it.
  await page.context().grantPermissions(['clipboard-write']);
  // The hour is 14:00 from here on, and this is the reading that gets shared.
  await turn(page, 'birth-time', '时');
  await tap(page, 'bone-share');
  await page.getByText('知道了').click();
  await saved.waitFor();
  await turn(page, 'birth-time', '时');
  await savedAnew();
  // The turn helper only goes forward, so the way back from 15:00 to the shared 14:00 is made by
  // key.
  await tap(page, 'birth-time');
  await page.getByRole('spinbutton', { name: '时' }).press('ArrowUp');
  await page.locator('[data-testid$=picker-done]').click();
  await savedAnew();
  await turn(page, 'birth-time', '时');
  await savedAnew();
  // Another date is another birth.
  await turn(page, 'anniversary-date', '日');
  await savedAnew();
  // Loading the address anew makes the app read the history from storage instead of memory.
  await page.goto(new URL('/history', page.url()).href);
  await page.getByText('1990-01-02 14:00').waitFor();
  await page.getByText('1990-01-02 15:00').waitFor();
  // The three are the shared one at 14:00, the one at 15:00 and the one for the next day. Those at
  // earlier hours were corrected in place, and going back to 14:00 and on again added nothing.
  expect(await page.getByTestId('history-all').textContent()).toBe('全部 3');
});

journey('a birthday shows its bone weight, or leads to the missing hour', async ({ open }) => {
  const page = await open({ screen: 'anniversary', stored: SAMPLE_DATA });
  await page.getByTestId('anniversary-a1').click();
  await page.getByTestId('birth-bone').getByText('后来必定享安康').waitFor();
  // One pattern finds all three cards in the order of the page, so the comparison checks their
  // order too.
  const readings = page.getByTestId(/^birth-(bone|sign|animal)$/);
  await expect
    .poll(() => readings.evaluateAll((cards) => cards.map((card) => card.dataset.testid)))
    .toEqual(['birth-bone', 'birth-sign', 'birth-animal']);
  await page.getByTestId('back').click();
  await page.getByTestId('anniversary-a4').click();
  // This child's record has no hour yet, so the same card leads to the form instead of a verse.
  await page.getByTestId('birth-bone').click();
  // A child's verse is folded until somebody asks for it.
  await tap(page, 'anniversary-hour-true', 'anniversary-save');
  await page.getByTestId('birth-bone').getByRole('button', { expanded: false }).click();
});
