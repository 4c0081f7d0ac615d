/*
 * Builds, once at import, the table of search rows that answer a request for something the app
 * lacks with the nearest screen it does have. A row carries a Chinese and an English title, a line
 * of advice and a target screen, with a tab or part where one is needed. What it answers to is
 * held in lists of terms separated by “、” and in regular expressions, given singly or as an array.
 * The first two rows depend on the platform: when hasWidgets or isPhone is true, an empty array is
 * spread in their place. The horoscope and temple-lot rows are assembled from imported tables, so
 * their wording changes with those tables.
 */
import { nameIn } from '@/daily/calendar/englishNames';
import { CONSTELLATIONS } from '@/daily/calendar/zodiac';
import { LOT_SETS } from '@/lore/lots/sets/lotSets';
import { hasWidgets } from '@/platform/hasWidgets';
import { isPhone } from '@/platform/isPhone';
import { godsBut } from '../../words/gods';
import type { Row } from '../feature';

/**
 * Used in two forms by the horoscope row. Its added terms take the string as it is, so the
 * separator has to stay “、” like the rest of that list; its pattern swaps every “、” for “|” to get
 * alternatives. Names go into the pattern unescaped, so a character with a meaning in regular
 * expressions would change what it matches. The pattern puts an optional 座 after the name, then
 * wants a word such as 运势 or 今天 later on: a sign followed by 座今天 matches, while 今天 followed by the
 * sign does not. An empty name would let any text with 今天 match.
 */
const SIGNS = CONSTELLATIONS.map(({ name }) => name).join('、');
/**
 * Joined with “|” at once, because only the pattern uses it, and there it must stay inside a
 * group: bare, the first bar would cut the expression in two. Lowercasing matters since the
 * expression has no i flag, so a capital here would match only a capital in the text. The name
 * must be followed by one space and then today, tomorrow, this week or this month: for a sign
 * called leo, “leo this week” matches and “this week leo” does not. An empty name would leave an
 * empty alternative, and then “weather today” would match as well.
 */
const ENGLISH_SIGNS = CONSTELLATIONS.map(({ name }) => nameIn('en', name).toLowerCase()).join('|');
/** Of whose temples people know lots that the app doesn't have. */
const GODS =
  '妈祖、天后、观音、黄大仙、月老、吕祖、吕洞宾、车公、财神、土地公、城隍、地藏、佛祖、保生大帝、文昌、北帝、诸葛、诸葛神、浅草、浅草寺、六十甲子';

/**
 * A piece of pattern source, not an expression yet: the doubled backslash leaves \b in the string
 * for new RegExp, where a single one would become a backspace character. Both \b stand outside the
 * group, so they bound every alternative and not just the first and last. What godsBut returns is
 * joined unescaped and is read as pattern source. The row that uses this says there are no lots of
 * this temple, yet its English line counts Guandi’s among those the app has; a name for Guandi in
 * this list would therefore bring up the wrong answer.
 */
const ENGLISH_GOD = `\\b(?:wong tai sin|${godsBut('关圣帝君圣诞').join('|')})\\b`;
/**
 * Paired with ENGLISH_GOD in both orders, so the god may come before or after the word for the
 * lots. In “wong tai sin sticks” the god matches first, .* takes the space and “sticks” matches
 * here; “oracle of wong tai sin” goes through the other branch. The word boundaries keep “lot”
 * from being found in “slot” or “pilots”, and “chim” from being found in “chime”. With no i flag,
 * only lower-case text matches. The Chinese branch beside them has one order: 签 has to follow the
 * god’s name, as in 妈祖灵签. A god alone, without a word for lots, matches none of the three.
 */
const LOTS = '\\b(?:lots?|sticks?|oracles?|qian|cim|chim)\\b';

