/** Everything that uses the books, in one module: browsers then fetch the big texts only once. */
export { BooksScreen } from './BooksScreen';
export { BookLinks } from './links/BookLinks';
