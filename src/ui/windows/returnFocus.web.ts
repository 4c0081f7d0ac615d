import { useEffect, useInsertionEffect, useRef } from 'react';

/**
 * Gives a screen the focus once it is drawn: a screen reader says which one has opened, and the keys
 * that scroll move it. A box that asks for the focus itself keeps it, and so does what the user has
 * gone on to meanwhile.
 */
export function useOpeningFocus(isDrawn: boolean): void {
  const before = useRef<Element>(null);
  const isDone = useRef(false);
  useInsertionEffect(() => {
    before.current = document.activeElement;
  }, []);
  useEffect(() => {
    if (!isDrawn || isDone.current) return;
    isDone.current = true;
    if (isFree(before.current)) focusPage();
  }, [isDrawn]);
  useEffect(() => {
    window.addEventListener('keydown', scrollPage);
    return () => window.removeEventListener('keydown', scrollPage);
  }, []);
}

/** The focus is lost where its holder goes, or a search is sent off. A key that scrolls then gives it to the page. */
function scrollPage({ key }: KeyboardEvent): void {
  if (/^(Page|Arrow)(Up|Down)$|^(Home|End| )$/.test(key) && isFree()) focusPage();
}

/** Remembers what has the focus when a screen opens, and gives the focus back when the screen goes. */
export function useReturnFocus(isOpened: boolean): void {
  const before = useRef<Element>(null);
  useInsertionEffect(() => {
    if (isOpened) before.current = document.activeElement;
  }, [isOpened]);
  // Other effects also end when one more screen opens, and would take the focus from that.
  useInsertionEffect(
    () => () => {
      // By then the screen below is in sight again.
      setTimeout(() => {
        focus(before.current);
        if (isFree()) focusPage();
      });
    },
    [],
  );
}

/**
 * Stands in a window and gives the focus back when the window closes. The platform does so only once
 * the window has faded out, and holds the focus in it until then: users who go on to something else
 * in that time would lose it twice.
 */
export function ReturnFocus({ open }: { open: boolean }) {
  const before = useRef<Element>(null);
  const last = useRef<Element>(null);
  // Begins before anything in the window takes the focus, and ends before the platform gives it back.
  useInsertionEffect(() => {
    before.current = document.activeElement;
    return () => {
      last.current = document.activeElement;
    };
  }, []);
  useEffect(() => {
    if (open) return;
    // The platform fetches the focus back when it hears of it. React listens to another event.
    const hide = (event: FocusEvent) => event.stopPropagation();
    window.addEventListener('focus', hide, true);
    focus(before.current);
    return () => window.removeEventListener('focus', hide, true);
  }, [open]);
  useEffect(
    () => () => {
      // A window that vanishes at once takes along what had the focus.
      const isInUse = last.current !== document.body && last.current?.isConnected;
      focus(isInUse ? last.current : before.current);
    },
    [],
  );
  return null;
}

/** Gives the focus to what has come in the place of its holder: else the tab key would begin at the top. */
export function takeOverFocus(view: unknown): void {
  if (isFree() && view instanceof HTMLElement) focusPart(view);
}

let windows = 0;

/** While a window is open, no screen reader gets to the page behind it either. */
export function useStillPage(open: boolean): void {
  useEffect(() => {
    if (!open) return;
    const page = document.getElementById('root');
    windows += 1;
    page?.toggleAttribute('inert', true);
    return () => {
      windows -= 1;
      page?.toggleAttribute('inert', windows > 0);
    };
  }, [open]);
}

function focus(element: Element | null): void {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
}

/** Whether nothing has the focus, or only what had it before. */
function isFree(before?: Element | null): boolean {
  const { activeElement } = document;
  return !activeElement || activeElement === document.body || activeElement === before;
}

/** Focuses what scrolls on the screen in sight, because keys scroll only what holds the focus. */
function focusPage(): void {
  const page = [...document.querySelectorAll('main')].find(
    (main) => main.getClientRects().length > 0,
  );
  const parts = [...(page?.querySelectorAll('*') ?? [])];
  // Keys that come to a text box are typed into it.
  const scrolls = (part: Element) =>
    part.tagName !== 'TEXTAREA' && /auto|scroll/.test(getComputedStyle(part).overflowY);
  // Beside a long list there may be a pane that has room for all it holds.
  const long = parts.find((part) => part.scrollHeight > part.clientHeight && scrolls(part));
  const target = long ?? parts.find(scrolls) ?? page;
  if (!(target instanceof HTMLElement)) return;
  focusPart(target);
  const isTextOnly = !parts.some((part) => part instanceof HTMLElement && part.tabIndex >= 0);
  if (isTextOnly) letTabStopAt(target.firstElementChild);
}

/** Focuses a part of the page that is no control. */
function focusPart(part: HTMLElement): void {
  part.tabIndex = -1;
  // A ring around all of it would tell nothing.
  part.style.outline = 'none';
  focus(part);
  // Afterwards the browser knows best whether the tab key stops here.
  part.addEventListener('blur', () => part.removeAttribute('tabindex'), { once: true });
}

/** From a page without a control, the tab key would leave at once, and the keys no longer scroll it. */
function letTabStopAt(text: Element | null): void {
  if (!(text instanceof HTMLElement)) return;
  text.tabIndex = 0;
  // The ring would lie outside of what is in sight.
  text.style.outlineOffset = '-2px';
}
