/*
 * Draws a short text as a small rounded badge, with `kind` alone choosing its colours from the
 * theme.
 */
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useStyles } from '../theme/theme';

interface DayBadgeProps {
  kind: 'own' | 'festival' | 'off' | 'work';
  children: string;
}

/** Says at a glance what sort of day it is. */
export function DayBadge({ kind, children }: DayBadgeProps) {
  const styles = useStyles(badgeStyles);
  // `kind` is also the key of its style, so a new kind needs an entry of the same name below.
  // `own` and `work` share their colours; only the text tells them apart.
  return <Text style={[styles.badge, styles[kind]]}>{children}</Text>;
}

const badgeStyles = sheetOf((c) => ({
  badge: {
    overflow: 'hidden',
    paddingHorizontal: 9,
    paddingVertical: 4,
    borderRadius: 8,
    fontSize: 12,
    lineHeight: 17,
    fontWeight: '800',
  },
  own: { backgroundColor: c.track, color: c.brand },
  festival: { backgroundColor: c.brand, color: c.onBrand },
  off: { backgroundColor: c.okBg, color: c.ok },
  work: { backgroundColor: c.track, color: c.brand },
}));
