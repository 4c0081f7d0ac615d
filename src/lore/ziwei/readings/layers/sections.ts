import { type LifeStage, toldAt } from '@/lore/pillars/ages';
import {
  type FlowingName,
  sanFangSiZheng,
  type ZiweiBoard,
  type ZiweiLayer,
  type ZiweiPalace,
} from '@/lore/ziwei/board';
import type { MinorStar } from '@/lore/ziwei-engine/names';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { FLOW_STAR, LAYER_MUTAGEN, type LayerText, SMALL_MOVES } from '../texts/layers';
import { MAJOR_STAR } from '../texts/majorStars';
import { MINOR_STAR } from '../texts/minorStars';
import { PALACE_LABEL } from '../texts/names';
import { balanceText, TONE_LABEL, triadBalance } from '../triadBalance';
import {
  isForLater,
  joined,
  labelOf,
  type PalaceParagraph,
  palaceText,
  rulersOf,
  rulersText,
} from '../words';

/** What the sections of a layer's reading draw on. */
export interface LayerFacts {
  board: ZiweiBoard;
  /** At which stage of life the person is then. */
  stage: LifeStage;
  layer: ZiweiLayer;
  /** The palace that serves as the layer's life palace. */
  palace: ZiweiPalace;
  words: LayerText;
  /** What the layer is about. */
  about: string;
}

export function ofLifePalace({
  board,
  stage,
  layer,
  palace,
  words,
  about,
}: LayerFacts): PalaceParagraph {
  const { name, ganZhi } = layer;
  const ages = name === '大限' ? `${palace.decadal.range.join('到')}岁，` : '';
  const stars = rulersOf(board, palace).map((star) =>
    toldAt(stage, MAJOR_STAR[star.name].meanwhile),
  );
  return {
    palace,
    text: `${ages}${name}走到${labelOf(palace)}：${about}${words.stars}${stars.join('，')}。`,
    basis: `${name}${ganZhi}，${name}命宫＝本命${labelOf(palace)}：${rulersText(board, palace)}`,
  };
}

export function ofTriad({ board, stage, layer, palace, words }: LayerFacts): ReadingParagraph {
  const balance = triadBalance(board, palace.index);
  const [, ...others] = sanFangSiZheng(palace.index);
  const sharp = [palace.index, ...others]
    .flatMap((index) => layer.stars[index])
    .filter((star) => ['羊', '陀'].includes(kindOf(star)));
  const isTold = !isForLater(palace, stage);
  // Each star speaks in its own palace only, else four decades of a life would say the same.
  const brought = [balance.lucky, balance.sha]
    .map((stars) =>
      some(
        stars.filter((star) => isTold && hasStar(palace, star)),
        stage,
      ),
    )
    .filter(Boolean)
    .join('，只是');
  const met = sharp.length > 0 ? `，另有${joined(sharp)}进入` : '';
  return {
    text: `${brought && `${brought}。`}${toldAt(stage, words.tone(balance.tone, palace.name))}`,
    basis: `${layer.name}命宫连${joined(others.map((index) => labelOf(board.palaces[index])))}看三方四正：本命${balanceText(balance)}${met}，${TONE_LABEL[balance.tone]}`,
  };
}

const hasStar = ({ minorStars }: ZiweiPalace, star: MinorStar): boolean =>
  minorStars.some(({ name }) => name === star);

/** What the first of them bring. More would bury the rest. */
const some = (stars: readonly MinorStar[], stage: LifeStage) =>
  stars
    .slice(0, 2)
    .map((star) => toldAt(stage, MINOR_STAR[star].meanwhile))
    .join('，');

export function ofMutagens({ board, stage, layer }: LayerFacts): PalaceParagraph[] {
  const { name, ganZhi, mutagens, palaceNames } = layer;
  const stacked = mutagens.filter(
    ({ mutagen, palaceIndex }) =>
      !isForLater(board.palaces[palaceIndex], stage) &&
      board.mutagens.some((born) => born.mutagen === mutagen && born.palaceIndex === palaceIndex),
  );
  const paragraphs = mutagens.map(({ star, mutagen, palaceIndex }) => {
    const palace = board.palaces[palaceIndex];
    return {
      palace,
      text: `${star}化${mutagen}在${labelOf(palace)}：${toldAt(stage, LAYER_MUTAGEN[mutagen][palace.name])}`,
      basis: `${name}干${ganZhi.charAt(0)}：${star}化${mutagen}在本命${palaceText(palace)}＝${name}${PALACE_LABEL[palaceNames[palaceIndex]]}`,
    };
  });
  return stacked.length > 0
    ? [...paragraphs, ofStacked(name, joined(stacked.map(({ mutagen }) => `化${mutagen}`)))]
    : paragraphs;
}

/** Where a layer transforms what the birth year did, in the same palace. */
function ofStacked(layer: string, names: string): ReadingParagraph {
  const relief = names.includes('忌')
    ? '古人说的「忌星叠加」，是叫人多做点准备，并不代表一定有事。'
    : '';
  return {
    text: `${names}跟出生那年的落在同一宫，两层叠着，分量更重。${relief}`,
    basis: `${layer}四化与生年四化同宫：${names}`,
  };
}

/** The small stars that a layer brings along. Only 马 is told: several would have nothing to do with each other. */
export function ofFlowingStars({ board, stage, layer }: LayerFacts): PalaceParagraph[] {
  const placed = board.palaces.flatMap((palace) =>
    layer.stars[palace.index].map((star) => ({ star, palace })),
  );
  const basis = `${layer.name}流曜（分量比四化轻）：${joined(placed.map(({ star, palace }) => `${star}（${FLOW_STAR[kindOf(star)]}）在${labelOf(palace)}`))}`;
  return placed
    .filter(({ star }) => kindOf(star) === '马')
    .map(({ palace }) => ({ palace, text: toldAt(stage, SMALL_MOVES[palace.name]), basis }));
}

const kindOf = (star: FlowingName) => star.charAt(1);
