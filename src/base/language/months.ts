/** The English names of the months in short, from January. */
export const SHORT_MONTHS: readonly string[] =
  'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');
