/** As on phones, but drawn by DialogHost: browsers are given no alert. */
export { ask, notify, refuseQuestions } from './notices';
