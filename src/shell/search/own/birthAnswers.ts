/*
 * Answers questions about one person from their recorded birth, with an empty string where nothing
 * is asked or known. The text is tested first for age, animal, sign, 本命年 and birth; only then is
 * the profile worked out, and the parts that are both asked for and known are joined.
 */
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { birthProfileOf } from '@/daily/birthdays/birth/profile';
import { TEXTS } from '@/daily/birthdays/screens/detail/birthDetailTexts';
import { joined, type SearchQuery } from '../result';
import { signsAsked } from '../signs/signQuestions';
import { TEXTS as SIGNS } from '../signs/signTexts';

const AGE = /几岁|多大|岁数|[虚周]岁|年龄|how old|\bage\b/;
const OWN_YEAR = /本命年/;
const BORN = /哪一?年|出生|\bborn\b/;

/** What is asked about somebody whose birth is known, and the page of that birth tells: 属鼠 */
export function birthAnswers(
  text: string,
  record: Anniversary,
  { today, lang }: Pick<SearchQuery, 'today' | 'lang'>,
): string {
  const asked = signsAsked(text);
  const isAsked = asked.animal || asked.sign || [AGE, OWN_YEAR, BORN].some((it) => it.test(text));
  // Anniversaries other than birthdays get no profile, whatever is asked.
  const profile = isAsked && record.kind === 'birthday' ? birthProfileOf(record, today) : null;
  if (!profile) return '';
  const { age, animal, constellation, benMing, solarDate } = profile;
  const t = TEXTS[lang];
  return joined(
    age && AGE.test(text) && t.ageText(age),
    asked.animal && animal && SIGNS[lang].animal(animal),
    asked.sign && constellation && SIGNS[lang].sign(constellation),
    animal && benMing && OWN_YEAR.test(text) && `${t.benMing} ${t.benMingText(benMing, animal)}`,
    BORN.test(text) && solarDate,
  );
}
