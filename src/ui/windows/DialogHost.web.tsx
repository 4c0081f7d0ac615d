import { useId } from 'react';
import { View } from 'react-native';
import { closeNotice, useNotices } from '@/platform/notices';
import { useStyles } from '@/ui/theme/theme';
import { Button } from '../controls/Button';
import { useA11y } from '../text/contexts';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { Modal } from './Modal';

/** Draws what `notify` and `ask` say: one after the other, over everything else that is open. */
export function DialogHost() {
  const styles = useStyles(dialogStyles);
  const [notice] = useNotices();
  const a11y = useA11y();
  const titleId = useId();
  const messageId = useId();
  if (!notice) return null;
  return (
    // A new window for each notice: it then lies on top, takes the focus and is read out.
    <Modal key={notice.id} transparent onRequestClose={() => closeNotice(notice, null)}>
      <View style={styles.shade}>
        <View
          role="alertdialog"
          aria-labelledby={titleId}
          aria-describedby={messageId}
          // A harmless question may come up by itself. Then the card takes the focus, so that a key meant for the page
          // doesn't answer.
          tabIndex={notice.harmless && -1}
          style={styles.card}
        >
          <Text id={titleId} style={styles.title}>
            {notice.title}
          </Text>
          <Text id={messageId} style={styles.message}>
            {notice.message}
          </Text>
          {/* The answer that loses nothing is the first, which gets the focus unless the card has it. */}
          <View style={styles.answers}>
            <Button
              title={notice.no ?? a11y('知道了', 'OK')}
              kind={notice.harmless ? 'ghost' : 'primary'}
              onPress={() => closeNotice(notice, false)}
            />
            {notice.yes && (
              <Button
                title={notice.yes}
                kind={notice.harmless ? 'ghost' : 'delete'}
                onPress={() => closeNotice(notice, true)}
              />
            )}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const dialogStyles = sheetOf((c) => ({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 28,
    backgroundColor: 'rgba(20, 18, 15, 0.45)',
  },
  card: {
    width: '100%',
    maxWidth: 360,
    padding: 22,
    gap: 10,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
    outlineWidth: 0,
  },
  title: { fontSize: 18, fontWeight: '800', color: c.ink },
  message: { fontSize: 15, lineHeight: 23, color: c.inkSoft },
  answers: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: 8, marginTop: 8 },
}));
