/*
 * Lists the technical side of a chart: the pillar table, the pattern, the derived pillars, the
 * climate gods and the relations between pillars. Relations are worked out twice, once for the
 * chart alone and once with the current decade and year added, and the second list is cut down to
 * what those two bring. Values that may be missing travel as null until the card of rows drops
 * them.
 */
import { View } from 'react-native';
import { naYinOf, type StemBranch } from '@/calendar/ganZhi';
import { tiaoHouOf } from '@/pillars/climate';
import { luckDetail, yearPillar } from '@/pillars/luck';
import type { NatalPillars } from '@/pillars/natal';
import { extraPillars } from '@/pillars/pillarDetails';
import { type OuterPillar, type PillarRelation, relationsFull } from '@/pillars/relations';
import { getPattern } from '@/pillars/strength';
import { DetailRow } from '@/ui/DetailRow';
import { SectionTitle } from '@/ui/SectionTitle';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';
import { DETAILS_TEXTS } from './detailsTexts';
import { type LuckPick, shownLuck } from './luckPick';
import { PillarTable } from './PillarTable';

interface DetailsPageProps extends ScreenProps {
  chart: NatalPillars;
  thisYear: number;
  pick: LuckPick;
}

/** What those who know charts look up in one. */
export function DetailsPage({ lang, palette, chart, thisYear, pick }: DetailsPageProps) {
  const t = DETAILS_TEXTS[lang];
  const { styles } = useTheme();
  const { gods, note } = tiaoHouOf(chart.day.gan, chart.month.zhi);
  const { taiYuan, taiXi, mingGong, shenGong } = extraPillars(chart);

  // Uses the same pick and the same helper as the luck page, so both speak of the same decade and
  // year.
  const { step, year } = shownLuck(luckDetail(chart, pick.method), pick, thisYear);
  const outer: readonly OuterPillar[] = [
    { label: '大运', ganZhi: step.ganZhi },
    { label: '流年', ganZhi: yearPillar(year) },
  ];
  const own = relationsFull(chart);
  // The full result also holds the chart's own relations, already listed above. Only those with a
  // member named after an outer pillar stay: 大运支 meeting 日支 is kept, 月支 meeting 日支 is not. The
  // labels must therefore remain the beginnings of the member names.
  const met = relationsFull(chart, outer).filter(({ members }) =>
    members.some((member) => outer.some(({ label }) => member.startsWith(label))),
  );
  return (
    <>
      <PillarTable lang={lang} palette={palette} chart={chart} />
      <Rows
        rows={[
          [t.pattern, getPattern(chart)],
          [t.conception, withImage(taiYuan)],
          [t.breath, withImage(taiXi)],
          [t.lifePalace, withImage(mingGong)],
          [t.bodyPalace, withImage(shenGong)],
          [t.climate, gods.join(' ')],
        ]}
      />
      <Text style={styles.footnote}>{`${note}。${t.climateNote}`}</Text>
      <SectionTitle>{t.relations}</SectionTitle>
      <Rows rows={relationRows(own)} />
      {own.length === 0 && <Text style={styles.hint}>{t.noRelations}</Text>}
      {met.length > 0 && (
        <>
          <Text style={styles.footnote}>{t.withLuck(outer)}</Text>
          <Rows rows={relationRows(met)} />
        </>
      )}
    </>
  );
}

/** A card of what there is to say. */
function Rows({ rows }: { rows: readonly (readonly [string, string | null])[] }) {
  const { styles } = useTheme();
  // The type guard lets TypeScript see that the values left over are strings.
  const known = rows.filter((row): row is [string, string] => row[1] !== null);
  // Avoids an empty card, for instance when a chart has no relations and a hint takes its place.
  if (known.length === 0) return null;
  return (
    <View style={[styles.card, { marginTop: 10, paddingVertical: 7 }]}>
      {known.map(([label, value], index) => (
        <DetailRow key={value} label={label} value={value} first={index === 0} />
      ))}
    </View>
  );
}

const relationRows = (relations: readonly PillarRelation[]) =>
  relations.map(({ type, text }) => [type, text] as const);

/**
 * Null passes straight through, so the row disappears. Otherwise the sound element follows the
 * pillar, as in 甲子 海中金.
 */
const withImage = (pillar: StemBranch | null) => pillar && `${pillar} ${naYinOf(pillar)}`;
