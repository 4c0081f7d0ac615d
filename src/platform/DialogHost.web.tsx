/*
 * Shows the current notice in the browser as a modal dialog with a title, a message and one
 * button, and draws nothing while there is none. The button and the modal's own request to close
 * both go to `closeNotice`, and `useNotice` brings the next state back into the render.
 */
import { useId } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useA11y } from '@/ui/contexts';
import { Pressable } from '@/ui/Pressable';
import type { Palette } from '@/ui/palette';
import { Text } from '@/ui/Text';
import { closeNotice, useNotice } from './notices';

/** Draws what `notify` says: one notice after the other, over everything else that is open. */
export function DialogHost({ palette: c }: { palette: Palette }) {
  // All hooks run before the early return below, because React needs the same hooks in the same
  // order whether or not there is a notice.
  const notice = useNotice();
  const a11y = useA11y();
  const titleId = useId();
  const messageId = useId();
  if (!notice) return null;
  return (
    // A new window for each notice: it then lies on top, takes the focus and is read out.
    <Modal key={notice.id} transparent onRequestClose={closeNotice}>
      <View style={styles.shade}>
        <View
          role="alertdialog"
          aria-labelledby={titleId}
          aria-describedby={messageId}
          style={[styles.card, { backgroundColor: c.card, borderColor: c.line }]}
        >
          <Text id={titleId} style={[styles.title, { color: c.ink, fontSize: 18 * c.fontScale }]}>
            {notice.title}
          </Text>
          <Text
            id={messageId}
            style={{ color: c.inkSoft, fontSize: 15 * c.fontScale, lineHeight: 23 * c.fontScale }}
          >
            {notice.message}
          </Text>
          <Pressable
            onPress={closeNotice}
            style={[styles.button, { backgroundColor: c.brand }]}
            testID="notice-close"
          >
            <Text style={[styles.close, { color: c.onBrand, fontSize: 15 * c.fontScale }]}>
              {a11y('知道了', 'OK')}
            </Text>
          </Pressable>
        </View>
      </View>
    </Modal>
  );
}

/**
 * Built once at load, so whatever depends on the palette is set inline above. With a `fontScale`
 * of 1.2 the title is 21.6 high and the message 18, on lines of 27.6.
 */
const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 28,
    backgroundColor: 'rgba(20, 18, 15, 0.45)',
  },
  card: { width: '100%', maxWidth: 360, padding: 22, gap: 10, borderRadius: 18, borderWidth: 1 },
  title: { fontWeight: '800' },
  button: {
    minHeight: 44,
    minWidth: 96,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 8,
    paddingHorizontal: 18,
    borderRadius: 12,
  },
  close: { fontWeight: '700' },
});
