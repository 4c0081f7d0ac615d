import { open } from '@/core/navigation';
import { isScreen } from '@/core/screen';
import { FEATURES } from '../features';
import { normalize, scoreText } from '../match';
import type { Search } from '../result';

const MOST_FEATURES = 4;
const MOST_WORDS = 4;

const indexed = FEATURES.map((feature) => ({
  feature,
  names: [feature.zh, feature.en, ...feature.keywords].map(normalize),
}));

/** The app's own screens, by what people call them. */
export const searchFeatures: Search = ({ text, lang }) =>
  indexed
    .map(({ feature, names }) => ({ feature, score: scoreText(text, names) }))
    .filter(({ feature, score }) => score >= 50 && isScreen(feature.screen))
    .sort((a, b) => b.score - a.score)
    .slice(0, MOST_FEATURES)
    .map(({ feature: { screen, keywords, [lang]: title } }) => ({
      key: `tool-${screen}`,
      title,
      subtitle: () =>
        keywords
          .filter((word) => /[\u4e00-\u9fff]/.test(word) === (lang === 'zh'))
          .slice(0, MOST_WORDS)
          .join(' · '),
      open: () => open({ key: screen }),
    }));
