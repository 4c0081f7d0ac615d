import { type ReactNode, use } from 'react';
import { toHant } from '@/base/script/script';
import { ScriptContext } from './contexts';

interface ConnectedProps {
  /** One text, cut where it is drawn apart. */
  pieces: readonly string[];
  children: (drawn: readonly string[]) => ReactNode;
}

/**
 * Converts the pieces as one text, because the right Traditional character depends on its
 * neighbours, also on those in another piece.
 */
export function Connected({ pieces, children }: ConnectedProps) {
  const isTraditional = use(ScriptContext) === 'hant';
  return (
    <ScriptContext value="hans">
      {children(isTraditional ? convertedTogether(pieces) : pieces)}
    </ScriptContext>
  );
}

function convertedTogether(pieces: readonly string[]): string[] {
  const letters = [...toHant(pieces.join(''))];
  return pieces.map((piece) => letters.splice(0, [...piece].length).join(''));
}
