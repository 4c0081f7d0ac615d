/*
 * Lets the user draw a lot or look one up, and tells it. Both ways go through `show`, which sets
 * the number and counts the request; a draw also raises `drawn`, which hides the lot until the
 * delay is over. The count of requests tells one result from the next, for the history as for the
 * exchange on screen. Wide screens keep the form beside the lot, narrow ones put one in place of
 * the other.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useRecorded } from '@/history/screens/useRecorded';
import { type LotRecord, lotReading } from '@/lots/sets/history';
import { drawLot, type LotView, lotOf } from '@/lots/sets/lot';
import type { LotSet } from '@/lots/sets/lotSets';
import { shareLot } from '@/lots/sets/shareLot';
import { ShareRow } from '@/sharing/text/screens/ShareRow';
import { Button } from '@/ui/Button';
import { EmptyCard } from '@/ui/EmptyCard';
import { Exchange } from '@/ui/Exchange';
import { useModule } from '@/ui/lateModule';
import { useResponsive } from '@/ui/theme/responsive';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';
import { useLater } from '@/ui/useLater';
import { Lot } from './Lot';
import { LotForm } from './LotForm';
import { TEXTS } from './lotTexts';

/** The stick has risen and is looked at for a moment. */
const DRAW_MS = 1300;

interface LotPanelProps extends ScreenProps {
  set: LotSet;
  original: boolean;
  at: LotRecord | number | undefined;
}

/** Draws the lots of a set, or looks them up. */
export function LotPanel({ lang, palette, set, original, at }: LotPanelProps) {
  const t = TEXTS[lang];
  const { styles } = useTheme();
  const { wide } = useResponsive();
  const texts = useModule(set.texts);
  const [number, setNumber] = useState(typeof at === 'object' ? at.payload.number : at);
  // How many lots the user has asked for here, and up to which of them they were drawn.
  const [asked, setAsked] = useState(0);
  const [drawn, setDrawn] = useState(0);
  // After a draw `drawn` is ahead of its delayed copy, 1 against 0, and the lot counts as rising
  // until the copy has caught up.
  const isDrawing = useLater(drawn, DRAW_MS) !== drawn;

  const isOpened = asked === 0;
  // A lot opened by its bare number isn't recorded; the first request made here ends that
  // exception.
  const isKept = number !== undefined && !isDrawing && !(isOpened && typeof at === 'number');
  // Recording and sharing both read the lot through this, so neither depends on `original`.
  const simplified = () => texts && lotOf(texts, number ?? 0);
  const recorded = useRecorded({
    chosen: isKept ? asked : null,
    result: asked,
    opened: isOpened && typeof at === 'object',
    atOnce: true,
    reading: () => lotReading(set, simplified() as LotView),
  });
  // Stands below the hooks, which must run in the same order on each render, also while the texts
  // are still loading.
  if (!texts) return null;

  const lot = isDrawing ? null : lotOf(texts, number ?? 0, original ? 'hant' : 'hans');
  const show = (next: number) => {
    setNumber(next);
    setAsked(asked + 1);
  };
  const form = (
    <LotForm
      lang={lang}
      palette={palette}
      total={set.total}
      isDrawing={isDrawing}
      onDraw={() => {
        // One tap too many, while a lot rises.
        if (isDrawing) return;
        // Both states change in one event and so in one render: the new lot is hidden from the
        // start.
        show(drawLot(texts));
        setDrawn(drawn + 1);
      }}
      onLookUp={show}
    />
  );
  const told = lot && (
    <View style={styles.cards}>
      <Lot lang={lang} palette={palette} lot={lot} source={texts.source} />
      <ShareRow
        lang={lang}
        text={() => shareLot(set, simplified() as LotView)}
        recorded={recorded}
        testID="lot-share"
      />
      {!wide && <Button title={t.again} onPress={() => setNumber(undefined)} testID="lot-again" />}
    </View>
  );
  // Asking again changes the stage even if the same lot comes up, from '1' to '2'.
  const stage = lot ? `${asked}` : 'none';
  if (wide) {
    return (
      <View style={styles.twoPane}>
        <View style={styles.paneLeft}>{form}</View>
        <View style={styles.paneRight}>
          <Exchange stage={stage}>{told ?? <EmptyCard text={t.waiting} />}</Exchange>
        </View>
      </View>
    );
  }
  return (
    <Exchange stage={stage}>
      {told ?? form}
      {told && <Button title={t.again} onPress={() => setNumber(undefined)} testID="lot-again" />}
    </Exchange>
  );
}
