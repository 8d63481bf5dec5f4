// Things: first what they are made of, then the things themselves.
import { ease, emoji, Label, type Motion, type Picture, SkeletonData, Sprite } from '@engine';
import {
  type Box,
  block,
  disc,
  fade,
  ink,
  line,
  Piece,
  type Place,
  path,
  picture,
  shadow,
  shine,
  type Tone,
  type Tones,
  tones,
} from './paint';

type Spots = readonly (readonly [x: number, y: number])[];

const times = <T,>(count: number, make: (i: number) => T) => Array.from({ length: count }, (_, i) => make(i));
const each = (spots: Spots, draw: (x: number, y: number, i: number) => string) =>
  spots.map(([x, y], i) => draw(x, y, i)).join('');

// Materials. Light comes from the upper left: the upper edge is light, what lies right or below is dark

/** Wood: boards one above the other. */
export const boards = (x: number, y: number, width: number, height: number, count: number, t: Tones = tones.wood) =>
  block(x, y, width, height, 8, t[1]) +
  block(x, y, width, 8, 4, t[0]) +
  line(times(count - 1, (i) => `M${x + 6} ${y + (height * (i + 1)) / count}h${width - 12}`).join(''), t[2], 3);

/** Wood or metal: a post with its foot at x, y. */
export const post = (x: number, y: number, height: number, width = 16, t: Tones = tones.wood) =>
  block(x - width / 2, y - height, width, height, width / 2.6, t[1]) +
  block(x + width * 0.12, y - height + 2, width * 0.38, height - 4, width / 5, t[2], 0.6);

/** Metal: a smooth sheet or bar with a bright upper edge. */
export const sheet = (x: number, y: number, width: number, height: number, radius = 8, t: Tones = tones.metal) =>
  block(x, y, width, height, radius, t[1]) +
  block(x + radius / 2, y + height * 0.13, width - radius, height * 0.26, height * 0.13, t[0]) +
  block(x + radius / 2, y + height * 0.8, width - radius, height * 0.12, height * 0.06, t[2]);

/** Canvas: stripes that hang over an opening and shade what is below. */
export function awning(
  x: number,
  y: number,
  width: number,
  height: number,
  stripes: number,
  t: Tones = tones.coral,
  u: Tones = tones.cream,
): string {
  const w = width / stripes;
  const stripe = (i: number, top: number) =>
    `M${x + i * w} ${top}h${w}V${y + height - w / 2}a${w / 2} ${w / 2} 0 0 1 ${-w} 0z`;
  return (
    `<g transform="translate(0 13)">${path(times(stripes, (i) => stripe(i, y)).join(''), '#5a2f0f', 0.25)}</g>` +
    times(
      stripes,
      (i) => path(stripe(i, y), (i % 2 ? u : t)[1]) + path(stripe(i, y + height * 0.52), (i % 2 ? u : t)[2], 0.55),
    ).join('') +
    block(x - 4, y - 7, width + 8, 15, 7, t[2])
  );
}

/** Cloth: hangs from the front edge of a round top, with a wavy hem. */
export function drape(x: number, y: number, width: number, drop: number, t: Tones, hem: string): string {
  const waves = Math.round(width / 24);
  const step = (width + 8) / waves;
  const sag = (i: number) => 16 * Math.sin((Math.PI * i) / waves);
  const edge = times(waves, (i) => `q${step / 2} ${(sag(i + 1) - sag(i)) / 2 + 9} ${step} ${sag(i + 1) - sag(i)}`).join(
    '',
  );
  const start = `${x - width / 2 - 4} ${y + drop}`;
  return path(`M${x - width / 2} ${y}L${start}${edge}L${x + width / 2} ${y}Z`, t[1]) + line(`M${start}${edge}`, hem, 5);
}

/** Leaves as balls from back to front, x, y and radius of each: trees, bushes, hedges. */
export function foliage(balls: readonly (readonly [x: number, y: number, r: number])[], t: Tones = tones.leaf): string {
  const top = Math.min(...balls.map(([, y, r]) => y - r));
  const bottom = Math.max(...balls.map(([, y, r]) => y + r));
  return (
    balls.map(([x, y, r]) => disc(x, y, r, r, t[2])).join('') +
    balls
      .map(([x, y, r]) => {
        const [cx, cy] = [x - r * 0.05, y - r * 0.09];
        const shade = Math.max(0, (y - top) / (bottom - top) - 0.5);
        return (
          disc(cx, cy, r * 0.92, r * 0.9, t[1]) +
          disc(cx, cy, r * 0.92, r * 0.9, t[2], Number(shade.toFixed(2))) +
          line(
            `M${x - r * 0.66} ${y - r * 0.16}A${r * 0.7} ${r * 0.66} 0 0 1 ${x + r * 0.2} ${y - r * 0.72}`,
            t[0],
            r * 0.11,
          )
        );
      })
      .join('')
  );
}

/** Blades of grass where the ground changes. */
export const tuft = (x: number, y: number, t: Tones = tones.grass) =>
  path(`M${x - 15} ${y}q0 -15 -5 -21q14 5 16 14q1 -15 6 -23q6 12 4 23q4 -9 15 -12q-7 8 -6 19z`, t[2]);

