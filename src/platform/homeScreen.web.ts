/** Pages have no widgets. */
export const hasWidgets = false;
