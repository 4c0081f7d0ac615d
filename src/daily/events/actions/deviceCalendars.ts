import { EARLIEST } from '@/base/clocks';
import { dateText } from '@/base/dates';
import { counted } from '@/base/language/counted';
import { sharedState } from '@/base/sharedState';
import { changeSettings } from '@/core/changeSettings';
import { heldRecord, loadRecord } from '@/core/records';
import { app } from '@/core/state';
import { textsOf } from '@/core/texts';
import type { SystemEvents } from '../device/systemCalendar';
import { eventList } from '../eventList';

/** What was read from the device's calendars, and how the last copy into them went. */
interface DeviceCalendars extends SystemEvents {
  /** The switch that stayed off for want of access. */
  denied: 'copy' | 'events' | null;
  syncStatus: string | null;
  /** The account that takes the copy off the device, if it lies in such a one. */
  cloud: string | null;
}

const NOTHING_READ = { occurrences: [], unread: [] };

export const useDeviceCalendars = sharedState<DeviceCalendars>(() => ({
  ...NOTHING_READ,
  denied: null,
  syncStatus: null,
  cloud: null,
}));

const tell = useDeviceCalendars.setState;

/** Loaded when it is first used: the home screen shows what was read, and comes without it. */
const device = () => import('../device/systemCalendar');

/** Switches the app's own calendar on the device, which holds a copy of the events, on or off. */
export async function toggleSync(): Promise<void> {
  if (app().settings.syncToSystem) {
    const { removeSystemCalendarSync } = await device();
    changeSettings({ syncToSystem: false });
    const removed = await removeSystemCalendarSync();
    tell({ syncStatus: removed ? null : textsOf(SYNC_TEXTS).left, cloud: null });
  } else if (await getAccess('copy')) {
    changeSettings({ syncToSystem: true });
    await syncNow(true);
  }
}

/** Copies the events to the device's calendar; `force` rewrites them even when nothing changed. */
export async function syncNow(force = false): Promise<void> {
  // A copy for 1970 would lack the coming days of what the device can't repeat by itself.
  if (app().now < EARLIEST) return;
  const events = await loadRecord(eventList);
  // The store didn't give the events, and copying an empty list would empty the calendar.
  if (heldRecord(eventList)?.trouble === 'unread') return;
  const { syncToSystemCalendar } = await device();
  // Switched off meanwhile: the copy would come after the calendar was deleted, and stay.
  if (!app().settings.syncToSystem) return;
  const { ok, written, truncated, cloud, error } = await syncToSystemCalendar(
    events,
    dateText(app().now),
    force,
  );
  if (!app().settings.syncToSystem) return;
  const { done, denied, failed } = textsOf(SYNC_TEXTS);
  const failure = error === 'denied' ? denied : failed;
  tell({ syncStatus: ok ? done(written, truncated, cloud) : failure, cloud });
}

/** Switches the events of the device's other calendars on or off. */
export async function toggleSystemEvents(): Promise<void> {
  if (app().settings.showSystemEvents) return changeSettings({ showSystemEvents: false });
  if (await getAccess('events')) changeSettings({ showSystemEvents: true });
}

/** Access that was refused may have been given in the phone's settings. */
export async function lookForAccess(): Promise<void> {
  if (!useDeviceCalendars.getState().denied) return;
  const { hasSystemCalendar } = await device();
  if (await hasSystemCalendar()) tell({ denied: null });
}

/** Reads the other calendars' events, from half a year back to the end of this month next year. */
export async function loadSystemEvents(): Promise<void> {
  if (!app().settings.showSystemEvents) return tell(NOTHING_READ);
  const { now } = app();
  const from = dateText(new Date(now.getFullYear(), now.getMonth() - 6, 1));
  const to = dateText(new Date(now.getFullYear() + 1, now.getMonth() + 1, 0));
  const { loadSystemOccurrences } = await device();
  const read = await loadSystemOccurrences(from, to);
  if (app().settings.showSystemEvents) tell(read);
}

async function getAccess(denied: DeviceCalendars['denied']): Promise<boolean> {
  const { requestSystemCalendar } = await device();
  const granted = await requestSystemCalendar();
  tell({ denied: granted ? null : denied });
  return granted;
}

export const SYNC_TEXTS = {
  zh: {
    done: (count: number, cut: boolean, cloud: string | null) =>
      `已同步 ${count} 条到「岚书」日历${cut ? '（太多了，只写了最近的 500 条）' : ''}。${cloud ? `它在「${cloud}」账户里，会跟着那个账户同步到云端。` : '它只存在这台手机上。'}日程只从岚书写过去，要改请在岚书里改。`,
    denied: '没有日历权限：去 系统设置 → 岚书 → 日历 里打开「完全访问」。',
    /** Names the calendars; without names, none can be read. */
    unread: (calendars: SystemEvents['unread']) =>
      calendars
        ? `「${calendars.join('」「')}」日历里的日程读不出来，请在手机自带的日历里看。`
        : '系统日历里的日程读不出来。看看系统设置 → 岚书 → 日历有没有打开。',
    failed: '同步没成功，稍后会再试。',
    left: '已不再同步，但「岚书」日历没能删掉，可以到系统「日历」里删除它。',
  },
  en: {
    done: (count: number, cut: boolean, cloud: string | null) =>
      `Synced ${counted(count, 'event')} to the 岚书 calendar${cut ? ' (first 500 only)' : ''}. ${cloud ? `It is in your account “${cloud}”, which uploads it to its cloud.` : 'It stays on this phone.'} It is a one-way copy, so make changes in Lanshu.`,
    denied: 'No calendar access. Enable Full Access in Settings → 岚书 → Calendars.',
    unread: (calendars: SystemEvents['unread']) =>
      calendars
        ? `Events in “${calendars.join('”, “')}” can’t be read here. See them in the phone’s own calendar app.`
        : 'The events of your device calendars can’t be read. Check that Settings → 岚书 → Calendars is on.',
    failed: 'Sync failed; will retry later.',
    left: 'Syncing is off, but the 岚书 calendar could not be deleted. You can delete it in your calendar app.',
  },
};