/** Small flowers in a group. */
export const blossoms = (spots: Spots, tone: Tone, r = 7) =>
  each(spots, (x, y) => disc(x, y, r, r, tones[tone][0]) + disc(x, y, r * 0.4, r * 0.4, tones.orange[1]));

/** Soil: dug earth with furrows. */
export const soil = (x: number, y: number, width: number, height: number) =>
  block(x, y, width, height, 10, tones.soil[2]) +
  block(x + 3, y + 5, width - 6, height - 6, 8, tones.soil[1]) +
  line(
    [0.36, 0.7]
      .map((at) => `M${x + 16} ${y + height * at}q${(width - 32) / 4} -7 ${(width - 32) / 2} 0t${(width - 32) / 2} 0`)
      .join(''),
    tones.soil[2],
    4,
  );

/** Light: the warm air around a lamp or a fire. */
export const glow = (x: number, y: number, radius: number, color = '#ffd766', strength = 0.7) =>
  disc(x, y, radius, radius, shine(color), strength);

const bulb = (x: number, y: number, color = '#ffe07a') =>
  block(x - 4, y - 4, 8, 9, 3, ink) + disc(x, y + 11, 8, 10, color) + disc(x - 2.5, y + 8, 2.5, 3.5, '#ffffff', 0.9);
const coins = (spots: Spots) =>
  each(spots, (x, y) => disc(x, y + 2, 11, 6, tones.yellow[2]) + disc(x, y, 11, 6, tones.yellow[1]));
const stones = (spots: Spots, t: Tones) =>
  each(spots, (x, y) => disc(x, y, 16, 12, t[2]) + disc(x - 1, y - 3, 14, 8.5, t[1]));

// Scenery

export const Tree = ({ tone = 'leaf', ...place }: Place & { tone?: Tone }) => (
  <node {...place}>
    <Piece
      box={[-150, -360, 300, 386]}
      art={
        shadow(4, 0, 230, 56) +
        path('M-20 4Q-12 -50 -16 -130H18Q14 -50 24 4Q10 -2 2 4Q-8 -2 -20 4Z', tones.bark[1]) +
        path('M4 4Q10 -50 8 -130H18Q14 -50 24 4Q12 0 4 4Z', tones.bark[2]) +
        foliage(
          [
            [0, -286, 62],
            [-62, -246, 60],
            [64, -244, 58],
            [0, -216, 72],
            [-86, -182, 52],
            [88, -180, 50],
            [-44, -160, 58],
            [46, -156, 56],
          ],
          tones[tone],
        )
      }
    />
  </node>
);

/** A round bush, or a hedge when several stand side by side. */
export const Bush = ({ tone = 'leaf', flowers, ...place }: Place & { tone?: Tone; flowers?: Tone }) => (
  <node {...place}>
    <Piece
      box={[-90, -100, 180, 118]}
      art={
        shadow(0, -4, 168, 36) +
        foliage(
          [
            [0, -60, 36],
            [-46, -38, 34],
            [46, -38, 34],
            [0, -34, 40],
          ],
          tones[tone],
        ) +
        (flowers
          ? blossoms(
              [
                [-52, -50],
                [-20, -74],
                [16, -48],
                [48, -56],
                [-12, -30],
                [34, -22],
                [-46, -20],
              ],
              flowers,
            )
          : '')
      }
    />
  </node>
);

/** Open at its left. */
export const Tent = ({ tone = 'yellow', ...place }: Place & { tone?: Tone }) => {
  const t = tones[tone];
  return (
    <node {...place}>
      <Piece
        box={[-190, -210, 390, 236]}
        art={
          shadow(10, -8, 360, 62) +
          line('M-52 -180L-172 2M128 -176L184 -2', tones.cream[2], 3) +
          path('M-50 -186L128 -178L176 -10Q150 4 110 2L20 6Z', fade(t[1], t[2])) +
          path('M62 -140L112 -138L126 -84L72 -86Z', t[0], 0.8) +
          path('M-50 -186L-140 0Q-60 14 30 4Z', t[0]) +
          path('M-50 -186L-52 10Q-10 10 30 4Z', t[1]) +
          path('M-50 -150L-92 3Q-50 10 -8 6Z', ink) +
          glow(-50, -26, 56, '#ffb84a', 0.95) +
          path('M-50 -150L-92 3Q-110 4 -116 2Q-84 -50 -50 -150Z', t[0]) +
          path('M-50 -150L-8 6Q14 6 20 2Q-20 -60 -50 -150Z', t[2]) +
          line('M-50 -186L128 -178', t[0], 7) +
          post(-140, 6, 16, 7) +
          post(30, 12, 16, 7) +
          post(176, 0, 16, 7)
        }
      />
    </node>
  );
};

