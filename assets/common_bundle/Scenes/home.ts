// Where the truck stands, and what lies around it.
import { gardenHouse } from '../World/garden';
import { counter } from '../World/kitchen';
import { blossoms, foliage, glow } from '../World/materials';
import { disc, group, line, path, sum, tones } from '../World/paint';
import { truckAwning, truckBody } from '../World/truck';
import { campfire, tent } from '../World/yard-things';
import { cat, guests, owner } from './cast';
import { boat, dark, fir, ground, hill, type Lit, peak, placed, rocks, together, tree, water, woods } from './parts';
import type { Land } from './weather';

// At home

const flame =
  path('M0 -74Q34 -34 26 -8Q20 10 0 10Q-20 10 -26 -8Q-30 -30 -12 -44Q-6 -56 0 -74Z', tones.orange[1]) +
  path('M2 -42Q18 -20 13 -5Q8 6 0 6Q-12 4 -12 -8Q-10 -20 -4 -24Z', tones.yellow[0]);

/**
 * The flame is in both strings: the lamps lie over the darkness, so the copy there stays bright,
 * and it comes after the glow so as not to be veiled by it. Its foot is near 0, 0; `home` and
 * `lake` each place it over a campfire of which they take only the art.
 */
const fire: Lit = { art: flame, lamps: glow(0, -20, 210, '#ff9a3c', 0.7) + flame };

/**
 * Inside the truck's group the owner comes after the body and before the counter, so that the
 * counter stands in front. The offset 76, -150 is scaled along with the truck: 300 - 150 * 0.86
 * puts the owner at about y 171. Truck, tent and campfire give only their art here, so their light
 * is set by hand in `lamps`. In snow a single fir takes the place of the foreground bushes and
 * blossoms.
 */
export const home = (land: Land): Lit =>
  together(
    dark(
      hill(-20, 150, land.hills[0]) +
        woods(-20, land) +
        hill(30, 80, land.hills[1]) +
        tree(-470, 110, 1.05, land) +
        tree(470, 100, 1.1, land) +
        tree(-300, 70, 0.8, land, 1) +
        tree(320, 66, 0.76, land, 1) +
        ground(90, land) +
        path(
          'M-420 270Q-300 190 0 190Q330 190 430 280Q480 420 300 520Q160 620 200 800Q230 1000 160 1200H-200Q-130 980 -180 800Q-220 640 -360 520Q-500 400 -420 270Z',
          land.isWhite ? '#fbfdfd' : '#f4dca6',
        ),
    ),
    {
      art:
        group(-6, 300, 0.86, truckBody(4).art + group(76, -150, 1, owner()) + counter(4).art + truckAwning(4).art) +
        guests() +
        group(330, 396, 1.1, cat()),
      lamps: glow(54, 90, 250, '#ffc25a', 0.3),
    },
    {
      art: group(-330, 470, 1, tent(3).art) + group(290, 520, 1.05, campfire(3).art),
      lamps: glow(-330, 440, 120, '#ffb84a', 0.6),
    },
    placed(290, 516, 1, fire),
    dark(
      (land.isWhite
        ? fir(-430, 760, 1.6, true)
        : foliage(
            [
              [-470, 740, 100],
              [-380, 780, 76],
              [470, 790, 110],
              [370, 830, 76],
            ],
            tones[land.trees[1]],
          )) +
        (land.isWhite
          ? ''
          : blossoms(
              [
                [-430, 720],
                [-370, 770],
                [-500, 780],
                [450, 770],
                [390, 820],
                [500, 810],
              ],
              land.flowers[0],
              13,
            )),
    ),
  );

/**
 * The bank comes after the planks and trees, so it covers the lower end of the planks at y 330,
 * where the water ends too. The boat keeps its own lamps through `placed`. Snow needs no case
 * here, because `woods`, `tree` and `ground` look at the land themselves.
 */
export const lake = (land: Land): Lit =>
  together(
    dark(
      peak(-350, 10, 1, rocks) +
        peak(150, 10, 1.25, rocks) +
        peak(460, 10, 0.9, rocks) +
        hill(10, 60, land.hills[1]) +
        woods(16, land) +
        water(20, 330, ['#c4e9ea', '#74bdd8', '#3c86ad']),
    ),
    placed(-120, 120, 0.6, boat(tones.coral, tones.cream)),
    dark(
      path('M180 330L210 120H300L350 330Z', tones.wood[1]) +
        line('M205 160H309M200 200H318M194 240H328M188 284H338', tones.wood[2], 6) +
        tree(-440, 260, 1.15, land) +
        tree(480, 250, 1.1, land, 1) +
        ground(300, land),
    ),
    {
      art: group(-190, 480, 1.35, tent(4).art) + group(200, 540, 1.3, campfire(3).art),
      lamps: glow(-200, 450, 150, '#ffb84a', 0.6),
    },
    placed(200, 534, 1.3, fire),
  );

/**
 * The path lies on the ground and so follows it. In snow it turns pale and the flower rows are
 * left out altogether.
 */
export const garden = (land: Land): Lit =>
  together(
    dark(
      hill(-20, 140, land.hills[0]) +
        woods(-20, land) +
        hill(30, 90, land.hills[1]) +
        tree(-440, 150, 1.05, land) +
        tree(440, 140, 1.1, land) +
        ground(120, land),
    ),
    { art: group(0, 230, 0.95, gardenHouse(3).art), lamps: glow(0, 150, 220, '#ffc25a', 0.6) },
    dark(
      path(
        'M-60 240Q-20 420 -90 620Q-150 900 -200 1200H200Q150 900 90 620Q20 420 60 240Z',
        land.isWhite ? '#fbfdfd' : '#f4dca6',
      ) +
        (land.isWhite
          ? ''
          : [tones.pink, tones.yellow, tones.plum, tones.coral, tones.cream]
              .map((t, row) => {
                // Rows run from y 360 to 728 in steps of 92, far to near, so a nearer row paints
                // over a farther one where they touch.
                const y = 360 + row * 92;
                // Each row is drawn twice, mirrored about x 0, to the left and right of the path.
                return [-1, 1]
                  .map((side) =>
                    sum(8, (i) => {
                      // Eight flowers, 66 apart. Each row starts 22 farther out, to stay clear of
                      // the path as it widens: the row at y 636 begins at 130 + 3 * 22 = 196,
                      // while the path is about 90 to each side there.
                      const x = side * (130 + row * 22 + i * 66);
                      // Leaves first, then three discs from the deepest tone to the lightest, each
                      // smaller and farther up and left. That leaves the dark rim at the lower
                      // right, as if lit from the upper left.
                      return (
                        path(
                          `M${x - 20} ${y + 26}Q${x - 16} ${y - 4} ${x} ${y}Q${x + 16} ${y - 4} ${x + 20} ${y + 26}Z`,
                          tones.green[1],
                        ) +
                        disc(x, y - 6, 19, 17, t[2]) +
                        disc(x - 2, y - 9, 17, 15, t[1]) +
                        disc(x - 5, y - 13, 7, 5, t[0])
                      );
                    }),
                  )
                  .join('');
              })
              .join('')),
    ),
  );
