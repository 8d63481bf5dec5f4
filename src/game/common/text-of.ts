import { I18n } from './i18n';

/** The text of a key that a row may lack; '' without one. */
export const textOf = (key: string | undefined) => (key ? I18n.t(key) : '');
