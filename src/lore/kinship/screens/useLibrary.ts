import { lateModule, nextPicture } from '@/base/lateModule';
import { useModule } from '@/ui/timing/useModule';

/**
 * A phone takes seconds to load the library, and nothing moves in the meantime. The notice about it has to
 * be on the screen before that.
 */
const LIBRARY = lateModule(async () => {
  await nextPicture();
  return import('../library');
});

export const useLibrary = () => useModule(LIBRARY);
