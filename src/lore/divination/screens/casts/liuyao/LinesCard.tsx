/*
 * Draws one cast in progress: the lines so far, the coins or empty lines beside them, and the
 * buttons that drive it. All state comes from the parent, in two lists that differ on purpose:
 * tosses runs ahead as soon as coins are thrown, and lines follows when they land. The coins fly
 * by the first, while the caption and the hexagram keep to the second.
 */
import { View } from 'react-native';
import type { LineValue } from '@/lore/divination/lineValues';
import type { LiuyaoChart } from '@/lore/divination/liuyao/castLiuyao';
import type { LiuyaoCast } from '@/lore/divination/liuyao/history';
import { Button } from '@/ui/controls/Button';
import { useTexts } from '@/ui/text/contexts';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { CastCard } from '../CastCard';
import { TEXTS } from '../divinationTexts';
import { HexagramLines } from '../HexagramLines';
import { ChangedLines } from './ChangedLines';
import { Coins } from './Coins';

interface LinesCardProps {
  method: LiuyaoCast['method'];
  /** The result of the coins, even while they are still in the air. */
  tosses: readonly LineValue[];
  /** The lines that have come to their places. */
  lines: readonly LineValue[];
  /** Once the hexagram is whole. */
  chart: LiuyaoChart | null;
  /** Then the button begins anew. */
  isTold: boolean;
  canCast: boolean;
  onPress: () => void;
  /** Null once some have been tossed. */
  onTossAll: (() => void) | null;
}

/** Where the lines are cast, by hand or all at once. */
export function LinesCard({
  method,
  tosses,
  lines,
  chart,
  isTold,
  canCast,
  onPress,
  onTossAll,
}: LinesCardProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(cardStyles);
  const isTossing = method === 'coins';
  // The toss that belongs to the newest landed line, so the caption never gives away coins still
  // in the air: with three tossed and two landed it is tosses[1]. With nothing landed, or with a
  // method that tosses no coins, it is undefined and the caption falls back to the hint.
  const last = tosses[lines.length - 1];
  // Capped because the button keeps this title while the sixth toss is in the air, when the count
  // would otherwise reach 7.
  const next = isTossing ? t.toss(Math.min(tosses.length + 1, 6)) : t.cast;
  return (
    <CastCard
      caption={last ? t.tossed(lines.length, last) : t.hints[method]}
      names={
        chart && [
          { part: 'ben', hexagram: chart.ben },
          { part: 'bian', hexagram: chart.bian },
        ]
      }
      housed
      button={
        <View style={styles.buttons}>
          <Button
            title={isTold ? t.again[method] : next}
            kind={isTold ? 'ghost' : 'primary'}
            disabled={!canCast}
            onPress={onPress}
            style={styles.button}
            testID="liuyao-cast"
          />
          {onTossAll && (
            <Button
              title={t.tossAll}
              kind="ghost"
              onPress={onTossAll}
              style={styles.button}
              testID="liuyao-all"
            />
          )}
        </View>
      }
    >
      <HexagramLines values={lines} marked />
      <ChangedLines chart={chart}>
        {isTossing ? (
          <Coins tosses={tosses.length} value={tosses.at(-1)} />
        ) : (
          <HexagramLines values={[]} marked />
        )}
      </ChangedLines>
    </CastCard>
  );
}

const cardStyles = sheetOf(() => ({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flexGrow: 1 },
}));
