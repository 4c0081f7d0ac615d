import { shortened } from '@/base/language/characters';

const LONGEST = 150;

/** Plain words as they are shared. "白话" stands before them, so they lose their own "大意是". */
export function plainLine(plain: string): string {
  return `白话：${shortened(plain.replace(/^(大意是|(签的)?意思是)：/, ''), LONGEST)}`;
}
