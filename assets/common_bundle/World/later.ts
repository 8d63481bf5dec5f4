import { Picture } from '@engine';
import { type Box, picture } from './paint';

/** For what few screens show: it is drawn when somebody looks. Keep the picture; each call makes a new one. */
export const later = (box: Box, draw: () => string): Picture =>
  new Picture(() => picture(box, draw()).source, box[2], box[3]);
