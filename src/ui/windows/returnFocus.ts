/** Phones tell by themselves what has opened. */
export function useOpeningFocus(_isDrawn: boolean): void {}

/** Phones have no focus to give back, or to hand on. */
export function useReturnFocus(_isOpened: boolean): void {}
export function takeOverFocus(_view: unknown): void {}

export function ReturnFocus(_: { open: boolean }) {
  return null;
}

/** A phone's window shuts out by itself what lies behind it. */
export function useStillPage(_open: boolean): void {}
