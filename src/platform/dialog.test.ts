import { expect, test, vi } from 'vitest';

/** An alert that comes while the app is away is lost, as on Android. */
const phone = vi.hoisted(() => {
  let wake = () => {};
  const state = {
    currentState: 'active',
    addEventListener: (_: 'change', listener: () => void) => {
      wake = listener;
    },
  };
  const seen: { title: string; press: (button: number) => void }[] = [];
  return {
    state,
    seen,
    alert(title: string, _: string, buttons: { onPress: () => void }[]) {
      if (state.currentState === 'active') {
        seen.push({ title, press: (button) => buttons[button]?.onPress() });
      }
    },
    goes(to: string) {
      state.currentState = to;
      wake();
    },
  };
});
vi.mock('react-native', () => ({ Alert: { alert: phone.alert }, AppState: phone.state }));

// With its ending, because without one the tests get the browser's module.
const { ask, notify, refuseQuestions }: typeof import('./dialog') = await import(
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
  phone.seen[0]?.press(1);
  expect(await first).toBe(true);
  phone.goes('background');
  phone.seen[1]?.press(0);
  expect(await second).toBe(false);
  expect(titles()).toEqual(['一', '二']);
  phone.goes('active');
  expect(titles()).toEqual(['一', '二', '三']);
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
});
