/** The kinds of events that the user can tell apart by colour, in the order of the form. */
export const EVENT_CATEGORIES = [
  { id: 'work', zh: '工作', en: 'Work', light: '#2C5D8A', dark: '#7FB0E0' },
  { id: 'life', zh: '生活', en: 'Life', light: '#3F6B34', dark: '#8CC27A' },
  { id: 'family', zh: '家庭', en: 'Family', light: '#9B3B2B', dark: '#E58F78' },
  { id: 'study', zh: '学习', en: 'Study', light: '#6A4A8C', dark: '#B79AD9' },
  { id: 'health', zh: '健康', en: 'Health', light: '#1F6E6A', dark: '#72C7BF' },
  { id: 'travel', zh: '出行', en: 'Travel', light: '#8B5E26', dark: '#D6A867' },
] as const;

type EventCategory = (typeof EVENT_CATEGORIES)[number];
export type CategoryId = EventCategory['id'];

export function categoryOf(id: unknown): EventCategory | null {
  return EVENT_CATEGORIES.find((category) => category.id === id) ?? null;
}

export function categoryColor(id: unknown, dark: boolean): string | null {
  return categoryOf(id)?.[dark ? 'dark' : 'light'] ?? null;
}
