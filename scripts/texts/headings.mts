/**
 * Makes src/lore/lots/canon/headings/ from copies of the lots' files: what each lot's heading names, its
 * ordinal first. These are facts; the texts come with the import.
 *
 *     npx tsx scripts/texts/headings.mts <folder>
 */
import { writeTable } from '../data/tables';
import { numeral } from './canon';
import { simplify } from './conversions';
import { filesOf, keptFile } from './download';
import { CANON_SETS, readLots } from './lots';

const folder = process.argv[2] ?? '';
for (const set of CANON_SETS) {
  const files = filesOf(set.repository).map((file) => keptFile(folder, file) ?? '');
  const text = readLots(set, files).map(({ marks }, at) =>
    [`第${numeral(at + 1)}籤`, ...marks].join(' '),
  );
  writeTable(`lore/lots/canon/headings/${set.id}.json`, { text, simplified: text.map(simplify) });
}
