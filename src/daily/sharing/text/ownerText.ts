import { shortened } from '@/base/language/characters';

const LONGEST_NAME = 12;

/** "妈妈的", before what is shared of somebody; empty without a name. */
export function ownerText(name: string | null | undefined): string {
  const owner = shortened(name?.trim() ?? '', LONGEST_NAME);
  return owner && `${owner}的`;
}
