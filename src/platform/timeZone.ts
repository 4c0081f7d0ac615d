/** So many that some of them are new to the engine, whatever it has reckoned before. */
const DAYS = 100;

/**
 * Makes the app's dates follow the phone's time zone, which may have changed since they were last asked. The
 * engine of phones goes on with the zone that it knows until it has to reckon a day for the first time.
 */
export function renewTimeZone(): void {
  for (let count = 0; count < DAYS; count++) new Date(Math.random() * 2e12).getHours();
}
