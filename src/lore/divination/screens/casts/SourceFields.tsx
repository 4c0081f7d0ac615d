/*
 * Lets the user choose what a cast is made from and shows the fields that this choice needs. It
 * holds no state: each choice goes up through a callback and comes back as a prop. Time brings the
 * fields for a moment, numbers bring the boxes, and coins need nothing more.
 */
import { View } from 'react-native';
import type { Moment } from '@/base/dates';
import type { LiuyaoCast } from '@/lore/divination/liuyao/history';
import { MomentFields } from '@/lore/divination/screens/MomentFields';
import { Segment } from '@/ui/forms/Segment';
import { useTexts } from '@/ui/text/contexts';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './divinationTexts';
import { NumberBoxes } from './NumberBoxes';

/**
 * Generic, so that a page offering fewer methods gets back only one of those in its callback.
 */
interface SourceFieldsProps<Method> {
  /** Those that there are. */
  methods: readonly Method[];
  method: Method;
  onMethod: (method: Method) => void;
  now: Moment;
  /** Null while it follows the clock. */
  moment: Moment | null;
  /**
   * Null goes back to following the clock; then the fields show the current moment and are told
   * that it is now.
   */
  onMoment: (moment: Moment | null) => void;
  numberTexts: readonly string[];
  onNumberTexts: (texts: readonly string[]) => void;
}

/** What something is cast from. */
export function SourceFields<Method extends LiuyaoCast['method']>({
  methods,
  method,
  onMethod,
  now,
  moment,
  onMoment,
  numberTexts,
  onNumberTexts,
}: SourceFieldsProps<Method>) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View>
      <View style={shared.field}>
        <Segment
          label={t.method}
          bare
          value={method}
          options={methods.map((each) => [each, t.methods[each]] as const)}
          onChange={onMethod}
          testID="cast-method"
        />
      </View>
      {method === 'time' && (
        <MomentFields
          shown={moment ?? now}
          isNow={moment === null}
          onChange={onMoment}
          testID="cast"
        />
      )}
      {method === 'numbers' && <NumberBoxes texts={numberTexts} onChange={onNumberTexts} />}
    </View>
  );
}
