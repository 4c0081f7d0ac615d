/*
 * Draws a card that asks for a backup and offers two ways to answer: export now, or put the
 * question off. The component keeps no state of its own, so neither button hides it directly; it
 * stays until its parent stops rendering it. Putting it off stores an end time in the settings.
 */
import { View } from 'react-native';
import { changeSettings } from '@/core/changeSettings';
import { SNOOZE_DAYS } from '@/daily/reminders/backupReminder';
import { exportFullBackup } from '@/daily/sharing/backup/actions/exportBackup';
import { Button } from '@/ui/controls/Button';
import { Pressable } from '@/ui/controls/Pressable';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';

const TEXTS = {
  zh: {
    never: '还没备份过岚书的数据',
    last: (days: number) => `上次备份是 ${days} 天前`,
    text: '岚书不联网、没有账号，数据就在这台设备上。导出一份，存到「文件」或发到电脑，换手机、丢手机都不怕。',
    now: '现在备份',
    later: '过一周再说',
  },
  en: {
    never: 'You have never backed up',
    last: (days: number) => `Last backup ${days} days ago`,
    text: 'Lanshu has no account or cloud; your data lives on this device. Export a copy to Files or your computer.',
    now: 'Back up now',
    later: 'In a week',
  },
};

/**
 * 24 × 60 × 60 × 1000 milliseconds.
 */
const DAY_MS = 86_400_000;

interface BackupBannerProps {
  /** Since the last backup; null when there was none. */
  daysSince: number | null;
}

/** Asks for a backup. */
export function BackupBanner({ daysSince }: BackupBannerProps) {
  // Only null picks the title for no backup at all. The test below is strict because 0 is a real
  // count, for a backup made less than a day ago, and a plain truth test would lump the two
  // together.
  const t = useTexts(TEXTS);
  const styles = useStyles(bannerStyles);
  const { styles: shared } = useTheme();
  return (
    <View style={[shared.card, styles.banner]} testID="backup-banner">
      <Text style={styles.title} role="heading">
        {daysSince === null ? t.never : t.last(daysSince)}
      </Text>
      <Text style={styles.text}>{t.text}</Text>
      <View style={styles.buttons}>
        <Button title={t.now} onPress={exportFullBackup} testID="backup-now" />
        <Pressable style={styles.later} onPress={snoozeBackup} testID="backup-later">
          <Text style={shared.quickLink}>{t.later}</Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * Counts the days from the moment of the press, not from midnight. The ISO form is in UTC, so the
 * stored end stays the same moment if the device changes its time zone. The button's label is a
 * fixed text that speaks of a week: change it together with SNOOZE_DAYS.
 */
function snoozeBackup(): void {
  const end = new Date(Date.now() + SNOOZE_DAYS * DAY_MS);
  changeSettings({ backupSnoozeUntil: end.toISOString() });
}

const bannerStyles = sheetOf((c) => ({
  banner: { backgroundColor: c.cardAlt },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '900', color: c.ink },
  text: { marginTop: 4, fontSize: 13, lineHeight: 20, color: c.inkSoft },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  later: { justifyContent: 'center', minHeight: 48, paddingHorizontal: 12 },
}));
