import { type ComponentType, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { type RootState, useRoot } from '@/app/state';
import { type LateModule, lateModule, useModule } from '@/ui/lateModule';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';
import { Loading } from './Loading';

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

/** The same for a screen whose code and data are loaded when it is first opened. */
export function lazily<Props extends ScreenProps>(
  load: () => Promise<ComponentType<Props>>,
  given?: (state: RootState) => Given<Props>,
): ConnectedScreen {
  const screen = lateModule(async () => connected(await load(), given));
  return Object.assign(() => <LateScreen screen={screen} />, { preload: screen.load });
}

function LateScreen({ screen }: { screen: LateModule<ConnectedScreen> }) {
  const [failure, setFailure] = useState<Error>();
  const Screen = useModule(screen, setFailure);
  if (failure) throw failure;
  return Screen ? <Screen /> : <Loading />;
}
