// Only the look-up: the request road and the error handler use it, so nothing here may need them.
export { i18n } from './i18n';
export type { TextParameters } from './i18n';
export { getTranslations, translationsCache, tx, txWithComponents } from './tx';
export type { TextComponents, TextPiece } from './tx';
export type { TextKey } from './dictionaries';
