import { BirthProfile } from '@/daily/birthdays/screens/detail/BirthProfile';
import type { BirthSectionProps } from '@/daily/birthdays/screens/detail/birthSections';
import { useTexts } from '@/ui/text/contexts';
import { animalInfo } from '../../animals/animalInfo';

const TEXTS = {
  zh: {
    title: (animal: string) => `属${animal}详解`,
    sanHe: '三合',
    liuHe: '六合',
    chong: '相冲',
    hai: '相害',
  },
  en: {
    title: (animal: string) => `Year of the ${animal}`,
    sanHe: 'Triad',
    liuHe: 'Pair',
    chong: 'Clash',
    hai: 'Harm',
  },
};

/** What folk tradition says of the animal in whose year somebody was born. */
export function OwnAnimal({ profile }: BirthSectionProps) {
  const t = useTexts(TEXTS);
  const animal = profile.animal && animalInfo(profile.animal);
  if (!animal) return null;
  const { branch, yinYang, wuxing, compatible, yearsNote, note } = animal;
  const { sanHe, liuHe, chong, hai } = compatible;
  return (
    <BirthProfile
      title={t.title(animal.animal)}
      meta={`${branch} · ${yinYang}${wuxing}`}
      texts={animal}
      compatible={`${t.sanHe} ${sanHe.join('、')} · ${t.liuHe} ${liuHe}`}
      challenging={`${t.chong} ${chong} · ${t.hai} ${hai}`}
      notes={[yearsNote, note]}
      testID="birth-animal"
    />
  );
}
