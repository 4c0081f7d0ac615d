import type { Lang } from '@/base/language/lang';
import { open } from '@/core/navigation';
import { isScreen } from '@/core/screen';
import { FEATURES } from '../features';
import { normalize, scoreText } from '../match';
import { byScore, type Search } from '../result';

const MOST_FEATURES = 4;
const MOST_WORDS = 4;
/** Nothing else was typed but what people say around it. */
const ALL = 89;

const indexed = FEATURES.map((feature) => ({
  feature,
  names: [feature.zh, feature.en, ...feature.keywords].map(normalize),
  alone: feature.alone.map(normalize),
  added: feature.added.map(normalize),
}));

/** The app's own tools and settings, by what people call them. */
export const searchFeatures: Search = ({ text, lang }) =>
  indexed
    .map(({ feature, names, alone, added }) => ({
      feature,
      score: scoreText(text, alone, added) >= ALL ? ALL : scoreText(text, names, added),
    }))
    .filter(({ feature, score }) => score >= 30 && isScreen(feature.screen))
    .sort(byScore)
    .slice(0, MOST_FEATURES)
    .map(({ score, feature: { screen, at, keywords, [lang]: title } }) => ({
      key: ['tool', screen, ...Object.values(at)].join('-'),
      score,
      title,
      subtitle: () =>
        keywords
          .filter((word) => /[\u4e00-\u9fff]/.test(word) === (lang === 'zh'))
          .slice(0, MOST_WORDS)
          .join(' · ') || titleOf(screen, lang),
      open: () => open({ key: screen }, at),
    }));

/** What the tool is called that a thing is in. */
const titleOf = (screen: string, lang: Lang): string =>
  FEATURES.findLast((feature) => feature.screen === screen)?.[lang] ?? '';
