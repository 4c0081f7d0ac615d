import { birthProfileOf } from '@/calendar/birthMoment';
import { clockAt } from '@/calendar/hours/deviceClock';
import { todayCard } from '@/calendar/today';
import { type DateText, dateText, timeText } from '@/dates';
import { type AnniversaryWithNext, withNextDates } from '@/events/anniversaries/anniversary';
import { occurrencesOn } from '@/events/recurrence';
import type { ScreenKey } from './screenKeys';
import type { RootState } from './state';

/** What screens read off the root's state. */

export const topScreen = (state: RootState): ScreenKey => state.stack.at(-1) ?? 'home';

export const todayOf = (state: RootState): DateText => dateText(state.now);

/** English is never converted; Chinese follows the chosen script once its dictionary is there. */
export function scriptOf({ settings, traditionalReady }: RootState): 'hans' | 'hant' {
  return wantsTraditional(settings) && traditionalReady ? 'hant' : 'hans';
}

export const wantsTraditional = ({ lang, script }: RootState['settings']): boolean =>
  lang === 'zh' && script === 'hant';

/** Each birthday and anniversary with its next date, soonest first. */
export const anniversariesAhead = derive(
  (state) => [state.anniversaries, todayOf(state)],
  (anniversaries, today) => withNextDates(anniversaries, today),
);

/** The record whose page is open. */
export function detailAnniversary(state: RootState): AnniversaryWithNext | undefined {
  return anniversariesAhead(state).find(({ id }) => id === state.detailAnniversaryId);
}

export const detailBirthProfile = derive(
  (state) => [detailAnniversary(state), todayOf(state), ...placeValues(state.settings)],
  (item, today, placeName, longitude, utcOffset) =>
    item && birthProfileOf(item, today, { placeName, longitude, utcOffset }),
);

/** The user's own birthday, when one is marked. */
export function selfRecord(state: RootState): AnniversaryWithNext | undefined {
  const { selfId } = state.settings;
  return anniversariesAhead(state).find(({ id, kind }) => id === selfId && kind === 'birthday');
}

/** What the home screen's card says of this minute. */
export const todayCardData = derive(
  ({ now, settings }) => [
    dateText(now),
    timeText(now),
    settings.longitude,
    settings.utcOffset,
    settings.dstAdjust,
  ],
  (date, time, longitude, utcOffset, dstAdjust) =>
    todayCard({
      date,
      time,
      longitude,
      utcOffset,
      dstAdjust,
      placeClock: clockAt(new Date(`${date}T${time}`), utcOffset),
    }),
);

/** The user's own events of today, then those of the device's other calendars. */
export const todayOccurrences = derive(
  (state) => [state.events, state.systemOccurrences, todayOf(state)],
  (events, systemOccurrences, today) => [
    ...occurrencesOn(events, today),
    ...systemOccurrences.filter(({ date }) => date === today),
  ],
);

function placeValues({ placeName, longitude, utcOffset }: RootState['settings']) {
  return [placeName, longitude, utcOffset] as const;
}

/** Computes a value from the state again only when one of its inputs has changed. */
function derive<const Inputs extends readonly unknown[], Value>(
  inputsOf: (state: RootState) => Inputs,
  compute: (...inputs: [...Inputs]) => Value,
): (state: RootState) => Value {
  let last: { inputs: Inputs; value: Value } | undefined;
  return (state) => {
    const inputs = inputsOf(state);
    if (!last || inputs.some((input, index) => input !== last?.inputs[index])) {
      last = { inputs, value: compute(...inputs) };
    }
    return last.value;
  };
}
