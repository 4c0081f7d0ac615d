import type { DateText } from '@/dates';
import { isTabKey, type ScreenKey, type TabKey } from '../screenKeys';
import { type RootState, root, setRoot } from '../state';

type Stack = RootState['stack'];

/** Opens a screen over the present one. */
export function go(key: ScreenKey): void {
  const { stack } = root();
  if (stack.at(-1) !== key) setStack([...stack, key]);
}

export function goBack(): void {
  const [first, ...rest] = root().stack;
  if (rest.length > 0) setStack([first, ...rest.slice(0, -1)]);
}

/** Goes back from a screen, unless the user has left it already. */
export function leave(key: ScreenKey): void {
  if (root().stack.at(-1) === key) goBack();
}

/** Takes every screen of these kinds off the stack. */
export function drop(keys: readonly ScreenKey[]): void {
  const [first, ...rest] = root().stack.filter((key) => !keys.includes(key));
  setStack(first ? [first, ...rest] : ['home']);
}

export function goTab(key: TabKey): void {
  setRoot({ focusDate: null });
  setStack([key]);
}

export function goHome(): void {
  setStack(['home']);
}

/** The stack that a link or the last screen of the previous run opens. */
export function stackFor(key: ScreenKey): Stack {
  return isTabKey(key) ? [key] : ['home', key];
}

export function openCalendarAt(date: DateText): void {
  setRoot({ focusDate: date });
  go('calendar');
}

export function openFestival(name: string): void {
  setRoot({ festivalName: name });
  go('festival');
}

/** What a screen was opened at is forgotten once that screen has left the stack. */
export function setStack(stack: Stack): void {
  setRoot((state) => ({
    stack,
    focusDate: stack.includes('calendar') ? state.focusDate : null,
  }));
}
