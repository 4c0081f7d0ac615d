/** Browsers give pages no calendars. */
export const deviceCalendar = null;
