import { readWay, type Way } from './waysOf';

/** By which ways people are somebody's uncle: English has fewer words than Chinese. */
const RELATIVES: Readonly<Record<string, string>> = {
  'mother, mom, mum': '妈妈',
  'father, dad': '爸爸',
  parent: '爸爸 妈妈',
  'older brother, elder brother, big brother': '哥哥',
  'younger brother, little brother, baby brother': '弟弟',
  brother: '哥哥 弟弟',
  'older sister, elder sister, big sister': '姐姐',
  'younger sister, little sister, baby sister': '妹妹',
  'sister, sis': '姐姐 妹妹',
  husband: '老公',
  wife: '老婆',
  'spouse, partner': '老公 老婆',
  son: '儿子',
  daughter: '女儿',
  'child, kid, baby': '儿子 女儿',

  'grandfather, grandpa': '爸爸的爸爸 妈妈的爸爸',
  'grandmother, grandma, nana': '爸爸的妈妈 妈妈的妈妈',
  'great grandfather, great grandpa': '爸爸的爸爸的爸爸 妈妈的爸爸的爸爸',
  'great grandmother, great grandma': '爸爸的爸爸的妈妈 妈妈的爸爸的妈妈',
  grandson: '儿子的儿子 女儿的儿子',
  granddaughter: '儿子的女儿 女儿的女儿',
  'grandchild, grandkid': '儿子的儿子 儿子的女儿 女儿的儿子 女儿的女儿',

  uncle: '爸爸的哥哥 爸爸的弟弟 妈妈的哥哥 爸爸的姐姐的老公 妈妈的姐姐的老公',
  'aunt, auntie, aunty': '爸爸的姐姐 妈妈的姐姐 爸爸的哥哥的老婆 爸爸的弟弟的老婆 妈妈的哥哥的老婆',
  'great uncle':
    '爸爸的爸爸的哥哥 爸爸的爸爸的弟弟 爸爸的妈妈的哥哥 妈妈的爸爸的哥哥 妈妈的爸爸的弟弟 妈妈的妈妈的哥哥',
  'great aunt': '爸爸的爸爸的姐姐 爸爸的妈妈的姐姐 妈妈的爸爸的姐姐 妈妈的妈妈的姐姐',
  cousin:
    '爸爸的哥哥的儿子 爸爸的哥哥的女儿 爸爸的姐姐的儿子 爸爸的姐姐的女儿 妈妈的哥哥的儿子 妈妈的哥哥的女儿',
  nephew: '哥哥的儿子 姐姐的儿子',
  niece: '哥哥的女儿 姐姐的女儿',

  'mother in law, mom in law': '老公的妈妈 老婆的妈妈',
  'father in law, dad in law': '老公的爸爸 老婆的爸爸',
  'son in law': '女儿的老公',
  'daughter in law': '儿子的老婆',
  'brother in law': '老公的哥哥 老公的弟弟 老婆的哥哥 老婆的弟弟 姐姐的老公 妹妹的老公',
  'sister in law': '老公的姐姐 老公的妹妹 老婆的姐姐 老婆的妹妹 哥哥的老婆 弟弟的老婆',
};

/** The ways by each English word. */
export const ENGLISH_WAYS: ReadonlyMap<string, readonly Way[]> = new Map(
  Object.entries(RELATIVES).flatMap(([words, ways]) =>
    words.split(', ').map((word) => [word, ways.split(' ').map(readWay)] as const),
  ),
);
