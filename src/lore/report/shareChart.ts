import type { DateText } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import { finish, type InBothScripts } from '@/daily/sharing/text/finish';
import { ownerText } from '@/daily/sharing/text/ownerText';
import type { NatalPillars } from '../pillars/natal';
import { readChart, type SectionKey } from '../pillars/readings/readChart';
import { termNote } from '../pillars/termNote';

const LONGEST_PARAGRAPH = 110;

/** The sections whose first paragraph is shared. */
// biome-ignore format: one row
const SHARED: readonly SectionKey[] = [
  'personality', 'learning', 'career', 'advice', 'missingHour',
];

/** What is shared of a chart: its summary, and what it says first of a person, their work or learning, and what is good for them. */
export function shareChart(
  chart: NatalPillars,
  name: string | null,
  today: DateText,
): InBothScripts {
  const { summary, sections } = readChart(chart, today);
  const openings = SHARED.map((key) => {
    const section = sections.find((each) => each.key === key);
    const opening = section?.paragraphs[0];
    return opening && `【${section.title}】${shortened(opening.text, LONGEST_PARAGRAPH)}`;
  });
  return finish([`${ownerText(name)}八字命盘解读`, summary, termNote(chart, 'zh'), ...openings]);
}
