/*
 * Draws the second chapter, a metro carriage whose passengers each dream of a journey. One list of
 * travellers feeds three groups: those who sit, those who stand, and the bubbles with their
 * wishes. The parts run from the carriage wall over lamps, handles and travellers to the people in
 * front, who are drawn last and cover what is behind them. The play function makes the ride
 * visible by passing lamps and swaying groups, then lets the wishes pop up one by one.
 */
import { emoji, type Picture } from '@engine';
import { person } from '../../common_bundle/World/figures';
import type { Look } from '../../common_bundle/World/look';
import { block, fade, line, Piece, shadow, tones } from '../../common_bundle/World/paint';
import { IconBubble } from '../../common_bundle/World/papers';
import { Actor, type Chapter, hero, left, pop, reader, sleeper, top, width } from './chapter';

interface Traveller {
  x: number;
  look: Look;
  /** Where they would rather be. */
  wish: Picture;
  /** All others have found a seat. */
  isStanding?: true;
}

/**
 * Listed from left to right, because the index names the bubble and sets when it appears. The
 * sixth starts at 1.9 + 0.3 * 5 = 3.4 seconds and rests at 3.8, within the 5 seconds of this clip;
 * a longer list needs more time. Bubbles take the same x as their traveller and alternate between
 * the heights -20 and 30.
 */
const travellers: readonly Traveller[] = [
  {
    x: -385,
    look: { hair: 'curly', hairColor: 'red', clothes: 'trench', color: 'wood' },
    wish: emoji('sailboat'),
    isStanding: true,
  },
  {
    x: -245,
    look: reader,
    wish: emoji('beach-with-umbrella'),
  },
  {
    x: -85,
    look: { ...sleeper, mood: 'sleepy' },
    wish: emoji('snow-capped-mountain'),
  },
  { x: 85, look: { ...hero, clothes: 'shirt', mood: 'tired' }, wish: emoji('camping') },
  {
    x: 245,
    look: { hair: 'knot', hairColor: 'grey', glasses: 'clear', clothes: 'dress', color: 'plum' },
    wish: emoji('national-park'),
  },
  {
    x: 385,
    look: { hair: 'swept', hairColor: 'black', clothes: 'suit', color: 'blue', mood: 'tired' },
    wish: emoji('desert-island'),
    isStanding: true,
  },
];

/**
 * Placed 250 apart from -370 to 380. The last two are mirrored by the index, so the order also
 * decides who looks which way.
 */
const inFront: readonly Look[] = [
  { hair: 'tail', hairColor: 'brown', clothes: 'suit', color: 'slate', mood: 'sleepy' },
  { hair: 'spiky', hairColor: 'black', hat: 'headphones', hatColor: 'coral', clothes: 'hoodie', color: 'green' },
  {
    hair: 'short',
    hairColor: 'grey',
    hat: 'bowler',
    hatColor: 'slate',
    beard: 'moustache',
    clothes: 'suit',
    color: 'slate',
  },
  { hair: 'buns', hairColor: 'black', clothes: 'cardigan', color: 'yellow', mood: 'tired' },
];

/**
 * The middles -310, 0 and 310 of the windows are repeated in the parts and in play, and all have
 * to agree. The dark panes span -316 to -14 in the art, where y grows downwards. The nodes that
 * clip the lamps lie at y 165 with a height of 302, which is the same area seen with y growing
 * upwards.
 */
const Carriage = () => (
  <Piece
    box={[left, top, width, 1200]}
    art={[
      block(left, top, width, 1200, 0, fade('#f6efe0', '#e9dcc4')),
      block(left, top, width, 150, 0, '#dfe5e2'),
      block(left + 60, top + 60, width - 120, 26, 13, '#fffdf2'),
      ...[-310, 0, 310].map(
        (x) =>
          block(x - 140, -330, 280, 330, 40, tones.metal[2]) +
          block(x - 126, -316, 252, 302, 30, fade('#51608a', '#39456b')),
      ),
      block(left, 60, width, 18, 0, tones.teal[0]),
      block(left + 30, 170, width - 60, 150, 36, tones.coral[2]),
      block(left + 30, 160, width - 60, 130, 36, tones.coral[1]),
      block(left + 50, 320, width - 100, 50, 18, tones.coral[2]),
      block(left + 50, 304, width - 100, 46, 18, tones.coral[0]),
      block(left, 400, width, 220, 0, fade('#b9c0bd', '#9aa5a6')),
      shadow(0, 420, 820, 70),
    ].join('')}
  />
);

