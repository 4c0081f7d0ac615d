import { useHost } from './store';
import { TermModal } from './TermModal';

/** Explains the terms of a card where no provider is mounted around it. */
export function OwnDialog() {
  const draws = useHost(0);
  return draws && <TermModal />;
}
