// The capsules of the toy machine, closed, open and bursting, and the evening around it.
import { Picture, SkeletonData, Sprite } from '@engine';
import { star } from '../../common_bundle/World/finish';
import { each, glow } from '../../common_bundle/World/materials';
import {
  block,
  disc,
  line,
  path,
  picture,
  shadow,
  shine,
  sum,
  type Tones,
  times,
  tones,
} from '../../common_bundle/World/paint';
import { copies, leaving, swarm } from '../../common_bundle/World/swarm';

/**
 * Draws the capsules as vector pictures from shared pieces, in blue, pink and gold, and adds the
 * light that picks one out, the skeleton that opens it, the sky behind the machine and its bulbs.
 * The order of this array is the quality: closed and open are built from it by index, and closed
 * gives index 2 its glow and larger star. Reordering it would change which capsule looks rare.
 */
const looks: readonly Tones[] = [tones.blue, tones.pink, tones.yellow];

/**
 * Half a ball of radius 62 hanging below y 0, with a shade on the right and a shine on the left.
 * Light, main and dark come by position in the tones.
 */
const lower = ([light, main, dark]: Tones) =>
  path('M-62 0A62 62 0 0 0 62 0Z', main) +
  path('M20 0H62A62 62 0 0 1 -8 61Q30 44 20 0Z', dark, 0.6) +
  line('M-50 18A52 52 0 0 0 -22 46', light, 9);
/**
 * The same cream lid for all three qualities, so it is a finished string and not a function of the
 * tone.
 */
const upper =
  path('M-62 0A62 62 0 0 1 62 0Z', tones.cream[0]) +
  path('M24 -57A62 62 0 0 1 62 0H34Q40 -34 24 -57Z', tones.white[2]) +
  line('M-46 -22A51 51 0 0 1 -16 -48', tones.white[0], 10);
/**
 * Covers the line where both halves meet, so it has to be drawn after them.
 */
const seam = ([, , dark]: Tones) =>
  block(-65, -7, 130, 14, 7, dark) + block(-62, -6, 124, 5, 2.5, tones.white[0], 0.55);

/** One of each quality; gold shows its star from afar. */
export const closed = looks.map((tone, quality) =>
  picture(
    [-72, -72, 144, 144],
    (quality === 2 ? glow(0, 0, 72, tones.yellow[0], 1) : '') +
      shadow(0, 62, 120, 26) +
      lower(tone) +
      upper +
      seam(tone) +
      (quality ? star(0, quality === 2 ? -30 : -28, quality === 2 ? 22 : 15, tone[1]) : disc(0, -28, 11, 11, tone[1])),
  ),
);
/**
 * In the same frame as the closed ones, so one can replace the other without a shift. The shadow
 * stays outside the faded group and keeps its own strength; there is no lid, and a darker oval
 * makes the hollow.
 */
export const open = looks.map((tone) =>
  picture(
    [-72, -72, 144, 144],
    `${shadow(0, 62, 116, 22)}<g opacity=".55">${lower(tone)}${disc(0, 0, 62, 15, tone[2])}${disc(0, 2, 50, 9, tones.slate[2], 0.5)}</g>`,
  ),
);

/**
 * Two half circles, since a single SVG arc that ends where it began draws nothing. The radius of
 * 76 plus half the stroke, 6.5, stays inside the frame of 90.
 */
const ring = picture([-90, -90, 180, 180], line('M-76 0a76 76 0 1 0 152 0a76 76 0 1 0 -152 0', tones.light[1], 13));
const light = picture([-90, -90, 180, 180], disc(0, 0, 90, 90, shine(tones.light[1]), 0.95));
const spark = picture([-24, -24, 48, 48], star(0, 0, 22));

/** `qd`: the light runs past. `xz`: it stays here. */
export const chosen = swarm(
  [{ picture: light, size: 240 }, { picture: ring, size: 190 }, ...copies(6, { picture: spark, size: 40 })],
  {
    qd: [
      0.16,
      (node, p, index) => {
        // Index 0 is the light and 1 the ring; the six sparks from 2 on stay dark while the light
        // runs past.
        node.opacity = index < 2 ? leaving(p, 0.3) : 0;
      },
    ],
    xz: [
      1,
      (node, p, index) => {
        // Three beats in one run: 0 at p = 0, 1/3, 2/3 and 1, and 1 halfway between. It ends where
        // it began, so a repeat does not jump. The light goes from 120 to 250 with it, the ring
        // from 0.9 to 1.06.
        const beat = Math.abs(Math.sin(3 * Math.PI * p));
        if (index === 0) node.opacity = 120 + 130 * beat;
        else if (index === 1) node.scale = 0.9 + 0.16 * beat;
        else {
          // Six sparks a sixth of a circle apart, all turning by 2 radians during the run while
          // they fly out to 104.
          const angle = (Math.PI * index) / 3 + 2 * p;
          node.position = { x: 104 * p * Math.cos(angle), y: 104 * p * Math.sin(angle) };
          node.opacity = leaving(p, 0.6);
        }
      },
    ],
  },
);

