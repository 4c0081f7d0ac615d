/** How a printed chart looks: to be read without glasses, and without colour. */
export const reportStyle = `
@page { size: A4; margin: 13mm 17mm; }
/* Browsers write a date and an address into a page's margin, unless the text brings its own. */
@supports (box-decoration-break: clone) {
  @page { margin: 0; }
  body { padding: 13mm 17mm; box-decoration-break: clone; }
}
* { box-sizing: border-box; margin: 0; padding: 0; }
:root { -webkit-print-color-adjust: exact; print-color-adjust: exact; }
body {
  font: 11pt/1.6 -apple-system, "PingFang SC", "Hiragino Sans GB", "Noto Sans CJK SC", sans-serif;
  color: #2f2a23;
  text-wrap: pretty;
}
h1 { font-size: 14pt; letter-spacing: 0.2em; color: #8b2f23; }
.birth { font-size: 17pt; font-weight: bold; }
section { margin-top: 6.5mm; break-inside: avoid; }
header span, dd span { display: inline-block; }
h2 {
  margin-bottom: 3mm;
  padding-left: 3mm;
  border-left: 1.2mm solid #8b2f23;
  font-size: 14pt;
  line-height: 1.3;
  break-after: avoid;
}
.gist { padding: 3.5mm 5mm; border: 0.3mm solid #b7a58a; border-radius: 2mm; }
.gist h2 { margin: 0 0 1mm; padding: 0; border: 0; }
.note, footer { font-size: 9.5pt; line-height: 1.6; color: #5f564d; }

table { width: 100%; table-layout: fixed; border-collapse: collapse; word-break: keep-all; }
th, td {
  padding: 1mm;
  border: 0.2mm solid #b7a58a;
  text-align: center;
  font-size: 10.5pt;
  line-height: 1.5;
}
th { font-weight: normal; color: #5f564d; }
th:first-child { width: 14mm; }
td:nth-child(4) { background: #f7ead8; }
.sign > * { border-block: 0; }
.sign td { font: bold 36pt/1.2 "Songti SC", "Noto Serif CJK SC", serif; }
table + .note { margin-top: 1.5mm; }
.strength { margin-top: 0; break-inside: auto; }

dl { margin-top: 3mm; }
dl div { display: flex; gap: 3mm; margin-top: 1.2mm; break-inside: avoid; }
dt { flex: none; width: 19mm; font-weight: bold; }
dl + p { margin: 3mm 0 1mm; }

ul { display: grid; border: 0.2mm solid #b7a58a; list-style: none; text-align: center; }
li { padding: 2mm 0; }
li + li { border-left: 0.2mm solid #b7a58a; }
b { display: block; line-height: 1.3; }
.luck { grid-template-columns: repeat(5, 1fr); margin-top: 2.5mm; font-size: 9.5pt; line-height: 1.45; }
.luck li { padding: 1mm 0; }
.luck li:nth-child(n + 6) { border-top: 0.2mm solid #b7a58a; }
.luck li:nth-child(5n + 1) { border-left: 0; }
.luck b { font-size: 17pt; }
.scores { grid-auto-flow: column; grid-auto-columns: 1fr; }
.scores b { font-size: 20pt; }

.board {
  display: grid;
  grid-template-columns: repeat(4, 1fr);
  border: solid #b7a58a;
  border-width: 0.2mm 0 0 0.2mm;
  font-size: 9.5pt;
  line-height: 1.45;
}
.board > div { min-height: 23mm; padding: 1.5mm 2mm; border: solid #b7a58a; border-width: 0 0.2mm 0.2mm 0; }
.board .body { background: #f7ead8; }
.board .middle { grid-area: 2 / 2 / 4 / 4; align-content: center; text-align: center; }
.board .middle b { margin-bottom: 2mm; font-size: 14pt; color: #8b2f23; }
.board h3 { display: flex; justify-content: space-between; font-size: 10.5pt; color: #8b2f23; }
.board i { font-style: normal; font-weight: normal; color: #5f564d; }
.board span { display: inline-block; }
.major { font-size: 12pt; font-weight: bold; }

footer {
  margin-top: 6.5mm;
  padding-top: 2.5mm;
  border-top: 0.2mm solid #b7a58a;
  break-before: avoid;
  break-inside: avoid;
}
`;
