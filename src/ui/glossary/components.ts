/**
 * Everything that draws with the glossary's texts. Only index.tsx imports this file, and it does so
 * late: a module that two screens import themselves is loaded when the app starts.
 */
export { GlossaryList } from './GlossaryList';
export { HowToRead } from './HowToRead';
export { Term, TermText } from './Term';
export { TermModal } from './TermModal';
