/*
 * Renders the home screen and the list of events to static markup while one device calendar can't
 * be read, and checks that both name it.
 */
import { expect, test, vi } from 'vitest';
import { initialState } from '@/core/state';
import { EventsScreen } from '@/daily/events/screens/list/EventsScreen';
import { LIGHT } from '@/ui/theme/palette';
import { ThemeProvider } from '@/ui/theme/theme';
import { HomeScreen } from './home/HomeScreen';

// Vitest hoists this above the imports, so both screens get the replaced hook.
vi.mock('@/daily/events/actions/deviceCalendars', async (original) => {
  const device = { occurrences: [], unread: ['家庭'] };
  return {
    ...(await original<object>()),
    // Runs the caller's own selector on the fixed state, so that code stays under test.
    useDeviceCalendars: (select: (state: object) => unknown) => select(device),
  };
});

// The package comes without types.
const { renderToStaticMarkup } = await import('react-dom/server' as string);

const { now, settings } = initialState();

test.each([
  [
    'home',
    () => <HomeScreen {...{ now, settings }} events={[]} anniversaries={[]} backup={null} />,
  ],
  ['the list of events', () => <EventsScreen today="2025-10-09" events={[]} systemOn />],
])('%s names a calendar that can’t be read', (_, screen) => {
  const html = renderToStaticMarkup(<ThemeProvider palette={LIGHT}>{screen()}</ThemeProvider>);
  expect(html).toContain('「家庭」日历里的日程读不出来');
});
