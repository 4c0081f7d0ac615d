import { lateModule, nextPicture } from '@/base/lateModule';

/** The Book of Changes is big, and nobody reads it before a cast: it comes once the page stands. */
export const lateBook = lateModule(async () => {
  await nextPicture();
  return import('./hexagramText');
});
