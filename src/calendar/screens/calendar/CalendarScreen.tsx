import type { ScreenProps } from '@/ui/screen';

// biome-ignore lint/suspicious/noExplicitAny: stands in for the screen until it is written
export function CalendarScreen(_props: ScreenProps & Record<string, any>) {
  return null;
}
