import { createContext, type ReactNode, use } from 'react';
import { capScale, isDarkPalette, type Palette } from './palette';
import { COMPACT_MAX_WIDTH, WIDE_MAX_WIDTH } from './responsive';
import { sheetOf } from './styles';

export interface Theme {
  c: Palette;
  /** The styles that many screens share; each screen keeps its own beside it. */
  styles: ReturnType<typeof makeStyles>;
}

export const ThemeContext = createContext<Theme | null>(null);

export function ThemeProvider({ palette, children }: { palette: Palette; children: ReactNode }) {
  return (
    <ThemeContext value={{ c: palette, styles: makeStyles(palette) }}>{children}</ThemeContext>
  );
}

export function useTheme(): Theme {
  const theme = use(ThemeContext);
  if (!theme) throw new Error('useTheme 必须在 ThemeContext 内使用');
  return theme;
}

/**
 * A component's own styles, made by its `sheetOf`, in the colours and sizes of the app. Where larger
 * texts have no room, `max` is the most by which they are enlarged.
 */
export function useStyles<Styles>(sheet: (palette: Palette) => Styles, max = Infinity): Styles {
  return sheet(capScale(useTheme().c, max));
}

/** Limits how far all texts within it are enlarged. */
export function Capped({ max, children }: { max: number; children: ReactNode }) {
  return <ThemeProvider palette={capScale(useTheme().c, max)}>{children}</ThemeProvider>;
}

export const makeStyles = sheetOf((c) => ({
  // The page and its panes.
  content: {
    width: '100%',
    maxWidth: COMPACT_MAX_WIDTH,
    alignSelf: 'center',
    padding: 20,
    paddingBottom: 40,
  },
  contentWide: { maxWidth: WIDE_MAX_WIDTH },
  twoPane: { flexDirection: 'row', alignItems: 'flex-start', gap: 18 },
  paneLeft: { flexGrow: 1.08, flexShrink: 1, flexBasis: 0, minWidth: 0 },
  paneRight: { flexGrow: 0.92, flexShrink: 1, flexBasis: 0, minWidth: 0 },
  sectionTitle: {
    marginTop: 24,
    marginBottom: 10,
    fontSize: 16,
    fontWeight: '900',
    color: c.brand,
  },
  sectionTitleFirst: { marginTop: 0 },
  /** Over a day's rows in a long list. It may stay at the top, so it covers what lies under it. */
  dayHeading: {
    marginBottom: 4,
    paddingTop: 18,
    paddingBottom: 4,
    fontSize: 14,
    fontWeight: '800',
    color: c.muted,
    backgroundColor: c.bg,
  },

  // Running text.
  hint: { fontSize: 14, lineHeight: 22, color: c.muted },
  paragraph: { fontSize: 15, lineHeight: 24, color: c.inkSoft },
  footnote: { marginTop: 14, fontSize: 12, lineHeight: 19, color: c.muted },
  privacy: { marginTop: 24, textAlign: 'center', fontSize: 12, color: c.muted },

  // Cards one under another, and the rows in them.
  cards: { gap: 14 },
  card: {
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  /** A row of a list that is a card of its own; `CardRow` makes most of them. */
  rowCard: {
    flexDirection: 'row',
    marginBottom: 8,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
    overflow: 'hidden',
  },
  /** For what fills a card or a sheet to its edge, which cuts off a focus ring around it. */
  ringInside: { outlineOffset: -2 },
  cardTitle: { flexShrink: 1, marginBottom: 8, fontSize: 15, fontWeight: '900', color: c.brand },
  /** A heading or label, and what stands beside its first line. */
  headRow: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 12,
  },
  emptyCard: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    padding: 14,
    borderRadius: 13,
    backgroundColor: c.cardAlt,
  },
  emptyText: { flexShrink: 1, fontSize: 14, lineHeight: 21, color: c.muted },
  // A value without room at the right of its label stands below it, at the left.
  detailRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingVertical: 9,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  detailRowFirst: { borderTopWidth: 0 },
  detailLabel: {
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '700',
    color: c.muted,
  },
  detailValue: {
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '700',
    color: c.inkSoft,
  },
  /** Around several values that wrap. */
  detailValues: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 12,
  },
  pillar: {
    flexGrow: 1,
    // Holds a double-hour with its clock times; where two have no room, they wrap.
    flexBasis: Math.round(128 * c.fontScale),
    padding: 9,
    borderRadius: 12,
    backgroundColor: c.cardAlt,
  },
  pillarLabel: { fontSize: 11, fontWeight: '800', color: c.muted },
  pillarValue: { marginTop: 2, fontSize: 14, fontWeight: '800', color: c.ink },

  // Forms.
  field: { marginBottom: 14 },
  fieldHint: { marginTop: -6, marginBottom: 14, fontSize: 12, lineHeight: 18, color: c.muted },
  /** The same in a card, below one of its rows. */
  rowHint: { marginTop: -2, marginBottom: 8, paddingHorizontal: 16 },
  label: { marginBottom: 8, fontSize: 14, fontWeight: '800', color: c.inkSoft },
  quickLink: { fontSize: 13, fontWeight: '800', color: c.brand },
  inlineFields: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    columnGap: 12,
  },
  // Holds a year; where three have no room, the last takes another line.
  inlineField: { flexGrow: 1, flexBasis: Math.round(82 * c.fontScale) },
  input: {
    minHeight: 48,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
    fontSize: 16,
    color: c.ink,
    outlineColor: c.brand,
  },
  pickerField: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 48,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  pickerValue: { flexShrink: 1, fontSize: 16, fontWeight: '700', color: c.ink },
  pickerPlaceholder: { flexShrink: 1, fontSize: 16, color: c.muted },
  error: { marginBottom: 14, fontSize: 14, fontWeight: '700', color: c.danger },
  segment: { flexDirection: 'row', padding: 4, borderRadius: 12, backgroundColor: c.track },
  segmentItem: {
    // A longer text gets more of the width.
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 9,
  },
  // What is chosen is lighter than the track around it, in dark colours, too.
  segmentActive: { backgroundColor: isDarkPalette(c) ? c.lineStrong : c.card },
  segmentText: { textAlign: 'center', fontSize: 14, fontWeight: '700', color: c.muted },
  segmentTextActive: { color: isDarkPalette(c) ? c.ink : c.brand },
  chipRow: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 14 },

  // Sheets.
  sheet: { flex: 1, backgroundColor: c.bg },
  sheetHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 14,
    backgroundColor: c.bgRaised,
    borderBottomWidth: 1,
    borderBottomColor: c.line,
  },
  sheetTitle: { flexShrink: 1, fontSize: 18, fontWeight: '800', color: c.ink },
  sheetEmpty: {
    margin: 32,
    textAlign: 'center',
    fontSize: 14,
    lineHeight: 20,
    color: c.muted,
  },
}));
