/** What people type today, in Simplified characters, and the words that the book has for it, in either script. */
export const DREAM_SYNONYMS = wordLists({
  掉牙: ['齿落', '牙落', '牙齿落', '齿'],
  牙: ['齿'],
  牙齿: ['齿', '牙'],
  头发: ['头发', '髮'],
  掉头发: ['发落', '髮'],
  下雨: ['雨'],
  房子: ['屋', '宅', '舍'],
  钱: ['钱', '金银'],
  结婚: ['嫁', '娶', '婚'],
  怀孕: ['孕'],
  考试: ['黄甲', '读书', '文书', '文章', '笔'],
  死人: ['死人', '尸', '死者'],
  我死了: ['自死皆'],
  自己死了: ['自死皆'],
  棺材: ['棺'],
  洪水: ['大水', '水绕', '江海', '落水', '有水'],
  被追: ['逐', '追', '逃'],
  飞: ['飞'],
  车: ['车'],
  鞋: ['履', '鞋'],
  月亮: ['月'],
  太阳: ['日'],
  老虎: ['虎'],
  狗: ['犬', '狗'],
  猫: ['猫'],
  老鼠: ['鼠'],
  下雪: ['雪'],
  坟墓: ['墓', '冢'],
  厕所: ['厕'],
  大便: ['粪', '屎'],
  洗澡: ['浴', '洗'],
  没穿衣服: ['无衣', '裸体'],
  孩子: ['小儿'],
  小孩: ['小儿'],
  佛: ['佛'],
  虫: ['虫'],
  搬家: ['搬移', '迁移'],
  吵架: ['相骂', '骂'],
  打架: ['相打'],
  迷路: ['通路', '道路'],
  地震: ['地动', '地裂'],
});

/** Words that hold a shorter one and are something else: who dreamt of water saw no buffalo. */
export const OTHER_THINGS = wordLists({
  水: ['水牛', '水蛭'],
  牙: ['牙木梳'],
});

/** What users type may be any text, also the name of something that every object has. */
function wordLists(lists: Record<string, string[]>): ReadonlyMap<string, readonly string[]> {
  return new Map(Object.entries(lists));
}
