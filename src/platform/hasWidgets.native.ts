/*
 * Gives native builds the flag that app.json had when bundled.
 */
import { expo } from '../../app.json';

export const hasWidgets: boolean = expo.extra.widgets;
