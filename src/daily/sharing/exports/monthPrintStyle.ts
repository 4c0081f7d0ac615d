/**
 * How a printed month looks. The paper's margin is the month's own, because browsers write a date and
 * an address into a page's. Each printer takes a pixel for another length, so all is measured in parts
 * of the page's width, which are points on A4. The height leaves room for the margins of those that
 * insist on some: a month never runs over to a second page.
 */
export const monthPrintStyle = `
@page { size: A4 landscape; margin: 0; }
* { box-sizing: border-box; margin: 0; font-weight: inherit; font-style: inherit; }
:root {
  --u: calc(100cqw / 786);
  -webkit-print-color-adjust: exact;
  print-color-adjust: exact;
}
/* Firefox measures texts before it knows how wide the page is, but always lays it out as A4. */
@supports (-moz-appearance: none) { :root { --u: 1pt; } }
body {
  font-family: -apple-system, "PingFang SC", "Noto Sans CJK SC", sans-serif;
  color: #2b2622;
}
section {
  container-type: inline-size;
  aspect-ratio: 842 / 558;
  padding: 3.3% 3.3% 0;
  overflow: hidden;
  break-inside: avoid;
}
section + section { break-before: page; }
header {
  display: flex;
  align-items: baseline;
  gap: calc(14 * var(--u));
  height: calc(36 * var(--u));
  line-height: calc(30 * var(--u));
}
h1 { font-size: calc(26 * var(--u)); font-weight: bold; color: #8a2b1d; }
header p { font-size: calc(13 * var(--u)); color: #7a6e63; }
table { width: 100%; table-layout: fixed; border-collapse: collapse; }
th {
  height: calc(25 * var(--u));
  padding: 0 calc(6 * var(--u));
  text-align: left;
  border-bottom: calc(2 * var(--u)) solid #8a2b1d;
  font-size: calc(12 * var(--u));
  color: #7a6e63;
}
td {
  --row: calc(452 * var(--u) / var(--weeks));
  --line: min(15 * var(--u), (var(--row) - 29 * var(--u)) / 4);
  height: var(--row);
  padding: 0;
  border: 1px solid #e3d8c8;
  vertical-align: top;
}
td div {
  height: calc(var(--row) - 1px);
  padding: calc(3 * var(--u)) calc(6 * var(--u));
  overflow: hidden;
}
.blank { background: #faf7f2; }
td.holiday { background: #fdf1ec; }
h2 {
  display: flex;
  align-items: baseline;
  gap: calc(5 * var(--u));
  height: calc(23 * var(--u));
  font-size: calc(20 * var(--u));
  font-weight: bold;
  line-height: 1;
}
.weekend h2 { color: #b0412f; }
h2 span { font-size: calc(11 * var(--u)); font-weight: normal; color: #7a6e63; }
h2 .special { font-weight: bold; color: #8a2b1d; }
i {
  margin-left: auto;
  align-self: center;
  padding: 0 calc(3 * var(--u));
  border-radius: calc(3 * var(--u));
  font-size: calc(10 * var(--u));
  line-height: 1.4;
  color: white;
  background: #6b6158;
}
i.holiday { background: #b0412f; }
td p {
  padding-left: calc(3 * var(--u));
  border-left: calc(2 * var(--u)) solid #c9a46b;
  overflow: hidden;
  white-space: nowrap;
  text-overflow: ellipsis;
  font-size: min(10 * var(--u), var(--line) / 1.2);
  line-height: var(--line);
}
td .more { border-color: transparent; color: #7a6e63; }
footer {
  display: flex;
  justify-content: space-between;
  padding-top: calc(4 * var(--u));
  font-size: calc(10 * var(--u));
  line-height: 1.3;
  color: #9a8f84;
}
`;
