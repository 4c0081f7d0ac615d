/**
 * All that draws with the glossary's texts. Only index.tsx imports it, and late: what two screens
 * import by themselves would be loaded with the app's start.
 */
export { GlossaryList } from './GlossaryList';
export { HowToRead } from './HowToRead';
export { Term, TermText } from './Term';
export { TermModal } from './TermModal';
