import { createContext, use } from 'react';
import type { Lang } from '@/base/language/lang';

/** Whether Chinese is drawn in Simplified or in Traditional characters. */
export const ScriptContext = createContext<'hans' | 'hant'>('hans');

export const LangContext = createContext<Lang>('zh');

export const useLang = (): Lang => use(LangContext);

/** A screen's texts, in the language of the app. */
export function useTexts<Texts extends Record<Lang, unknown>>(texts: Texts): Texts[Lang] {
  return texts[useLang()];
}

const CHOICES = {
  zh: (zh: string, _en: string) => zh,
  en: (_zh: string, en: string) => en,
};

/** Chooses between a Chinese and an English text, for the few labels that stand outside a table. */
export function useA11y(): (zh: string, en: string) => string {
  return CHOICES[useLang()];
}
