import type { Lang } from '@/base/language/lang';
import { open } from '@/core/navigation';
import { isScreen, screenOf } from '@/core/screen';
import type { Feature } from '../features/feature';
import { BESIDE_ANYTHING, FEATURES } from '../features/features';
import { byScore, type Search, type SearchQuery } from '../result';
import { isSaid, scoreText } from '../words/match';
import { normalize } from '../words/normalize';
import { piecesOf } from '../words/pieces';
import { asksMeaning, contentOf, withoutQuestion } from '../words/questions';

/** By a name of its own, and in a sentence that asks for it. */
const NAMED = 100;
const ASKED = 101;
const MOST_FEATURES = 4;
const MOST_WORDS = 4;
/** Nothing else was typed but what people say around it. */
const ALL = 88;
/** What else was typed may mean something else, so that anything better comes first. */
const PERHAPS = 0.4;
const ANYHOW = 35;
const LEAST = 10;
const ALIKE = 30;
const MOST_ALIKE = 2;

const beside = BESIDE_ANYTHING.map(normalize);

const indexed = FEATURES.map((feature) => {
  const names = [feature.zh, feature.en, ...feature.keywords].map(normalize);
  const alone = feature.alone.map(normalize);
  return {
    feature,
    called: [feature.zh, feature.en, ...feature.called].map(normalize),
    names,
    alone,
    // One relative beside another is somebody else.
    added: [
      ...feature.added.map(normalize),
      ...(BESIDE_ANYTHING.includes(feature.zh) ? [] : beside),
    ],
    ofAnything: feature.ofAnything.map(normalize),
    pieces: new Set([...piecesOf([...names, ...alone].join('、')), ...alone]),
  };
});

/** The app's own tools and settings, by what people call them. */
export const searchFeatures: Search = (query) => {
  const { text, lang } = query;
  // Anything may happen in a dream.
  const isDream = /梦[见到]|\bdream/.test(text);
  const named = indexed
    .map(({ feature, called, names, alone, added, ofAnything }) => {
      if (called.includes(text)) return { feature, score: NAMED };
      const byItself = scoreText(text, alone, added);
      const score = byItself >= ALL ? ALL : scoreText(text, names, added);
      const asked = !isDream && feature.asked?.test(text) ? ASKED : 0;
      const anyhow = ofAnything.some((word) => isSaid(word, text)) ? ANYHOW : 0;
      return { feature, score: Math.max(score, asked, byItself * PERHAPS, anyhow) };
    })
    .filter(({ feature, score }) => score >= LEAST && isScreen(feature.screen))
    .sort(byScore);
  const found = named.length > 0 ? named.slice(0, MOST_FEATURES) : alike(text);
  return found.map(({ score, feature }) => {
    const { key, screen, at, answer, [lang]: title } = feature;
    return {
      key,
      score,
      title,
      subtitle: () =>
        answer?.(query)?.line ??
        (whatItIs(feature, query) || wordsFor(feature, query) || titleOf(screen, lang)),
      open: () => open({ key: screen }, { ...at, ...answer?.(query)?.at }),
    };
  });
};

/** What is asked for most comes first: 备分 is 备份 rather than 辈分. */
searchFeatures.names = [
  ...indexed.flatMap(({ called, ofAnything }) => [...called, ...ofAnything]),
  ...indexed.flatMap(({ names, alone, added }) => [...names, ...alone, ...added]),
];

/** What a tool does, for those who ask what it is, and for all who don't know its Chinese names. */
function whatItIs({ screen, zh, en, keywords }: Feature, { text, lang }: SearchQuery) {
  const asked = asksMeaning(text) && withoutQuestion(text);
  const isIt = asked && [zh, en, ...keywords].some((name) => normalize(name) === asked);
  return (isIt || lang === 'en') && screenOf(screen).tile?.text[lang];
}

/** Some of its words, first those that fit what was typed. */
function wordsFor({ zh, en, keywords }: Feature, { text, lang }: SearchQuery): string {
  const words = keywords
    .filter((word) => word !== { zh, en }[lang] && /[\u4e00-\u9fff]/.test(word) === (lang === 'zh'))
    .map((word) => ({ word, score: scoreText(text, [normalize(word)]) }));
  return words
    .sort(byScore)
    .slice(0, MOST_WORDS)
    .map(({ word }) => word)
    .join(' · ');
}

/** Where nothing is named, those whose words are most like what was typed. */
function alike(text: string): { feature: Feature; score: number }[] {
  const typed = [...piecesOf(contentOf(text)), ...withoutQuestion(text)];
  return indexed
    .map(({ feature, pieces }) => {
      const shared = typed.filter((piece) => pieces.has(piece));
      return { feature, score: (ALIKE * shared.length) / typed.length };
    })
    .filter(({ feature, score }) => score > 0 && isScreen(feature.screen))
    .sort(byScore)
    .slice(0, MOST_ALIKE);
}

/** What the tool is called that a thing is in. */
const titleOf = (screen: string, lang: Lang): string =>
  FEATURES.findLast((feature) => feature.screen === screen)?.[lang] ?? '';
