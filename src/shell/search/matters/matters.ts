/*
 * Builds the one list in which search looks up what somebody wants a good day for, from a wedding
 * to a lawsuit. Its rows come from three places: the matters of MATTERS, to which PICKED adds
 * people's words by key; further ones, made by other(); and those that the almanac merely warns
 * of, which get isOnlyAvoided. The last statement joins them in this order and turns their strings
 * into normalised lists, once, when the module loads. A new matter therefore needs only a row, and
 * whether it has a key decides if a day can be picked for it.
 */
import type { Bilingual } from '@/core/screen';
import { MATTERS, type Matter } from '@/lore/luckydays/luckyDays';
import { listed } from '../features/feature';
import { normalize } from '../words/normalize';

/** What people choose a day for, in the almanac's words and in theirs. */
export interface AskedMatter extends Pick<Matter, 'label' | 'en' | 'terms'> {
  /** Under this key one can pick a day for it. */
  key?: string;
  /** Whoever says these with a day asks whether it is a good one: 明天动土. */
  called: readonly string[];
  /** These may also be planned: 明天体检. */
  words: readonly string[];
  /** These mean it only where a good day is asked for: 坐船. */
  planned: readonly string[];
  /** The almanac names no days for it, only those to be kept free of it. */
  isOnlyAvoided?: true;
  /** Said before the days, where nobody should wait for them. */
  caution?: Bilingual;
}

/**
 * A row as it is written down: each of the three lists is one string with 、 between its entries,
 * so that a phrase with blanks, such as break ground, stays one entry. Every part may be left out:
 * contract, medical and friends have no called, so none of their words counts as asking for a good
 * day merely by standing beside a date. Where a word goes decides how readily it is taken for that
 * question, called the most and planned the least. Only caution has its final form here.
 */
type Words = Partial<Record<'called' | 'words' | 'planned', string>> & Pick<AskedMatter, 'caution'>;

/**
 * Shared by medical, 求嗣 and 针灸, whose words include 手术, 怀孕 and 扎针. Waiting for a better day could
 * do harm there, so the advice travels with the matter itself. A new matter that concerns the body
 * should carry it too.
 */
const HEALTH = { zh: '看病听医生的，别等日子', en: 'Go by your doctor, not by the day' };
/**
 * Goes with 纳财 alone, whose planned words reach from 存钱 and 收账 to 买彩票, 投资 and 借钱: a day that is
 * called good could be taken there for advice about money. Like HEALTH it is one object for both
 * languages.
 */
const MONEY = { zh: '花大钱别靠它来定', en: 'Don’t put money on it' };

