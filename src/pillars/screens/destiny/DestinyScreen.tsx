/*
 * Decides whose birth is shown, casts its chart and lays out the pages that explain it. The birth
 * is put together on each render from a chosen person or the one handed in by the page, with the
 * user's edits on top; the chart follows from that birth and the casting choices. One luck pick is
 * shared by the luck and details pages. A wide window gets two panes, a narrow one a single scroll
 * with a bar that switches parts.
 */
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { Anniversary } from '@/birthdays/anniversary';
import type { Page } from '@/core/screen';
import { type DateText, parseDate } from '@/dates';
import { natal } from '@/pillars/natal';
import type { Settings } from '@/settings/settings';
import { Segment } from '@/ui/forms/Segment';
import { GlossaryList } from '@/ui/glossary';
import { ScreenScroll } from '@/ui/ScreenScroll';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import type { DestinyAt } from '../destinyAt';
import { BirthCard } from './BirthCard';
import { BirthForm } from './BirthForm';
import {
  type Birth,
  birthOf,
  birthOn,
  type CastingChoices,
  chartInputOf,
  dateProblem,
} from './birth';
import { DayMasterCard } from './DayMasterCard';
import { DetailsPage } from './DetailsPage';
import { TEXTS } from './destinyTexts';
import { LuckPage } from './LuckPage';
import { NOTHING_PICKED } from './luckPick';
import { People } from './People';
import { PillarsCard } from './PillarsCard';
import { ReadingPage } from './ReadingPage';

interface DestinyScreenProps extends ScreenProps {
  today: DateText;
  anniversaries: readonly Anniversary[];
  settings: Settings;
  page: Page<DestinyAt>;
}

