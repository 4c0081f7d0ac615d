/** Browsers have no home screen that a page could leave anything for. */
export const widgetFolder = null;
