/** A new id, told apart by its kind: "evt" gives "evt_mfh2k3c1_x7f0a". */
export function newId(kind: string): string {
  return `${kind}_${Date.now().toString(36)}_${Math.random().toString(36).slice(2, 7)}`;
}
