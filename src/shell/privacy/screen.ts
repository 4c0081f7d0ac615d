/*
 * Describes the privacy page, whose component is imported only when load runs.
 */
import { screen } from '@/core/screen';

export const privacy = screen({
  key: 'privacy',
  title: { zh: '隐私说明', en: 'Privacy' },
  load: () => import('./PrivacyScreen').then((file) => file.PrivacyScreen),
});
