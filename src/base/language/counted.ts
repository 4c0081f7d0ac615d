/** 1 and "day" give "1 day", 2 and "day" give "2 days". */
export function counted(count: number, noun: string): string {
  return `${count} ${noun}${count === 1 ? '' : 's'}`;
}
