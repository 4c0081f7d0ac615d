import type { ViewStyle } from 'react-native';

/** Browsers keep the layout of what is only invisible; neither a key nor a screen reader gets there. */
export const outOfSight = { visibility: 'hidden' } as ViewStyle;
