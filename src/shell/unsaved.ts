import { placeAt } from '@/app/navigation';
import { isScreen } from '@/app/screen';
import type { AppState, Place } from '@/app/state';
import { storedRecord } from '@/platform/storedRecord';
import { windowNumber } from '@/platform/windowNumber';

/**
 * What is written in a form is stored before it is saved: phones end apps that are out of sight, and
 * a page is closed. The next start opens the form again. In a browser each window keeps its own.
 */
type Unsaved = readonly Pick<Place, 'screen' | 'at'>[];

let record: ReturnType<typeof recordOf> | undefined;

/** Never fails. */
export async function loadUnsaved(): Promise<Place[]> {
  record = recordOf(await windowNumber());
  return restoredPlaces(await record.load()).map((place) => ({ ...place, unsaved: true }));
}

export function keepUnsaved(stack: AppState['stack']): void {
  const unsaved = stack.filter((place) => place.unsaved);
  record?.save(unsaved.map(({ screen, at }) => ({ screen, at }))).catch(() => undefined);
}

/** The places among what was kept somewhere that today's app can open. */
export function restoredPlaces(kept: unknown): Place[] {
  if (!Array.isArray(kept)) return [];
  return kept
    .filter((place) => isScreen(place?.screen) && typeof place.at === 'object' && place.at)
    .map(({ screen, at, unsaved }) => ({ ...placeAt(screen, at), ...(unsaved && { unsaved }) }));
}

const recordOf = (window: number) =>
  storedRecord<Unsaved>(
    `lanshu.unsaved.v1${window > 1 ? `.${window}` : ''}`,
    () => [],
    (json) => ({ value: json as Unsaved, whole: Array.isArray(json) }),
  );
