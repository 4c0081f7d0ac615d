/*
 * Renders the whole app to static markup and checks when the lock cover is drawn. Modules that
 * can't run here are replaced first, and the renderer is imported after that.
 */
import './declarations';
import { createRequire } from 'node:module';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { initialState, setApp } from '@/core/state';
import App from './App';

// The app imports this module only for its effect on loading, so an empty one will do.
vi.mock('@/shell/tabs/home/HomeScreen', () => ({}));
// On a server, its own hook draws the state with which the app begins.
vi.mock('@/base/sharedState', async () => {
  // Imported within the factory, because vitest moves mocks above the file's imports.
  const { createStore } = await import('zustand');
  return {
    sharedState: <State,>(initial: () => State) => {
      const store = createStore<State>()(initial);
      // Reads the store as it is now, so the markup shows what the test has set.
      const use = (select = (state: State): unknown => state) => select(store.getState());
      return Object.assign(use, store);
    },
  };
});
vi.mock('react-native-safe-area-context', () => {
  const Plain = ({ children }: { children: ReactNode }) => children;
  const useSafeAreaInsets = () => ({ top: 0, right: 0, bottom: 0, left: 0 });
  return {
    initialWindowMetrics: null,
    SafeAreaProvider: Plain,
    SafeAreaView: Plain,
    useSafeAreaInsets,
  };
});
// Pictures are for the bundler.
createRequire(import.meta.url).extensions['.png'] = (file) => {
  file.exports = '';
};

// The package comes without types.
const { renderToStaticMarkup } = await import('react-dom/server' as string);

// Either flag alone brings the cover, and in all three cases the tabs are still drawn.
test.each([
  [{ locked: true }, true],
  [{ covered: true }, true],
  [{}, false],
])('an app that is %j lies under the cover: %s', (state, covered) => {
  // Each case spreads a new initial state, so no flag remains from the case before.
  setApp({ ...initialState(), ready: true, ...state }, true);
  const html: string = renderToStaticMarkup(<App />);
  expect(html.includes('data-testid="lock-cover"')).toBe(covered);
  expect(html).toContain('data-testid="tab-home"');
});
