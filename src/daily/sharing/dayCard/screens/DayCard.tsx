/*
 * Draws the content of a day as one light sheet, from the head and the large figure down to
 * painted hills at the foot. DayCard makes a palette of its own, styles itself with it and hands
 * it down through ThemeProvider, so that Activities, which takes its styles from the theme,
 * matches the sheet. The ref is attached to the sheet itself, which lets its holder turn exactly
 * that view into a picture. What changes from day to day comes from `content`; the card keeps no
 * state.
 */
import type { Ref } from 'react';
import { Platform, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { clausesOf, Words } from '@/ui/text/Words';
import { paletteFor } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import { ThemeProvider, useStyles, useTheme } from '@/ui/theme/theme';
import type { DayCardContent } from '../dayCardContent';

/** Beyond this the longest days would no longer fit a phone's screen. */
const MOST_SCALE = 1.15;

interface DayCardProps {
  content: DayCardContent;
  /** Holds all that belongs on the picture. */
  ref: Ref<View>;
}

/** A day as a sheet of paper. It is paper also on a dark screen: others get it on screens of theirs. */
export function DayCard({ content, ref }: DayCardProps) {
  // The font scale is all that the card takes from the theme around it.
  const { c } = useTheme();
  // A scale of 1.3 is cut to 1.15, while 0.9 stays 0.9: large text is limited, small text is left
  // as the user has it.
  const paper = paletteFor('light', false, Math.min(c.fontScale, MOST_SCALE));
  // The styles are made from `paper` directly. The provider below serves only what is inside it,
  // so useStyles called here would still give those of the surrounding screen.
  const styles = cardStyles(paper);
  const { head, day, lunar, ganZhi, tags, wuHou, dayOff, yi, ji, poem } = content;
  // collapsable={false} keeps Android from dropping the sheet's native view, without which there
  // would be nothing to draw as a picture. The lunar date is set upright by putting each character
  // on its own line: 八月十五 takes four. Rows without content, such as tags, mark or poem, are left
  // out whole, so they leave no gap.
  return (
    <ThemeProvider palette={paper}>
      <View ref={ref} style={styles.sheet} collapsable={false} testID="day-card">
        <View style={styles.top}>
          <Text style={styles.head}>{head}</Text>
          {dayOff && <Text style={[styles.mark, dayOff === '班' && styles.workday]}>{dayOff}</Text>}
        </View>
        <View style={styles.date}>
          <Text style={styles.day}>{day}</Text>
          <Text style={styles.lunar}>{[...lunar].join('\n')}</Text>
        </View>
        {tags.length > 0 && <Text style={styles.tags}>{tags.join(' · ')}</Text>}
        <View style={styles.facts}>
          <Words words={wuHou ? [ganZhi, wuHou] : [ganZhi]} style={styles.fact} />
        </View>
        <View style={styles.rule} />
        <Activities title="宜" names={yi} color={paper.ok} />
        <Activities title="忌" names={ji} color={paper.danger} />
        {poem && (
          <View style={styles.poem}>
            <View style={styles.verse}>
              <Words words={clausesOf(`「${poem.line}」`)} style={styles.clause} />
            </View>
            <Text style={styles.author}>{`—— ${poem.author}《${poem.title}》`}</Text>
          </View>
        )}
        <View style={styles.hills}>
          <View style={styles.sun} />
          <View style={[styles.hill, styles.far]} />
          <View style={[styles.hill, styles.middle]} />
          <View style={[styles.hill, styles.near]} />
          <Text style={styles.footer}>岚书 · 传统历法</Text>
        </View>
      </View>
    </ThemeProvider>
  );
}

/**
 * The two lists, 宜 and 忌, differ only in these three values.
 */
interface ActivitiesProps {
  title: string;
  names: readonly string[];
  /**
   * Colours the title alone; the names keep the softer ink of their style.
   */
  color: string;
}

function Activities({ title, names, color }: ActivitiesProps) {
  // The hook stands before the early return, because React needs the same hooks to run on every
  // render, whether or not there are names.
  const styles = useStyles(cardStyles);
  // A day without such activities shows no title either, rather than a title with nothing beside
  // it.
  if (names.length === 0) return null;
  // The names have a column of their own that takes the remaining width, so when they wrap,
  // further lines start under the first name and not under the title.
  return (
    <View style={styles.activities}>
      <Text style={[styles.title, { color }]}>{title}</Text>
      <View style={styles.names}>
        <Words words={names} style={styles.name} />
      </View>
    </View>
  );
}

/**
 * Used three times, and the uses must agree: the sheet pads its sides by 26, the hills take -26 to
 * reach the edges again, and the footer adds 26 to line up with the text above.
 */
const SIDE = 26;

/** Latin figures of the best face that each system has for a title. */
const FIGURES = Platform.select({
  ios: 'ui-serif',
  android: 'serif',
  default: 'ui-serif, "Times New Roman", serif',
});

/**
 * Measures that must fit the text grow with the font scale: at 1.15 the mark is at least 32 wide
 * (28 × 1.15, rounded) and the verse moves left by 9. The hills are pushed to the bottom by their
 * automatic margin. Each hill is 200 high but cropped by a box of 112, so the far one shows 86,
 * the middle one 70 and the near one 42, later ones covering earlier ones.
 */
const cardStyles = sheetOf((c) => ({
  // The same height for nearly every day, so that turning them doesn't move what stands below.
  sheet: { minHeight: 560, paddingTop: 24, paddingHorizontal: SIDE, backgroundColor: c.card },
  top: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  head: { fontSize: 14, lineHeight: 28, fontWeight: '700', letterSpacing: 1, color: c.muted },
  mark: {
    minWidth: Math.round(28 * c.fontScale),
    paddingHorizontal: 5,
    borderWidth: 1.5,
    borderColor: c.ok,
    borderRadius: 6,
    textAlign: 'center',
    fontSize: 15,
    lineHeight: 25,
    fontWeight: '900',
    color: c.ok,
  },
  workday: { borderColor: c.goldSoft, color: c.goldSoft },
  date: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginBottom: 4,
  },
  day: {
    marginLeft: -6,
    fontFamily: FIGURES,
    fontSize: 156,
    lineHeight: 176,
    color: c.ink,
  },
  lunar: { textAlign: 'center', fontSize: 26, lineHeight: 34, fontWeight: '800', color: c.brand },
  tags: { marginBottom: 4, fontSize: 18, lineHeight: 26, fontWeight: '900', color: c.brand },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14 },
  fact: { fontSize: 13, lineHeight: 20, letterSpacing: 1, color: c.muted },
  rule: { height: 1, marginVertical: 14, backgroundColor: c.line },
  activities: { flexDirection: 'row', columnGap: 12, marginBottom: 4 },
  title: { fontSize: 15, lineHeight: 24, fontWeight: '900' },
  names: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  name: { fontSize: 15, lineHeight: 24, color: c.inkSoft },
  poem: { marginTop: 12 },
  // The brackets at the edges are half empty.
  verse: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: Math.round(-8 * c.fontScale) },
  clause: { fontSize: 15, lineHeight: 26, letterSpacing: 1, color: c.inkSoft },
  author: { marginRight: -6, textAlign: 'right', fontSize: 12, lineHeight: 20, color: c.muted },
  hills: {
    justifyContent: 'flex-end',
    height: 112,
    marginTop: 'auto',
    marginHorizontal: -SIDE,
    overflow: 'hidden',
  },
  sun: {
    position: 'absolute',
    top: 12,
    right: 72,
    width: 42,
    height: 42,
    borderRadius: 21,
    backgroundColor: '#B4402F',
  },
  hill: { position: 'absolute', height: 200, borderRadius: '50%' },
  far: { top: 26, left: '-20%', width: '90%', backgroundColor: '#C9CDBD' },
  middle: { top: 42, left: '35%', width: '90%', backgroundColor: '#8B9A86' },
  near: { top: 70, left: '-30%', width: '120%', backgroundColor: '#4A5C4E' },
  footer: {
    marginLeft: SIDE,
    marginBottom: 12,
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '700',
    letterSpacing: 2,
    color: c.onBrand,
  },
}));
