import type { ReactNode } from 'react';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { Chip } from '@/ui/controls/Chip';
import { ChipStrip } from '@/ui/controls/ChipStrip';
import { useTexts } from '@/ui/text/contexts';

const TEXTS = { zh: '生辰', en: 'Birth data' };

interface PeopleProps {
  people: readonly Anniversary[];
  /** Two people may have one name. */
  selectedId: string | undefined;
  onPick: (id: string) => void;
  /** Further chips, after the people. */
  children?: ReactNode;
}

/** The people whose births can be looked at, in a row that scrolls sideways. */
export function People({ people, selectedId, onPick, children }: PeopleProps) {
  const t = useTexts(TEXTS);
  return (
    <ChipStrip label={t}>
      {people.map(({ id, name }) => (
        <Chip
          key={id}
          title={name}
          selected={id === selectedId}
          onPress={() => onPick(id)}
          testID={`person-${id}`}
        />
      ))}
      {children}
    </ChipStrip>
  );
}
