/** A new id, told apart by its kind: "evt" gives "evt_mfh2k3c1_x7f0a". */
export function newId(kind: string): string {
  return `${kind}_${Date.now().toString(36)}_${Math.random().toString(36).slice(2, 7)}`;
}

/** A short text that stands for a longer one: "abc" gives "375fut". */
export function shortHash(text: string): string {
  let hash = 5381;
  for (let index = 0; index < text.length; index += 1) {
    hash = (Math.imul(hash, 33) ^ text.charCodeAt(index)) >>> 0;
  }
  return hash.toString(36);
}
