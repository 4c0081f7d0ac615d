import { shortened } from '@/base/language/characters';
import type { BirthTime } from '@/daily/birthdays/birth/birth';
import { birthText } from '@/daily/birthdays/birth/birthText';
import { finish, type InBothScripts } from '@/daily/sharing/text/finish';
import { ownerText } from '@/daily/sharing/text/ownerText';
import type { ZiweiReading } from './readings/readZiwei';

interface ShareOptions {
  name?: string | null;
  /** Only then does the text tell when the person was born. */
  includeBirth?: boolean;
  birth?: BirthTime;
}

const LONGEST_OVERVIEW = 150;

/** What is shared of a board: its summary, its patterns, and what its reading says first. @public */
export function shareZiwei(
  { summary, patterns, overview }: ZiweiReading,
  { name, includeBirth = false, birth }: ShareOptions = {},
): InBothScripts {
  const [opening] = overview;
  const found = patterns.map((pattern) => `${pattern.name}（${pattern.kind}）`).join('、');
  return finish([
    `${ownerText(name)}紫微斗数命盘`,
    includeBirth && birth && `出生：${birthText(birth, 'zh')}`,
    summary,
    `格局：${found || '本盘未成立常见格局'}`,
    opening && `【总论】${shortened(opening.text, LONGEST_OVERVIEW)}`,
  ]);
}
