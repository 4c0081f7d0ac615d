/*
 * Supplies the Chinese wording for a fortune reading: advice by ten god and age, advice for
 * clashes by birth pillar, names for the four dimensions, and functions that set such pieces into
 * sentences. The functions only format what they are given. Choosing the god, the age group and
 * the dimension to speak of is left to the caller. Punctuation is shared between the two sides: a
 * theme comes without a full stop because `focus` adds it, whereas actions and clash advice bring
 * their own.
 */
import type { FortuneTexts } from './fortuneTexts';

/**
 * The pillar follows directly after the label, with no space or mark between them. The label for a
 * week is longer because the pillar shown is that of a single day, the Sunday before, and not one
 * that belongs to the week as a whole.
 */
const LABELS = { day: '流日', week: '本周看上周日的日柱', month: '流月', year: '流年' };

/**
 * Every entry by age has `child` and `grown`, while `young` and `old` appear only in some, so code
 * that reads the table cannot count on those two. Texts under `child` speak to the adult who looks
 * after the child. The keys of `clashes` are the four birth pillars, the same characters that
 * `clash` prints before 支.
 */
export const CHINESE: FortuneTexts = {
  advice: {
    比肩: {
      theme: {
        child: '爱跟同龄人一起，别人做什么就学什么',
        grown: '跟年纪相仿的人打交道多，几个人做，比一个人快',
        old: '熟人往来多，话头也多',
      },
      action: {
        child: '约个年纪相仿的孩子来玩，玩具各带各的。',
        grown: '找人搭把手，先说好谁做哪一段。',
        old: '重东西找人搭把手，自己说往哪儿放。',
      },
    },
    劫财: {
      theme: { child: '好胜，东西到了手不肯放', grown: '人多热闹，钱也容易花出去' },
      action: {
        child: '玩之前先讲好轮流，大人看着时间。',
        grown: '借出去的、欠着的，翻出来写成一张单子。',
        old: '来的人多，老花镜和钥匙先放回老地方。',
      },
    },
    食神: {
      theme: { child: '胃口好，爱说爱画', grown: '心里松快，做得出东西来' },
      action: {
        child: '晚饭让孩子挑一道菜，再帮着洗一把菜叶。',
        grown: '把做了一半的那样做完，拿给人看。',
        old: '做一样拿手的，请人来尝。',
      },
    },
    伤官: {
      theme: { child: '主意多，不大听劝', grown: '点子多，话也直' },
      action: {
        child: '少说一句「不许」，给两样让孩子自己挑。',
        grown: '要紧的消息写好了先放一放，读一遍再发。',
        old: '要紧的话先在心里过一遍，再拿起电话。',
      },
    },
    偏财: {
      theme: {
        child: '坐不住，想出门看热闹',
        grown: '外头的机会多，来得快，去得也快',
        old: '外头热闹，来找的人也多',
      },
      action: {
        child: '带去一个没去过的地方，菜市场也算。',
        young: '有人拉你一起买，先问用不用得上。',
        grown: '有人拉你入伙，先问最坏会赔多少。',
        old: '有人上门推销，不用开门，说一声不要就行。',
      },
    },
    正财: {
      theme: { child: '爱惜自己的东西，喜欢样样有定数', grown: '钱上的事宜稳，一笔一笔来' },
      action: {
        child: '一起收拾一个抽屉，旧玩具问过再送人。',
        young: '对一遍这个月的花销，用不上的会员先停掉。',
        grown: '对一遍每月固定的开支，嫌贵的开口谈谈价。',
        old: '存单、证件看一眼，还在老地方就好。',
      },
    },
    七杀: {
      theme: { child: '胆子大，性子也急', grown: '担子重，催得也紧', old: '事情来得急，旁人也催' },
      action: {
        child: '新本事拆成几小段，学会一段就歇一会儿。',
        grown: '最难的那件，留给精神最好的时候。',
        old: '谁来催，都先坐下喝口水再答。',
      },
    },
    正官: {
      theme: { child: '守规矩，很在意大人怎么说', grown: '要照规矩来的事多' },
      action: { child: '答应过孩子的事，挑一件兑现。', grown: '等着盖章签字的手续，先办掉一件。' },
    },
    偏印: {
      theme: {
        child: '爱一个人琢磨，不喜欢被打断',
        grown: '适合一个人钻进去，也容易想多',
        old: '适合一个人静一静，也容易想多',
      },
      action: {
        child: '由着孩子自己玩一阵，不去问在做什么。',
        grown: '留一段不看手机的时间，学点东西。',
        old: '留一段清静的时间，听一段爱听的。',
      },
    },
    正印: {
      theme: { child: '黏大人，道理也听得进去', grown: '有人肯照应，书也读得进去' },
      action: {
        child: '一起读本书，读完听孩子讲一遍。',
        young: '哪件事拿不准，去问一位老师，或者高一届的同学。',
        grown: '哪件事拿不准，去问一位过来人。',
        old: '从前的事，挑一件有趣的讲给人听。',
      },
    },
  },
  clashes: {
    年: {
      child: '去看老人、出远门，多带一套换洗的衣裳。',
      grown: '出远门、回老家的日子容易改，票买能退的。',
      old: '远处的人说要来，等人动身了再买菜。',
    },
    月: {
      child: '接送的人容易临时来不了，多约一个备着。',
      young: '课和约好的事容易换时间，出门前问一声还算不算。',
      grown: '排好的活容易改期，后头空出半天来。',
      old: '约好上门的人会改时间，饭照常吃，别干等。',
    },
    日: {
      child: '在外头过夜睡不踏实，带上用惯的枕头。',
      grown: '跟最亲近的人容易各想各的，几点、在哪儿，说出口对一遍。',
    },
    时: {
      child: '睡前那一阵容易闹，早点关灯讲故事。',
      grown: '快收尾的事容易返工，旧的那份别删。',
      old: '要出门办的事，天黑前办完。',
    },
  },
  parts: { career: '事业', wealth: '财运', relationship: '人际', health: '健康' },
  // For a day 甲子 whose stem is 正官 to a grown-up, this reads 流日甲子，天干是日主的正官：要照规矩来的事多。 A full stop
  // inside a theme would be doubled here.
  focus: (period, pillar, god, theme) =>
    `${LABELS[period]}${pillar}，天干是日主的${god}：${theme}。`,
  // Says only that the score is on the higher side. Nothing is compared here, so the caller must
  // already have picked the part.
  best: (name, score, advice) => `${name}（${score}）高些：${advice}`,
  worst: (name, score, advice) => `${name}（${score}）低些：${advice}`,
  // Gives the score without calling it high or low; otherwise it has the same shape as the two
  // sentences before it.
  even: (name, score, advice) => `${name}（${score}）：${advice}`,
  // The order of the arguments matters: first the branch of the calendar pillar, then the birth
  // pillar it meets. 子 against a day pillar on 午 gives 地支「子」与日支「午」相冲, followed by the advice for
  // 日.
  clash: (branch, { key, zhi }, advice) => `地支「${branch}」与${key}支「${zhi}」相冲：${advice}`,
  action: (action) => `不妨做一件事：${action}`,
  // States what the reading was calculated from. The parts that depend on the period may be
  // absent, and the sentence closes up around them without stray commas.
  basis: ({ period, luck, year, month, day, dayGan, strength }) => {
    // Runs from the longest span to the shortest. A missing month or day, or a period other than a
    // week, leaves a falsy item, which the filter removes before joining. A missing luck decade is
    // put into words instead, so the list always opens with a statement about it.
    const from = [
      luck ? `大运${luck.ganZhi}（${luck.startYear}-${luck.endYear}）` : '未起运或超出大运范围',
      `流年${year}`,
      month && `流月${month}`,
      day && `流日${day}`,
      period === 'week' && '按 7 个流日均值',
    ];
    // The groups are printed under their own names. If the chart favours none, the joined text is
    // empty and the whole bracket with 喜 is left out, rather than shown with nothing in it.
    const likes = strength.favorable.join('、');
    return `测算口径：${from.filter(Boolean).join('，')}，日主${strength.level}${likes && `（喜${likes}）`}；按流期干支对日主（${dayGan}）的十神、身强弱喜忌与原局地支合冲推算。`;
  },
};
