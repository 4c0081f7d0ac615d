import type { Element } from '@/daily/calendar/ganZhi';
import type { Door, God, HidingStem, PalaceStar, PlateStem } from '../plate';

/**
 * What the things in a palace say of anything that is looked for there: money, a person, an illness or a
 * road. They only tell how it stands, and the answer tells what to do about it. Each thing stands in only
 * one palace of a plate, so no sentence comes twice in a reading.
 */

export interface Omen {
  /** Whether it helps or hinders. */
  score: 1 | 0 | -1;
  text: string;
}

interface DoorOmens extends Omit<Omen, 'text'> {
  element: Element;
  /** In a palace of its own element, … */
  same: string;
  /** …in one that it feeds or that feeds it, … */
  fed: string;
  /** …in one that it presses on, … */
  pressing: string;
  /** …and in one that holds it down. */
  held: string;
}

export const DOOR_OMENS: Readonly<Record<Door, DoorOmens>> = {
  休门: {
    element: '水',
    score: 1,
    same: '没有大起大落。',
    fed: '有喘口气的余地。',
    pressing: '想缓一缓，却被外面的事催着。',
    held: '喘口气的空当不多。',
  },
  生门: {
    element: '土',
    score: 1,
    same: '一点一点有起色。',
    fed: '有起色，照应也够。',
    pressing: '本来有起色，被外面的条件拖慢了。',
    held: '有起色，只是施展的地方小。',
  },
  伤门: {
    element: '木',
    score: -1,
    same: '有冲劲，也有磕碰，费力气。',
    fed: '冲劲用得上，只是耗力气。',
    pressing: '推起来磕磕绊绊。',
    held: '磕碰少了一些。',
  },
  杜门: {
    element: '木',
    score: 0,
    same: '关着门，消息不多，动静也不大。',
    fed: '安静，少有人打扰。',
    pressing: '堵着，一时问不出结果。',
    held: '门没关严，消息透得出来。',
  },
  景门: {
    element: '火',
    score: 0,
    same: '看上去不错，里面未必一样。',
    fed: '大半摆在明处。',
    pressing: '说得比做得满，要打些折扣。',
    held: '消息传得慢，看不真切。',
  },
  死门: {
    element: '土',
    score: -1,
    same: '停在原处，一时不动。',
    fed: '老样子，没有添新的麻烦。',
    pressing: '僵住了，一时推不动。',
    held: '僵着的地方有了松动。',
  },
  惊门: {
    element: '金',
    score: -1,
    same: '有些惊扰，七嘴八舌。',
    fed: '有话，有地方说。',
    pressing: '容易为一句话起争执。',
    held: '吵闹声小了些。',
  },
  开门: {
    element: '金',
    score: 1,
    same: '敞开着，照规矩走就通。',
    fed: '敞开着，起头容易。',
    pressing: '路是开的，中间有东西挡着。',
    held: '门只开了一半，施展不全。',
  },
};

export const STAR_OMENS: Readonly<Record<PalaceStar, Omen>> = {
  天蓬: { score: -1, text: '胆子大，容易冲过头。' },
  天芮: { score: -1, text: '有些没理清的小问题。' },
  天冲: { score: 1, text: '有股说办就办的劲头。' },
  天辅: { score: 1, text: '有懂行的人指点。' },
  天心: { score: 1, text: '有章法，想得周全。' },
  天柱: { score: -1, text: '意见不一，话也容易传走样。' },
  天任: { score: 1, text: '稳当，担得住事。' },
  天英: { score: -1, text: '亮眼，也急躁。' },
};

export const GOD_OMENS: Readonly<Record<God, Omen>> = {
  值符: { score: 1, text: '有说话算数的人撑着。' },
  螣蛇: { score: -1, text: '听来的话容易吓着人。' },
  太阴: { score: 1, text: '有人在背后悄悄帮忙。' },
  六合: { score: 1, text: '有人从中联络。' },
  白虎: { score: -1, text: '压力不小。' },
  玄武: { score: -1, text: '有看不清、说不明的地方。' },
  勾陈: { score: -1, text: '牵连多，一件拖着一件。' },
  朱雀: { score: -1, text: '消息来得勤，真假混在一起。' },
  九地: { score: 1, text: '底子厚，站得住。' },
  九天: { score: 1, text: '远处也有帮手。' },
};

/** The words of a stem that is shut in, 入墓. */
export const SHUT_IN: Readonly<Record<PlateStem, string>> = {
  乙: '转圜的余地还收着。',
  丙: '亮处被遮住了，一时显不出来。',
  丁: '消息压着，还没传出来。',
  戊: '有一部分钱还占着，抽不出来。',
  己: '心里的打算还没说出来。',
  庚: '阻力藏着，没有露头。',
  辛: '差错压在下面，还没翻出来。',
  壬: '想动，一时动不了。',
  癸: '积着些没人理的琐事。',
};

/** The words of a stem that is at odds with its place, 击刑. */
export const AT_ODDS: Readonly<Record<HidingStem, string>> = {
  戊: '钱上容易起争执。',
  己: '自己和自己拧着。',
  庚: '真碰上，两边都吃亏。',
  辛: '容易揪着错处不放。',
  壬: '使了劲，容易白忙。',
  癸: '被小事缠住。',
};
