import type { Told } from '@/lore/pillars/ages';
import type { MajorStar, Mutagen, PalaceName } from '@/lore/ziwei-engine/names';

/** The four kinds of temperament by which two charts are compared. */
export type Archetype = '开创' | '统筹' | '思辨' | '表达';

interface StarInPairs {
  archetype: Archetype;
  /** In the palace of marriage: what somebody looks for in another; 的人 follows. */
  looksFor: string;
  /** In the palace of fortune: what somebody does in free hours; 爱 comes before. */
  enjoys: Told;
}

export const STAR_IN_PAIRS: Record<MajorStar, StarInPairs> = {
  紫微: { archetype: '统筹', looksFor: '体面', enjoys: '讲究' },
  天机: { archetype: '思辨', looksFor: '聊得来', enjoys: '琢磨事情' },
  太阳: { archetype: '表达', looksFor: '热心', enjoys: '往热闹里去' },
  武曲: { archetype: '开创', looksFor: '靠得住', enjoys: '动手做东西' },
  天同: { archetype: '思辨', looksFor: '随和', enjoys: '窝着' },
  廉贞: { archetype: '开创', looksFor: '专一', enjoys: '玩个尽兴' },
  天府: {
    archetype: '统筹',
    looksFor: '稳当',
    enjoys: { child: '照老样子来', grown: '守着老习惯' },
  },
  太阴: { archetype: '思辨', looksFor: '温柔细心', enjoys: '安静待着' },
  贪狼: { archetype: '开创', looksFor: '有趣', enjoys: '试新鲜' },
  巨门: { archetype: '表达', looksFor: '有话直说', enjoys: '刨根问底' },
  天相: { archetype: '统筹', looksFor: '讲道理', enjoys: '收拾妥当再坐下' },
  天梁: {
    archetype: '思辨',
    looksFor: '老成可靠',
    enjoys: { child: '照看更小的', grown: '替人操心' },
  },
  七杀: { archetype: '开创', looksFor: '果断', enjoys: '找件难事做' },
  破军: { archetype: '开创', looksFor: '不怕变动', enjoys: '换个样子' },
};

interface ArchetypeText {
  /** The stars that make it. */
  family: string;
  /** Follows the person's name. */
  trait: Told;
}

export const ARCHETYPE: Record<Archetype, ArchetypeText> = {
  开创: {
    family: '杀破狼系',
    trait: { child: '动手快，说来就来，最不爱等', grown: '动手快，决断也快，最受不了拖' },
  },
  统筹: {
    family: '紫府相系',
    trait: { child: '喜欢样样有安排，也爱当小主人', grown: '看大局，讲分寸，要稳稳地把事安排好' },
  },
  思辨: {
    family: '机月同梁系',
    trait: { child: '心细，爱琢磨，喜欢慢慢来', grown: '心细，肯琢磨，看重说得来、过得从容' },
  },
  表达: { family: '巨日系', trait: '有话直说，爱讲道理，也带得动旁人' },
};

/** Two temperaments together, one of them perhaps a child's. A pair stands in one order only, so look for both. */
export const ARCHETYPE_PAIR_TEXT: Record<string, Told> = {
  '开创+开创': {
    child: '主意一样硬，谁先谁后轮着来，就争不起来。',
    grown: '主意一样硬，动手前先排好哪件事在前，就能并肩往前赶，半路也不会顶起来。',
  },
  '开创+统筹': {
    child: '一个跑在前头，一个在后面看着，配得正好。',
    grown: '一个开路，一个守摊，最能互补。开路的记得回头报个信，守摊的缺什么早些说。',
  },
  '开创+思辨': {
    child: '一个急着往前走，一个记得带水壶。',
    grown: '犹豫时有人推一把，走得急时有人补上漏掉的那一步。',
  },
  '开创+表达': {
    child: '凑在一起就热闹，说玩就玩，到点了要有人喊停。',
    grown: '凑在一起就热闹，说做就做。意见不合的时候只谈眼前这一件，去年的事不拿出来讲。',
  },
  '统筹+统筹': {
    child: '都喜欢有规矩，东西放哪里、几点做什么，一说就通。',
    grown: '目标和分寸都接近，日子过得客客气气。少一点客套，哪里不满意直接讲，反而亲近。',
  },
  '统筹+思辨': {
    child: '一个拿主意，一个出点子，不急不吵，能玩一下午。',
    grown: '一个拿总主意，一个在旁边出点子，古人说的主帅配参谋，都肯替对方着想。',
  },
  '统筹+表达': {
    child: '一个爱讲，一个爱安排；先听完再安排，两个人都高兴。',
    grown: '一个管里，一个管外，各得其所。爱讲的那一位要有人听完，管事的可以先放下手里的单子。',
  },
  '思辨+思辨': {
    child: '话不用说满就懂。各看各的书，坐在一处也很好。',
    grown: '话不用说满就懂。遇到大事容易一起犹豫，先约好哪天定下来，到期就选一个。',
  },
  '思辨+表达': {
    child: '一个爱说，一个会听，一个故事能讲很久。',
    grown: '一个会听，一个爱说，聊起来很顺。说的人放慢些，听的人把自己要什么也直说出来。',
  },
  '表达+表达': {
    child: '话题从来不缺，都抢着讲的时候，一人讲一段。',
    grown: '话题从来不缺，越聊越晚。争起来都想赢，可以换一换：先复述对方的意思，再讲自己的。',
  },
};

