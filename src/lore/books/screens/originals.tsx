import { type ReactElement, type ReactNode, use } from 'react';
import { ScriptContext } from '@/ui/text/contexts';
import { useModule } from '@/ui/timing/useModule';
import { originals } from '../library';

/**
 * Loads the original texts for readers of Traditional characters and for those who ask for them. True once
 * they are there; where they can't be had, the text that says so comes with it.
 */
export function useOriginals(
  asksForThem = false,
): [areThere: boolean, missing: ReactElement | null] {
  const wanted = use(ScriptContext) === 'hant' || asksForThem;
  const [texts, missing] = useModule(wanted ? originals : null);
  return [wanted && texts !== null, missing];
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