/** A birth chart: whose it is, its pillars, and what they say. */
export function DestinyScreen({
  lang,
  palette,
  today,
  anniversaries,
  settings,
  page,
}: DestinyScreenProps) {
  const t = TEXTS[lang];
  const { styles: shared } = useTheme();
  const styles = destinyStyles(palette);
  const { wide } = useResponsive();

  // Without a year of birth there is no year pillar, so birthdays that lack one are not offered.
  const people = anniversaries.filter(({ kind, startYear }) => kind === 'birthday' && startYear);
  // Read on the first render only. A birth handed in by the page leaves nobody selected; otherwise
  // the page's id comes first, then the user's own.
  const [personId, setPersonId] = useState(page.at.birth ? null : (page.at.id ?? settings.selfId));
  const person = people.find(({ id }) => id === personId);
  const given = (person && birthOf(person, settings)) ?? page.at.birth;
  const [edits, setEdits] = useState<Partial<Birth>>({});
  // Later spreads win: edits lie over the given birth, or over a default for today when none is
  // given.
  const birth: Birth = { ...(given ?? birthOn(today, settings)), ...edits };
  // Comparing as JSON depends on the order of the fields. Spreading the given birth first keeps
  // its order, so an edit that is typed back to the old value counts as no edit.
  const isEdited = given && JSON.stringify(birth) !== JSON.stringify(given);
  const [isFormOpen, setFormOpen] = useState(!given);
  const [choices, setChoices] = useState<CastingChoices>({ trueSolarTime: true, favorable: [] });
  const problem = dateProblem(birth);
  // `natal` is called only for a birth whose date has no problem; otherwise there is no chart, and
  // the form below stays up even if it was closed.
  const chart = problem ? null : natal(chartInputOf(birth, choices));

  const [part, setPart] = useState<Part>('reading');
  const [pick, setPick] = useState(NOTHING_PICKED);
  const scroll = useRef<ScrollView>(null);
  const headEnd = useRef(0);

  const pickPerson = (id: string) => {
    setPersonId(id);
    // Edits belong to the former person and would otherwise lie over the new one's birth. Chosen
    // elements are dropped for the same reason, while the solar time setting is kept.
    setEdits({});
    setChoices({ ...choices, favorable: [] });
    setFormOpen(false);
  };

  const head = (
    <View
      style={styles.head}
      onLayout={({ nativeEvent: { layout } }) => {
        // A ref, since nothing has to be drawn again when it changes. A head at 16 that is 420
        // high ends at 436, which is where the bar of parts begins.
        headEnd.current = layout.y + layout.height;
      }}
    >
      {people.length > 0 && (
        <People
          label={t.people}
          people={people}
          selectedId={isEdited ? null : personId}
          onPick={pickPerson}
        />
      )}
      {chart && !isFormOpen ? (
        <BirthCard
          lang={lang}
          palette={palette}
          birth={birth}
          person={isEdited ? undefined : person}
          chart={chart}
          onChange={() => setFormOpen(true)}
        />
      ) : (
        <BirthForm
          lang={lang}
          today={today}
          birth={birth}
          problem={problem}
          person={person}
          onChange={(changes) => setEdits({ ...edits, ...changes })}
          trueSolarTime={choices.trueSolarTime}
          onTrueSolarTime={(trueSolarTime) => setChoices({ ...choices, trueSolarTime })}
          onDone={() => setFormOpen(false)}
        />
      )}
      {chart && <PillarsCard lang={lang} palette={palette} chart={chart} />}
      {chart && !chart.hour && <Text style={shared.hint}>{t.hourUnknownNote}</Text>}
    </View>
  );
  // Every hook stands above this return, so their order is the same with and without a chart. Keep
  // new hooks above it too.
  if (!chart) return <ScreenScroll wide>{head}</ScreenScroll>;

  // Where the window is wide, the details stand below the pillars.
  const shownPart = wide && part === 'details' ? 'reading' : part;
  // `part` itself stays at 'details' in a wide window, so the page comes back when the window
  // narrows.
  const parts = (
    <View style={styles.parts}>
      <Segment
        label={t.parts}
        bare
        value={shownPart}
        options={(['reading', 'luck', 'details'] as const)
          .filter((each) => !wide || each !== 'details')
          .map((each) => [each, t[each]])}
        onChange={(picked) => {
          setPart(picked);
          // Brings the new part to its beginning, just under the bar, instead of leaving the
          // reader midway. The wide layout attaches no ref and has nothing to scroll here.
          if (!wide) scroll.current?.scrollTo({ y: headEnd.current });
        }}
        testID="destiny-part"
      />
    </View>
  );
  const dayMaster = (
    <DayMasterCard
      lang={lang}
      palette={palette}
      chart={chart}
      chosen={choices.favorable}
      onChoose={(favorable) => setChoices({ ...choices, favorable })}
    />
  );
  const shown = { lang, palette, chart, thisYear: parseDate(today).year, pick };
  const body = (
    <View>
      {shownPart === 'reading' && (
        <>
          {!wide && dayMaster}
          <ReadingPage lang={lang} palette={palette} chart={chart} />
        </>
      )}
      {shownPart === 'luck' && <LuckPage {...shown} onPick={setPick} />}
      {shownPart === 'details' && <DetailsPage {...shown} />}
      <GlossaryList terms={TERMS} palette={palette} lang={lang} />
      <Text style={shared.footnote}>{t.note}</Text>
    </View>
  );
  if (wide) {
    return (
      <ScreenScroll wide>
        <View style={shared.twoPane}>
          <View style={[shared.paneLeft, styles.head]}>
            {head}
            {dayMaster}
            <View>
              <DetailsPage {...shown} />
            </View>
          </View>
          <View style={shared.paneRight}>
            {parts}
            {body}
          </View>
        </View>
      </ScreenScroll>
    );
  }
  // Counted from 0, the bar is child 1, which is what `sticky` names. A child put in before it
  // would shift that number.
  return (
    <ScreenScroll ref={scroll} sticky={1}>
      {head}
      {parts}
      {body}
    </ScreenScroll>
  );
}

type Part = 'reading' | 'luck' | 'details';

/** Those that the screen uses, as far as the glossary has them. */
const TERMS =
  '四柱 日主 十神 藏干 纳音 十二长生 自坐 旬空 旺衰 喜用神 忌神 调候 格局 大运 流年 流月 小运 起运 交运 胎元 胎息 命宫 身宫 神煞 正官 七杀 正印 偏印 正财 偏财 食神 伤官 比肩 劫财 真太阳时'.split(
    ' ',
  );

const destinyStyles = sheetOf((c) => ({
  head: { gap: 14 },
  // What scrolls by below it must not show.
  parts: { paddingVertical: 10, backgroundColor: c.bg },
}));
