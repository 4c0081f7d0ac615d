import { hasHan } from '@/base/script/script';
import { open } from '@/core/navigation';
import { isScreen } from '@/core/screen';
import { normalize } from '../normalize';
import { byScore, type Search } from '../result';
import { TOOLS } from '../tools';

const MOST_TOOLS = 4;
const MOST_WORDS = 4;
const LEAST = 50;

const tools = TOOLS.map((tool) => {
  const words = tool.words.split('、').map((word) => word.trim());
  return { ...tool, words, names: [tool.zh, tool.en, ...words].map(normalize).filter(Boolean) };
});

/** The app's own tools and settings, by what people call them. */
export const searchTools: Search = ({ text, lang }, scoreOf) =>
  tools
    .map((tool) => ({ tool, score: scoreOf(text, tool.names, LEAST) }))
    .filter(({ tool, score }) => score > 0 && isScreen(tool.screen))
    .sort(byScore)
    .slice(0, MOST_TOOLS)
    .map(({ score, tool: { screen, at = {}, words, [lang]: title } }) => ({
      key: ['tool', screen, ...Object.values(at)].join('-'),
      score,
      title,
      subtitle: () =>
        words
          .filter((word) => word.length > 1 && hasHan(word) === (lang === 'zh'))
          .slice(0, MOST_WORDS)
          .join(' · '),
      open: () => open({ key: screen }, at),
    }));
