import { type ReactNode, use, useEffect } from 'react';
import { setAlertScript } from '@/platform/dialog';
import { ScriptContext } from '../text/contexts';

/** Draws what `notify` says where the platform has no alert of its own; phones have one, which is told the script. */
export function DialogHost(): ReactNode {
  const script = use(ScriptContext);
  useEffect(() => setAlertScript(script), [script]);
  return null;
}
