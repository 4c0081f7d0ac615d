/** All that draws from the books: browsers fetch it in one file, and the big texts once. */
export { BooksScreen } from './BooksScreen';
export { BookLinks } from './links/BookLinks';
