import { type ReactNode, use } from 'react';
import { lateModule } from '@/base/lateModule';
import { ScriptContext } from '@/ui/text/contexts';
import { useModule } from '@/ui/timing/useModule';
import { originals } from '../library';

const NONE = lateModule(async () => null);

/**
 * Loads the original texts for readers of Traditional characters and for those who ask for them. True once
 * they are there.
 */
export function useOriginals(asksForThem = false): boolean {
  const wanted = use(ScriptContext) === 'hant' || asksForThem;
  const texts = useModule<unknown>(wanted ? originals : NONE);
  return wanted && texts !== null;
}

interface AsWrittenProps {
  /** The text within is an original; else it is drawn in the reader's script. */
  isOriginal: boolean;
  children: ReactNode;
}

/** Draws an original as it is: converted once more, 詩云 would become 詩雲. */
export function AsWritten({ isOriginal, children }: AsWrittenProps) {
  const script = use(ScriptContext);
  return <ScriptContext value={isOriginal ? 'hans' : script}>{children}</ScriptContext>;
}
