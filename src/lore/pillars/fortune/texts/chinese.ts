import type { FortuneTexts } from './fortuneTexts';

const LABELS = { day: '流日', week: '本周所在流月', month: '流月', year: '流年' };

export const CHINESE: FortuneTexts = {
  advice: {
    比肩: {
      theme: {
        child: '爱跟同龄人一起，别人做什么就学什么',
        grown: '平辈往来多，几个人一起做，比一个人快',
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
        child: '晚饭让孩子挑一道菜，洗菜也交给他一份。',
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
        old: '有人上门推销，请他改天再来。',
      },
    },
    正财: {
      theme: { child: '爱惜自己的东西，喜欢样样有定数', grown: '钱上的事宜稳，一笔一笔来' },
      action: {
        child: '一起收拾一个抽屉，旧玩具问过再送人。',
        young: '对一遍这个月的花销，用不上的会员先停掉。',
        grown: '对一遍每月固定的进账和开支，该谈的价开口谈。',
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
      theme: { child: '守规矩，很在意大人怎么说', grown: '讲规矩、看名分的事多' },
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
        young: '哪件事拿不准，去问一位老师或学长。',
        grown: '哪件事拿不准，去问一位长辈或前辈。',
        old: '从前的事，挑一件有趣的讲给人听。',
      },
    },
  },
  parts: {
    career: {
      name: '事业',
      best: '搁着的正事，趁这时往前推一推。',
      worst: '新计划先写在纸上，不急着交出去。',
    },
    wealth: {
      name: '财运',
      best: {
        young: '借出去的钱，可以开口要了。',
        grown: '该收的款、该报的价，可以开口。',
        old: '想添的东西，挑一样买回来。',
      },
      worst: {
        young: '想买的先放几天，生活费分成四份花。',
        grown: '大件隔几天再买，合同多读一遍。',
        old: '大件隔几天再买，说得太好的便宜不急着信。',
      },
    },
    relationship: {
      name: '人际',
      best: {
        child: '带去人多的地方，容易玩到一起。',
        grown: '想见的人约出来，拖着没说的话也好开口。',
        old: '想起谁了，就打个电话，正说得上话。',
      },
      worst: { child: '跟小朋友争起来，大人先听两边说完。', grown: '话赶话的时候，先去倒杯水。' },
    },
    health: {
      name: '健康',
      best: {
        child: '多在外头跑跑，晚饭也吃得香。',
        grown: '精神足，出门多走几站路。',
        old: '精神足，趁太阳好，到外头坐坐走走。',
      },
      worst: {
        child: '早些睡，玩累了就歇；身上不舒服就带去看医生。',
        grown: '觉睡够，难事往后挪；身上不舒服就去看医生。',
      },
    },
  },
  focus: (period, pillar, god, theme) =>
    `${LABELS[period]}${pillar}，天干是日主的${god}：${theme}。`,
  best: (name, score, advice) => `${name}（${score}）高些：${advice}`,
  worst: (name, score, advice) => `${name}（${score}）低些：${advice}`,
  clash: (branch, clashing) =>
    `地支${branch}与原局${clashing}相冲，出门、搬动、跟人商量的事放慢半拍。`,
  action: (action) => `不妨做一件事：${action}`,
  basis: ({ period, luck, year, month, day, dayGan, strength }) => {
    const from = [
      luck ? `大运${luck.ganZhi}（${luck.startYear}-${luck.endYear}）` : '未起运或超出大运范围',
      `流年${year}`,
      month && `流月${month}`,
      day && `流日${day}`,
      period === 'week' && '按 7 个流日均值',
    ];
    const likes = strength.favorable.join('、');
    return `测算口径：${from.filter(Boolean).join('，')}，日主${strength.level}${likes && `（喜${likes}）`}；按流期干支对日主（${dayGan}）的十神、身强弱喜忌与原局地支合冲推算。`;
  },
};
