/*
 * Builds the titled reading for one scope by choosing texts for a layer that the board already
 * holds. The facts are gathered once and handed to the section builders, whose order is the order
 * of the card, and inTime then goes over the whole list with the stage of life. For a day outside
 * the life, one paragraph says why there is nothing to read.
 */
import { toldAt } from '@/lore/pillars/ages';
import type { ZiweiBoard, ZiweiDay, ZiweiLayer, ZiweiScope } from '@/lore/ziwei/board';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { CHILDHOOD_ABOUT, LAYER_TEXT, MINOR_LIMIT } from '../texts/layers';
import { inTime, labelOf, type PalaceParagraph, palaceText, stageOf } from '../words';
import { type LayerFacts, ofFlowingStars, ofLifePalace, ofMutagens, ofTriad } from './sections';

/** The reading of a decade, a year, a month or a day, as it lies over the board. */
export interface ZiweiLayerReading {
  title: string;
  paragraphs: ReadingParagraph[];
}

export function readLayer(board: ZiweiBoard, scope: ZiweiScope): ZiweiLayerReading {
  const { on, layers, palaces } = board;
  const layer = layers[scope];
  const title = layer ? `${layer.name} ${layer.ganZhi}（${timeOf(board, scope, layer)}）` : '大限';
  // The title is built before this exit because both outcomes carry it. The check is against null,
  // since 0 is a valid palace index.
  if (!layer || on.minorLimit === null) return { title, paragraphs: [ofNoLife(on)] };
  const isChildhood = layer.name === '童限';
  const stage = stageOf(board);
  const palace = palaces[layer.index];
  const words = LAYER_TEXT[isChildhood ? 'yearly' : scope];
  // Childhood borrows the yearly words, and a palace without a childhood entry falls back to its
  // ordinary text.
  const about =
    (isChildhood && CHILDHOOD_ABOUT[palace.name]) || toldAt(stage, words.about[palace.name]);
  const facts: LayerFacts = { board, stage, layer, palace, words, about };
  return {
    title,
    paragraphs: inTime(
      [
        ...(isChildhood ? [ofChildhood(board)] : []),
        ofLifePalace(facts),
        ...(scope === 'yearly' ? [ofMinorLimit(facts, on.minorLimit)] : []),
        ofTriad(facts),
        ...ofMutagens(facts),
        ...ofFlowingStars(facts),
      ],
      stage,
    ),
  };
}

function timeOf({ on, palaces }: ZiweiBoard, scope: ZiweiScope, layer: ZiweiLayer): string {
  switch (scope) {
    case 'decadal':
      // Childhood comes before the first decade, so the age stands in for a range: 5岁, against
      // 36–45岁 later.
      return layer.name === '童限'
        ? `${on.nominalAge}岁`
        : `${palaces[layer.index].decadal.range.join('–')}岁`;
    case 'yearly':
      return String(on.year);
    case 'monthly':
      return `农历${on.lunarDate}`;
    case 'daily':
      return on.solarDate;
  }
}

/** Why there is nothing to read of a day outside the life. */
function ofNoLife({ stage, solarDate, nominalAge }: ZiweiDay): ReadingParagraph {
  return stage === 'unborn'
    ? {
        text: '这一天人还没有出生，没有大限和小限。',
        basis: `看盘日${solarDate}早于出生日`,
      }
    : {
        text: '这张盘排到虚岁120岁为止，这一天在那以后，没有大限和小限。',
        basis: `看盘日虚岁${nominalAge}岁`,
      };
}

function ofChildhood({ on, meta, named }: ZiweiBoard): ReadingParagraph {
  const [start] = named.命宫.decadal.range;
  return {
    text: `虚岁${on.nominalAge}岁，第一步大限要到${start}岁才起。在那以前看「童限」，口诀是一命二财三疾厄，四岁夫妻五福德，六岁事业。`,
    basis: `五行局${meta.fiveElementsClass}自${start}岁起大限`,
  };
}

/**
 * The index is passed separately because the caller has already ruled out null, which the type of
 * board.on would not show here.
 */
function ofMinorLimit({ board, stage }: LayerFacts, index: PalaceIndex): PalaceParagraph {
  const { on, palaces } = board;
  const palace = palaces[index];
  return {
    palace,
    text: `流年说的是外面的大势，小限说的是自己的感受。小限在${labelOf(palace)}，心里最在意的是${toldAt(stage, MINOR_LIMIT[palace.name])}。`,
    basis: `虚岁${on.nominalAge}岁小限在${palaceText(palace)}（三合派的看法）`,
  };
}
