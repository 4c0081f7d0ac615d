import { storedRecord } from '@/platform/storedRecord';
import { initialState, type RootState } from './state';

/**
 * What is written in a form is stored before it is saved: a page is reloaded, and phones end apps
 * that are out of sight. The next start opens the form again.
 */
type Unsaved = Pick<RootState, (typeof FIELDS)[number]>;

const FIELDS = [
  'unsavedForm',
  'eventDraft',
  'occurrenceDate',
  'anniversaryDraft',
  'editingAnniversaryId',
] as const;

const record = storedRecord<Unsaved | null>(
  'lanshu.unsaved.v1',
  () => null,
  (json) => {
    if (json !== null && !isForm(json as Unsaved)) throw new Error('another form');
    return { value: json as Unsaved | null, whole: true };
  },
);

/** Null when all was saved. Never fails. */
export const loadUnsaved = record.load;

/** Changes whenever there is something else to keep. */
export function unsavedValues(state: RootState): readonly unknown[] {
  return state.unsavedForm ? FIELDS.map((field) => state[field]) : [null];
}

export function keepUnsaved(state: RootState): void {
  const unsaved = Object.fromEntries(FIELDS.map((field) => [field, state[field]])) as Unsaved;
  record.save(state.unsavedForm ? unsaved : null).catch(() => undefined);
}

/** A draft with parts missing or of another kind, as from another version, would break its form. */
function isForm({ unsavedForm, eventDraft, anniversaryDraft }: Unsaved): boolean {
  const empty = initialState();
  return (
    (unsavedForm === 'eventForm' || unsavedForm === 'annForm') &&
    isLike(eventDraft, empty.eventDraft) &&
    isLike(anniversaryDraft, empty.anniversaryDraft)
  );
}

function isLike<Draft extends object>(draft: Draft, empty: Draft): boolean {
  return (Object.keys(empty) as (keyof Draft)[]).every((key) => {
    const [value, usual] = [draft?.[key], empty[key]];
    return value === null || usual === null || typeof value === typeof usual;
  });
}
