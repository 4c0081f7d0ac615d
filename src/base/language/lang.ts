/** The languages of the app. */
export type Lang = 'zh' | 'en';
