/*
 * Finds the screen and the place in it that belong to a notification's id, with the help of the
 * stored anniversaries, and opens them.
 */
import { openOver } from '@/core/navigation';
import { loadRecord } from '@/core/records';
import { anniversaryList } from '@/daily/birthdays/anniversaryList';
import { placeOfReminder } from '../reminderPlace';

/** Opens what a notification tells of. */
export async function openReminder(deviceId: string): Promise<void> {
  const { screen, at } = placeOfReminder(deviceId, await loadRecord(anniversaryList));
  openOver(screen, at);
}
