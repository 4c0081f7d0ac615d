/** Keeps hidden content so that it comes back at once. Phones lay it out quickly, so here it is kept as ever. */
export { Kept as LaidOut } from './Kept';
