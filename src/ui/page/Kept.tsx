import { Activity, type ReactNode, use, useEffect } from 'react';
import { LangContext, ScriptContext } from '../text/contexts';
import { ThemeProvider, useTheme } from '../theme/theme';
import { CoverContext } from '../windows/UnderCover';
import { leaveHiddenField } from './keyboard';

export interface KeptProps {
  shown: boolean;
  children: ReactNode;
}

/** Keeps hidden content drawn but at rest, so that it comes back as the user left it. */
export function Kept({ shown, children }: KeptProps) {
  useEffect(() => {
    if (!shown) leaveHiddenField();
  }, [shown]);
  return (
    <Activity mode={shown ? 'visible' : 'hidden'}>
      <HandedOn>{children}</HandedOn>
    </Activity>
  );
}

/**
 * While content is hidden, React tells only its outermost reader that a context has changed. This
 * component is that reader, and hands the contexts on to all the others.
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
