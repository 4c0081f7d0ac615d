import { ShareRow, type ShareRowProps } from '@/daily/sharing/text/screens/ShareRow';
import type { Reading } from '@/lore/history/record';
import { useRecorded } from '@/lore/history/screens/useRecorded';

interface KeptCastProps extends Pick<ShareRowProps, 'text'> {
  /** The lines and what they were cast from. Any change in them makes another cast. */
  cast: object;
  /** Anything else that changes the reading. */
  asked: readonly string[];
  /** It comes from the history. */
  isOpened: boolean;
  isTold: boolean;
  reading: () => Reading;
}

/** Keeps a cast from the moment at which it is made, and offers to share it once it has been told. */
export function KeptCast({ cast, asked, isOpened, isTold, reading, text }: KeptCastProps) {
  const kept = useRecorded({
    chosen: cast,
    result: [cast, asked],
    askedBy: isOpened ? 'history' : 'user',
    atOnce: true,
    reading,
  });
  if (!isTold) return null;
  return <ShareRow text={text} {...kept} testID="cast-share" />;
}
