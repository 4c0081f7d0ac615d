import { app } from '@/core/state';
import { reasonOf, textsOf, wantsTraditional } from '@/core/texts';
import { notify } from '@/platform/dialog';
import { shareText } from '@/platform/documents/sharing';
import type { InBothScripts } from '../finish';

/**
 * Builds a text and hands it out in the characters that the user reads. Says so when either fails, and when
 * it went to the clipboard.
 */
export async function shareMessage(
  build: () => InBothScripts | Promise<InBothScripts>,
): Promise<void> {
  const { failed, notBuilt, notOffered, copied, paste } = textsOf(TEXTS);
  let reason = notBuilt;
  try {
    const { hans, trad } = await build();
    reason = notOffered;
    const text = wantsTraditional(app().settings) ? trad : hans;
    if ((await shareText(text)) === 'copied') notify(copied, paste);
  } catch (error) {
    notify(failed, reasonOf(error, reason));
  }
}

const TEXTS = {
  zh: {
    failed: '没有分享出去',
    notBuilt: '要分享的文字没能生成，再试一次。',
    notOffered: '这台设备没有打开分享，稍后再试一次。',
    copied: '已复制',
    paste: '文字在剪贴板里，粘贴到聊天里就能发出去。',
  },
  en: {
    failed: 'Not shared',
    notBuilt: 'The text could not be put together. Please try again.',
    notOffered: 'This device did not open its share sheet. Please try again shortly.',
    copied: 'Copied',
    paste: 'The text is on the clipboard. Paste it into a chat to send it.',
  },
};
