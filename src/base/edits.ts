/** What a form was opened with, and what it holds by now. */
export interface Edit<Draft> {
  opened: Draft;
  draft: Draft;
}

/**
 * What is stored by now, with only those fields that were changed in the form: the others may have been
 * changed elsewhere while it was open.
 *
 * @param together fields that mean something only with each other; they are taken over together
 */
export function withEdit<Draft extends object>(
  stored: Draft,
  { opened, draft }: Edit<Draft>,
  together: readonly (readonly (keyof Draft)[])[],
): Draft {
  const isChanged = (name: keyof Draft) =>
    JSON.stringify(draft[name]) !== JSON.stringify(opened[name]);
  const changed = (Object.keys(draft) as (keyof Draft)[]).filter((name) =>
    (together.find((names) => names.includes(name)) ?? [name]).some(isChanged),
  );
  return { ...stored, ...Object.fromEntries(changed.map((name) => [name, draft[name]])) };
}
