import type { Lang } from './language/lang';

/** Code or data that is loaded when it is first needed. */
export interface LateModule<Module> {
  /** Null until it is there. */
  loaded: () => Module | null;
  /** Loads it once; after a failure the next call tries again. */
  load: () => Promise<Module>;
}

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
  const load = async () => {
    try {
      loaded = await fetch();
      return loaded;
    } catch (cause) {
      loading = undefined;
      throw new NotLoaded('', { cause });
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

/** Waits for an `import()` that an action makes; a failure is a NotLoaded, too. */
export const late = <Module>(imported: Promise<Module>): Promise<Module> =>
  lateModule(() => imported).load();

/** Resolves once the present picture has been shown, for work that can wait until then. */
export function nextPicture(): Promise<void> {
  return new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
}
