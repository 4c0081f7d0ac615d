/*
 * Draws a ghost button that opens the 'ziwei' page for the birth it is given.
 */
import { open } from '@/core/navigation';
import { Button } from '@/ui/controls/Button';
import { useTexts } from '@/ui/text/contexts';
import type { ZiweiAt } from './ziweiAt';

const TEXTS = { zh: { title: '查看紫微命盘' }, en: { title: 'Open the Zi Wei chart' } };

interface ZiweiButtonProps {
  /**
   * Passed on as it is: ZiweiScreen takes `birth` from it, or else looks up the record by `id`.
   */
  at: ZiweiAt;
}

/** The way from a birth to its board. */
export function ZiweiButton({ at }: ZiweiButtonProps) {
  const t = useTexts(TEXTS);
  return (
    <Button
      title={t.title}
      kind="ghost"
      icon="star-outline"
      onPress={() => open<ZiweiAt>({ key: 'ziwei' }, at)}
      testID="chart-ziwei"
    />
  );
}
