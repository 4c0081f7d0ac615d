/*
 * Turns an English dream into Chinese words, so that it can be looked up like one typed in
 * Chinese. The table is unfolded once, on loading, into a map from each English word to its
 * Chinese, and all its words go into one pattern. A text is put in lower case and loses its
 * hyphens, then each match is looked up in the map, in the order of the text: "A snake bit my
 * hand" becomes 蛇 咬 双手. Words that aren't in the table are dropped, and a repeated one is kept
 * each time.
 */
import { anyName } from '@/base/anyName';

/**
 * What people dream of and what happens in their dreams, in English and as Chinese says it today. The last are
 * things that the book can't know: who lost a phone isn't told of lost shoes.
 */
const WORDS = `
snake serpent python: 蛇
dragon: 龙
fish: 鱼
dog puppy: 狗
cat kitten: 猫
tiger: 虎
lion: 狮
leopard: 豹
wolf wolves: 狼
bear: 熊
elephant: 大象
monkey gorilla ape: 猴
horse: 马
donkey: 驴
camel: 骆驼
cow bull ox oxen buffalo: 牛
pig: 猪
sheep goat lamb: 羊
deer: 鹿
rabbit bunny bunnies: 兔
mouse mice rat: 老鼠
bird: 鸟
sparrow: 麻雀
crow raven: 乌鸦
crane: 鹤
peacock: 孔雀
parrot: 鹦鹉
phoenix: 凤
pigeon dove: 鸽
swallow: 燕
chicken hen rooster: 鸡
duck: 鸭
goose geese: 鹅
turtle tortoise: 龟
frog toad: 青蛙
crab: 蟹
shrimp prawn: 虾
clam shell: 贝壳
leech: 蚂蟥
bee wasp: 蜂
butterfly butterflies: 蝶
moth: 蛾
ant: 蚂蚁
cricket: 蟋蟀
dragonfly dragonflies: 蜻蜓
housefly flies: 苍蝇
worm bug insect maggot: 虫

water: 水
sea ocean: 海
river: 河
lake swimming swim: 湖
flood tsunami: 洪水
drowning drown drowned: 溺水
rain: 下雨
snow: 下雪
wind storm tornado hurricane typhoon: 刮风
thunder: 打雷
lightning: 闪电
rainbow: 虹
fog mist: 雾
cloud: 云
sky heaven: 天空
sun sunrise sunset: 太阳
moon: 月亮
star: 星
earthquake: 地震
mountain hill: 山
stone rock: 石
mud: 泥
field farm: 种地
forest wood: 森林
tree: 树
bamboo: 竹
flower: 花
grass: 草
garden park: 花园
fire: 火
firework: 烟花

tooth teeth: 牙
hair: 头发
haircut: 剪发
bald: 秃头
beard: 胡子
face: 脸
hand: 双手
finger: 手指
foot feet leg: 脚
blood bleeding: 血
wound wounded hurt injured injury: 受伤
naked nude: 裸
sick ill illness disease cancer hospital surgery: 病

death died die dying dead deceased corpse: 死人
coffin: 棺材
grave tomb cemetery: 坟
funeral: 葬礼
ghost demon devil zombie: 鬼
god goddess angel: 神仙
buddha: 佛
monk: 和尚
nun: 尼姑
temple church: 寺
king emperor president: 皇帝
queen princess prince: 皇后
boss celebrity: 老板
soldier army war: 打仗
thief thieves robber robbed burglar stolen: 小偷
prison jail arrested handcuffs: 坐牢
police court: 派出所

mother mom father dad parents grandma grandmother grandpa grandfather: 长辈
husband: 老公
wife: 老婆
brother: 兄弟
ex-boyfriend ex-girlfriend ex-husband ex-wife ex: 前任
boyfriend girlfriend crush: 男朋友
divorce divorced breakup: 离婚
cheating cheated cheat affair: 出轨
wedding marriage married marry marrying bride: 结婚
pregnant pregnancy: 怀孕
birth: 生孩子
baby babies child children kid son daughter: 孩子
sex: 做爱

chased chasing chase chases: 被追
running-away run-away escape escaping: 逃
getting-lost got-lost lost-my-way: 迷路
falling-out fell-out fall-out falls-out: 掉
falling fell fall fallen: 掉下
flying fly flew: 飞
climbing climb: 爬
fighting fight fought: 打架
arguing argument argue quarrel: 吵架
killing killed kill murder: 杀人
crying cry cried tears: 哭
laughing laugh: 笑
singing song dancing dance music: 唱歌
bite bit bitten biting bites: 咬
broken broke breaking break crash: 破
losing lose lost missing: 丢
finding found find: 捡
burning burnt burn: 着火
caught catch catching: 捉
white: 白
black: 黑
red: 红

exam test: 考试
school class classroom teacher homework: 上学
book: 书
letter: 写信
house home apartment: 房子
moving-house new-house: 搬家
wall: 墙
door gate: 门
well: 井
kitchen cooking stove: 厨房
toilet bathroom: 厕所
poop shit poo feces: 屎
pee urine peeing: 尿
shower bath bathing: 洗澡
bed: 床
pillow: 枕头
mirror: 镜
knife knives stabbed: 刀
sword: 剑
gun: 枪
needle sewing: 针线
scissors: 剪刀
clothes dress coat shirt: 衣
shoe: 鞋
hat: 帽
ring necklace jewellery jewelry earring bracelet: 首饰
money cash lottery: 钱
gold: 金
silver: 银
car train bus truck driving drive: 车
boat ship: 船
bridge: 桥
road street path: 路
market shopping mall: 超市
travel travelling trip: 旅行

food eating eat dinner: 吃饭
wine beer alcohol drunk: 酒
milk: 牛奶
honey: 蜂蜜
meat: 肉
bread cake bun: 馒头
fruit apple orange banana peach: 水果
grape: 葡萄
pear: 梨
melon watermelon: 瓜
vegetable: 菜
garlic: 蒜
rice: 米
bean: 豆

phone: 手机
computer laptop: 电脑
plane airplane airport: 飞机
elevator lift: 电梯
stair staircase: 楼梯
key: 钥匙
spider: 蜘蛛
whale shark: 鲸鱼
dolphin: 海豚
crocodile alligator: 鳄鱼
squirrel: 松鼠
panda: 熊猫
`;

