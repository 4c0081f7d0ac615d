/*
 * Turns one palace into a card: its title, its stars, a row for each group of facts and, in a
 * fold, its reading. Most values are read straight from the palace, while the board serves to name
 * other palaces by their index and to feed readPalace. Star and palace names pass through starText
 * and palaceName, so they follow the chosen language. The row on self-transformation is the only
 * one that can be missing.
 */
import { View } from 'react-native';
import type { LifeStage } from '@/lore/pillars/ages';
import { sanFangSiZheng, type ZiweiBoard, type ZiweiPalace } from '@/lore/ziwei/board';
import { selfMutagens } from '@/lore/ziwei/readings/sections/flying';
import { readPalace } from '@/lore/ziwei/readings/sections/palace';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import { Fold } from '@/ui/cards/Fold';
import { TermRow } from '@/ui/cards/TermRow';
import { Paragraphs } from '@/ui/reading/Paragraphs';
import { useLang, useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { palaceName, starText, TEXTS } from '../ziweiTexts';

interface PalaceDetailProps {
  board: ZiweiBoard;
  /**
   * Has to belong to the board passed with it: the targets of its flies and its related palaces
   * are looked up in board.palaces.
   */
  palace: ZiweiPalace;
  /** To whom its reading speaks. */
  stage: LifeStage;
}

/** As many years of age as fill a line. */
const AGES = 8;

/** Everything that a palace holds, including the things for which the board has no room. */
export function PalaceDetail({ board, palace, stage }: PalaceDetailProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(detailStyles);
  const { index, name, heavenlyStem, earthlyBranch, majorStars, minorStars, adjectiveStars } =
    palace;
  // The range is spread into two arguments, so 25–34 becomes t.ages(25, 34). Of ages only the
  // first 8 are shown, and a shorter list appears whole.
  const { decadal, ages, flies, changsheng12, boshi12, jiangqian12, suiqian12 } = palace;
  // Names a palace by its index. For the related palaces, sanFangSiZheng puts the palace itself
  // first, so slice(1) drops it and leaves the other three.
  const nameAt = (place: PalaceIndex) => palaceName(board.palaces[place].name, lang);
  // The last two entries are false where the palace lacks that role; filter(Boolean) removes them
  // before joining, or the title would read "false".
  const title = [
    palaceName(name, lang),
    `${heavenlyStem}${earthlyBranch}`,
    palace.isBodyPalace && t.bodyPalace,
    palace.isOriginalPalace && t.originPalace,
  ];
  // The adjective stars are added here, as the cells of the board draw only major and minor ones.
  // The text for an empty palace appears only if all three lists are empty, so a palace without
  // major stars may still show others.
  const stars = [...majorStars, ...minorStars, ...adjectiveStars].map((star) =>
    starText(star, lang),
  );
  // An empty result leaves out the whole row, not just its value.
  const own = selfMutagens(palace);
  return (
    <View style={[shared.card, styles.card]} testID="palace-detail">
      <Text style={shared.cardTitle}>{title.filter(Boolean).join(' · ')}</Text>
      <View style={styles.stars}>
        <Words words={stars.length > 0 ? stars : [t.empty]} style={styles.star} />
      </View>
      <TermRow
        term="三方四正"
        label={t.sanfang}
        value={sanFangSiZheng(index).slice(1).map(nameAt).join(t.listed)}
      />
      <TermRow term="大限" label={t.scopes.decadal} value={t.ages(...decadal.range)} />
      <TermRow term="小限" label={t.minorAges} value={ages.slice(0, AGES).join(t.listed)} />
      <TermRow term="飞化" label={t.flies}>
        <Words
          words={flies.map(({ star, mutagen, palaceIndex }) =>
            t.flight(starText({ name: star, mutagen }, lang), nameAt(palaceIndex)),
          )}
          style={shared.detailValue}
        />
      </TermRow>
      {own.length > 0 && (
        <TermRow
          term="自化"
          label={t.selfMutagen}
          value={own
            .map(({ star, mutagen }) => starText({ name: star, mutagen }, lang))
            .join(t.listed)}
        />
      )}
      <TermRow term="十二长生" label={t.gods}>
        <Words
          words={[
            `${t.changsheng} ${changsheng12}`,
            `${t.boshi} ${boshi12}`,
            `${t.jiangqian} ${jiangqian12}`,
            `${t.suiqian} ${suiqian12}`,
          ]}
          style={shared.detailValue}
        />
      </TermRow>
      <Fold title={t.palaceReading} defaultOpen>
        <InChinese />
        <Paragraphs paragraphs={readPalace(board, palace, stage)} />
      </Fold>
    </View>
  );
}

/**
 * columnGap parts only neighbours on the same line. Lines that wrap are set apart by the line
 * height of 24 alone, against a font size of 15.
 */
const detailStyles = sheetOf((c) => ({
  card: { paddingBottom: 0 },
  stars: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, marginBottom: 6 },
  star: { fontSize: 15, lineHeight: 24, fontWeight: '700', color: c.ink },
}));
