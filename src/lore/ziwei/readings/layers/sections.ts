import type { ReadingParagraph } from '@/ui/reading/paragraph';
import {
  type FlowingName,
  oppositePalace,
  sanFangSiZheng,
  type ZiweiBoard,
  type ZiweiLayer,
  type ZiweiMutagen,
  type ZiweiPalace,
} from '../../board';
import { FLOW_STAR_GROUPS, LAYER_MUTAGEN_PHRASE } from '../texts/layers';
import { FLOW_STAR } from '../texts/minorStars';
import { DOMAIN, PALACE_LABEL } from '../texts/names';
import { triadBalance } from '../triadBalance';
import { joined, keywordsOf, labelOf, namesOf, palaceText, starsText } from '../words';

/** What the sections of a layer's reading draw on. */
export interface LayerFacts {
  board: ZiweiBoard;
  layer: ZiweiLayer;
  /** The palace that serves as the layer's life palace. */
  palace: ZiweiPalace;
  /** 这一年 */
  span: string;
}

export function ofLifePalace({ board, layer, palace, span }: LayerFacts): ReadingParagraph {
  const { name, ganZhi } = layer;
  const { earthlyBranch, majorStars, decadal } = palace;
  const stars = starsText(majorStars);
  const opposite = oppositePalace(board, palace).majorStars;
  const ages = name === '大限' ? `，虚岁${decadal.range.join('–')}` : '';
  const traits = stars
    ? `这一宫的主星${stars}，其「${keywordsOf(majorStars)}」的特质在${span}更为突出。`
    : `这一宫是空宫，借对宫${namesOf(opposite)}的特质来看（${keywordsOf(opposite)}）。`;
  return {
    text: `${name}命宫落在本命${labelOf(palace)}（${earthlyBranch}宫${ages}）。传统上把这看作${span}的关注点与心力倾向于放在「${DOMAIN[palace.name]}」上；${traits}`,
    basis: `${name}${ganZhi}，${name}命宫＝本命${palaceText(palace)}${stars ? `：${stars}` : '，空宫'}`,
  };
}

export function ofTriad({ board, layer, palace }: LayerFacts): ReadingParagraph {
  const { lucky, sha, tone } = triadBalance(board, palace.index);
  const [, ...others] = sanFangSiZheng(palace.index);
  const sharp = [palace.index, ...others]
    .flatMap((index) => layer.stars[index])
    .filter((star) => ['羊', '陀'].includes(kindOf(star)));
  const met = sharp.length > 0 ? joined(sharp) : null;
  return {
    text: `${layer.name}命宫的三方四正（本命${joined(others.map((index) => labelOf(board.palaces[index])))}）会到本命吉星${lucky.length}颗、煞星${sha.length}颗${met ? `，另有本层的${met}进入` : ''}：${tone.label}，${tone.text}。`,
    basis: `${layer.name}命宫三方四正的本命辅星${met ? `与流曜${met}` : ''}`,
  };
}

export function ofMutagens(facts: LayerFacts): ReadingParagraph[] {
  const { board, layer } = facts;
  // A layer with the stem of the birth year repeats all that the year transforms.
  const stacked = layer.mutagens.filter(({ mutagen, palaceIndex }) =>
    board.mutagens.some((born) => born.mutagen === mutagen && born.palaceIndex === palaceIndex),
  );
  return layer.mutagens.map((each) =>
    ofMutagen(facts, each, stacked.includes(each) ? stackedText(each, stacked[0] === each) : ''),
  );
}

function ofMutagen(
  { board, layer, span }: LayerFacts,
  { star, mutagen, palaceIndex }: ZiweiMutagen,
  stackedText: string,
): ReadingParagraph {
  const { name, ganZhi, palaceNames } = layer;
  const palace = board.palaces[palaceIndex];
  const own = name + PALACE_LABEL[palaceNames[palaceIndex]];
  return {
    text: `${star}化${mutagen}入本命${labelOf(palace)}，在${name}盘上是${own}。${span}${LAYER_MUTAGEN_PHRASE[mutagen](DOMAIN[palace.name])}。${stackedText}`,
    basis: `${name}干${ganZhi.charAt(0)}：${star}化${mutagen}在本命${palaceText(palace)}＝${own}`,
  };
}

function stackedText({ mutagen }: ZiweiMutagen, isFirst: boolean): string {
  if (mutagen === '忌') {
    return '这一宫同时有生年化忌，传统上称「忌星叠加」，意思是这方面宜格外留心、多做准备，并不代表一定有事。';
  }
  return isFirst
    ? `这一宫同时有生年化${mutagen}，传统上认为两层的力量叠加，这方面的特质更明显。`
    : `这一宫也有生年化${mutagen}，同样叠加。`;
}

export function ofFlowingStars({ board, layer, span }: LayerFacts): ReadingParagraph[] {
  const stars = board.palaces.flatMap((palace) =>
    layer.stars[palace.index].map((name) => ({ name, kind: kindOf(name), palace })),
  );
  return FLOW_STAR_GROUPS.map(({ lead, kinds }, order) => {
    const members = stars.filter(({ kind }) => kinds.includes(kind));
    const places = members.map(
      ({ name, kind, palace }) => `${name}（${FLOW_STAR[kind]}）入本命${labelOf(palace)}`,
    );
    const isLast = order === FLOW_STAR_GROUPS.length - 1;
    return {
      text: `${lead}：${places.join('；')}。${isLast ? `流曜只在${span}起作用，传统上用来补充四化，分量比四化轻。` : ''}`,
      basis: `${layer.name}流曜：${joined(members.map(({ name, palace }) => `${name}在${palace.earthlyBranch}宫`))}`,
    };
  });
}

const kindOf = (star: FlowingName) => star.charAt(1) as keyof typeof FLOW_STAR;
