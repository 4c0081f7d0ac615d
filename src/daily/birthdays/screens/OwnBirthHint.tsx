import { useState } from 'react';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { ChoiceSheet } from '@/ui/forms/ChoiceSheet';
import { useTexts } from '@/ui/text/contexts';
import { toggleSelf } from '../actions/saving';
import type { Anniversary } from '../anniversary';
import { openOwnBirth } from './form/openForm';

const TEXTS = {
  zh: {
    enter: (reward: string) => `填上你的生日，${reward}`,
    choose: (reward: string) => `选出你自己的生日，${reward}`,
    whose: '哪一个是你的生日？',
    none: '都不是，填我的生日',
  },
  en: {
    enter: (reward: string) => `Enter your birthday ${reward}`,
    choose: (reward: string) => `Choose your own birthday ${reward}`,
    whose: 'Which birthday is yours?',
    none: 'None of these: enter mine',
  },
};

interface OwnBirthHintProps {
  anniversaries: readonly Anniversary[];
  /** What the user gets for it, as the end of the sentence. */
  reward: string;
  testID: string;
}

/** Asks who the user is: one of those whose birthdays are saved, or else by the form for a new one. */
export function OwnBirthHint({ anniversaries, reward, testID }: OwnBirthHintProps) {
  const t = useTexts(TEXTS);
  const [isAsking, setIsAsking] = useState(false);
  const birthdays = anniversaries.filter(({ kind }) => kind === 'birthday');
  const hasBirthdays = birthdays.length > 0;
  return (
    <>
      <EmptyCard
        text={hasBirthdays ? t.choose(reward) : t.enter(reward)}
        onPress={hasBirthdays ? () => setIsAsking(true) : openOwnBirth}
        testID={testID}
      />
      {isAsking && (
        <ChoiceSheet
          title={t.whose}
          choices={[
            ...birthdays.map(({ id, name }) => ({ key: id, text: name })),
            { key: null, text: t.none },
          ]}
          onPick={(id) => (id === null ? openOwnBirth() : toggleSelf(id))}
          onClose={() => setIsAsking(false)}
        />
      )}
    </>
  );
}
