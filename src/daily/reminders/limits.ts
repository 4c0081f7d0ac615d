/** The app never has more notifications waiting than this. */
export const MAX_SCHEDULED = 60;
/** iOS keeps no more than this, and drops the others without an error. */
export const IOS_PENDING_LIMIT = 64;
