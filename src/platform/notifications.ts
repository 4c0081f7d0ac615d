import { isRunningInExpoGo, PermissionStatus } from 'expo';
import { Linking, Platform } from 'react-native';

/** The notifications that the device shows by itself when their time has come. */
export interface NotificationService {
  /** When they come: at any time, while the app is open, or never, and then nothing else here works. */
  reach: 'always' | 'whileOpen' | 'never';
  /** How many can wait at a time. */
  places: number;
  /** Whether the user lets the app show any; never asks them. */
  isAllowed(): Promise<boolean>;
  /** Asks the user, unless they have refused for good. */
  askForPermission(): Promise<boolean>;
  /** Opens the system's settings, where the user can allow them; browsers open theirs for no page. */
  openSettings?(): Promise<void>;
  /** Names the kind of notifications that the app sends, as the device's settings list it. */
  describe(kind: { name: string; description: string }): Promise<void>;
  /** The ids of those that wait. */
  waiting(): Promise<string[]>;
  /** Takes the place of the one that waits under the same id. */
  schedule(notification: TimedNotification): Promise<void>;
  cancel(id: string): Promise<void>;
}

export interface TimedNotification {
  id: string;
  fireAt: Date;
  /** How late it may still be shown, at least an hour. It matters where the device slept meanwhile. */
  until?: Date;
  title: string;
  /** Its title from the next day on. */
  lateTitle?: string;
  body: string;
  /** What it says instead when it is shown late. */
  lateBody?: string;
}

const isAndroid = Platform.OS === 'android';

/** Android keeps the user's choices for notifications under this name. */
const CHANNEL = 'anniversary';
const VIBRATION_MS = 250;

type Library = typeof import('expo-notifications');

let library: Promise<Library> | undefined;

/** The import does a good deal of work, which can wait until somebody wants to be reminded. */
function load(): Promise<Library> {
  library ??= import('expo-notifications');
  return library;
}

export const notifications: NotificationService = {
  // On Android, Expo Go refuses the library.
  reach: isAndroid && isRunningInExpoGo() ? 'never' : 'always',
  // An iPhone keeps 64 and silently drops the others; Android refuses an app its 501st alarm.
  places: isAndroid ? 200 : 60,

  async isAllowed() {
    const { getPermissionsAsync, getNotificationChannelAsync, AndroidImportance } = await load();
    const { status } = await getPermissionsAsync();
    if (status !== PermissionStatus.GRANTED) return false;
    // A long press on a notification lets the user turn off all of its kind.
    const channel = isAndroid ? await getNotificationChannelAsync(CHANNEL) : null;
    return channel?.importance !== AndroidImportance.NONE;
  },

  async askForPermission() {
    await (await load()).requestPermissionsAsync();
    return notifications.isAllowed();
  },

  openSettings: () => Linking.openSettings(),

  async describe(kind) {
    if (!isAndroid) return;
    const { setNotificationChannelAsync, AndroidImportance, AndroidNotificationVisibility } =
      await load();
    await setNotificationChannelAsync(CHANNEL, {
      ...kind,
      importance: AndroidImportance.DEFAULT,
      sound: null,
      vibrationPattern: [0, VIBRATION_MS],
      lockscreenVisibility: AndroidNotificationVisibility.PUBLIC,
    });
  },

  async waiting() {
    const requests = await (await load()).getAllScheduledNotificationsAsync();
    return requests.map(({ identifier }) => identifier);
  },

  async schedule({ id, fireAt, title, body }) {
    const { scheduleNotificationAsync, SchedulableTriggerInputTypes } = await load();
    await scheduleNotificationAsync({
      identifier: id,
      // No sound is set, because an iPhone vibrates only with its default one.
      content: { title, body },
      trigger: { type: SchedulableTriggerInputTypes.DATE, date: fireAt, channelId: CHANNEL },
    });
  },

  async cancel(id) {
    await (await load()).cancelScheduledNotificationAsync(id);
  },
};

if (notifications.reach === 'always') void showInFront();

/** Taps need only this part of the library. It is loaded at once, because a tap may have started the app. */
const taps =
  notifications.reach === 'always'
    ? import('expo-notifications/build/NotificationsEmitter')
    : undefined;

/** The id of the notification that was tapped last. Each tap is given once, also the one that started the app. */
export async function takeTap(): Promise<string | null> {
  const library = await taps;
  const response = library?.getLastNotificationResponse();
  library?.clearLastNotificationResponse();
  return response?.notification.request.identifier ?? null;
}

/** Tells of every notification that is tapped while the app runs; the returned function ends that. */
export function onNotificationTap(listener: (id: string) => void): () => void {
  const tell = async () => {
    const id = await takeTap();
    if (id !== null) listener(id);
  };
  const subscription = taps?.then((library) =>
    library.addNotificationResponseReceivedListener(tell),
  );
  // One may have come while nobody listened.
  void tell();
  return () => void subscription?.then((listening) => listening.remove());
}

/**
 * Phones hide notifications that arrive while the app is in front, unless it tells them to show. One may be
 * due in the very second in which the app starts, so this part of the library is loaded at once.
 */
async function showInFront(): Promise<void> {
  const { setNotificationHandler } = await import('expo-notifications/build/NotificationsHandler');
  setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: false,
      shouldSetBadge: false,
    }),
  });
}
