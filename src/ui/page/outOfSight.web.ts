import type { ViewStyle } from 'react-native';

/** Browsers keep the layout of invisible content, and neither keys nor screen readers reach it. */
export const outOfSight = { visibility: 'hidden' } as ViewStyle;
