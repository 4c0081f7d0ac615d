import { type DateText, dateText } from '@/base/dates';
import { ask } from '@/platform/dialog';
import { closeTopWindow } from '@/ui/windows/openWindows';
import { type Screen, screenOf } from './screen';
import { app, type Place, type Stack, setApp } from './state';
import { textsOf } from './texts';

/** The tabs, in their order on the bar. */
export const TAB_KEYS = ['home', 'calendar', 'events', 'tools', 'me'] as const;

export type TabKey = (typeof TAB_KEYS)[number];

const HOME: TabKey = 'home';

let lastId = 0;

export function placeAt(screen: string, at: object = {}): Place {
  lastId += 1;
  return { id: lastId, screen, at };
}

export function topPlace({ stack }: { stack: Stack } = app()): Place {
  return stack.at(-1) ?? stack[0];
}

export function isTabKey(key: string): key is TabKey {
  return TAB_KEYS.some((tab) => tab === key);
}

/** Opens a screen on top. If it is there already, it is replaced: a double tap doesn't open it twice. */
export function open<At extends object>(
  { key }: Pick<Screen<At>, 'key' | 'opensAt'>,
  ...[at]: object extends At ? [at?: At] : [at: At]
): void {
  const place = placeAt(key, at);
  const top = topPlace();
  if (isSame(top, place)) return;
  const below = top.screen === key ? app().stack.slice(0, -1) : app().stack;
  setStack([...below, place]);
}

/**
 * Opens a screen over whatever the user is doing, even a half-filled form; going back leads there. If the
 * screen is open already, it is opened anew, because the user may have moved on in it.
 */
export function openOver(key: string, at: object): void {
  closeTopWindow();
  const [first, ...above] = app().stack;
  setStack([first, ...above.filter(({ screen }) => screen !== key), placeAt(key, at)]);
}

/** The day with its events, the almanac, or what happened on this day. */
export type DayPart = 'day' | 'almanac' | 'history';

/** Where the calendar opens. It is declared here because many screens lead there. */
export interface CalendarAt {
  date?: DateText;
  /** Scrolls to this part of what is told of the day, as it may lie far down the page. */
  part?: DayPart;
}

export function openCalendarAt(date: DateText): void {
  open<CalendarAt>({ key: 'calendar' }, { date });
}

/** Shows today's almanac on the calendar's tab. */
export function openAlmanac(): void {
  openTab('calendar', { date: dateText(app().now), part: 'almanac' } satisfies CalendarAt);
}

/** Opens a tab in place of all screens. Unsaved forms stay open below it: going back leads to them. */
export function openTab(key: TabKey, at?: object): void {
  const place = placeAt(key, at);
  const { stack } = app();
  if (stack.length === 1 && isSame(stack[0], place)) return;
  const forms = unsavedPlaces();
  setStack([place, ...forms, ...(forms.length > 0 ? [placeAt(key, at)] : [])]);
}

/** The stack that a link or the last screen of the previous run opens. */
export function stackFor(key: string): Stack {
  return isTabKey(key) ? [placeAt(key)] : [placeAt(HOME), placeAt(key)];
}

/**
 * Replaces the screens by the one that a link asks for. Forms that aren't saved stay open above it.
 */
export function openLink(key: string): void {
  const [first, ...rest] = stackFor(key);
  setStack([first, ...rest, ...unsavedPlaces()]);
}

/** Whether the app may ask something by itself: never over the lock, and never over a form. */
export function mayComeUp(): boolean {
  const { locked, covered } = app();
  return !locked && !covered && !screenOf(topPlace().screen).isForm;
}

/** Whether the way back leads out of the app. */
export function isFirstScreen({ stack } = app()): boolean {
  return stack.length === 1 && stack[0].screen === HOME;
}

/**
 * What Android's back button and the browser's do: close the window over the screen, else leave the screen,
 * else go from another tab to the first. False when the screens stay as they are, or a question comes first.
 */
export function stepBack(): boolean {
  if (closeTopWindow()) return false;
  const { id, unsaved } = topPlace();
  if (unsaved) {
    void goBack();
    return false;
  }
  if (app().stack.length === 1) openTab(HOME);
  else closePlace(id);
  return true;
}

/** Goes back, but leaves an unsaved form only when the user gives up its entries. */
export async function goBack(): Promise<void> {
  const { id } = topPlace();
  if (await mayLeave()) closePlace(id);
}

/** If the open form holds unsaved entries, asks whether they may be lost. */
export async function mayLeave(): Promise<boolean> {
  if (!topPlace().unsaved) return true;
  return ask(textsOf(UNSAVED));
}

/** Goes back from a screen, unless the user has left it already. */
export function closePlace(id: number): void {
  setStack(app().stack.filter((place) => place.id !== id));
}

/** Keeps the entries that the user is making on a screen together with its place. */
export function editPlace(id: number, at: object): void {
  const edited = app().stack.map((place) =>
    place.id === id ? { ...place, at, unsaved: true as const } : place,
  );
  setStack(edited);
}

/** Closes every screen that was opened at a record that is gone. */
export function closeRecord(id: string): void {
  setStack(app().stack.filter(({ at }) => !('id' in at && at.id === id)));
}

/**
 * What the browser's forward button does: opens the screens again that the user left by going back. Not if a
 * form is among them: its entries have been saved or given up since.
 */
export function openAgain(stack: readonly Place[]): void {
  const holdsForm = stack.some(({ screen }) => screenOf(screen).isForm);
  if (stack.length > 0 && !holdsForm) setStack(stack);
}

const unsavedPlaces = () => app().stack.filter(({ unsaved }) => unsaved);

function setStack([first = placeAt(HOME), ...rest]: readonly Place[]): void {
  setApp({ stack: [first, ...rest] });
}

function isSame(place: Place, other: Place): boolean {
  return place.screen === other.screen && JSON.stringify(place.at) === JSON.stringify(other.at);
}

const UNSAVED = {
  zh: {
    title: '还没有保存',
    message: '现在离开，刚才填写的内容就没有了。',
    no: '继续填写',
    yes: '放弃',
  },
  en: {
    title: 'Not saved yet',
    message: 'If you leave now, what you have entered will be lost.',
    no: 'Keep editing',
    yes: 'Discard',
  },
};
