import { Activity, type ReactNode, use } from 'react';
import { LangContext, ScriptContext } from '../text/contexts';
import { ThemeProvider, useTheme } from '../theme/theme';
import { CoverContext } from '../windows/Modal';

interface KeptProps {
  shown: boolean;
  children: ReactNode;
}

/** Keeps what isn't shown drawn and at rest, so that it comes back as it was left. */
export function Kept({ shown, children }: KeptProps) {
  return (
    <Activity mode={shown ? 'visible' : 'hidden'}>
      <HandedOn>{children}</HandedOn>
    </Activity>
  );
}

/**
 * Of what is out of sight, React tells only the outermost reader that a context has changed. So that
 * one hands it on to all the others.
 */
function HandedOn({ children }: { children: ReactNode }) {
  const { c } = useTheme();
  return (
    <ScriptContext value={use(ScriptContext)}>
      <LangContext value={use(LangContext)}>
        <CoverContext value={use(CoverContext)}>
          <ThemeProvider palette={c}>{children}</ThemeProvider>
        </CoverContext>
      </LangContext>
    </ScriptContext>
  );
}
