/*
 * Lays out the finer points of a chart: the pillar table, the structure and derived pillars, the
 * climate stems, the symbolic stars and the relations between pillars. The top part depends on the
 * chart alone. The relations also need the day and the user's pick, because they are worked out a
 * second time with the decade and year on view. Terms and values stay Chinese, while labels follow
 * the language.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { naYinOf, type StemBranch } from '@/daily/calendar/ganZhi';
import { tiaoHouOf } from '@/lore/pillars/climate';
import { luckDetail, yearPillar } from '@/lore/pillars/luck';
import type { NatalPillars } from '@/lore/pillars/natal';
import { extraPillars } from '@/lore/pillars/pillarDetails';
import { type OuterPillar, type PillarRelation, relationsFull } from '@/lore/pillars/relations';
import { shenShaFull } from '@/lore/pillars/stars';
import { getPattern } from '@/lore/pillars/strength';
import { DetailRow } from '@/ui/cards/DetailRow';
import { TermRow } from '@/ui/cards/TermRow';
import { TermText } from '@/ui/glossary';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../destinyTexts';
import { type LuckPick, shownLuck } from '../luck/luckPick';
import { DETAILS_TEXTS } from './detailsTexts';
import { PillarTable } from './PillarTable';

interface DetailsPageProps {
  chart: NatalPillars;
  today: DateText;
  /**
   * The choice of decade, year and method of reckoning, in the same form that the luck page uses.
   */
  pick: LuckPick;
}

/** The details that experts look up in a chart. */
export function DetailsPage({ chart, today, pick }: DetailsPageProps) {
  const lang = useLang();
  const t = useTexts(DETAILS_TEXTS);
  const { styles: shared } = useTheme();
  // Needs only the stem of the day and the branch of the month, so this row can be filled without
  // the hour.
  const { gods, note } = tiaoHouOf(chart.day.gan, chart.month.zhi);
  // The two palaces can be absent, and then their rows are left out; the other two derived pillars
  // have a row in any case.
  const { taiYuan, taiXi, mingGong, shenGong } = extraPillars(chart);
  return (
    <View>
      <InChinese what="The terms below are" />
      <View style={shared.cards}>
        <View>
          <PillarTable chart={chart} />
          <Text style={shared.footnote}>{t.stageNote}</Text>
        </View>
        <RowCard>
          <TermRow term="格局" label={t.pattern} value={getPattern(chart)} first />
          <TermRow term="胎元" label={t.conception} value={withImage(taiYuan)} />
          <TermRow term="胎息" label={t.breath} value={withImage(taiXi)} />
          {mingGong && <TermRow term="命宫" label={t.lifePalace} value={withImage(mingGong)} />}
          {shenGong && <TermRow term="身宫" label={t.bodyPalace} value={withImage(shenGong)} />}
          <TermRow term="调候" label={t.climate} value={gods.join(' ')} />
        </RowCard>
      </View>
      <Text style={shared.footnote}>{t.climateNote(note)}</Text>

      <SectionTitle>{t.stars}</SectionTitle>
      <RowCard>
        {shenShaFull(chart).map(({ pillar, stars }, index) => (
          <TermRow
            key={pillar.key}
            term={`${pillar.key}柱`}
            label={TEXTS[lang].pillar(pillar.key)}
            first={index === 0}
          >
            <TermText text={stars.join(' ') || '—'} style={shared.detailValue} />
          </TermRow>
        ))}
      </RowCard>
      <Relations chart={chart} today={today} pick={pick} />
    </View>
  );
}

/** How the pillars stand to each other, and to the decade and the year that are being looked at. */
function Relations({ chart, today, pick }: DetailsPageProps) {
  const t = useTexts(DETAILS_TEXTS);
  const { styles: shared } = useTheme();
  const outer = outerPillars(chart, today, pick);
  // Uses the chart's own pillars only, so this list stays the same whichever decade or year is
  // picked.
  const own = relationsFull(chart);
  // Adding the outer pillars yields relations in which they take part beside those of the chart
  // itself. A relation is kept if at least one member's text starts with an outer label, such as
  // 流年, which drops those already listed in own. The match rests on that prefix, so the labels and
  // the member texts have to stay in step.
  const met = relationsFull(chart, outer).filter(({ members }) =>
    members.some((member) => outer.some(({ label }) => member.startsWith(label))),
  );
  // An empty own list is answered with a sentence, whereas an empty met list leaves out its
  // heading as well.
  return (
    <>
      <SectionTitle>{t.relations}</SectionTitle>
      {own.length > 0 ? (
        <RelationRows relations={own} />
      ) : (
        <Text style={shared.hint}>{t.noRelations(chart.hour !== null)}</Text>
      )}
      {met.length > 0 && (
        <>
          <Text style={[shared.label, { marginTop: 14 }]}>{t.withLuck(outer)}</Text>
          <RelationRows relations={met} />
        </>
      )}
    </>
  );
}

/**
 * Finds the decade and year on view and turns them into pillars that can be compared with the
 * chart.
 */
function outerPillars(chart: NatalPillars, today: DateText, pick: LuckPick): OuterPillar[] {
  // The method shifts when decades begin, so it has to be the picked one for the result to agree
  // with the luck page.
  const luck = luckDetail(chart, pick.method);
  // The same call as in LuckPage, which fills in what the pick leaves open. Both pages therefore
  // speak of the same decade and year.
  const { step, year } = shownLuck(luck, pick, today);
  const decade = luck.steps[step];
  // Before the first decade there is no decade pillar, and the year stands alone. Otherwise the
  // decade comes first, and withLuck names the two in this order. The const assertion keeps the
  // label a literal, as OuterPillar requires.
  return [
    ...(decade ? [{ label: '大运', ganZhi: decade.ganZhi } as const] : []),
    { label: '流年', ganZhi: yearPillar(year) },
  ];
}

/**
 * The key is made of type and text, so two relations in one list must differ in at least one of
 * them.
 */
function RelationRows({ relations }: { relations: readonly PillarRelation[] }) {
  return (
    <RowCard>
      {relations.map(({ type, text }, index) => (
        <DetailRow key={type + text} label={type} value={text} first={index === 0} />
      ))}
    </RowCard>
  );
}

/**
 * The shared card with tighter vertical padding, used for each group of rows on this page.
 */
function RowCard({ children }: { children: ReactNode }) {
  const { styles: shared } = useTheme();
  return <View style={[shared.card, { paddingVertical: 7 }]}>{children}</View>;
}

/**
 * Joins a pillar and its na yin with a space. It is called only for pillars that exist, which is
 * why the palace rows check first.
 */
const withImage = (pillar: StemBranch) => `${pillar} ${naYinOf(pillar)}`;
