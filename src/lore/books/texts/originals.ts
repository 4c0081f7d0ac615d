import ditiansui from './ditiansui.json';

/** The chapters of the books as their sources write them, paragraph by paragraph. */
export const originals: Readonly<Record<string, readonly (readonly string[])[] | null>> = {
  ditiansui: ditiansui.map(({ traditional }) => traditional),
  sanmingtonghui: sanmingtonghui(),
};

function sanmingtonghui(): string[][] | null {
  try {
    return require('../imported/sanmingtonghui-trad.json');
  } catch {
    return null;
  }
}
