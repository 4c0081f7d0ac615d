/** As on phones, but drawn by DialogHost: browsers are given no alert. */
export { addNotice as notify, addQuestion as ask } from './notices';
