/*
 * Drives the kinship screen in both directions: steps from one relative to the next give a title,
 * and a typed title gives the relatives it can stand for. One page serves the whole journey, so
 * the chain is cleared before the search.
 */
import { expect } from 'vitest';
import { journey } from './journey';

journey(
  'a relative is named step by step, and a title leads back to relatives',
  async ({ open }) => {
    const page = await open({ screen: 'kinship' });
    const answer = page.getByTestId('kin-result');
    for (const step of ['老婆', '妹妹', '老公']) await page.getByTestId(`kin-step-${step}`).click();
    expect(await page.getByTestId('kin-chain').textContent()).toMatch(/我 →\s老婆 →\s妹妹 →\s老公/);
    await answer.getByText('连襟').first().waitFor();
    // The chain begins with 老婆, so changing the speaker's sex leaves it without an answer.
    await page.getByTestId('kin-sex-female').click();
    await answer.getByText('算不出来').waitFor();
    await page.getByTestId('kin-clear').click();
    await answer.waitFor({ state: 'detached' });

    // Typed in traditional characters, yet the answer comes in simplified ones.
    await page.getByTestId('kin-title').fill('舅媽');
    await page.getByTestId('kin-reverse').getByText('我的妈妈的兄弟的老婆').waitFor();
    // Only the library knows how many there are.
    await page.getByTestId('kin-title').fill('二舅妈');
    await page.getByText('正在翻称谓表').waitFor();
    await page.getByTestId('kin-reverse').getByText('我的妈妈的兄弟的老婆').waitFor();
  },
);
