import { shortened } from '@/base/language/characters';

const LONGEST = 150;

/** Plain words as they are shared. */
export function plainLine(plain: string): string {
  return `白话：${shortened(plain, LONGEST)}`;
}
