import { createContext, useContext } from 'react';

/** Whether Chinese is drawn in Simplified or in Traditional characters. */
export const ScriptContext = createContext<'hans' | 'hant'>('hans');

export const LangContext = createContext<'zh' | 'en'>('zh');

const CHOICES = {
  zh: (zh: string, _en: string) => zh,
  en: (_zh: string, en: string) => en,
};

/** Chooses between a Chinese and an English text, for the few labels that stand outside a table. */
export function useA11y(): (zh: string, en: string) => string {
  return CHOICES[useContext(LangContext)];
}
