import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';

const TEXTS = {
  zh: {
    late: (reminders: string[], repeats: boolean) =>
      `「${reminders.join('」「')}」已经过了，${repeats ? '从下一次起提醒' : '不会再响'}。`,
  },
  en: {
    late: (reminders: string[], repeats: boolean) => {
      const [have, they] = reminders.length > 1 ? ['have', 'they'] : ['has', 'it'];
      return `“${reminders.join('”, “')}” ${have} already passed; ${repeats ? 'reminders begin with the next time' : `${they} won’t ring`}.`;
    },
  },
};

interface LateHintProps {
  /** The chosen reminders whose time has passed, as the form calls them. */
  reminders: string[];
  repeats: boolean;
}

/** Says so before the user relies on a reminder that can't come. */
export function LateHint({ reminders, repeats }: LateHintProps) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  if (reminders.length === 0) return null;
  return (
    <Text style={[shared.fieldHint, { color: c.gold }]} role="status" testID="reminder-late">
      {t.late(reminders, repeats)}
    </Text>
  );
}
