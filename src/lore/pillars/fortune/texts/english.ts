/*
 * Supplies the English wording for a fortune reading, with the advice tables and the sentence
 * functions side by side. The tables stay keyed by the Chinese names of gods and pillars, since
 * those are the values the program calculates with; English names are looked up only when a
 * sentence is put together. The tables and templates depend on each other's style: advice starts
 * in lower case because it follows a colon, and themes leave the full stop to `focus`. Pillars,
 * branches and the day stem are printed in Chinese characters.
 */
import { nameIn } from '@/daily/calendar/englishNames';
import { GAN_WUXING } from '@/daily/calendar/ganZhi';
import { LEVELS, PILLARS } from '@/lore/pillars/englishPillars';
import { groupElement } from '@/lore/pillars/tenGods';
import type { FortuneTexts } from './fortuneTexts';

/**
 * Each of these opens a sentence, hence the capital, and is followed by a comma and the pillar.
 * The entry for a week names the Sunday so that the pillar is not taken for one of the whole week.
 */
const PERIODS = {
  day: 'The day’s pillar',
  week: 'The pillar of the Sunday before this week',
  month: 'The month’s pillar',
  year: 'The year’s pillar',
};

/**
 * Each entry covers the same age groups as its Chinese counterpart: `child` and `grown`
 * throughout, `young` and `old` only in places. If a group is added in one language alone, readers
 * of the same age get advice of a different kind in the other. Child texts say “the child” and
 * address the adult, while the others say “you”.
 */
