/*
 * Gives a rating its colour and shows it as a small outlined label. The diagram calls luckInk
 * directly, so a change there recolours its boxes too.
 */
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import type { Palette } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import type { LuckWord } from '../numbers';
import { TEXTS } from './nameTexts';

/** Red would frighten people, so a bad rating only has a quieter colour. */
export function luckInk(palette: Palette, luck: LuckWord): string {
  if (luck === '吉') return palette.ok;
  // Whatever is neither 吉 nor 半吉 ends up muted, 凶 as well as 说法不一.
  return luck === '半吉' ? palette.gold : palette.muted;
}

export function LuckBadge({ luck }: { luck: LuckWord }) {
  const styles = useStyles(badgeStyles);
  const t = useTexts(TEXTS);
  const { c } = useTheme();
  // The colour depends on the rating, so it is laid over the sheet for both text and border.
  const color = luckInk(c, luck);
  return <Text style={[styles.badge, { color, borderColor: color }]}>{t.luck(luck)}</Text>;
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
