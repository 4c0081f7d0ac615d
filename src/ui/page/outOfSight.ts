import type { ViewStyle } from 'react-native';

/** Hides something that stays drawn, so that it can be shown again at once. */
export const outOfSight: ViewStyle = { display: 'none' };
