/*
 * Works out from one chart the element of the day's stem, its strength, the favourable and
 * unfavourable elements and the share of each element, and shows them as rows. Below the rows, a
 * fold of chips edits the user's own choice of elements. A tap changes no state here: the new list
 * goes up through onChoose, DestinyScreen casts the chart anew with it, and the rows are then
 * derived from that new chart.
 */
import { View } from 'react-native';
import { ELEMENTS, type Element, GAN_WUXING, stepsBetween } from '@/daily/calendar/ganZhi';
import { elementProfile } from '@/lore/pillars/elementProfile';
import type { NatalPillars } from '@/lore/pillars/natal';
import { type FavorableElements, favorableElements } from '@/lore/pillars/readings/favorable';
import { assessDayMasterStrength } from '@/lore/pillars/strength';
import { GROUPS, type TenGodGroup } from '@/lore/pillars/tenGods';
import { Fold } from '@/ui/cards/Fold';
import { TermRow } from '@/ui/cards/TermRow';
import { Chip } from '@/ui/controls/Chip';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { elementInk } from '../elementInk';
import { TEXTS } from './destinyTexts';
import { ElementBalance } from './ElementBalance';

/**
 * The chips read chosen while the rows read chart, so chart must have been cast with this same
 * list, or the two halves of the card would disagree.
 */
interface DayMasterCardProps {
  chart: NatalPillars;
  chosen: readonly Element[];
  onChoose: (elements: readonly Element[]) => void;
}

/** Who the person is in the chart, how strong, and which elements do them good. */
export function DayMasterCard({ chart, chosen, onChoose }: DayMasterCardProps) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(masterStyles);
  const { gan } = chart.day;
  const me = GAN_WUXING[gan];
  // Strength, favourable elements and profile can each come back empty, and the row of an empty
  // one is left out below. The day master's row depends on none of them and is always there.
  const strength = assessDayMasterStrength(chart);
  const favorable = favorableElements(chart);
  const profile = elementProfile(chart);
  return (
    <View style={[shared.card, styles.card]} testID="day-master">
      <TermRow term="日主" label={t.dayMaster} first>
        <Text style={[styles.element, { color: elementInk(c)[me] }]}>
          {t.dayMasterText(gan, me)}
        </Text>
      </TermRow>
      {strength && <TermRow term="旺衰" label={t.strength} value={t.strengthText(strength)} />}
      {favorable && <Favour me={me} favorable={favorable} />}
      {profile && <ElementBalance profile={profile} />}
      <Fold title={t.override} testID="favorable">
        <View style={styles.chips}>
          <Chip title={t.auto} selected={chosen.length === 0} onPress={() => onChoose([])} />
          {ELEMENTS.map((element) => (
            <Chip
              key={element}
              title={t.elementNames[element]}
              selected={chosen.includes(element)}
              onPress={() => onChoose(toggled(chosen, element))}
              testID={`favorable-${element}`}
            />
          ))}
        </View>
      </Fold>
    </View>
  );
}

/**
 * Picks the rows by the method behind the result. With 调候 a single row with a fixed text stands
 * for both, and the element lists aren't shown. Otherwise both lists appear, and 自选 adds a note
 * that the user chose the elements.
 */
function Favour({ me, favorable }: { me: Element; favorable: FavorableElements }) {
  const t = useTexts(TEXTS);
  const styles = useStyles(masterStyles);
  const { method, elements, avoid } = favorable;
  if (method === '调候') return <TermRow term="喜用神" label={t.balance} value={t.balanced} />;
  return (
    <>
      <TermRow term="喜用神" label={t.favorable}>
        <Elements me={me} elements={elements} />
        {method === '自选' && <Text style={styles.group}>{t.chosen}</Text>}
      </TermRow>
      <TermRow term="忌神" label={t.unfavorable}>
        <Elements me={me} elements={avoid} />
      </TermRow>
    </>
  );
}

/** Elements, each with what it is to the person. */
function Elements({ me, elements }: { me: Element; elements: readonly Element[] }) {
  // The steps from the person's element to the other one index GROUPS, so the order of GROUPS has
  // to match the way stepsBetween counts. An element compared with itself is 0 steps away and
  // takes the first group.
  const { c } = useTheme();
  const t = useTexts(TEXTS);
  const styles = useStyles(masterStyles);
  return elements.map((element) => (
    <Text key={element} style={styles.group}>
      <Text style={[styles.element, { color: elementInk(c)[element] }]}>
        {t.elementNames[element]}
      </Text>
      {` ${t.group(GROUPS[stepsBetween(me, element)] as TenGodGroup)}`}
    </Text>
  ));
}

/**
 * Returns a new list and leaves the old one as it was, since that one is still held as state. With
 * A and B chosen, a tap on A gives B, and a tap on C gives A, B, C. Taking out the last element
 * gives an empty list, which is what selects the automatic chip.
 */
function toggled(chosen: readonly Element[], element: Element): readonly Element[] {
  return chosen.includes(element)
    ? chosen.filter((each) => each !== element)
    : [...chosen, element];
}

/**
 * The element style is used inside a text with the group style, so its size and weight override
 * those of the group for the name alone.
 */
const masterStyles = sheetOf((c) => ({
  card: { paddingTop: 7, paddingBottom: 0 },
  element: { fontSize: 16, fontWeight: '900' },
  group: { fontSize: 13, color: c.muted },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
