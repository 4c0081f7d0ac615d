import type { Matter } from './matters';
import type { Tone } from './reading';

/** What one can do about each matter as its reading comes out. */
const ANSWERS: Readonly<Record<Exclude<Matter, 'general'>, Readonly<Record<Tone, string>>>> = {
  wealth: {
    good: '该收的款可以去催一催，价钱和账期写进合同。',
    mixed: '想做的买卖分几步走：先收回一部分，再谈下一笔。',
    hard: '大额投入缓一缓，借出去的钱留好凭据。',
  },
  career: {
    good: '想提的方案、想争取的位置，带上做成过的事去谈。',
    mixed: '先弄清这件事谁点头，再决定力气花在哪儿。',
    hard: '换工作、提要求不必赶在这几天，手上的活先收好尾，简历慢慢备着。',
  },
  love: {
    good: '想说的话，挑个两人都从容的时候说出来。',
    mixed: '有没说开的地方，先挑一件小事讲明白，旧账别一次算完。',
    hard: '这几天别逼对方表态，先听，再讲自己的难处。',
  },
  health: {
    good: '作息、吃药和复查照常，别因为松快了就停。',
    mixed: '把哪天不舒服、吃过什么记下来，看医生时用得上。',
    hard: '先把休息排在前头，不舒服别硬扛，早些去看医生。',
  },
  exam: {
    good: '复习照原来的进度走，留两天给错题。',
    mixed: '有把握的题别丢分，弱的那一科每天补一点。',
    hard: '先保基础题，难题只挑常考的练。',
  },
  travel: {
    good: '行程可以定下来，票和住处早些订。',
    mixed: '时间别排太满，转车留足余地，证件拍张照存着。',
    hard: '能晚几天就晚几天；非走不可，选白天的班次，把行程告诉家里人。',
  },
  lost: {
    good: '从最后一次见到的地方倒着找，问问当时在场的人；要找的是人，边找边报警。',
    mixed: '常去的地方再找一遍，失物招领处登记上；要找的是人，别等，先报警。',
    hard: '别光靠自己找，证件和银行卡先挂失；要找的是人，别等，先报警。',
  },
  lawsuit: {
    good: '证据按时间理好，能调解就趁这时谈条件。',
    mixed: '先问清律师哪几条站得住，再决定是打还是和。',
    hard: '先和律师算一算和解的账，上诉和举证的期限别错过。',
  },
};

/** One sentence; for a general question there is nothing to say that the reading doesn't. */
export function answerTo(matter: Matter, tone: Tone): string {
  return matter === 'general' ? '' : ANSWERS[matter][tone];
}
