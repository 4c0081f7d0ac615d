/** Android and browsers read out by themselves what is live. */
export function useAnnounced(_text: string | null): void {}
