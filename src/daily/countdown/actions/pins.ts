import type { DateText } from '@/base/dates';
import { changeSettings } from '@/core/changeSettings';
import { MAX_PINS } from '@/core/settings';
import { app } from '@/core/state';
import { countdownOn, type OwnDays } from '../countdowns';

/**
 * Pins a countdown or takes it off again. False when there is no room for another one. Where room is
 * needed, the pins of which nothing comes any more give way.
 */
export function togglePin(key: string, today: DateText, own: OwnDays): boolean {
  const pins = app().settings.countdownPins;
  if (pins.includes(key)) {
    changeSettings({ countdownPins: pins.filter((pin) => pin !== key) });
    return true;
  }
  const isFull = pins.length >= MAX_PINS;
  const kept = isFull ? pins.filter((pin) => countdownOn(today, pin, own)) : pins;
  if (kept.length >= MAX_PINS) return false;
  changeSettings({ countdownPins: [...kept, key] });
  return true;
}

/** Leaves the choice to the app again. */
export function unpinAll(): void {
  changeSettings({ countdownPins: [] });
}
