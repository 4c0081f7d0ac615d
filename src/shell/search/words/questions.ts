import { onceInARow } from '@/base/once';
import { spaced } from './normalize';
import { anyOf, latin } from './patterns';

/** How people ask for something. */
const ASKING = [
  // 帮我查一下
  '请问|关于|麻烦|帮我|帮忙|教我|告诉我|我?想(?:知道|问)|问一下|查[一询]?下?|看看?|一下|我[想要]?',
  // When, and how far away
  '是?什么时[候间]?|多久|多少[天日]?|[第初]?几[天号月日点分年个]?|周几|哪一?[天年月日里儿个种些号边]',
  '[今明后]年|现在|最近|下一?次|距离?|离|还有|开始|结束',
  // Where, why, what and how
  '在?哪[里儿]?|为什么|为何|是?什么(?:意思)?|谁|怎么[样办叫看用算弄改做说]?|怎样|如何',
  // Whether
  '没有|可以|不了|应该|需要|[行成中]吗$|(?<!开年?)会',
  '[的了是在给跟和与吗嘛呢吧啊呀么好个有叫能要该]',
  latin('whats?, when, whens, where, wheres, who, whos, which, why, hows?, much, many, long, days'),
  latin('is, are, am, was, will, would, should, can, could, does, do, did, have, has'),
  latin('i, im, we, you, it, its, there, the, my, me, our, your, an?, this, that'),
  latin('of, for, to, in, on, at, with, about, from, by, and, or, until, till'),
  latin(
    'please, show, find, tell, see, go, use, open, work, help, need, want, know, means?, meaning',
  ),
  '[?!,？！。，、]|\\.(?!\\d)',
].join('|');

/** What they want to do with it, and how they speak of it. */
const WANTING = [
  '(?<!梦)想(?!法)|添加|新[建增]|增加|加[上个]?|写|记下?|输入|录入|弄|设(?!备)|建|选|挑|找|使用|用',
  '设置|打开|开启|关[闭掉上]?|停[止掉]?|修?改|更换|切换|换成?|删[除掉]?|取消',
  '\\d+[年天]?|每[天日周月年][一二三四五六日]?|[这那今明]天',
  '家里人?|进去|一[个条]|安排|计划|日子|功能|一起|显示|[把问去来到还就都也再又很太最这那]',
  latin('add, new, set, up, change, turn, switch, get, make, create, enter, put'),
  latin('next, best, good, day, date, time'),
  '\\s',
].join('|');

const QUESTION = new RegExp(ASKING, 'g');
const ALL_QUESTION = new RegExp(`^(?:${ASKING})*$`);
export const ASIDES = new RegExp(`${ASKING}|${WANTING}`, 'g');

/** The words that say something by themselves. */
export const contentOf = (text: string): string => spaced(text.replace(ASIDES, ' '));

/** What is asked about: 中秋 in 中秋是哪天, "mid autumn" in "when is mid autumn". */
export const withoutQuestion = onceInARow((text) => spaced(text.replace(QUESTION, ' ')));

const MEANING = anyOf(
  '(?<!没有?|不好)意思|怎么回事|^(?!我的).*是什么|什么是',
  '\\bmean|\\bwhat(?:s| is| are)\\b(?! my)',
);

/** Who asks what a word means wants it explained, rather than the tool of that name. */
export const asksMeaning = (text: string): boolean => MEANING.test(text);

/** Whoever pastes a whole page asks nothing. */
const LONGEST_QUESTION = 30;

/**
 * What may be asked about: 会 is a part of the question in 会下雨吗, and of a name in 年会是哪天. So whatever stands
 * between questions counts, too.
 */
export const subjectsOf = onceInARow((text) => {
  if (text.length > LONGEST_QUESTION) return [withoutQuestion(text)];
  // Anna isn't "an Na".
  const places = [...text.matchAll(/(?<![a-z])|(?![a-z])/g)].map(({ index }) => index);
  const begins = places.filter((place) => isQuestion(text.slice(0, place)));
  const ends = places.filter((place) => isQuestion(text.slice(place)));
  const between = begins.flatMap((from) =>
    ends.filter((to) => to - from > 1).map((to) => text.slice(from, to)),
  );
  return [...new Set([withoutQuestion(text), ...between])];
});

const isQuestion = (text: string): boolean => ALL_QUESTION.test(text);
