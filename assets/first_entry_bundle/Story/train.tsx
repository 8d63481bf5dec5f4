import { emoji, type Picture } from '@engine';
import { person } from '../../common_bundle/World/figures';
import type { Look } from '../../common_bundle/World/look';
import { block, fade, line, Piece, shadow, tones } from '../../common_bundle/World/paint';
import { IconBubble } from '../../common_bundle/World/papers';
import { Actor, type Chapter, hero, left, pop, top, width } from './chapter';

/** From left to right; where they would rather be. */
const travellers: readonly { look: Look; wish: Picture }[] = [
  { look: { hair: 'bob', hairColor: 'black', clothes: 'dress', color: 'teal' }, wish: emoji('beach-with-umbrella') },
  {
    look: { hair: 'short', hairColor: 'brown', beard: 'full', clothes: 'suit', color: 'slate', mood: 'sleepy' },
    wish: emoji('snow-capped-mountain'),
  },
  { look: { ...hero, clothes: 'shirt', mood: 'tired' }, wish: emoji('camping') },
  {
    look: { hair: 'knot', hairColor: 'grey', glasses: 'clear', clothes: 'dress', color: 'plum' },
    wish: emoji('national-park'),
  },
];
const places = [-330, -110, 110, 330];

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
  lines: ['地铁上也都是 旅客', '心里都装着一场旅行'],
  parts: [
    <Carriage />,
    ...[-310, 0, 310].map((x) => <Lamps x={x} />),
    <Handles />,
    <node name="Bench">
      {travellers.map(({ look }, index) => (
        <Actor x={places[index]!} y={-372} scale={1.55} data={person(look)} motion={`idle_sit_${index < 2 ? 1 : 2}`} />
      ))}
      {travellers.map(({ wish }, index) => (
        <node name={`Wish${index}`} x={places[index]!} y={-60 + (index % 2) * 26} scale={0}>
          <IconBubble icon={wish} scale={1.5} />
        </node>
      ))}
    </node>,
  ],
  play(second, part) {
    for (const x of [-310, 0, 310]) part(`Lamps${x}`).x += ((900 * second + x) % 300) + 100;
    part('Handles').angle = 1.2 * Math.sin(3 * second);
    part('Bench').y += 2 * Math.sin(14 * second);
    travellers.forEach((_, index) => {
      part(`Wish${index}`).scale = pop(second, 1.9 + 0.3 * index);
    });
  },
};
