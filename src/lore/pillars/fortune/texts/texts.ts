/*
 * Pairs every language with its outlook texts; the Record type rejects a missing one.
 */
import type { Lang } from '@/base/language/lang';
import { CHINESE } from './chinese';
import { ENGLISH } from './english';
import type { FortuneTexts } from './fortuneTexts';

export const TEXTS: Readonly<Record<Lang, FortuneTexts>> = { zh: CHINESE, en: ENGLISH };
