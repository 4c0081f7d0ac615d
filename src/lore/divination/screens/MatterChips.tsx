import { ChipChoice } from '@/ui/forms/ChipChoice';
import type { ScreenProps } from '@/ui/theme/screen';
import { MATTER_KEYS, MATTERS, type Matter } from '../matters';

interface MatterChipsProps {
  lang: ScreenProps['lang'];
  matter: Matter;
  onChange: (matter: Matter) => void;
}

/** What the question is about. */
export function MatterChips({ lang, matter, onChange }: MatterChipsProps) {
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
