/**
 * What people say to a relative, before the titles that books have for it. Relatives by marriage are called
 * as the spouse calls them.
 */
const WORDS = {
  爸爸: '公公 岳父',
  妈妈: '婆婆 岳母',
  哥哥: '大伯子 大舅子',
  弟弟: '小叔子 小舅子',
  姐姐: '大姑子 大姨子',
  妹妹: '小姑子 小姨子',
  嫂子: '大婶子 大舅妇',
  弟妹: '小婶子 小舅妇',
  姐夫: '大姑夫 大姨夫',
  妹夫: '小姑夫 小姨夫',
  '哥哥/弟弟': '舅子',
  '姐姐/妹妹': '姑子 姨子',
  '嫂子/弟妹': '舅嫂',
  '姐夫/妹夫': '姑夫 连襟',

  伯父: '伯公父 伯岳父',
  伯母: '伯婆母 伯岳母',
  叔叔: '叔公父 叔岳父',
  婶婶: '叔婆母 叔岳母',
  姑妈: '姑婆母 姑岳母',
  姑父: '姑公父 姑岳父',
  大姑父: '大姑丈',
  小姑父: '小姑丈',
  舅舅: '舅公父 舅岳父',
  舅妈: '舅婆母 舅岳母',
  姨妈: '姨婆母 姨岳母',
  姨父: '姨公父 姨岳父',
  大姨父: '大姨丈',
  小姨父: '小姨丈',

  爷爷: '祖公父 祖岳父',
  奶奶: '祖婆母 祖岳母',
  外公: '外祖公父 外祖岳父',
  外婆: '外祖婆母 外祖岳母',
  伯公: '伯外公 伯祖公父 伯祖岳父 伯外祖公父 伯外祖岳父',
  伯婆: '伯外婆 伯祖婆母 伯祖岳母 伯外祖婆母 伯外祖岳母',
  叔公: '叔外公 叔祖公父 叔祖岳父 叔外祖公父 叔外祖岳父',
  叔婆: '叔外婆 叔祖婆母 叔祖岳母 叔外祖婆母 叔外祖岳母',
  姑公: '姑外公 姑外祖公父 姑外祖岳父',
  姑婆: '姑外婆 姑外祖婆母 姑外祖岳母',
  舅公: '大舅爷 小舅爷 舅外公 舅祖公父 舅祖岳父 舅外祖公父 舅外祖岳父',
  舅婆: '大舅婆 小舅婆 舅外婆 舅祖婆母 舅祖岳母 舅外祖婆母 舅外祖岳母',
  姨公: '姨外公 姨外祖公父 姨外祖岳父',
  姨婆: '姨外婆 姨外祖婆母 姨外祖岳母',
  姑爷爷: '姑祖公父 姑祖岳父',
  姑奶奶: '姑祖婆母 姑祖岳母',
  姨爷爷: '姨祖公父 姨祖岳父',
  姨奶奶: '姨祖婆母 姨祖岳母',
  太爷爷: '曾祖父',
  太奶奶: '曾祖母',
  太外公: '曾外祖父 外曾祖父 外曾外祖父',
  太外婆: '曾外祖母 外曾祖母 外曾外祖母',

  侄子: '夫侄子 妻侄子 叔侄 舅侄',
  侄女: '夫侄女 妻侄女 叔侄女 舅侄女',
  侄媳妇: '叔侄媳妇 舅侄媳妇',
  侄女婿: '叔侄女婿 舅侄女婿',
  侄孙: '侄外孙 叔侄孙 叔侄外孙 舅侄孙 舅侄外孙',
  侄孙女: '侄外孙女 叔侄孙女 叔侄外孙女 舅侄孙女 舅侄外孙女',
  外甥: '姑甥 姨甥',
  外甥女: '姑甥女 姨甥女',
  外甥媳妇: '甥媳妇 姑甥媳妇 姨甥媳妇',
  外甥女婿: '甥女婿 姑甥女婿 姨甥女婿',
  外甥孙: '甥孙 甥外孙 姑甥孙 姑甥外孙 姨甥孙 姨甥外孙',
  外甥孙女: '甥孙女 甥外孙女 姑甥孙女 姑甥外孙女 姨甥孙女 姨甥外孙女',
};

