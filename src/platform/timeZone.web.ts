/** Browsers follow the device's time zone by themselves. */
export function renewTimeZone(): void {}
