/*
 * Checks how stored preferences are repaired and at which step texts are drawn. A field that is
 * missing or wrong takes its own default without touching the others, and a stored text that holds
 * no usable object gives the defaults throughout. A fresh in-memory store replaces the device's
 * before each test, so nothing stored by one test reaches the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import {
  defaultSettings,
  fontStep,
  normalizeSettings,
  SETTINGS_STORAGE_KEY,
  settingsRecord,
} from './settings';

let device: ReturnType<typeof memoryTextStore>;
beforeEach(() => {
  device = memoryTextStore();
  replaceTextStore(device);
});

test.each([
  [{ lang: 'EN' }, 'lang', 'zh'],
  [{ lang: 'en', script: 'hant' }, 'script', 'hant'],
  [{ weekStart: '1' }, 'weekStart', 0],
  [{ fontScale: 1.2 }, 'fontScale', 1],
  [{ fontScale: 1.15 }, 'fontScale', 1.15],
  [{ longitude: null }, 'longitude', 116.41],
  [{ utcOffset: -3.5 }, 'utcOffset', -3.5],
  [{ utcOffset: 0 }, 'utcOffset', 0],
  [{ placeName: '' }, 'placeName', ''],
  [{ selfId: '' }, 'selfId', null],
  [{ showAlmanac: 0 }, 'showAlmanac', true],
  [{ appLock: 'true' }, 'appLock', false],
  [{ zhaiKind: 'constructor' }, 'zhaiKind', 'ten'],
  [{ countdownPins: ['a', 1, 'b', null, 'c', 'd'] }, 'countdownPins', ['a', 'b', 'c']],
] as const)('%j has %s %j', (stored, field, value) => {
  expect(normalizeSettings(stored)[field]).toEqual(value);
});

test('festival alerts are completed field by field', () => {
  const { festivalAlerts } = normalizeSettings({
    festivalAlerts: { on: true, zhai: 'six', timing: 'noon' },
  });
  expect(festivalAlerts).toMatchObject({ on: true, zhai: 'six', timing: 'eve', festivals: true });
});

// '[]' counts as an object but has none of the fields, so it ends in the defaults just as null and
// 7 do.
test.each(['', 'null', '[]', '{"lang":', '7'])('a stored %j gives the defaults', async (text) => {
  device.texts.set(SETTINGS_STORAGE_KEY, text);
  expect(await settingsRecord.load()).toEqual(defaultSettings());
});

// In the third row the phone's size is slightly below 1.15; the 0.001 that is added lifts it over
// that step. In the last, 2 is beyond the largest step and gives 1.3.
test.each([
  [1, 0.85, 1],
  [1.3, 1, 1.3],
  [1, Math.fround(1.15), 1.15],
  [1.15, 2, 1.3],
])('texts set to %d on a phone set to %d are drawn at %d', (chosen, phone, step) => {
  expect(fontStep(chosen, phone)).toBe(step);
});
