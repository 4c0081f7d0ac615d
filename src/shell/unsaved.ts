import { initialState, type RootState } from '@/app/state';
import { storedRecord } from '@/platform/storedRecord';

type Form = NonNullable<RootState['unsavedForm']>;

/** What each form fills in the root's state: its draft, then what else belongs to it. */
const FORMS: Record<Form, readonly [keyof RootState, ...(keyof RootState)[]]> = {
  eventForm: ['eventDraft', 'occurrenceDate'],
  annForm: ['anniversaryDraft', 'editingAnniversaryId'],
};

/**
 * What is written in a form is stored before it is saved: a page is reloaded, and phones end apps
 * that are out of sight. The next start opens the form again.
 */
type Unsaved = Partial<RootState> & { unsavedForm: Form };

const record = storedRecord<Unsaved | null>(
  'lanshu.unsaved.v1',
  () => null,
  (json) => ({ value: json === null ? null : restored(json as Unsaved), whole: true }),
);

/** Null when all was saved. Never fails. */
export const loadUnsaved = record.load;

/** Changes whenever there is something else to keep. */
export function unsavedValues(state: RootState): readonly unknown[] {
  return Object.values(unsavedOf(state) ?? [null]);
}

export function keepUnsaved(state: RootState): void {
  record.save(unsavedOf(state)).catch(() => undefined);
}

function unsavedOf(state: Partial<RootState>): Unsaved | null {
  const { unsavedForm } = state;
  if (!unsavedForm) return null;
  const fields = FORMS[unsavedForm].map((field) => [field, state[field]]);
  return { unsavedForm, ...Object.fromEntries(fields) };
}

/** Throws for an unknown form, and for a draft that would break its form, as from another version. */
function restored(unsaved: Unsaved): Unsaved | null {
  const [draft] = FORMS[unsaved.unsavedForm];
  if (!isLike(unsaved[draft], initialState()[draft])) throw new Error('another form');
  return unsavedOf(unsaved);
}

/** Whether a draft has every part of an empty one, each of the same kind where both have a value. */
function isLike(draft: unknown, empty: unknown): boolean {
  const parts = draft as Record<string, unknown> | null;
  return Object.entries(empty as object).every(([key, usual]) => {
    const value = parts?.[key];
    return value === null || usual === null || typeof value === typeof usual;
  });
}
