import { useEffect, useState } from 'react';

/** Code or data that is loaded when it is first needed. */
export interface LateModule<Module> {
  /** Null until it is there. */
  loaded: () => Module | null;
  /** Loads it once; after a failure the next call tries again. */
  load: () => Promise<Module>;
}

export function lateModule<Module>(fetch: () => Promise<Module>): LateModule<Module> {
  let loaded: Module | null = null;
  let loading: Promise<Module> | undefined;
  const load = async () => {
    try {
      loaded = await fetch();
      return loaded;
    } catch (error) {
      loading = undefined;
      throw error;
    }
  };
  return {
    loaded: () => loaded,
    load: () => {
      loading ??= load();
      return loading;
    },
  };
}

/** For what is loaded only once the user has seen what stands there already. */
export function nextPicture(): Promise<void> {
  return new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
}

const passOver = () => undefined;

/**
 * Draws again once the module is there. Where it can't be had, as in a browser without a network, the
 * next picture asks again. It doesn't suspend: React holds back for 300 ms what was suspended.
 */
export function useModule<Module>(
  { loaded, load }: LateModule<Module>,
  onFailure: (error: Error) => void = passOver,
): Module | null {
  const [module, setModule] = useState(loaded);
  useEffect(() => {
    if (!module) load().then((value) => setModule(() => value), onFailure);
  });
  return module;
}
