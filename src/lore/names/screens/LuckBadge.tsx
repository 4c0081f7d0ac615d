import { Text } from '@/ui/text/Text';
import type { Palette } from '@/ui/theme/palette';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import type { LuckWord } from '../numbers';
import { TEXTS } from './nameTexts';

/** Nobody is frightened with red: what tradition calls bad is only quieter. */
export function luckInk(palette: Palette, luck: LuckWord): string {
  if (luck === '吉') return palette.ok;
  return luck === '半吉' ? palette.gold : palette.muted;
}

export function LuckBadge({ lang, palette, luck }: ScreenProps & { luck: LuckWord }) {
  const color = luckInk(palette, luck);
  return (
    <Text style={[badgeStyles(palette).badge, { color, borderColor: color }]}>
      {TEXTS[lang].luck(luck)}
    </Text>
  );
}

const badgeStyles = sheetOf(() => ({
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    borderWidth: 1,
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '800',
  },
}));
