// What the dining yard has for guests and news, in all its levels.
import { emoji } from '@engine';
import { emblem, finish, light, tier } from './finish';
import { glow, post } from './materials';
import {
  block,
  type Drawing,
  disc,
  group,
  ink,
  line,
  Piece,
  type Place,
  path,
  shadow,
  stamp,
  sum,
  tones,
} from './paint';

/** What is cooked today: a slate, in the end a book as large as a guest. */
export function menuBoard(level: number): Drawing {
  // Must come before the corner table is read, which ends at level 6. It also means that `level >
  // 5` further down is true for level 6 alone.
  if (level > 6) return menuBook(level);
  const { main, second, frame } = finish(level);
  // Read by the level itself: level 1 gets 8, level 6 gets 30. The slate inside is rounder or
  // squarer along with it, but never below 4: level 2 would come to 6 - 8 = -2 and takes 4, level
  // 5 takes 14 - 8 = 6.
  const round = [0, 8, 6, 18, 22, 14, 30][level]!;
  // Rows are 30 apart, at -112, -82 and -52, on a slate that ends at -31, so a fourth dish would
  // hang off its lower edge. `menuBook` stamps the same three dishes by itself; change them in
  // both.
  const rows = [emoji('hamburger'), emoji('spaghetti'), emoji('shortcake')];
  // The crest changes with the level: none at 1, an emblem from 2 on, tinted coral at 4, and a
  // light in its place at 5. Level 6 adds a glow and a line to its emblem.
  return {
    box: [-66, -190, 132, 204],
    art:
      shadow(0, -2, 110, 26) +
      post(-36, 2, 30, 9, frame) +
      post(36, 2, 30, 9, frame) +
      block(-50, -142, 100, 126, round, main[2]) +
      block(-50, -144, 100, 122, round, main[1]) +
      block(-40, -133, 80, 102, Math.max(4, round - 8), '#3f5a50') +
      rows
        .map((dish, i) => stamp(dish, -14, -112 + i * 30, 28) + line(`M9 ${-112 + i * 30}h16`, '#dfeee2', 4))
        .join('') +
      (level > 1 && level !== 5 ? emblem(level, 0, -152, 17, level === 4 ? tones.coral[0] : undefined) : '') +
      (level === 5 ? light(5, 0, -142) : '') +
      (level > 5 ? glow(0, -86, 72, '#ffe9a8', 0.35) + line('M-34 -27H34', second[1], 5) : ''),
  };
}

/**
 * Painted from back to front: stand, cover, pages, dishes and lines, and last the ribbon down the
 * fold, which hides the line where the pages meet.
 */
function menuBook(level: number): Drawing {
  const { main, second, frame } = finish(level);
  const cover = level === 7 ? tones.coral : main;
  // One outline for both pages: `side` turns the sign of every x, so they mirror each other and
  // meet at x 0 without a gap. They end at 72 while the cover reaches 84, which leaves a rim of
  // 12. The right page is one shade darker.
  const page = (side: 1 | -1) =>
    path(`M0 -150Q${side * 34} -168 ${side * 72} -152V-62Q${side * 34} -76 0 -58Z`, tones.cream[side === 1 ? 1 : 0]);
  return {
    box: [-90, -206, 180, 220],
    art:
      shadow(0, -2, 124, 28) +
      path('M-44 2L-12 -66H12L44 2H28L0 -44L-28 2Z', frame[2]) +
      block(-9, -70, 18, 66, 7, frame[1]) +
      path('M0 -150Q-40 -172 -84 -154V-52Q-40 -66 0 -46Q40 -66 84 -52V-154Q40 -172 0 -150Z', cover[1]) +
      path('M0 -60Q40 -78 84 -62V-52Q40 -66 0 -46Q-40 -66 -84 -52V-62Q-40 -78 0 -60Z', cover[2]) +
      page(-1) +
      page(1) +
      line('M0 -148V-58', tones.cream[2], 4) +
      stamp(emoji('hamburger'), -38, -128, 34) +
      stamp(emoji('spaghetti'), -38, -92, 32) +
      stamp(emoji('shortcake'), 38, -128, 34) +
      line('M22 -98q16 -6 32 -2M22 -84q16 -6 32 -2', tones.cream[2], 5) +
      path('M-6 -152H10V-30L2 -40L-6 -30Z', second[1]) +
      glow(0, -110, 96, '#ffe9a8', 0.3) +
      emblem(level, 0, -178, 19),
  };
}

