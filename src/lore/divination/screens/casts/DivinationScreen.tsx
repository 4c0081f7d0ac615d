/*
 * Holds what the methods of casting share and shows the page of the chosen one. The matter and the
 * typed numbers live here rather than in the pages, so they survive a change of method and are
 * handed down again together with their setters. The address of the page only gives the first
 * values of this state; after that the user's choices count. A record is passed on only to the
 * page of its own kind.
 */
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { Moment } from '@/base/dates';
import type { Page } from '@/core/screen';
import type { LiuyaoRecord } from '@/lore/divination/liuyao/history';
import { matterOf } from '@/lore/divination/matters';
import type { MeihuaRecord } from '@/lore/divination/meihua/history';
import type { XlrRecord } from '@/lore/divination/xlr/history';
import { wantsStillness } from '@/platform/stillness';
import { Segment } from '@/ui/forms/Segment';
import { Kept } from '@/ui/page/Kept';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './divinationTexts';
import { LiuyaoPage } from './liuyao/LiuyaoPage';
import { MeihuaPage } from './meihua/MeihuaPage';
import { XlrPage } from './xlr/XlrPage';

type CastRecord = LiuyaoRecord | MeihuaRecord | XlrRecord;

interface DivinationScreenProps {
  now: Moment;
  /** Opened at a method, or at a record. */
  page: Page<{ mode?: CastRecord['kind']; record?: CastRecord }>;
}

/** Coins, a moment or numbers, and what they say by three methods. */
export function DivinationScreen({ now, page }: DivinationScreenProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { record } = page.at;
  // A method named in the address wins over that of the record, and coins and lines are the last
  // resort. Both are read on the first render only, so a later change of the address doesn't
  // switch the method by itself.
  const [mode, setMode] = useState(page.at.mode ?? record?.kind ?? 'liuyao');
  const [matter, setMatter] = useState(matterOf(record?.matter));
  // Passed as a function so that the record is unpacked once and not on each render.
  const [numberTexts, setNumberTexts] = useState(() => textsOf(record));
  const scroll = useRef<ScrollView>(null);
  const given = {
    now,
    matter,
    numberTexts,
    onMatter: setMatter,
    onNumberTexts: setNumberTexts,
    // Runs when a page reports that the answer is in place. Stillness is asked for at that moment,
    // so a setting changed since the last render still counts.
    onTold: () => scroll.current?.scrollTo({ y: 0, animated: !wantsStillness() }),
  };
  return (
    <ScreenScroll wide ref={scroll}>
      <View style={shared.field}>
        <Segment
          label={t.mode}
          bare
          value={mode}
          options={[
            ['liuyao', t.modes.liuyao],
            ['meihua', t.modes.meihua],
            ['xlr', t.modes.xlr],
          ]}
          onChange={setMode}
          testID="cast-mode"
        />
      </View>
      <Kept shown={mode === 'liuyao'}>
        <LiuyaoPage {...given} record={record?.kind === 'liuyao' ? record : undefined} />
      </Kept>
      <Kept shown={mode === 'meihua'}>
        <MeihuaPage {...given} record={record?.kind === 'meihua' ? record : undefined} />
      </Kept>
      {/* This method casts nothing that would have to be kept, and counts anew each time. */}
      {mode === 'xlr' && <XlrPage now={now} record={record?.kind === 'xlr' ? record : undefined} />}
    </ScreenScroll>
  );
}

/** The three boxes as they were when a record was cast. */
function textsOf(record: DivinationScreenProps['page']['at']['record']): readonly string[] {
  const numbers = record && record.kind !== 'xlr' ? (record.payload.numbers ?? []) : [];
  // Always gives three strings, since NumberBoxes draws one box for each entry: numbers 3 and 8
  // become '3', '8' and ''.
  return [0, 1, 2].map((index) => `${numbers[index] ?? ''}`);
}
