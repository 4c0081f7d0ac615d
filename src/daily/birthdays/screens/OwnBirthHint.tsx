import { useState } from 'react';
import { lateModule } from '@/base/lateModule';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { useTexts } from '@/ui/text/contexts';
import { useOpened } from '@/ui/timing/useModule';
import { toggleSelf } from '../actions/saving';
import type { Anniversary } from '../anniversary';
import { openOwnBirth } from './form/openForm';

/** Home stands at the start, and few are asked there. */
const SHEET = lateModule(() => import('@/ui/forms/ChoiceSheet'));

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
  const sheet = useOpened(SHEET, isAsking, () => setIsAsking(false));
  const birthdays = anniversaries.filter(({ kind }) => kind === 'birthday');
  const hasBirthdays = birthdays.length > 0;
  return (
    <>
      <EmptyCard
        text={hasBirthdays ? t.choose(reward) : t.enter(reward)}
        onPress={hasBirthdays ? () => setIsAsking(true) : openOwnBirth}
        testID={testID}
      />
      {sheet && (
        <sheet.ChoiceSheet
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