/** Pickets, `length` to the right. */
export const Fence = ({ length, ...place }: Place & { length: number }) => {
  const pickets = times(Math.round(length / 34), (i) => (i + 0.5) * (length / Math.round(length / 34)));
  return (
    <node {...place}>
      <Piece
        box={[-10, -76, length + 20, 88]}
        art={
          disc(length / 2, 0, length / 2 + 8, 9, tones.leaf[2], 0.35) +
          block(0, -50, length, 10, 5, tones.cream[2]) +
          block(0, -26, length, 10, 5, tones.cream[2]) +
          pickets
            .map(
              (x) =>
                path(`M${x - 10} 0V-52Q${x - 10} -58 ${x} -68Q${x + 10} -58 ${x + 10} -52V0Z`, tones.cream[0]) +
                path(`M${x + 3} 0V-66Q${x + 10} -58 ${x + 10} -52V0Z`, tones.cream[2], 0.7),
            )
            .join('')
        }
      />
    </node>
  );
};

export const FirePlace = (place: Place) => (
  <node {...place}>
    <Piece
      box={[-150, -60, 300, 120]}
      art={
        disc(0, 4, 146, 50, shine('#ffb84a'), 0.8) +
        disc(0, 4, 66, 22, tones.soil[2]) +
        stones(
          [
            [-50, -4],
            [-24, -12],
            [8, -14],
            [38, -9],
            [56, 4],
          ],
          tones.stone,
        ) +
        `<g transform="rotate(14)">${block(-42, -10, 84, 15, 7, tones.bark[1])}</g><g transform="rotate(-16)">${block(-42, -8, 84, 15, 7, tones.bark[0])}${disc(42, -1, 6, 7.5, tones.wood[0])}</g>`
      }
    />
    <node name="Fire" y={-2} width={78} height={78} anchorY={0.06}>
      <Sprite picture={emoji('fire')} />
    </node>
    <Piece
      box={[-80, -10, 160, 56]}
      art={stones(
        [
          [-54, 12],
          [-30, 21],
          [0, 25],
          [32, 21],
          [56, 13],
        ],
        [tones.stone[0], tones.stone[0], tones.stone[2]],
      )}
    />
  </node>
);

/** To sit on. */
export const Log = (place: Place) => (
  <node {...place}>
    <Piece
      box={[-80, -50, 160, 64]}
      art={
        shadow(0, -4, 150, 30) +
        block(-66, -42, 124, 40, 18, tones.bark[1]) +
        block(-58, -40, 112, 10, 5, tones.bark[0]) +
        line('M-30 -18h36M-10 -10h40', tones.bark[2], 4) +
        disc(56, -22, 14, 20, tones.wood[2]) +
        disc(56, -22, 11, 16, tones.wood[0]) +
        disc(56, -22, 5, 8, tones.wood[1])
      }
    />
  </node>
);

/** Lamps on a wire that ends `to` the right and up. "Glow" may flicker. */
export function StringLights({
  to: [dx, dy],
  sag = 60,
  lamps = 7,
  ...place
}: Place & { to: readonly [x: number, y: number]; sag?: number; lamps?: number }) {
  const spots: Spots = times(lamps, (i) => (i + 0.5) / lamps).map((p) => [dx * p, -dy * p + 4 * sag * p * (1 - p)]);
  const box: Box = [-50, Math.min(0, -dy) - 50, dx + 100, Math.abs(dy) + sag + 130];
  const color = (i: number) => ['#ffe07a', '#ffb46a', '#fff1bd'][i % 3]!;
  return (
    <node {...place}>
      <Piece name="Glow" box={box} art={each(spots, (x, y, i) => glow(x, y + 12, 44, color(i), 0.85))} />
      <Piece
        box={box}
        art={
          line(`M0 0Q${dx / 2} ${-dy / 2 + 2 * sag} ${dx} ${-dy}`, '#6d4a30', 3.5) +
          each(spots, (x, y, i) => bulb(x, y, color(i)))
        }
      />
    </node>
  );
}

// The truck, in two halves: the chefs work between them

interface TruckLook {
  paint: Tones;
  band: Tones;
  stripes: Tones;
  wall: Tones;
  trim: string;
}
const truckLooks: readonly TruckLook[] = [
  { paint: tones.cream, band: tones.teal, stripes: tones.green, wall: tones.bark, trim: tones.cream[0] },
  { paint: tones.cream, band: tones.coral, stripes: tones.coral, wall: tones.teal, trim: tones.yellow[1] },
];

