import { placeAt } from '@/core/navigation';
import { isScreen, screenOf } from '@/core/screen';
import type { Place, Stack } from '@/core/state';
import { storedRecord } from '@/platform/storage/storedRecord';
import { windowNumber } from '@/platform/window/windowNumber';

/**
 * The entries of a form are stored before the user saves them, because phones end apps that are out
 * of sight and pages are closed. The next start opens the form again. In a browser each window has
 * its own forms.
 */
type Unsaved = Record<string, readonly Form[]>;

type Form = Pick<Place, 'screen' | 'at'>;

const unsavedForms = storedRecord<Unsaved>({
  key: 'lanshu.unsaved.v1',
  empty: () => ({}),
  restore: (json) =>
    Object.fromEntries(
      Object.entries(json as object).map(([window, forms]) => [
        window,
        Array.isArray(forms) ? forms.filter(canOpen) : [],
      ]),
    ),
  atOnce: true,
  backup: false,
});

/**
 * Never fails. It takes a moment to learn which window this is, so it asks only if there are any
 * forms.
 */
export async function loadUnsaved(): Promise<Place[]> {
  const unsaved = await unsavedForms.load();
  if (Object.keys(unsaved).length === 0) return [];
  return restoredPlaces(unsaved[await windowNumber()]).map((place) => ({
    ...place,
    unsaved: true,
  }));
}

/** Stores the forms on a stack that aren't saved; a failure is passed over. */
export async function keepUnsaved(stack: Stack): Promise<void> {
  const forms = stack.filter(({ unsaved }) => unsaved).map(({ screen, at }) => ({ screen, at }));
  const own = await windowNumber();
  const change = ({ [own]: _, ...others }: Unsaved) =>
    forms.length > 0 ? { ...others, [own]: forms } : others;
  await unsavedForms.change(change).catch(() => undefined);
}

/** Whether there is a form that this version of the app can't open. It is set aside, not lost. */
export const isFormSetAside = (): boolean => unsavedForms.trouble() === 'damaged';

/** Picks those of the kept places that this version of the app can open. */
export function restoredPlaces(kept: unknown): Place[] {
  if (!Array.isArray(kept)) return [];
  return kept
    .filter(canOpen)
    .map(({ screen, at, unsaved }) => ({ ...placeAt(screen, at), ...(unsaved && { unsaved }) }));
}

function canOpen(kept: unknown): kept is Form & { unsaved?: true } {
  const { screen, at } = Object(kept);
  return isScreen(screen) && screenOf(screen).fits(at);
}