/**
 * One person's life palace lies on the branch of this palace of the other. On the same branch and on
 * opposite ones it is so for both, and the sentence says so itself.
 */
export const LIFE_OVERLAY_TEXT: Record<PalaceName, Told> = {
  命宫: '两个人的命宫在同一个地支，看事情的角度相近，话说一半就懂。',
  兄弟: '谁有事，另一个就来搭把手，事后也不提。',
  夫妻: '古人叫「命入夫妻」，容易自然走近，也格外留意彼此的一举一动。',
  子女: {
    child: '在一起轻松爱玩，画画、唱歌，总玩得到一处。',
    young: '在一起轻松爱玩，聊歌、聊剧、试新鲜东西，总接得上话。',
    grown: '在一起轻松爱玩，聊创作、聊晚辈、试新鲜东西，总接得上话。',
  },
  财帛: {
    young: '说到一起攒钱买什么，最有劲，也真的攒得下来。',
    grown: '谈挣钱、谈共同的目标时最有劲，事情也落得到实处。',
  },
  疾厄: '对方昨晚没睡好，一眼就看得出来。',
  迁移: '两个人的命宫正好相对，看事情常从两头看起，照得见对方没留意的一面。先找出一致的那几条，分歧就好谈了。',
  仆役: {
    child: '不分大小，玩什么都有商有量。',
    grown: '平起平坐，当朋友、当搭档都合适，分头做事也合得上。',
  },
  官禄: {
    young: '功课上能帮着出主意，对方卡住的题也会先来问。',
    grown: '工作上能帮着出主意，对方遇到难题也会先来问。',
  },
  田宅: {
    young: '一见面就像到了家，一起写作业、煮碗面都自在。',
    grown: '一见面就像到了家，适合一起过日常：买菜、做饭、收拾屋子。',
  },
  福德: '坐在一起就松下来，不用找话说。',
  父母: {
    child: '一个爱照看人，一个乐意被照看。',
    grown: '多一份照看，也像长辈那样肯包容；同一句话，提醒一遍就好。',
  },
};

/** One person's transformation of the birth year in a palace of the other; the rest say nothing. */
export const CROSS_MUTAGEN_TEXT: Record<Mutagen, Partial<Record<PalaceName, Told>>> = {
  禄: {
    命宫: '这是一份好意，在旁边待上一会儿，对方就觉得轻松。',
    夫妻: '小摩擦很快就过去，多半因为有人先笑了。',
    福德: { child: '一起待上一会儿，两个人都高兴。', grown: '累了一天，说几句话就缓过来。' },
    财帛: {
      young: '钱上帮得到忙，合买、凑份子都说得拢。',
      grown: '钱上帮得到忙，介绍生意、一起攒钱办件事都合适。',
    },
    官禄: '听到合适的机会，先想到对方。',
    迁移: {
      child: '一起出门最高兴，走远一点也不嫌累。',
      grown: '欣赏对方在外面的样子，结伴旅行、一起见人都愉快。',
    },
    田宅: { child: '一来，家里就热闹。', grown: '上门总带点吃的，临走把碗也洗了。' },
  },
  权: {
    命宫: {
      child: '两个人都想拿主意，一人定一回。',
      grown: '想帮对方拿主意，口气一重就显得强势；替对方安排之前，先商量。',
    },
    夫妻: '肯投入，肯担责任，也容易替两个人做决定；留几件让对方定。',
    福德: '能带动对方的兴致，劲头太足就成了催促。',
    财帛: {
      young: '添了这一把劲，攒钱的计划容易真的做起来。',
      grown: '添了这一把劲，预算、存款和计划容易真的做起来。',
    },
    官禄: {
      young: '对方背书、练演讲，有求必应，催得也紧。',
      grown: '对方改方案、练面试，有求必应，催得也紧。',
    },
  },
  科: {
    命宫: {
      child: '客客气气，一个说话，另一个听得进。',
      grown: '彼此敬重，争论起来也讲得出道理。',
    },
    夫妻: '相处温和体面，有了不满也肯坐下来谈。',
    福德: {
      child: '坐在一起看书、听故事，心就静下来。',
      grown: '对方心烦时能帮着理出头绪，劝得也中肯。',
    },
    财帛: '日常开支和杂事有条理，单据和日期都有人记得。',
    官禄: '看稿子、荐课程都帮得上，对方的学问和名声也跟着得益。',
  },
  忌: {
    命宫: {
      child: '飞星派看作很深的牵挂，一会儿不见就要找；走开以前，说一声几点回来。',
      grown: '飞星派看作很深的牵挂，关心多了会变成唠叨；有些事，可以不过问。',
    },
    夫妻: '投入深，期望也高；想要什么，直说出来。',
    福德: {
      child: '一句重话会记很久；先讲做得好的。',
      grown: '一句担心会让对方想很久；先讲做得好的。',
    },
    迁移: '这是从对面冲命宫，习惯和快慢有时会撞上；谁也不必改成对方那样。',
    官禄: {
      young: '替对方的功课操心多；分数的事，吃饭的时候先不提。',
      grown: '这是从对面冲夫妻宫，替对方的工作操心多；工作上的压力，别端上饭桌。',
    },
  },
};
