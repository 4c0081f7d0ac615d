/*
 * Draws a key for each step and two more for going back and clearing. It keeps no steps of its
 * own: a press hands onChange a function that makes the new steps from the old, and the owner of
 * the state applies it. The steps passed in serve here only to tell which keys are disabled.
 */
import { Cells } from '@/ui/cards/Cells';
import { TintedPressable } from '@/ui/controls/TintedPressable';
import { useTexts } from '@/ui/text/contexts';
import { widestWord } from '@/ui/text/roughWidth';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { STEPS, type Step } from '../steps';
import { TEXTS } from './kinshipTexts';

/**
 * The bound is kept twice: the keys are disabled at eight steps, and the slice cuts off a ninth
 * from a press that comes before the disabled keys are drawn.
 */
const MOST_STEPS = 8;

interface KeypadProps {
  steps: readonly Step[];
  /**
   * Takes a function, not a finished list, so that quick presses add up. From 妈妈, presses on 哥哥
   * and 女儿 within one render give three steps; with lists made from the drawn steps, the second
   * would replace the first.
   */
  onChange: (change: (steps: readonly Step[]) => readonly Step[]) => void;
}

/** Ten relatives to go on to, and the ways back. */
export function Keypad({ steps, onChange }: KeypadProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(keypadStyles);
  return (
    <Cells inRow={4} width={widestWord(STEPS.map(t.step)) * FONT_SIZE + 16} style={styles.keys}>
      {STEPS.map((step) => (
        <Key
          key={step}
          title={t.step(step)}
          disabled={steps.length >= MOST_STEPS}
          onPress={() => onChange((now) => [...now, step].slice(0, MOST_STEPS))}
          testID={`kin-step-${step}`}
        />
      ))}
      <Key
        title={t.back}
        quiet
        disabled={steps.length === 0}
        onPress={() => onChange((now) => now.slice(0, -1))}
        testID="kin-back"
      />
      <Key
        title={t.clear}
        quiet
        disabled={steps.length === 0}
        onPress={() => onChange(() => [])}
        testID="kin-clear"
      />
    </Cells>
  );
}

interface KeyProps {
  title: string;
  quiet?: boolean;
  disabled: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * Later styles win over earlier ones, so quiet replaces the border and background of a key, and
 * disabled then only fades whatever came out.
 */
function Key({ title, quiet = false, disabled, onPress, testID }: KeyProps) {
  const styles = useStyles(keypadStyles);
  return (
    <TintedPressable
      style={[styles.key, quiet && styles.quiet, disabled && styles.disabled]}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
    >
      <Text style={[styles.text, quiet && styles.quietText]}>{title}</Text>
    </TintedPressable>
  );
}

/**
 * Also goes into the width of the cells, so that the widest step still fits when the size changes.
 * The 16 added there is the key's horizontal padding of 8 on both sides.
 */
const FONT_SIZE = 16;

const keypadStyles = sheetOf((c) => ({
  keys: { gap: 8, marginTop: 10 },
  key: {
    flexGrow: 1,
    minHeight: 50,
    paddingHorizontal: 8,
    paddingVertical: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  quiet: { borderColor: c.track, backgroundColor: c.track },
  disabled: { opacity: 0.5 },
  text: { textAlign: 'center', fontSize: FONT_SIZE, fontWeight: '800', color: c.ink },
  quietText: { fontSize: 14, color: c.brand },
}));
