/*
 * Lists the relatives that a title can stand for. The written-down titles are searched during the
 * render, and only a title that isn't among them goes to Rare, which waits for the library. Either
 * way Lines gets the same kind of list, relations joined by 的, and words it in the user's
 * language.
 */
import { useTexts } from '@/ui/text/contexts';
import { LiveView } from '@/ui/text/Live';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { nearWays } from '../nearTitles';
import type { Speaker } from '../steps';
import { TEXTS } from './kinshipTexts';
import { useLibrary } from './useLibrary';

interface WaysProps {
  /** In Simplified. */
  title: string;
  speaker: Speaker;
}

/** Whom a title can stand for, a line each. */
export function Ways({ title, speaker }: WaysProps) {
  const styles = useStyles(waysStyles);
  const { styles: shared } = useTheme();
  // Null sends the title on to the library, as with 二舅. An empty list would not: it counts as an
  // answer and ends in the notice that nothing was found.
  const near = nearWays(title, speaker);
  return (
    <LiveView style={[shared.card, styles.card]} aria-live="polite" testID="kin-reverse">
      {near ? <Lines ways={near} /> : <Rare title={title} speaker={speaker} />}
    </LiveView>
  );
}

/** Only the library knows the titles that are hardly used. */
function Rare({ title, speaker }: WaysProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const [library, missing] = useLibrary();
  if (library) return <Lines ways={library.waysTo(title, speaker)} />;
  return missing ?? <Text style={shared.hint}>{t.loading}</Text>;
}

/**
 * Each way is its own key, so a list must not hold the same way twice.
 */
function Lines({ ways }: { ways: readonly string[] }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  if (ways.length === 0) return <Text style={shared.hint}>{t.reverseNone}</Text>;
  return ways.map((way) => (
    <Text key={way} style={shared.paragraph}>
      {t.way(way)}
    </Text>
  ));
}

const waysStyles = sheetOf(() => ({ card: { marginTop: 10 } }));