/**
 * A glass jar on a wooden or plain base. The base is picked by `tier`, the shape of the glass and
 * the number of coins by `level`, so a change to one of these steps leaves the others alone.
 */
export function tipJar(level: number): Drawing {
  const { main, frame } = finish(level);
  const barrel =
    path('M-34 -70Q-42 -36 -34 -4Q0 8 34 -4Q42 -36 34 -70Z', main[1]) +
    path('M8 -70H34Q42 -36 34 -4Q22 1 8 2Z', main[2], 0.5) +
    line('M-38 -52Q0 -44 38 -52M-38 -22Q0 -12 38 -22', level > 5 ? tones.yellow[1] : tones.slate[1], 6) +
    disc(0, -70, 34, 11, main[0]);
  // Its top lies at y -70 like that of the barrel, so glass and emblem fit on either without being
  // moved.
  const chest =
    block(-38, -64, 76, 64, 9, main[2]) +
    block(-38, -66, 76, 56, 9, main[1]) +
    line('M-38 -30H38', frame[1], 5) +
    disc(0, -70, 36, 11, main[0]);
  // The darker disc, 2 lower, is the coin's edge.
  const coin = (x: number, y: number) => disc(x, y + 2, 11, 6, tones.yellow[2]) + disc(x, y, 11, 6, tones.yellow[1]);
  // Listed roughly from the bottom of the heap upwards, because the first ones are taken and later
  // coins cover earlier ones. The count is 5 + min(3, level >> 1): 5 at level 1, 6 at 2 and 3, 7
  // at 4 and 5, and all 8 from 6 on. More coins need more spots here as well as a higher limit.
  const spots: readonly (readonly [number, number])[] = [
    [-12, -80],
    [10, -79],
    [-2, -86],
    [16, -89],
    [-16, -91],
    [2, -96],
    [-8, -101],
    [12, -103],
  ];
  // Round glass from level 3, a straighter jar before. Coins, lid and gleam are the same for both,
  // so they have to fit inside either outline.
  const ball = level > 2;
  return {
    box: [-54, -170, 108, 186],
    art:
      shadow(0, -4, 92, 28) +
      (tier(level) === 1 ? chest : barrel) +
      emblem(level, 0, -37, 12) +
      path(
        ball
          ? 'M-20 -124Q-46 -104 -30 -78Q0 -66 30 -78Q46 -104 20 -124Z'
          : 'M-26 -122Q-32 -100 -28 -76Q0 -66 28 -76Q32 -100 26 -122Z',
        '#d9f1f6',
        0.85,
      ) +
      spots
        .slice(0, 5 + Math.min(3, level >> 1))
        .map(([x, y]) => coin(x, y))
        .join('') +
      line('M-18 -116Q-23 -100 -20 -86', '#ffffff', 5) +
      block(-29, -132, 58, 13, 6, level === 4 ? tones.teal[1] : tones.coral[1]) +
      disc(0, -132, 18, 4, ink) +
      (level === 6 ? emblem(6, 0, -148, 14) : ''),
  };
}

