/*
 * Checks that keys and names lead back to each other, and what hints, aliases and unknown texts
 * give.
 */
import { expect, test } from 'vitest';
import { KEYS } from './keys';
import { kot, LANGUAGES, t } from './language';

test.each(LANGUAGES)('each thing has a name of its own in %s', (language) => {
  const keys = Object.values(KEYS);
  // No hint is passed, so a name shared by two keys fails for at least one.
  expect(keys.map((key) => kot(t(key, language)))).toEqual(keys);
});

test.each([
  ['woo', 'Earthly', 'wuEarthly'],
  ['子', '', 'ziEarthly'],
  ['甲', 'Earthly', '甲'],
  ['交友', 'Star', 'friendsPalace'],
  ['toString', '', 'toString'],
])('%s, of the kind "%s", is %s', (text, hint, key) => {
  expect(kot(text, hint)).toBe(key);
});

test('what has no name shows as it is', () => {
  expect([t(), t(''), t('sunny')]).toEqual(['', '', 'sunny']);
});
