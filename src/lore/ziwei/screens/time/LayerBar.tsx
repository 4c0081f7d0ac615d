/*
 * Shows which period lies over the board and lets the reader step to the one before or after. The
 * scope picks both the layer for the title and the period that StepBar steps by; the new date is
 * left to the caller through onStep. Below the title stands the day with its lunar date, the age
 * and the minor limit.
 */
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { secondDateIn } from '@/daily/calendar/englishNames';
import type { ZiweiBoard, ZiweiScope } from '@/lore/ziwei/board';
import { t as translated } from '@/lore/ziwei-engine/translation';
import { PeriodTitle, StepBar } from '@/ui/controls/StepBar';
import { useLang } from '@/ui/text/contexts';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { palaceName, TEXTS } from '../ziweiTexts';

interface LayerBarProps {
  board: ZiweiBoard;
  date: DateText;
  scope: ZiweiScope;
  onStep: (by: 1 | -1) => void;
}

const PERIODS = { decadal: 'decade', yearly: 'year', monthly: 'month', daily: 'day' } as const;

/** The layer that lies over the board, on which day it is looked at, and the ways to the next. */
export function LayerBar({ board, date, scope, onStep }: LayerBarProps) {
  const lang = useLang();
  const styles = useStyles(barStyles);
  const layer = board.layers[scope];
  // Where the board has no layer for this scope, the scope's own name stands in, such as 大限, so
  // the bar keeps its title and its steps.
  const title = layer
    ? `${translated(layer.name, lang)} ${layer.ganZhi}`
    : TEXTS[lang].scopes[scope];
  return (
    <StepBar period={PERIODS[scope]} onStep={onStep}>
      <View style={styles.titles} testID="ziwei-layer">
        <PeriodTitle>{title}</PeriodTitle>
        <View style={styles.day}>
          <Words words={dayTexts(date, board, lang)} style={styles.text} />
        </View>
      </View>
    </StepBar>
  );
}

/** 2025-10-06 八月十五 · 虚岁 36 · 小限父母, in parts that don't break. */
function dayTexts(date: DateText, { on, palaces }: ZiweiBoard, lang: Lang): string[] {
  const t = TEXTS[lang];
  const day = `${date} ${secondDateIn(lang, on.lunarDate)}`;
  // This check comes before palaces is indexed, as null names no palace. The age is left out here,
  // too.
  if (on.minorLimit === null) return [day, on.stage === 'unborn' ? t.unborn : t.ended];
  const limit = t.minorLimit(palaceName(palaces[on.minorLimit].name, lang));
  // The dots end their parts, so that a wrapped line doesn't begin with one.
  return [`${day} · `, `${t.age(on.nominalAge)} · `, limit];
}

const barStyles = sheetOf((c) => ({
  titles: { flexShrink: 1, alignItems: 'center', paddingVertical: 6 },
  day: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  text: { textAlign: 'center', fontSize: 12, lineHeight: 18, color: c.muted },
}));
