/**
 * Opens the browser's own share sheet and waits until it has closed; the user may close it without
 * sharing. False where there is none for this, or the browser refuses it.
 */
export async function offer(data: ShareData): Promise<boolean> {
  if (!navigator.canShare?.(data)) return false;
  try {
    await navigator.share(data);
    return true;
  } catch (refusal) {
    // Closed by the user, or open already.
    return ['AbortError', 'InvalidStateError'].includes((refusal as Error).name);
  }
}