/** The matters for which one can pick a day. */
const PICKED: Readonly<Record<string, Words>> = {
  wedding: {
    called: '结婚、嫁娶、领证',
    words: `
      婚期、婚礼、办喜事、摆酒、登记、娶媳妇、娶儿媳、娶亲、迎亲、接亲、成亲、嫁女、嫁闺女、过门、喜酒、婚宴、
      wedding、rom、solemnisation、solemnization、marry、married`,
    planned: '扯证、办婚事、办酒、接新娘、出嫁、完婚、再婚、复婚、marriage',
  },
  engage: {
    called: '订婚、定亲、提亲、下聘、纳采、过大礼、送彩礼',
    words: 'engagement、engaged',
    planned: '彩礼、聘礼、求婚、相亲、见家长、双方父母见面、propose、proposal',
  },
  move: {
    called: '搬家、搬新家、入宅、乔迁、入伙、入厝、进宅、移徙',
    words: '搬办公室、搬公司、搬写字楼、搬店、搬新房、住新房、新房、move、moving',
    planned: '搬进、搬过去、搬去、搬走、搬到、住进、housewarming、move in',
  },
  open: {
    called: '开业、开张、开市、启市',
    words: '开店、开铺、开门做生意、做生意、新店、开工、复工、open a shop',
    planned: '开门、营业、开公司、注册公司、剪彩、摆摊、grand opening、new shop、business',
  },
  travel: {
    called: '出行、出门、出远门',
    words: '远行、旅行、旅游、出差、回老家、travel、trip、journey、travelling、fly、flying、flight',
    planned: '坐飞机、坐火车、坐高铁、打工、回娘家、自驾、开车',
  },
  contract: {
    words: `
      签约、签合同、交易、提车、买车、提新车、交车、牵车、买房、过户、
      contract、buy a car、new car、car collection、collect car、buy a house`,
    planned: `
      签字、签协议、交房、收房、
      collect keys、collect my keys、key collection、卖房、租房、付定金、下定、交定金、卖车、拿车、新车、上牌、
      拖拉机、摩托车、电动车、房子卖、
      sign a、sign the、sign papers、signing、buy a flat`,
  },
  build: {
    called: '动土、装修、动工、破土动工',
    words: '盖房、起屋、建房、修造、装修开工、renovation、renovate、groundbreaking、break ground',
    planned:
      '盖新房、盖楼、起房子、翻修、修房、修屋、改造、工地开工、施工、build a house、start building',
  },
  bed: {
    called: '安床',
    words: 'new bed、婴儿床、装床、crib、cot、baby bed',
    planned: '摆床、新床、换床、挪床、移床、铺床、床垫、大床、the bed、a bed',
  },
  pray: {
    called: '祭祀、祈福、拜拜、上香、烧香、拜神',
    words: '光明灯、收惊、谢神、祭祖、上坟、扫墓、还愿、地基主、pray、offerings',
    planned: '酬神、烧纸、拜佛、许愿、去庙里、temple',
  },
  medical: {
    caution: HEALTH,
    words: '求医、治病、看病、手术、开刀、住院、体检、拔牙、剖腹产、剖宫产、surgery、operation',
    planned:
      '看医生、看牙、补牙、种牙、割双眼皮、整形、种植牙、doctor、hospital、dentist、c section',
  },
  haircut: {
    called: '理发、剪头、剪头发、剃头',
    words: '剪发、理头发、烫发、烫头、染发、剪胎发、胎发、胎毛、haircut',
    planned: '胎头、剪刘海、染头发、做头发、hair',
  },
  friends: {
    words: '会亲友、走亲戚、聚会',
    planned: '请客、请人吃饭、走亲访友、满月酒、百日宴、寿宴、摆酒席、visit relatives',
  },
};

/**
 * Makes a row for a matter without a key. First come the almanac's own terms, then the label in
 * Chinese and in English, so 作灶 has the label 砌灶 and “building a stove”. The last argument and
 * each string in it may be missing and fall back to an empty string: 分居 gives only planned, and
 * its called and words are empty. The terms are split here, the other strings only at the end,
 * where they are normalised as well. caution is spread in only where there is one, so that the
 * other rows lack the property altogether.
 */
const other = (
  terms: string,
  label: string,
  en: string,
  { called = '', words = '', planned = '', caution }: Words = {},
) => ({ label, en, terms: listed(terms), called, words, planned, ...(caution && { caution }) });

