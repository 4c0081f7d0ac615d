import type { Lang } from './language/lang';

/** Code or data that is loaded when it is first needed. */
export interface LateModule<Module> {
  /** Null until it is there. */
  loaded: () => Module | null;
  /** Loads it once; after a failure the next call tries again. */
  load: () => Promise<Module>;
  /** Resolves once it could be loaded: it tries again by itself, where nobody else would. */
  wait: () => Promise<Module>;
}

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

/**
 * What lateModule throws: a browser's page may stand open without a network, or while its site gets a new
 * version. Phones have all code from the start.
 */
export class NotLoaded extends Error {}

/** Sends nobody to reload who isn't online: that would take the whole page away. */
export const NOT_LOADED: Record<Lang, { title: string; message: string }> = {
  zh: {
    title: '没有载入',
    message: '这部分内容没能载入。连上网以后刷新页面就好，你的数据都还在。',
  },
  en: {
    title: 'Not loaded',
    message:
      'This part could not be loaded. Once you are online, reload the page. All your data is still here.',
  },
};

export function lateModule<Module>(fetch: () => Promise<Module>): LateModule<Module> {
  let loaded: Module | null = null;
  let loading: Promise<Module> | undefined;
  let waiting: Promise<Module> | undefined;
  const load = async () => {
    try {
      loaded = await fetch();
      return loaded;
    } catch (cause) {
      loading = undefined;
      throw new NotLoaded('', { cause });
    }
  };
  const loadOnce = () => {
    loading ??= load();
    return loading;
  };
  const persist = async () => {
    for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
      try {
        return await loadOnce();
      } catch {
        await new Promise((done) => setTimeout(done, pause));
      }
    }
  };
  return {
    loaded: () => loaded,
    load: loadOnce,
    wait: () => {
      waiting ??= persist();
      return waiting;
    },
  };
}

/** Waits for an `import()` that an action makes; a failure is a NotLoaded, too. */
export const late = <Module>(imported: Promise<Module>): Promise<Module> =>
  lateModule(() => imported).load();

/** Resolves once the present picture has been shown, for work that can wait until then. */
export function nextPicture(): Promise<void> {
  return new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
}