/** Cousins and theirs, after 堂 or 表: however far away they are, people add no more than that. */
const COUSINS = {
  哥: '哥 兄 大伯子 大舅子',
  弟: '弟 小叔子 小舅子',
  姐: '姐 姊 大姑子 大姨子',
  妹: '妹 小姑子 小姨子',
  嫂: '嫂 大婶子 大舅妇',
  弟媳: '弟媳 小婶子 小舅妇',
  姐夫: '姐夫 姊壻 大姑夫 大姨夫',
  妹夫: '妹夫 妹壻 小姑夫 小姨夫',
  兄弟: '兄弟',
  姐妹: '姊妹',

  伯: '伯父 伯公父 伯岳父',
  伯母: '伯母 伯婆母 伯岳母',
  叔: '叔父 叔公父 叔岳父',
  婶: '叔母 叔婆母 叔岳母',
  姑: '姑母 姑婆母 姑岳母',
  姑父: '姑父 姑丈 姑公父 姑岳父',
  舅: '舅父 舅公父 舅岳父',
  舅妈: '舅母 舅婆母 舅岳母',
  姨: '姨母 姨婆母 姨岳母',
  姨父: '姨父 姨丈 姨公父 姨岳父',

  伯公: '伯祖父 伯外祖父',
  叔公: '叔祖父 叔外祖父',
  姑婆: '姑祖母 姑外祖母',
  舅公: '舅祖父 舅外祖父',
  姨婆: '姨祖母 姨外祖母',

  侄: '侄 侄男',
  侄女: '侄女',
  侄媳妇: '侄妇',
  侄女婿: '侄婿',
  侄孙: '侄孙男 侄外孙男',
  侄孙女: '侄孙女 侄外孙女',
  外甥: '外甥 甥男',
  外甥女: '外甥女 甥女',
  外甥媳妇: '甥妇',
  外甥女婿: '甥婿',
  外甥孙: '甥孙男 甥外孙男',
  外甥孙女: '甥孙女 甥外孙女',
};

/** The families of those who married in, after 眷 or 姻: one calls them as one's own of their generation. */
const BY_MARRIAGE = {
  爷爷: '祖父',
  奶奶: '祖母',
  外公: '外祖父',
  外婆: '外祖母',
  伯父: '伯父 伯丈',
  叔叔: '父 叔父 叔丈',
  '伯父/叔叔': '叔伯父',
  '伯母/婶婶': '叔伯母',
  姑姑: '姑母',
  舅舅: '舅父',
  阿姨: '母 姨母',
  哥哥: '兄',
  弟弟: '弟',
  '哥哥/弟弟': '兄弟',
  姐姐: '姊',
  妹妹: '妹',
  '姐姐/妹妹': '姊妹',
  嫂子: '兄妇',
  弟妹: '弟妇',
  '嫂子/弟妹': '兄弟妇',
  姐夫: '姊壻',
  妹夫: '妹壻',
  '姐夫/妹夫': '姊妹壻',
  侄子: '侄 男',
  侄女: '女',
  侄媳妇: '侄媳 妇',
  侄女婿: '婿',
  孙子: '孙男 外孙男 侄孙 侄外孙',
  孙女: '外孙女 侄孙女 侄外孙女',
  孙媳妇: '孙妇 外孙妇',
  孙女婿: '孙婿 外孙婿',
};

/**
 * The library takes an elder brother of the mother for her eldest, 大舅. He may be the second or the third:
 * nobody has said which.
 */
const UNRANKED = {
  舅舅: '大舅 小舅',
  舅妈: '大舅妈 小舅妈',
  姑妈: '大姑',
  姑姑: '小姑',
  姑父: '大姑父 小姑父',
  姑丈: '大姑丈 小姑丈',
  姨妈: '大姨',
  阿姨: '小姨',
  姨父: '大姨父 小姨父',
  姨丈: '大姨丈 小姨丈',
  舅爷: '大舅爷 小舅爷',
  舅婆: '大舅婆 小舅婆',
};

const WORD_FOR = byTitle(WORDS);
const COUSIN_FOR = byTitle(COUSINS);
const BY_MARRIAGE_FOR = byTitle(BY_MARRIAGE);
const UNRANKED_FOR = byTitle(UNRANKED);

/** 表姐 for 舅表姐; a title that people use comes back as it is. */
export function spoken(title: string): string {
  const [, ofSister, who = ''] =
    title.match(/(甥|姊妹)?[眷姻](?:[叔舅姑姨侄甥](?=[兄弟姊妹男女]))?(.+)$/) ?? [];
  // To whom a sister's family makes one 舅舅 or 阿姨, one says 外甥.
  const other = ofSister && /^[男女]$/.test(who) ? `甥${who}` : who;
  if (other) return BY_MARRIAGE_FOR.get(other) ?? COUSIN_FOR.get(other) ?? spoken(other);
  const [, line = '', cousin = ''] = title.match(/^(.*表|[夫妻]?(?:从?堂|姨)|再从母)(.+)$/) ?? [];
  const known = COUSIN_FOR.get(cousin);
  return WORD_FOR.get(title) ?? (known ? (line.endsWith('堂') ? '堂' : '表') + known : title);
}

/** 舅舅 for 大舅: a title without the place among brothers or sisters. */
export function unranked(title: string): string {
  return UNRANKED_FOR.get(title) ?? title;
}

function byTitle(words: Record<string, string>): ReadonlyMap<string, string> {
  return new Map(
    Object.entries(words).flatMap(([word, titles]) =>
      titles.split(' ').map((title) => [title, word] as const),
    ),
  );
}
