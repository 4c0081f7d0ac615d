/*
 * Tests a surname against a fixed list in Simplified characters, after passing it through
 * toHansChars. The whole text has to match: 欧阳 is found, but 欧阳修 is not.
 */
import { toHansChars } from '@/base/script/simplified';

/** Surnames of two characters. */
// biome-ignore format: ten to a row
const COMPOUND_SURNAMES: ReadonlySet<string> = new Set([
  '欧阳', '司马', '诸葛', '上官', '东方', '皇甫', '尉迟', '公孙', '慕容', '令狐',
  '长孙', '宇文', '夏侯', '轩辕', '端木', '南宫', '西门', '独孤', '司徒', '司空',
  '百里', '呼延', '澹台', '公冶', '太史', '申屠', '闻人', '赫连', '万俟', '钟离',
  '宗政', '濮阳', '淳于', '单于', '公羊', '仲孙', '东郭', '拓跋', '第五', '左丘',
  '梁丘', '羊舌', '微生', '谷梁', '段干', '巫马', '漆雕', '乐正', '壤驷', '公良',
  '亓官', '司寇', '子车', '颛孙', '鲜于', '闾丘', '东门', '公西', '南门', '归海',
]);

export const isCompoundSurname = (text: string): boolean =>
  COMPOUND_SURNAMES.has(toHansChars(text));
