// What moves by itself around a great moment: light, paper, and the shine on the finest frames.
import { type Motion, SkeletonData, Sprite } from '@engine';
import { disc, group, path, picture, shine, sum, tones } from '../../../common_bundle/World/paint';
import { leaving, swarm } from '../../../common_bundle/World/swarm';

const beam = (width: number) => path(`M0 0L${-width} -250H${width}Z`, 'url(#beam)');
/** Soft enough to be shown three times as large as it is drawn. */
const beams = picture(
  [-256, -256, 512, 512],
  `<defs><radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="246"><stop offset="0" stop-color="#fff6cf" stop-opacity=".9"/><stop offset=".5" stop-color="#ffe79a" stop-opacity=".36"/><stop offset="1" stop-color="#ffe08a" stop-opacity="0"/></radialGradient></defs>` +
    sum(12, (i) => group(0, 0, 1, beam(i % 2 ? 18 : 40), i * 30)),
);
const halo = picture([-128, -128, 256, 256], disc(0, 0, 128, 128, shine('#fff0b0'), 0.95));

const glint = picture([-32, -32, 64, 64], path('M0 -30Q4 -4 30 0Q4 4 0 30Q-4 4 -30 0Q-4 -4 0 -30Z', '#fffdf0'));
const glints = [
  [-390, 210, 84],
  [-330, -60, 52],
  [-420, 20, 40],
  [380, 250, 60],
  [410, 40, 88],
  [330, -110, 46],
] as const;

/** Two wheels of light that turn against each other, 1500 across. */
export const rays = new SkeletonData({
  parts: (
    <node>
      <node name="Far" width={512} height={512} scale={3.4} opacity={130}>
        <Sprite picture={beams} />
      </node>
      <node name="Near" width={512} height={512} scale={2.9} opacity={230}>
        <Sprite picture={beams} />
      </node>
      <node name="Halo" width={256} height={256} scale={3.6}>
        <Sprite picture={halo} />
      </node>
      {glints.map(([x, y, size], index) => (
        <node name={`Glint${index}`} x={x} y={y} width={size} height={size}>
          <Sprite picture={glint} />
        </node>
      ))}
    </node>
  ),
  motions: {
    turn: {
      seconds: 60,
      pose(progress, part) {
        part('Far').angle = 360 * progress;
        part('Near').angle = 15 - 360 * progress;
        part('Halo').scale = 3.6 + 0.2 * Math.sin(2 * Math.PI * 20 * progress);
        for (const index of glints.keys()) {
          const glow = Math.sin(2 * Math.PI * (24 * progress + index / 2.7));
          part(`Glint${index}`).scale = Math.max(0, glow);
          part(`Glint${index}`).angle = 30 * glow;
        }
      },
    },
  },
});

// Confetti

const colors = ['coral', 'yellow', 'teal', 'plum', 'lime', 'pink', 'cream'] as const;
const scraps = colors.flatMap((color) => {
  const [light, main] = tones[color];
  return [
    picture([-16, -16, 32, 32], path('M-7 -13H7V13H-7Z', main) + path('M-7 -13H7V-4H-7Z', light)),
    picture([-16, -16, 32, 32], disc(0, 0, 9, 9, main) + disc(-2, -3, 4, 3, light)),
  ];
});
const COUNT = 56;
const scrap = (index: number) => ({ picture: scraps[index % scraps.length]!, size: 34 + 6 * (index % 3) });
/** The same for every showing, but without a pattern that the eye finds. */
const chance = (index: number, way: number) => (((Math.sin(index * 12.9898 + way * 78.233) * 43758.5453) % 1) + 1) % 1;

/** Seconds until the hero has landed and his stars are lit. */
const PAUSE = 0.9;
const ROUND = 6.5;

/** Shot up from both sides once the hero stands, then it rains down; again after a while. Its place is the foot of the screen. */
export const confetti = swarm(
  Array.from({ length: COUNT }, (_, index) => scrap(index)),
  {
    party: [
      ROUND,
      (node, p, index) => {
        const time = p * ROUND - PAUSE - 0.25 * chance(index, 0);
        if (time <= 0) {
          node.opacity = 0;
          return;
        }
        const side = index % 2 ? 1 : -1;
        const drag = 1 - Math.exp(-2.6 * time);
        const fall = 190 * Math.max(0, time - 0.5) + 60 * Math.max(0, time - 0.5) ** 1.4;
        const sway = Math.min(1, time) * 34 * Math.sin(2.4 * time + 6 * chance(index, 1));
        node.x = side * (600 - (130 + 980 * chance(index, 2)) * drag) + sway;
        node.y = 520 + (500 + 900 * chance(index, 3)) * drag - fall;
        node.angle = side * 160 * time * (0.4 + chance(index, 4));
        node.scaleX = Math.cos(5 * time * (0.6 + chance(index, 5)) + index);
        node.opacity = leaving(p, 0.82);
      },
    ],
  },
);

// Shine

const gloss = picture(
  [-100, -100, 200, 200],
  `<defs><linearGradient id="gloss"><stop stop-color="#fff" stop-opacity="0"/><stop offset=".5" stop-color="#fff" stop-opacity=".85"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient></defs><path d="M-30 -100H30L0 100H-60Z" fill="url(#gloss)"/>`,
);

const pass =
  (width: number): Motion['pose'] =>
  (progress, part) => {
    const way = Math.min(1, progress * 3.2);
    const light = part('Gloss');
    light.x = (way - 0.5) * width * 0.66;
    light.opacity = 255 * Math.sin(Math.PI * way);
  };

const shines = new Map<string, SkeletonData>();

/** A light that passes over a cell now and then and stays inside its frame. */
export function shineOver(width: number, height: number): SkeletonData {
  const key = `${width} ${height}`;
  let data = shines.get(key);
  if (!data) {
    data = new SkeletonData({
      parts: (
        <node name="Gloss" y={height / 2} width={height - 26} height={height - 26} opacity={0}>
          <Sprite picture={gloss} />
        </node>
      ),
      motions: { pass: { seconds: 3.2, pose: pass(width) } },
    });
    shines.set(key, data);
  }
  return data;
}
