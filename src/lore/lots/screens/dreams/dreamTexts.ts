/**
 * Holds the words of the dream pages in Chinese and in English under the same keys, with functions
 * where a name or a count has to be filled in. Chapter titles differ between the two: the Chinese
 * ones use the name passed in, the English ones come from `CHAPTERS` by position. That list must
 * therefore keep the order of the book's categories, as a shifted entry would put a wrong title on
 * a chapter without any error.
 */
export const TEXTS = {
  zh: {
    search: '梦见什么',
    placeholder: '梦见什么？如：蛇、掉牙、天门开',
    categories: '按部浏览',
    // The place goes unused here. It is in the signature so that callers can pass the same three
    // arguments in either language.
    chapter: (name: string, count: number, _place: number) => `${name} · ${count} 条`,
    back: '返回部目',
    noHit: '原书里没有找到相关的句子。',
    folkNote: (image: string) => `民俗常见说法 · ${image}`,
    daytime: '现代心理学一般认为，梦大多是白天所思所想、情绪和身体状态的反映，不必把它当成预言。',
    plain: '白话',
    share: '分享',
    plainNote: '白话（岚书自撰）：一条一句，讲原句的意思；原文照录不改。',
    missing: (count: number) => `这一部另有 ${count} 条没有收：文字没有把握，或者不宜照录。`,
    source: '出处：《周公解梦》，公有领域。条文由岚书录入，改正了明显的误字。',
  },
  en: {
    search: 'What you dreamt of',
    placeholder: 'Search a dream image, e.g. 蛇, 牙, 天门',
    categories: 'Browse by chapter',
    // Places count from 0: place 0 with 12 lines gives "Sky, sun, moon and stars · 12". The list
    // has 27 titles, so from place 27 on the name passed in is shown instead.
    chapter: (name: string, count: number, place: number) =>
      `${CHAPTERS[place] ?? name} · ${count}`,
    back: 'All chapters',
    noHit: 'No matching line in the book.',
    // The image is filled in as the lookup gives it, without translation.
    folkNote: (image: string) => `What people say · ${image}`,
    daytime:
      'Psychologists generally see dreams as reflections of the day’s thoughts, moods and physical state. There is no need to take them as omens.',
    plain: 'Meaning',
    share: 'Share',
    plainNote:
      'Each line is also told in today’s Chinese, written by Lanshu. The original is quoted as it stands.',
    missing: (count: number) =>
      `${count} more lines of this chapter are left out: their wording is uncertain, or they would do harm.`,
    source:
      'Source: 《周公解梦》, public domain; entered by Lanshu, with obvious misprints corrected.',
  },
};

/** What the chapters are about, in their order. */
const CHAPTERS = [
  'Sky, sun, moon and stars',
  'Earth, mountains and trees',
  'The body, face and teeth',
  'Hats, clothes and shoes',
  'Knives, banners and drums',
  'Kings and officials',
  'Houses and storehouses',
  'Doors, wells and stoves',
  'Gold, jewels and silk',
  'Mirrors, rings and combs',
  'Beds, blankets and spoons',
  'Boats, carts and journeys',
  'Roads, bridges and markets',
  'Marriage and childbirth',
  'Food, drink and fruit',
  'Graves and coffins',
  'Writing and weapons',
  'Grief, illness and song',
  'Monks, gods and ghosts',
  'Wounds and quarrels',
  'Prisons and punishment',
  'Fields and grain',
  'Water, fire and thieves',
  'Dirt, baths and shame',
  'Dragons, snakes and beasts',
  'Cattle, horses and pigs',
  'Turtles, fish and insects',
];
