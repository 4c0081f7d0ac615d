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

/** Resolves once the present picture has been shown, for work that can wait until then. */
export function nextPicture(): Promise<void> {
  return new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
}