/** What lies behind the chefs. They stand 150 above the truck's place, between x -150 and 290. */
export function TruckBody({ level, ...place }: Place & { level: 1 | 2 }) {
  const { paint, band, wall, trim } = truckLooks[level - 1]!;
  const glass = fade('#c9efff', '#8fd0ee');
  return (
    <node {...place}>
      <Piece
        box={[-520, -624, 1040, 654]}
        art={[
          shadow(0, -8, 1020, 70),
          level === 1 ? luggage : sheet(366, -566, 34, 60, 6, tones.slate) + sheet(358, -576, 50, 16, 7),
          // roof, seen a little from above, and hull in two colours
          path('M-318 -486Q-300 -530 -256 -530H378Q436 -530 452 -478Z', paint[0]),
          path('M-318 -486Q-300 -506 -256 -506H378Q436 -506 452 -478Z', paint[2]),
          path(
            'M-440 -52H450Q470 -52 470 -72V-446Q470 -496 420 -496H-296Q-350 -496 -376 -446L-428 -304Q-436 -276 -454 -264Q-476 -250 -476 -216V-84Q-476 -52 -440 -52Z',
            fade(paint[0], paint[1]),
          ),
          path(
            'M-476 -216V-84Q-476 -52 -440 -52H450Q470 -52 470 -72V-204Q0 -192 -300 -204Q-380 -208 -420 -240Q-452 -262 -476 -216Z',
            band[1],
          ),
          path('M-476 -98V-84Q-476 -52 -440 -52H450Q470 -52 470 -72V-98Z', band[2]),
          line('M-474 -222Q-450 -262 -420 -246Q-380 -214 -300 -210Q0 -198 468 -210', trim, 7),
          // cab, lamps, bumpers, porthole
          path(
            'M-404 -308L-356 -436Q-350 -450 -334 -450H-262Q-246 -450 -246 -434V-308Q-246 -296 -258 -296H-396Q-408 -296 -404 -308Z',
            band[2],
          ),
          path('M-392 -308L-346 -430Q-342 -438 -332 -438H-268Q-258 -438 -258 -428V-308Z', glass),
          path('M-350 -308L-304 -438H-284L-330 -308ZM-318 -308L-272 -438H-264L-310 -308Z', '#ffffff', 0.5),
          line('M-240 -288V-104M-404 -280Q-396 -130 -396 -112', band[2], 4),
          block(-276, -180, 26, 9, 4.5, tones.metal[0]),
          disc(-458, -176, 17, 25, tones.metal[2]),
          disc(-461, -176, 13, 21, tones.yellow[0]),
          block(456, -190, 16, 44, 7, band[2]),
          sheet(-498, -92, 110, 30, 15),
          sheet(430, -92, 64, 30, 15),
          disc(418, -330, 36, 36, band[2]),
          disc(418, -330, 28, 28, glass),
          path('M396 -322L420 -356H430L404 -312Z', '#ffffff', 0.5),
          ...[-336, 330].map((x) => path(`M${x - 66} -52a66 64 0 0 1 132 0z`, ink) + wheel(x, 50, band)),
          block(-204, -402, 548, 236, 18, band[2]),
          kitchen(wall),
        ].join('')}
      />
    </node>
  );
}

const wheel = (x: number, r: number, cap: Tones) =>
  disc(x, -r, r, r, ink) +
  disc(x, -r, r * 0.62, r * 0.62, tones.metal[1]) +
  disc(x, -r, r * 0.42, r * 0.42, cap[1]) +
  disc(x - r * 0.1, -r * 1.1, r * 0.2, r * 0.2, tones.cream[0]);

const luggage =
  line('M-150 -526V-560H290V-526', tones.slate[1], 6) +
  block(-120, -600, 130, 74, 12, tones.wood[1]) +
  block(-120, -600, 130, 10, 5, tones.wood[0]) +
  line('M-88 -594V-530M-22 -594V-530M-70 -604q15 -16 30 0', tones.bark[1], 8) +
  block(24, -576, 150, 50, 25, tones.green[1]) +
  disc(166, -551, 18, 25, tones.green[2]) +
  disc(166, -551, 9, 13, tones.green[0]) +
  line('M62 -572v42M118 -572v42', tones.cream[2], 6) +
  block(196, -590, 74, 64, 10, tones.coral[1]) +
  block(196, -590, 74, 10, 5, tones.coral[0]) +
  line('M200 -556h66', tones.coral[2], 5);

/** Wall, shelf and pans, with lamp light from above. The inner svg cuts off what sticks out. */
function kitchen(wall: Tones): string {
  const jar = (x: number, height: number, t: Tones) =>
    block(x, -300 - height, 22, height, 6, t[1]) +
    block(x + 3, -305 - height, 16, 7, 3, t[2]) +
    block(x + 4, -295 - height, 5, height - 10, 2.5, t[0]);
  const pan = (x: number, y: number) =>
    line(`M${x} -392V${y}`, tones.metal[2], 4) +
    disc(x, y + 14, 14, 16, tones.slate[1]) +
    disc(x - 3, y + 11, 9, 11, tones.slate[0]);
  return `<svg x="-194" y="-392" width="528" height="226" viewBox="-194 -392 528 226">${
    block(-194, -392, 528, 240, 12, fade(wall[1], wall[2])) +
    line(times(5, (i) => `M-190 ${-352 + i * 38}H330`).join(''), wall[2], 2.5) +
    glow(70, -400, 270, '#ffe9a8', 0.6) +
    block(-178, -291, 496, 6, 3, '#000000', 0.2) +
    block(-178, -300, 496, 9, 4, tones.wood[1]) +
    jar(-170, 26, tones.yellow) +
    jar(-142, 34, tones.coral) +
    jar(-22, 26, tones.lime) +
    jar(10, 32, tones.cream) +
    jar(40, 26, tones.orange) +
    jar(262, 32, tones.pink) +
    jar(292, 26, tones.yellow) +
    pan(70, -366) +
    pan(100, -360) +
    pan(132, -354)
  }</svg>`;
}

