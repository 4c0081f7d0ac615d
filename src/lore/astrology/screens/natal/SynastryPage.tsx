/*
 * Compares two charts in one of two ways: aspects and house overlays between them, or a single
 * composite chart made of both. Only the chosen one is computed. The mode and the length of the
 * list belong to the parent, and each change goes up as a full new `Comparison`, so switching the
 * mode leaves `showsAll` as it was.
 */
import { View } from 'react-native';
import { compositeChart } from '@/lore/astrology/chart/composite';
import type { NatalChart } from '@/lore/astrology/chart/natalChart';
import { synastryChart } from '@/lore/astrology/chart/synastry';
import { Button } from '@/ui/controls/Button';
import { Segment } from '@/ui/forms/Segment';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { BigThree } from './BigThree';
import { TEXTS } from './natalTexts';
import { Aspects, Bodies, Facts, Section } from './rows';

/** How two charts are looked at. */
export interface Comparison {
  mode: 'synastry' | 'composite';
  /** Not only the closest aspects. */
  showsAll: boolean;
}

/**
 * The order matters: the first chart is the A and the second the B of `aInB` and `bInA`, so
 * swapping them swaps the two house sections.
 */
interface PairProps {
  /** The user's, and the other person's. */
  charts: readonly [NatalChart, NatalChart];
}

interface SynastryPageProps extends PairProps {
  comparison: Comparison;
  onChange: (comparison: Comparison) => void;
}

/**
 * With 30 aspects, the first 12 of the list are shown, and a button that names all 30. With
 * exactly 12 there is no button, as nothing is held back.
 */
const SHOWN_AT_FIRST = 12;

/** What two people's charts have to do with each other. */
export function SynastryPage({ charts, comparison, onChange }: SynastryPageProps) {
  const t = useTexts(TEXTS);
  return (
    <View style={{ marginTop: 14 }}>
      <Segment
        label={t.modes}
        bare
        value={comparison.mode}
        options={[
          ['synastry', t.mode.synastry],
          ['composite', t.mode.composite],
        ]}
        onChange={(mode) => onChange({ ...comparison, mode })}
        testID="comparison"
      />
      {comparison.mode === 'composite' ? (
        <Composite charts={charts} />
      ) : (
        <Synastry
          charts={charts}
          showsAll={comparison.showsAll}
          onShowAll={() => onChange({ ...comparison, showsAll: true })}
        />
      )}
    </View>
  );
}

interface SynastryProps extends PairProps {
  showsAll: boolean;
  onShowAll: () => void;
}

function Synastry({ charts, showsAll, onShowAll }: SynastryProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // Each overlay needs the ascendant of the other person: `aInB` is null if the second chart has
  // none, `bInA` if the first has none. The sections come as a pair, so if just one of the two is
  // missing, the footnote takes the place of both. The aspects need no ascendant and are shown
  // regardless.
  const { aspects, aInB, bInA } = synastryChart(...charts);
  return (
    <>
      <Section title={t.synastryAspects}>
        <Aspects
          aspects={showsAll ? aspects : aspects.slice(0, SHOWN_AT_FIRST)}
          title={t.synastryAspect}
        />
        {!showsAll && aspects.length > SHOWN_AT_FIRST && (
          <Button
            title={t.showAll(aspects.length)}
            kind="quiet"
            onPress={onShowAll}
            testID="aspects-all"
          />
        )}
      </Section>
      {aInB && bInA ? (
        <>
          <Section title={t.aInB}>
            <Facts rows={aInB.map((each) => [t.bodyName(each.planet), t.overlay(each)])} />
          </Section>
          <Section title={t.bInA}>
            <Facts rows={bInA.map((each) => [t.bodyName(each.planet), t.overlay(each)])} />
          </Section>
        </>
      ) : (
        <Text style={shared.footnote}>{t.needAscendants}</Text>
      )}
      <Text style={shared.footnote}>{t.notes.synastry}</Text>
    </>
  );
}

function Composite({ charts }: PairProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The composite has signs, bodies and aspects of its own, so it is drawn with the same parts as
  // a birth chart.
  const { big3, planets, aspects } = compositeChart(...charts);
  return (
    <>
      <SectionTitle>{t.compositeBig3}</SectionTitle>
      <BigThree signs={big3} />
      <Section title={t.compositePlanets}>
        <Bodies bodies={planets} />
      </Section>
      <Section title={t.compositeAspects}>
        <Aspects aspects={aspects} title={t.compositeAspect} />
      </Section>
      <Text style={shared.footnote}>{t.notes.composite}</Text>
    </>
  );
}
