/*
 * Counts a moment and shows the answer with its reasons and help, in one column or in two panes.
 * The state `moment` drives it all: null follows `now`, anything else is the picked or recorded
 * moment. From it each render derives the shown moment, then the count, then the reading.
 * `ToldCount` is drawn only when there is a count, and it both records the result and offers it
 * for sharing.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Moment } from '@/base/dates';
import { ShareRow } from '@/daily/sharing/text/screens/ShareRow';
import { castOrNone } from '@/lore/divination/screens/castOrNone';
import { MomentFields, type PickedMoment } from '@/lore/divination/screens/MomentFields';
import { type XlrRecord, xlrReading } from '@/lore/divination/xlr/history';
import { readXiaoLiuRen } from '@/lore/divination/xlr/readXiaoLiuRen';
import { shareXiaoLiuRen } from '@/lore/divination/xlr/shareXiaoLiuRen';
import { type XiaoLiuRenCount, xiaoLiuRenByDate } from '@/lore/divination/xlr/xiaoLiuRen';
import { type AskedBy, useRecorded } from '@/lore/history/screens/useRecorded';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { useTexts } from '@/ui/text/contexts';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../divinationTexts';
import { Help } from '../Help';
import { Reasons } from '../Reasons';
import { CountCard } from './CountCard';

interface XlrPageProps {
  now: Moment;
  record?: XlrRecord;
}

/** What the present double-hour comes to, or that of another moment. */
export function XlrPage({ now, record }: XlrPageProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  // A record opens the page at its own moment. The initial value is used on the first render only,
  // so a new `record` prop alone would not move a mounted page.
  const [moment, setMoment] = useState<PickedMoment | null>(record?.payload ?? null);
  // Set by the first pick and not reset while the page is mounted.
  const [isChosen, setChosen] = useState(false);
  const shown = moment ?? now;
  // The count throws for a date that doesn't exist, so it is handed over as a function. With no
  // count there is no reading either, and the empty card is shown.
  const count = castOrNone(() => xiaoLiuRenByDate(shown.date, shown.time));
  const reading = count && readXiaoLiuRen(count);
  // A pick outranks a record: once the user changes the moment on a page opened from the history,
  // the result is their own.
  const told = count ? (
    <ToldCount
      moment={moment}
      shown={shown}
      count={count}
      askedBy={isChosen ? 'user' : record ? 'history' : 'screen'}
    />
  ) : (
    <EmptyCard text={t.noCast} />
  );
  // The help is there even without a count; the reasons need a reading.
  const details = (
    <View style={shared.cards}>
      {reading && <Reasons reading={reading} />}
      <Help mode="xlr" reading={reading} />
    </View>
  );
  const fields = (
    <MomentFields
      shown={shown}
      isNow={moment === null}
      onChange={(picked) => {
        setMoment(picked);
        setChosen(true);
      }}
      testID="xlr"
    />
  );
  // Narrow screens stack the fields, the answer and the details; wide ones put the details in a
  // pane of their own.
  if (!wide) {
    return (
      <View>
        {fields}
        <View style={shared.cards}>
          {told}
          {details}
        </View>
      </View>
    );
  }
  return (
    <View style={shared.twoPane}>
      <View style={shared.paneLeft}>
        {fields}
        {told}
      </View>
      <View style={shared.paneRight}>{details}</View>
    </View>
  );
}

interface ToldCountProps {
  /** Null while it follows the clock. */
  moment: PickedMoment | null;
  /**
   * The moment that was counted, whether picked or present.
   */
  shown: Moment;
  count: XiaoLiuRenCount;
  askedBy: AskedBy;
}

/**
 * A component of its own because hooks can't be called conditionally: `useRecorded` needs a
 * result, which the page may not have.
 */
function ToldCount({ moment, shown, count, askedBy }: ToldCountProps) {
  const { styles: shared } = useTheme();
  // While the clock is followed, both entries of `chosen` are undefined and stay so as time
  // passes. A picked moment whose time isn't settled yet is a draft.
  const kept = useRecorded({
    chosen: [moment?.date, moment?.time],
    result: count,
    askedBy,
    about: shown.date,
    isDraft: moment !== null && !moment.isTimed,
    // Built from `shown`, so even a count that follows the clock is kept with a definite date and
    // time.
    reading: () => xlrReading(shown, count),
  });
  return (
    <View style={shared.cards}>
      <CountCard count={count} />
      <ShareRow
        text={() => shareXiaoLiuRen(count, readXiaoLiuRen(count))}
        {...kept}
        testID="cast-share"
      />
    </View>
  );
}
