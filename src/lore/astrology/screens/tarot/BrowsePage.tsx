/*
 * Lists the tarot deck by groups, with the meaning of each card both ways up. BrowsePage keeps the
 * chosen group and filters the deck by it; CardEntry draws one card and uses Way twice, for
 * upright and reversed. The state of the English originals comes from outside and is only passed
 * through.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SUITS, TAROT } from '@/lore/astrology/tarot/deck';
import { meaningOf } from '@/lore/astrology/tarot/draws';
import type { TarotCard } from '@/lore/astrology/tarot/types';
import { ChipChoice } from '@/ui/forms/ChipChoice';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { Emblem } from './Emblem';
import { English, type OpenText } from './English';
import { TEXTS } from './tarotTexts';

/**
 * Major cards belong to no suit, so they get a group of their own in front. Its value has to equal
 * their arcana, since the filter below compares suit ?? arcana with the chosen group. The labels
 * sit under the language codes because the chips read each[lang].
 */
const GROUPS = [{ suit: 'major' as const, zh: '大阿尔卡那', en: 'Major' }, ...SUITS];

/**
 * Handed on to each CardEntry, which spreads it into English next to an id made from the card's
 * own, so the entries can be told apart.
 */
interface BrowsePageProps {
  english: OpenText;
}

/** What every card means, by suits. */
export function BrowsePage({ english }: BrowsePageProps) {
  const lang = useLang();
  const { styles: shared } = useTheme();
  // The type is taken from GROUPS, so only a value that has a chip can be chosen.
  const [group, setGroup] = useState<(typeof GROUPS)[number]['suit']>('major');
  return (
    <View>
      <ChipChoice
        label={TEXTS[lang].suit}
        value={group}
        options={GROUPS.map((each) => [each.suit, each[lang]])}
        onChange={setGroup}
        testID="tarot-suit"
      />
      <View style={shared.cards}>
        {TAROT.cards
          .filter(({ arcana, suit }) => (suit ?? arcana) === group)
          .map((card) => (
            <CardEntry key={card.id} card={card} english={english} />
          ))}
      </View>
    </View>
  );
}

function CardEntry({ card, english }: BrowsePageProps & { card: TarotCard }) {
  const { styles: shared } = useTheme();
  const styles = useStyles(entryStyles);
  const t = useTexts(TEXTS);
  const { id, uprightEn, reversedEn } = card;
  // A card may lack a reversed text. The && then leaves a falsy entry, which is filtered out
  // before the join, so no empty paragraph follows the upright one.
  const original = [`Upright: ${uprightEn}`, reversedEn && `Reversed: ${reversedEn}`];
  return (
    <View style={shared.card} testID={`tarot-card-${id}`}>
      <View style={styles.head}>
        <View style={styles.emblem} aria-hidden>
          <Emblem card={card} size={26} />
        </View>
        <View style={styles.names}>
          <Text style={styles.name} role="heading">
            {t.cardName(card)}
          </Text>
          <Text style={styles.nameEn}>{t.otherName(card)}</Text>
        </View>
      </View>
      <Way card={card} reversed={false} />
      <Way card={card} reversed />
      <English id={`b-${id}`} text={original.filter(Boolean).join('\n\n')} {...english} />
    </View>
  );
}

interface WayProps {
  card: TarotCard;
  reversed: boolean;
}

/**
 * Upright and reversed differ only in the meaning that meaningOf picks, the label and its colour.
 */
function Way({ card, reversed }: WayProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(entryStyles);
  const meaning = meaningOf(card, reversed);
  return (
    <View style={styles.way}>
      <Text style={[styles.wayName, reversed && styles.reversed]}>
        {reversed ? t.reversed : t.upright}
      </Text>
      <Text style={shared.paragraph}>{t.meaning(meaning)}</Text>
    </View>
  );
}

/**
 * The colour of reversed wins over that of wayName because it comes later in the style array.
 */
const entryStyles = sheetOf((c) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  emblem: {
    width: 46,
    height: 62,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
    borderColor: c.goldSoft,
  },
  names: { flex: 1 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: '900', color: c.ink },
  nameEn: { fontSize: 13, lineHeight: 20, color: c.muted },
  way: { marginTop: 10 },
  wayName: { fontSize: 13, lineHeight: 20, fontWeight: '800', color: c.ok },
  reversed: { color: c.danger },
}));