/** What people will ask for and the app doesn't have, with the place that comes nearest. */
export const MISSING: readonly Row[] = [
  ...(hasWidgets
    ? []
    : [
        {
          screen: 'daycard',
          zh: '没有桌面小组件',
          en: 'No widgets',
          line: {
            zh: '可以把日签存成图片，当壁纸用',
            en: 'A day card can be saved as a picture, for a wallpaper',
          },
          words: '小组件、小部件、桌面组件、桌面插件、锁屏组件、widget',
          alone: '桌面、锁屏、home screen',
          added: '桌面、锁屏、待办、打卡、日历、home screen、lock screen',
        },
      ]),
  ...(isPhone
    ? []
    : [
        {
          screen: 'anniversary',
          zh: '浏览器里读不了通讯录',
          en: 'No contacts in a browser',
          line: {
            zh: '装在手机上，可以从通讯录导入生日；这里一个一个添加',
            en: 'Installed on a phone, Lanshu imports their birthdays; here you add them one by one',
          },
          words:
            '通讯录、联系人、导入生日、批量导入、批量加、contact、address book、import birthday',
          added: '生日、导入、birthday、import',
        },
      ]),
  {
    screen: 'jieqi',
    zh: '没有天气预报',
    en: 'No weather forecast',
    line: {
      zh: '岚书不从网上取消息；节气、三伏和数九都有',
      en: 'Lanshu fetches nothing from the network. It does have the solar terms',
    },
    words: `
      天气、晴天、下雨、下雪、有雨、有雪、刮风、气温、多少度、台风、雾霾、空气质量、带伞、冷不冷、热不热、
      weather、rain、snow、temperature、forecast、umbrella、typhoon`,
    added: '今天、明天、冷、热、today、tomorrow',
    asked: /下.?[雨雪]/,
  },
  {
    screen: 'events',
    zh: '没有校历',
    en: 'No school calendars',
    line: {
      zh: '寒暑假和开学，各校自己定；把那天记成日程，就能倒数',
      en: 'Schools set their own holidays. Enter the day as an event to count down to it',
    },
    words: `
      寒假、暑假、校历、开学、
      back to school、放寒假、放暑假、学校放假、
      school holidays、summer holidays、winter break`,
    added: '学校、school',
    asked: [
      /(?:学校|幼儿园|孩子).*放假/,
      /(?:学校|幼儿园|[大中小]学|[初高]中).*开学/,
      /\bschools? .*\b(?:close|closed|start|open|off|break)$/,
    ],
  },
  {
    screen: 'solartime',
    zh: '没有日出日落的时刻',
    en: 'No sunrise or sunset',
    line: {
      zh: '「真太阳时」告诉你，当地的太阳走到几点了',
      en: 'True solar time tells how far the sun has come where you are',
    },
    words: `
      日出、日落、天黑、天亮、太阳下山、太阳落山、月出、潮汐、
      sunrise、sunset、sun rise、sun set、get dark、moonrise、tide`,
    added: '今天、明天、时间、today、tomorrow、time',
  },
  {
    screen: 'calendar',
    zh: '没有日食、月食和流星雨',
    en: 'No eclipses or meteor showers',
    line: {
      zh: '月相看万年历：农历初一是新月，十五前后是满月',
      en: 'For the moon see the calendar: a lunar month begins at new moon',
    },
    words:
      '日食、月食、流星雨、超级月亮、血月、天象、eclipse、meteor、meteor shower、supermoon、blood moon',
    added: '今年、明年、今晚、next、tonight',
  },
  {
    screen: 'solartime',
    zh: '没有世界时钟',
    en: 'No world clock',
    line: {
      zh: '「真太阳时」只显示你所在城市的时间',
      en: '“True solar time” shows the time of your own city alone',
    },
    words: '世界时钟、纽约时间、伦敦时间、当地时间、world clock、time difference、时差',
    asked: [
      /what(?:s the| is the)? time (?:is it )?in \w/,
      /(?:melbourne|sydney|tokyo|london|paris|toronto|vancouver|new york|beijing|singapore) time/,
      /time in (?:china|beijing|hong kong|taiwan|singapore|london|new york)/,
      /(?:美国|纽约|伦敦|英国|日本|澳洲|悉尼|加拿大|巴黎|法国|德国|洛杉矶|香港|台北|东京|新加坡|北京)(?:.*几点|现?在?的?时间$)/,
    ],
  },
  {
    screen: 'natal',
    at: { tab: 'transit' },
    zh: '没有每日星座运势',
    en: 'No daily horoscopes',
    line: {
      zh: '可以看「行运与小限」：当天的行星对照你自己的星盘',
      en: 'Transits show the day’s planets beside your own chart',
    },
    words: '星座运势、星座运程、每日星座、今日星座、horoscope、star sign today',
    added: `${SIGNS}、今天、明天、本周、本月、运势、today、daily、weekly、tomorrow`,
    asked: new RegExp(
      `(?:${SIGNS.replaceAll('、', '|')})座?.*(?:运势|运程|运气|今天|本周|本月)|\\b(?:${ENGLISH_SIGNS}) (?:today|tomorrow|this (?:week|month))`,
    ),
  },
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    zh: '没有幸运色和幸运数字',
    en: 'No lucky colours or numbers',
    line: {
      zh: '黄历里有当天的宜忌、吉时和财神方位',
      en: 'The almanac has the day’s advice, its lucky hours and directions',
    },
    words: `
      幸运色、幸运颜色、幸运数字、幸运号码、五行穿衣、穿衣、开运色、彩票、彩票号码、
      lucky color、lucky number、unlucky number、what to wear、lottery`,
    added: '今天、明天、颜色、today、color',
    asked:
      /穿.{0,4}(?:颜色|衣服|红的)|(?:手机号|电话号|号码|车牌).*(?:吉|凶|幸运|旺|好吗|好不好)|(?:what|which) color/,
  },
  {
    screen: 'calendar',
    zh: '没有尾号限行',
    en: 'No driving restrictions',
    line: {
      zh: '各地规定不一样，以当地交管的通知为准；星期几，万年历上看得到',
      en: 'Cities set them by weekday and plate number; ask the local traffic police',
    },
    words: '限行、限号、尾号、单双号、driving restriction、plate restriction',
    added: '今天、明天、车、几',
    asked: /限[行号]/,
  },
  {
    screen: 'holidays',
    zh: '没有高速免费的通知',
    en: 'No notices on toll roads',
    line: {
      zh: '往年春节、清明、五一、国庆假期小客车免费，元旦不免；以当年通知为准',
      en: 'Cars mostly go free over Spring Festival, Qingming, May 1 and October 1; check the year’s notice',
    },
    asked: /(?:高速|过路费|路桥费).*(?:免费|收费|要钱|免)|(?:免费|收费|免).*(?:高速|过路费)/,
  },
  {
    screen: 'classics',
    at: { tab: 'lot' },
    zh: '问一件事成不成',
    en: 'Will it work out?',
    line: {
      zh: '可以求支签，或者起一卦问问；成不成，还是看自己',
      en: 'Draw a lot or cast a hexagram. The rest is up to you',
    },
    asked: [
      /(?:(?:能|会).{0,6}(?:考[上过]|上岸|录取|升职|发财|复合|怀上|成功|中奖|找到(?:工作|对象)|嫁出去)|有(?:可能|希望|缘分|戏)吗)/,
      /\bwill (?:i|we|he|she|my \w+) (?:get|pass|find|win|marry|succeed|work out)\b/,
      /^should (?:i|we) (?:quit|leave|take|accept|stay|break up|say yes)\b/,
    ],
  },
  {
    screen: 'classics',
    at: { tab: 'lot' },
    zh: '没有掷筊',
    en: 'No moon blocks',
    line: { zh: '可以直接求签', en: 'Lots can be drawn without them' },
    words: '掷筊、掷杯、筊杯、圣杯、圣筊、掷茭、杯筊、moon block、jiaobei、poe',
  },
  {
    screen: 'classics',
    at: { tab: 'lot' },
    zh: '没有这一种签',
    en: 'No lots of this temple',
    line: {
      zh: `有${LOT_SETS.slice(0, 3)
        .map(({ title }) => title)
        .join('、')}等 ${LOT_SETS.length} 种签`,
      en: `There are ${LOT_SETS.length} others, Guandi’s among them`,
    },
    words: `${GODS.split('、')
      .map((god) => `${god}签、${god}灵签`)
      .join('、')}、wong tai sin`,
    asked: new RegExp(
      `(?:${GODS.replaceAll('、', '|')}).*签|${ENGLISH_GOD}.*${LOTS}|${LOTS}.*${ENGLISH_GOD}`,
    ),
  },
  {
    screen: 'kinship',
    zh: '没有继亲和干亲的称呼',
    en: 'No titles for step-relatives',
    line: {
      zh: '当面多半叫「叔叔」「阿姨」，亲近了就叫「爸」「妈」；干亲叫「干爸」「干妈」',
      en: 'Most people say 叔叔 (uncle) or 阿姨 (aunt), and 爸 or 妈 once they are close',
    },
    alone: `
      继父、继母、后爸、后妈、后爹、后娘、干爸、干妈、干爹、干娘、干儿子、干女儿、
      stepfather、stepmother、stepdad、stepmom、godmother、godfather`,
    added: '怎么称呼、叫什么、chinese、in chinese',
  },
  {
    screen: 'events',
    zh: '佛道日历里没有这位神明',
    en: 'Not in the Buddhist & Taoist calendar',
    line: {
      zh: '知道圣诞是哪天，可以建一个日程，选「农历每年」重复',
      en: 'If you know the day, enter an event and repeat it “Lunar yearly”',
    },
    alone: `
      三太子、太子爷、哪吒、中坛元帅、保生大帝、大道公、清水祖师、祖师公、广泽尊王、圣王公、郭圣王、开漳圣王、
      三山国王、王爷公、千岁爷、五府千岁、临水夫人、陈靖姑、七娘妈、床母、月老、月下老人、虎爷、济公、水仙尊王、
      法主公、青山王、田都元帅、双忠公、大众爷、有应公、境主公、金花娘娘、珍珠娘娘、洪圣、谭公、侯王、龙王、阎王、
      阎罗王、孙悟空、齐天大圣、铁拐李、蓝采和、曹国舅、张果老、巧圣先师、孙思邈、虚空藏菩萨、大日如来、不动明王、
      四面佛、天地父母、公婆母、花公花婆、地头爷、拜老爷、营老爷、老爷生、门神、电母、风神、海神、山神、无生老母、
      胡三太爷、
      nezha、monkey king、datuk kong、datuk gong、na tuk kong`,
    added: '生日、圣诞、诞、生、千秋、爷、公、拜、birthday',
  },
  {
    screen: 'daycard',
    zh: '没有祝福语',
    en: 'No collection of greetings',
    line: {
      zh: '过年说一句「新年快乐」就好；也可以把日签的图片发给亲友',
      en: 'At New Year people say 新年快乐, xīnnián kuàilè. A day card can be sent with it',
    },
    words: `
      祝福语、吉祥话、贺词、祝词、拜年短信、祝福短信、新年快乐、恭喜发财、
      greeting、new year wishes、gong xi fa cai、gong hei fat choy`,
    added: '过年、春节、新年、中秋、拜年、chinese new year、new year',
    asked: /(?:年|节|拜).*(?:说什么|怎么说|说点)|\b(?:say|wish|tell)\b.*\b(?:new year|festival)\b/,
  },
  {
    screen: 'classics',
    at: { tab: 'dream' },
    zh: '没有眼皮跳、打喷嚏的说法',
    en: 'No omens of eyes or sneezes',
    line: {
      zh: '眼皮跳多半是累了，早点睡；一直跳就去看医生。这里能查的是梦',
      en: 'A twitching eye is mostly a tired one; see a doctor if it goes on. Dreams can be looked up',
    },
    words: '眼跳、眼皮跳、左眼跳、右眼跳、打喷嚏、耳鸣、sneeze、sneezing',
    added: '左眼、右眼、预兆、什么意思、left、right',
    asked:
      /(?:眼皮?.{0,4}跳|打喷嚏|耳朵.{0,3}[烧热痒])|\beye(?:lid)?s? (?:is |are |keeps? )?twitch/,
  },
  {
    screen: 'destiny',
    zh: '没有看相',
    en: 'No palm or face reading',
    line: {
      zh: '可以按生辰排八字，看性格和运势',
      en: 'A Four Pillars chart reads your date and hour of birth instead',
    },
    words: '手相、面相、看相、看手相、看面相、痣相、摸骨、palm reading、palm、face reading',
  },
  {
    screen: 'anniversary',
    zh: '没有性格测试',
    en: 'No personality tests',
    line: {
      zh: '点开一个生日，能读到生肖和星座怎么说性格',
      en: 'Open a birthday to read what its signs are said to mean for character',
    },
    words: `
      mbti、九型人格、血型、生命灵数、性格测试、心理测试、性格分析、
      personality test、personality、enneagram、blood type、numerology、life path`,
  },
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    zh: '没有每年的飞星图',
    en: 'No chart of the flying stars',
    line: { zh: '黄历里有当天的九星', en: 'The almanac has the star of the day' },
    words: '飞星、飞星图、九宫飞星、流年飞星、flying star',
    added: '风水、今年、明年、图、chart',
  },
  {
    screen: 'events',
    zh: '不能共享日历',
    en: 'No shared calendars',
    line: {
      zh: '在日程页导出 .ics，发给家人，他们就能导入',
      en: 'Export your events as .ics on their page, and others can import them',
    },
    words: `
      共享、共享日历、共享日程、家庭日历、多人、邀请、
      share calendar、shared calendar、share events、share my calendar、invite、family calendar`,
    added: '日程、家人、一起用、family、events',
    asked: [
      /(?:日程|日历).*(?:给|发给).*(?:看|家人|老公|老婆)/,
      /(?:发给|分享).*(?:日程|日历)/,
      /(?:日程|日历)(?:发|分享|转)给/,
      /(?:和|跟).*(?:共享|共用|一起用)/,
      /\b(?:send|forward) .*\b(?:events?|appointments?)\b/,
    ],
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '没有计时器',
    en: 'No timer',
    line: { zh: '可以打卡，记下每天做了没有', en: 'Habits keep what you have done each day' },
    words: '番茄钟、秒表、计时、计时器、专注、timer、stopwatch、pomodoro、focus',
  },
  {
    screen: 'notes',
    at: { tab: 'memo' },
    zh: '没有账本',
    en: 'No expense tracker',
    line: {
      zh: '花了多少，可以写在当天的记事里',
      en: 'You can write down in the day’s notes what you spent',
    },
    alone: '钱、money',
    asked: /记个?账|花了多少钱?/,
    words: '记账、账本、花销、开销、支出、预算、expense、budget、spending',
  },
  {
    screen: 'notes',
    at: { tab: 'memo' },
    zh: '记事里放不了照片',
    en: 'No pictures in notes',
    line: { zh: '只能写字，一条最多 4000 字', en: 'A note is text alone, up to 4000 characters' },
    words:
      '照片、加照片、插图片、附件、录音、视频、添加图片、插入图片、photo、attach、attachment、video',
    added: '添加、图片、记事、日记、picture、notes',
  },
  {
    screen: 'tools',
    zh: '没有在线客服',
    en: 'No support desk',
    line: {
      zh: '怎么用，可以在这里搜；每样工具做什么，「工具」页上都写着',
      en: 'Ask this search how things are done. “Tools” says what each of them is for',
    },
    words: `
      客服、反馈、联系、投诉、建议、提意见、提个意见、人工、
      contact、support、feedback、contact us、report a bug`,
    added: '问题、作者、开发者、在线、bug',
  },
  {
    screen: 'settings',
    zh: '不会朗读',
    en: 'It doesn’t read aloud',
    line: {
      zh: '系统自带的读屏功能可以念；字也可以调大',
      en: 'Your device’s own screen reader does. The text can be made larger, too',
    },
    words:
      '朗读、念出来、读出来、旁白、盲人、read aloud、read out、voiceover、talkback、screen reader',
  },
  {
    screen: 'export',
    zh: '没有表格文件',
    en: 'No spreadsheets',
    line: {
      zh: '能导出的是 .ics 日历、打印的月历和备份文件',
      en: 'Lanshu exports .ics calendars, months to print and backups',
    },
    words: 'excel、csv、表格、电子表格、spreadsheet',
    added: '导出、export',
  },
];
