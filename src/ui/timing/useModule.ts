import { useEffect, useRef, useState } from 'react';
import { type LateModule, NOT_LOADED } from '@/base/lateModule';
import { notify } from '@/platform/dialog';
import { useNotices } from '@/platform/notices';
import { useTexts } from '../text/contexts';

/**
 * Gives a module, and draws again once it has been loaded. After a failure, as in a browser without
 * a network, the next drawing tries again; whoever opens the place is told once. It doesn't suspend,
 * because React shows suspended content only after 300 ms.
 *
 * @param late null as long as nothing is needed
 */
export function useModule<Module>(
  late: LateModule<Module> | null,
  onFailure?: (error: Error) => void,
): Module | null {
  const notice = useTexts(NOT_LOADED);
  const [module, setModule] = useState(late?.loaded ?? null);
  const isTold = useRef(false);
  const tell = () => {
    if (!isTold.current) tellOnce(notice);
    isTold.current = true;
  };
  useEffect(() => {
    if (!module) late?.load().then((value) => setModule(() => value), onFailure ?? tell);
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
  const notice = useTexts(NOT_LOADED);
  const module = useModule(late, () => {
    if (!isOpen) return;
    tellOnce(notice);
    close();
  });
  return isOpen ? module : null;
}

/** What is missing in several places at a time is told once. */
function tellOnce({ title, message }: { title: string; message: string }): void {
  if (!useNotices.getState().some((notice) => notice.message === message)) notify(title, message);
}
