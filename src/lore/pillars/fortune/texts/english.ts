import { nameIn } from '@/daily/calendar/calendarNames';
import { GAN_WUXING } from '@/daily/calendar/ganZhi';
import type { StrengthLevel } from '../../strength';
import { groupElement } from '../../tenGods';
import type { FortuneTexts } from './fortuneTexts';

const PILLARS = {
  day: 'The day’s pillar',
  week: 'The pillar of this week’s month',
  month: 'The month’s pillar',
  year: 'The year’s pillar',
};

const LEVELS: Readonly<Record<StrengthLevel, string>> = {
  旺: 'strong',
  偏强: 'rather strong',
  中和: 'balanced',
  偏弱: 'rather weak',
  弱: 'weak',
};

export const ENGLISH: FortuneTexts = {
  adults: {
    比肩: {
      theme: 'there is much to do with your peers, and together you are quicker than alone',
      action: 'ask someone to lend a hand, and agree first on who does which part.',
    },
    劫财: {
      theme: 'good company, and money that is soon spent',
      action: 'write down on one list what you have lent and what you owe.',
    },
    食神: {
      theme: 'a light heart, and work that comes to something',
      action: 'finish what lies half done, and show it to someone.',
    },
    伤官: {
      theme: 'plenty of ideas, and no mincing of words',
      action: 'let an important message lie for a while, and read it again before you send it.',
    },
    偏财: {
      theme: 'chances come from outside, and go as fast as they came',
      action: 'if someone wants you in on a deal, ask first how much you could lose.',
    },
    正财: {
      theme: 'money matters want a steady hand, one thing at a time',
      action:
        'check what comes in and goes out each month; if a price needs discussing, bring it up.',
    },
    七杀: {
      theme: 'the load is heavy, and everyone wants it done soon',
      action: 'keep the hardest task for the hours when you are most awake.',
    },
    正官: {
      theme: 'rules and titles count for a lot',
      action: 'pick one form that is waiting for a stamp or a signature, and get it done.',
    },
    偏印: {
      theme: 'it is easy to lose yourself in a subject, and also to think too much',
      action: 'put the phone away for a while and learn something.',
    },
    正印: {
      theme: 'people are glad to look after you, and what you read stays with you',
      action: 'take something you are unsure of to a person with more years or experience.',
    },
  },
  children: {
    比肩: {
      theme: 'the child wants to be with others of the same age, and copies what they do',
      action: 'invite a child of about the same age to play, each with their own toys.',
    },
    劫财: {
      theme: 'the child wants to win, and won’t give up a toy once it is in hand',
      action: 'agree on taking turns before the game starts, and watch the clock yourself.',
    },
    食神: {
      theme: 'the child eats well, and loves to talk and draw',
      action: 'let the child choose a dish for dinner, and wash some of the vegetables.',
    },
    伤官: {
      theme: 'the child is full of ideas, and doesn’t much care for advice',
      action: 'instead of one more “no”, offer two things to choose from.',
    },
    偏财: {
      theme: 'the child can’t sit still, and wants to be out where things happen',
      action: 'go somewhere the child has never been; a food market counts, too.',
    },
    正财: {
      theme: 'the child takes good care of things, and likes each to be in its place',
      action: 'tidy a drawer together, and ask before you give old toys away.',
    },
    七杀: {
      theme: 'the child is bold, and in a hurry',
      action: 'teach something new in small steps, with a rest after each.',
    },
    正官: {
      theme: 'the child keeps to the rules, and minds what grown-ups say',
      action: 'keep one of the promises you have made to the child.',
    },
    偏印: {
      theme: 'the child likes to puzzle things out alone, and not to be interrupted',
      action: 'leave the child to play for a while, and don’t ask what the game is.',
    },
    正印: {
      theme: 'the child clings to you, and listens to reason',
      action: 'read a book together, then let the child tell you the story.',
    },
  },
  parts: [
    {
      key: 'career',
      name: 'Career',
      best: 'a good time to get on with the work you have put off.',
      worst: 'put a new plan on paper first, and don’t hurry to hand it in.',
    },
    {
      key: 'wealth',
      name: 'Wealth',
      best: 'ask for the money you are owed, and name your price.',
      worst: 'wait a few days before you buy anything big, and read a contract twice.',
    },
    {
      key: 'relationship',
      name: 'Relations',
      best: 'meet the people you have been wanting to see, and say what has been left unsaid.',
      worst: 'when one sharp word leads to the next, go and pour yourself a glass of water.',
    },
    {
      key: 'health',
      name: 'Health',
      best: 'you have energy to spare, so get off a few stops early and walk.',
      worst: 'get enough sleep and put off what is hard; if you feel unwell, see a doctor.',
    },
  ],
  childParts: [
    {
      key: 'relationship',
      name: 'Relations',
      best: 'go where there are other children; they will soon be playing together.',
      worst: 'when children quarrel, hear both sides out first.',
    },
    {
      key: 'health',
      name: 'Health',
      best: 'plenty of running about outside makes dinner taste good, too.',
      worst:
        'an early night, and a rest when playing gets tiring; if the child is unwell, see a doctor.',
    },
  ],
  focus: (period, pillar, god, theme) =>
    `${PILLARS[period]}, ${pillar}, stands for “${nameIn('en', god)}” (${god}) in this chart: ${theme}.`,
  best: (name, score, advice) => `Highest is ${name} (${score}): ${advice}`,
  worst: (name, score, advice) => `Lowest is ${name} (${score}): ${advice}`,
  onlyChildParts: 'For a child, only relations and health count. ',
  clash: (branch, clashing) =>
    `The branch ${branch} clashes with ${clashing} in the chart: take travel, a move or anything to be settled with others a little slower.`,
  action: (action) => `One thing you might do: ${action}`,
  basis: ({ period, luck, year, month, day, dayGan, strength }) => {
    const from = [
      luck
        ? `decade ${luck.ganZhi} (${luck.startYear}–${luck.endYear})`
        : 'no decade, as the year lies before the first or after the last',
      `year ${year}`,
      month && `month ${month}`,
      day && `day ${day}`,
      period === 'week' && 'mean of seven days',
    ];
    const likes = strength.favorable
      .map((group) => nameIn('en', groupElement(group, GAN_WUXING[dayGan])))
      .join(', ');
    return `Worked out from: ${from.filter(Boolean).join(', ')}; day master ${dayGan}, ${LEVELS[strength.level]}${likes && ` (favours ${likes})`}. What counts is the ten god, what the chart favours, and which branches join or clash.`;
  },
};
