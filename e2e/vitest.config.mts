import { defineConfig } from 'vitest/config';
import type { Reporter } from 'vitest/node';

/** Says in one plain line how the run went, below the details. */
const closingLine: Reporter = {
  onTestRunEnd(modules) {
    const failures = modules.flatMap((module) => module.errors()).length;
    const states = modules.flatMap((module) =>
      [...module.children.allTests()].map((test) => test.result().state),
    );
    const count = (wanted: string) => states.filter((state) => state === wanted).length;
    console.log(`${count('passed')} passed, ${count('failed') + failures} failed`);
  },
};

/** Journeys through the built web app in a real browser. */
export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
    include: ['e2e/**/*.test.ts'],
    globalSetup: 'e2e/site.ts',
    // A busy machine takes a minute for the longest journeys. Single steps have less, and are named when they fail.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    // What a journey waits for may take its time on a busy machine.
    expect: { poll: { timeout: 10_000 } },
    // With a browser for each core all of them are slow, and the journeys take no less time.
    maxWorkers: '50%',
    reporters: ['default', closingLine],
  },
});
