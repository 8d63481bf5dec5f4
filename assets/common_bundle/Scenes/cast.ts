// Who stands about in the views: the people and animals of the game.
import type { Picture } from '@engine';
import { diners, pets, speakers } from '../World/cast';
import { fullPicture } from '../World/figures';
import type { Look } from '../World/look';
import { petPicture } from '../World/pets';

/** With the feet at 0, 0. */
const standing = ({ source, width, height }: Picture) =>
  source.replace('<svg', `<svg x="${-width / 2}" y="${20 - height}" width="${width}" height="${height}"`);

export const figure = (look: Look, x: number, y: number, scale: number, isLeft = false) =>
  `<g transform="translate(${x} ${y}) scale(${isLeft ? -scale : scale} ${scale})">${standing(fullPicture(look))}</g>`;

export const owner = () => standing(fullPicture({ ...speakers.you, hat: 'toque', hatColor: 'white', clothes: 'coat' }));
export const cat = () => standing(petPicture(pets[1]!));

/** They have come to eat. */
export const guests = () =>
  figure(diners[20]!, -64, 420, 1.05) +
  figure(diners[44]!, 80, 436, 1.1, true) +
  figure(diners[23]!, 176, 418, 1.05, true);