/** Lamps of the tunnel, seen through a window. */
const Lamps = ({ x }: { x: number }) => (
  <node x={x} y={165} width={252} height={302} clip>
    <Piece
      name={`Lamps${x}`}
      box={[-700, -40, 1000, 80]}
      art={[-600, -300, 0].map((at) => block(at, -14, 120, 20, 10, '#ffe07a', 0.9)).join('')}
    />
  </node>
);

/**
 * The joint lies beside the rail at -466, so the handles swing about the rail and not about their
 * own middle. Each ring is made of two half circles, since one arc cannot describe a full circle
 * that ends where it began.
 */
const Handles = () => (
  <Piece
    name="Handles"
    joint={[0, -470]}
    box={[left, -480, width, 190]}
    art={
      line(`M${left} -466H${-left}`, tones.metal[2], 12) +
      [-400, -200, 0, 200, 400]
        .map(
          (x) =>
            line(`M${x} -466V-380`, tones.cream[2], 9) +
            line(`M${x} -380m-30 34a30 30 0 1 0 60 0a30 30 0 1 0 -60 0`, tones.wood[1], 11),
        )
        .join('')
    }
  />
);

/** Everybody in the train carries a journey with them. */
export const train: Chapter = {
  lines: [
    {
      zh: '地铁上也都是 旅客',
      'zh-tw': '地鐵上也都是 旅客',
      en: 'The metro is full of travellers, too.',
      ja: '地下鉄も、旅人でいっぱい',
      ko: '지하철에도 온통 여행자들',
    },
    {
      zh: '心里都装着一场旅行',
      'zh-tw': '心裡都裝著一場旅行',
      en: 'We all carry a journey inside us.',
      ja: 'みんな、心に旅をひとつ持っている',
      ko: '마음속엔 저마다 여행 하나',
    },
  ],
  parts: [
    <Carriage />,
    ...[-310, 0, 310].map((x) => <Lamps x={x} />),
    <Handles />,
    <node name="Seated">
      {travellers
        .filter(({ isStanding }) => !isStanding)
        .map(({ look, x }) => (
          <Actor x={x} y={-330} scale={1.5} data={person(look)} motion={`idle_sit_${x < 0 ? 1 : 2}`} />
        ))}
    </node>,
    ...travellers
      .filter(({ isStanding }) => isStanding)
      .map(({ look, x }) => (
        <Actor x={1.06 * x} y={-440} scale={1.7} data={person(look)} motion="idle_1" isLeft={x > 0} />
      )),
    ...travellers.map(({ wish, x }, index) => (
      <node name={`Wish${index}`} x={x} y={-20 + (index % 2) * 50} scale={0}>
        <IconBubble icon={wish} scale={1.4} />
      </node>
    )),
    <node name="InFront">
      {inFront.map((look, index) => (
        <Actor x={-370 + 250 * index} y={-800} scale={1.95} data={person(look)} motion="idle_1" isLeft={index > 1} />
      ))}
    </node>,
  ],
  play(second, part) {
    // The lamps are 300 apart, so jumping back by 300 puts one lamp where another just was and the
    // jump is not seen. At 900 units a second that happens three times a second. The added 100
    // keeps the strip wide enough to both sides of the window.
    for (const x of [-310, 0, 310]) part(`Lamps${x}`).x += ((900 * second + x) % 300) + 100;
    part('Handles').angle = 1.2 * Math.sin(3 * second);
    part('Seated').y += 2 * Math.sin(14 * second);
    // The same rhythm as the seated row, but shifted by 1 and a little stronger, so the two rows
    // do not bob as one block.
    part('InFront').y += 3 * Math.sin(14 * second + 1);
    travellers.forEach((_, index) => {
      // The first bubble has the scale 0 until 1.9 seconds, 1.15 at 2.15 and rests at 1 from 2.3
      // on.
      part(`Wish${index}`).scale = pop(second, 1.9 + 0.3 * index);
    });
  },
};
