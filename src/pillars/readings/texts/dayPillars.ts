import type { StemBranch } from './keys';

/** Who is born on a day of each pillar: the image, the character, the marriage. */
export const DAY_PILLAR: Partial<Record<StemBranch, string>> = {
  甲申: '甲木坐申金，金克木为七杀，又逢「绝」位，木气最薄；幸而申里藏水，石缝有泉，松根不枯。传统上认为此日生人苦差肯接，累了却不大会说。配偶宫坐七杀，旧说伴侣能干性急，谁管钱、谁管家，早说定为好。',
  丙辰: '丙火坐辰土，火生土为食神；辰是存水的湿土，日头照着春田，暖而不燥。传统上认为此日生人宽厚，手艺肯教人，难事却爱放到明天。日支为食神，旧说伴侣随和；辰里又藏正官，碰到原则问题，并不让步。',
};
