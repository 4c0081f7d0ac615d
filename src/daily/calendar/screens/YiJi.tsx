/*
 * Sets what a day suits beside what it advises against, in two halves of equal width. Both are
 * drawn by Half and differ in title, colour and names. An empty list shows a word for "none", so
 * neither half is ever blank.
 */
import { View } from 'react-native';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import type { DayLuck } from '../almanac/dayAlmanac';
import { activitiesIn } from '../englishNames';

const TEXTS = {
  zh: { suited: '宜', avoid: '忌', none: '无' },
  en: { suited: 'Good for', avoid: 'Avoid', none: 'None listed' },
};

interface YiJiProps {
  /**
   * Only these two lists are needed, so a caller may pass them without the rest of the day's luck.
   */
  luck: Pick<DayLuck, 'yi' | 'ji'>;
  /** Shows no more than two lines of each. */
  brief?: boolean;
}

/** The activities that a day is good for, beside those that it is bad for. */
export function YiJi({ luck: { yi, ji }, brief = false }: YiJiProps) {
  const { c } = useTheme();
  const t = useTexts(TEXTS);
  const styles = useStyles(yiJiStyles);
  return (
    <View style={styles.halves}>
      <Half brief={brief} title={t.suited} color={c.ok} names={yi} />
      <View style={styles.divider} />
      <Half brief={brief} title={t.avoid} color={c.danger} names={ji} />
    </View>
  );
}

interface HalfProps {
  brief: boolean;
  title: string;
  color: string;
  names: readonly string[];
}

function Half({ brief, title, color, names }: HalfProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(yiJiStyles);
  // English names can hold spaces, so commas mark where each ends; Chinese ones are told apart by
  // the gap. Of three names, those at 0 and 1 get a comma and the one at 2 none. This counts on
  // activitiesIn giving one result for each name.
  const comma = (at: number) => (lang === 'en' && at < names.length - 1 ? ',' : '');
  const words = activitiesIn(lang, names).map((name, at) => name + comma(at));
  return (
    <View style={styles.half}>
      <Text style={[styles.badge, { backgroundColor: color }]}>{title}</Text>
      <View style={[styles.names, brief && styles.brief]}>
        <Words words={words.length > 0 ? words : [t.none]} style={styles.name} />
      </View>
    </View>
  );
}

/**
 * Least width, line height and corner radius in one, which makes a badge of one character round
 * and lets a longer title stretch it.
 */
const BADGE = 26;
/**
 * The brief form is cut at two of these. Each is rounded before doubling: at a font scale of 1.15,
 * 27.6 becomes 28 and the limit 56.
 */
const LINE = 24;
/** Three of the usual names of two characters. */
const NAMES_WIDTH = 106;

const yiJiStyles = sheetOf((c) => ({
  halves: { flexDirection: 'row', gap: 12 },
  divider: { width: 1, backgroundColor: c.lineSoft },
  // The names move below their badge if there is no room beside it.
  half: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    columnGap: 8,
    rowGap: 6,
  },
  badge: {
    overflow: 'hidden',
    minWidth: Math.round(BADGE * c.fontScale),
    paddingHorizontal: 6,
    borderRadius: BADGE,
    textAlign: 'center',
    fontSize: 13,
    lineHeight: BADGE,
    fontWeight: '900',
    color: c.onBrand,
  },
  names: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: Math.round(NAMES_WIDTH * c.fontScale),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    columnGap: 8,
  },
  brief: { overflow: 'hidden', maxHeight: 2 * Math.round(LINE * c.fontScale) },
  name: { fontSize: 15, lineHeight: LINE, color: c.inkSoft },
}));
