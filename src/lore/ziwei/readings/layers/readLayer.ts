import type { PalaceIndex } from '@/lore/ziwei-engine/palaceRing';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ZiweiBoard, ZiweiDay, ZiweiLayer, ZiweiScope } from '../../board';
import { LAYER_SPAN } from '../texts/layers';
import { labelOf, palaceText } from '../words';
import { type LayerFacts, ofFlowingStars, ofLifePalace, ofMutagens, ofTriad } from './sections';

/** The reading of a decade, a year, a month or a day, as it lies over the board. */
export interface ZiweiLayerReading {
  title: string;
  paragraphs: ReadingParagraph[];
}

/** Whoever is no older has neither work nor a partner yet. */
const LAST_CHILD_AGE = 15;

export function readLayer(board: ZiweiBoard, scope: ZiweiScope): ZiweiLayerReading {
  const { on, layers, palaces } = board;
  const layer = layers[scope];
  const title = layer ? `${layer.name} ${layer.ganZhi}（${timeOf(board, scope, layer)}）` : '大限';
  if (!layer || on.minorLimit === null) return { title, paragraphs: [ofNoLife(on)] };
  const isChildhood = layer.name === '童限';
  const facts: LayerFacts = {
    board,
    layer,
    palace: palaces[layer.index],
    span: LAYER_SPAN[isChildhood ? 'yearly' : scope],
  };
  return {
    title,
    paragraphs: [
      ...(isChildhood ? [ofChildhood(board, layer)] : []),
      ...(on.nominalAge <= LAST_CHILD_AGE ? [ofChild(on)] : []),
      ofLifePalace(facts),
      ...(scope === 'yearly' ? [ofMinorLimit(board, on.minorLimit)] : []),
      ofTriad(facts),
      ...ofMutagens(facts),
      ...ofFlowingStars(facts),
      ofMethod(facts),
    ],
  };
}

function timeOf({ on, palaces }: ZiweiBoard, scope: ZiweiScope, layer: ZiweiLayer): string {
  switch (scope) {
    case 'decadal':
      return layer.name === '童限'
        ? `${on.nominalAge}岁`
        : `${palaces[layer.index].decadal.range.join('–')}岁`;
    case 'yearly':
      return String(on.year);
    case 'monthly':
      return `农历${on.lunarDate.slice(on.lunarDate.lastIndexOf('年') + 1)}`;
    case 'daily':
      return on.solarDate;
  }
}

/** Why there is nothing to read of a day outside the life. */
function ofNoLife({ stage, solarDate, nominalAge }: ZiweiDay): ReadingParagraph {
  return stage === 'unborn'
    ? {
        text: '看盘日在出生之前，还没有大限和小限。',
        basis: `看盘日${solarDate}早于出生日`,
      }
    : {
        text: '这张盘排到虚岁120岁为止，看盘日在那以后，没有大限和小限。',
        basis: `看盘日虚岁${nominalAge}岁`,
      };
}

function ofChildhood(
  { on, meta, named, palaces }: ZiweiBoard,
  layer: ZiweiLayer,
): ReadingParagraph {
  const age = on.nominalAge;
  const [start] = named.命宫.decadal.range;
  const label = labelOf(palaces[layer.index]);
  return {
    text: `看盘日虚岁为${age}岁，尚未进入第一步大限（${start}岁起运）。传统上未起大限前按「童限」推看（口诀：一命二财三疾厄，四岁夫妻五福德，六岁事业），${age}岁童限落在本命${label}。`,
    basis: `五行局${meta.fiveElementsClass}自${start}岁起大限；${age}岁按童限口诀归${label}`,
  };
}

function ofChild({ nominalAge }: ZiweiDay): ReadingParagraph {
  return {
    text: '孩子还小，下面说到的工作、钱财和感情，眼下多半是照看孩子的大人要留心的事；孩子自己，看性情和作息就够了。',
    basis: `看盘日虚岁${nominalAge}岁`,
  };
}

function ofMinorLimit({ on, palaces }: ZiweiBoard, index: PalaceIndex): ReadingParagraph {
  const palace = palaces[index];
  return {
    text: `当年虚岁${on.nominalAge}岁，小限落在本命${labelOf(palace)}（${palace.earthlyBranch}宫）。传统三合派常以流年命宫看外部环境与年度主轴，以小限宫位看个人切身感受与微调重点。`,
    basis: `虚岁${on.nominalAge}岁小限在${palaceText(palace)}`,
  };
}

function ofMethod({ layer, span }: LayerFacts): ReadingParagraph {
  return {
    text: `${layer.name}是在本命盘上叠一层来看的，解读的是${span}的倾向与重心，不是对具体事件的预测；遇到需要多用心的地方，提前准备、放慢节奏就是最好的应对。`,
    basis: '运限解读的阅读规矩',
  };
}
