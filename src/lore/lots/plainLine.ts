import { shortened } from '@/base/language/characters';

const LONGEST = 150;

/** Plain words as they are shared: "白话" before them says already what "大意是" would say again. */
export function plainLine(plain: string): string {
  return `白话：${shortened(plain.replace(/^(大意是|(签的)?意思是)：/, ''), LONGEST)}`;
}
