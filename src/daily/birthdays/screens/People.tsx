import type { ReactNode } from 'react';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { Chip } from '@/ui/Chip';
import { ChipStrip } from '@/ui/ChipStrip';
import type { ScreenProps } from '@/ui/theme/screen';

const TEXTS = { zh: '生辰', en: 'Birth data' };

interface PeopleProps {
  lang: ScreenProps['lang'];
  people: readonly Anniversary[];
  /** Two people may have one name. */
  selectedId: string | undefined;
  onPick: (id: string) => void;
  /** Further chips, after the people. */
  children?: ReactNode;
}

/** The people whose births can be looked at, in a row that scrolls sideways. */
export function People({ lang, people, selectedId, onPick, children }: PeopleProps) {
  return (
    <ChipStrip label={TEXTS[lang]}>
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
