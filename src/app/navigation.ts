import type { DateText } from '@/dates';
import { ask } from '@/platform/dialog';
import { todayCardData, todayOf, topScreen } from '@/shell/derived';
import { isTabKey, type ScreenKey, type TabKey } from '@/shell/screenKeys';
import { type RootState, root, setRoot } from './state';
import { texts } from './stored';

type Stack = RootState['stack'];

/** Opens a screen over the present one. */
export function go(key: ScreenKey): void {
  const { stack } = root();
  if (stack.at(-1) !== key) setStack([...stack, key]);
}

/** Goes back; from a form that isn't saved only when the user gives up what it holds. */
export async function goBack(): Promise<void> {
  const top = topScreen(root());
  if (root().unsavedForm && !(await givesUp())) return;
  leave(top);
}

/** Asks whether what the open form holds may be lost. */
export function givesUp(): Promise<boolean> {
  const { unsavedTitle, unsaved, unsavedLeave, unsavedStay } = texts();
  return ask({ title: unsavedTitle, message: unsaved, yes: unsavedLeave, no: unsavedStay });
}

/** Goes back from a screen, unless the user has left it already. */
export function leave(key: ScreenKey): void {
  const [first, ...rest] = root().stack;
  if (rest.at(-1) === key) setStack([first, ...rest.slice(0, -1)]);
}

/** Takes every screen of these kinds off the stack. */
export function drop(keys: readonly ScreenKey[]): void {
  const [first, ...rest] = root().stack.filter((key) => !keys.includes(key));
  setStack(first ? [first, ...rest] : ['home']);
}

export function goTab(key: TabKey): void {
  setRoot({ focusDate: null, focusAlmanac: false });
  setStack([key]);
}

export function goHome(): void {
  setStack(['home']);
}

/** The stack that a link or the last screen of the previous run opens. */
export function stackFor(key: ScreenKey): Stack {
  return isTabKey(key) ? [key] : ['home', key];
}

/** Replaces the screens, but takes no form away that isn't saved: what was asked for lies below. */
export function openLink(key: ScreenKey): void {
  setStack(withForm(stackFor(key), root().unsavedForm));
}

export function withForm(stack: Stack, form: RootState['unsavedForm']): Stack {
  return form ? [...stack, form] : stack;
}

export function openCalendarAt(date: DateText): void {
  setRoot({ focusDate: date });
  go('calendar');
}

/** Shows today's almanac on the calendar's tab. */
export function openAlmanac(): void {
  goTab('calendar');
  setRoot((state) => ({ focusDate: todayOf(state), focusAlmanac: true }));
}

export function openFestival(name: string): void {
  setRoot({ festivalName: name });
  go('festival');
}

/** Opens the holidays at the year of the one that comes next: in December that is next year's. */
export function openNextHoliday(): void {
  const next = todayCardData(root()).nextHoliday;
  setRoot({ holidayYear: next && Number(next.from.slice(0, 4)) });
  go('holidays');
}

/** What a screen was opened at is unset once that screen has left the stack. */
const OPENED_AT: readonly [screen: ScreenKey, unset: Partial<RootState>][] = [
  ['calendar', { focusDate: null, focusAlmanac: false }],
  ['holidays', { holidayYear: null }],
];

function setStack(stack: Stack): void {
  const gone = OPENED_AT.filter(([screen]) => !stack.includes(screen));
  setRoot(({ unsavedForm }) => ({
    ...Object.assign({}, ...gone.map(([, unset]) => unset)),
    stack,
    unsavedForm: unsavedForm && stack.includes(unsavedForm) ? unsavedForm : null,
  }));
}
