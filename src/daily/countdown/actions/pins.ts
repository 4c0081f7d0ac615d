import { changeSettings } from '@/core/preferences';
import { MAX_PINS } from '@/core/settings';
import { app } from '@/core/state';

/** Pins a countdown or takes it off again. False when there is no room for another one. */
export function togglePin(key: string): boolean {
  const pins = app().settings.countdownPins;
  const others = pins.filter((pin) => pin !== key);
  const isPinned = others.length < pins.length;
  if (!isPinned && pins.length >= MAX_PINS) return false;
  changeSettings({ countdownPins: isPinned ? others : [...pins, key] });
  return true;
}

/** Leaves the choice to the app again. */
export function unpinAll(): void {
  changeSettings({ countdownPins: [] });
}
