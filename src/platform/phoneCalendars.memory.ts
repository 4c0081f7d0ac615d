import type { listEvents } from 'expo-calendar';
import type * as legacy from 'expo-calendar/legacy';
import { addDays, type DateText, dateText } from '@/base/dates';

type NewCalendar = NonNullable<Parameters<typeof legacy.createCalendarAsync>[0]>;
type NewEvent = NonNullable<Parameters<typeof legacy.createEventAsync>[1]>;
type Calendar = Pick<legacy.Calendar, 'id' | 'title' | 'color' | 'ownerAccount' | 'source'>;
type StoredEvent = NewEvent & { id: string; calendarId: string };

const DAY_MS = 86_400_000;

/**
 * A phone's calendars in memory, for tests: the package that the app reads and writes them with, and
 * what the phone makes of it. One calendar is the user's own.
 */
export function phoneCalendars(os: 'android' | 'ios') {
  const local = { id: 'local', type: 'local', name: 'Default' };
  const cloud = { id: 'cloud', type: 'caldav', name: 'iCloud' };
  const work = { id: 'work', type: 'exchange', name: 'Work' };
  const calendars: Calendar[] = [
    {
      id: '1',
      title: '家庭',
      color: '#00FF00',
      ...(os === 'android' && { ownerAccount: 'me@example.com' }),
      source: os === 'ios' ? cloud : { type: 'com.example', name: 'me@example.com' },
    },
  ];
  let events: StoredEvent[] = [];
  const state = {
    allowed: true,
    /** How many events can still be created before the phone fails. */
    creations: Number.POSITIVE_INFINITY,
    /** When it fails, it has created the event all the same: so it is when the app ends meanwhile. */
    failsLate: false,
    deletions: true,
    /** The accounts of an iPhone, the one of the default calendar first; that one takes no new ones. */
    accounts: [work, cloud, local],
    /** The calendars with an event at which Android fails, and so does any reading that meets it. */
    unreadable: [] as string[],
    /** An iPhone whose calendars lie in a cloud hides those of its own account. */
    hidesLocal: false,
  };
  /** What was done with events, as "created 开会". */
  const changes: string[] = [];
  let lastId = 1;
  const newId = () => String(++lastId);
  const check = (works: boolean) => {
    if (!works || !state.allowed) throw new Error('the device refuses');
  };
  const visible = () =>
    calendars.filter(({ source }) => !(state.hidesLocal && source.id === local.id));

  let isFormatting = false;
  /** All dates go through one formatter, which gives nonsense to whoever comes while it is in use. */
  async function formatted(date: NewEvent['startDate']) {
    if (isFormatting) return new Date(0);
    isFormatting = true;
    await Promise.resolve();
    isFormatting = false;
    return date;
  }

  const permission = async () => ({ granted: state.allowed });
  const functions = {
    getCalendarPermissionsAsync: permission,
    requestCalendarPermissionsAsync: permission,
    async getCalendarsAsync() {
      check(true);
      return visible();
    },
    async getSourcesAsync() {
      return state.accounts;
    },
    async createCalendarAsync({
      title = '',
      color = '#000000',
      ownerAccount,
      source,
      sourceId,
    }: NewCalendar) {
      check(true);
      const id = newId();
      if (os === 'android') {
        if (!source) throw new Error('new calendars require a `source`');
        calendars.push({ id, title, color, ownerAccount, source });
      } else {
        // Takes the account by its id alone, and else that of the default calendar.
        const account = state.accounts.find((each) => each.id === (sourceId ?? work.id));
        check(account !== undefined && account !== work);
        calendars.push({ id, title, color, source: account ?? local });
      }
      return id;
    },
    async deleteCalendarAsync(id: string) {
      const index = calendars.findIndex((calendar) => calendar.id === id);
      check(state.deletions && index >= 0);
      calendars.splice(index, 1);
      events = events.filter(({ calendarId }) => calendarId !== id);
    },
    async createEventAsync(calendarId: string, event: NewEvent) {
      const works = calendars.some(({ id }) => id === calendarId) && state.creations-- > 0;
      check(works || state.failsLate);
      const id = newId();
      events.push({ id, calendarId, ...event });
      changes.push(`created ${event.title}`);
      check(works);
      return id;
    },
    async deleteEventAsync(id: string) {
      check(state.deletions);
      const gone = events.find((event) => event.id === id);
      if (!gone) return;
      events = events.filter((event) => event !== gone);
      changes.push(`deleted ${gone.title}`);
    },
    async updateEventAsync(id: string, changed: Partial<NewEvent>) {
      events = events.map((event) => (event.id === id ? { ...event, ...changed } : event));
      return id;
    },
    async getEventAsync(id: string) {
      check(true);
      const event = events.find((each) => each.id === id);
      if (!event) throw new Error('the event could not be found');
      return { ...event, startDate: await formatted(event.startDate) };
    },
  };

  /** When an event takes place within a time. */
  function times(event: StoredEvent, from: number, to: number): { start: number; end: number }[] {
    const first = Number(new Date(event.startDate ?? 0));
    const length = Number(new Date(event.endDate ?? 0)) - first;
    const rule = event.recurrenceRule;
    if (!rule)
      return first < to && first + length > from ? [{ start: first, end: first + length }] : [];
    const { interval = 1, occurrence = Number.POSITIVE_INFINITY, endDate } = rule;
    const hasEnd = endDate !== undefined || rule.occurrence !== undefined;
    // The package hands Android the end of the first time as that of the whole series.
    if (os === 'android' && hasEnd && first + length < from) return [];
    const until = Math.min(to, endDate ? Number(new Date(endDate)) + 1 : to);
    const found = [];
    for (let count = 0, start = first; start < until && count < occurrence; count++) {
      if (start + length > from) found.push({ start, end: start + length });
      start += interval * (rule.frequency === 'weekly' ? 7 : 1) * DAY_MS;
    }
    return found;
  }

  /** The first and the last day on which the phone's own calendar app shows what takes a time. */
  function daysOf(
    { allDay, recurrenceRule }: StoredEvent,
    { start, end }: { start: number; end: number },
  ) {
    // The package tells Android of a whole day in a form that only series are read from.
    const inUtc = os === 'android' && allDay && recurrenceRule;
    const day = (time: number) =>
      inUtc ? new Date(time).toISOString().slice(0, 10) : dateText(new Date(time));
    // An iPhone shows an all-day event also on the day of its end.
    const last = os === 'ios' && allDay ? end : Math.max(start, end - 1);
    return [day(start), day(last)] as const;
  }

  return {
    state,
    changes,
    calendars,
    legacy: {
      ...functions,
      CalendarAccessLevel: { OWNER: 'owner' },
      EntityTypes: { EVENT: 'event' },
      SourceType: {
        LOCAL: 'local',
        MOBILEME: 'mobileme',
        CALDAV: 'caldav',
        EXCHANGE: 'exchange',
      },
    },
    listEvents: (async (ids: string[], from: Date, to: Date) => {
      check(!ids.some((id) => state.unreadable.includes(id)));
      return events
        .filter(({ calendarId }) => ids.includes(calendarId))
        .flatMap((event) =>
          times(event, Number(from), Number(to)).map(({ start, end }) => ({
            ...event,
            startDate: new Date(start).toISOString(),
            endDate: new Date(end).toISOString(),
          })),
        );
    }) as unknown as typeof listEvents,

    /** What the phone's own calendar app shows of a calendar, as "2025-04-16 开会" for each day. */
    shown(title: string, from: DateText, to: DateText): string[] {
      const ids = visible().flatMap((calendar) => (calendar.title === title ? [calendar.id] : []));
      const [begin, end] = [`${from}T00:00`, `${addDays(to, 1)}T00:00`].map(
        (text) => +new Date(text),
      );
      const lines: string[] = [];
      for (const event of events.filter(({ calendarId }) => ids.includes(calendarId))) {
        for (const time of times(event, begin ?? 0, end ?? 0)) {
          const [first, last] = daysOf(event, time);
          for (let day = first; day <= last; day = addDays(day, 1))
            lines.push(`${day} ${event.title}`);
        }
      }
      return lines.sort();
    },
  };
}
