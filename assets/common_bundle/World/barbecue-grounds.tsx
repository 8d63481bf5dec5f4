// The barbecue: a round place by the lake. Guests come from the lower right.
import { block, type Drawing, disc, fade, group, line, path, shine, tones } from './paint';
import { pines } from './places';
import { lamplight, lawns, pebbles, season, sky, tufts, wildflowers } from './scenery';

/**
 * Paints from far to near, since in one string of shapes a later one covers an earlier one: sky,
 * mountains, hill, pines, lake, jetty, near bank. The hill hides the feet of the mountains, and
 * the bank covers the lake's lower end at -840 as well as the foot of the jetty. The bank fades
 * into here.meadow[0] and reaches down to -800, past the -810 at which lakeGround begins, so the
 * two pictures overlap by 10 and leave no gap.
 */
export function lakeFar(level: number): Drawing {
  const here = season(level);
  const [first, second, third] = here.hills;
  const [pale, near, snow] = here.mountains;
  // Drawn around the middle of its foot, 480 wide before scaling: at x -420 with scale 1.15 it
  // reaches from -696 to -144. The snow repeats the curve of the summit, so a change to one path
  // needs the same change in the other.
  const mountain = (x: number, y: number, scale: number, tone: string) =>
    group(
      x,
      y,
      scale,
      path('M-240 0L-40 -250Q0 -290 40 -250L240 0Z', tone) +
        path('M-40 -250Q0 -290 40 -250L84 -196L40 -216L6 -184L-34 -214L-84 -196Z', snow),
    );
  return {
    box: [-1024, -1750, 2048, 950],
    art:
      sky(here, 630) +
      mountain(-720, -1000, 0.9, pale) +
      mountain(-420, -1000, 1.15, near) +
      mountain(60, -1000, 0.8, pale) +
      mountain(860, -1000, 1, near) +
      path('M-1024 -1010Q-640 -1070 -200 -1020T560 -1040T1024 -1020V-860H-1024Z', first) +
      pines(
        [
          [-990, 90],
          [-900, 70],
          [-800, 85],
          [-330, 70],
          [-250, 85],
          [250, 75],
          [330, 90],
          [700, 70],
          [960, 95],
        ],
        -986,
        here.woods,
      ) +
      // the lake and what the sun leaves on it
      block(-1024, -990, 2048, 150, 0, fade(...here.water)) +
      path('M-1024 -990H1024V-978Q600 -966 300 -978T-400 -972T-1024 -978Z', second) +
      line('M560 -952H720M580 -930H680M600 -908H720M540 -886H660', '#fff3cf', 6, 0.85) +
      line('M-760 -930H-660M-480 -900H-390M-160 -936H-90M80 -890H170M760 -910H840', '#ffffff', 5, 0.5) +
      // a jetty
      block(-640, -900, 30, 40, 4, tones.wood[2]) +
      block(-560, -900, 30, 40, 4, tones.wood[2]) +
      path('M-660 -908H-520L-500 -848H-680Z', tones.wood[1]) +
      line('M-668 -890H-512M-674 -872H-506', tones.wood[2], 4) +
      path('M-1024 -868Q-500 -840 60 -862T1024 -858V-800H-1024Z', fade(third, here.meadow[0])),
  };
}

/**
 * The outline of the sand, which lakeGround uses three times: moved up by 9 as a rim, in place as
 * the sand, and moved down by 5 as a line. The second string goes on from 420 1020, where the
 * first ends. On the right the outline runs to 1100, beyond the picture's edge at 1024, so the
 * sand leads out of view there.
 */
const place = [
  'M0 -470C420 -470 650 -300 690 -40C716 180 724 420 722 620C722 740 800 790 1100 800V1010C820 1020 640 1012 420 1020',
  'C100 1040 -360 1050 -580 1010C-770 960 -740 500 -704 160C-660 -300 -420 -470 0 -470Z',
].join('');
/**
 * Shared by the stone rings and the sheen on the sand, which keeps both around one centre.
 */
const middle = { x: 0, y: 236 };

/** Rings of stones around the fire: plain, boards, sun-yellow, coral. */
function rings(level: number): string {
  // One row for each level from 1 to 6, so level 1 reads row 0. Another level finds no row, and
  // taking it apart would throw; the cast hides that from the compiler.
  const [light, dark, edge] = [
    ['#f3e0b4', '#ead2a0', '#dcc08a'],
    ['#f0d2a0', '#e6c086', '#cfa56c'],
    ['#fff0c2', '#ffdf8a', '#d9ab52'],
    ['#fbd0b2', '#f7b695', '#d78d6c'],
    ['#dcb8d2', '#c9a0c9', '#9a6f9f'],
    ['#9aa6d6', '#8593c8', '#5d6aa0'],
  ][level - 1] as [string, string, string];
  // Sets the stones on an ellipse 0.56 times as high as it is wide, so the ring looks as if it lay
  // on the ground.
  const ring = (rx: number, count: number, width: number) =>
    Array.from({ length: count }, (_, i) => {
      const angle = (2 * Math.PI * (i + (rx % 2) / 2)) / count;
      // In the outer ring of 44, stone 0 lies at x 640, y 236; stone 11, a quarter turn on, at x
      // 0, y 236 + 358.4 = 594.4.
      const [x, y] = [middle.x + rx * Math.cos(angle), middle.y + rx * 0.56 * Math.sin(angle)];
      const rz = width * 0.5;
      // The edge-coloured disc comes first and 6 lower, so just its lower rim shows, as the
      // thickness of the stone. The two tones alternate around the whole ring without equal
      // neighbours only if the count is even, as 44 and 38 are.
      return disc(x, y + 6, rz, rz * 0.6, edge, 0.8) + disc(x, y, rz, rz * 0.6, i % 2 ? light : dark);
    }).join('');
  return ring(640, 44, 78) + ring(552, 38, 74);
}

export function lakeGround(level: number): Drawing {
  const here = season(level);
  return {
    box: [-1024, -810, 2048, 2760],
    art:
      block(-1024, -810, 2048, 2760, 0, fade(...here.meadow)) +
      lawns(
        [
          [-820, -440, 230, 60],
          [820, -420, 230, 60],
          [-880, 560, 150, 50],
          [-100, 1230, 520, 60],
        ],
        here,
      ) +
      group(0, -9, 1, path(place, tones[here.bushes[1]][2], 0.55)) +
      path(place, fade(here.sand[0], here.sand[1])) +
      group(0, 5, 1, line(place, here.sand[2], 9, 0.6)) +
      disc(middle.x, middle.y, 560, 320, shine(here.sand[3])) +
      lamplight(
        [
          [-300, 680],
          [300, 680],
        ],
        here,
      ) +
      rings(level) +
      pebbles(
        [
          [-590, 700],
          [400, 820],
          [-300, 900],
          [560, -120],
          [-560, -200],
          [860, 900],
          [-30, 700],
        ],
        here,
      ) +
      tufts(
        [
          [-700, 20],
          [-700, 330],
          [-640, 790],
          [700, 60],
          [690, 420],
          [660, 690],
          [-560, -400],
          [560, -400],
          [-940, 200],
          [940, 300],
          [-880, 980],
        ],
        here,
      ) +
      wildflowers(
        [
          [-780, 120],
          [-800, 560],
          [800, 160],
          [780, 560],
          [-900, -200],
          [900, -180],
          [-120, 1210],
          [200, 1240],
          [-600, 1120],
          [640, 1130],
          [-930, 800],
        ],
        here,
      ),
  };
}
