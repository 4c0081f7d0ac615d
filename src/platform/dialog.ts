import { Alert, AppState } from 'react-native';
import { closeNotice, type Notice, useNotices } from './notices';

export { ask, notify, refuseQuestions } from './notices';

let shown: Notice | undefined;

/**
 * Shows the first notice. On Android an alert closes the one before it, and one that comes while the app
 * is away is never seen.
 */
function show(): void {
  const [notice] = useNotices.getState();
  if (notice === shown || AppState.currentState === 'background') return;
  shown = notice;
  if (!notice) return;
  const { title, message, yes, no } = notice;
  const refuse = () => closeNotice(notice, false);
  const accept = () => closeNotice(notice, true);
  Alert.alert(
    title,
    message,
    [
      { text: no, style: 'cancel', onPress: refuse },
      ...(yes ? [{ text: yes, style: 'destructive' as const, onPress: accept }] : []),
    ],
    { onDismiss: refuse },
  );
}

useNotices.subscribe(show);
AppState.addEventListener('change', show);
