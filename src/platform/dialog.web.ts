/** Tells the user something that they close with a button. Returns at once. */
export { addNotice as notify } from './notices';
