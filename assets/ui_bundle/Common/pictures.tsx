/*
 * Draws a teal coin with a star as an SVG and offers it in a table, where texts that show prices
 * find it by its key.
 */
import { Picture } from '@engine';
import type { Pictures } from '@uikit';

const platformCoin = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">
<circle cx="32" cy="32" r="29" fill="#1f9aa8"/><circle cx="32" cy="30" r="27" fill="#57d3d3"/>
<circle cx="32" cy="30" r="20" fill="#2fb3bb"/>
<path d="M32 17l4.1 8.6 9.4 1.2-6.9 6.5 1.8 9.3-8.4-4.6-8.4 4.6 1.8-9.3-6.9-6.5 9.4-1.2z" fill="#eafffb"/></svg>`,
  64,
  64,
);

export const pictures: Pictures = {
  /** Named by its id, as price texts do. */
  f76bvd: platformCoin,
};
