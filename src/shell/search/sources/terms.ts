import { allTerms, openGlossaryTerm } from '@/ui/glossary/terms';
import { normalize } from '../normalize';
import { byScore, MOST, type Search } from '../result';

const TERMS = allTerms().map((entry) => ({
  ...entry,
  names: [entry.term, ...entry.aliases].map(normalize),
}));

/** The words of the almanac and of the charts; each opens over the search. */
export const searchTerms: Search = ({ rest }, scoreOf) =>
  TERMS.map(({ term, short, names }) => ({
    key: `term-${term}`,
    score: scoreOf(rest, names),
    title: term,
    subtitle: () => short,
    open: () => openGlossaryTerm(term),
  }))
    .filter(({ score }) => score > 0)
    .sort(byScore)
    .slice(0, MOST);
