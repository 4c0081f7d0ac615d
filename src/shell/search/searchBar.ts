import { sheetOf } from '@/ui/theme/styles';

/** The search box and the button that leads to it look alike. */
export const PLACEHOLDER = {
  zh: '搜功能、节日、日期、术语、解梦…',
  en: 'Search dates and tools…',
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
  placeholder: { flex: 1, fontSize: 16, color: c.muted },
  // The input is the whole box, with the icons lying on it: a tap anywhere begins to type, and the
  // ring that shows the focus runs around all of it.
  input: { paddingVertical: 12, paddingLeft: 42 },
  clearable: { paddingRight: 46 },
  onInput: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  icon: { left: 15, pointerEvents: 'none' },
  clear: { right: 1, width: 46, alignItems: 'center' },
}));
