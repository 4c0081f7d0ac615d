/**
 * Where the app shows what a notification reminds of, by the id that it has on the device. A day is there
 * even if its event is gone; instead of a person who is gone, the list opens.
 */
export function placeOfReminder(
  deviceId: string,
  anniversaries: readonly { id: string }[],
): { screen: string; at: object } {
  const id = deviceId.slice(0, deviceId.lastIndexOf('@'));
  const [source] = id.split(':');
  switch (source) {
    case 'evt':
    case 'festival':
    case 'brief': {
      // After the date, the id of an event's second reminder has its minutes.
      const [date] = /\d{4}-\d\d-\d\d(?=(:\d+)?$)/.exec(id) ?? [];
      return { screen: 'calendar', at: { date, part: 'day' } };
    }
    case 'todo':
    case 'habit':
      return { screen: 'notes', at: { tab: source } };
    case 'backup':
      return { screen: 'settings', at: { part: 'backup' } };
  }
  const ids = [id, id.replace(/:day\d+$/, '')];
  const person = anniversaries.find((each) => ids.includes(each.id));
  return person
    ? { screen: 'annDetail', at: { id: person.id } }
    : { screen: 'anniversary', at: {} };
}
