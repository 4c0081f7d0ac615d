import { NOT_LOADED, NotLoaded } from '@/base/lateModule';
import { toHant } from '@/base/script/script';
import type { Settings } from './settings';
import { app } from './state';

/** The texts of an action in the language of the moment; screens are given theirs. */
export function textsOf<Texts>(texts: { zh: Texts; en: Texts }): Texts {
  return texts[app().settings.lang];
}

/** Why an action has failed: as it says itself, unless it lacked code that could not be loaded. */
export const reasonOf = (failure: unknown, otherwise: string): string =>
  failure instanceof NotLoaded ? textsOf(NOT_LOADED).message : otherwise;

/** English is never converted. */
export const wantsTraditional = ({ lang, script }: Pick<Settings, 'lang' | 'script'>): boolean =>
  lang === 'zh' && script === 'hant';

/**
 * Converts a Chinese text that leaves the app to the characters that the user reads; screens
 * convert their own.
 */
export function inUsersScript(text: string): string {
  return wantsTraditional(app().settings) ? toHant(text) : text;
}
