import { open } from '@/core/navigation';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { useTexts } from '@/ui/text/contexts';
import type { Anniversary } from '../anniversary';
import { openOwnBirth } from './form/openForm';
import { birthdays } from './list/tool';

const TEXTS = {
  zh: {
    enter: (reward: string) => `填上你的生日，${reward}`,
    choose: (reward: string) => `点开你自己的生日，再点「这是我」，${reward}`,
  },
  en: {
    enter: (reward: string) => `Enter your birthday ${reward}`,
    choose: (reward: string) => `Open your own birthday and tap “This is me” ${reward}`,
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
  const hasBirthdays = anniversaries.some(({ kind }) => kind === 'birthday');
  return (
    <EmptyCard
      text={hasBirthdays ? t.choose(reward) : t.enter(reward)}
      onPress={hasBirthdays ? () => open(birthdays) : openOwnBirth}
      testID={testID}
    />
  );
}
