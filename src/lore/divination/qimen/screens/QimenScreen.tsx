/*
 * Holds the moment, the method and the matter, and casts a chart from them at each render. The
 * chart goes on to PlatePage together with the controls that change it. If none can be cast, the
 * same controls stand around a short note, so the user can pick another moment. A record opened
 * from the history gives the starting values.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { DateText, TimeText } from '@/base/dates';
import type { Page } from '@/core/screen';
import type { Matter } from '@/lore/divination/matters';
import { castOrNone } from '@/lore/divination/screens/castOrNone';
import { MatterChips } from '@/lore/divination/screens/MatterChips';
import { MomentFields, type PickedMoment } from '@/lore/divination/screens/MomentFields';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { castQimen, type QimenMethod } from '../castQimen';
import type { QimenRecord } from '../history';
import { LayoutCard } from './LayoutCard';
import { PlatePage } from './PlatePage';
import { TEXTS } from './qimenTexts';

interface QimenScreenProps {
  today: DateText;
  time: TimeText;
  page: Page<{ record?: QimenRecord }>;
}

/** The plate of a moment, and what it says to a question. */
export function QimenScreen({ today, time, page }: QimenScreenProps) {
  const t = useTexts(TEXTS);
  const opened = page.at.record?.payload;
  // Null stands for the present: the date and time then come from the props and move on with them.
  const [moment, setMoment] = useState<PickedMoment | null>(opened ?? null);
  const [method, setMethod] = useState<QimenMethod>(opened?.method ?? 'chaibu');
  const [matter, setMatter] = useState<Matter>(opened?.matter ?? 'general');
  // Goes to true with the first change and stays there, so a record from the history counts as
  // asked by the user once anything is altered.
  const [isChosen, setChosen] = useState(false);
  /** Makes a setter also note that the user has chosen something. */
  const chosen =
    <Value,>(set: (value: Value) => void) =>
    (value: Value) => {
      set(value);
      setChosen(true);
    };
  const shown = moment ?? { date: today, time };
  // A cast that throws comes back as null, which leads to the note below.
  const chart = castOrNone(() => castQimen({ date: shown.date, time: shown.time, method }));
  const question = (
    <View>
      <MomentFields
        shown={shown}
        isNow={moment === null}
        onChange={chosen(setMoment)}
        testID="qimen"
      />
      <MatterChips matter={matter} onChange={chosen(setMatter)} />
    </View>
  );
  const layout = <LayoutCard chart={chart} method={method} onMethod={chosen(setMethod)} />;
  if (!chart) {
    return (
      <ScreenScroll>
        {question}
        <EmptyCard text={t.noPlate} />
        {layout}
      </ScreenScroll>
    );
  }
  // Picking only a date stores the time shown just then without isTimed, so the plate is a draft
  // until the time is picked too.
  return (
    <PlatePage
      chart={chart}
      matter={matter}
      isNow={moment === null}
      isDraft={moment !== null && !moment.isTimed}
      askedBy={isChosen ? 'user' : opened ? 'history' : 'screen'}
      question={question}
      layout={layout}
    />
  );
}
