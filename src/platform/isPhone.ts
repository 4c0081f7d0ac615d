/** Tools that run outside the app get the browser's answer, for they visit its screens there. */
export const isPhone: boolean = false;
