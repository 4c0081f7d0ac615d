import { type ComponentProps, use } from 'react';
import { ScriptContext } from './contexts';
import { Text } from './Text';

interface OriginalTextProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  hans: string;
  trad: string;
}

/** An old text that has a copy in each script. Neither is converted: that would spoil 后以財成. */
export function OriginalText({ hans, trad, ...props }: OriginalTextProps) {
  const isTraditional = use(ScriptContext) === 'hant';
  return (
    <ScriptContext value="hans">
      <Text {...props}>{isTraditional ? trad : hans}</Text>
    </ScriptContext>
  );
}
