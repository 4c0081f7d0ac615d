/*
 * Draws a bar over a screen when some of the records it reads could not be shown in full. The
 * caller passes one entry for each record; they are boiled down to a single message, or to
 * nothing. It only reports and changes no record.
 */
import { View } from 'react-native';
import type { RecordTrouble as Trouble } from '@/platform/storage/storedRecord';
import { useA11y } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

interface RecordTroubleProps {
  /**
   * Records without trouble, or not there yet, may be passed as null or undefined and are ignored.
   */
  troubles: readonly (Trouble | null | undefined)[];
}

/** Says over a screen that it shows less than was stored, and that nothing was thrown away. */
export function RecordTrouble({ troubles }: RecordTroubleProps) {
  const styles = useStyles(troubleStyles);
  const a11y = useA11y();
  // Comes before damage: ['damaged', 'unread'] gives the message about unread storage, since the
  // screen may then be empty altogether.
  const isUnread = troubles.includes('unread');
  // An empty list ends here too.
  if (!isUnread && !troubles.includes('damaged')) return null;
  return (
    <View style={styles.bar} testID="record-trouble">
      <Text style={styles.text} role="alert">
        {isUnread
          ? a11y(
              '这台设备的存储暂时读不出来，所以这里可能是空的。保存过的内容没有丢，稍后会再读一次。',
              'This device’s storage can’t be read right now, so this may look empty. What you saved is not lost; it will be read again shortly.',
            )
          : a11y(
              '保存过的内容有一部分读不出来，这里没有显示。原文还留在这台设备上，没有删掉。',
              'Part of what was saved could not be understood and isn’t shown here. It is still kept on this device; nothing was deleted.',
            )}
      </Text>
    </View>
  );
}

const troubleStyles = sheetOf((c) => ({
  bar: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: c.line,
    backgroundColor: c.cardAlt,
  },
  text: { maxWidth: 760, alignSelf: 'center', fontSize: 13, lineHeight: 20, color: c.inkSoft },
}));
