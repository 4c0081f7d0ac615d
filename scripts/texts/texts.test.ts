/*
 * Checks, on small made-up texts, the way from a published file to finished reading matter. The
 * first test downloads a file and keeps it on disk, comparing it with its hash both times. Two
 * more pass lots through a shared helper that puts a header before them and sets the expected
 * total. The rest cover single characters and the two books, whose readers take the whole text and
 * return titled paragraphs.
 */
import { createHash } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { readSanming, readYuanhai } from './books';
import { clausesOf } from './clauses';
import { simplify } from './conversions';
import { download, keptFile, writeWhole } from './download';
import { CANON_SETS, type CanonSet, readLots } from './lots';

const BEGINNING = '#+PROPERTY: ID KR5g0000\n<pb:KR5g0000_HFL_000-001a>¶\n某某真君靈籤納七¶\n';

/** Reads a set that has as many lots as the text. */
function read(id: string, total: number, text: string) {
  // Everything but the total stays as the set defines it, so the id chooses the rules under test.
  const set = CANON_SETS.find((each) => each.id === id) as CanonSet;
  return readLots({ ...set, total }, [BEGINNING + text]);
}

it('takes a file only as it was published', async () => {
  const sha256 = createHash('sha256').update('text').digest('hex');
  // A data address carries its content in itself, so no network is needed.
  const file = { path: 'KR5g0000/text.txt', address: 'data:,text', sha256 };
  const signal = AbortSignal.timeout(1000);
  expect(await download(file, signal)).toBe('text');
  await expect(download({ ...file, address: 'data:,tex' }, signal)).rejects.toThrow('another file');
  const folder = mkdtempSync(join(tmpdir(), 'texts-'));
  // Both contents go to the same path, so the second replaces the first and no longer fits the
  // hash: null.
  const kept = ['text', 'tex'].map((content) => {
    writeWhole(join(folder, file.path), content);
    return keptFile(folder, file);
  });
  // The folder goes before the comparison, so that a failed one leaves nothing behind.
  rmSync(folder, { recursive: true });
  expect(kept).toEqual(['text', null]);
});

it('reads lots whose lines, pages and headings are torn apart', () => {
  const text = `　　　第一籤　　　　上吉¶
　春眠不覺曉處處　聞啼鳥夜來¶
<pb:KR5g0000_HFL_000-001b>¶
¶
　風雨聲花落知多少山高月小又逢春¶
　　　第二　　　　　籤中¶
　一二三四五六七　一二三四五六七¶
　一二三四五六七　一二三四五六七¶
某某真君靈籤¶`;
  // The verses are cut anew at seven characters: the five left of 聞啼鳥夜來 take 風雨 from the next
  // page, and the last verse keeps six.
  expect(read('hongen', 2, text)).toMatchObject([
    {
      marks: ['上吉'],
      poem: ['春眠不覺曉處處', '聞啼鳥夜來風雨', '聲花落知多少山', '高月小又逢春'],
    },
    { marks: ['中'], sections: [] },
  ]);
  expect(() => read('hongen', 3, text)).toThrow('hongen has 2 lots instead of 3');
});

it('divides comments by their phrases and matters', () => {
  const [jiangdong] = read(
    'jiangdong',
    1,
    '　　　第一¶\n一二三四五六七一二三四五六七¶\n　解曰天地玄黃宇宙洪荒¶\n　聖意訟宜和病宜禱¶',
  );
  expect(jiangdong?.sections).toEqual([
    { heading: '解曰', paragraphs: [['天地玄黃　宇宙洪荒']] },
    { heading: '聖意', paragraphs: [['訟宜和　病宜禱']] },
  ]);
  const [ruyi] = read(
    'ruyi',
    1,
    '　　　第一　　　上上¶\n天地玄黃宇宙洪荒¶\n　　占陰晴晴田蠶大收求財大¶\n　　利¶\n　已上大吉應一五七數¶',
  );
  // 求財大 gets its 利 from the next line, while 已上 opens a paragraph of its own.
  expect(ruyi?.sections[0]?.paragraphs).toEqual([
    ['占陰晴晴　田蠶大收　求財大利'],
    ['已上大吉　應一五七數'],
  ]);
  const [weifang] = read(
    'weifang',
    1,
    '　　　第一¶\n一二三四五六七八¶\n　解曰至誠感應¶\n某某元君靈應寳籤¶',
  );
  expect(weifang?.sections).toEqual([{ heading: '解曰', paragraphs: [['至誠感應']] }]);
  const clauses = ['山之高而月小', '水之落而石出', '春風於我何有', '秋月於人何求'];
  expect(clausesOf(clauses.join(''), 1)).toEqual(clauses);
});

// These characters depend on their word: 乾 stays in 乾亥 but turns into 干 in 晴乾.
it.each([
  ['乾亥來龍寳氣隂', '乾亥来龙宝气阴'],
  ['入夏晴乾，屋上乾濕', '入夏晴干，屋上干湿'],
  ['藉水資，名狼藉', '借水资，名狼藉'],
  ['福壽無彊，性彊', '福寿无疆，性强'],
])('writes %s in the characters of today', (old, simplified) => {
  expect(simplify(old)).toBe(simplified);
});

it('joins the lines of a book, and reads its small print in order', () => {
  const file = `#+PROPERTY: JUAN 卷二
欽定四庫全書¶
　　論甲乙(附/論)　(喜水/)¶
天地玄黃宇宙洪荒日月盈昃辰宿列張寒來暑往¶
秋收(冬藏/閏餘)¶
天地玄黃¶
　(庚子尚書/己卯)　(戊子/己丑)¶`;
  // A full line runs on into the next, a short one ends its paragraph. Small print has two
  // columns: 庚子 heads the first and 己卯 the second, which gives 庚子年己卯月.
  expect(readSanming(file)).toEqual({
    title: '卷二',
    paragraphs: [
      { kind: 'h', text: '論甲乙' },
      { kind: 'n', text: '（附論喜水）' },
      { kind: 't', text: '天地玄黃宇宙洪荒日月盈昃辰宿列張寒來暑往秋收（冬藏閏餘）' },
      { kind: 't', text: '天地玄黃' },
      { kind: 'n', text: '庚子年己卯月 尚書　戊子年己丑月' },
    ],
  });
});

it('reads headings with blanks, and without their bracket', () => {
  const parts = [
    '基　础',
    '十　神\n论　伤　官》\n　　伤官者',
    '神　煞',
    '六　亲',
    '女　命',
    '赋　论',
  ];
  const [, tenGods] = readYuanhai(parts.map((part) => `【渊海子平】${part}\n`).join(''));
  expect(tenGods).toEqual({
    title: '十神',
    paragraphs: [
      { kind: 'h', text: '论伤官' },
      { kind: 't', text: '伤官者' },
    ],
  });
  expect(() => readYuanhai('')).toThrow();
});
