import type { onWayBack as onPhonesWayBack, Step } from './wayBack';

/**
 * The browser's history holds one entry for each step, with its depth, so that its buttons do what
 * the app's own arrow does. Where the app doesn't follow a button, the history goes back in line.
 */
interface Entry {
  depth: number;
  state: object;
}

let steps: readonly Step[] = [];
/** The history moves, or the app follows it: until that is over they needn't agree. */
let busy = false;

const entry = () => history.state as Entry | null;
const depthNow = () => entry()?.depth ?? 0;

export function keptStep(): object | null {
  return entry()?.state ?? null;
}

export function showSteps(shown: readonly Step[]): void {
  steps = shown;
  if (!busy) fallInLine();
}

export const onWayBack: typeof onPhonesWayBack = ({ back, forward }) => {
  const follow = () => {
    if (!busy) {
      busy = true;
      const reached = depthNow();
      for (let depth = steps.length - 1; depth > reached && back(); depth -= 1);
      if (reached >= steps.length) forward(entry()?.state ?? {});
      // If the app stayed where it was, the history returns to that entry.
      const left = steps.length - 1 - reached;
      if (left > 0) return history.go(left);
    }
    busy = false;
    fallInLine();
  };
  window.addEventListener('popstate', follow);
  return () => window.removeEventListener('popstate', follow);
};

function fallInLine(): void {
  const present = depthNow();
  const left = present - (steps.length - 1);
  if (left > 0) {
    busy = true;
    history.go(-left);
    return;
  }
  for (const [depth, { address, state }] of steps.entries()) {
    if (depth === present) history.replaceState({ depth, state }, '', address);
    if (depth > present) history.pushState({ depth, state }, '', address);
  }
}
