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
 * A hidden screen doesn't hear of changes in a store. When the screen is shown again, React reads
 * the store anew only if the selector is a new function, so each drawing makes one.
 */
function useShared<State, Value>(store: StoreApi<State>, select: (state: State) => Value): Value {
  'use no memo';
  return useStore(store, (state) => select(state));
}
