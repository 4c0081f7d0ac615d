import { expect } from 'vitest';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey } from './journey';

journey('what one types is found, opened, and searched again', async ({ open }) => {
  const page = await open({ screen: 'home' });
  await page.getByTestId('search-entry').click();
  await page.getByTestId('search-sample-第33签').click();
  await page.getByTestId('search-result-lot-33').click();
  await page.getByTestId('lot').getByText('第 33 签').waitFor();
  await page.goBack();
  await page.getByTestId('search-input').fill('黃道吉日');
  await page.getByTestId('search-result-tool-zeji').waitFor();
  await page.getByTestId('search-input').fill('旬空');
  await page.getByTestId('search-result-term-旬空').click();
  await page.getByTestId('glossary-modal-close').click();
  expect(await page.getByTestId('search-input').inputValue()).toBe('旬空');
  await page.getByTestId('search-clear').click();
  await page.getByTestId('search-sample-冬至').waitFor();
  await page.keyboard.type('print');
  await page.getByTestId('search-result-tool-export').waitFor();
  await page.getByTestId('tab-home').click();
  await page.getByTestId('search-entry').waitFor();
});

journey(
  'every kind of result opens, and the way back finds the search as it was',
  async ({ open }) => {
    const page = await open({ screen: 'search', stored: SAMPLE_DATA });
    const input = page.getByTestId('search-input');
    const day = (date: string) => page.locator(`[data-testid=day-${date}][aria-pressed=true]`);
    const heading = (name: string) => page.getByRole('heading', { name, exact: true });
    for (const [text, result, opened] of [
      ['腊月初八', 'date-2026-01-26', day('2026-01-26')],
      ['元旦放假', 'holiday-2026-01-01', page.getByTestId('holiday-2026-01-01')],
      ['合婚', 'tool-hehun', page.getByTestId('hehun-male')],
      ['中秋', 'festival-中秋节', heading('中秋节')],
      ['观音诞', 'faith-观世音菩萨圣诞', day('2026-04-06')],
      ['晨读', 'event-e6', day('2025-10-09')],
      ['纪念日', 'ann-a3', heading('结婚纪念日')],
      ['梦见蛇', 'dream-790', page.getByTestId('dream-lines')],
      ['称骨', 'tool-classics-bone', page.getByTestId('bone-total')],
      ['小六壬', 'tool-divination-xlr', page.getByTestId('xlr-count')],
      ['舅妈', 'relative-舅妈', page.getByTestId('kin-reverse')],
      ['外公的哥哥', 'relative-外公的哥哥', page.getByText('伯公', { exact: true })],
      ['乾卦', 'hexagram-乾为天', heading('乾为天')],
      ['滴天髓', 'tool-books-ditiansui', heading('滴天髓')],
      ['帮助', 'tool-tools', page.getByTestId('tool-kinship')],
    ] as const) {
      await input.fill(text);
      await page.getByTestId(`search-result-${result}`).click();
      await opened.waitFor();
      await page.getByTestId('back').click();
      await page.getByTestId(`search-result-${result}`).waitFor();
      expect(await input.inputValue()).toBe(text);
    }
  },
);