/** What hides the chefs' legs, and the awning. Its place is the truck's. FoodPoint0 to 3 carry finished dishes. */
export function TruckCounter({ level, ...place }: Place & { level: 1 | 2 }) {
  const { band, stripes } = truckLooks[level - 1]!;
  return (
    <node {...place}>
      <Piece
        box={[-260, -460, 660, 410]}
        art={[
          // the hull's two colours again, down to the ground between the wheels
          block(-204, -196, 548, 80, 0, band[1]),
          block(-204, -120, 440, 24, 0, band[1]),
          block(-204, -98, 440, 46, 0, band[2]),
          level === 1 ? boards(-110, -152, 360, 62, 2) : bunting(-172, -150, 484),
          block(-222, -174, 584, 10, 5, '#5a2f0f', 0.28),
          block(-232, -198, 604, 24, 10, tones.wood[1]),
          block(-232, -198, 604, 9, 4.5, tones.wood[0]),
          level === 2 && flowerBox(-226) + flowerBox(284),
          awning(-226, -446, 592, 88, 10, stripes),
          level === 2 && times(9, (i) => bulb(-167 + i * 59.2, -364)).join(''),
        ]
          .filter(Boolean)
          .join('')}
      />
      {times(4, (i) => (
        <node name={`FoodPoint${i}`} x={-110 + i * 117} y={190} width={62} height={62} anchorY={0} />
      ))}
    </node>
  );
}

const bunting = (x: number, y: number, width: number) =>
  line(`M${x} ${y - 2}Q${x + width / 2} ${y + 14} ${x + width} ${y - 2}`, tones.cream[1], 4) +
  times(12, (i) =>
    path(
      `M${x + 8 + (i * width) / 12} ${y + 6 * Math.sin((Math.PI * (i + 0.5)) / 12)}h32l-16 32z`,
      [tones.yellow, tones.cream, tones.teal][i % 3]![1],
    ),
  ).join('');

const flowerBox = (x: number) =>
  block(x, -236, 84, 40, 8, tones.wood[2]) +
  block(x, -236, 84, 12, 6, tones.wood[1]) +
  foliage(
    [
      [x + 16, -244, 15],
      [x + 66, -244, 15],
      [x + 41, -250, 19],
    ],
    tones.green,
  ) +
  blossoms(
    [
      [x + 14, -250],
      [x + 58, -252],
      [x + 42, -244],
    ],
    'pink',
  ) +
  blossoms(
    [
      [x + 36, -262],
      [x + 72, -244],
    ],
    'yellow',
  );

/** Stands 514 above the better truck's place. */
export const RoofSign = ({ dish, ...place }: Place & { dish: Picture }) => (
  <node {...place}>
    <Piece
      box={[-180, -150, 360, 156]}
      art={
        post(-110, 0, 40, 12, tones.bark) +
        post(110, 0, 40, 12, tones.bark) +
        block(-160, -128, 320, 100, 44, tones.wood[2]) +
        block(-160, -134, 320, 100, 44, tones.wood[1]) +
        block(-148, -124, 296, 80, 36, tones.cream[0]) +
        times(
          9,
          (i) => disc(-128 + i * 32, -129, 5, 5, tones.yellow[0]) + disc(-128 + i * 32, -39, 5, 5, tones.yellow[0]),
        ).join('')
      }
    />
    <node y={85} width={92} height={92}>
      <Sprite picture={dish} />
    </node>
    {[-94, 94].map((x) => (
      <node x={x} y={82} width={52} height={52}>
        <Sprite picture={emoji('star')} />
      </node>
    ))}
  </node>
);

// Furniture

/**
 * Stands on the lowest cell of its footprint. Seat0 and 2 are at the left and right, Seat1 and 3 behind the table; who is
 * put there sits. Food0 to 3 carry the dishes. Staff work 200 to the left or right of it.
 */
export function Table({ level, ...place }: Place & { level: 1 | 2 | 3 }) {
  return (
    <node {...place}>
      <Piece box={[-180, -60, 360, 80]} art={seat(-119, level) + seat(119, level)} />
      <node name="Seat1" x={-52} y={58} />
      <node name="Seat3" x={52} y={58} />
      <Piece name="Body" box={[-112, -152, 224, 164]} art={shadow(0, -20, 190, 56) + tableTops[level - 1]!()} />
      <node name="Food1" x={-34} y={92} width={46} height={46} anchorY={0.1} />
      <node name="Food3" x={34} y={92} width={46} height={46} anchorY={0.1} />
      <node name="Food0" x={-50} y={66} width={50} height={50} anchorY={0.1} />
      <node name="Food2" x={50} y={66} width={50} height={50} anchorY={0.1} />
      <node name="Seat0" x={-117} y={2} />
      <node name="Seat2" x={117} y={2} />
    </node>
  );
}

const seat = (x: number, level: 1 | 2 | 3) =>
  shadow(x, -4, 84, 28) +
  [
    () =>
      path(`M${x - 25} -26h50l3 22q-28 12 -56 0z`, tones.bark[1]) +
      path(`M${x + 6} -26h19l3 22q-10 5 -20 6z`, tones.bark[2]) +
      disc(x, -26, 27, 10, tones.wood[0]) +
      disc(x, -26, 17, 6, tones.wood[1]) +
      disc(x, -26, 8, 2.8, tones.wood[0]),
    () =>
      post(x - 18, 0, 22, 9) +
      post(x + 18, 0, 22, 9) +
      block(x - 29, -32, 58, 17, 8, tones.coral[2]) +
      disc(x, -29, 28, 10, tones.coral[1]),
    () =>
      post(x - 18, 0, 22, 8, tones.yellow) +
      post(x + 18, 0, 22, 8, tones.yellow) +
      block(x - 30, -36, 60, 21, 10, tones.plum[2]) +
      disc(x, -33, 29, 11, tones.plum[1]) +
      line(`M${x - 26} -20h52`, tones.yellow[1], 4),
  ][level - 1]!();

