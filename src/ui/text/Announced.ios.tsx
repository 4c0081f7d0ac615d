import { type ReactNode, use, useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import { CoverContext } from '../windows/UnderCover';

/** After a tap, VoiceOver looks for its place on the screen, and breaks off for that what it says. */
const SETTLED_MS = 1000;

/** What is to be said, in the order of the screen. Each text has a note of what was said last in its place. */
const news = new Map<{ current: string }, string>();
let timer: ReturnType<typeof setTimeout>;

/**
 * Says a live text when it appears and when it changes, since an iPhone doesn't. Texts within it are left out: they may
 * be live themselves.
 */
export function Announced({ children }: { children: ReactNode }) {
  const text = [children]
    .flat()
    .filter((part) => typeof part === 'string')
    .join('');
  const said = useRef('');
  const isCovered = use(CoverContext) !== null;
  useEffect(() => {
    // It also begins anew when a screen comes back into sight.
    if (isCovered || text === said.current) return;
    news.set(said, text);
    clearTimeout(timer);
    timer = setTimeout(announce, SETTLED_MS);
    return () => void news.delete(said);
  }, [text, isCovered]);
  return null;
}

/** All in one go, which a swipe ends. */
function announce(): void {
  for (const [said, text] of news) said.current = text;
  const texts = [...news.values()].filter(Boolean);
  news.clear();
  if (texts.length === 0) return;
  AccessibilityInfo.announceForAccessibilityWithOptions(texts.join(', '), { queue: true });
}
