import { escapeHtml } from '@/daily/sharing/exports/printedDocument';

/** What there is to say under a name: the name as text, the rest as markup. */
type Fact = readonly [name: string, html: string];

export function textOf(tag: string, text: string): string {
  return `<${tag}>${escapeHtml(text)}</${tag}>`;
}

/** Texts side by side, so that a line ends between them rather than within one. */
export function joined(texts: readonly (string | null | false)[], mark = '\u00a0·\u00a0'): string {
  const there = texts.filter((text): text is string => Boolean(text));
  return there
    .map((text, place) => textOf('span', place === there.length - 1 ? text : text + mark))
    .join('');
}

export function sectionOf(title: string, html: string): string {
  return `<section>\n${textOf('h2', title)}\n${html}\n</section>`;
}

export function factsOf(facts: readonly Fact[]): string {
  const rows = facts.map(([name, html]) => `<div>${textOf('dt', name)}<dd>${html}</dd></div>`);
  return `<dl>\n${rows.join('\n')}\n</dl>`;
}
