/*
 * Renders the box to static markup and checks that only the user's own events become buttons, and
 * that the accessible name ends in the right date.
 */
import { expect, test } from 'vitest';
import type { AnyOccurrence } from '@/daily/events/agenda';
import { normalizeEvent } from '@/daily/events/event';
import { LIGHT } from '@/ui/theme/palette';
import { ThemeProvider } from '@/ui/theme/theme';
import { OccurrenceBox } from './OccurrenceBox';

// The package comes without types.
const { renderToStaticMarkup } = await import('react-dom/server' as string);

const date = '2025-10-09';
const event = normalizeEvent({ title: '看牙', date, start: '09:00' });

// The fourth value is the expected date; left out, it is the item's own. The rest after midnight
// is announced a day later.
test.each<[string, AnyOccurrence, boolean, string?]>([
  ['the user’s own event', { date, event }, true],
  ['its rest after midnight', { date, event, began: '20:00' }, true, '2025-10-10'],
  [
    'an event of another calendar',
    { system: true, date, event: { ...event, calendarName: '工作', color: null } },
    false,
  ],
])('%s is a button: %s', (_, item, isButton, shownOn = date) => {
  const html: string = renderToStaticMarkup(
    <ThemeProvider palette={LIGHT}>
      <OccurrenceBox item={item} style={null} onOpen={() => {}}>
        {null}
      </OccurrenceBox>
    </ThemeProvider>,
  );
  expect(html.includes('role="button"')).toBe(isButton);
  // The closing quote pins the date to the end of the label.
  expect(html).toContain(`看牙 ${shownOn}"`);
});