const tableTops = [
  () =>
    path('M-24 -70H24L18 -22Q0 -12 -18 -22Z', tones.bark[1]) +
    path('M4 -70H24L18 -22Q12 -18 4 -17Z', tones.bark[2]) +
    disc(0, -70, 88, 34, tones.wood[2]) +
    disc(0, -80, 88, 34, tones.wood[1]) +
    disc(0, -82, 82, 29, tones.wood[0]) +
    line('M-74 -92H74M-80 -80H80M-68 -68H68', tones.wood[1], 3),
  () =>
    post(0, -14, 40, 24, tones.bark) +
    drape(0, -82, 176, 38, tones.coral, tones.cream[0]) +
    disc(0, -82, 88, 34, tones.coral[1]) +
    `<clipPath id="top"><ellipse cy="-82" rx="88" ry="34"/></clipPath><g clip-path="url(#top)">${line('M-60 -120V-40M-30 -120V-40M0 -120V-40M30 -120V-40M60 -120V-40M-90 -102H90M-90 -89H90M-90 -75H90M-90 -61H90', tones.cream[0], 7, 0.7)}</g>`,
  () =>
    post(0, -14, 40, 28, tones.yellow) +
    drape(0, -82, 176, 38, tones.plum, tones.yellow[1]) +
    drape(0, -82, 176, 16, tones.cream, tones.yellow[1]) +
    disc(0, -83, 88, 34, tones.cream[1]) +
    disc(0, -84, 80, 29, tones.cream[0]) +
    glow(0, -112, 26) +
    block(-9, -94, 18, 8, 4, tones.yellow[2]) +
    block(-6, -114, 12, 24, 4, tones.coral[1]) +
    path('M0 -134Q9 -122 0 -114Q-9 -122 0 -134Z', tones.yellow[1]),
];

export const Stove = (place: Place) => (
  <node {...place}>
    <Piece
      box={[-84, -186, 168, 206]}
      art={
        shadow(0, -4, 160, 44) +
        block(-66, -112, 132, 112, 12, fade(tones.cream[1], tones.cream[2])) +
        path('M-72 -112L-58 -130H58L72 -112Z', tones.slate[1]) +
        block(-72, -114, 144, 12, 6, tones.slate[2]) +
        each(
          [
            [-44, -90],
            [-22, -90],
            [0, -90],
          ],
          (x, y) => disc(x, y, 7, 7, tones.coral[2]) + disc(x - 1, y - 1, 5, 5, tones.coral[1]),
        ) +
        block(-52, -74, 104, 60, 10, tones.slate[2]) +
        block(-42, -64, 84, 40, 6, fade('#ff9d3c', '#c9541a')) +
        sheet(-46, -80, 92, 10, 5) +
        block(-48, -176, 76, 44, 10, tones.teal[2]) +
        block(-48, -176, 60, 44, 10, tones.teal[1]) +
        disc(-10, -174, 40, 10, tones.teal[0]) +
        disc(-10, -174, 32, 7, tones.orange[1]) +
        line('M-56 -158h6M30 -158h6', tones.teal[2], 7)
      }
    />
    {[-28, 8].map((x, i) => (
      <node name={`FireEffect${i}`} x={x} y={117} width={24} height={20} anchorY={0.1}>
        <Sprite picture={emoji('fire')} />
      </node>
    ))}
  </node>
);

/** The signs of growth: 0 dug, 1 sown, 2 sprouted, 3 in bud, 4 in bloom. */
export function FlowerBed({ state, flower, ...place }: Place & { state: 0 | 1 | 2 | 3 | 4; flower: Picture }) {
  const spots: Spots = [
    [-64, -34],
    [0, -34],
    [64, -34],
    [-34, -12],
    [34, -12],
  ];
  const mound = (x: number, y: number) => disc(x, y, 14, 6, tones.soil[0]);
  const leaves = (x: number, y: number, t: Tones) =>
    path(`M${x} ${y}q-5 -13 -20 -10q3 13 20 10zM${x} ${y - 3}q5 -15 20 -12q-2 14 -20 12z`, t[1]);
  const plant = [
    () => '',
    (x: number, y: number) => mound(x, y) + disc(x, y - 3, 3.5, 2.5, tones.cream[1]),
    (x: number, y: number) => mound(x, y) + line(`M${x} ${y}v-14`, tones.green[2], 4) + leaves(x, y - 12, tones.lime),
    (x: number, y: number) =>
      mound(x, y) +
      line(`M${x} ${y}v-34`, tones.green[2], 4) +
      leaves(x, y - 10, tones.green) +
      disc(x, y - 40, 8, 11, tones.pink[1]) +
      path(`M${x - 9} ${y - 36}q9 10 18 0l-2 8q-7 5 -14 0z`, tones.green[1]),
    () => '',
  ][state]!;
  const board = block(-114, -14, 228, 18, 8, tones.wood[1]) + block(-110, -14, 220, 7, 3.5, tones.wood[0]);
  return (
    <node {...place}>
      <Piece
        box={[-124, -96, 248, 112]}
        art={
          shadow(0, -6, 246, 50) +
          block(-112, -58, 224, 62, 12, tones.wood[2]) +
          soil(-100, -54, 200, 46) +
          each(spots, plant) +
          board
        }
      />
      {state === 4 && [
        ...spots.map(([x, y]) => (
          <node x={x} y={-y - 6} width={58} height={58} anchorY={0.06}>
            <Sprite picture={flower} />
          </node>
        )),
        <Piece box={[-116, -18, 232, 26]} art={board} />,
      ]}
    </node>
  );
}

