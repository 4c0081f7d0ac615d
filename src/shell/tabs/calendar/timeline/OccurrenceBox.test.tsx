import { expect, test } from 'vitest';
import { LIGHT } from '@/ui/theme/palette';
import { ThemeProvider } from '@/ui/theme/theme';
import type { AnyOccurrence } from '../occurrences';
import { OccurrenceBox } from './OccurrenceBox';

// The package comes without types.
const { renderToStaticMarkup } = await import('react-dom/server' as string);

const own = {
  eventId: 'e1',
  title: '看牙',
  date: '2025-10-09',
  start: '09:00',
  end: null,
  allDay: false,
};

test.each<[string, AnyOccurrence, boolean]>([
  ['the user’s own event', own, true],
  [
    'an event of another calendar',
    { ...own, system: true, calendarName: '工作', color: null, location: null },
    false,
  ],
])('%s is a button: %s', (_, item, isButton) => {
  const html: string = renderToStaticMarkup(
    <ThemeProvider palette={LIGHT}>
      <OccurrenceBox item={item} style={null} onOpen={() => {}}>
        {null}
      </OccurrenceBox>
    </ThemeProvider>,
  );
  expect(html.includes('role="button"')).toBe(isButton);
});
