/*
 * Reads the device's contacts at a tap, turns them into birthday candidates and lets the user tick
 * which of them to import. The outer component owns the phase of reading; the list is mounted only
 * once the phase is 'read', so it can make its first choice from candidates that are already
 * there. The choice is an array of the candidate objects themselves, compared by identity. A
 * successful import replaces the list with a count of what was taken over.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { importBirthdays } from '@/daily/birthdays/actions/contacts';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { joinDraftDate } from '@/daily/birthdays/anniversaryDraft';
import { importCandidates } from '@/daily/birthdays/contacts';
import { readContacts } from '@/platform/contacts';
import { CardRow } from '@/ui/cards/CardRow';
import { Button } from '@/ui/controls/Button';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './contactTexts';

/**
 * Derived from what importCandidates returns, so the rows here follow any change to its fields.
 */
type Candidate = ReturnType<typeof importCandidates>[number];

interface ContactImportScreenProps {
  /**
   * Used only at the moment of reading: a later change to this list doesn't recompute the
   * candidates on screen.
   */
  anniversaries: readonly Anniversary[];
}

/** Takes birthdays over from the device's address book. */
export function ContactImportScreen({ anniversaries }: ContactImportScreenProps) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(contactStyles);
  // 'denied' and 'unavailable' are also keys of TEXTS, so renaming a phase means renaming its
  // text. Both keep the button on screen for another try, as 'start' does; 'read' takes it away.
  const [phase, setPhase] = useState<'start' | 'reading' | 'denied' | 'unavailable' | 'read'>(
    'start',
  );
  const [candidates, setCandidates] = useState<readonly Candidate[]>([]);
  const read = async () => {
    setPhase('reading');
    try {
      const contacts = await readContacts();
      // A missing result means that access was refused. An empty list of contacts isn't missing:
      // it leads on to 'read', where the text for no birthdays is shown.
      if (contacts) setCandidates(importCandidates(contacts, anniversaries));
      setPhase(contacts ? 'read' : 'denied');
    } catch {
      // Errors thrown by importCandidates end up here too, not only those of reading.
      setPhase('unavailable');
    }
  };
  return (
    <ScreenScroll>
      <Text style={shared.paragraph}>{t.intro}</Text>
      {phase === 'reading' && (
        <View style={styles.reading} role="progressbar">
          <ActivityIndicator color={c.brand} />
        </View>
      )}
      {phase === 'read' && <Candidates candidates={candidates} />}
      {phase !== 'reading' && phase !== 'read' && (
        <Button title={t.read} icon="people-outline" onPress={read} style={styles.button} />
      )}
      {(phase === 'denied' || phase === 'unavailable') && (
        <Text style={styles.trouble} role="alert">
          {t[phase]}
        </Text>
      )}
    </ScreenScroll>
  );
}

interface CandidatesProps {
  candidates: readonly Candidate[];
}

/** What was found, to choose from; what the user has already isn't chosen at first. */
function Candidates({ candidates }: CandidatesProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(contactStyles);
  // Runs once, when the list is mounted. The filter keeps the same objects, which the identity
  // checks below rely on. Of five candidates with two duplicates, three start out ticked.
  const [chosen, setChosen] = useState(() => candidates.filter(({ duplicate }) => !duplicate));
  // Takes the result of importBirthdays: with false the list and the choice stay as they are, so
  // the button can be pressed again.
  const [isDone, setDone] = useState(false);
  // Has to stay below the hooks, because React needs the same hooks in each render.
  if (candidates.length === 0) return <Text style={styles.found}>{t.none}</Text>;
  // `chosen` is left alone after the import, so its length is still the number that was handed
  // over.
  if (isDone) {
    return (
      <Text style={styles.done} role="alert">
        {t.done(chosen.length)}
      </Text>
    );
  }
  // A tap on a row rebuilds the choice from `candidates`: an entry is in if it was chosen or is
  // the tapped one, but not both. With A and C chosen out of A, B, C, a tap on B gives all three,
  // in the order of the list; a tap on A then leaves B and C.
  return (
    <>
      <Text style={styles.found} role="heading">
        {t.found(candidates.length)}
      </Text>
      {candidates.some(({ calendar }) => calendar === 'lunar') && (
        <Text style={shared.hint}>{t.leap}</Text>
      )}
      <View style={styles.choices}>
        <Button title={t.all} kind="quiet" onPress={() => setChosen([...candidates])} />
        <Button title={t.noneChosen} kind="quiet" onPress={() => setChosen([])} />
      </View>
      {candidates.map((candidate) => (
        <Row
          key={candidate.id}
          candidate={candidate}
          isChosen={chosen.includes(candidate)}
          onToggle={() =>
            setChosen((before) =>
              candidates.filter((each) => before.includes(each) !== (each === candidate)),
            )
          }
        />
      ))}
      <Button
        title={t.import(chosen.length)}
        disabled={chosen.length === 0}
        onPress={async () => setDone(await importBirthdays(chosen))}
        style={styles.button}
      />
    </>
  );
}

interface RowProps {
  candidate: Candidate;
  isChosen: boolean;
  onToggle: () => void;
}

/**
 * Holds no state of its own: the tick comes from `isChosen`, and a tap only reports back. The icon
 * is hidden from screen readers because the row already announces itself as a checkbox with its
 * state.
 */
function Row({ candidate, isChosen, onToggle }: RowProps) {
  const { c } = useTheme();
  const t = useTexts(TEXTS);
  const styles = useStyles(contactStyles);
  const { name, calendar, month, day, startYear, duplicate } = candidate;
  // A lunar date gets its own wording, so that its month and day aren't taken for Gregorian ones.
  const date = calendar === 'lunar' ? t.lunar(candidate) : joinDraftDate(startYear, month, day);
  return (
    <CardRow role="checkbox" accessibilityState={{ checked: isChosen }} onPress={onToggle}>
      <Ionicons
        name={isChosen ? 'checkbox' : 'square-outline'}
        size={22}
        color={isChosen ? c.brand : c.mutedSoft}
        aria-hidden
      />
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.date}>{duplicate ? `${date} · ${t.duplicate}` : date}</Text>
      </View>
    </CardRow>
  );
}

const contactStyles = sheetOf((c) => ({
  button: { marginTop: 16 },
  trouble: { marginTop: 14, fontSize: 14, lineHeight: 22, fontWeight: '700', color: c.danger },
  reading: { marginTop: 32 },
  found: { marginTop: 20, marginBottom: 4, fontSize: 16, fontWeight: '900', color: c.ink },
  choices: { flexDirection: 'row', gap: 10, marginVertical: 14 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '800', color: c.ink },
  date: { fontSize: 13, lineHeight: 18, color: c.muted },
  done: { marginTop: 20, fontSize: 15, lineHeight: 24, fontWeight: '800', color: c.ok },
}));
