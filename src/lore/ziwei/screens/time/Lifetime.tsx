import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import type { Lang } from '@/base/language/lang';
import type { ZiweiDecadal } from '@/lore/ziwei/board';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useShown } from '@/ui/text/useShown';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { useBoardScale } from '../board/useBoardScale';
import { palaceName, TEXTS } from '../ziweiTexts';

/** The number of decades that most lives have. */
const DECADES = 9;

interface LifetimeProps {
  decadals: readonly ZiweiDecadal[];
  /** The one that is looked at; none in a childhood and outside the life. */
  decade: ZiweiDecadal | null;
  year: number;
  /** They are left out where a decade is looked at. */
  withYears: boolean;
  onDecade: (firstYear: number) => void;
  onYear: (year: number) => void;
}

/**
 * A life as a ruler: its decades, and below them the years of the one that is looked at. Steps through the
 * days don't redraw it.
 */
export const Lifetime = memo(function Lifetime({
  decadals,
  decade,
  year,
  withYears,
  onDecade,
  onYear,
}: LifetimeProps) {
  const t = useTexts(TEXTS);
  const lang = useLang();
  return (
    <>
      <Ruler label={t.scopes.decadal}>
        {shownOf(decadals, decade).map((each) => (
          <Mark
            key={each.startYear}
            year={each.startYear}
            name={`${each.startAge}–${each.endAge}`}
            note={noteOf(each, lang)}
            isChosen={each === decade}
            onPick={onDecade}
            testID="decade"
          />
        ))}
      </Ruler>
      {withYears && (
        <Ruler label={t.scopes.yearly}>
          {yearsOf(decade, decadals).map(([each, age]) => (
            <Mark
              key={each}
              year={each}
              name={`${each}`}
              note={`${age}`}
              isChosen={each === year}
              onPick={onYear}
              testID="year"
            />
          ))}
        </Ruler>
      )}
    </>
  );
});

/** Those that most lives have, and for the very old also the later ones up to that which is looked at. */
function shownOf(decadals: readonly ZiweiDecadal[], decade: ZiweiDecadal | null) {
  const last = decade ? decadals.indexOf(decade) : -1;
  return decadals.slice(0, Math.max(DECADES, last + 1));
}

/** Each with the age that somebody reaches in it. Outside the decades they are the first of the life. */
function yearsOf(
  decade: ZiweiDecadal | null,
  [first]: readonly ZiweiDecadal[],
): [year: number, age: number][] {
  if (!first) return [];
  const { startYear, startAge } = decade ?? {
    startYear: first.startYear - first.startAge + 1,
    startAge: 1,
  };
  return Array.from({ length: 10 }, (_, index) => [startYear + index, startAge + index]);
}

/** In English the names of palaces are too long. */
function noteOf({ palace }: ZiweiDecadal, lang: Lang): string {
  const pair = `${palace.heavenlyStem}${palace.earthlyBranch}`;
  return lang === 'zh' ? `${pair}\n${palaceName(palace.name, lang)}` : pair;
}

function Ruler({ label, children }: { label: string; children: ReactNode }) {
  const shown = useShown();
  const { wide } = useResponsive();
  const styles = useStyles(rulerStyles);
  return (
    <View style={[styles.ruler, !wide && styles.fullWidth]} role="group" aria-label={shown(label)}>
      {children}
    </View>
  );
}

interface MarkProps {
  year: number;
  name: string;
  note: string;
  isChosen: boolean;
  onPick: (year: number) => void;
  testID: string;
}

/** Memoized, so that a tap redraws only two of them. */
const Mark = memo(function Mark({ year, name, note, isChosen, onPick, testID }: MarkProps) {
  const scale = useBoardScale();
  const styles = useStyles(rulerStyles, scale);
  return (
    <Pressable
      style={[styles.mark, scale === 1 && styles.inTwoRows, isChosen && styles.chosen]}
      accessibilityState={{ selected: isChosen }}
      onPress={() => onPick(year)}
      testID={`${testID}-${year}`}
    >
      <Text style={[styles.name, isChosen && styles.onChosen]}>{name}</Text>
      <Text style={[styles.note, isChosen && styles.onChosen]}>{note}</Text>
    </Pressable>
  );
});

const rulerStyles = sheetOf((c) => ({
  ruler: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: 8,
    borderRadius: 10,
    backgroundColor: c.track,
  },
  fullWidth: { marginHorizontal: -14 },
  // Ten stand side by side; larger ones, and those on a small phone, in two rows.
  mark: {
    flexGrow: 1,
    flexBasis: c.fontScale > 1 ? '18%' : 0,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    borderRadius: 10,
  },
  inTwoRows: { flexBasis: '18%' },
  chosen: { backgroundColor: c.gold },
  name: {
    fontSize: 11,
    lineHeight: 15,
    fontWeight: '700',
    fontVariant: ['tabular-nums'],
    color: c.ink,
  },
  note: { textAlign: 'center', fontSize: 11, lineHeight: 14, color: c.muted },
  onChosen: { color: c.card },
}));
