import type { Lang } from '@/base/language/lang';
import { open } from '@/core/navigation';
import { isScreen } from '@/core/screen';
import { BESIDE_ANYTHING, FEATURES, type Feature } from '../features';
import { isSaid, scoreText } from '../match';
import { normalize } from '../normalize';
import { piecesOf } from '../pieces';
import { contentOf, withoutQuestion } from '../questions';
import { byScore, type Search } from '../result';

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

const indexed = FEATURES.map((feature) => ({
  feature,
  names: [feature.zh, feature.en, ...feature.keywords].map(normalize),
  alone: feature.alone.map(normalize),
  // One relative beside another is somebody else.
  added: [...feature.added.map(normalize), ...(BESIDE_ANYTHING.includes(feature.zh) ? [] : beside)],
  ofAnything: feature.ofAnything.map(normalize),
  pieces: new Set([
    ...piecesOf(
      normalize([feature.zh, feature.en, ...feature.keywords, ...feature.alone].join('、')),
    ),
    ...feature.alone.map(normalize),
  ]),
}));

/** The app's own tools and settings, by what people call them. */
export const searchFeatures: Search = ({ text, lang }) => {
  const named = indexed
    .map(({ feature, names, alone, added, ofAnything }) => {
      const byItself = scoreText(text, alone, added);
      const score = byItself >= ALL ? ALL : scoreText(text, names, added);
      const anyhow = ofAnything.some((word) => isSaid(word, text)) ? ANYHOW : 0;
      return { feature, score: Math.max(score, byItself * PERHAPS, anyhow) };
    })
    .filter(({ feature, score }) => score >= LEAST && isScreen(feature.screen))
    .sort(byScore);
  const found = named.length > 0 ? named.slice(0, MOST_FEATURES) : alike(text);
  return found.map(({ score, feature: { screen, at, keywords, [lang]: title } }) => ({
    key: ['tool', screen, ...Object.values(at)].join('-'),
    score,
    title,
    subtitle: () =>
      keywords
        .filter((word) => word !== title && /[\u4e00-\u9fff]/.test(word) === (lang === 'zh'))
        .slice(0, MOST_WORDS)
        .join(' · ') || titleOf(screen, lang),
    open: () => open({ key: screen }, at),
  }));
};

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
