import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useTheme } from '@/ui/theme/theme';
import { Connected } from '../text/Connected';
import { Text } from '../text/Text';
import { useGlossary } from './store';
import { lookupTerm, openGlossaryTerm, segmentTerms } from './terms';

interface TermProps {
  name: string;
  style?: StyleProp<TextStyle>;
  /** Shown in place of the name. */
  children?: ReactNode;
}

/** A word that opens its explanation; plain text when the glossary doesn't know it. */
export function Term({ name, style, children = name }: TermProps) {
  const { c } = useTheme();
  const entry = lookupTerm(name);
  const hasHost = useGlossary(({ hosts }) => hosts.length > 0);
  if (!entry || !hasHost) return <Text style={style}>{children}</Text>;
  const underline = {
    textDecorationLine: 'underline',
    textDecorationStyle: 'dotted',
    textDecorationColor: c.mutedSoft,
    // Otherwise browsers draw it across the feet of Chinese characters, where 十 becomes 土.
    textUnderlinePosition: 'under',
  } as TextStyle;
  const open = () => openGlossaryTerm(entry.term);
  return (
    <Text
      style={[style, underline]}
      // Browsers set a button apart as a box, after which a line may begin with a comma.
      role="link"
      accessibilityHint={entry.short}
      onPress={open}
      {...pressedByEnter(open)}
      testID={`term-${name}`}
    >
      {children}
    </Text>
  );
}

/** Browsers do this by themselves only for links to an address. */
const pressedByEnter = (press: () => void) => ({
  onKeyDown: ({ key }: { key: string }) => key === 'Enter' && press(),
});

interface TermTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
}

/** Running text in which every term opens its explanation. */
export function TermText({ text, style }: TermTextProps) {
  const segments = segmentTerms(text);
  return (
    <Connected pieces={segments.map((segment) => segment.text)}>
      {(drawn) => (
        <Text style={style}>
          {segments.map((segment, index) =>
            segment.term ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text never move
              <Term key={index} name={segment.text}>
                {drawn[index]}
              </Term>
            ) : (
              drawn[index]
            ),
          )}
        </Text>
      )}
    </Connected>
  );
}
