import type { Picture } from '@engine';
import type { animals } from './animal-heads';
import type { outfits } from './clothes';
import type { hairColors, hairs } from './hair';
import type { hats } from './hats';
import type { skins } from './heads';
import type { legends } from './legends';
import type { Mood } from './moods';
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
  cape?: Tone;
  medal?: boolean;
  hat?: keyof typeof hats;
  hatColor?: Tone;
  /** In the hand while standing and walking. */
  holds?: Picture;
  /** Stands in for clothes, hat and what is in the hand. */
  legend?: keyof typeof legends;
  /** Default calm. */
  mood?: Mood;
  /** Adults from 0.94 to 1.12, children about 0.86. */
  size?: number;
  build?: 'slim' | 'broad';
}