/** What else the almanac knows. */
const OTHERS = [
  other('安门、修门', '安门', 'fitting a door', {
    called: '安大门、装大门、装门、换大门',
    planned: '大门、防盗门、房门、换门、院门、door',
  }),
  other('破屋、拆卸、坏垣', '拆房', 'pulling down a house', {
    called: '破屋、拆卸、坏垣、拆旧房、拆老屋、拆房子',
    planned: '拆旧屋、拆老房、扒房、拆墙、砸墙、拆迁、拆除、推倒、demolish、demolition、tear down',
  }),
  other('启钻、修坟', '迁坟', 'moving a grave', {
    called: '启钻、启攒、移坟、起坟、捡骨、拾骨、拣骨、挪坟',
    planned: '坟、迁葬、迁墓、起骨、捡金、move a grave',
  }),
  other('修坟、立碑', '修坟立碑', 'mending graves', {
    called: '修坟、立碑、修墓',
    planned: '墓碑、石碑、竖碑、添土、圆坟、gravestone、tombstone',
  }),
  other('安葬、破土、入殓', '安葬', 'a burial', {
    called: '下葬、落葬、破土、入殓、入土为安',
    planned: '骨灰、埋骨灰、出殡、葬、火化、埋人、墓地、bury、burial、funeral、ashes、cremation',
  }),
  other('上梁、竖柱', '上梁', 'raising the beam', {
    called: '竖柱、架梁、立柱',
    planned: '大梁、房梁、立木',
  }),
  other('起基、定磉', '打地基', 'laying foundations', {
    called: '起基、定磉、下地基、打基础、挖地基',
    planned: '地基、奠基、foundation、foundations',
  }),
  other('盖屋、合脊', '盖屋顶', 'roofing', {
    called: '盖屋、合脊、封顶',
    planned: '屋顶、房顶、盖瓦、换瓦、铺瓦、浇顶、浇筑、roof',
  }),
  other('作灶', '砌灶', 'building a stove', {
    called: '作灶、打灶、安灶、修灶',
    planned: '灶台、新灶、换灶、厨房、开火、燃气灶、stove、kitchen',
  }),
  other('开光', '开光', 'a consecration', {
    called: '点眼',
    planned: '佛像、手串、请佛、佛牌、consecrate、consecration、bless',
  }),
  other('安香', '安香', 'setting up an altar', {
    called: '安神位、安香火、安神',
    planned: '神位、请神像、神像、香炉、佛龛、神龛、牌位、请财神、请神、供佛、altar、shrine',
  }),
  other('挂匾', '挂招牌', 'hanging a signboard', {
    called: '挂匾、挂牌匾',
    planned: '招牌、挂牌、牌匾、门头、signboard、shop sign',
  }),
  other('栽种', '种树种菜', 'planting', {
    called: '栽种、栽树',
    planned: `
      种树、栽果树、果树、种菜、种地、播种、插秧、下种、种花、种瓜、种豆、种玉米、种麦、春耕、栽、种葡萄、种西瓜、
      种花生、种土豆、种红薯、种蒜、种棉花、种水稻、种小麦、种草、
      plant、sow、garden`,
  }),
  other('伐木、架马', '砍树', 'felling trees', {
    called: '伐木',
    planned: '锯树、伐树、砍竹、放树、cut down a tree、cut down trees、fell a tree、fell trees',
  }),
  other('牧养、纳畜', '养牲口', 'keeping livestock', {
    called: '牧养、纳畜',
    planned: `
      牲口、牲畜、放牛、放羊、养羊、养牛、养猪、养鸡、买牛、买羊、买猪、抓猪崽、猪崽、猪仔、小猪、鸡苗、养狗、
      养猫、抱猫、领养、买狗、
      livestock、get a dog、get a cat、puppy、kitten、adopt`,
  }),
  other('造畜稠', '搭圈舍', 'building pens', {
    called: '造畜稠、搭猪圈、盖猪圈',
    planned: '猪圈、牛棚、羊圈、鸡窝、鸡舍、牛圈、barn、chicken coop、pen for',
  }),
  other('取渔、结网、畋猎、捕捉', '打鱼', 'fishing', {
    called: '取渔、畋猎',
    planned: '捕鱼、抓鱼、钓鱼、下网、撒网、打猎、hunting',
  }),
  other('掘井', '打井', 'digging a well', {
    called: '掘井、挖井',
    planned: '钻井、水井、修井、a well',
  }),
  other('开池、开渠、放水', '挖塘开渠', 'digging a pond', {
    called: '开池、开渠、挖鱼塘、挖塘',
    planned: '鱼塘、池塘、水渠、放水、鱼池、pond、pool',
  }),
  other('平治道涂、造桥', '修路架桥', 'levelling roads', {
    called: '平治道涂、造桥',
    planned: '修路、铺路、架桥、修桥、road、bridge',
  }),
  other('修饰垣墙、补垣、塞穴', '刷墙补墙', 'painting walls', {
    called: '修饰垣墙、补垣、塞穴',
    planned: '刷墙、补墙、粉刷、砌墙、围墙、院墙、贴瓷砖、贴砖、paint、wall',
  }),
  other('安机械', '装机器', 'installing machines', {
    called: '安机械',
    planned: '机器、装设备、空调、热水器、装电梯、machine、machines',
  }),
  other('乘船、造船', '坐船', 'boat trips', {
    called: '乘船',
    planned: '坐轮船、渡船、新船、买船、下水、出海、boat、cruise、ferry、sail',
  }),
  other('入学、习艺', '入学拜师', 'starting school', {
    called: '入学、习艺',
    planned:
      '开学、上学、报名、拜师、学艺、学车、考驾照、学手艺、上幼儿园、幼儿园、start school、kindergarten',
  }),
  other('赴任、见贵', '上任入职', 'taking office', {
    called: '赴任',
    planned: `
      上任、入职、报到、新工作、上岗、跳槽、面试、见领导、见客户、
      new job、start a job、start work、interview`,
  }),
  other('纳财、开仓、出货财、求财', '收钱', 'taking in money', {
    caution: MONEY,
    called: '纳财、求财',
    planned: `
      收账、要账、讨债、存钱、买彩票、投资、借钱、还钱、开仓、卖粮、进货、
      invest、investing、money、bank account`,
  }),
  other('置产', '置产', 'buying property', { planned: '买地、买铺面、买商铺、买店面、buy land' }),
  other('求嗣', '求子', 'praying for children', {
    caution: HEALTH,
    called: '求嗣',
    planned: '求孩子、备孕、送子观音、怀孕、要孩子、移植、试管、conceive、ivf',
  }),
  other('进人口', '添人口', 'adding to the household', {
    called: '进人口',
    planned: '认干妈、认干爹、认干亲、认亲、收养、过继、请保姆、招人、雇人、招工、nanny、hire',
  }),
  other('沐浴', '洗头洗澡', 'bathing', {
    called: '沐浴',
    planned: '洗头、洗澡、泡澡、泡温泉、wash my hair、wash hair、bath、bathe',
  }),
  other('整手足甲', '剪指甲', 'cutting nails', {
    planned: '指甲、修脚、美甲、nails、manicure',
  }),
  other('扫舍', '大扫除', 'house cleaning', {
    called: '扫舍',
    planned: '扫房、扫屋、扫尘、除尘、打扫、清洁、扫除、洗窗帘、clean the house、cleaning、sweep',
  }),
  other('裁衣、合帐', '做衣服', 'cutting clothes', {
    called: '裁衣',
    planned: '寿衣、嫁衣、做被子、缝被、买衣服、窗帘、sew、clothes、curtains',
  }),
  other('针灸', '针灸', 'acupuncture', {
    caution: HEALTH,
    planned: '扎针、拔罐、艾灸',
  }),
  other('冠笄', '成人礼', 'coming of age', { called: '冠笄', planned: '成年礼、及笄' }),
  other('解除', '除晦气', 'cleansing', {
    called: '解除',
    planned: '去晦气、驱邪、化解、消灾、get rid of bad luck',
  }),
  other('断蚁', '灭白蚁', 'clearing termites', {
    planned: '除虫、白蚁、灭蚁、灭鼠、termites、pest',
  }),
  other('割蜜', '取蜜', 'taking honey', { called: '割蜜', planned: '收蜜、honey' }),
  other('合寿木、开生坟', '备寿材', 'making one’s own coffin', {
    called: '合寿木、开生坟',
    planned: '寿材、棺材、寿坟、生坟、买墓地',
  }),
  other('分居', '分家', 'setting up separate homes', { planned: '分开住' }),
];

