import { sheetOf } from '@/ui/theme/styles';

/** The box in which one types, and the way to it, look alike. */
export const PLACEHOLDER = {
  zh: '搜功能、节日、日期、术语、解梦…',
  en: 'Search features, festivals, dates, terms…',
};

export const barStyles = sheetOf((c) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 14,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  // The ring that browsers draw would run through the middle of the box.
  focused: { borderColor: c.brand },
  pressed: { backgroundColor: c.cardAlt },
  input: { flex: 1, outlineColor: 'transparent', paddingVertical: 12, fontSize: 16, color: c.ink },
  placeholder: { flex: 1, fontSize: 15, color: c.muted },
}));
