import { useState } from 'react';
import { View } from 'react-native';
import { ShareRow } from '@/daily/sharing/text/screens/ShareRow';
import { AskedOn } from '@/lore/history/screens/AskedOn';
import { useRecorded } from '@/lore/history/screens/useRecorded';
import { type LotRecord, lotReading } from '@/lore/lots/sets/history';
import { drawLot, type LotSetTexts, type LotView, lotOf } from '@/lore/lots/sets/lot';
import type { LotSet } from '@/lore/lots/sets/lotSets';
import { shareLot } from '@/lore/lots/sets/shareLot';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { Button } from '@/ui/controls/Button';
import { useTexts } from '@/ui/text/contexts';
import { LiveView } from '@/ui/text/Live';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import { Exchange } from '@/ui/timing/Exchange';
import { useArrived } from '@/ui/timing/useArrived';
import { Lot } from './Lot';
import { LotForm } from './LotForm';
import { TEXTS } from './lotTexts';

/** How long the user sees the stick rise before the lot appears. */
const DRAW_MS = 1300;

interface LotPanelProps {
  set: LotSet;
  texts: LotSetTexts;
  original: boolean;
  at: LotRecord | number | undefined;
  /** Scrolls to the top, where the lot begins: the user may be further down, at the form's last field. */
  onAsked: () => void;
}

/** Draws the lots of a set, or looks them up. */
export function LotPanel({ set, texts, original, at, onAsked }: LotPanelProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  const isRecord = typeof at === 'object';
  /** 0 while there is none. */
  const [number, setNumber] = useState(isRecord ? at.payload.number : (at ?? 0));
  /** How many the user has asked for here, and how many of them were left to chance. */
  const [asked, setAsked] = useState(0);
  const [drawn, setDrawn] = useState(0);
  const isDrawing = useArrived(drawn, DRAW_MS) !== drawn;
  const lot = isDrawing ? null : lotOf(texts, number);
  const traditional = lotOf(texts, number, 'hant');
  const kept = useRecorded({
    chosen: lot && asked,
    result: asked,
    // A lot that the app's search has opened isn't kept.
    askedBy: asked > 0 ? 'user' : isRecord ? 'history' : 'screen',
    atOnce: true,
    reading: () => lotReading(set, lot as LotView),
  });

  const show = (next: number) => {
    setNumber(next);
    setAsked(asked + 1);
    onAsked();
  };
  const form = (
    <LotForm
      total={set.total}
      isDrawing={isDrawing}
      isDrawn={lot !== null}
      onDraw={() => {
        // Ignores further taps while a lot rises.
        if (isDrawing) return;
        show(drawLot(texts));
        setDrawn(drawn + 1);
      }}
      onLookUp={show}
    />
  );
  const told = lot && traditional && (
    <View style={shared.cards}>
      {isRecord && asked === 0 && <AskedOn record={at} />}
      <Lot lot={original ? traditional : lot} source={texts.source}>
        <ShareRow text={() => shareLot(set, lot, traditional)} {...kept} testID="lot-share" />
        {!wide && (
          <Button title={t.again} kind="ghost" onPress={() => setNumber(0)} testID="lot-again" />
        )}
      </Lot>
    </View>
  );
  const stage = (
    <LiveView style={wide && shared.paneRight} aria-live={lot ? 'polite' : 'off'}>
      <Exchange stage={lot ? `${asked}` : 'none'}>
        {told ?? (wide ? <EmptyCard text={t.waiting} /> : form)}
      </Exchange>
    </LiveView>
  );
  if (!wide) return stage;
  return (
    <View style={shared.twoPane}>
      <View style={shared.paneLeft}>{form}</View>
      {stage}
    </View>
  );
}
