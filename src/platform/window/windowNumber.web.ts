let own: Promise<number> | undefined;

/**
 * Tells the app's windows apart: each has the lowest number that no other open window has. A user
 * who closes a window and opens a new one therefore goes on with the same number.
 */
export function windowNumber(): Promise<number> {
  own ??= firstFree();
  return own;
}

async function firstFree(): Promise<number> {
  // Missing on pages that aren't served securely.
  if (!navigator.locks) return 1;
  for (let number = 1; ; number += 1) if (await take(`lanshu.window.${number}`)) return number;
}

/** Takes a lock for as long as the page lives, unless another window has it. */
function take(name: string): Promise<boolean> {
  return new Promise((answer) => {
    navigator.locks.request(name, { ifAvailable: true }, (lock) => {
      answer(lock !== null);
      return lock && new Promise(() => {});
    });
  });
}
