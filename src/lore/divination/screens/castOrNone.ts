/** None for a day that doesn't exist, which a restored record may name. */
export function castOrNone<Cast>(cast: () => Cast): Cast | null {
  try {
    return cast();
  } catch {
    return null;
  }
}
