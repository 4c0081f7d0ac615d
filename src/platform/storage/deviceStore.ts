import type { TextStore } from './textStore';

/** In a browser: other windows may have changed what it holds, so each reading asks it anew. */
export const deviceStore: TextStore = {
  getItem: async (key) => localStorage.getItem(key),
  async multiSet(texts) {
    for (const [key, text] of texts) localStorage.setItem(key, text);
  },
  removeItem: async (key) => localStorage.removeItem(key),
};
