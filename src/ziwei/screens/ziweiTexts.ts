/*
 * Holds the scope type and the words for it in both languages.
 */
import type { LunarDateError } from '@/calendar/lunarMonths';
import type { ZiweiScope } from '../board';
import type { ZiweiSchool } from '../schools';

export type Scope = 'origin' | ZiweiScope;

/**
 * With satisfies, a scope without a text in either language is a type error.
 */
export const TEXTS = {
  zh: {
    scope: '看哪一层',
    scopes: { origin: '本命', decadal: '大限', yearly: '流年', monthly: '流月', daily: '流日' },
  },
  en: {
    scope: 'Layer',
    scopes: { origin: 'Natal', decadal: 'Decade', yearly: 'Year', monthly: 'Month', daily: 'Day' },
  },
} satisfies Record<string, { scope: string; scopes: Record<Scope, string> }>;
