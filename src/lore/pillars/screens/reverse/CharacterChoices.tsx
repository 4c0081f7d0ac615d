import { View } from 'react-native';
import {
  type Branch,
  GAN,
  isStemBranch,
  type Stem,
  type StemBranch,
  ZHI,
} from '@/daily/calendar/ganZhi';
import { Choices } from './Choices';

/** The two characters of a pillar as they are being chosen. */
export interface Characters {
  stem: Stem | null;
  branch: Branch | null;
}

/** Null until both are chosen and go together. */
export function pillarOf({ stem, branch }: Characters): StemBranch | null {
  const pillar = `${stem}${branch}`;
  return isStemBranch(pillar) ? pillar : null;
}

interface CharacterChoicesProps {
  label: string;
  chosen: Characters;
  onChoose: (characters: Characters) => void;
  testID: string;
}

/** A stem goes with every second branch, so that the others can't be chosen beside it. */
export function CharacterChoices({ label, chosen, onChoose, testID }: CharacterChoicesProps) {
  const { stem, branch } = chosen;
  return (
    <View style={{ gap: 14 }}>
      <Choices
        label={label}
        options={GAN}
        chosen={stem}
        onChoose={(option) => onChoose({ stem: option, branch })}
        testID={testID}
      />
      <Choices
        label={label}
        options={ZHI}
        chosen={branch}
        fits={(option) => !stem || pillarOf({ stem, branch: option }) !== null}
        onChoose={(option) => onChoose({ stem, branch: option })}
        testID={testID}
      />
    </View>
  );
}
