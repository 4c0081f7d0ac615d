import type { TestProject } from 'vitest/node';
import { openSite } from '../scripts/browser/site';

declare module 'vitest' {
  interface ProvidedContext {
    site: string;
  }
}

/** Builds the web app once and serves it to all journeys. */
export default async function serve(project: TestProject) {
  const site = await openSite();
  project.provide('site', site.url);
  return site.close;
}
