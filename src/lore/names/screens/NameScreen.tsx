/*
 * Analyses a name while it is being typed and shows the result below the field. The state is just
 * the raw text and the chosen kind of surname; the name, its analysis and the error are derived
 * from them on each render, so they can't fall out of step. The button starts nothing: it only
 * puts the keyboard away once there is a result to see.
 */
import { use, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { GlossaryList, HowToRead, TermText } from '@/ui/glossary';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { ScriptContext, useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { analyzeName } from '../analyzeName';
import { traditionalName } from '../kangxiStrokes';
import { NameResult } from './NameResult';
import { TEXTS } from './nameTexts';

/**
 * How many characters the surname has, as analyzeName takes it. With undefined the length is left
 * to analyzeName.
 */
const SURNAMES = { auto: undefined, single: 1, compound: 2 } as const;
/**
 * The chips appear in this order. A list of its own keeps the literal types, which Object.keys
 * would widen to string.
 */
const SURNAME_MODES = ['auto', 'single', 'compound'] as const;

/** Phones count the letters by which a name is being typed as well: "zhuge kongming". */
const MOST_LETTERS = 32;

const TERMS = [
  '五格剖象法',
  '康熙笔画',
  '天格',
  '人格',
  '地格',
  '外格',
  '总格',
  '八十一数理',
  '三才配置',
  '五行',
  '五行相生',
  '五行相克',
  '复姓',
];

/** What the five grids make of a name, as it is being typed. */
export function NameScreen() {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(nameStyles);
  // Not the same as the language: this is about the script that the reader has chosen for Chinese.
  const readsTraditional = use(ScriptContext) === 'hant';
  const [text, setText] = useState('');
  const [mode, setMode] = useState<keyof typeof SURNAMES>('auto');
  // Only the derived name is converted, never the field, so typing isn't disturbed. 张范 becomes 張范
  // for the analysis, and letters that the table doesn't have pass through unchanged.
  const name = readsTraditional ? traditionalName(text) : text;
  // A field that is empty or holds only spaces gives null, which shows the hint and no error.
  const analysis = name.trim() ? analyzeName(name, SURNAMES[mode]) : null;
  // False both without input and after a success, so the line below the field falls back to the
  // hint. Otherwise it is the message in the reader's language.
  const failure = analysis?.ok === false && analysis.message[lang];
  // The result depends on ok alone, so it disappears as soon as an edit makes the name one that
  // can't be analysed.
  return (
    <ScreenScroll>
      <TermText text={t.subtitle} style={styles.subtitle} />
      <Text style={[shared.paragraph, styles.lead]}>{t.lead}</Text>
      <View style={styles.entry}>
        <TextInput
          style={[shared.input, styles.input]}
          value={text}
          onChangeText={setText}
          placeholder={t.placeholder}
          placeholderTextColor={c.muted}
          accessibilityLabel={t.name}
          maxLength={MOST_LETTERS}
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="done"
          testID="name-input"
        />
        {/* Hides the keyboard, which covers the result. */}
        <Button
          title={t.submit}
          onPress={Keyboard.dismiss}
          disabled={!analysis?.ok}
          testID="name-submit"
        />
      </View>
      {/* Always as high: letters are refused for as long as they are still turning into characters. */}
      <Text
        style={[shared.fieldHint, failure && { color: c.danger }]}
        role={failure ? 'alert' : undefined}
      >
        {failure || t.hint}
      </Text>
      <View style={[shared.chipRow, styles.surnames]}>
        {SURNAME_MODES.map((each) => (
          <Chip
            key={each}
            title={t.surnames[each]}
            selected={each === mode}
            onPress={() => setMode(each)}
            testID={`name-surname-${each}`}
          />
        ))}
      </View>
      <HowToRead title={t.howTo} steps={t.steps} />
      {analysis?.ok && (
        <View style={styles.result}>
          <NameResult analysis={analysis} />
        </View>
      )}
      <GlossaryList terms={TERMS} />
      <Text style={shared.footnote}>{t.note}</Text>
      <Text style={styles.sources}>{t.sources}</Text>
    </ScreenScroll>
  );
}

const nameStyles = sheetOf((c) => ({
  subtitle: { fontSize: 13, fontWeight: '800', color: c.gold },
  lead: { marginTop: 6, marginBottom: 16 },
  entry: { flexDirection: 'row', gap: 10, marginBottom: 14 },
  input: { flex: 1 },
  surnames: { marginBottom: 0 },
  result: { marginTop: 14 },
  sources: { marginTop: 6, fontSize: 11, lineHeight: 17, color: c.muted },
}));
