/** What it means when two kinds of ten god meet in one chart. */
export const COMBO_TEXT = {
  食神制杀:
    '七杀与食神同见，古法称「食神制杀」：七杀是压力，食神是手艺，传统上认为有真本事便压得住场面，宜做抢修、急救、攻关一类的事。',
  财星坏印:
    '财星与印星同时透干，古法称「财星坏印」：财克印，忙着挣钱就顾不上读书，传统上建议先学成一门本事再求财；有比劫护印，矛盾便缓和。',
} as const satisfies Record<string, string>;
