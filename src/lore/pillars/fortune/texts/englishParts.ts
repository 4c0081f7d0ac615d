/*
 * Holds the English advice for single areas of life, looked up by dimension, then ten god, then
 * whether the area is doing best or worst, and in many cases by age. It is data only, with no
 * logic of its own. The texts are written to follow the colon in the `best`, `worst` and `even`
 * sentences of the English wording, such as “Highest is Career (82): ”. That is why they start in
 * lower case and end with their own punctuation. A capital at the start or a missing full stop
 * would show up in the finished sentence.
 */
import type { PartTexts } from './fortuneTexts';

/**
 * All ten gods have `best` and `worst` under each of the four dimensions. An entry is either a
 * plain string, one text with no choice by age, or an object by age, so a reader must tell the two
 * apart before looking up an age. Every object has `grown`. Those under `career` hold just `young`
 * and `grown`, and none under `wealth` has `child`, so neither offers a text written for children.
 * Under `relationship` and `health` there are no plain strings, and `child` is always present,
 * worded for the adult in charge.
 */
export const ENGLISH_PARTS: PartTexts = {
  career: {
    比肩: {
      best: {
        young: 'compare answers with a classmate, and explain to each other the ones that differ.',
        grown: 'swap a trick of the trade with someone who does the same work.',
      },
      worst: {
        young: 'never mind which chapter the others have got to; open your own book.',
        grown: 'others want that job, too, so say early that you would like it.',
      },
    },
    劫财: {
      best: 'where places are few, sign up now and prepare afterwards.',
      worst: {
        young: 'take a picture of your notes before you lend them out.',
        grown: 'put your name and the date on your work before you pass it round.',
      },
    },
    食神: {
      best: {
        young: 'if an essay is going well, write another page.',
        grown: 'while it comes easily, make a spare or two for next time.',
      },
      worst: 'work you enjoy makes you forget the time; pin the due date where you can see it.',
    },
    伤官: {
      best: {
        young: 'you have another way to solve it than the teacher’s: write it in the margin.',
        grown: 'if the old way is clumsy, make a new one and put the two side by side.',
      },
      worst: {
        young: 'the steps you can’t be bothered to write down are where you lose marks.',
        grown: 'skip one tiresome step now, and you will be doing two later.',
      },
    },
    偏财: {
      best: {
        young: 'wherever someone is hiring, stop and ask about a summer job.',
        grown:
          'stay for a chat when you are out on an errand; that is where you hear the useful news.',
      },
      worst: {
        young: 'if you have joined three clubs, keep the one you look forward to.',
        grown: 'try one new thing at a time, and keep up the work you know.',
      },
    },
    正财: {
      best: {
        young: 'the basic exercises go fast and come out right, so do the whole page.',
        grown: 'the daily round goes quickly; keep the time you save for yourself.',
      },
      worst: {
        young: 'finish one workbook before you buy the next.',
        grown: 'that worn-out tool costs you time every day. Replace it.',
      },
    },
    七杀: {
      best: {
        young: 'enter the contest or go to the interview, and learn your opening lines by heart.',
        grown: 'take on the job nobody else will touch, and ask for some help with it.',
      },
      worst: 'before you say yes, ask when it is due at the latest, and how finished it has to be.',
    },
    正官: {
      best: {
        young: 'when you are called to the front, stand straight and speak to the back row.',
        grown: 'report what you have finished to whoever is in charge, with dates and figures.',
      },
      worst: {
        young:
          'pack your bag for an exam the night before, with the list of what is allowed beside you.',
        grown: 'rules change without anyone telling you; look for the latest version.',
      },
    },
    偏印: {
      best: 'read the obscure document to the end; the answer is often in the appendix.',
      worst: 'if you have thought of three ways and started none, start the first.',
    },
    正印: {
      best: {
        young: 'borrow last year’s papers from someone who sat them, and do one.',
        grown:
          'look through the notes of whoever did this before; much of it has been worked out already.',
      },
      worst: {
        young: 'your family may have found the number, but make the call yourself.',
        grown: 'waiting for a nod on everything takes weeks. Decide the small things yourself.',
      },
    },
  },
  wealth: {
    比肩: {
      best: 'split a big pack with someone: it is cheaper, and nothing goes off.',
      worst: 'settle who owes what for the ride and the meal before you part.',
    },
    劫财: {
      best: 'try the shop a friend keeps praising, but take only what you will use.',
      worst: 'before you lend money, think of a sum you could bear never to see again.',
    },
    食神: {
      best: {
        grown: 'people like the little things you make; put a price on one and see.',
        old: 'too many beans, or too much jam? Swap some with the neighbours.',
      },
      worst: {
        young: 'have your bubble tea every other day; what you save buys a pair of shoes.',
        grown: 'swap every other takeaway for something you cook.',
        old: 'every free sample tastes good. Buy one thing and go.',
      },
    },
    伤官: {
      best: {
        young: 'ask whether there is a student price; for tickets and laptops there often is.',
        grown: 'show the shop a rival’s offer; most will come down a little.',
        old: 'ask at the market stall if they will round it down. They often do.',
      },
      worst: 'if you bought it just to prove a point, keep the receipt: it can still go back.',
    },
    偏财: {
      best: {
        grown: 'photograph something you no longer use, and put it up for sale.',
        old: 'have someone who knows look at the old stamps or the furniture.',
      },
      worst: {
        young: 'set a number for mystery boxes and in-game draws, and stop there.',
        grown: 'everyone says it can only go up. Look again in a month.',
        old: 'skip the talk with the free gift; it is there to sell you something.',
      },
    },
    正财: {
      best: 'put a part aside the moment money comes in, then enjoy the rest.',
      worst: 'crossing town to save pennies costs more than it saves.',
    },
    七杀: {
      best: 'overcharged? Take the bill back, and ask for the difference.',
      worst: {
        grown: 'when a sale counts down the seconds, close the page and have a cup of tea.',
        old: 'if a caller presses you to send money, hang up and ask someone you trust.',
      },
    },
    正官: {
      best: {
        young: 'read the conditions of that grant; you may well meet them.',
        grown: 'check which tax refunds or benefits you are entitled to, and claim them.',
        old: 'ask at the town hall which pensioners’ benefits you haven’t claimed yet.',
      },
      worst: {
        young: 'take the library books back on time; the fine would buy a breakfast.',
        grown: 'pay fines and bills that are due; they only grow.',
        old: 'mark the date when the water and electricity are due; late payment costs extra.',
      },
    },
    偏印: {
      best: 'take your time at a second-hand stall; what others overlook may be just the thing for you.',
      worst: {
        young: 'watch the free lesson to the end before you pay for the course.',
        grown: 'an investment you don’t understand at the third reading isn’t for you.',
        old: 'a machine that is said to cure everything isn’t worth any price.',
      },
    },
    正印: {
      best: {
        young: 'put some of your spending money aside for the thing you have wanted for so long.',
        grown: 'when family offers to help out, agree whether it is a loan or a gift, and accept.',
        old: 'don’t save the good things you were given for best. Use them.',
      },
      worst: {
        young: 'write down three days of spending, and you will see where the money goes.',
        grown: 'a friend may have recommended the insurance; read the small print all the same.',
        old: 'before you sign a paper, have someone with good eyes read it out to you.',
      },
    },
  },
  relationship: {
    比肩: {
      best: {
        child: 'the child talks more on the way home with a friend than at the table.',
        grown: 'send an old classmate a photo from back then, and you will be talking again.',
        old: 'find an old photograph, and ring up someone who is in it.',
      },
      worst: {
        child:
          'two children want to walk in front: one leads on the way out, the other on the way back.',
        grown: 'can’t agree where to go or what to eat? Take turns to decide.',
      },
    },
    劫财: {
      best: {
        child: 'take a ball outside, and others will soon join in.',
        grown: 'when you get together for a meal, ask along one person you hardly know.',
      },
      worst: {
        child: 'if losing ends in tears, let them come, then ask if the game goes on.',
        young: 'when the whole chat is posting marks, you needn’t post yours.',
        grown: 'when the dinner table starts comparing salaries, ask how the sauce was made.',
        old: 'when a card game turns sour, sit out a round.',
      },
    },
    食神: {
      best: {
        child: 'let the child hand the biscuits round, and keep one.',
        young: 'bring a bag of snacks to share; the talk comes by itself.',
        grown: 'cook a little more than you need, and take a plate next door.',
        old: 'share a bowl of soup and a chat with someone who likes the same food.',
      },
      worst: {
        child: 'agree on three more goes down the slide, and then home.',
        grown: 'answer your messages, beginning with whoever has waited longest.',
        old: 'rather not go out? Ask them round to yours.',
      },
    },
    伤官: {
      best: {
        child: 'the child is good at doing voices: ask for a show after dinner.',
        grown: 'ask what nobody likes to ask; the whole room will be relieved.',
      },
      worst: {
        child: 'if the child answers back in front of guests, talk about it once they have left.',
        grown: 'keep criticism for when there are only the two of you.',
      },
    },
    偏财: {
      best: {
        child: 'take the child along to see relatives; even strangers may get a hello.',
        grown:
          'say yes to a last-minute invitation, if only for half an hour, and meet someone new.',
      },
      worst: {
        child: 'one visit a day is enough; a tired child hides from everyone.',
        grown: 'if you have said yes in two places, cancel one in good time.',
        old: 'if visitors stay long, say that you are going to lie down; nobody will mind.',
      },
    },
    正财: {
      best: {
        child:
          'a favourite toy may be lent out at last; go along when it is time to fetch it back.',
        grown: 'remember what a friend likes to eat, and bring some when you pass the shop.',
      },
      worst: {
        child: 'a toy needn’t be shared; bring another that two can play with.',
        young: 'for a joint present, agree what each of you pays before you buy it.',
        grown: 'not sure what to spend on a present? Go by what they last gave you.',
      },
    },
    七杀: {
      best: {
        child: 'if the child stood up for a smaller one, say at home how good that was.',
        grown: 'when someone is made to look foolish, say something kind and change the subject.',
      },
      worst: {
        child: 'after a shove, part them first, then ask what happened.',
        grown: 'walk your temper round the block, and then go on talking.',
        old: 'after a cross word, go and water the plants, and come back.',
      },
    },
    正官: {
      best: {
        child: 'go with the child to thank a teacher in person.',
        young: 'knock at the teacher’s door and ask; it is quicker than a message.',
        grown: 'come a little early to dinner with older relatives, and lay the table.',
        old: 'when neighbours ask you to settle a dispute, both sides will listen.',
      },
      worst: {
        child: 'give five rules at once, and the child remembers the last.',
        grown: 'ask a latecomer about the journey before you mention the time.',
      },
    },
    偏印: {
      best: {
        child: 'a child who is silent in a crowd may talk a lot with one guest.',
        grown: 'take a quiet friend to a bookshop, and each browse on your own.',
        old: 'with a friend who says little, it is enough to sit side by side in the sun.',
      },
      worst: {
        child:
          'if the child says “nobody plays with me”, hear the whole story before you offer comfort.',
        grown: 'a slow reply mostly means a busy day. Don’t count the minutes.',
        old: 'whoever doesn’t pick up is probably out; try again after dinner.',
      },
    },
    正印: {
      best: {
        child: 'make a video call to someone the child misses, and let the child hold the phone.',
        grown: 'if a friend offers to help, say yes, and name one thing.',
        old: 'if young people want to carry your bag, let them.',
      },
      worst: {
        child:
          'when someone asks the child a question, count to five before you answer it yourself.',
        grown: 'good advice is welcome once, and tiresome the third time.',
      },
    },
  },
  health: {
    比肩: {
      best: {
        child: 'a whole band of children to run with; take a dry shirt along.',
        grown: 'you feel strong, so carry the heavy blankets out to air.',
        old: 'if your legs feel good, walk with a friend to the park that is a little further.',
      },
      worst: {
        child: 'the others may go without a coat; bring one all the same.',
        grown: 'others may run ten kilometres; walk for a while when you get tired.',
        old: 'others may take the stairs in one go; stop on the landing.',
      },
    },
    劫财: {
      best: {
        child: 'two children and a skipping rope: whoever loses count starts again.',
        grown: 'stand in when a team is one player short, and work up a sweat.',
        old: 'join the back row of those who exercise in the park, and follow along.',
      },
      worst: {
        child: 'when everybody is having ice cream, agree on one each.',
        young: 'the others may play all night. Go home and sleep.',
        grown: 'when the whole table is drinking, have tea in your glass.',
        old: 'others may fill your plate; leave what is too much.',
      },
    },
    食神: {
      best: {
        child: 'the child will try a new dish now; one small bite will do.',
        grown: 'you have an appetite, so sit down to breakfast and take your time.',
      },
      worst: {
        child: 'after a snack so close to dinner, half a plate is enough.',
        grown: 'if you fancy something sweet at midnight, brush your teeth and it will pass.',
        old: 'cake goes down too easily; cut the slice in two and put half away.',
      },
    },
    伤官: {
      best: {
        child: 'put on a song and let the child dance, without showing any steps.',
        grown: 'if you can’t sit still, put on some music and mop the floor to it.',
        old: 'sing a song or two; it does your breathing good.',
      },
      worst: {
        child: 'after so much shouting, give some warm water, and play something quiet.',
        grown: 'so much talking makes your throat sore; keep some water at hand.',
      },
    },
    偏财: {
      best: {
        child: 'go to the park without toys: there are leaves, and puddles.',
        grown: 'when you have errands, get off a stop early and walk.',
        old: 'stroll round the market: that is your walk, and dinner, too.',
      },
      worst: {
        child: 'outings run past mealtimes; put a sandwich in the bag.',
        grown: 'restaurant food is rich; add a dish of plain vegetables.',
        old: 'when you have been out for a while, find a bench and drink something.',
      },
    },
    正财: {
      best: {
        child: 'the child gets sleepy on time, and won’t mind if the light goes out early.',
        grown: 'go to bed when you get sleepy, and you will wake before the alarm.',
        old: 'take the walk you know by heart, once more after dinner.',
      },
      worst: {
        child: 'the shoes still look new, but if they pinch, it is time for the next size.',
        grown: 'if a tooth hurts, see a doctor now; it costs more if you wait.',
        old: 'throw out the medicines that are past their date, even the full boxes.',
      },
    },
    七杀: {
      best: {
        child: 'let the child climb; stand underneath, and say “careful” less often.',
        grown: 'you are full of energy: warm up for ten minutes before you use it.',
        old: 'if you feel fit, do your morning exercises to the end.',
      },
      worst: {
        child: 'fast runners fall; have a look at those shoelaces.',
        grown: 'people in a hurry get hurt; put your phone away on the stairs.',
        old: 'if you get up at night, put on the light and sit for a moment before you stand.',
      },
    },
    正官: {
      best: {
        child: 'teeth get brushed without a reminder; let the child choose a new toothbrush.',
        young: 'treat your run like a lesson, and be there on time.',
        grown: 'ring up and make the appointment for your check-up.',
      },
      worst: {
        child: 'when a nose nearly touches the paper, look out of the window together.',
        young: 'after a long lesson, spend the break on your feet.',
        grown: 'you sit for hours without noticing; stand up whenever the phone rings.',
        old: 'you sit for hours without noticing; get up and fill the kettle.',
      },
    },
    偏印: {
      best: {
        child: 'a tired child lies down without being told; leave a blanket within reach.',
        grown: 'stretch on your own, slowly, to nobody’s count.',
        old: 'sit and circle your wrists and ankles, in any order you like.',
      },
      worst: {
        child: 'if the child still has something to tell when the light is out, stay and listen.',
        grown:
          'looking up symptoms at night only frightens you; write them down and ask a doctor in the morning.',
        old: 'ask the doctor before you try a home remedy, however well it is spoken of.',
      },
    },
    正印: {
      best: {
        child:
          'the child sleeps soundly; on a morning without school, nobody needs to wake anyone.',
        grown: 'if someone asks you over for soup, go.',
      },
      worst: {
        child: 'a child can be wrapped up too well: feel whether the neck is damp.',
        grown: 'once you lie down you won’t get up; leave the charger across the room.',
        old: 'once you sit down you stay there; leave the remote control where you have to fetch it.',
      },
    },
  },
};
