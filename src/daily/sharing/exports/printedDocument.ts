import { toHant } from '@/base/script/script';

interface PrintedDocument {
  title: string;
  style: string;
  /** HTML, in which what isn't ours has been escaped. */
  body: string;
  /** In Traditional characters. */
  traditional: boolean;
}

/** A Chinese document for the printer. It has all that it needs in itself. */
export function printedDocument({ title, style, body, traditional }: PrintedDocument): string {
  const html = `<!DOCTYPE html>
<html lang="${traditional ? 'zh-Hant' : 'zh-CN'}">
<head>
<meta charset="utf-8">
<title>${title}</title>
<style>${style}</style>
</head>
<body>
${body}
</body>
</html>`;
  return traditional ? toHant(html) : html;
}

export function escapeHtml(text: string): string {
  return text
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;');
}
