/** As on phones, but drawn by DialogHost: browsers are given no alert. */
export { ask, notify, refuseQuestions } from './notices';

/** Nothing to do: what the page draws is in its characters. */
export function setAlertScript(_script: 'hans' | 'hant'): void {}
