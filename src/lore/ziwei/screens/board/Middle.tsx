/*
 * Fills the centre of the board with the owner's name, the birth details and, once a palace is
 * picked, the lines that join it to its related palaces. The outer view measures itself through
 * onLayout and keeps the size in state, from which Triangle works out where its lines run. The
 * text column is rendered after the lines, so it lies over them. The selection is held by the
 * caller; here it decides between the tap hint and the link that calls onRead.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { ZiweiBoard } from '@/lore/ziwei/board';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import { t as translated } from '@/lore/ziwei-engine/translation';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { palaceName, TEXTS } from '../ziweiTexts';
import { Triangle } from './Triangle';

interface MiddleProps {
  natal: ZiweiBoard;
  /** Whose board it is. */
  name: string | null;
  /**
   * Shown as it is, in gold; null leaves the line out.
   */
  childhood: string | null;
  /**
   * An index into natal.palaces, so compare it with null: a truthiness test would take palace 0
   * for no selection.
   */
  selected: PalaceIndex | null;
  /** Leads to the text on the selected palace if that isn't in sight. */
  onRead?: () => void;
}

/** The middle of a board: whose it is, and how the selected palace stands to the others. */
export function Middle({ natal, name, childhood, selected, onRead }: MiddleProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(middleStyles);
  // Zero until the first layout, so a triangle drawn before it has all corners at (0, 0) and lines
  // of length 0. Once the width is measured as 200, the edge factor 0.25 puts a corner at x = 50.
  const [size, setSize] = useState({ width: 0, height: 0 });
  const { gender, fiveElementsClass, soul, body, chineseDate } = natal.meta;
  return (
    <View style={styles.middle} onLayout={({ nativeEvent: { layout } }) => setSize(layout)}>
      {selected !== null && <Triangle selected={selected} {...size} />}
      <View style={styles.column}>
        {name && (
          <Text style={[styles.text, styles.owner]} numberOfLines={2}>
            {name}
          </Text>
        )}
        <Text style={[styles.text, styles.pillars]}>{chineseDate}</Text>
        <View style={styles.words}>
          <Words words={t.birth(natal.meta)} style={styles.text} />
        </View>
        <Text style={styles.text}>{`${t[gender]} · ${translated(fiveElementsClass, lang)}`}</Text>
        <Text style={styles.text}>{t.masters(soul, body)}</Text>
        {childhood && <Text style={[styles.text, styles.childhood]}>{childhood}</Text>}
        {selected === null ? (
          <Text style={[styles.text, styles.hint]}>{t.tapHint}</Text>
        ) : (
          onRead && (
            <Pressable style={styles.link} onPress={onRead} testID="palace-read">
              <Text style={styles.linkText}>
                {t.toReading(palaceName(natal.palaces[selected].name, lang))}
              </Text>
            </Pressable>
          )
        )}
      </View>
    </View>
  );
}

/**
 * With 25% left free on either side the middle takes half of its parent's width, and its full
 * height. Being absolute, it stays out of the parent's flow, so long texts here can't push the
 * board taller.
 */
const middleStyles = sheetOf((c) => ({
  middle: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '25%',
    right: '25%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  column: { alignItems: 'center', gap: 2, padding: 6 },
  text: { textAlign: 'center', fontSize: 12, lineHeight: 18, color: c.muted },
  words: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 4 },
  owner: { fontSize: 19, lineHeight: 26, fontWeight: '900', color: c.ink },
  pillars: { fontSize: 14, lineHeight: 22, fontWeight: '700', color: c.inkSoft },
  childhood: { fontWeight: '700', color: c.gold },
  hint: { marginTop: 10 },
  link: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: 6,
    paddingHorizontal: 16,
    borderRadius: 999,
    backgroundColor: c.track,
  },
  linkText: { fontSize: 13, fontWeight: '800', color: c.brand },
}));
