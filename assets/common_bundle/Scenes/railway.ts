/*
 * Draws a railway viaduct in a jungle for one season, and returns what shows at every hour apart
 * from what shows only when lamps burn. It comes in three layers from far to near: hills,
 * waterfall and water, then the viaduct with its train, then the bank with palms and flowers. The
 * first and last are plain strings wrapped by `dark`; the middle one brings its own `lamps`. When
 * a view is put together, `scene` lays the veil of the hour between `art` and `lamps`, so lit
 * windows stay bright at night. Within a string, later shapes cover earlier ones.
 */
import { blossoms, foliage, glow } from '../World/materials';
import { block, disc, fade, group, line, path, type Tones, tones } from '../World/paint';
import { dark, hill, type Lit, palm, together, water } from './parts';
import type { Land } from './weather';

/**
 * These greens stay the same in all seasons, as `land` changes only the two far hills, and those
 * only when it is white. `foliage` gets all three tones, while the bank in front fades from the
 * first to the second, so a new colour here changes both.
 */
const jungle: Tones = ['#8fd07a', '#4fa35a', '#2f7a4b'];

/**
 * The lamps repeat places from the train by hand, so move both together. The carriages are groups
 * at y 24: a window at -90 in them is at -90 + 24 = -66 in `lamps`. The cab window at -86, -122 in
 * the group at 40, 24 becomes -46, -98, and the headlight at 116, -66 becomes 156, -42, where glow
 * and beam begin. Piers and arches share a step of 260: the arch at -430 reaches 130 to each side,
 * from the pier at -560 to the one at -300. The smoke thins out puff by puff, from 0.92 to 0.56.
 */
export const railway = (land: Land): Lit =>
  together(
    dark(
      hill(-60, 240, land.isWhite ? land.hills[0] : '#b9dfb0') +
        hill(0, 130, land.isWhite ? land.hills[1] : '#93cd95') +
        // the waterfall
        path('M-330 -150Q-250 -180 -190 -140L-178 240H-350Z', '#d9f3f8') +
        line('M-312 -130V230M-270 -146V230M-228 -140V230', '#8fd0e6', 9) +
        disc(-264, 240, 130, 34, '#ffffff', 0.85) +
        foliage(
          [
            [-420, -80, 90],
            [-140, -60, 76],
            [-540, 0, 120],
            [-90, 30, 80],
          ],
          jungle,
        ) +
        foliage(
          [
            [560, -30, 130],
            [440, 20, 96],
            [660, 40, 130],
          ],
          jungle,
        ) +
        water(250, 620, ['#a5e0dc', '#4fb3b0', '#2c8583']),
    ),
    {
      // the viaduct and its train
      art:
        [-560, -300, -40, 220, 480]
          .map((x) => block(x - 30, 60, 60, 330, 6, tones.stone[2]) + block(x - 30, 60, 34, 330, 6, tones.stone[1]))
          .join('') +
        [-430, -170, 90, 350, 610, -690]
          .map((x) =>
            path(`M${x - 130} 60H${x + 130}V130Q${x + 100} 76 ${x} 74Q${x - 100} 76 ${x - 130} 130Z`, tones.stone[1]),
          )
          .join('') +
        block(-760, 34, 1520, 34, 0, tones.stone[0]) +
        block(-760, 56, 1520, 12, 0, tones.stone[2]) +
        line('M-760 30H760', tones.bark[2], 8) +
        [-380, -180]
          .map((x, i) =>
            group(
              x,
              24,
              1,
              block(-88, -104, 176, 84, 14, (i ? tones.yellow : tones.teal)[1]) +
                block(-88, -44, 176, 24, 8, (i ? tones.yellow : tones.teal)[2]) +
                block(-94, -116, 188, 18, 9, tones.cream[0]) +
                [-56, 0, 56].map((at) => block(at - 20, -90, 40, 36, 8, tones.blue[0])).join('') +
                [-52, 52].map((at) => disc(at, -12, 18, 18, '#43271a') + disc(at, -12, 8, 8, tones.metal[1])).join('') +
                block(84, -34, 32, 8, 4, tones.slate[2]),
            ),
          )
          .join('') +
        group(
          40,
          24,
          1,
          block(-104, -142, 84, 122, 12, tones.coral[1]) +
            block(-114, -156, 106, 20, 9, tones.coral[2]) +
            block(-86, -122, 48, 44, 8, tones.blue[0]) +
            block(-34, -96, 150, 70, 32, tones.coral[2]) +
            block(-34, -100, 150, 62, 30, tones.coral[1]) +
            block(10, -101, 12, 64, 3, tones.yellow[1]) +
            block(62, -101, 12, 64, 3, tones.yellow[1]) +
            path('M78 -98L72 -142H112L104 -98Z', tones.slate[1]) +
            block(66, -152, 52, 14, 6, tones.slate[2]) +
            disc(20, -104, 15, 14, tones.yellow[1]) +
            path('M104 -22H146L118 -54Z', tones.slate[1]) +
            disc(116, -66, 11, 13, tones.yellow[0]) +
            block(-104, -32, 226, 14, 6, tones.slate[1]) +
            [-74, -18, 32, 84]
              .map((at) => disc(at, -12, 21, 21, '#43271a') + disc(at, -12, 11, 11, tones.coral[0]))
              .join('') +
            line('M-74 -12H84', tones.metal[1], 7),
        ) +
        [
          [120, -170, 34],
          [86, -214, 46],
          [26, -250, 54],
          [-60, -276, 58],
        ]
          .map(([x, y, r], i) => disc(x!, y!, r!, r! * 0.86, '#ffffff', 0.92 - i * 0.12))
          .join(''),
      lamps:
        [-380, -180]
          .flatMap((x) =>
            [-56, 0, 56].map(
              (at) => glow(x + at, -48, 50, '#ffc25a', 0.6) + block(x + at - 20, -66, 40, 36, 8, '#ffe08a'),
            ),
          )
          .join('') +
        block(-46, -98, 48, 44, 8, '#ffe08a') +
        path('M156 -42L760 -130V90Z', '#fff3b8', 0.3) +
        glow(156, -42, 80, '#ffe48a', 0.95),
    },
    dark(
      path('M-760 470Q-400 380 0 450T760 430V1200H-760Z', fade(jungle[0], jungle[1])) +
        palm(-400, 520, 1.3, -6) +
        palm(430, 560, 1.45, 4) +
        foliage(
          [
            [-470, 560, 90],
            [-360, 600, 70],
            [500, 600, 100],
            [380, 630, 66],
          ],
          jungle,
        ) +
        blossoms(
          [
            [-400, 540],
            [-330, 580],
            [-480, 600],
            [430, 600],
            [500, 560],
            [360, 620],
          ],
          'pink',
          15,
        ) +
        blossoms(
          [
            [-130, 600],
            [40, 680],
            [180, 610],
            [-40, 820],
            [240, 860],
          ],
          'yellow',
          12,
        ) +
        // a parrot watches
        group(
          -236,
          470,
          1,
          line('M-90 16Q0 26 90 4', tones.bark[1], 13) +
            path('M-20 10Q-34 -34 -4 -56Q28 -60 30 -26Q30 4 4 16Z', tones.coral[1]) +
            path('M-18 8Q-30 -18 -12 -34Q12 -24 8 8L-8 66Z', tones.blue[1]) +
            path('M24 -44Q48 -42 40 -20Q32 -24 26 -28Z', tones.yellow[1]) +
            disc(14, -40, 9, 9, '#ffffff') +
            disc(16, -40, 4, 4, '#43271a'),
        ),
    ),
  );
