import { Alert, type AlertButton, AppState, Platform } from 'react-native';
import { toHant } from '@/base/script/script';
import { closeNotice, type Notice, useNotices } from './notices';

export { ask, notify, refuseQuestions } from './notices';

/** The alert that waits for its answer. */
let shown: { notice: Notice } | undefined;

let inScript = (text: string): string => text;

/** The phone draws the alerts and not the app's `Text`, so their characters are converted here. */
export function setAlertScript(script: 'hans' | 'hant'): void {
  inScript = script === 'hant' ? toHant : (text) => text;
}

/**
 * Shows the first notice. On Android an alert closes the one before it, and one that comes while the app
 * is away is never seen.
 */
function show(): void {
  const [notice] = useNotices.getState();
  if (notice === shown?.notice || AppState.currentState === 'background') return;
  const alert = notice && { notice };
  shown = alert;
  if (!notice) return;
  const { title, message, yes, no, harmless, canBeLeft } = notice;
  const refuse = () => closeNotice(notice, false);
  const accept = () => closeNotice(notice, true);
  const style: AlertButton['style'] = harmless ? 'default' : 'destructive';
  Alert.alert(
    inScript(title),
    inScript(message),
    [
      { text: no && inScript(no), style: 'cancel', onPress: refuse },
      ...(yes ? [{ text: inScript(yes), style, onPress: accept }] : []),
    ],
    // On Android, the way back closes what is cancelable.
    { cancelable: canBeLeft, onDismiss: () => shown === alert && closeNotice(notice, null) },
  );
}

useNotices.subscribe(show);
AppState.addEventListener('change', () => {
  // Android may silently lose an alert that comes just as the user leaves the app, so it is shown again.
  if (Platform.OS === 'android') shown = undefined;
  show();
});
