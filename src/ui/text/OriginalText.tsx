import { type ComponentProps, use } from 'react';
import { ScriptContext } from './contexts';
import { Text } from './Text';

interface OriginalTextProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  hans: string;
  trad: string;
  /** Chooses one of them; left out, the script that the user reads decides. */
  traditional?: boolean;
}

/** An old text that has a copy in each script. Neither is converted: that would spoil 后以財成. */
export function OriginalText({ hans, trad, traditional, ...props }: OriginalTextProps) {
  const readsTraditional = use(ScriptContext) === 'hant';
  return (
    <ScriptContext value="hans">
      <Text {...props}>{(traditional ?? readsTraditional) ? trad : hans}</Text>
    </ScriptContext>
  );
}
