/** Nothing to do: the cover that hides the app when it is left also shows in its picture there. */
export function hideFromRecentApps(_hidden: boolean): void {}
