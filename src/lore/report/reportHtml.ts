/*
 * Builds the printed report of a chart as a single HTML document. `reportHtml` collects the
 * sections as strings, in the order in which they are printed, and hands them to `printedDocument`
 * together with the style and the choice of characters. The helpers write the head and the summary
 * here; the other sections come from neighbouring modules. An unknown birth hour shortens the head
 * and changes the summary.
 */
import type { DateText } from '@/base/dates';
import { assumedTexts } from '@/daily/birthdays/birth/assumed';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { birthDateText } from '@/daily/birthdays/birth/birthText';
import { goesBySun } from '@/daily/birthdays/birth/trueSolarTime';
import { clockShiftText } from '@/daily/calendar/hours/clockShiftTexts';
import { printedDocument } from '@/daily/sharing/exports/printedDocument';
import { elementProfile } from '../pillars/elementProfile';
import type { NatalPillars } from '../pillars/natal';
import { boardSection } from './boardSection';
import { detailsSection, pillarsSection, strengthSection } from './chartSections';
import { joined, textOf } from './markup';
import { reportStyle } from './reportStyle';
import { luckSection, yearSection } from './timeSections';

/** Who was born, and where. */
export interface Born {
  /** Null for a birth that isn't saved. */
  name: string | null;
  placeName: string | null;
  /** Whether that is the birthplace, and not the user's own city in its stead. */
  placeFromRecord: boolean;
}

interface Report {
  chart: NatalPillars;
  born: Born;
  today: DateText;
  /** In Traditional characters. */
  traditional: boolean;
}

/**
 * Serves twice: as the title of the document and as the heading on the page.
 */
const TITLE = '岚书命理报告';
const DISCLAIMER =
  '本报告按传统命理推法整理，全部计算在本机完成。命理解读因流派而异，其中的判断仅供参考，请勿据此做出医疗、法律、投资等重大决定。';

/** A chart for the printer. */
export function reportHtml({ chart, born, today, traditional }: Report): string {
  // Only the board and the year depend on `today`. `yearSection` may give an empty string, which
  // leaves no more than a blank line in the body.
  const parts = [
    headOf(chart, born),
    gistOf(chart),
    pillarsSection(chart),
    strengthSection(chart),
    detailsSection(chart),
    luckSection(chart),
    boardSection(chart, today),
    yearSection(chart, today),
    textOf('footer', DISCLAIMER),
  ];
  return printedDocument({ title: TITLE, style: reportStyle, body: parts.join('\n'), traditional });
}

function headOf(
  { input, moment }: NatalPillars,
  { name, placeName, placeFromRecord }: Born,
): string {
  const { hourKnown } = input;
  const bySun = goesBySun(input);
  const birth = [name, birthOf(input), input.gender === 'female' ? '女' : '男'];
  // An entry that doesn't apply is false or null instead of text. How the hour was reckoned is
  // told only when there is an hour, and a place is called the birthplace only when it comes from
  // the record.
  const settings = [
    hourKnown && `排盘口径：${bySun ? '按真太阳时' : '按钟表时刻'}排盘`,
    placeName && placeFromRecord && `出生地 ${placeName}`,
    ...assumedTexts({ ...input, placeName, placeFromRecord }, 'zh'),
    hourKnown && clockShiftText(moment.clockShift, 'zh'),
  ];
  const about = joined(settings);
  return `<header>
${textOf('h1', TITLE)}
<p class="birth">${joined(birth)}</p>
${about && `<p>${about}</p>`}
</header>`;
}

function birthOf(input: ChartInput): string {
  const date = birthDateText(input, 'zh');
  const day = input.calendar === 'solar' ? `公历 ${date}` : date;
  // Without a known hour the date stands alone, so that the paper doesn't claim a time of birth.
  return input.hourKnown ? `${day} ${input.time}` : day;
}

/** The chart in a few words; without the hour, what it lacks. */
function gistOf(chart: NatalPillars): string {
  // The substitute has the same two fields as a profile, so that the markup below serves both
  // cases.
  const { archetype, axis } = elementProfile(chart) ?? {
    archetype: '时辰不详：只排年月日三柱',
    axis: '旺衰、喜忌与运势需要时柱，补上出生时刻后重新导出即可。',
  };
  return `<section class="gist">${textOf('h2', archetype)}${textOf('p', axis)}</section>`;
}
