import type { Picture } from '@engine';
import type { animals } from './animal-heads';
import type { outfits } from './clothes';
import type { hairColors, hairs } from './hair';
import type { hats } from './hats';
import type { skins } from './heads';
import type { Tone } from './paint';

/** What sets one person apart from the others. */
export interface Look {
  /** Has this head in place of a human one. */
  animal?: keyof typeof animals;
  skin?: keyof typeof skins;
  hair?: keyof typeof hairs;
  hairColor?: keyof typeof hairColors;
  beard?: 'full' | 'moustache';
  glasses?: 'clear' | 'dark';
  redNose?: boolean;
  clothes?: keyof typeof outfits;
  color?: Tone;
  /** Trousers; who wears a dress has none. */
  legs?: Tone;
  shoes?: Tone;
  apron?: Tone;
  hat?: keyof typeof hats;
  hatColor?: Tone;
  /** In the hand while standing and walking. */
  holds?: Picture;
  /** Children are smaller than 1. */
  size?: number;
}
