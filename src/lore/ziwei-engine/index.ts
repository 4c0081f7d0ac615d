/**
 * The chart engine as a library, for programs that bring their own language and rules. The app itself
 * uses the engine's modules, which speak Chinese and take the rules with each chart.
 * @public
 */
export * as astro from './library/astro';
export * as data from './library/data';
export { kot, type Language, setLanguage, t } from './library/language';
export * as star from './library/star';
export * as util from './library/util';