/** For these the almanac only warns. */
const AVOIDED = [
  other('探病', '探病', 'visiting the sick', {
    planned: '看病人、看望、去医院看、visit the sick、visit someone in hospital',
  }),
  other('词讼', '打官司', 'lawsuits', {
    called: '词讼',
    planned: '官司、起诉、上诉、告状、上法院、开庭、lawsuit、court',
  }),
];

/**
 * The order of the spreads matters: called starts empty and a PICKED row then overrides it, so
 * contract, which has none, keeps the empty string. The rows meet by matter.key; one in PICKED
 * under a key that MATTERS lacks is never read, and the compiler can't tell, as its keys are plain
 * strings. The closing map takes out the three strings and passes on the rest as it is, so terms
 * keep the almanac's spelling while the words to be compared are normalised. For build, called
 * ends as a list of four: 动土, 装修, 动工 and 破土动工.
 */
export const ASKED_MATTERS: readonly AskedMatter[] = [
  ...MATTERS.map((matter) => ({ ...matter, called: '', ...PICKED[matter.key] })),
  ...OTHERS,
  ...AVOIDED.map((matter) => ({ ...matter, isOnlyAvoided: true as const })),
].map(({ called, words, planned, ...matter }: Omit<AskedMatter, keyof Words> & Words) => ({
  ...matter,
  called: listed(called).map(normalize),
  words: listed(words).map(normalize),
  planned: listed(planned).map(normalize),
}));
