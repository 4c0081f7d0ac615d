/*
 * Lays out one drawn card of a reading as text: its place in the spread, its name and way up, and
 * its meaning. Names and meaning come from TEXTS, while the hint under the place is picked here by
 * language. The outer view takes the caller's ref, so that the block can be located on the page.
 * The book's own words go to English, under an id made of "r-" and the card's id.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import type { TarotReading } from '@/lore/astrology/tarot/draws';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { English, type OpenText } from './English';
import { TEXTS } from './tarotTexts';

interface DrawnEntryProps {
  entry: TarotReading['cards'][number];
  /**
   * One id for several texts: opening this one replaces the id, which closes whichever was open
   * before.
   */
  english: OpenText;
  ref: Ref<View>;
}

/** What a card says at its place. */
export function DrawnEntry({ entry, english, ref }: DrawnEntryProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(entryStyles);
  const { position, card, reversed, meaningEn } = entry;
  const about = lang === 'en' ? position.meaningEn : position.meaningZh;
  return (
    <View ref={ref} style={shared.card}>
      <Text style={styles.place} role="heading">
        {position.n ? `${position.n} · ${position[lang]}` : position[lang]}
      </Text>
      {about && (
        <Text style={shared.hint} numberOfLines={3}>
          {about}
        </Text>
      )}
      <View style={styles.names}>
        <Text style={styles.name}>{t.cardName(card)}</Text>
        <Text style={[styles.way, reversed && styles.reversed]}>
          {reversed ? t.reversed : t.upright}
        </Text>
      </View>
      <Text style={styles.nameEn}>{t.otherName(card)}</Text>
      <Text style={styles.meaning}>{t.meaning(entry)}</Text>
      <English id={`r-${card.id}`} text={meaningEn} {...english} />
    </View>
  );
}

/**
 * In the style list reversed follows way, so its danger colour replaces ok while size and weight
 * stay.
 */
const entryStyles = sheetOf((c) => ({
  place: { marginBottom: 2, fontSize: 14, lineHeight: 22, fontWeight: '900', color: c.brand },
  names: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 10,
    marginTop: 8,
  },
  name: { fontSize: 20, lineHeight: 28, fontWeight: '900', color: c.ink },
  way: { fontSize: 14, fontWeight: '800', color: c.ok },
  reversed: { color: c.danger },
  nameEn: { fontSize: 13, lineHeight: 20, color: c.muted },
  meaning: { marginTop: 8, fontSize: 16, lineHeight: 27, color: c.ink },
}));
