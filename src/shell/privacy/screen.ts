import { screen } from '@/core/screen';

export const privacy = screen({
  key: 'privacy',
  title: { zh: '隐私与数据', en: 'Privacy & data' },
  load: () => import('./PrivacyScreen').then((file) => file.PrivacyScreen),
});
