/** Works something out once from each record, list or palette: one that has changed is another one. */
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

/** Works something out again only when something else is asked: another day, or another text. */
export function onceInARow<Made>(make: (asked: string) => Made): (asked: string) => Made {
  let known: { asked: string; value: Made } | undefined;
  return (asked) => {
    if (known?.asked !== asked) known = { asked, value: make(asked) };
    return known.value;
  };
}
