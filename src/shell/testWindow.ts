import { vi } from 'vitest';

/**
 * Takes the place of the browser's window in tests that start the app. Has to be their first import.
 */

// No screen is drawn, and their code takes seconds to load.
vi.mock('@/base/lateModule', () => ({
  lateModule: () => ({ loaded: () => null, load: async () => null, wait: async () => null }),
}));
vi.mock('@/platform/window/otherWindows', () => ({
  withoutOthers: (change: () => unknown) => change(),
  onStoredElsewhere: () => () => {},
}));
vi.mock('@/platform/window/page', () => ({
  setPageLanguage: () => {},
  beforeTaps: () => () => {},
}));
vi.mock('@/platform/window/windowNumber', () => ({ windowNumber: async () => 1 }));
vi.mock('@/platform/window/wayBack', () => ({
  keptStep: () => null,
  showSteps: () => {},
  onWayBack: () => () => {},
}));
