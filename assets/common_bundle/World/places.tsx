// Things: first what they are made of, then the things themselves.
import { ease, emoji, Label, type Motion, type Picture, SkeletonData, Sprite } from '@engine';
import {
  type Box,
  block,
  type Drawing,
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
  sum,
  type Tone,
  type Tones,
  times,
  tones,
} from './paint';

type Spots = readonly (readonly [x: number, y: number])[];

const each = (spots: Spots, draw: (x: number, y: number, i: number) => string) =>
  spots.map(([x, y], i) => draw(x, y, i)).join('');

// Materials. Light comes from the upper left: the upper edge is light, what lies right or below is dark

/** Wood: boards one above the other. */
export const boards = (x: number, y: number, width: number, height: number, count: number, t: Tones = tones.wood) =>
  block(x, y, width, height, 8, t[1]) +
  block(x, y, width, 8, 4, t[0]) +
  line(
    sum(count - 1, (i) => `M${x + 6} ${y + (height * (i + 1)) / count}h${width - 12}`),
    t[2],
    3,
  );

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
    `<g transform="translate(0 13)">${path(
      sum(stripes, (i) => stripe(i, y)),
      '#5a2f0f',
      0.25,
    )}</g>` +
    sum(
      stripes,
      (i) => path(stripe(i, y), (i % 2 ? u : t)[1]) + path(stripe(i, y + height * 0.52), (i % 2 ? u : t)[2], 0.55),
    ) +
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

export const bulb = (x: number, y: number, color = '#ffe07a') =>
  block(x - 4, y - 4, 8, 9, 3, ink) + disc(x, y + 11, 8, 10, color) + disc(x - 2.5, y + 8, 2.5, 3.5, '#ffffff', 0.9);
const coins = (spots: Spots) =>
  each(spots, (x, y) => disc(x, y + 2, 11, 6, tones.yellow[2]) + disc(x, y, 11, 6, tones.yellow[1]));
export const stones = (spots: Spots, t: Tones) =>
  each(spots, (x, y) => disc(x, y, 16, 12, t[2]) + disc(x - 1, y - 3, 14, 8.5, t[1]));

// Scenery

export const tree = (tone: Tone = 'leaf'): Drawing => ({
  box: [-150, -360, 300, 386],
  art:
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
    ),
});

export const Tree = ({ tone, ...place }: Place & { tone?: Tone }) => (
  <node {...place}>
    <Piece {...tree(tone)} />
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

// Furniture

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
        sum(7, (i) => line(`M${-84 + i * 28} ${4 + 12 * Math.sin((Math.PI * (i + 0.5)) / 7)}v10`, tones.stone[1], 3)) +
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

const paperLight = fade('#fffaf0', '#fff0d6');

function PaperCut({ box, outline }: { box: [number, number, number, number]; outline: string }) {
  const shade = `<g transform="translate(0 5)">${path(outline, '#5a2f0f', 0.25)}</g>`;
  return <Piece box={box} art={shade + path(outline, paperLight) + line(outline, tones.wood[1], 5)} />;
}

/** All of it above the tip, with the lower edge as given. */
function paperOutline(width: number, height: number, edge: string) {
  const [x, y, r] = [-width / 2, -height - 16, Math.min(34, height / 2.4)];
  return `M${x + r} ${y}H${-x - r}a${r} ${r} 0 0 1 ${r} ${r}V${y + height - r}a${r} ${r} 0 0 1 ${-r} ${r}${edge}H${x + r}a${r} ${r} 0 0 1 ${-r} ${-r}V${y + r}a${r} ${r} 0 0 1 ${r} ${-r}Z`;
}

export const Paper = ({ width, height }: { width: number; height: number }) => (
  <PaperCut
    box={[-width / 2 - 8, -height - 24, width + 16, height + 32]}
    outline={paperOutline(width, height, 'H16Q8 -14 0 -2Q-8 -14 -16 -16')}
  />
);

/** A paper that can be moved above its tip, which lies over it. */
export const LoosePaper = ({ width, height }: { width: number; height: number }) => (
  <PaperCut box={[-width / 2 - 8, -height - 24, width + 16, height + 32]} outline={paperOutline(width, height, '')} />
);

export const PaperTip = () => (
  <Piece
    box={[-22, -24, 44, 32]}
    art={
      path('M-16 -21H16V-16Q8 -14 0 -2Q-8 -14 -16 -16Z', '#fff0d6') +
      line('M-17 -16Q-8 -14 0 -2Q8 -14 17 -16', tones.wood[1], 5)
    }
  />
);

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
