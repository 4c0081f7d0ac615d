/**
 * Whether the build brings home-screen widgets along, which `extra.widgets` in app.json tells. They are made
 * outside this project. Without them the app writes no files for widgets, and doesn't tell how to add one.
 * Browsers have none.
 */
export const hasWidgets: boolean = false;
