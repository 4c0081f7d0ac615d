import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Moment } from '@/base/dates';
import { lateBook } from '@/lore/divination/bookOfChanges/lateBook';
import type { LiuyaoChart } from '@/lore/divination/liuyao/castLiuyao';
import type { Matter } from '@/lore/divination/matters';
import type { MatterReading } from '@/lore/divination/reading';
import { Answer } from '@/lore/divination/screens/Answer';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { useTexts } from '@/ui/text/contexts';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import { Exchange } from '@/ui/timing/Exchange';
import { useModule } from '@/ui/timing/useModule';
import { Classic } from './Classic';
import { TEXTS } from './divinationTexts';
import { Help } from './Help';
import { Reasons } from './Reasons';

/** How long the user sees the whole hexagram before the answer comes. */
export const LOOK_MS = 1500;

/** The input that the methods share, so that it stays when the user changes the method. */
export interface ModeProps {
  now: Moment;
  matter: Matter;
  onMatter: (matter: Matter) => void;
  numberTexts: readonly string[];
  onNumberTexts: (texts: readonly string[]) => void;
  /** The answer has come to the top of the page. */
  onTold: () => void;
}

interface CastPageProps {
  mode: 'liuyao' | 'meihua';
  /** What the user decides before the cast. */
  form: ReactNode;
  /** The hexagrams, from the first line on. */
  figure: ReactNode;
  /** Null until the cast has been seen. */
  told: ToldCast | null;
  /** The chart as it is written down by hand. */
  table: ReactNode;
  /** The answer has come to its place at the top. */
  onTold: () => void;
}

/** What was asked, and what came of it: nothing for a day that doesn't exist. */
interface ToldCast {
  asked: ReactNode;
  chart: Pick<LiuyaoChart, 'ben' | 'bian'> | null;
  reading: MatterReading | null;
}

/**
 * A cast from the question to the last detail. The question and the answer take the place of the form, so
 * that the hexagram stays about where it was cast; where the window is wide, the answer stands beside it.
 */
export function CastPage({ mode, form, figure, told, table, onTold }: CastPageProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  const stage = told ? 'told' : 'open';
  const reading = told?.reading ?? null;
  const answer = told && (
    <View style={[shared.card, shared.field]}>
      {reading ? <Answer reading={reading} /> : <EmptyCard text={t.noCast} />}
    </View>
  );
  const [book, missing] = useModule(lateBook);
  const texts = told?.chart && reading && (book || missing) && (
    <>
      {book ? <Classic book={book} ben={told.chart.ben} bian={told.chart.bian} /> : missing}
      <Reasons reading={reading} />
    </>
  );
  const help = <Help mode={mode} reading={reading} />;
  if (wide) {
    return (
      <View style={shared.twoPane}>
        <View style={shared.paneLeft}>
          <Exchange stage={stage} onExchange={onTold}>
            {told ? told.asked : form}
          </Exchange>
          <View style={shared.cards}>
            {figure}
            {told && table}
            {told && help}
          </View>
        </View>
        <View style={shared.paneRight}>
          <Exchange stage={stage}>
            {answer}
            <View style={shared.cards}>{told ? texts : help}</View>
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
      <View style={shared.cards}>
        {figure}
        {texts}
        {told && table}
        {help}
      </View>
    </View>
  );
}
