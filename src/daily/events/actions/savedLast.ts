import { sharedState } from '@/base/sharedState';
import type { Event } from '../event';

/**
 * The id of the event that was saved last from the list of events, which tells of it until the user writes
 * another sentence or leaves the page.
 */
export const useSavedLast = sharedState<Event['id'] | null>(() => null);

export const setSavedLast = (id: Event['id'] | null): void => useSavedLast.setState(id, true);
