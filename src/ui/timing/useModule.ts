import { useEffect, useState } from 'react';
import type { LateModule } from '@/base/lateModule';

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