export const LetterBox = (place: Place) => (
  <node {...place}>
    <Piece
      box={[-60, -150, 130, 166]}
      art={
        shadow(0, -2, 70, 24) +
        post(0, 0, 84, 16) +
        path('M-44 -76V-108a27 27 0 0 1 27 -27H20a27 27 0 0 1 27 27V-76Z', tones.coral[1]) +
        path('M-44 -76V-108a27 27 0 0 1 54 0V-76Z', tones.coral[2]) +
        path('M-37 -80V-108a20 20 0 0 1 40 0V-80Z', tones.coral[1]) +
        block(-30, -112, 26, 7, 3.5, ink) +
        line('M10 -124H32', tones.coral[0], 6) +
        block(-48, -80, 99, 9, 4, tones.wood[2]) +
        block(36, -138, 6, 40, 3, tones.metal[1]) +
        block(38, -140, 24, 17, 3, tones.yellow[1])
      }
    />
    <node name="Effect" y={150} />
  </node>
);

/** What is cooked today: one to three dishes. */
export const MenuBoard = ({ dishes, ...place }: Place & { dishes: readonly Picture[] }) => (
  <node {...place}>
    <Piece
      box={[-60, -150, 120, 164]}
      art={
        shadow(0, -2, 110, 26) +
        post(-36, 2, 30, 9, tones.bark) +
        post(36, 2, 30, 9, tones.bark) +
        block(-50, -142, 100, 126, 14, tones.wood[1]) +
        block(-50, -142, 100, 9, 4.5, tones.wood[0]) +
        block(-40, -131, 80, 104, 8, '#3f5a50') +
        dishes.map((_, i) => line(`M8 ${-112 + i * 33}h20`, '#dfeee2', 4)).join('')
      }
    />
    {dishes.map((dish, i) => (
      <node x={-16} y={112 - i * 33} width={32} height={32}>
        <Sprite picture={dish} />
      </node>
    ))}
  </node>
);

export const TipJar = (place: Place) => (
  <node {...place}>
    <node name="Body" width={90} height={150} anchorY={0}>
      <Piece
        box={[-50, -156, 100, 172]}
        art={
          shadow(0, -4, 92, 28) +
          path('M-34 -70Q-42 -36 -34 -4Q0 8 34 -4Q42 -36 34 -70Z', tones.wood[1]) +
          path('M8 -70H34Q42 -36 34 -4Q22 1 8 2Z', tones.wood[2], 0.5) +
          line('M-38 -52Q0 -44 38 -52M-38 -22Q0 -12 38 -22', tones.slate[1], 6) +
          disc(0, -70, 34, 11, tones.wood[0]) +
          path('M-26 -122Q-32 -100 -28 -76Q0 -66 28 -76Q32 -100 26 -122Z', '#d9f1f6', 0.85) +
          coins([
            [-12, -80],
            [10, -79],
            [-2, -86],
            [16, -89],
            [-16, -91],
            [2, -96],
          ]) +
          line('M-18 -116Q-23 -100 -20 -86', '#ffffff', 5) +
          block(-29, -130, 58, 12, 6, tones.coral[1]) +
          disc(0, -130, 18, 4, ink)
        }
      />
    </node>
  </node>
);

export const WishPool = (place: Place) => (
  <node {...place}>
    <Piece
      box={[-140, -132, 280, 180]}
      art={
        shadow(0, 2, 270, 84) +
        path('M-108 -34V-8Q-100 26 0 28Q100 26 108 -8V-34Z', tones.stone[2]) +
        times(7, (i) =>
          line(`M${-84 + i * 28} ${4 + 12 * Math.sin((Math.PI * (i + 0.5)) / 7)}v10`, tones.stone[1], 3),
        ).join('') +
        disc(0, -34, 112, 42, tones.stone[1]) +
        disc(0, -37, 108, 38, tones.stone[0]) +
        disc(0, -34, 90, 29, tones.blue[2]) +
        disc(0, -30, 87, 25, tones.blue[1]) +
        line('M-58 -34q14 -6 28 0M30 -20q14 -6 28 0M20 -42q10 -4 20 0', tones.blue[0], 4) +
        each(
          [
            [-40, -22],
            [-14, -14],
            [46, -32],
          ],
          (x, y) => disc(x, y, 8, 4, tones.yellow[1]),
        ) +
        path('M-14 -30L-9 -78H9L14 -30Q0 -24 -14 -30Z', tones.stone[1]) +
        path('M2 -78H9L14 -30Q8 -27 2 -27Z', tones.stone[2]) +
        path('M-42 -90Q-30 -66 0 -66Q30 -66 42 -90Z', tones.stone[1]) +
        disc(0, -90, 42, 12, tones.stone[0]) +
        disc(0, -89, 34, 8, tones.blue[1]) +
        line('M0 -90V-112M-6 -110Q-22 -118 -24 -94M6 -110Q22 -118 24 -94', '#e4f6ff', 6)
      }
    />
    <node name="Effect2" />
  </node>
);

