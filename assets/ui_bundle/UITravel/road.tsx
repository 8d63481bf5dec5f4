// What moves on a journey: the little car on its way, and the postcard that comes home.
import { SkeletonData, Sprite } from '@engine';
import type { Part } from '../../common_bundle/World/motion-parts';
import { block, disc, ink, line, path, picture, sum, tones } from '../../common_bundle/World/paint';
import { journeys, pictures as views } from '../Icons/events';

/**
 * The luggage is painted first. Both pieces end at -144 and the roof begins at -148, so the body
 * covers their lower edge by 4 and no gap shows. The wheels are left out, since they turn as parts
 * of their own.
 */
const body = picture(
  [-150, -190, 300, 200],
  block(-92, -184, 80, 40, 10, tones.teal[1]) +
    block(-4, -176, 74, 32, 10, tones.yellow[1]) +
    block(-120, -148, 240, 128, 34, tones.cream[0]) +
    path('M-120 -78H120V-50Q120 -20 92 -20H-92Q-120 -20 -120 -50Z', tones.coral[1]) +
    line('M-118 -78H118', tones.coral[2], 5) +
    block(-98, -130, 62, 42, 10, tones.blue[0]) +
    block(-26, -130, 62, 42, 10, tones.blue[0]) +
    path('M50 -130H84Q104 -126 108 -88H50Z', tones.blue[0]) +
    disc(112, -52, 9, 11, tones.yellow[0]),
);
/**
 * The cross makes the turning visible; plain discs would look the same at every angle.
 */
const wheel = picture(
  [-32, -32, 64, 64],
  disc(0, 0, 30, 30, ink) + disc(0, 0, 16, 16, tones.cream[1]) + line('M-14 0H14M0 -14V14', tones.cream[2], 5),
);
/**
 * The dashes repeat every 120, the same length by which `drive` shifts the road. Change one and
 * the other must follow, or the road jerks.
 */
const road = picture(
  [-600, -60, 1200, 120],
  `<rect x="-600" y="-60" width="1200" height="120" fill="${tones.slate[0]}"/><rect x="-600" y="-60" width="1200" height="10" fill="${tones.stone[2]}"/>` +
    sum(10, (i) => block(-590 + i * 120, -8, 64, 12, 6, tones.cream[1])),
);
/**
 * Hidden at rest by the opacity 0 of its node; only `jiashu` brings it out.
 */
const wind = picture([-100, -40, 200, 80], line('M-90 -24H40M-50 0H90M-80 24H20', tones.cream[0], 8, 0.8));

/**
 * Makes the pose for a motion; `speed` is the number of rounds in one run. Road and car are moved
 * from where they stand, so the parts must be back at rest before each call, or the shifts would
 * add up. Whole numbers for `speed` let the end meet the beginning.
 */
const drive = (speed: number) => (progress: number, part: Part) => {
  const turns = progress * speed;
  // Slides left and leaps back after 120, one dash further, so the leap is not seen. At 0.2 rounds
  // the shift is 120 * 0.8 = 96.
  part('Road').x -= 120 * ((turns * 4) % 1);
  // Six small hops a round, up to 4 high; `Math.abs` keeps the car from sinking into the road.
  part('Car').y += 4 * Math.abs(Math.sin(Math.PI * 6 * turns));
  // Two full turns a round for both wheels, so they end at the angle they began with.
  part('Back').angle = part('Front').angle = -360 * 2 * turns;
};

/** 836 wide, 560 high. Its skins are the places. */
export const journey = new SkeletonData({
  parts: (
    <node>
      <node name="Place" y={290} width={960} height={1200} scale={0.88}>
        <Sprite picture={views.place_1!} />
      </node>
      <node name="Road" y={54} width={1200} height={120}>
        <Sprite picture={road} />
      </node>
      <node name="Wind" x={-230} y={160} width={200} height={80} opacity={0}>
        <Sprite picture={wind} />
      </node>
      <node name="Car" y={152} width={300} height={200}>
        <Sprite picture={body} />
        <node name="Back" x={-66} y={-78} width={64} height={64}>
          <Sprite picture={wheel} />
        </node>
        <node name="Front" x={70} y={-78} width={64} height={64}>
          <Sprite picture={wheel} />
        </node>
      </node>
    </node>
  ),
  skins: Object.fromEntries(Object.keys(journeys).map((id) => [`place_${id}`, { Place: views[`place_${id}`]! }])),
  motions: {
    daiji: { seconds: 3, pose: drive(1) },
    jiashu: {
      seconds: 1,
      // Two rounds in one second, against one in three seconds for `daiji`: six times as fast.
      pose(progress, part) {
        drive(2)(progress, part);
        // Runs ahead by 40 and sways by 10, between 30 and 50. One full wave per run makes the
        // ends meet.
        part('Car').x += 40 + 10 * Math.sin(2 * Math.PI * progress);
        part('Wind').opacity = 255;
        // Drifts 60 to the left over the run, against the car's direction.
        part('Wind').x -= 60 * progress;
      },
    },
  },
});

/** A postcard flies in and lies down. Its skins are the postcards, by their icons. */
export const post = new SkeletonData({
  parts: (
    <node>
      <node name="Card" y={223} width={420} height={420}>
        <Sprite picture={views.icon_item_72001!} />
      </node>
    </node>
  ),
  skins: Object.fromEntries(
    Object.keys(journeys)
      .map((id) => `icon_item_${72000 + Number(id)}`)
      .map((icon) => [icon, { Card: views[icon]! }]),
  ),
  motions: {
    idle: {
      seconds: 1.6,
      pose(progress, part) {
        // What is left of the way, from 1 down to 0. The square makes the card slow down as it
        // lands: at progress 0.35 only 0.25 is left. From 0.7 on, after 1.12 of the 1.6 seconds,
        // it stays 0 and the card lies still.
        const left = (1 - Math.min(1, progress / 0.7)) ** 2;
        const card = part('Card');
        // Added to the place at rest, so the card ends exactly there; at progress 0.35 it is still
        // 175 to the side.
        card.x += 700 * left;
        card.y += 500 * left;
        // Set outright, not added: it turns from -192 to a slight tilt of 8, which remains.
        card.angle = 8 - 200 * left;
        // Grows from 0.4 to full size as it comes nearer.
        card.scale = 1 - 0.6 * left;
      },
    },
  },
});
