/** Tells the user something that they close with a button. Returns at once. */
/** Asks whether to go on with something that can't be undone. Closing the question says no. */
export { addNotice as notify, addQuestion as ask } from './notices';
