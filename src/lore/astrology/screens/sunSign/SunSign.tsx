/*
 * Shows the sun sign of a birthday as a section of its reading. The profile names the
 * constellation, constellationInfo supplies the facts about it, and TEXTS words them before
 * SignProfile draws the result. The facts are kept in Chinese, so the English entries take them
 * apart and translate them.
 */
import { monthDay } from '@/base/language/shortDate';
import type { BirthSectionProps } from '@/daily/birthdays/screens/detail/birthSections';
import { SignProfile } from '@/daily/birthdays/screens/detail/SignProfile';
import { nameIn } from '@/daily/calendar/englishNames';
import {
  type ConstellationProfile,
  constellationInfo,
} from '@/lore/astrology/signs/constellationInfo';
import { bodyName, kindName } from '@/lore/astrology/signs/englishKinds';
import { portraitAt } from '@/lore/astrology/signs/portrait';
import { stageToday } from '@/lore/pillars/ages';
import { useTexts } from '@/ui/text/contexts';

const TEXTS = {
  zh: {
    title: ({ name }: ConstellationProfile) => `${name}详解`,
    facts: ({ dates, element, modality, ruler }: ConstellationProfile) =>
      `${dates} · ${element} · ${modality} · 守护星 ${ruler}`,
    signs: (names: readonly string[]) => names.join('、'),
  },
  en: {
    title: ({ en }: ConstellationProfile) => en,
    // The dates are one string with ' ~ ' between first and last day, and each half is formatted
    // by itself. Element and modality lose their last character, because kindName expects the bare
    // name: 火象 is looked up as 火. The former ruler is mentioned only for signs that have one.
    facts: ({ dates, element, modality, rulers }: ConstellationProfile) => {
      const days = dates.split(' ~ ').map((day) => monthDay('en', day));
      const { modern, traditional } = rulers;
      const former = traditional ? `, formerly ${bodyName(traditional)}` : '';
      return `${days.join(' – ')} · ${kindName(element.slice(0, -1))} · ${kindName(modality.slice(0, -1))} · Ruler: ${bodyName(modern)}${former}`;
    },
    // nameIn knows signs without the final 座, so 白羊座 is cut to 白羊 first.
    signs: (names: readonly string[]) =>
      names.map((name) => nameIn('en', name.slice(0, -1))).join(', '),
  },
};

/** Keeps a sign's symbol from being drawn as a coloured picture. */
const AS_TEXT = '\uFE0E';

/** What Western astrology says of a birthday's sun sign. */
export function SunSign({ profile }: BirthSectionProps) {
  const t = useTexts(TEXTS);
  // Without a constellation, or without facts about it, the section draws nothing.
  const sign = profile.constellation && constellationInfo(profile.constellation);
  if (!sign) return null;
  const { symbol, compatible, note } = sign;
  return (
    <SignProfile
      title={`${symbol}${AS_TEXT} ${t.title(sign)}`}
      meta={t.facts(sign)}
      texts={portraitAt(stageToday(profile), sign)}
      compatible={t.signs(compatible.best)}
      challenging={t.signs(compatible.challenging)}
      notes={[note]}
      testID="birth-sign"
    />
  );
}