export function wishingPool(level: number): Drawing {
  const { main, second } = finish(level);
  // Rim and bowl leave plain stone one after the other: the rim at level 2, the bowl at level 3.
  // Level 2 therefore has a finished rim around a stone bowl.
  const rim = level < 2 ? tones.stone : main;
  const bowl = level < 3 ? tones.stone : second;
  // The strokes on the wall follow its curved front: the first starts at about y 7, the middle one
  // at 4 + 12 = 16. Coins lie in the water by 2 + `level`, so 3, then 4, and all five from level 3
  // on. The pedestal is painted after water, coins and lotus, and the jets after the upper bowl
  // they rise from.
  return {
    box: [-140, -168, 280, 216],
    art:
      shadow(0, 2, 270, 84) +
      path('M-108 -34V-8Q-100 26 0 28Q100 26 108 -8V-34Z', rim[2]) +
      sum(7, (i) => line(`M${-84 + i * 28} ${4 + 12 * Math.sin((Math.PI * (i + 0.5)) / 7)}v10`, rim[1], 3)) +
      disc(0, -34, 112, 42, rim[1]) +
      disc(0, -37, 108, 38, rim[0]) +
      disc(0, -34, 90, 29, tones.blue[2]) +
      disc(0, -30, 87, 25, tones.blue[1]) +
      line('M-58 -34q14 -6 28 0M30 -20q14 -6 28 0M20 -42q10 -4 20 0', tones.blue[0], 4) +
      [
        [-40, -22],
        [-14, -14],
        [46, -32],
        [62, -24],
        [-62, -30],
      ]
        .slice(0, 2 + level)
        .map(([x, y]) => disc(x!, y!, 8, 4, tones.yellow[1]))
        .join('') +
      (tier(level) ? stamp(emoji('lotus'), -56, -30, 34) + stamp(emoji('lotus'), 54, -22, 30) : '') +
      path('M-14 -30L-9 -78H9L14 -30Q0 -24 -14 -30Z', bowl[1]) +
      path('M2 -78H9L14 -30Q8 -27 2 -27Z', bowl[2]) +
      path('M-42 -90Q-30 -66 0 -66Q30 -66 42 -90Z', bowl[1]) +
      disc(0, -90, 42, 12, bowl[0]) +
      disc(0, -89, 34, 8, tones.blue[1]) +
      line('M0 -90V-112M-6 -110Q-22 -118 -24 -94M6 -110Q22 -118 24 -94', '#e4f6ff', 6) +
      (level > 1 && level !== 5 ? emblem(level, 0, -128, 17, level === 4 ? tones.coral[0] : undefined) : '') +
      (level > 4 ? light(5, -104, -38, 0.9) + light(5, 104, -38, 0.9) : ''),
  };
}

/** Turn the handle, and a ball comes out. */
export function toyMachine(level: number): Drawing {
  const { main, second, frame } = finish(level);
  // The first two levels have colours of their own; from level 3 the finish decides.
  const t = level === 1 ? tones.coral : level === 2 ? tones.green : main;
  const balls = [tones.coral, tones.yellow, tones.teal, tones.plum, tones.pink, tones.lime, tones.blue];
  // Eight balls for seven colours, so the last one is coral again. The lowest reach down to y -80,
  // where the collar painted afterwards, from -84 to -72, covers their undersides together with
  // the foot of the globe. Each ball has a cream lower half.
  const spots = [
    [-24, -92],
    [0, -88],
    [24, -92],
    [-14, -110],
    [12, -108],
    [-30, -112],
    [30, -112],
    [0, -126],
  ];
  return {
    box: [-64, -186, 128, 202],
    art:
      shadow(0, -2, 112, 28) +
      post(-30, 2, 24, 12, frame) +
      post(30, 2, 24, 12, frame) +
      block(-44, -76, 88, 66, 14, t[2]) +
      block(-44, -78, 88, 62, 14, t[1]) +
      line('M-34 -68H30', t[0], 5) +
      disc(0, -112, 46, 42, '#d9f1f6', 0.9) +
      spots
        .map(
          ([x, y], i) =>
            disc(x!, y!, 12, 12, balls[i % 7]![1]) + path(`M${x! - 12} ${y}a12 12 0 0 0 24 0z`, tones.cream[0]),
        )
        .join('') +
      line('M-30 -128Q-22 -144 -8 -148', '#ffffff', 6) +
      block(-36, -84, 72, 12, 6, second[0]) +
      block(-30, -160, 60, 14, 7, t[2]) +
      (level > 1
        ? emblem(level, 0, -168, 14, level === 4 ? tones.coral[0] : undefined)
        : disc(0, -162, 8, 8, tones.yellow[1])) +
      disc(-16, -48, 13, 13, tones.metal[1]) +
      line('M-24 -48h16', tones.metal[2], 5) +
      block(8, -58, 26, 30, 6, ink) +
      disc(21, -38, 9, 9, tones.yellow[1]),
  };
}

