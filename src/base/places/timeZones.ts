/** The cities that don't live by Beijing's clocks, under the names of their time zones. */
const CITIES: Readonly<Record<string, string>> = {
  'Asia/Hong_Kong': '香港',
  'Asia/Macau': '澳门',
  'Asia/Taipei': '台北 高雄 台中 台南',
  'Asia/Tokyo': '东京 大阪 名古屋 福冈 札幌',
  'Asia/Seoul': '首尔 釜山',
  'Asia/Singapore': '新加坡',
  'Asia/Kuala_Lumpur': '吉隆坡',
  'Asia/Manila': '马尼拉',
  // Hanoi kept Bangkok's time while the south of Vietnam had its own.
  'Asia/Bangkok': '曼谷 河内',
  'Asia/Ho_Chi_Minh': '胡志明市',
  'Asia/Jakarta': '雅加达',
  'Asia/Kolkata': '新德里 孟买',
  'Asia/Dubai': '迪拜',
  'Australia/Sydney': '悉尼',
  'Australia/Melbourne': '墨尔本',
  'Australia/Brisbane': '布里斯班',
  'Australia/Perth': '珀斯',
  'Pacific/Auckland': '奥克兰',
  'Europe/London': '伦敦',
  'Europe/Dublin': '都柏林',
  'Europe/Lisbon': '里斯本',
  'Europe/Paris': '巴黎',
  'Europe/Berlin': '柏林',
  'Europe/Rome': '罗马 米兰',
  'Europe/Madrid': '马德里',
  'Europe/Amsterdam': '阿姆斯特丹',
  'Europe/Zurich': '苏黎世',
  'Europe/Vienna': '维也纳',
  'Europe/Stockholm': '斯德哥尔摩',
  'Europe/Moscow': '莫斯科',
  'Europe/Istanbul': '伊斯坦布尔',
  'America/New_York': '纽约 波士顿 华盛顿 迈阿密',
  'America/Toronto': '多伦多',
  'America/Chicago': '芝加哥 休斯顿 达拉斯',
  'America/Mexico_City': '墨西哥城',
  'America/Los_Angeles': '洛杉矶 旧金山 西雅图 圣地亚哥',
  'America/Vancouver': '温哥华',
  'America/Sao_Paulo': '圣保罗',
  'America/Argentina/Buenos_Aires': '布宜诺斯艾利斯',
  'Africa/Johannesburg': '约翰内斯堡',
  'Africa/Cairo': '开罗',
};

const ZONES: ReadonlyMap<string, string> = new Map(
  Object.entries(CITIES).flatMap(([zone, cities]) =>
    cities.split(' ').map((city) => [city, zone] as const),
  ),
);

/** The time zone of a city outside the mainland, by which the device knows its clocks. */
export const timeZoneOf = (city: string): string | undefined => ZONES.get(city);
