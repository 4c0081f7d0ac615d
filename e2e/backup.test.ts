/*
 * Takes a backup out of one page and restores it in another that starts without data, then checks
 * that a second export equals the first. It also covers the banner that asks for a backup and can
 * be put off. Both journeys start from a first launch two months back, since the banner is
 * expected for data that has been there for long.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { SAMPLE_DATA } from '../scripts/browser/sampleData';
import { journey } from './journey';

const NOTES = {
  'lanshu.notes.v1': { todos: [{ id: 't1', title: '交房租', due: '2025-10-31' }] },
};

const LONG_USED = { firstLaunchAt: '2025-08-01T04:00:00.000Z' };

/** The file that a button hands out. */
async function backupFrom(page: Page, button: string): Promise<string> {
  // The wait has to begin before the click, or a quick download could be over before anybody
  // listens. Its path is given only once the download has finished.
  const download = page.waitForEvent('download');
  await page.getByTestId(button).click();
  return (await download).path();
}

journey('a backup carries everything to a new device', async ({ open }) => {
  const old = await open({
    settings: { ...LONG_USED, selfId: 'a2', weekStart: 1 },
    stored: { ...SAMPLE_DATA, ...NOTES },
  });
  const file = await backupFrom(old, 'backup-now');
  await old.getByTestId('backup-banner').waitFor({ state: 'detached' });

  // This page gets no stored data or settings, so what it shows later can only come from the file.
  const next = await open({ screen: 'settings' });
  const chooser = next.waitForEvent('filechooser');
  await next.getByTestId('backup-import').click();
  await (await chooser).setFiles(file);
  await next.getByText(/^它是 2025-10-06 09:30 导出的/).waitFor();
  await next.getByRole('button', { name: '恢复', exact: true }).click();
  await next.getByText(/^导入完成。\s这台设备的提醒还没打开/).waitFor();
  await next.getByText('知道了').click();
  const again = await readFile(await backupFrom(next, 'backup-export'), 'utf8');
  // Comparing the whole text covers the settings and the records alike, including the notes,
  // without listing their fields.
  expect(again).toBe(await readFile(file, 'utf8'));
  expect(again).toContain('交房租');
  await next.getByText('上次备份：2025-10-06').waitFor();
  await next.getByTestId('back').click();
  await next.getByText('妈妈').waitFor();
});

journey('who has nothing but notes is asked for a backup, and can put it off', async ({ open }) => {
  const page = await open({ settings: LONG_USED, stored: NOTES });
  await page.getByText('还没备份过岚书的数据').waitFor();
  await page.getByTestId('backup-later').click();
  await page.getByTestId('backup-banner').waitFor({ state: 'detached' });
});
