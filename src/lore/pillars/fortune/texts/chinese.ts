import type { FortuneTexts } from './fortuneTexts';

const LABELS = { day: '流日', week: '本周所在流月', month: '流月', year: '流年' };

export const CHINESE: FortuneTexts = {
  adults: {
    比肩: {
      theme: '平辈往来多，几个人一起做，比一个人快',
      action: '找人搭把手，先说好谁做哪一段。',
    },
    劫财: {
      theme: '人多热闹，钱也容易花出去',
      action: '借出去的、欠着的，翻出来写成一张单子。',
    },
    食神: {
      theme: '心里松快，做得出东西来',
      action: '把做了一半的那样做完，拿给人看。',
    },
    伤官: {
      theme: '点子多，话也直',
      action: '要紧的消息写好了先放一放，读一遍再发。',
    },
    偏财: {
      theme: '外头的机会多，来得快，去得也快',
      action: '有人拉你入伙，先问最坏会赔多少。',
    },
    正财: {
      theme: '钱上的事宜稳，一笔一笔来',
      action: '对一遍每月固定的进账和开支，该谈的价开口谈。',
    },
    七杀: {
      theme: '担子重，催得也紧',
      action: '最难的那件，留给精神最好的时候。',
    },
    正官: {
      theme: '讲规矩、看名分的事多',
      action: '等着盖章签字的手续，先办掉一件。',
    },
    偏印: {
      theme: '适合一个人钻进去，也容易想多',
      action: '留一段不看手机的时间，学点东西。',
    },
    正印: {
      theme: '有人肯照应，书也读得进去',
      action: '哪件事拿不准，去问一位长辈或前辈。',
    },
  },
  children: {
    比肩: {
      theme: '爱跟同龄人一起，别人做什么就学什么',
      action: '约个年纪相仿的孩子来玩，玩具各带各的。',
    },
    劫财: {
      theme: '好胜，东西到了手不肯放',
      action: '玩之前先讲好轮流，大人看着时间。',
    },
    食神: {
      theme: '胃口好，爱说爱画',
      action: '晚饭让孩子挑一道菜，洗菜也交给他一份。',
    },
    伤官: {
      theme: '主意多，不大听劝',
      action: '少说一句「不许」，给两样让孩子自己挑。',
    },
    偏财: {
      theme: '坐不住，想出门看热闹',
      action: '带去一个没去过的地方，菜市场也算。',
    },
    正财: {
      theme: '爱惜自己的东西，喜欢样样有定数',
      action: '一起收拾一个抽屉，旧玩具问过再送人。',
    },
    七杀: {
      theme: '胆子大，性子也急',
      action: '新本事拆成几小段，学会一段就歇一会儿。',
    },
    正官: {
      theme: '守规矩，很在意大人怎么说',
      action: '答应过孩子的事，挑一件兑现。',
    },
    偏印: {
      theme: '爱一个人琢磨，不喜欢被打断',
      action: '由着孩子自己玩一阵，不去问在做什么。',
    },
    正印: {
      theme: '黏大人，道理也听得进去',
      action: '一起读本书，读完听孩子讲一遍。',
    },
  },
  parts: [
    {
      key: 'career',
      name: '事业',
      best: '搁着的正事，趁这时往前推一推。',
      worst: '新计划先写在纸上，不急着交出去。',
    },
    {
      key: 'wealth',
      name: '财运',
      best: '该收的款、该报的价，可以开口。',
      worst: '大件隔几天再买，合同多读一遍。',
    },
    {
      key: 'relationship',
      name: '人际',
      best: '想见的人约出来，拖着没说的话也好开口。',
      worst: '话赶话的时候，先去倒杯水。',
    },
    {
      key: 'health',
      name: '健康',
      best: '精神足，出门多走几站路。',
      worst: '觉睡够，难事往后挪；身上不舒服就去看医生。',
    },
  ],
  childParts: [
    {
      key: 'relationship',
      name: '人际',
      best: '带去人多的地方，容易玩到一起。',
      worst: '跟小朋友争起来，大人先听两边说完。',
    },
    {
      key: 'health',
      name: '健康',
      best: '多在外头跑跑，晚饭也吃得香。',
      worst: '早些睡，玩累了就歇；身上不舒服就带去看医生。',
    },
  ],
  focus: (period, pillar, god, theme) =>
    `${LABELS[period]}${pillar}，天干是日主的${god}：${theme}。`,
  best: (name, score, advice) => `${name}（${score}）高些：${advice}`,
  worst: (name, score, advice) => `${name}（${score}）低些：${advice}`,
  onlyChildParts: '孩子还小，只看人际和健康。',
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
