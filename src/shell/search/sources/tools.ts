/*
 * Finds tools and settings by their titles and by-names. withNames prepares the list once, leaving
 * out whatever has no title, and searchTools scores it, sorts it and cuts it to the best few
 * before making rows.
 */
import { onceForEach } from '@/base/once';
import { hasHan } from '@/base/script/script';
import { open } from '@/core/navigation';
import { isScreen, screenOf } from '@/core/screen';
import { normalize } from '../normalize';
import { byScore, type Search } from '../result';
import { TOOLS } from '../tools';

const MOST_TOOLS = 4;
const MOST_WORDS = 4;
const LEAST = 50;

/** Gives the tools their names. Most are on the tiles, which are all declared once somebody searches. */
const withNames = onceForEach((tools: typeof TOOLS) =>
  tools.flatMap((tool) => {
    // A title of the tool's own goes before that of its screen's tile.
    const title = isScreen(tool.screen) && (tool.title ?? screenOf(tool.screen).tile?.title);
    if (!title) return [];
    const words = tool.words.split('、').map((word) => word.trim());
    // Empty names are dropped, so that nothing is matched against them.
    const names = [title.zh, title.en, ...words].map(normalize).filter(Boolean);
    return { ...tool, title, words, names };
  }),
);

/** The app's own tools and settings, by what people call them. */
export const searchTools: Search = ({ rest, lang }, scoreOf) =>
  withNames(TOOLS)
    .map((tool) => ({ tool, score: scoreOf(rest, tool.names, LEAST) }))
    .filter(({ score }) => score > 0)
    .sort(byScore)
    .slice(0, MOST_TOOLS)
    .map(({ score, tool: { screen, at = {}, title, words } }) => ({
      key: ['tool', screen, ...Object.values(at)].join('-'),
      score,
      title: title[lang],
      // Shows words in the reader's script only. Single characters are left out here but still
      // count as names in the search.
      subtitle: () =>
        words
          .filter((word) => word.length > 1 && hasHan(word) === (lang === 'zh'))
          .slice(0, MOST_WORDS)
          .join(' · '),
      open: () => open({ key: screen }, at),
    }));
