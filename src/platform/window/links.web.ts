/** The page's own path as a link of the app: "/calendar" gives "lanshu://calendar", "/" none. */
export async function launchLink(): Promise<string | null> {
  const path = window.location.pathname.slice(1);
  return path === '' ? null : `lanshu://${path}`;
}

/** No link reaches a page that is open already. */
export function onLink(_listener: (url: string) => void): () => void {
  return () => {};
}
