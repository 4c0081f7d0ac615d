/*
 * Draws a preview of today's widgets inside the app and, below it, the numbered steps for putting
 * them on the home screen. WidgetGuide turns the date into one feed entry with entryFor and hands
 * it to Previews, so the small card, the lock-screen box and the medium card show the same data.
 * DayNumber draws the date for both cards. The page has two style sheets, because the guide's text
 * may grow with the font scale while the previews are held at a scale of 1.
 */
import { View } from 'react-native';
import { type DateText, parseDate } from '@/base/dates';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { entryFor, type WidgetFeedEntry } from '../dayFeed';
import { TEXTS } from './guideTexts';

/** What the widgets show today, and how they come onto the home screen. */
export function WidgetGuide({ today }: { today: DateText }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // No scale is passed here, unlike in the previews: the steps are ordinary page text.
  const styles = useStyles(guideStyles);
  return (
    <ScreenScroll>
      <SectionTitle first>{t.preview}</SectionTitle>
      <Previews entry={entryFor(today)} />
      <SectionTitle>{t.add}</SectionTitle>
      <View style={[shared.card, styles.steps]}>
        {t.steps.map((step, index) => (
          <View key={step} style={styles.step} accessible>
            <View style={styles.circle}>
              <Text style={styles.number}>{index + 1}</Text>
            </View>
            <Text style={[shared.paragraph, styles.stepText]}>{step}</Text>
          </View>
        ))}
      </View>
      <Text style={shared.footnote}>{t.note}</Text>
    </ScreenScroll>
  );
}

interface EntryProps {
  entry: WidgetFeedEntry;
}

/**
 * Puts the small card and the lock-screen box side by side, with the medium card below. Each of
 * the three is marked accessible, so that a screen reader takes it as one element and not as loose
 * scraps of text.
 */
function Previews({ entry }: EntryProps) {
  const t = useTexts(TEXTS);
  // A widget keeps its size, whatever the app's font is.
  const styles = useStyles(previewStyles, 1);
  // The mark and the holiday may be empty strings, and then their Text is left out. Comparing with
  // '' gives a boolean, which React skips, so no bare string ends up directly inside a View.
  const { l: lunar, g: pillars, c: caption, o: mark, n: holiday } = entry;
  return (
    <View style={styles.previews}>
      <View style={styles.row}>
        <View style={[styles.widget, styles.small]} accessible>
          <DayNumber entry={entry} />
          <Text style={styles.lunar}>{lunar}</Text>
          <Text style={styles.caption} numberOfLines={1}>
            {caption}
          </Text>
          {mark !== '' && <Text style={styles.mark}>{mark}</Text>}
        </View>
        <View style={styles.lockScreen} accessible>
          <Text style={styles.lockLabel}>{t.lockScreen}</Text>
          <View style={styles.lockBox}>
            <Text style={styles.lockLine}>{`${lunar} · ${caption}`}</Text>
            <Text style={styles.pillars} numberOfLines={1}>
              {pillars}
            </Text>
          </View>
        </View>
      </View>
      <View style={[styles.widget, styles.medium]} accessible>
        <View style={styles.left}>
          <DayNumber entry={entry} />
        </View>
        <View style={styles.right}>
          <Text style={styles.lunar}>{lunar}</Text>
          <Text style={styles.pillars}>{pillars}</Text>
          <Text style={styles.caption}>{caption}</Text>
          {holiday !== '' && (
            <Text style={styles.holiday} numberOfLines={1}>
              {holiday}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * Returns a fragment, so that both lines become direct children of the card or column around them
 * and follow its layout. The month and weekday are written in Chinese whatever the app's language:
 * 2026-03-03 gives a line starting with 3月 and a large 3.
 */
function DayNumber({ entry: { d, w } }: Omit<EntryProps, 'lang'>) {
  // The scale has to be fixed here again, since this component fetches its styles itself; larger
  // digits would not fit a card whose height is fixed.
  const styles = useStyles(previewStyles, 1);
  const { month, day } = parseDate(d);
  return (
    <>
      <Text style={styles.weekday}>{`${month}月 · 周${w}`}</Text>
      <Text style={styles.day}>{day}</Text>
    </>
  );
}

/**
 * The circle's sides and its radius grow together, so it stays round about its number: at a font
 * scale of 1.25 it is 30 wide with a radius of 15.
 */
const guideStyles = sheetOf((c) => ({
  steps: { gap: 14 },
  step: { flexDirection: 'row', gap: 12 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Math.round(24 * c.fontScale),
    height: Math.round(24 * c.fontScale),
    borderRadius: 12 * c.fontScale,
    backgroundColor: c.brand,
  },
  number: { fontSize: 13, fontWeight: '800', color: c.onBrand },
  stepText: { flex: 1 },
}));

/**
 * The height of both cards and also the width of the small one, which makes that one square.
 */
const SIZE = 150;
/** As wide as widgets are on the largest phones. */
const MOST_WIDTH = 420;

/**
 * The cards combine widget with small or medium, and the later style wins where both set a value.
 * At the full width of 420, padding, border and gap leave 378 for the medium card's columns,
 * shared 1 to 1.4: 157.5 for the date and 220.5 for the texts. The mark is positioned absolutely
 * so that it doesn't shift the centred lines of the small card.
 */
const previewStyles = sheetOf((c) => ({
  previews: { gap: 12, maxWidth: MOST_WIDTH },
  row: { flexDirection: 'row', gap: 12 },
  widget: {
    height: SIZE,
    padding: 14,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  small: { width: SIZE, justifyContent: 'center' },
  medium: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  left: { flex: 1 },
  right: { flex: 1.4, gap: 3 },
  weekday: { fontSize: 12, fontWeight: '700', color: c.muted },
  day: { fontSize: 46, lineHeight: 54, fontWeight: '900', color: c.brand },
  lunar: { fontSize: 15, fontWeight: '800', color: c.ink },
  caption: { fontSize: 13, fontWeight: '700', color: c.gold },
  pillars: { fontSize: 12, color: c.muted },
  holiday: { fontSize: 12, fontWeight: '700', color: c.brand },
  mark: { position: 'absolute', top: 12, right: 14, fontSize: 13, fontWeight: '900', color: c.ok },
  lockScreen: { flex: 1, gap: 6 },
  lockLabel: { fontSize: 12, fontWeight: '700', color: c.muted },
  lockBox: {
    flex: 1,
    justifyContent: 'center',
    gap: 3,
    padding: 14,
    borderRadius: 22,
    backgroundColor: c.track,
  },
  lockLine: { fontSize: 14, fontWeight: '800', color: c.ink },
}));
