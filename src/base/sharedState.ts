import { createStore, type StoreApi, type UseBoundStore, useStore } from 'zustand';

/** State that lives outside components, and the hook with which they follow it. */
export function sharedState<State>(initial: () => State): UseBoundStore<StoreApi<State>> {
  const store = createStore<State>()(initial);
  return Object.assign(
    <Value>(select = (state: State) => state as unknown as Value) => useShared(store, select),
    store,
  );
}

/**
 * A screen below another hears nothing of a store, and React looks at it again when the screen is shown
 * only if it was last drawn with a new function: so each drawing gets one.
 */
function useShared<State, Value>(store: StoreApi<State>, select: (state: State) => Value): Value {
  'use no memo';
  return useStore(store, (state) => select(state));
}
