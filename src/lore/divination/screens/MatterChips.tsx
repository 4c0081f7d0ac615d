import { ChipChoice } from '@/ui/forms/ChipChoice';
import { useLang } from '@/ui/text/contexts';
import { MATTER_KEYS, MATTERS, type Matter } from '../matters';

interface MatterChipsProps {
  matter: Matter;
  onChange: (matter: Matter) => void;
}

/** What the question is about. */
export function MatterChips({ matter, onChange }: MatterChipsProps) {
  const lang = useLang();
  return (
    <ChipChoice
      label={lang === 'en' ? 'Asking about' : '所问之事'}
      value={matter}
      options={MATTER_KEYS.map((key) => [key, MATTERS[key][lang]])}
      onChange={onChange}
      // Reaches a little into the margin, which spares a phone the third row.
      style={{ marginRight: -6 }}
      testID="matter"
    />
  );
}
