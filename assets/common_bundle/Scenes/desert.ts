/*
 * Paints the desert as a Lit, one string of markup for the art and one for the lamps. The pieces
 * are joined back to front, since later markup paints over earlier: mesas and far dunes, the tent,
 * then the near dune with all that stands on it. Only the tent brings lamps, so the rest goes
 * through `dark`. Of the land only `isWhite` is read; the colours here stay the same in every
 * season.
 */
import { blossoms, glow, stones } from '../World/materials';
import { disc, fade, group, line, path, shadow, type Tones, tones } from '../World/paint';
import { dark, type Lit, together } from './parts';
import type { Land } from './weather';

/**
 * Light to deep. The far dune fades from the first tone to the second and the near one from the
 * second to the third, so the sand deepens towards the viewer.
 */
const sand: Tones = ['#ffd9a0', '#f7b56e', '#db8a4c'];

/**
 * The foot is at local y 0, so `y` is where the rock meets the ground. The shaded side repeats the
 * right edge of the outline, from 96 -250 to 200 0; change both together.
 */
const mesa = (x: number, y: number, scale: number) =>
  group(
    x,
    y,
    scale,
    path('M-190 0L-150 -120L-128 -128L-112 -250Q-60 -270 60 -262L96 -250L116 -120L150 -108L200 0Z', tones.coral[1]) +
      path('M40 0L52 -262Q80 -262 96 -250L116 -120L150 -108L200 0Z', tones.coral[2]) +
      path(
        'M-150 -120L-128 -128H50L118 -116L122 -86Q0 -96 -160 -88ZM-118 -212Q0 -226 100 -214L104 -190Q0 -200 -122 -186Z',
        tones.orange[0],
        0.75,
      ) +
      line('M-108 -246Q-60 -262 50 -258', tones.cream[1], 9),
  );

/**
 * Three strokes over one another, 36, 26 and 3 wide. The trunk's dark stroke spans -18 to 18 and
 * the lighter one, moved 4 left, -17 to 9, which leaves a shaded rim on the right. Each blossom
 * sits 18 above an end of the middle stroke: -172 gives -190.
 */
const saguaro = (x: number, y: number, scale: number) =>
  group(
    x,
    y,
    scale,
    shadow(0, 0, 90, 22) +
      line('M0 -4V-170M0 -66H-46V-116M0 -84H44V-140', tones.green[2], 36) +
      line('M-4 -8V-172M-4 -70H-48V-118M4 -88H42V-142', tones.green[1], 26) +
      line('M-9 -20V-160M4 -20V-160', tones.green[0], 3) +
      blossoms(
        [
          [-4, -190],
          [-48, -136],
          [42, -160],
        ],
        'pink',
        10,
      ),
  );

/**
 * The near dune is filled down to 1200, so saguaro, stones and camel must follow it or be covered.
 * The snow cap repeats the 410, 420, 1.5 of the near saguaro and has to move with it.
 */
export const desert = (land: Land): Lit =>
  together(
    dark(
      mesa(-330, 40, 1.25) +
        mesa(330, 30, 0.95) +
        mesa(40, 30, 0.6) +
        path('M-760 60Q-420 -40 -60 40T760 10V600H-760Z', sand[0]) +
        path('M-760 150Q-300 20 60 130T760 90V700H-760Z', fade(sand[0], sand[1])) +
        path('M60 130Q300 170 760 90V300Q380 270 60 130Z', sand[2], 0.45) +
        saguaro(-400, 190, 1.05),
    ),
    {
      // a caravan rests
      art:
        shadow(150, 236, 420, 54) +
        path('M-30 236L130 60Q150 44 170 60L330 236Z', tones.cream[1]) +
        path('M60 236L140 60Q150 46 160 60L170 236Z', tones.coral[1]) +
        path('M238 236L168 60L190 82L330 236Z', tones.coral[1]) +
        path('M100 236Q140 150 150 100Q164 150 204 236Z', '#4a2419') +
        line('M-30 236L-80 246M330 236L384 246M150 50V16', tones.bark[1], 6) +
        path('M152 14L204 28L152 44Z', tones.teal[1]),
      lamps: glow(152, 196, 130, '#ffb84a', 0.9) + path('M112 236Q144 170 150 120Q160 170 192 236Z', '#ffc766', 0.75),
    },
    dark(
      path('M-760 330Q-360 190 40 300T760 260V1200H-760Z', fade(sand[1], sand[2])) +
        line(
          'M-640 420Q-380 340 -120 420M60 390Q300 330 560 400M-420 560Q-160 480 140 570M180 700Q380 630 620 700M-560 760Q-330 690 -90 770',
          sand[0],
          10,
          0.7,
        ) +
        saguaro(410, 420, 1.5) +
        stones(
          [
            [-330, 400],
            [-290, 414],
            [-60, 372],
            [240, 470],
          ],
          tones.coral,
        ) +
        // a camel
        group(
          -190,
          330,
          1,
          shadow(0, 0, 230, 36) +
            line('M-66 -90V-6M-36 -90V-6M46 -90V-6M74 -90V-6', '#b9783c', 17) +
            path(
              'M-96 -96Q-98 -150 -56 -148Q-44 -206 -8 -194Q10 -188 22 -150Q74 -156 92 -112Q100 -120 108 -180Q112 -214 146 -212L180 -198Q186 -180 166 -178L140 -176Q138 -110 116 -84Q100 -66 40 -66H-60Q-92 -66 -96 -96Z',
              '#dd9f5b',
            ) +
            path('M-58 -150Q-44 -206 -8 -194Q14 -186 24 -150L30 -104Q-14 -92 -62 -104Z', tones.teal[1]) +
            line('M-60 -116Q-14 -104 28 -116', tones.yellow[1], 9) +
            path('M130 -210Q128 -230 140 -226L146 -210Z', '#dd9f5b') +
            line('M150 -194q6 4 12 0', '#43271a', 5) +
            line('M-96 -104Q-116 -90 -110 -60', '#b9783c', 7),
        ) +
        (land.isWhite ? group(410, 420, 1.5, disc(-4, -192, 20, 8, '#ffffff')) : ''),
    ),
  );
