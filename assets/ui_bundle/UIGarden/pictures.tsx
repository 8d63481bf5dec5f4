/** @jsxImportSource @uikit */
// Pots by the names in the flower table, and what hangs on the finger while it passes over the beds.
import type { Pictures } from '@uikit';
import { bloom, flowerBox, flowers, mixedBag } from '../../common_bundle/World/flowers';
import { basket, wateringCan } from '../../common_bundle/World/goods';
import { later } from '../../common_bundle/World/later';
import { disc, group, ink, path, picture, type Tones, tones } from '../../common_bundle/World/paint';

/**
 * Later shapes cover earlier ones: the main tone stops at x 24 where the dark one goes on to 44,
 * which leaves the shaded side. The foot stands at y 0.
 */
const pot = ([light, main, dark]: Tones) =>
  disc(0, -3, 58, 9, ink, 0.18) +
  path('M-44 -70H44L34 -6Q33 0 26 0H-26Q-33 0 -34 -6Z', dark) +
  path('M-44 -70H24L16 0H-26Q-33 0 -34 -6Z', main) +
  path('M-56 -92Q-56 -98 -50 -98H50Q56 -98 56 -92V-72Q56 -66 50 -66H-50Q-56 -66 -56 -72Z', dark) +
  path('M-56 -92Q-56 -98 -50 -98H50Q56 -98 56 -92V-78Q56 -72 50 -72H-50Q-56 -72 -56 -78Z', main) +
  path('M-48 -92H40V-86H-48Z', light) +
  disc(0, -97, 46, 6, tones.soil[2]) +
  path('M-30 -58L-25 -16H-17L-20 -58Z', light, 0.7);

/**
 * Holds the whole pot: the soil reaches up to -97 - 6 = -103, and the shadow down to -3 + 9 = 6,
 * the lower edge.
 */
export const potBox = [-62, -106, 124, 112] as const;
export const clayPot = picture(potBox, pot(tones.coral));

const dragged = [-60, -100, 120, 120] as const;

/**
 * An entry with id 7 in flowers becomes flower_7. Each drawing is passed as a function, so it is
 * not built along with this map. The drag keys follow the spread and would win over equal names.
 */
export const pictures: Pictures = {
  ...Object.fromEntries(
    Object.entries(flowers).map(([id, { paper }]) => [`flower_${id}`, later(potBox, () => pot(paper))]),
  ),
  drag_plant: later(dragged, () =>
    [
      [-44, -8],
      [-30, 6],
      [-52, 12],
    ]
      .map(([x, y]) => disc(x!, y!, 6, 4.4, tones.bark[2]) + disc(x! - 1, y! - 1, 4, 2.4, tones.bark[0]))
      .concat(group(14, -14, 1, mixedBag(), -34))
      .join(''),
  ),
  drag_water: later(dragged, () => group(4, -2, 1.1, wateringCan, -14)),
  drag_harvest: later(dragged, () =>
    basket(
      [2, 1, 3, 7, 4].map((id) => picture(flowerBox, bloom(id))),
      tones.wood,
    ),
  ),
};
