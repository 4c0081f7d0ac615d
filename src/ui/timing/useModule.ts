import { useEffect, useState } from 'react';
import type { LateModule } from '@/base/lateModule';

const passOver = () => undefined;

/**
 * Gives a module, and draws again once it has been loaded. After a failure, as in a browser without
 * a network, the next drawing tries again. It doesn't suspend, because React shows suspended
 * content only after 300 ms.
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