// Bubbles. The tip of their paper is their place: above a head

export function Paper({ width, height }: { width: number; height: number }) {
  const [x, y, r] = [-width / 2, -height - 16, Math.min(34, height / 2.4)];
  const outline = `M${x + r} ${y}H${-x - r}a${r} ${r} 0 0 1 ${r} ${r}V${y + height - r}a${r} ${r} 0 0 1 ${-r} ${r}H16Q8 ${y + height + 2} 0 -2Q-8 ${y + height + 2} -16 ${y + height}H${x + r}a${r} ${r} 0 0 1 ${-r} ${-r}V${y + r}a${r} ${r} 0 0 1 ${r} ${-r}Z`;
  return (
    <Piece
      box={[x - 8, y - 8, width + 16, height + 32]}
      art={`<g transform="translate(0 5)">${path(outline, '#5a2f0f', 0.25)}</g>${path(outline, fade('#fffaf0', '#fff0d6'))}${line(outline, tones.wood[1], 5)}`}
    />
  );
}

export const IconBubble = ({ icon, ...place }: Place & { icon: Picture }) => (
  <node {...place}>
    <Paper width={108} height={100} />
    <node name="Icon" y={66} width={72} height={72}>
      <Sprite picture={icon} />
    </node>
  </node>
);

/** The ring around the picture runs out clockwise; its last third is red. */
export function ProgressBubble({ icon, left, ...place }: Place & { icon: Picture; left: number }) {
  const ring = (color: string) =>
    picture([-52, -52, 104, 104], line('M0 -43a43 43 0 1 1 0 86a43 43 0 1 1 0 -86', color, 11));
  return (
    <node {...place}>
      <Paper width={116} height={112} />
      <node y={72} width={104} height={104}>
        <Sprite picture={ring(tones.cream[2])} />
      </node>
      <node name="Progress" y={72} width={104} height={104}>
        <Sprite picture={ring(left > 1 / 3 ? tones.green[1] : tones.coral[1])} fill={left} fillWay="round" />
      </node>
      <node name="Icon" y={72} width={60} height={60}>
        <Sprite picture={icon} />
      </node>
    </node>
  );
}

/** As large as its text, with at most nine signs a line. */
export function SpeechBubble({ text, ...place }: Place & { text: string }) {
  const lines = Math.ceil(text.length / 9);
  const width = Math.ceil(text.length / lines) * 32 + 48;
  const height = lines * 40 + 32;
  return (
    <node {...place}>
      <Paper width={width} height={height} />
      <node y={16 + height / 2} width={width - 44} height={height - 24}>
        <Label text={text} size={31} color="#5f3a1e" align="center" />
      </node>
    </node>
  );
}

// What diners leave behind

/** A coin, a gem or an idea: it falls to one side, then waits to be picked up. */
export const drop = (item: Picture) =>
  new SkeletonData({
    parts: (
      <node>
        <Piece name="Shadow" box={[-40, -14, 80, 28]} art={shadow(0, 0, 72, 24)} />
        <node name="Item" y={30} width={62} height={62}>
          <Sprite picture={item} />
        </node>
        <node name="Shine" x={18} y={52} width={34} height={34} scale={0}>
          <Sprite picture={emoji('sparkles')} />
        </node>
      </node>
    ),
    motions: {
      left_fall: fall(-1),
      right_fall: fall(1),
      idle: {
        seconds: 1.8,
        pose(p, part) {
          const hop = Math.abs(Math.sin(2 * Math.PI * p));
          part('Item').y += 7 * hop;
          part('Item').scaleX = 1 - 0.1 * hop;
          part('Shine').scale = Math.max(0, Math.sin(2 * Math.PI * p));
        },
      },
    },
  });

/** Begins 70 to the other side, flies in an arc, turns once and bounces twice. */
const fall = (side: 1 | -1): Motion => ({
  seconds: 0.9,
  pose(p, part) {
    const arc = Math.min(1, p / 0.55);
    const bounce = Math.max(0, (p - 0.55) / 0.45);
    const height =
      270 * arc * (1 - arc) + 60 * (1 - arc) + 34 * (1 - bounce) * Math.abs(Math.sin(2 * Math.PI * bounce));
    for (const name of ['Item', 'Shadow']) part(name).x = 70 * side * (ease.sineOut(p) - 1);
    part('Item').y += height;
    part('Item').angle = -360 * side * arc;
    part('Shadow').scale = 1 - height / 160;
  },
});
