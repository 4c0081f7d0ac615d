/** Asks how something that the user has entered is changed or deleted: 改日程, 生日怎么删. */
export const changing = (chinese: string, english: string): readonly RegExp[] => [
  new RegExp(`(?:改|删|取消|移动|推迟).{0,4}(?:${chinese})`),
  new RegExp(`(?:${chinese}).{0,4}(?:改|删|取消|推迟|[写打]错)`),
  new RegExp(`\\b(?:edit|change|delete|remove|erase|get rid of|cancel|move) .*(?:${english})s?$`),
];
