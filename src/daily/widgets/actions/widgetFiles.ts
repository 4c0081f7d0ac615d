import { dateText } from '@/base/dates';
import { prepareScript } from '@/base/script/script';
import { turns } from '@/base/turns';
import { heldRecord, noteRecord } from '@/core/records';
import { app } from '@/core/state';
import { wantsTraditional } from '@/core/texts';
import { notesRecord } from '@/daily/notes/notesRecord';
import { widgetFolder } from '@/platform/widgetFolder';
import { buildWidgetFeed, FEED_VERSION, type WidgetFeed } from '../dayFeed';
import { applyWidgetOps } from '../operations';
import { buildWidgetStyle } from '../style';
import { buildWidgetTasks } from '../tasks';
import { hantDeep } from '../traditional';

/**
 * The files through which the app and its home-screen widgets talk. They do nothing on platforms without
 * widgets. Any call may fail, and the app tries again with the next change.
 */
const FILES = {
  feed: 'widget-feed.json',
  tasks: 'lanshu-tasks.json',
  style: 'lanshu-style.json',
  /** What has been ticked on a widget. */
  ticks: 'lanshu-widget-ops.json',
  /** Ticks that the app has taken and not yet saved. */
  taken: 'lanshu-widget-ops.taken.json',
};

export async function writeWidgetStyle(): Promise<void> {
  const style = buildWidgetStyle(app().settings.accent, widgetScript());
  await widgetFolder?.replace(FILES.style, JSON.stringify(style));
}

/** Lists the to-dos and habits once they have been read; an empty list would look like nothing to do. */
export async function writeWidgetTasks(): Promise<void> {
  if (widgetScript() === 'hant') await prepareScript();
  const notes = heldRecord(notesRecord);
  if (!notes || notes.trouble === 'unread') return;
  const tasks = buildWidgetTasks(dateText(app().now), notes.value);
  const shown = widgetScript() === 'hant' ? hantDeep(tasks) : tasks;
  await widgetFolder?.replace(FILES.tasks, JSON.stringify(shown));
}

/** Builds the days of the calendar widget anew, unless they have been built today. */
export async function refreshWidgetFeed(): Promise<void> {
  if (!widgetFolder) return;
  const [today, script] = [dateText(app().now), widgetScript()];
  if (isFresh(await widgetFolder.read(FILES.feed), today, script)) return;
  if (script === 'hant') await prepareScript();
  const feed = await buildWidgetFeed(today, script);
  // Midnight or a change of the settings may have outdated the feed while it was built.
  if (today !== dateText(app().now) || script !== widgetScript()) return;
  await widgetFolder.replace(FILES.feed, JSON.stringify(feed));
}

const inTurn = turns();

/**
 * Saves the ticks that the user has made on the widgets. It moves them aside first, so that the widget goes
 * on in a new file, and deletes them once they are saved. Ticks that a failure or the end of the app leaves
 * there come first the next time.
 */
export function takeWidgetOperations(): Promise<void> {
  return inTurn(async () => {
    if (!widgetFolder || !(await saveTaken())) return;
    await widgetFolder.rename(FILES.ticks, FILES.taken);
    await saveTaken();
  });
}

/** False when ticks are left that could not be saved. */
async function saveTaken(): Promise<boolean> {
  const taken = await widgetFolder?.read(FILES.taken);
  if (typeof taken !== 'string') return true;
  const saved = await noteRecord(notesRecord, (notes) =>
    applyWidgetOps(notes, parsed(taken), new Date()),
  );
  if (saved) await widgetFolder?.delete(FILES.taken);
  return saved;
}

function isFresh(text: string | null, today: string, script: WidgetFeed['script']): boolean {
  const feed = parsed(text ?? '') as Partial<WidgetFeed> | null;
  return feed?.version === FEED_VERSION && feed.builtFor === today && feed.script === script;
}

const widgetScript = (): WidgetFeed['script'] =>
  wantsTraditional(app().settings) ? 'hant' : 'hans';

/** Null for what is no JSON. */
function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
