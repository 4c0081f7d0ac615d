/*
 * Gives the verdict and the advice for a question, chosen by what it is about and by the tone of
 * the reading. The table has an answer for each pair of matter and tone, 27 in all, and answerTo
 * is the way to it from other files. Because the table is typed over both, a new matter or tone
 * doesn't compile until its answers are written. All the answers are in Chinese.
 */
import type { Matter } from './matters';
import type { Tone } from './reading';

/**
 * The two texts belong together: a change of tone changes both. Each is made of whole sentences
 * with their own full stop, so nothing has to be added when they are shown. Some advice has a duty
 * besides the tone: under `health` it mentions the doctor in all three tones, and under `lost` it
 * says each time to call the police if a person is missing. Keep that when rewording.
 */
interface Answer {
  /** Whether it can be done. */
  verdict: string;
  /** What the user can do about it. */
  advice: string;
}

/** The answers to each matter, which the user reads first. */
const ANSWERS: Readonly<Record<Matter, Readonly<Record<Tone, Answer>>>> = {
  general: {
    good: {
      verdict: '路是通的，照原来的打算往前走。',
      advice: '先办最要紧的那一件。',
    },
    mixed: {
      verdict: '办得动，只是中间会有一两处卡住。',
      advice: '能定的先定，拿不准的问清楚再定。',
    },
    hard: {
      verdict: '眼下推起来费力，不必硬来。',
      advice: '把材料、人手和退路理一遍，换个办法再试。',
    },
  },
  wealth: {
    good: {
      verdict: '钱上的事可以去谈，帮忙的比绊脚的多。',
      advice: '该收的款催一催，价钱和账期写进合同。',
    },
    mixed: {
      verdict: '帮忙的有，绊脚的也有：能做，别一次把力气和本钱用完。',
      advice: '先收回一部分账款，再谈下一笔生意。',
    },
    hard: {
      verdict: '这阵子先把钱看住，不急着出手。',
      advice: '大额投入能减就减，借出去的钱留好凭据。',
    },
  },
  career: {
    good: {
      verdict: '工作上推得动，有话可以开口。',
      advice: '想提的方案、想争取的位置，带上做成过的事去谈。',
    },
    mixed: {
      verdict: '有人托着，也有地方卡着，先别把话说满。',
      advice: '弄清这件事谁点头，再决定力气花在哪儿。',
    },
    hard: {
      verdict: '这阵子使劲多，见效少，先稳住。',
      advice: '换工作、提要求都留条退路，手上的活收好尾，简历慢慢备着。',
    },
  },
  love: {
    good: {
      verdict: '这段关系眼下是顺的，可以往前走一步。',
      advice: '想说的话，挑个两人都从容的时候说出来。',
    },
    mixed: {
      verdict: '有靠近的地方，也有拧着的地方，急不得。',
      advice: '先挑一件小事讲明白，旧账别一次算完。',
    },
    hard: {
      verdict: '眼下话容易说岔，慢一点好。',
      advice: '别逼对方表态，先听，再讲自己的难处。',
    },
  },
  health: {
    good: {
      verdict: '身体的底子撑得住，照现在这样养着。',
      advice: '作息、吃药和复查照常，别因为松快了就停；哪里不舒服，还是去看医生。',
    },
    mixed: {
      verdict: '有撑得住的一面，也有要当心的一面。',
      advice: '把哪天不舒服、吃过什么记下来，看医生时用得上。',
    },
    hard: {
      verdict: '身体这会儿要的是休息。',
      advice: '不舒服别硬扛，早些去看医生。',
    },
  },
  exam: {
    good: {
      verdict: '复习的路子对，照原来的进度走。',
      advice: '留两天给错题。',
    },
    mixed: {
      verdict: '有的分拿得稳，有的分还悬着。',
      advice: '有把握的题别丢分，弱的那一科每天补一点。',
    },
    hard: {
      verdict: '这一段学得吃力，先求稳。',
      advice: '保住基础题，难题只挑常考的练。',
    },
  },
  travel: {
    good: {
      verdict: '可以走，行程定下来吧。',
      advice: '票和住处早些订。',
    },
    mixed: {
      verdict: '能走，只是路上容易耽搁。',
      advice: '时间别排太满，转车留足余地，证件拍张照存着。',
    },
    hard: {
      verdict: '这趟路不大顺，别勉强。',
      advice: '非走不可，选白天的班次，把行程告诉家里人。',
    },
  },
  lost: {
    good: {
      verdict: '有线索，趁早去找。',
      advice: '从最后一次见到的地方倒着找，问问当时在场的人；要找的是人，边找边报警。',
    },
    mixed: {
      verdict: '线索有一些，还连不起来。',
      advice: '常去的地方再找一遍，失物招领处登记上；要找的是人，别等，先报警。',
    },
    hard: {
      verdict: '一时不好找，别光靠自己。',
      advice: '证件和银行卡先挂失；要找的是人，别等，先报警。',
    },
  },
  lawsuit: {
    good: {
      verdict: '局面对你有利，正好谈条件。',
      advice: '证据按时间理好，能调解就趁这时候。',
    },
    mixed: {
      verdict: '各有各的理，一时分不出高低。',
      advice: '问清律师哪几条站得住，再决定是打还是和。',
    },
    hard: {
      verdict: '硬打下去费力，先想想和解。',
      advice: '和律师把这笔账算一算，上诉和举证的期限别错过。',
    },
  },
};

/**
 * A plain lookup without a fallback: `general` is an answer of its own and doesn't step in for
 * other matters. For 'travel' and 'hard' it gives the verdict 这趟路不大顺，别勉强。 with the advice to
 * travel by day. The result is the object in the table and not a copy, so a caller must not change
 * it.
 */
export const answerTo = (matter: Matter, tone: Tone): Answer => ANSWERS[matter][tone];
