import { logFault } from '@/base/ownWork';
import { type AppState, app, useApp } from '@/core/state';
import { onAppState } from '@/platform/appState';

/** What the app does by itself when something changes. */
export interface Reaction {
  /** Runs at the start and again whenever one of these values has changed. */
  watches: (state: AppState) => readonly unknown[];
  /** May return a function that ends it, which is called before the next run. */
  // biome-ignore lint/suspicious/noConfusingVoidType: an effect ends itself or says nothing
  does: (state: AppState) => (() => void) | void;
}

/** Starts them all; the returned function ends them. */
export function start(reactions: readonly Reaction[]): () => void {
  const running = reactions.map((reaction) => ({
    ...reaction,
    seen: undefined as readonly unknown[] | undefined,
    end: undefined as (() => void) | undefined,
  }));
  const react = () => {
    for (const reaction of running) {
      try {
        const values = reaction.watches(app());
        if (isSame(reaction.seen, values)) continue;
        reaction.seen = values;
        reaction.end?.();
        reaction.end = reaction.does(app()) ?? undefined;
      } catch (fault) {
        // It would reach whoever has changed the state, who would take it for a failure of the store.
        logFault(fault);
      }
    }
  };
  react();
  const unsubscribe = useApp.subscribe(react);
  return () => {
    unsubscribe();
    for (const { end } of running) end?.();
  };
}

function isSame(seen: readonly unknown[] | undefined, values: readonly unknown[]): boolean {
  return (
    seen?.length === values.length && seen.every((value, index) => Object.is(value, values[index]))
  );
}

/** Acts after a while. This function and the next ones return one that prevents it. */
export function after(milliseconds: number, act: () => void): () => void {
  const timer = setTimeout(act, milliseconds);
  return () => clearTimeout(timer);
}

export function every(milliseconds: number, act: () => void): () => void {
  const timer = setInterval(act, milliseconds);
  return () => clearInterval(timer);
}

/** Acts after a while, or as soon as the user leaves the app. */
export function atRest(milliseconds: number, act: () => void): () => void {
  const finish = () => {
    end();
    act();
  };
  const stopWaiting = after(milliseconds, finish);
  const stopListening = onAppState((state) => {
    if (state !== 'active') finish();
  });
  const end = () => {
    stopWaiting();
    stopListening();
  };
  return end;
}

export function onReturn(act: () => void): () => void {
  return onAppState((state) => {
    if (state === 'active') act();
  });
}
