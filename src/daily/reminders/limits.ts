/** How many notifications the app has waiting at most. */
export const MAX_SCHEDULED = 60;
/** What the strictest platform keeps; it drops the others without a word. */
export const IOS_PENDING_LIMIT = 64;
