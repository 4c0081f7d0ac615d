/*
 * Draws the answer card of a plate: the answer with its tone, the general points, a block for each
 * palace in focus, and last the sentence in the terms of the method. The content comes ready from
 * readQimen, and nothing is judged here. The head of a block is a button that passes its palace up
 * through onShow, whereupon PlatePage selects it and scrolls to the plate.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';
import { Answer, ToneTag } from '@/lore/divination/screens/Answer';
import { Pressable } from '@/ui/controls/Pressable';
import { TermText } from '@/ui/glossary';
import { Paragraphs } from '@/ui/reading/Paragraphs';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { type OuterPalace, PALACES } from '../palaces';
import {
  type FocusPalace,
  OPPONENT_WORDS,
  type QimenReading,
  roleName,
  TONE_WORDS,
} from '../readings/readQimen';
import { TEXTS } from './qimenTexts';

interface ReadingProps {
  reading: QimenReading;
  /** Shows a palace on the plate. */
  onShow: (palace: OuterPalace) => void;
}

/** The answer, and below it palace by palace what it comes from. */
export function Reading({ reading, onShow }: ReadingProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(readingStyles);
  // These points speak of the plate as a whole; each entry in focus brings its own. The palace
  // number is the key of an entry, so a palace may stand in focus only once, with all its roles
  // gathered there.
  const { summary, focus, points } = reading;
  return (
    <View style={shared.card} testID="qimen-reading">
      <Answer reading={reading} toneWords={TONE_WORDS} />
      <Paragraphs paragraphs={points} brief />
      {focus.map((each) => (
        <Palace key={each.palace} focus={each} onShow={onShow} />
      ))}
      <TermText text={t.summary(summary)} style={[styles.basis, styles.technical]} />
    </View>
  );
}

/**
 * Tones are told from the asker's side, also for the opponent: good means that the other side is
 * held back, hard that it does well. The usual English words would read the wrong way round beside
 * an opponent's name.
 */
const OPPONENT_ENGLISH = {
  good: 'They are held back',
  mixed: 'Mixed for them',
  hard: 'They do well',
};

interface PalaceProps {
  focus: FocusPalace;
  onShow: ReadingProps['onShow'];
}

/**
 * Several roles can fall in one palace, and each gets its own line and tone. For a role that isn't
 * the opponent's, english is undefined, which lets ToneTag fall back to its default words.
 */
function Palace({ focus: { palace, roles, points }, onShow }: PalaceProps) {
  const t = useTexts(TEXTS);
  const { c } = useTheme();
  const styles = useStyles(readingStyles);
  const { label, direction } = PALACES[palace];
  return (
    <View style={styles.palace}>
      <Pressable
        style={styles.palaceHead}
        onPress={() => onShow(palace)}
        testID={`show-palace-${palace}`}
      >
        <View style={styles.roles}>
          {roles.map(({ role, player, thing, tone, isOpponent }) => (
            <View key={role} style={styles.role}>
              <Text style={styles.name}>{roleName(role, player)}</Text>
              <Text style={styles.thing}>{thing}</Text>
              <ToneTag
                tone={tone}
                words={isOpponent ? OPPONENT_WORDS : TONE_WORDS}
                english={isOpponent ? OPPONENT_ENGLISH : undefined}
              />
            </View>
          ))}
        </View>
        <Text style={styles.place}>{t.place(label, direction)}</Text>
        <Ionicons name="locate-outline" size={16} color={c.gold} aria-hidden />
      </Pressable>
      <Paragraphs paragraphs={points} brief />
    </View>
  );
}

/**
 * The roles take all the free width, which moves the place and the icon to the right edge of the
 * row.
 */
const readingStyles = sheetOf((c) => ({
  palace: { marginTop: 14, paddingTop: 10, borderTopWidth: 1, borderTopColor: c.lineSoft },
  palaceHead: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 6,
    minHeight: 44,
    // Only a row that may wrap can stand in the middle of its height.
    flexWrap: 'wrap',
    alignContent: 'center',
  },
  roles: { flex: 1 },
  role: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  name: { fontSize: 15, lineHeight: 24, fontWeight: '900', color: c.ink },
  thing: { fontSize: 13, lineHeight: 20, color: c.muted },
  place: { fontSize: 13, fontWeight: '800', color: c.gold },
  basis: { fontSize: 12, lineHeight: 18, color: c.muted },
  technical: { marginTop: 16 },
}));
