/** Wealth that the branches hide, that the stems show, or both. */
export const WEALTH_PLACE = {
  rooted: '钱来得不声张，也不大起大落，宜定期存，有了也不必叫人知道。',
  shownAndRooted: '钱从哪里来看得清楚，对价钱敏感，机会到眼前也认得出。',
  shown: '机会看得见，来去也快；到手先存下一份，看得长远些，才留得住。',
};

/** What somebody of some strength can make of their wealth. */
export const WEALTH_RULES = {
  身财均衡: '日主中和，与财星分量相当，求财量力而行，细水长流最合适。',
  身平财轻: '日主中和而财星不显，收入多靠本职，量入为出，不必追着行情跑。',
  身旺能任财: '日主有力，又有财可用，古法叫「身旺能任财」。生意、谈价、管账，可以主动接到手里。',
  身旺财弱: '日主有力而财星不显，力气要有一条换成收入的路，手艺和作品最可靠。',
  身弱财多: '机会不少，一个人挑着重，古法叫「财多身弱」。找可靠的人分担，也听听内行的意见。',
  身弱财轻: '求财不用赶：先学好一样拿得出手的本事，钱的事不妨往后放一放。',
};

/** Others of one's own kind, who want a share. */
export const WEALTH_SHARED =
  '比肩、劫财是帮手，也是来分钱的手。一起花的钱当月结清，红包和请客一年定个总数，用完为止。';
