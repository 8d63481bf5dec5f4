/** @jsxImportSource @uikit */
// Pictures that code asks for by name.
import { emoji, type Pictures } from '@uikit';

/** What somebody's job is. */
export const pictures: Pictures = { icon_yuangong: emoji('identification-card') };
