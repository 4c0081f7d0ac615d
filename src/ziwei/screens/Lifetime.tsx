import { View } from 'react-native';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/text/Text';
import { capScale } from '@/ui/theme/palette';
import { useResponsive } from '@/ui/theme/responsive';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import type { ZiweiBoard } from '../board';
import { palaceName, TEXTS } from './ziweiTexts';

/** As many as most lives have. */
const DECADES = 9;

interface LifetimeProps {
  lang: ScreenProps['lang'];
  board: ZiweiBoard;
  /** The years of the decade are left out where a decade is looked at. */
  withYears: boolean;
  /** To a year's middle, or to the same day in a year. */
  onDecade: (firstYear: number) => void;
  onYear: (year: number) => void;
}

/** A life as a ruler: its decades, and below them the years of the one that is looked at. */
export function Lifetime({ lang, board, withYears, onDecade, onYear }: LifetimeProps) {
  const t = TEXTS[lang];
  const { decadals, on, layers } = board;
  // A child's year of age stands in a palace, too, but that is no decade.
  const present =
    on.stage === 'decades'
      ? decadals.find(({ palace }) => palace.index === layers.decadal?.index)
      : null;
  const { startYear = 0, startAge = 0 } = present ?? decadals[0] ?? {};
  return (
    <>
      <Ruler
        label={t.decades}
        marks={decadals.slice(0, DECADES).map((decade) => ({
          key: decade.startYear,
          name: `${decade.startAge}–${decade.endAge}`,
          notes: [
            `${decade.palace.heavenlyStem}${decade.palace.earthlyBranch}`,
            // In English they are too long.
            ...(lang === 'zh' ? [palaceName(decade.palace.name, lang)] : []),
          ],
          isChosen: decade === present,
        }))}
        onPick={onDecade}
        testID="decade"
      />
      {withYears && (
        <Ruler
          label={t.years}
          marks={Array.from({ length: 10 }, (_, index) => ({
            key: startYear + index,
            name: `${startYear + index}`,
            notes: [`${startAge + index}`],
            isChosen: startYear + index === on.year,
          }))}
          onPick={onYear}
          testID="year"
        />
      )}
    </>
  );
}

interface RulerProps {
  label: string;
  marks: { key: number; name: string; notes: string[]; isChosen: boolean }[];
  onPick: (key: number) => void;
  testID: string;
}

function Ruler({ label, marks, onPick, testID }: RulerProps) {
  const { wide } = useResponsive();
  const styles = rulerStyles(capScale(useTheme().c, 1.15));
  return (
    <View style={[styles.ruler, !wide && styles.fullWidth]} role="group" aria-label={label}>
      {marks.map(({ key, name, notes, isChosen }) => (
        <Pressable
          key={key}
          style={[styles.mark, isChosen && styles.chosen]}
          accessibilityState={{ selected: isChosen }}
          onPress={() => onPick(key)}
          testID={`${testID}-${key}`}
        >
          <Text style={[styles.name, isChosen && styles.onChosen]}>{name}</Text>
          {notes.map((note) => (
            <Text key={note} style={[styles.note, isChosen && styles.onChosen]}>
              {note}
            </Text>
          ))}
        </Pressable>
      ))}
    </View>
  );
}

const rulerStyles = sheetOf((c) => ({
  ruler: {
    flexDirection: 'row',
    marginTop: 8,
    borderRadius: 10,
    backgroundColor: c.track,
  },
  fullWidth: { marginHorizontal: -14 },
  mark: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    borderRadius: 10,
  },
  chosen: { backgroundColor: c.gold },
  name: {
    fontSize: 11,
    lineHeight: 15,
    fontWeight: '700',
    fontVariant: ['tabular-nums'],
    color: c.ink,
  },
  note: { fontSize: 11, lineHeight: 14, color: c.muted },
  onChosen: { color: c.card },
}));
