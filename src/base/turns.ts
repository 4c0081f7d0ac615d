/**
 * Makes a queue that runs its tasks one after the other, also after one has failed, so that the
 * last task has the last word.
 */
export function turns(): <T>(run: () => Promise<T>) => Promise<T> {
  let last: Promise<unknown> = Promise.resolve();
  return (run) => {
    const result = last.then(run);
    last = result.catch(() => undefined);
    return result;
  };
}
