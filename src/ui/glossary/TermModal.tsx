/*
 * Draws the dialog for the term that the shared glossary store holds open. The open name is copied
 * into local state, looked up in the glossary table, and the entry found fills the card. The
 * button, the shade and the system's close request all go through closeGlossaryTerm, which empties
 * the store. The copy outlives that, so the text is still there while the window fades out.
 */
import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { Button } from '../controls/Button';
import { useTexts } from '../text/contexts';
import { InChinese } from '../text/InChinese';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { Modal } from '../windows/Modal';
import { Shade } from '../windows/Shade';
import { closeGlossaryTerm, useGlossary } from './store';
import { CATEGORY_LABELS, lookupTerm } from './terms';

const TEXTS = {
  zh: {
    aliases: (names: readonly string[]) => `又称：${names.join('、')}`,
    note: '以上为传统文化中的说法，仅供了解，不作预测。',
    close: '知道了',
  },
  en: {
    aliases: (names: readonly string[]) => `Also called: ${names.join(', ')}`,
    note: 'This is what tradition says, not a prediction.',
    close: 'OK',
  },
};

/** Explains the open term over whatever the screen shows. */
export function TermModal() {
  const open = useGlossary((state) => state.open);
  const [term, setTerm] = useState(open);
  // Setting state while drawing makes React draw again at once with the new term. The comparison
  // ends that after one round, and a null never replaces the last term.
  if (open && open !== term) setTerm(open);
  const t = useTexts(TEXTS);
  const { height } = useWindowDimensions();
  // The name may be an alias: 空亡 finds the entry 旬空, and the heading then shows 旬空.
  const entry = lookupTerm(term?.name);
  const { styles: shared } = useTheme();
  const styles = useStyles(dialogStyles);
  // Until a first term has been opened there is no entry. This return has to stay below the hooks,
  // which must run in the same order at every drawing.
  if (!entry) return null;
  return (
    <Modal
      visible={open !== null}
      transparent
      animationType="fade"
      onRequestClose={closeGlossaryTerm}
      title={entry.term}
    >
      <View style={styles.window}>
        <View style={[styles.card, { maxHeight: height * 0.8 }]} testID="glossary-modal">
          <View style={shared.headRow}>
            <Text style={styles.term} role="heading">
              {entry.term}
            </Text>
            <Text style={styles.category}>{CATEGORY_LABELS[entry.category]}</Text>
          </View>
          {entry.aliases.length > 0 && (
            <Text style={styles.aliases}>{t.aliases(entry.aliases)}</Text>
          )}
          <ScrollView style={styles.body}>
            <InChinese what="The explanation is" />
            <Text style={styles.short}>{entry.short}</Text>
            <Text style={styles.detail}>{entry.detail}</Text>
            <Text style={styles.note}>{t.note}</Text>
          </ScrollView>
          <Button title={t.close} onPress={closeGlossaryTerm} testID="glossary-modal-close" />
        </View>
        <Shade onPress={closeGlossaryTerm} />
      </View>
    </Modal>
  );
}

/**
 * The body alone may shrink: in a window 800 high the card stops at 640, and a longer text scrolls
 * between the heading and the button.
 */
const dialogStyles = sheetOf((c) => ({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: {
    width: '100%',
    maxWidth: 420,
    padding: 20,
    gap: 10,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  term: { flexShrink: 1, fontSize: 22, fontWeight: '900', color: c.brand },
  category: { fontSize: 12, fontWeight: '700', color: c.gold },
  aliases: { fontSize: 12, lineHeight: 18, color: c.muted },
  body: { flexGrow: 0, flexShrink: 1 },
  short: { fontSize: 15, lineHeight: 24, fontWeight: '800', color: c.ink },
  detail: { marginTop: 8, fontSize: 15, lineHeight: 25, color: c.inkSoft },
  note: { marginTop: 12, fontSize: 12, lineHeight: 18, color: c.muted },
}));
