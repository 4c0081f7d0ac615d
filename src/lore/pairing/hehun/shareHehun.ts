import { finish, type InBothScripts } from '@/daily/sharing/text/finish';
import type { HehunResult } from './hehun';

/** Names nobody, because the user can say whose it is when sharing it. */
export function shareHehun({ score, summary, items }: HehunResult): InBothScripts {
  return finish([
    '八字合婚',
    `综合：${score} 分`,
    summary,
    ...items.map(({ aspect, verdict, text }) => `· ${aspect}：${verdict} —— ${text}`),
  ]);
}
