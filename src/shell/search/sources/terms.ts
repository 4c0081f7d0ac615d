import { openGlossaryTerm } from '@/ui/glossary/store';
import { allTerms } from '@/ui/glossary/terms';
import { byScore, MOST, type Search } from '../result';
import { scoreText } from '../words/match';
import { normalize } from '../words/normalize';
import { asksMeaning, withoutQuestion } from '../words/questions';

const indexed = allTerms().map((entry) => ({
  entry,
  names: [entry.term, ...entry.aliases].map(normalize),
}));
/** Several are asked for in one breath: 天干地支. */
const allNames = indexed.flatMap(({ names }) => names).filter((name) => name.length > 1);

const EXPLAINED = 5;
/** The almanac writes a single character for some of its terms. */
const ALMANAC = ['冲煞', '宜忌'];
const SIGN = 90;
/** 黄历上那个冲 */
const WHERE_IT_STANDS =
  /^老?(?:黄历|[日月]历)(?:[上里]面?)?(?:[写说]的)?的?(?:[那这]个)?(?!是?什么)/;

/** The words of the almanac and of the charts; each opens over the search. */
export const searchTerms: Search = ({ text: typed }) => {
  const isExplained = asksMeaning(typed);
  const text = isExplained ? typed.replace(WHERE_IT_STANDS, '') : typed;
  const more = isExplained ? EXPLAINED : 0;
  const sign = isExplained ? withoutQuestion(text) : '';
  return indexed
    .map(({ entry, names }) => {
      const isIt = sign.length === 1 && ALMANAC.includes(entry.term) && entry.term.includes(sign);
      // 死 is a term, too, but not in 累死了.
      const meant = names.filter((name) => isExplained || name.length > 1 || name === text);
      return { entry, score: isIt ? SIGN : scoreText(text, meant, allNames) };
    })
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
