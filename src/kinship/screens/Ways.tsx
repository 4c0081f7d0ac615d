/*
 * Shows which chains of relations a title can stand for, seen from the speaker. The library comes
 * from a hook and may not be there yet: until then the list is empty and the loading text shows,
 * while an empty list from a present library shows that nothing was found.
 */
import { View } from 'react-native';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import type { Speaker } from '../steps';
import { TEXTS } from './kinshipTexts';
import { useLibrary } from './useLibrary';

interface WaysProps {
  lang: ScreenProps['lang'];
  title: string;
  speaker: Speaker;
}

/** Whom a title can stand for, a line each. */
export function Ways({ lang, title, speaker }: WaysProps) {
  const t = TEXTS[lang];
  const { c, styles: shared } = useTheme();
  const library = useLibrary();
  // The ways serve as React keys below, so they have to be distinct.
  const ways = library?.waysTo(title, speaker) ?? [];
  return (
    <View style={[shared.card, waysStyles(c).card]} aria-live="polite" testID="kin-reverse">
      {ways.map((way) => (
        <Text key={way} style={shared.paragraph}>{`${t.meWord}的${way}`}</Text>
      ))}
      {ways.length === 0 && <Text style={shared.hint}>{library ? t.reverseNone : t.loading}</Text>}
    </View>
  );
}

const waysStyles = sheetOf(() => ({ card: { marginTop: 10 } }));
