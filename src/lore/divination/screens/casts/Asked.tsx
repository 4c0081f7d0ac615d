/*
 * Shows what a cast was asked: when, if it comes from the history, then the question or a plain
 * label, and a button with the current matter. The button opens a sheet of all matters, and a pick
 * goes straight to onMatter. The matter belongs to the parent, so a pick shows only once it comes
 * back as a prop; what is kept here is just whether the sheet is open.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { View } from 'react-native';
import { quoted } from '@/base/language/quoted';
import { MATTER_KEYS, MATTERS, type Matter } from '@/lore/divination/matters';
import type { HistoryRecord } from '@/lore/history/record';
import { AskedOn } from '@/lore/history/screens/AskedOn';
import { Pressable } from '@/ui/controls/Pressable';
import { OptionSheet } from '@/ui/forms/OptionSheet';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './divinationTexts';

interface AskedProps {
  /** The cast comes from the history. */
  record: HistoryRecord | undefined;
  /**
   * An empty question is treated like a missing one: the label takes its place.
   */
  question?: string;
  matter: Matter;
  onMatter: (matter: Matter) => void;
}

/** What a cast was asked. The same lines can be read for another matter. */
export function Asked({ record, question, matter, onMatter }: AskedProps) {
  const lang = useLang();
  const { c } = useTheme();
  const t = useTexts(TEXTS);
  const styles = useStyles(askedStyles);
  // Only the sheet's onClose sets this back to false; a pick by itself just calls onMatter.
  const [open, setOpen] = useState(false);
  // With a question shown, the word for the matter isn't drawn, so the button's accessibility
  // label names it together with the value.
  return (
    <View style={styles.asked}>
      {record && (
        <View style={styles.whole}>
          <AskedOn record={record} />
        </View>
      )}
      {question ? (
        <Text style={styles.question} role="heading">
          {quoted(lang, question)}
        </Text>
      ) : (
        <Text style={styles.label}>{t.matter}</Text>
      )}
      <Pressable
        style={styles.matter}
        onPress={() => setOpen(true)}
        accessibilityLabel={`${t.matter} ${MATTERS[matter][lang]}`}
        hitSlop={{ top: 5, bottom: 5 }}
        testID="asked-matter"
      >
        <Text style={styles.text}>{MATTERS[matter][lang]}</Text>
        <Ionicons name="chevron-down" size={14} color={c.brand} aria-hidden />
      </Pressable>
      <OptionSheet
        visible={open}
        title={t.matter}
        options={MATTER_KEYS.map((key) => ({ key, text: MATTERS[key][lang] }))}
        selected={matter}
        onPick={onMatter}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

/**
 * The full width of whole puts the date on a line of its own in the wrapping row. The button is at
 * least 34 high, and its hitSlop of 5 above and below makes that 44 to the finger.
 */
const askedStyles = sheetOf((c) => ({
  asked: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    marginBottom: 14,
  },
  whole: { width: '100%' },
  question: {
    flexGrow: 1,
    flexShrink: 1,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '900',
    color: c.ink,
  },
  label: { flex: 1, fontSize: 14, fontWeight: '800', color: c.inkSoft },
  matter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 34,
    paddingHorizontal: 14,
    borderRadius: 999,
    backgroundColor: c.track,
  },
  text: { fontSize: 13, fontWeight: '800', color: c.brand },
}));
