import { type ReactElement, useEffect, useState } from 'react';
import { type LateModule, NOT_LOADED } from '@/base/lateModule';
import { notify } from '@/platform/dialog';
import { useNotices } from '@/platform/notices';
import { useTexts } from '../text/contexts';
import { Text } from '../text/Text';
import { useTheme } from '../theme/theme';

/**
 * Gives a module, and draws again once it has been loaded. As long as it can't be had, as in a browser without
 * a network, it also gives the text that says so, to stand in its place.
 *
 * @param late null as long as nothing is needed
 */
export function useModule<Module>(
  late: LateModule<Module> | null,
): [module: Module | null, missing: ReactElement | null] {
  const { message } = useTexts(NOT_LOADED);
  const { styles: shared } = useTheme();
  const [hasFailed, setHasFailed] = useState(false);
  const module = useQuietModule(late, () => {
    setHasFailed(true);
    void late?.wait().then(() => setHasFailed(false));
  });
  const missing = hasFailed && late && !module && (
    <Text style={shared.hint} role="alert">
      {message}
    </Text>
  );
  return [module, missing || null];
}

/**
 * The same without a text. After a failure the next drawing tries again. It doesn't suspend, because React
 * shows suspended content only after 300 ms.
 */
export function useQuietModule<Module>(
  late: LateModule<Module> | null,
  onFailure: (error: Error) => void = () => undefined,
): Module | null {
  const [module, setModule] = useState(late?.loaded ?? null);
  useEffect(() => {
    if (!module) late?.load().then((value) => setModule(() => value), onFailure);
  });
  return module;
}

/**
 * The same for what a tap opens, which is fetched ahead: null until it is open. If it can't be had by then, it is
 * closed, so that the next tap tries again.
 */
export function useOpened<Module>(
  late: LateModule<Module>,
  isOpen: boolean,
  close: () => void,
): Module | null {
  const { title, message } = useTexts(NOT_LOADED);
  const module = useQuietModule(late, () => {
    if (!isOpen) return;
    // What is missing in several places at a time is told once.
    if (!useNotices.getState().some((notice) => notice.message === message)) notify(title, message);
    close();
  });
  return isOpen ? module : null;
}
