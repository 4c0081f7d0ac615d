/*
 * Plays a phone's alerts and app state to check how `dialog` shows its queue of notices. `phone`
 * records each alert in `seen`, and the tests press its buttons or send the app away and back. The
 * queue, the platform and the script are shared by all tests, so their order matters.
 */
import { expect, test, vi } from 'vitest';
import { prepareScript } from '@/base/script/script';

/** As on Android, an alert that comes while the app is away is lost, and a new one closes the last. */
const phone = vi.hoisted(() => {
  let wake = () => {};
  const platform = { OS: 'ios' };
  const state = {
    currentState: 'active',
    addEventListener: (_: 'change', listener: () => void) => {
      wake = listener;
    },
  };
  const seen: { title: string; leave?: () => void; press: (button: number) => void }[] = [];
  // Closes the last alert when a new one comes, which calls the old one's `onDismiss`.
  let dismissLast = () => {};
  const device = {
    platform,
    state,
    seen,
    isAway: false,
    alert(
      title: string,
      _: string,
      buttons: { onPress: () => void }[],
      { cancelable, onDismiss }: { cancelable?: boolean; onDismiss: () => void },
    ) {
      // The alert is lost without a word: neither a button nor `onDismiss` is called.
      if (device.isAway) return;
      dismissLast();
      dismissLast = onDismiss;
      const leave = cancelable ? onDismiss : undefined;
      seen.push({ title, leave, press: (button) => buttons[button]?.onPress() });
    },
    /** The app hears of it only now. */
    goes(to: string) {
      device.isAway = to !== 'active';
      state.currentState = to;
      wake();
    },
  };
  return device;
});
vi.mock('react-native', () => ({
  Alert: { alert: phone.alert },
  AppState: phone.state,
  Platform: phone.platform,
}));

// With its ending, because without one the tests get the browser's module.
const { ask, notify, refuseQuestions, setAlertScript }: typeof import('./dialog') = await import(
  './dialog.ts' as string
);

const question = (title: string) => ({ title, message: '', yes: '删除', no: '取消' });
const titles = () => phone.seen.map(({ title }) => title);

test('one alert comes after the other, and none while the app is away', async () => {
  phone.seen.length = 0;
  const first = ask(question('一'));
  const second = ask(question('二'));
  notify('三', '');
  expect(titles()).toEqual(['一']);
  // Button 0 is the refusal and button 1 the consent.
  phone.seen[0]?.press(1);
  expect(await first).toBe(true);
  phone.goes('background');
  phone.goes('active');
  phone.goes('background');
  // Answered while the app is away, so the third notice has to wait for the return.
  phone.seen[1]?.press(0);
  expect(await second).toBe(false);
  expect(titles()).toEqual(['一', '二']);
  phone.goes('active');
  expect(titles()).toEqual(['一', '二', '三']);
  // Closes the last notice, so that the next test starts with an empty queue.
  phone.seen[2]?.press(0);
});

test('after a lock, the alert that is still there answers no, and questions behind it never come', async () => {
  phone.seen.length = 0;
  const answers = [ask(question('一')), ask(question('二'))];
  notify('三', '');
  refuseQuestions();
  phone.seen[0]?.press(1);
  expect(await Promise.all(answers)).toEqual([false, false]);
  expect(titles()).toEqual(['一', '三']);
  phone.seen[1]?.press(0);
});

test('on Android, a lost alert comes again, and one that is closed by its successor has no answer yet', async () => {
  phone.platform.OS = 'android';
  phone.seen.length = 0;
  // Only the device counts as away; `currentState` is still active, so the code believes that its
  // alert was shown.
  phone.isAway = true;
  const answer = ask(question('一'));
  // The first return shows the lost alert. The second shows it again, and the dismissal of the
  // older one must not settle the question.
  for (const shown of [['一'], ['一', '一']]) {
    phone.goes('background');
    phone.goes('active');
    expect(titles()).toEqual(shown);
  }
  phone.seen[1]?.press(1);
  expect(await answer).toBe(true);
});

test('a question can be left without an answer only where that isn’t a no', async () => {
  phone.seen.length = 0;
  const answers = [ask(question('一'), null), ask(question('二'))];
  phone.seen[0]?.leave?.();
  expect(await answers[0]).toBeNull();
  // Without a null as second argument to `ask`, the alert isn't cancelable.
  expect(phone.seen[1]?.leave).toBeUndefined();
  phone.seen[1]?.press(0);
});

test('alerts are in Traditional characters for those who read them', async () => {
  await prepareScript();
  phone.seen.length = 0;
  setAlertScript('hant');
  notify('删除整个系列？', '');
  expect(titles()).toEqual(['刪除整個系列？']);
});
