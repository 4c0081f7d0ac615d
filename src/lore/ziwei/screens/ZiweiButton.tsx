import { open } from '@/core/navigation';
import { Button } from '@/ui/Button';
import type { ScreenProps } from '@/ui/theme/screen';
import type { ZiweiAt } from './ziweiAt';

const TEXTS = { zh: { title: '查看紫微命盘' }, en: { title: 'Open the Zi Wei chart' } };

interface ZiweiButtonProps {
  lang: ScreenProps['lang'];
  at: ZiweiAt;
}

/** The way from a birth to its board. */
export function ZiweiButton({ lang, at }: ZiweiButtonProps) {
  return (
    <Button
      title={TEXTS[lang].title}
      kind="ghost"
      icon="planet-outline"
      onPress={() => open<ZiweiAt>({ key: 'ziwei' }, at)}
      testID="chart-ziwei"
    />
  );
}
