/**
 * Supplies the wording that the dream, lot and bone screens share, in Chinese and English: tab
 * names, labels for the script switch, instructions and a closing note. Both languages must keep
 * the same keys, because a reader picks the language first and then the key, as `Weights` does
 * with `SHARED_TEXTS[lang].plainLabel`. `tabs` and `howTo` are both keyed by `dream`, `lot` and
 * `bone`, so a new kind needs an entry in each, in both languages. `plainLabel` marks the
 * plain-language text under a bone verse and in the explanation on the bone page, so a change to
 * it shows in both places.
 */
export const TEXTS = {
  zh: {
    tab: '看什么',
    tabs: { dream: '解梦', lot: '灵签', bone: '称骨' },
    showSimplified: '简体',
    showOriginal: '原文（繁体）',
    howTitle: '怎么看',
    howTo: {
      dream: [
        '在搜索框输入梦里最显眼的东西，如「蛇」「掉牙」「下雨」；也可以按部浏览整本书。',
        '每条原文都是古书里的一句话，常见格式是「梦见什么 + 主 + 兆头」，「主」就是「预示、象征」的意思。',
        '原文下面的「白话（岚书自撰）」把这句古话翻成今天的话，只讲字面的意思。',
        '常见的梦（蛇、掉牙、洪水等）会在最上面多一段「民俗常见说法」。',
        '梦大多来自白天的想法、心情和身体，看看有趣就好，不必担心。',
      ],
      lot: [
        '先在心里想好要问的一件事，再点「求签」；也可以直接输入签号查看。',
        '右上角是签上标的字样，最后是签等。签等（上上、大吉、中平、下下等）是旧时对这支签好坏的总评，有的签没有。',
        '「白话解签」用现代话讲这支签的大意和典故，有的还按功名、求财、婚姻、健康等分项说明。',
        '有的签下面还附「圣意」「东坡解」「解曰」等历代注家的原文，想深究时再看。',
        '看病、打官司、花大钱这些事，去问懂行的人。',
      ],
      bone: [
        '选一位已记录的人，或手动输入出生日期和时刻（称骨必须知道出生时辰）。',
        '程序把农历出生年、月、日、时四项各自的「骨重」加起来，十钱为一两。',
        '总重对应称骨歌里的一首四句歌诀，下面附有「白话（岚书自撰）」。',
        '同年同月同日同时辰出生的人，骨重完全一样，日子却过得各不相同。',
      ],
    },
    note: '这些都是传统民俗，看看就好，不是预测。',
    plainLabel: '白话（岚书自撰）',
  },
  en: {
    tab: 'What to look at',
    tabs: { dream: 'Dreams', lot: 'Oracle lots', bone: 'Bone weight' },
    showSimplified: 'Simplified',
    showOriginal: 'Original (traditional)',
    howTitle: 'How to read this',
    howTo: {
      dream: [
        'Search for the most vivid thing in your dream in Chinese, such as 蛇 (a snake) or 掉牙 (losing teeth), or browse by chapter.',
        'Each line is quoted from the old book; most read “image + 主 + omen”, where 主 means “signifies”.',
        'Under each line is a modern-Chinese paraphrase written by Lanshu, to help you read the classical wording.',
        'Common images get an extra note on popular folk readings.',
        'Dreams mostly come from the thoughts and feelings of the day. Read this for interest, and don’t let it worry you.',
      ],
      lot: [
        'Hold one question in mind and draw a lot, or look one up by number.',
        'The rank, from best to lowest, is what people used to think of the lot as a whole. Some lots have none.',
        'The plain-language card explains the meaning and the story, for some lots also topic by topic.',
        'Some lots have historical commentaries further down (聖意, 東坡解, 解曰 and so on), quoted as written.',
        'On health, the law or a lot of money, ask somebody who knows.',
      ],
      bone: [
        'Pick a saved person or enter a birth date and time (the birth hour is required).',
        'The bone weights of the lunar birth year, month, day and hour are added up (10 qian = 1 liang).',
        'The total points to one four-line verse, with a plain-Chinese paraphrase below it.',
        'Everyone born in the same double-hour has the same weight, and yet a life of their own.',
      ],
    },
    note: 'This is folklore, for reading, not a prediction.',
    plainLabel: 'In today’s Chinese, written by Lanshu',
  },
};
