import { Alert } from 'react-native';

/** Tells the user something that they close with a button. Returns at once. */
export function notify(title: string, message: string): void {
  Alert.alert(title, message);
}
