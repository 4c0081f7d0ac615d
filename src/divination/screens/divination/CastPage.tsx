import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Exchange } from '@/ui/Exchange';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';

/** The whole hexagram is looked at before the answer comes. */
export const LOOK_MS = 1500;

interface CastPageProps {
  /** What the user decides before the cast. */
  form: ReactNode;
  /** The hexagrams, from the first line on. */
  figure: ReactNode;
  /** Once the cast has been seen: what was asked, and what the cast says to it. */
  told: { asked: ReactNode; answer: ReactNode; texts: ReactNode; table: ReactNode } | null;
  help: ReactNode;
  /** The answer has come to its place at the top. */
  onTold: () => void;
}

/**
 * A cast from the question to the last detail. What was asked and the answer take the place of the form, so
 * that the hexagram stays about where it was cast; where the window is wide, the answer stands beside it.
 */
export function CastPage({ form, figure, told, help, onTold }: CastPageProps) {
  const { styles } = useTheme();
  const { wide } = useResponsive();
  const stage = told ? 'told' : 'open';
  const answer = told && <View style={[styles.card, styles.field]}>{told.answer}</View>;
  if (wide) {
    return (
      <View style={styles.twoPane}>
        <View style={styles.paneLeft}>
          <Exchange stage={stage} onExchange={onTold}>
            {told ? told.asked : form}
          </Exchange>
          <View style={styles.cards}>
            {figure}
            {told?.table}
            {told && help}
          </View>
        </View>
        <View style={styles.paneRight}>
          <Exchange stage={stage}>
            {answer}
            <View style={styles.cards}>{told ? told.texts : help}</View>
          </Exchange>
        </View>
      </View>
    );
  }
  return (
    <View>
      <Exchange stage={stage} onExchange={onTold}>
        {told ? told.asked : form}
        {answer}
      </Exchange>
      <View style={styles.cards}>
        {figure}
        {told?.texts}
        {told?.table}
        {help}
      </View>
    </View>
  );
}
