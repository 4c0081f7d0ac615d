/*
 * Shows the day master's element, its strength and the elements that favour or harm it, and lets
 * the user choose the favourable ones by hand. Everything displayed is worked out anew from the
 * chart on each render, and the card keeps no state of its own. A tap on a chip hands the complete
 * new list to the parent, which casts the chart again with it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ELEMENTS, type Element, GAN_WUXING } from '@/calendar/ganZhi';
import type { NatalPillars } from '@/pillars/natal';
import { favorableElements } from '@/pillars/readings/favorable';
import { SEASON_TEXT } from '@/pillars/readings/texts/personality';
import { assessDayMasterStrength } from '@/pillars/strength';
import { groupElement, TEN_GOD_GROUPS } from '@/pillars/tenGods';
import { Chip } from '@/ui/Chip';
import { Fold } from '@/ui/Fold';
import { Term } from '@/ui/glossary';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import { elementInk } from '../elementInk';
import { TEXTS } from './destinyTexts';

interface DayMasterCardProps extends ScreenProps {
  chart: NatalPillars;
  /**
   * Empty means automatic: the first chip then shows as selected.
   */
  chosen: readonly Element[];
  /**
   * Gets the whole new list, not the one element that changed; `[]` goes back to automatic.
   */
  onChoose: (elements: readonly Element[]) => void;
}

/** Who the person is in the chart, how strong, and which elements do them good. */
export function DayMasterCard({ lang, palette, chart, chosen, onChoose }: DayMasterCardProps) {
  const t = TEXTS[lang];
  const { styles: shared } = useTheme();
  const styles = masterStyles(palette);
  const { gan } = chart.day;
  const me = GAN_WUXING[gan];
  // May be missing, in which case the strength row is left out, and so is the balance row below.
  const strength = assessDayMasterStrength(chart);
  // The method decides the rows: 调候 names no elements and shows one line of text at most, while
  // the others list good and bad elements, with an extra remark for 自选. `chosen` is not passed in,
  // so a choice can have an effect here only through the chart.
  const { method, elements, avoid } = favorableElements(chart, strength);
  // Builds a new list and leaves `chosen` untouched. With 木 and 火 chosen, tapping 木 leaves 火, and
  // tapping 土 gives 木, 火, 土. Taking away the last one leaves an empty list, which is automatic
  // again.
  const toggle = (element: Element) =>
    onChoose(
      chosen.includes(element) ? chosen.filter((each) => each !== element) : [...chosen, element],
    );
  return (
    <View style={[shared.card, styles.card]} testID="day-master">
      <Row term="日主" label={t.dayMaster} first>
        <Text style={[styles.element, { color: elementInk(palette)[me] }]}>{`${gan}${me}`}</Text>
      </Row>
      {strength && (
        <Row term="旺衰" label={t.strength}>
          <Text style={styles.value}>
            {`${strength.level} · ${SEASON_TEXT[strength.seasonLabel]}`}
          </Text>
        </Row>
      )}
      {method === '调候' ? (
        strength && (
          <Row term="喜用神" label={t.balance}>
            <Text style={styles.value}>{t.balanced}</Text>
          </Row>
        )
      ) : (
        <>
          <Row term="喜用神" label={t.favorable}>
            <Elements me={me} elements={elements} />
            {method === '自选' && <Text style={styles.group}>{t.chosen}</Text>}
          </Row>
          <Row term="忌神" label={t.unfavorable}>
            <Elements me={me} elements={avoid} />
          </Row>
        </>
      )}
      <Fold title={t.override} testID="favorable">
        <View style={styles.chips}>
          <Chip title={t.auto} selected={chosen.length === 0} onPress={() => onChoose([])} />
          {ELEMENTS.map((element) => (
            <Chip
              key={element}
              title={element}
              selected={chosen.includes(element)}
              onPress={() => toggle(element)}
              testID={`favorable-${element}`}
            />
          ))}
        </View>
      </Fold>
    </View>
  );
}

interface RowProps {
  term: string;
  label: string;
  /**
   * Set on the top row alone, which takes an extra style for it.
   */
  first?: boolean;
  children: ReactNode;
}

/**
 * `term` is the Chinese name handed to the glossary and is the same in every language; `label` is
 * the translated text on show.
 */
function Row({ term, label, first, children }: RowProps) {
  const { c, styles } = useTheme();
  return (
    <View style={[styles.detailRow, first && styles.detailRowFirst]}>
      <Term name={term} palette={c} style={styles.detailLabel}>
        {label}
      </Term>
      <View style={masterStyles(c).values}>{children}</View>
    </View>
  );
}

/** Elements, each with what it is to the person. */
function Elements({ me, elements }: { me: Element; elements: readonly Element[] }) {
  const { c } = useTheme();
  const styles = masterStyles(c);
  // The ten god group is found backwards: each group is turned into its element for this day
  // master, and the first that equals `element` gives the name. Elements serve as keys, so a list
  // must not repeat one.
  return elements.map((element) => (
    <Text key={element} style={styles.group}>
      <Text style={[styles.element, { color: elementInk(c)[element] }]}>{element}</Text>
      {` ${TEN_GOD_GROUPS.find((group) => groupElement(group, me) === element)}`}
    </Text>
  ));
}

const masterStyles = sheetOf((c) => ({
  card: { paddingTop: 7, paddingBottom: 0 },
  values: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: 12,
  },
  value: { flexShrink: 1, textAlign: 'right', fontSize: 14, fontWeight: '700', color: c.inkSoft },
  element: { fontSize: 16, fontWeight: '900' },
  group: { fontSize: 13, color: c.muted },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
