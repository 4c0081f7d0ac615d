import type { DateText } from '@/base/dates';

/** What searches have worked out stays, so that not every key that is typed works it out again. */

/** Works something out from a record or a list once: what has changed is another one. */
export function onceForEach<Item extends object, Made>(
  make: (item: Item) => Made,
): (item: Item) => Made {
  const made = new WeakMap<Item, { value: Made }>();
  return (item) => {
    const known = made.get(item) ?? { value: make(item) };
    made.set(item, known);
    return known.value;
  };
}

/** Works something out once a day. */
export function onceADay<Made>(make: (today: DateText) => Made): (today: DateText) => Made {
  let known: { today: DateText; value: Made } | undefined;
  return (today) => {
    if (known?.today !== today) known = { today, value: make(today) };
    return known.value;
  };
}
