import { View } from 'react-native';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import { nearWays } from '../nearTitles';
import type { Speaker } from '../steps';
import { TEXTS } from './kinshipTexts';
import { useLibrary } from './useLibrary';

interface WaysProps {
  lang: ScreenProps['lang'];
  /** In Simplified. */
  title: string;
  speaker: Speaker;
}

/** Whom a title can stand for, a line each. */
export function Ways({ lang, title, speaker }: WaysProps) {
  const { c, styles: shared } = useTheme();
  const near = nearWays(title, speaker);
  return (
    <View style={[shared.card, waysStyles(c).card]} aria-live="polite" testID="kin-reverse">
      {near ? (
        <Lines lang={lang} ways={near} />
      ) : (
        <Rare lang={lang} title={title} speaker={speaker} />
      )}
    </View>
  );
}

/** Only the library knows the titles that are hardly used. */
function Rare({ lang, title, speaker }: WaysProps) {
  const { styles } = useTheme();
  const library = useLibrary();
  return library ? (
    <Lines lang={lang} ways={library.waysTo(title, speaker)} />
  ) : (
    <Text style={styles.hint}>{TEXTS[lang].loading}</Text>
  );
}

function Lines({ lang, ways }: { lang: ScreenProps['lang']; ways: readonly string[] }) {
  const t = TEXTS[lang];
  const { styles } = useTheme();
  if (ways.length === 0) return <Text style={styles.hint}>{t.reverseNone}</Text>;
  return ways.map((way) => <Text key={way} style={styles.paragraph}>{`${t.meWord}的${way}`}</Text>);
}

const waysStyles = sheetOf(() => ({ card: { marginTop: 10 } }));
