/**
 * Tools that run outside the app get the browser's answer, because they visit its screens in one.
 */
export const isPhone: boolean = false;
