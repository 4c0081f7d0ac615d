import { patterns } from './signs';

const OLD_DAY = '(?:D|这?W|N[号日])';
const NEW_DAY = '(?:D|[这下]?W|(?:N月)?N[号日])';
const HOUR = 'P?N(?:点(?:半|N分?)?|:N)';
/**
 * What has been moved, such as 重要会议. With these characters, nothing has been yet: 周五的会不用改到周六,
 * 让小王把周五的会改到周六
 */
const WHAT = '(?:重要)?[^\\ue000-\\uf501\\s,不没别想能要先把帮让请争应已]{1,9}';

const OLD = `(?:(?<=^ )|(?<=^ ${WHAT})[由从])${OLD_DAY}`;
/** Nor with these words right before it: 周五的会建议改到周六 */
const NOT_MOVED = '(?<!建议|希望|是否|尽量|拒绝|暂定|[未问])';
/** Behind the old moment: 周六的聚会改到周日, 会议由周六改为周日. The new one ends the sentence. */
const movedTo = (moment: string) =>
  `(?=(?:${HOUR}|P)?(?:的${WHAT}|(?<=[由从].*))${NOT_MOVED}(?:改|推迟|延[期后]?|提前|挪|调整?)[到为]\\s?${moment} $)`;

/** The old day of an appointment that has been moved, and its old hour if it gets a new one. */
export const MOVED_FROM = patterns(
  `${OLD}${movedTo(NEW_DAY)}`,
  `${OLD}(?:${HOUR}|P)?${movedTo(`${NEW_DAY}P${HOUR}`)}`,
);