/**
 * One entry for each English word, so the row of snake, serpent and python gives three that lead
 * to 蛇. A word that stood in two rows would keep the Chinese of the later one.
 */
const CHINESE = new Map(
  WORDS.split('\n').flatMap((row) => {
    // The blank rows between the groups have no colon; the defaults turn them into an empty word
    // with empty Chinese.
    const [words = '', chinese = ''] = row.split(': ');
    // Spaces part the words of a row, so a phrase is written with hyphens there and gets its
    // spaces back here: getting-lost is found as "getting lost".
    return words.split(' ').map((word) => [word.replaceAll('-', ' '), chinese] as const);
  }),
);
// Left by the blank rows. It has to go before the pattern is built, as an empty alternative could
// match at a bare word boundary.
CHINESE.delete('');

/**
 * The group holds the word without its plural ending, as the map has it: "churches" is looked up
 * as church. Other plurals, such as wolves, need their own place in the table. The boundaries keep
 * ant out of "want". "Fell out" has to be tried before "fell", or it would give 掉下 instead of 掉.
 * matchAll throws without the g flag.
 */
const KNOWN = new RegExp(`\\b(${anyName(CHINESE.keys())})(?:s|es)?\\b`, 'g');

/** What an English dream is about, in Chinese words: "my teeth fell out" is 牙 掉. Empty where none is known. */
export const dreamInChinese = (text: string): string =>
  [...text.toLowerCase().replaceAll('-', ' ').matchAll(KNOWN)]
    .map(([, word = '']) => CHINESE.get(word))
    .join(' ');
