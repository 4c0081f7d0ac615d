import { openGlossaryTerm } from '@/ui/glossary/store';
import { allTerms } from '@/ui/glossary/terms';
import { scoreText } from '../match';
import { normalize } from '../normalize';
import { asksMeaning } from '../questions';
import { byScore, MOST, type Search } from '../result';

const indexed = allTerms().map((entry) => ({
  entry,
  names: [entry.term, ...entry.aliases].map(normalize),
}));
/** Several are asked for in one breath: 天干地支. */
const allNames = indexed.flatMap(({ names }) => names).filter((name) => name.length > 1);

const EXPLAINED = 5;

/** The words of the almanac and of the charts; each opens over the search. */
export const searchTerms: Search = ({ text }) => {
  const more = asksMeaning(text) ? EXPLAINED : 0;
  return indexed
    .map(({ entry, names }) => ({ entry, score: scoreText(text, names, allNames) }))
    .filter(({ score }) => score >= 12)
    .map(({ entry, score }) => ({ entry, score: score + more }))
    .sort(byScore)
    .slice(0, MOST)
    .map(({ entry, score }) => ({
      key: `term-${entry.term}`,
      score,
      title: entry.term,
      subtitle: () => entry.short,
      open: () => openGlossaryTerm(entry.term),
    }));
};

searchTerms.names = allNames;
