/** Nothing to do: what covers the app when it is left is also in its picture there. */
export function hideFromRecentApps(_hidden: boolean): void {}
