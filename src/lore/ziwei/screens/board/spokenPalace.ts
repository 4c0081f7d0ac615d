/*
 * Builds one line of speech for a palace: its parts are gathered in reading order, those that
 * don't apply are dropped, and the rest are joined.
 */
import type { Lang } from '@/base/language/lang';
import type { ZiweiLayer, ZiweiPalace, ZiweiScope } from '@/lore/ziwei/board';
import { palaceName, starText, TEXTS } from '../ziweiTexts';

/** A palace for screen readers: its stars, what the layer brings, and its ten years. */
export function spokenPalace(
  palace: ZiweiPalace,
  scope: ZiweiScope | null,
  layer: ZiweiLayer | null,
  lang: Lang,
): string {
  const t = TEXTS[lang];
  const { index, majorStars, minorStars } = palace;
  // Stays null unless both scope and layer are given. An empty mark falls back to the scope's name
  // and a space. Of the layer's transformations, only those that land in this palace are told.
  const brought = scope &&
    layer && [
      (t.marks[scope] || `${t.scopes[scope]} `) + palaceName(layer.palaceNames[index], lang),
      ...layer.mutagens
        .filter(({ palaceIndex }) => palaceIndex === index)
        .map(({ star, mutagen }) => starText({ name: star, mutagen }, lang)),
      ...layer.stars[index].map((name) => starText({ name }, lang)),
    ];
  const told = [
    palaceName(palace.name, lang),
    ...[...majorStars, ...minorStars].map((star) => starText(star, lang)),
    ...(brought ?? []),
    palace.isBodyPalace && t.bodyPalace,
    palace.isOriginalPalace && t.originPalace,
    palace.decadal.range.join('–'),
  ];
  // Drops the false left by a palace that is neither the body's nor the original one.
  return told.filter(Boolean).join(lang === 'en' ? ', ' : '，');
}
