/*
 * Holds the state of two lookups that share one speaker: from steps to titles, and from a title
 * back to ways. Keypad changes the steps and Answer shows their result; the text field changes the
 * title and Ways shows whom it stands for. Both results sit in a Deferred whose key is joined from
 * everything the result depends on, so a new input has to go into that key too.
 */
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { toHansChars } from '@/base/script/simplified';
import type { Page } from '@/core/screen';
import { Segment } from '@/ui/forms/Segment';
import { TextField } from '@/ui/forms/TextField';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { StartHere } from '@/ui/page/StartHere';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { joined, Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { Deferred } from '@/ui/timing/Deferred';
import type { Speaker } from '../steps';
import { wayTo } from '../wayTo';
import { Answer } from './Answer';
import { Keypad } from './Keypad';
import { TEXTS } from './kinshipTexts';
import { Ways } from './Ways';

/** Looking up a rare title takes a phone long, so the search waits until the user stops typing. */
const TYPING_PAUSE_MS = 500;

/**
 * Both are optional and independent: the relative fills the steps, the title fills the text field.
 */
interface KinshipScreenProps {
  /** Opened at a title that the user looks up, or at a relative who is named by others: 外公的哥哥. */
  page: Page<{ title?: string; relative?: string }>;
}

/** What the user calls a relative, step by step, and whom a title stands for. */
export function KinshipScreen({ page }: KinshipScreenProps) {
  // Read only for the keys of the two Deferred, since the results are worded in the current
  // language.
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(kinshipStyles);
  const { styles: shared } = useTheme();
  const [speaker, setSpeaker] = useState<Speaker>('none');
  // The function form runs wayTo on the first render alone; later the steps belong to the keypad,
  // even if the page's relative changes. 外公的哥哥 starts with 妈妈, 爸爸, 哥哥, and a relative that can't
  // be followed, such as 爸爸的同事, starts with no steps.
  const [steps, setSteps] = useState(() => wayTo(page.at.relative ?? ''));
  const [title, setTitle] = useState(page.at.title ?? '');
  const scroll = useRef<ScrollView>(null);
  // The tables compare titles character by character, so spaces at the ends and Traditional
  // characters have to go first. The field itself keeps what was typed. Blank input becomes an
  // empty string, for which no search is drawn.
  const asked = toHansChars(title.trim());
  const { none, male, female } = t.speakers;
  // No step contains a comma, so two different ways can't join to the same key. StartHere checks
  // for undefined instead of an empty text, so it applies whenever the page was opened with a
  // title at all.
  return (
    <ScreenScroll ref={scroll} testID="screen-kinship">
      <View style={styles.speaker}>
        <Text style={[shared.label, styles.me]}>{t.me}</Text>
        <View style={styles.choices}>
          <Segment
            label={t.me}
            bare
            value={speaker}
            options={[
              ['none', none],
              ['male', male],
              ['female', female],
            ]}
            onChange={setSpeaker}
            testID="kin-sex"
          />
        </View>
      </View>
      <View style={styles.chain} testID="kin-chain">
        <Words words={joined([t.meWord, ...steps.map(t.step)], '→')} style={styles.step} />
      </View>
      <Text style={shared.hint}>{t.pick}</Text>
      <Keypad steps={steps} onChange={setSteps} />
      {steps.length > 0 && (
        <Deferred of={[lang, speaker, ...steps].join()}>
          <Answer steps={steps} speaker={speaker} />
        </Deferred>
      )}
      <Text style={shared.footnote}>{t.sexNote}</Text>

      <StartHere scroll={scroll} when={page.at.title !== undefined}>
        <SectionTitle>{t.reverse}</SectionTitle>
        <TextField
          label={t.reverse}
          bare
          value={title}
          onChange={setTitle}
          placeholder={t.reversePlaceholder}
          testID="kin-title"
        />
        {asked !== '' && (
          <Deferred of={[lang, speaker, asked].join()} wait={TYPING_PAUSE_MS}>
            <Ways title={asked} speaker={speaker} />
          </Deferred>
        )}
      </StartHere>
      <Text style={shared.footnote}>{t.source}</Text>
    </ScreenScroll>
  );
}

/**
 * The zero margin of "me" comes after the shared label style and so overrides it, which keeps the
 * label level with the choices beside it.
 */
const kinshipStyles = sheetOf((c) => ({
  speaker: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  me: { marginBottom: 0 },
  choices: { flex: 1 },
  chain: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 18, marginBottom: 4 },
  step: { fontSize: 22, lineHeight: 32, fontWeight: '900', color: c.ink },
}));
