/*
 * Offers two ways to a lot: a button that draws one and a field for its number. The form keeps
 * only the typed digits; the choice of a lot and the state of the draw belong to the parent, which
 * is told through `onDraw` and `onLookUp`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { digitsIn } from '@/base/language/typedNumbers';
import { Button } from '@/ui/controls/Button';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { LotTube } from './LotTube';
import { TEXTS } from './lotTexts';

interface LotFormProps {
  /** How many lots there are. */
  total: number;
  /**
   * Moves the tube but doesn't disable the button, so `onDraw` can be called again during a draw
   * and the parent has to ignore it.
   */
  isDrawing: boolean;
  /** A lot is shown beside the form. */
  isDrawn: boolean;
  onDraw: () => void;
  /**
   * Called only with a number from 1 to `total`.
   */
  onLookUp: (number: number) => void;
}

/** Draws a lot at random, or looks one up by its number. */
export function LotForm({ total, isDrawing, isDrawn, onDraw, onLookUp }: LotFormProps) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(formStyles);
  const [typed, setTyped] = useState('');
  const number = Number(typed);
  // The field cuts its input to as many digits as `total` has, which still lets 999 through for
  // 100 lots, so the upper bound is needed. An empty field counts as 0 and fails the lower one.
  const isLot = number >= 1 && number <= total;
  // Checks again because the keyboard's submit key calls this too, even while the button is
  // disabled.
  const lookUp = () => {
    if (isLot) onLookUp(number);
  };
  return (
    <View>
      <View style={[shared.card, shared.field, styles.card]}>
        <LotTube isDrawing={isDrawing} />
        <Text style={[shared.hint, styles.hint]}>{t.drawHint}</Text>
        <Button
          title={t.draw}
          kind={isDrawn ? 'ghost' : 'primary'}
          onPress={onDraw}
          style={styles.draw}
          testID="lot-draw"
        />
      </View>
      <View style={[shared.field, styles.row]}>
        <TextInput
          style={[shared.input, styles.number]}
          value={typed}
          onChangeText={(text) => setTyped(digitsIn(text).slice(0, `${total}`.length))}
          onSubmitEditing={lookUp}
          placeholder={t.number(total)}
          placeholderTextColor={c.muted}
          accessibilityLabel={t.number(total)}
          keyboardType="number-pad"
          testID="lot-number"
        />
        <Button
          title={t.lookUp}
          kind="ghost"
          onPress={lookUp}
          disabled={!isLot}
          testID="lot-look-up"
        />
      </View>
    </View>
  );
}

const formStyles = sheetOf(() => ({
  card: { alignItems: 'center', gap: 14 },
  hint: { textAlign: 'center' },
  draw: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', gap: 12 },
  number: { flex: 1 },
}));
