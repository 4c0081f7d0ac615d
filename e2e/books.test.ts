/*
 * Searches the classical books, opens a hit in its chapter and follows a link from a birth chart
 * to a passage. The positions of elements on the screen serve as proof that the page scrolled to
 * the right place or kept it.
 */
import { expect } from 'vitest';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey } from './journey';

journey('a phrase is found, read in its chapter, and left behind', async ({ open }) => {
  const page = await open({ screen: 'books' });
  const passage = page.getByTestId('books-passage');
  const found = page.getByTestId('books-found');
  // The phrase is typed in Traditional characters while the text is shown in Simplified ones; the
  // search has to match across both.
  await page.getByTestId('books-search').fill('關內有織女');
  await page.getByTestId('books-hit-0').click();
  await passage.getByText('，关外有牛郎').waitFor();
  expect(await found.textContent()).toBe('关内有织女');
  await page.getByTestId('books-original-true').click();
  await found.getByText('關內有織女').waitFor();

  await page.getByTestId('books-next').click();
  await page.getByRole('heading', { name: '清濁論' }).waitFor();
  // Counting doesn't wait, so the heading of the next chapter has to be there first. The
  // highlighted passage belongs to the chapter that was left.
  expect(await passage.count()).toBe(0);
});

journey('a search on the way doesn’t lose the place in a chapter', async ({ open }) => {
  const page = await open({ screen: 'books' });
  const verse = page.getByText('壬水通河');
  await page.getByTestId('book-ditiansui').click();
  await page.getByTestId('books-chapter-1').click();
  await verse.scrollIntoViewIfNeeded();
  const place = await verse.boundingBox();

  await page.getByTestId('books-search').fill('论');
  // Hits count from 0, so this is the twenty-first. Scrolling down to it moves the page well away
  // from the verse.
  await page.getByTestId('books-hit-20').scrollIntoViewIfNeeded();
  expect(await verse.isVisible()).toBe(false);
  await page.getByTestId('books-hits-close').click();
  // The whole box must be equal, so even a shift of one pixel counts as a lost place.
  expect(await verse.boundingBox()).toEqual(place);
});

journey('a chart leads to what the books say of it', async ({ open }) => {
  const page = await open({ screen: 'anniversary', stored: SAMPLE_DATA });
  await page.getByTestId('anniversary-a1').click();
  await page.getByTestId('birth-chart').click();
  await page.getByTestId('book-links').click();
  await page.locator('[data-testid*="-ditiansui-1-"]').click();
  const passage = page.getByTestId('books-passage');
  await passage.getByText('己土').waitFor();
  // It would lie below the window, had nobody scrolled to it.
  await expect.poll(async () => (await passage.boundingBox())?.y).toBeLessThan(300);
});
