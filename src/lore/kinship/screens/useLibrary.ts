import { lateModule, nextPicture } from '@/base/lateModule';
import { useModule } from '@/ui/timing/useModule';

/**
 * On a phone the library takes seconds to unfold, in one piece. Until then nothing moves, so the word
 * that it goes on has to be seen before.
 */
const LIBRARY = lateModule(async () => {
  await nextPicture();
  return import('../library');
});

/** Null until it is there. */
export const useLibrary = () => useModule(LIBRARY);
