/*
 * Shows three old works under one row of tabs and hands each the part of the opening request that
 * concerns it. The tab is chosen once from that request and afterwards by the user. Each work is a
 * page of its own that is loaded late and wrapped in Kept, while the choice between the simplified
 * and the original text lives here, so that dreams and lots share it. All of them sit in one
 * scroll view, which is why the pages get a callback to return to its top.
 */
import { type ComponentType, use, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { DateText } from '@/base/dates';
import { type LateModule, lateModule } from '@/base/lateModule';
import type { Page } from '@/core/screen';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { DefaultPlace } from '@/daily/birthdays/birth/birth';
import type { BoneRecord } from '@/lore/lots/bones/history';
import type { LotRecord } from '@/lore/lots/sets/history';
import { Chip } from '@/ui/controls/Chip';
import { Segment } from '@/ui/forms/Segment';
import { HowToRead } from '@/ui/glossary';
import { Kept } from '@/ui/page/Kept';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { ScriptContext, useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import { useModule } from '@/ui/timing/useModule';
import { TEXTS } from './classicsTexts';

interface ClassicsScreenProps {
  today: DateText;
  anniversaries: readonly Anniversary[];
  /** Where the user lives. */
  home: DefaultPlace;
  /** The birthday that is the user's own. */
  selfId: string | null;
  /** Opened at a tab, a record, at what was dreamt, or at a lot by its number. */
  page: Page<{ tab?: Tab; record?: LotRecord | BoneRecord; dream?: string; lot?: number }>;
}

/**
 * Taken from the Chinese texts, so a new tab starts there. The kind of a record is used as a tab
 * as well and must be one of these keys.
 */
type Tab = keyof typeof TEXTS.zh.tabs;

/**
 * Made once, outside the component, so that every render passes the same late module on. The
 * import picks the component by name, as lateModule is to hold the component and not the whole
 * file.
 */
const DREAM_PAGE = lateModule(() => import('./dreams/DreamPage').then((file) => file.DreamPage));
const LOT_PAGE = lateModule(() => import('./draw/LotPage').then((file) => file.LotPage));
const BONE_PAGE = lateModule(() => import('./bones/BonePage').then((file) => file.BonePage));

/** The book of dreams, the temple lots and the song that weighs a birth. */
export function ClassicsScreen({ today, anniversaries, home, selfId, page }: ClassicsScreenProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  const { record, dream, lot } = page.at;
  // An explicit tab wins, then the kind of a record, then a lot number, and dreams are what is
  // left: { lot: 7 } opens the lots, but with a bone record beside it the bones. This is only the
  // starting value; a later change of page.at doesn't move the tab.
  const [tab, setTab] = useState<Tab>(page.at.tab ?? record?.kind ?? (lot ? 'lot' : 'dream'));
  const [wantsOriginal, setWantsOriginal] = useState(false);
  // Readers of traditional characters always get the original, so the two chips are hidden from
  // them and wantsOriginal has no effect.
  const readsTraditional = use(ScriptContext) === 'hant';
  const given = { original: readsTraditional || wantsOriginal };
  const scroll = useRef<ScrollView>(null);
  // The pages share this scroll view, so a new chapter or lot would otherwise appear at the old
  // offset. It jumps without animation, and does nothing while the view isn't mounted.
  const toTop = () => scroll.current?.scrollTo({ y: 0, animated: false });
  return (
    <ScreenScroll ref={scroll} wide>
      <View style={wide && shared.twoPane}>
        <View style={[shared.field, wide && shared.paneLeft]}>
          <Segment
            label={t.tab}
            bare
            value={tab}
            options={[
              ['dream', t.tabs.dream],
              ['lot', t.tabs.lot],
              ['bone', t.tabs.bone],
            ]}
            onChange={setTab}
            testID="classics-tab"
          />
        </View>
        <View style={wide && [shared.paneRight, { alignSelf: 'center' }]}>
          {tab !== 'bone' && !readsTraditional && (
            <View style={shared.chipRow}>
              <Chip
                title={t.showSimplified}
                selected={!wantsOriginal}
                onPress={() => setWantsOriginal(false)}
                testID="classics-simplified"
              />
              <Chip
                title={t.showOriginal}
                selected={wantsOriginal}
                onPress={() => setWantsOriginal(true)}
                testID="classics-original"
              />
            </View>
          )}
        </View>
      </View>
      <InChinese what="The old texts and what they mean are" />
      <Kept shown={tab === 'dream'}>
        <LatePage page={DREAM_PAGE} given={{ ...given, at: dream, onChapter: toTop }} />
      </Kept>
      <Kept shown={tab === 'lot'}>
        <LatePage
          page={LOT_PAGE}
          given={{ ...given, at: record?.kind === 'lot' ? record : lot, onAsked: toTop }}
        />
      </Kept>
      <Kept shown={tab === 'bone'}>
        <LatePage
          page={BONE_PAGE}
          given={{
            today,
            anniversaries,
            home,
            selfId,
            at: record?.kind === 'bone' ? record : undefined,
          }}
        />
      </Kept>
      <HowToRead key={tab} title={`${t.howTitle} · ${t.tabs[tab]}`} steps={t.howTo[tab]} />
      <Text style={shared.footnote}>{t.note}</Text>
    </ScreenScroll>
  );
}

/**
 * Given ties the two together: the compiler rejects a page whose props don't match what it is
 * given.
 */
interface LatePageProps<Given extends object> {
  page: LateModule<ComponentType<Given>>;
  given: Given;
}

/**
 * A page that is loaded with its tables when the user first opens it. Its effects rest while it is hidden.
 */
function LatePage<Given extends object>({ page, given }: LatePageProps<Given>) {
  // Until the component is there, missing is shown in its place. The capital letter matters, as
  // JSX would take a lowercase name for a built-in element.
  const [Page, missing] = useModule(page);
  return Page ? <Page {...given} /> : missing;
}
