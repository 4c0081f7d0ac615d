import type { Stem } from '@/daily/calendar/ganZhi';
import type { DayMasterStrength, StrengthLevel } from '../../strength';

/** What each stem stands for in nature, and how somebody like that tends to be. */
export const STEM_TEXT: Record<Stem, string> = {
  甲: '甲是长得笔直的大树。为人正直，肯担责任；认准的原则不大肯绕，有时吃亏在少拐一个弯。',
  乙: '乙是花草和藤蔓，看着软，总找得到往上攀的地方。别人的力也借得到，只是选择一多，就拿不定主意。',
  丙: '丙是太阳。热情坦率，想到就说；兴头来得快，去得也快。',
  丁: '丁是灯烛，也是星光。外表温和，心里清楚，照顾人看得见细处，也等得起。',
  戊: '戊是高山，也是城墙。稳重，靠得住，容得下别人的脾气；决定下得慢，下了就难改。',
  己: '己是种得出庄稼的田土。温和谦让，讲实际，会照应人；想得多，说出来的少。',
  庚: '庚是刀剑，也是没打磨的生铁。果断，重义气，有一说一；话出口时，自己未必觉得硬。',
  辛: '辛是珠玉首饰。讲究，眼光好，自尊心强；别人随口一句评价，会放在心上好几天。',
  壬: '壬是江河，待不住，到哪里都适应得快。心胸宽，小事上偶尔粗心。',
  癸: '癸是雨露。安静细腻，爱想象，也爱琢磨；心里很热闹，只是不大给人看。',
};

/** What the strength of the person's element adds to that. */
export const STRENGTH_TEXT: Record<StrengthLevel, string> = {
  旺: '日主旺，说的是盘里帮它的五行有力。自信，主意大；别人的话听完再定，少走弯路。',
  偏强: '日主偏强，盘里帮它的五行比较得力。有主见，也有韧劲，做决定时还顾得到旁人。',
  中和: '日主中和，帮它的和耗它的五行大致相当。不走极端，换个环境也很快适应。',
  偏弱: '日主偏弱，盘里帮它的五行不大得力，与能力无关。多半随和，好合作；临到大决定，不妨多信自己一点。',
  弱: '日主弱，说的是盘里帮它的五行不得力，不是人弱。有伙伴时做得最好；要紧的想法，该坚持还得坚持。',
};

/** How the month treats the person's element. */
export const SEASON_TEXT: Record<DayMasterStrength['seasonLabel'], string> = {
  旺: '得令（月令与日主同气）',
  相: '得月令生扶',
  休: '失令（泄气于月令）',
  囚: '失令（耗力于月令）',
  死: '失令（受月令所克）',
};
