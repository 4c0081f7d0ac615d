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
      ['迁坟哪天好', 'matter-迁坟', page.getByTestId('almanac')],
      ['称骨', 'tool-classics-bone', page.getByTestId('bone-total')],
      ['小六壬', 'tool-divination-xlr', page.getByTestId('xlr-count')],
      ['舅妈', 'title-舅妈', page.getByTestId('kin-reverse')],
      ['外公的哥哥', 'relative-外公的哥哥', page.getByText('伯公', { exact: true })],
      ['圣杯九', 'card-cups-09', page.getByTestId('tarot-card-cups-09')],
      ['凯尔特十字', 'help-Celtic cross', page.getByTestId('tarot-place-outcome')],
      ['属虎和属羊', 'pair-虎-羊', heading('属虎 × 属羊')],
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

journey('what was typed as an event or a to-do goes on where it is saved', async ({ open }) => {
  const page = await open({ screen: 'search' });
  const input = page.getByTestId('search-input');
  const entry = page.getByTestId('search-result-entry');
  await input.fill('周五晚上7点和小李吃饭');
  await entry.click();
  expect(await page.getByTestId('event-title').inputValue()).toBe('和小李吃饭');
  await page.getByTestId('event-save').click();
  // It is there by now, and isn't offered again.
  await page.getByText('2025-10-10 周五 19:00').waitFor();
  expect(await entry.count()).toBe(0);
  for (const [text, title] of [
    ['提醒我交水电费', '交水电费'],
    ['记一下买白菜', '交水电费 买白菜'],
  ] as const) {
    await input.fill(text);
    await entry.click();
    const box = page.getByTestId('todo-new');
    await box.waitFor();
    expect(await box.inputValue()).toBe(title);
    await page.getByTestId('back').click();
  }
});
