import { Alert } from 'react-native';

export interface Question {
  title: string;
  message: string;
  yes: string;
  no: string;
}

/** Tells the user something that they close with a button. Returns at once. */
export function notify(title: string, message: string): void {
  Alert.alert(title, message);
}

/** Asks whether to go on with something that can't be undone. Closing the question says no. */
export function ask({ title, message, yes, no }: Question): Promise<boolean> {
  return new Promise((resolve) => {
    Alert.alert(title, message, [
      { text: no, style: 'cancel', onPress: () => resolve(false) },
      { text: yes, style: 'destructive', onPress: () => resolve(true) },
    ]);
  });
}
