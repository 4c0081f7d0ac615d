import type { Lang } from '@/base/language/lang';
import type { ChartInput } from './birth';

export const ASSUMED_TEXTS = {
  zh: {
    gender: '没填性别，先按男命排',
    place: (place: string) => `没填出生城市，先按${place}算`,
  },
  en: {
    gender: 'Gender not set, charted as male',
    place: (place: string) => `Birthplace not set, taken as ${place}`,
  },
};

/** What a chart takes for granted, because the birth doesn't tell it. */
export function assumedTexts(birth: ChartInput, lang: Lang): string[] {
  const gender = birth.genderFromRecord === false && ASSUMED_TEXTS[lang].gender;
  return [gender, assumedPlaceText(birth, lang)].filter((text) => typeof text === 'string');
}

/** Null also without the hour: only that goes by the sun over the place, and by its summer time. */
export function assumedPlaceText(birth: ChartInput, lang: Lang): string | null {
  const { hourKnown, placeName, placeFromRecord } = birth;
  const isAssumed = placeFromRecord === false && hourKnown;
  return isAssumed && placeName ? ASSUMED_TEXTS[lang].place(placeName) : null;
}
