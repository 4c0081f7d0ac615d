/** False in browsers, and so for tools that run outside the app: the screens they visit are a browser's. */
export const isPhone: boolean = false;
