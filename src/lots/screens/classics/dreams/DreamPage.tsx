import type { ScreenProps } from '@/ui/theme/screen';

interface DreamPageProps extends ScreenProps {
  /** The book's Traditional text is shown, not its Simplified copy. */
  original: boolean;
  /** What was dreamt, if the page is opened at a search. */
  at: string | undefined;
}

export function DreamPage(_props: DreamPageProps) {
  return null;
}
