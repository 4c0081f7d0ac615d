/** Which of the app's windows this is; phones have one. */
export async function windowNumber(): Promise<number> {
  return 1;
}
