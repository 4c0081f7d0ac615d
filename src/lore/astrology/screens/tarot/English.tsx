import { View } from 'react-native';
import { TextLink } from '@/ui/controls/TextLink';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { TEXTS } from './tarotTexts';

/** Which of the book's texts is open: one on the whole screen. */
export interface OpenText {
  openId: string | null;
  onOpen: (id: string | null) => void;
}

interface EnglishProps extends OpenText {
  id: string;
  /** Null where the book says nothing. */
  text: string | null;
}

/** The book's own words, to be opened. */
export function English({ id, text, openId, onOpen }: EnglishProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(englishStyles);
  const isOpen = id === openId;
  // English readers have it before them.
  if (!text || lang === 'en') return null;
  return (
    <View>
      <TextLink
        title={isOpen ? t.hideEn : t.showEn}
        expanded={isOpen}
        onPress={() => onOpen(isOpen ? null : id)}
        testID={`tarot-en-${id}`}
      />
      {isOpen && <Text style={styles.text}>{text}</Text>}
    </View>
  );
}

const englishStyles = sheetOf((c) => ({
  text: { marginBottom: 8, fontSize: 14, lineHeight: 22, fontStyle: 'italic', color: c.muted },
}));
