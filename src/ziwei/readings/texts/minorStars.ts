import type { MinorStar, PalaceName } from './names';

/** Minor stars say the same in palaces of one kind. */
export type PalaceKind = 'self' | 'people' | 'property' | 'outside' | 'health';

export const PALACE_KIND: Record<PalaceName, PalaceKind> = {
  命宫: 'self',
  兄弟: 'people',
  夫妻: 'people',
  子女: 'people',
  财帛: 'property',
  疾厄: 'health',
  迁移: 'outside',
  仆役: 'people',
  官禄: 'outside',
  田宅: 'property',
  福德: 'self',
  父母: 'people',
};

/** The nature follows the star's name and 是; then comes what it says in a palace of that kind. */
export const AUX: Partial<Record<MinorStar, Record<PalaceKind | 'nature', string>>> = {
  天马: {
    nature: '主走动的星',
    self: '同一个地方待久了容易心烦，走一走反而有主意。难下决定的事，留到散步或坐车时想。',
    people: '这一宫说到的人多半常年在外跑，聚少离多。定一个固定通话的日子，比想起来再打靠得住。',
    property:
      '钱和住处常跟着人走，跑得勤进账多，搬一次家也花掉一笔。换地方之前，把押金、路费和空租的日子先算进去。',
    outside:
      '事情往往不在一张桌子上做完，外勤、采购、跨城的项目都合适。证件和换洗衣服单放一个包，说走就走。',
    health: '作息容易跟着行程变，赶路时三餐没有准点。挑一双合脚的鞋，包里备一份能当饭吃的东西。',
  },
  擎羊: {
    nature: '带锋刃的煞星',
    self: '性子多半刚直，话说得准，也容易伤人。气头上只讲发生了什么，不讲对方是什么样的人。',
    people: '彼此都不大肯先让，小事也容易顶起来。说好一句停战的话，谁先说都算数。',
    property:
      '钱常从竞争里挣来，也容易为分账、装修、邻里的事起争执。说定的数目当场写下来，两边各留一份。',
    outside:
      '下手又快又硬，外科、机械、谈判这些讲究准头的行当正用得上它。出门办事多备一套方案，碰了钉子不必硬闯。',
    health: '古书拿它说割伤、磕碰和动刀。刀具、工具用完归位，做饭和开车都别赶那一分钟。',
  },
};

/** The minor stars that can be master of a chart's soul or body, in the form of the major ones. */
export const MASTER_KEYWORD: Record<string, string> = {
  禄存: '谨慎与积蓄',
  文曲: '才艺与情致',
  火星: '热烈与冲劲',
  文昌: '学识与条理',
};

/** What the stars of a decade, a year, a month or a day bring, by the last character of the name. */
export const FLOW_STAR: Record<string, string> = {
  马: '走动、换地方',
  解: '僵局松动',
};
