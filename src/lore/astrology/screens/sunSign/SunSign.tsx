import type { BirthSectionProps } from '@/daily/birthdays/screens/detail/birthSections';
import { SignProfile } from '@/daily/birthdays/screens/detail/SignProfile';
import { stageToday } from '@/lore/pillars/ages';
import { useTexts } from '@/ui/text/contexts';
import { constellationInfo } from '../../signs/constellationInfo';
import { portraitAt } from '../../signs/portrait';

const TEXTS = {
  zh: { title: (name: string) => `${name}详解`, ruler: '守护星' },
  en: { title: (_name: string, en: string) => en, ruler: 'Ruler' },
};

/** Keeps a sign's symbol from being drawn as a coloured picture. */
const AS_TEXT = '\uFE0E';

/** What Western astrology says of a birthday's sun sign. */
export function SunSign({ profile }: BirthSectionProps) {
  const t = useTexts(TEXTS);
  const sign = profile.constellation && constellationInfo(profile.constellation);
  if (!sign) return null;
  const { symbol, name, en, dates, element, modality, ruler, compatible, note } = sign;
  return (
    <SignProfile
      title={`${symbol}${AS_TEXT} ${t.title(name, en)}`}
      meta={`${dates} · ${element} · ${modality} · ${t.ruler} ${ruler}`}
      texts={portraitAt(stageToday(profile), sign)}
      compatible={compatible.best.join('、')}
      challenging={compatible.challenging.join('、')}
      notes={[note]}
      testID="birth-sign"
    />
  );
}
