import { type ComponentType, use } from 'react';
import { useShallow } from 'zustand/react/shallow';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';
import { type RootState, useRoot } from '../state';

/** A screen as the root draws it: it fetches its own properties from the root's state. */
export interface ConnectedScreen {
  (): React.ReactNode;
  /** Loads the screen's code ahead of its first picture. */
  preload?: () => Promise<unknown>;
}

type Given<Props> = Omit<Props, keyof ScreenProps>;

/** Feeds a screen from the root's state; it is drawn again when one of its properties changes. */
export function connected<Props extends ScreenProps>(
  Screen: ComponentType<Props>,
  given: (state: RootState) => Given<Props> = () => ({}) as Given<Props>,
): ConnectedScreen {
  return function Connected() {
    const lang = useRoot((state) => state.settings.lang);
    const { c: palette } = useTheme();
    const props = useRoot(useShallow(given));
    return <Screen {...({ ...props, lang, palette } as unknown as Props)} />;
  };
}

/** How long a failed load is remembered, so that the next try begins anew. */
const FORGET_MS = 500;

/** The same for a screen whose code and data are loaded when it is first opened. */
export function lazily<Props extends ScreenProps>(
  load: () => Promise<ComponentType<Props>>,
  given?: (state: RootState) => Given<Props>,
): ConnectedScreen {
  let loaded: ConnectedScreen | undefined;
  let loading: Promise<ConnectedScreen> | undefined;
  const preload = () => {
    loading ??= load().then((Screen) => {
      loaded = connected(Screen, given);
      return loaded;
    });
    loading.catch(() => {
      setTimeout(() => {
        loading = undefined;
      }, FORGET_MS);
    });
    return loading;
  };
  return Object.assign(
    () => {
      const Screen = loaded ?? use(preload());
      return <Screen />;
    },
    { preload },
  );
}
