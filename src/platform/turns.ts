/**
 * A queue: what it is given runs one after the other, also after one has failed, so that the last one
 * given has the last word.
 */
export function turns(): <T>(run: () => Promise<T>) => Promise<T> {
  let last: Promise<unknown> = Promise.resolve();
  return (run) => {
    const result = last.then(run);
    last = result.catch(() => undefined);
    return result;
  };
}
