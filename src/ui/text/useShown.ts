import { use } from 'react';
import { toHant } from '@/base/script/script';
import { ScriptContext } from './contexts';

/** Turns texts into the characters that the user reads, for labels that no `Text` draws. */
export function useShown(): typeof toHant {
  return use(ScriptContext) === 'hant' ? toHant : asItStands;
}

function asItStands<T>(text: T): T {
  return text;
}
