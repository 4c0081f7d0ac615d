/*
 * Shows the section about the animal of somebody's birth year. The animal named in the profile is
 * looked up, and its facts, portrait texts, relations and notes are handed to SignProfile for
 * layout. Labels come in Chinese and English, while the data itself is keyed by Chinese
 * characters.
 */
import type { BirthSectionProps } from '@/daily/birthdays/screens/detail/birthSections';
import { SignProfile } from '@/daily/birthdays/screens/detail/SignProfile';
import { nameIn } from '@/daily/calendar/englishNames';
import { portraitAt } from '@/lore/astrology/signs/portrait';
import { type AnimalProfile, animalInfo } from '@/lore/pairing/animals/animalInfo';
import { stageToday } from '@/lore/pillars/ages';
import { useLang, useTexts } from '@/ui/text/contexts';

const TEXTS = {
  zh: {
    title: (animal: string) => `属${animal}详解`,
    facts: ({ branch, yinYang, wuxing }: AnimalProfile) => `${branch} · ${yinYang}${wuxing}`,
    sanHe: '三合',
    liuHe: '六合',
    chong: '相冲',
    hai: '相害',
    listed: '、',
  },
  en: {
    title: (animal: string) => `Year of the ${nameIn('en', animal)}`,
    // The data holds the character 阳 or 阴, so English needs a comparison here rather than a lookup
    // by name.
    facts: ({ branch, yinYang, wuxing }: AnimalProfile) =>
      `Branch ${branch} · ${yinYang === '阳' ? 'yang' : 'yin'} ${nameIn('en', wuxing)}`,
    sanHe: 'Triad',
    liuHe: 'Pair',
    chong: 'Clash',
    hai: 'Harm',
    listed: ', ',
  },
};

/** What folk tradition says of the animal in whose year somebody was born. */
export function OwnAnimal({ profile }: BirthSectionProps) {
  // Both hooks run before the early return below, because React needs the same hooks in the same
  // order on each render.
  const lang = useLang();
  const t = useTexts(TEXTS);
  // A profile without an animal skips the lookup, and an unknown name gives null; either way the
  // section is not shown.
  const animal = profile.animal && animalInfo(profile.animal);
  if (!animal) return null;
  const { compatible, yearsNote, note } = animal;
  const { sanHe, liuHe, chong, hai } = compatible;
  // Translates one sign into the current language. The triad has two animals and is mapped over,
  // while the other relations name a single one.
  const nameOf = (sign: string) => nameIn(lang, sign);
  return (
    <SignProfile
      title={t.title(animal.animal)}
      meta={t.facts(animal)}
      texts={portraitAt(stageToday(profile), animal)}
      compatible={`${t.sanHe} ${sanHe.map(nameOf).join(t.listed)} · ${t.liuHe} ${nameOf(liuHe)}`}
      challenging={`${t.chong} ${nameOf(chong)} · ${t.hai} ${nameOf(hai)}`}
      notes={[yearsNote, note]}
      testID="birth-animal"
    />
  );
}