export const ENGLISH: FortuneTexts = {
  advice: {
    比肩: {
      theme: {
        child: 'the child wants to be with others of the same age, and copies what they do',
        grown: 'you see a lot of people your own age, and together you get things done sooner',
        old: 'familiar faces, and plenty to talk about',
      },
      action: {
        child: 'invite a child of about the same age to play, each with their own toys.',
        grown: 'ask someone to lend a hand, and agree first on who does which part.',
        old: 'let someone else carry what is heavy, and say where it goes.',
      },
    },
    劫财: {
      theme: {
        child: 'the child wants to win, and won’t give up a toy once it is in hand',
        grown: 'good company, and money that is soon spent',
      },
      action: {
        child: 'agree on taking turns before the game starts, and watch the clock yourself.',
        grown: 'write down on one list what you have lent and what you owe.',
        old: 'with so many people about, put your glasses and keys back in their place.',
      },
    },
    食神: {
      theme: {
        child: 'the child eats well, and loves to talk and draw',
        grown: 'a light heart, and work that comes to something',
      },
      action: {
        child: 'let the child choose a dish for dinner, and wash some of the vegetables.',
        grown: 'finish what lies half done, and show it to someone.',
        old: 'cook something you are good at, and have someone taste it.',
      },
    },
    伤官: {
      theme: {
        child: 'the child is full of ideas, and doesn’t much care for advice',
        grown: 'plenty of ideas, and no mincing of words',
      },
      action: {
        child: 'instead of one more “no”, offer two things to choose from.',
        grown: 'let an important message lie for a while, and read it again before you send it.',
        old: 'go over what you want to say once more before you pick up the phone.',
      },
    },
    偏财: {
      theme: {
        child: 'the child can’t sit still, and wants to be out where things happen',
        grown: 'chances come from outside, and go as fast as they came',
        old: 'there is a lot going on, and people drop in',
      },
      action: {
        child: 'go somewhere the child has never been; a food market counts, too.',
        young: 'if someone wants you to buy something together, ask first whether you need it.',
        grown: 'if someone wants you in on a deal, ask first how much you could lose.',
        old: 'if someone comes to the door to sell, say no without opening it.',
      },
    },
    正财: {
      theme: {
        child: 'the child takes good care of things, and likes each to be in its place',
        grown: 'money matters want a steady hand, one thing at a time',
      },
      action: {
        child: 'tidy a drawer together, and ask before you give old toys away.',
        young: 'look through what you spent this month, and cancel a subscription you don’t use.',
        grown: 'go through your regular bills; where one seems too high, ask for a better price.',
        old: 'check that your bank papers and documents are still in their old place.',
      },
    },
    七杀: {
      theme: {
        child: 'the child is bold, and in a hurry',
        grown: 'the load is heavy, and everyone wants it done soon',
        old: 'things come up suddenly, and people press for an answer',
      },
      action: {
        child: 'teach something new in small steps, with a rest after each.',
        grown: 'keep the hardest task for the hours when you are most awake.',
        old: 'sit down and have some water first, whoever is in a hurry.',
      },
    },
    正官: {
      theme: {
        child: 'the child keeps to the rules, and minds what grown-ups say',
        grown: 'there are rules to keep to',
      },
      action: {
        child: 'keep one of the promises you have made to the child.',
        grown: 'pick one form that is waiting for a stamp or a signature, and get it done.',
      },
    },
    偏印: {
      theme: {
        child: 'the child likes to puzzle things out alone, and not to be interrupted',
        grown: 'it is easy to lose yourself in a subject, and also to think too much',
        old: 'a good time to be by yourself, though it is easy to think too much',
      },
      action: {
        child: 'leave the child to play for a while, and don’t ask what the game is.',
        grown: 'put the phone away for a while and learn something.',
        old: 'keep a quiet hour for something you like to listen to.',
      },
    },
    正印: {
      theme: {
        child: 'the child clings to you, and listens to reason',
        grown: 'people are glad to look after you, and what you read stays with you',
      },
      action: {
        child: 'read a book together, then let the child tell you the story.',
        young: 'take something you are unsure of to a teacher or an older student.',
        grown: 'take something you are unsure of to someone who has been through it.',
        old: 'tell someone a good story from the old days.',
      },
    },
  },
  clashes: {
    年: {
      child: 'for a long trip or a visit to grandparents, pack a second set of clothes.',
      grown: 'long journeys and family visits tend to be moved; buy a ticket that can be refunded.',
      old: 'if someone is coming from far away, shop for dinner once they have set out.',
    },
    月: {
      child: 'whoever picks the child up may be held up; ask a second person to stand by.',
      young: 'lessons and meetings tend to be moved; check before you set out.',
      grown: 'work that was planned tends to be moved; leave half a day free after it.',
      old: 'whoever is to call at the house may come late; have your meal as usual.',
    },
    日: {
      child: 'it is hard to fall asleep in a strange bed; take the usual pillow along.',
      grown: 'you and those closest to you may mean different things; say when and where out loud.',
    },
    时: {
      child: 'bedtime may be noisy; put out the light early and tell a story.',
      grown: 'what is nearly finished may have to be done again; keep the old version.',
      old: 'do your errands before it gets dark.',
    },
  },
  parts: { career: 'Career', wealth: 'Wealth', relationship: 'Relations', health: 'Health' },
  // Shows the god twice, as an English name and in the original, so that the reader can match it
  // with a chart written in Chinese. With a day 甲子 and 正官 for a grown-up, the sentence ends in
  // “(正官) in this chart: there are rules to keep to.”
  focus: (period, pillar, god, theme) =>
    `${PERIODS[period]}, ${pillar}, stands for “${nameIn('en', god)}” (${god}) in this chart: ${theme}.`,
  // This claims a maximum but does not check it, so the part handed in must be the one with the
  // top score. The wording is stronger than the Chinese, which says only that the score is rather
  // high.
  best: (name, score, advice) => `Highest is ${name} (${score}): ${advice}`,
  // The counterpart for the minimum, under the same condition: the comparison has to be done
  // before the call.
  worst: (name, score, advice) => `Lowest is ${name} (${score}): ${advice}`,
  // Makes no claim about rank, so it stays true when parts share a score.
  even: (name, score, advice) => `${name} (${score}): ${advice}`,
  // The first branch is that of the calendar pillar; `key` and `zhi` come from the birth pillar.
  // The pillar's name is put in lower case because it stands in the middle of the sentence, and it
  // has to read well before “of birth”.
  clash: (branch, { key, zhi }, advice) =>
    `The branch ${branch} clashes with ${zhi}, that of the ${PILLARS[key].toLowerCase()} of birth: ${advice}`,
  // The action brings its own full stop, and its lower-case start fits after the colon.
  action: (action) => `One thing you might do: ${action}`,
  // Takes the same facts as the Chinese version and lists them in the same order, but translates
  // the level of strength and the favoured groups. A field added to one of the two has to be added
  // to the other if both languages are to tell the same story.
  basis: ({ period, luck, year, month, day, dayGan, strength }) => {
    // The absent month or day and the unused note on the seven days end up falsy and are filtered
    // out before the commas are set. For a week, the note tells the reader that the scores are a
    // mean, although the pillar named in `focus` is that of one day. Without a luck decade the
    // list says why, instead of skipping it.
    const from = [
      luck
        ? `decade ${luck.ganZhi} (${luck.startYear}–${luck.endYear})`
        : 'no decade, as the year lies before the first or after the last',
      `year ${year}`,
      month && `month ${month}`,
      day && `day ${day}`,
      period === 'week' && 'mean of seven days',
    ];
    // Unlike the Chinese text, which prints the groups themselves, this names elements. A group
    // has an element only in relation to the day master, so the element of the day stem is needed
    // for the conversion, and the same group comes out differently for another day stem. The list
    // keeps the order of `favorable`.
    const likes = strength.favorable
      .map((group) => nameIn('en', groupElement(group, GAN_WUXING[dayGan])))
      .join(', ');
    // The space before “(favours” belongs to the conditional piece. With no favoured group, both
    // disappear and the full stop follows directly after the level.
    return `Worked out from: ${from.filter(Boolean).join(', ')}; day master ${dayGan}, ${LEVELS[strength.level]}${likes && ` (favours ${likes})`}. What counts is the ten god, what the chart favours, and which branches join or clash.`;
  },
};