/**
 * The name matters: pose and the skins find the halves by it.
 */
const Half = ({ name, art, y }: { name: string; art: Picture; y: number }) => (
  <node name={name} y={y} width={260} height={260}>
    <Sprite picture={art} />
  </node>
);
/**
 * One frame for both halves, with the seam at its centre, so the y of a node alone decides how far
 * apart they are.
 */
const half = (art: string) => picture([-80, -80, 160, 160], art);
/**
 * An open capsule shows its inside, so a dark oval and a lighter, smaller one are laid over the
 * cut edge.
 */
const lowerHalf = (tone: Tones) => half(lower(tone) + disc(0, 0, 62, 15, tone[2]) + disc(0, 0, 52, 10, tone[0]));
/**
 * Ten wedges, 36 degrees apart, over a soft disc. They reach 190 of the 200 to the edge, so no tip
 * is cut off while turning.
 */
const rays = (color: string) =>
  picture(
    [-200, -200, 400, 400],
    disc(0, 0, 200, 200, shine(color), 0.8) +
      sum(10, (i) => `<path d="M0 0L-16 -190H16Z" fill="${color}" opacity=".5" transform="rotate(${i * 36})"/>`),
  );
/**
 * The keys have to match the node names in parts. Upper is left out because all skins share it.
 */
const skin = (tone: Tones, color: string) => ({ Lower: lowerHalf(tone), Rays: rays(color) });

/** What a draw brings rises out of it. Blue as it is, `f` pink, `j` gold. */
export const opened = new SkeletonData({
  parts: (
    <node>
      <node name="Rays" y={120} width={400} height={400}>
        <Sprite picture={rays(tones.water[0])} />
      </node>
      <Half name="Upper" art={half(upper)} y={250} />
      <Half name="Lower" art={lowerHalf(tones.blue)} y={0} />
    </node>
  ),
  skins: {
    default: skin(tones.blue, tones.water[0]),
    f: skin(tones.pink, tones.pink[0]),
    j: skin(tones.yellow, tones.yellow[0]),
  },
  motions: {
    idle: {
      seconds: 6,
      pose(p, part) {
        // 72 degrees are two steps of the ten rays, so the end looks like the start and the loop
        // has no seam.
        part('Rays').angle = 72 * p;
        // Three bobs of 10 around the height set in parts. This adds to y, so the part must begin
        // each pose from its resting place, or the offsets would pile up.
        part('Upper').y += 10 * Math.sin(6 * Math.PI * p);
        // Leans by 14 degrees and sways 3 to either side, twice a loop, so the lid looks thrown
        // open.
        part('Upper').angle = 14 + 3 * Math.sin(4 * Math.PI * p);
      },
    },
  },
});

/** Paper lanterns over the camp after sunset. */
export const evening = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1080 2400"><defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="${tones.twilight[2]}"/><stop offset=".45" stop-color="${tones.twilight[0]}"/><stop offset=".8" stop-color="${tones.coral[0]}"/></linearGradient>
<radialGradient id="l"><stop stop-color="${tones.light[1]}" stop-opacity=".9"/><stop offset="1" stop-color="${tones.light[1]}" stop-opacity="0"/></radialGradient></defs><rect width="1080" height="2400" fill="url(#s)"/>
${times(46, (i) => `<circle cx="${(i * 397) % 1080}" cy="${(i * 211) % 1300}" r="${2 + (i % 3)}" fill="${tones.light[0]}" opacity=".7"/>`).join('')}
<path d="M0 1990Q270 1880 560 1980T1080 1950V2400H0Z" fill="${tones.slate[1]}"/><path d="M0 2130Q320 2040 640 2120T1080 2090V2400H0Z" fill="${tones.slate[2]}"/>
${each(
  [
    [40, 420],
    [1040, 420],
    [30, 1700],
    [1050, 1700],
  ],
  (x, y) => `<circle cx="${x}" cy="${y}" r="260" fill="url(#l)" opacity=".5"/>`,
)}</svg>`,
  1080,
  2400,
);

/** A row of bulbs, every second one lit. */
export const bulbs = (count: number, width: number) =>
  picture(
    [0, 0, width, 40],
    sum(count, (i) => {
      // The middle of the bulb's share of the width. With 16 bulbs on 880 a share is 55, so the
      // first stands at 27.5 and the last at 852.5.
      const x = ((i + 0.5) * width) / count;
      // The glow comes first so that it lies behind the bulb. Odd places are lit, which leaves the
      // first bulb dark.
      return (
        (i % 2 ? glow(x, 20, 20) : '') +
        disc(x, 20, 11, 11, i % 2 ? tones.yellow[0] : tones.light[0]) +
        disc(x - 3, 16, 3.5, 3.5, tones.white[0])
      );
    }),
  );
