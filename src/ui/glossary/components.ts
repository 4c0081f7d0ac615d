/** Everything that draws with the glossary's texts. Only index.tsx imports it, late: the texts are big. */
export { GlossaryList } from './GlossaryList';
export { HowToRead } from './HowToRead';
export { Term, TermText } from './Term';
export { TermModal } from './TermModal';
