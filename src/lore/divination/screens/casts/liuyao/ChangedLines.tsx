/*
 * Swaps a placeholder for the changed hexagram in the same spot, driven by nothing but whether the
 * chart is null. The second half waits PAUSE_MS before it appears, and holds either the changed
 * lines or, when the chart has no bian, a short text in their stead.
 */
import type { ReactNode } from 'react';
import { valuesOf } from '@/lore/divination/lineValues';
import type { LiuyaoChart } from '@/lore/divination/liuyao/castLiuyao';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { Appearing } from '@/ui/timing/Appearing';
import { PAUSE_MS } from '../CastCard';
import { TEXTS } from '../divinationTexts';
import { HexagramLines } from '../HexagramLines';

interface ChangedLinesProps {
  /** Once the hexagram is whole. */
  chart: LiuyaoChart | null;
  /** Stands there until then, and fades. */
  children: ReactNode;
}

/** What a hexagram turns into, beside it. */
export function ChangedLines({ chart, children }: ChangedLinesProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(changedStyles);
  // Besides switching the two halves, this takes the children out of the layout, so that what
  // comes after gets their room while they are still fading.
  const isWhole = chart !== null;
  return (
    <>
      <Appearing shown={!isWhole} style={isWhole && styles.under}>
        {children}
      </Appearing>
      <Appearing shown={isWhole} after={PAUSE_MS}>
        {chart?.bian && <HexagramLines values={valuesOf(chart.bian)} marked />}
        {isWhole && !chart.bian && <Text style={[shared.hint, styles.still]}>{t.noMoving}</Text>}
      </Appearing>
    </>
  );
}

const changedStyles = sheetOf(() => ({
  under: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'center' },
  still: { textAlign: 'center' },
}));
