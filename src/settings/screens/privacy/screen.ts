/*
 * Declares the privacy screen, whose component is fetched only when load is called.
 */
import { screen } from '@/core/screen';

export const privacy = screen({
  key: 'privacy',
  title: { zh: '隐私与数据', en: 'Privacy & data' },
  words: '隐私、数据、权限、privacy',
  load: () => import('./PrivacyScreen').then((file) => file.PrivacyScreen),
});
