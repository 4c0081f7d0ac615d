/** A fault of the app itself, as against what the device refuses. The log has it already. */
export class OwnFault extends Error {}

/**
 * Does a part of the app's own work that stands among calls to the device. What it throws is logged and comes
 * on as an OwnFault, so that nobody takes it for a full store or a phone that refuses.
 */
export function ownWork<T>(work: () => T): T {
  try {
    return work();
  } catch (fault) {
    logFault(fault);
    throw new OwnFault();
  }
}

/** Logs what went wrong and where, without the message: that may quote what the user has entered. */
export function logFault(fault: unknown): void {
  const { name, message, stack = '' } = fault instanceof Error ? fault : new Error();
  console.error(name, stack.replaceAll(message, ''));
}
