import { type DateText, dateText } from '@/dates';
import { type AnniversaryWithNext, withNextDates } from '@/events/anniversary';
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

export const placeOf = ({ placeName, longitude, utcOffset }: RootState['settings']) => ({
  placeName,
  longitude,
  utcOffset,
});

/** Each birthday and anniversary with its next date, soonest first. */
export const anniversariesAhead = derive(
  (state) => [state.anniversaries, todayOf(state)] as const,
  (anniversaries, today) => withNextDates(anniversaries, today),
);

/** The user's own birthday, when one is marked. */
export function selfRecord(state: RootState): AnniversaryWithNext | undefined {
  const { selfId } = state.settings;
  return anniversariesAhead(state).find(({ id, kind }) => id === selfId && kind === 'birthday');
}

/** Computes a value from the state again only when one of its inputs has changed. */
function derive<Inputs extends readonly unknown[], Value>(
  inputsOf: (state: RootState) => Inputs,
  compute: (...inputs: Inputs) => Value,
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