export function letterBox(level: number): Drawing {
  const { main, second, frame } = finish(level);
  const t = level === 1 ? tones.coral : main;
  // Up to level 2 an arched box, then a little house. Both are as wide, from x -44 to 47, and end
  // at y -76, so slot, bottom board and flag are shared and the board hides the lower edge of
  // either.
  const house = level > 2;
  return {
    box: [-66, -184, 138, 200],
    art:
      shadow(0, -2, 70, 24) +
      post(0, 0, 84, 16, frame) +
      (house
        ? block(-44, -122, 91, 46, 4, t[1]) +
          path('M-54 -116L2 -160L58 -116Z', level === 3 ? tones.coral[1] : second[1]) +
          path('M2 -160L58 -116H40L2 -146Z', level === 3 ? tones.coral[2] : second[2]) +
          emblem(level, 22, -98, 12)
        : path('M-44 -76V-108a27 27 0 0 1 27 -27H20a27 27 0 0 1 27 27V-76Z', t[1]) +
          path('M-44 -76V-108a27 27 0 0 1 54 0V-76Z', t[2]) +
          path('M-37 -80V-108a20 20 0 0 1 40 0V-80Z', t[1]) +
          line('M10 -124H32', t[0], 6)) +
      block(-34, -106, 28, 8, 4, ink) +
      block(-48, -80, 99, 9, 4, frame[2]) +
      block(48, -134, 6, 40, 3, tones.metal[1]) +
      block(50, -136, 20, 17, 3, level === 3 ? tones.teal[1] : tones.yellow[1]) +
      (level === 5 ? light(5, 2, -158, 0.6) : ''),
  };
}

/** Today's invitations for special guests. */
export function invitationBoard(level: number): Drawing {
  const { main, frame } = finish(level);
  // Everything is drawn about the middle of the paper and then moved and turned as one, so `mark`
  // has to be given in the note's own coordinates: the stamps sit at 0, -2 wherever the note
  // hangs. The faint brown block 3 lower is its shadow.
  const note = (x: number, y: number, angle: number, color: string, mark: string) =>
    group(
      x,
      y,
      1,
      block(-16, -19, 32, 38, 4, '#5a2f0f', 0.2) +
        block(-16, -22, 32, 38, 4, color) +
        disc(0, -20, 4, 4, tones.coral[1]) +
        mark,
      angle,
    );
  // Grows by 5 a level: 5 at level 1, 15 at level 3. The pinboard inside follows 6 behind but
  // stays at 4 or more, as level 1 would give -1.
  const round = level * 5;
  return {
    box: [-82, -196, 164, 212],
    art:
      shadow(0, -2, 140, 28) +
      post(-50, 2, 130, 12, frame) +
      post(50, 2, 130, 12, frame) +
      (level > 1
        ? path(
            'M-76 -136L0 -176L76 -136V-126H-76Z',
            level === 2 ? tones.green[1] : level === 3 ? tones.coral[1] : tones.teal[1],
          ) +
          path(
            'M0 -176L76 -136V-126H60L0 -160Z',
            level === 2 ? tones.green[2] : level === 3 ? tones.coral[2] : tones.teal[2],
          )
        : '') +
      block(-66, -136, 132, 92, round, main[2]) +
      block(-66, -138, 132, 88, round, main[1]) +
      block(-56, -129, 112, 70, Math.max(4, round - 6), tones.pine[0]) +
      note(-32, -92, -6, tones.cream[0], stamp(emoji('love-letter'), 0, -2, 22)) +
      note(4, -90, 4, tones.pink[0], stamp(emoji('red-heart'), 0, -2, 18)) +
      note(38, -94, -3, tones.cream[0], stamp(emoji('star'), 0, -2, 20)) +
      (level > 1 ? emblem(level, 0, -152, 12, tones.cream[0]) : ''),
  };
}

/**
 * The outer node takes the placing, and "Body" inside it has its anchor at the foot, so scaling or
 * turning it works from the ground and leaves the place alone. Its 90 by 150 is less than the
 * drawing's box of 108 by 186, which also holds the shadow and the emblem above the lid.
 */
export const TipJar = ({ level, ...place }: Place & { level: number }) => (
  <node {...place}>
    <node name="Body" width={90} height={150} anchorY={0}>
      <Piece {...tipJar(level)} />
    </node>
  </node>
);
