/*
 * Draws the first chapter, a pale city in which a crowd runs past one tired worker. City is a
 * single painted picture, while the people are actors with skeletons of their own. One crowd is
 * listed before the worker and one after, so he stands between them in depth. The play function
 * only shifts the two crowds as whole groups, and the running itself comes from the actors'
 * motion.
 */
import { emoji } from '@engine';
import { person } from '../../common_bundle/World/figures';
import { block, disc, fade, Piece, path, shine } from '../../common_bundle/World/paint';
import { Actor, type Chapter, hero, left, top, width } from './chapter';

const worker = person({ ...hero, mood: 'tired', holds: emoji('briefcase') });
/**
 * Three looks serve both crowds, and the walkers take them in turn. Index 0 counts as false, so
 * the first is sleepy and the other two are tired.
 */
const others = (['short', 'bob', 'swept'] as const).map((hair, index) =>
  person({
    hair,
    hairColor: 'black',
    clothes: 'suit',
    color: 'slate',
    legs: 'slate',
    mood: index ? 'tired' : 'sleepy',
    holds: emoji('briefcase'),
  }),
);

function house(x: number, foot: number, wide: number, high: number, wall: string, glass: string) {
  // A window is 28 wide with a gap of 16, which makes steps of 44. A house 180 wide gets 3
  // columns.
  const columns = Math.floor((wide - 24) / 44);
  // The 16 gives back the gap after the last column. For 180 the margin is (180 - 132 + 16) / 2 =
  // 32 on both sides.
  const margin = (wide - columns * 44 + 16) / 2;
  let windows = '';
  // With foot 100 and height 420 the rows start at -286 and end with 24, which makes 6. The limit
  // keeps every window above the foot.
  for (let y = foot - high + 34; y < foot - 46; y += 62) {
    for (let column = 0; column < columns; column++) windows += block(x + margin + column * 44, y, 28, 36, 5, glass);
  }
  // The wall goes 20 below the foot, so the pavement painted later from 146 on hides the round
  // lower corners of the front row, whose foot is at 150.
  return block(x, foot - high, wide, high + 20, 14, wall) + windows;
}

const City = () => (
  <Piece
    box={[left, top, width, 1200]}
    art={[
      block(left, top, width, 900, 0, fade('#b9cad6', '#f1efe4')),
      disc(250, -330, 190, 190, shine('#fffbe8'), 0.8),
      disc(250, -330, 44, 44, '#fffdf2'),
      house(-470, 100, 180, 420, '#c8d3d8', '#dfe7e6'),
      house(-250, 100, 150, 540, '#cfd8da', '#e4eae8'),
      house(-60, 100, 210, 380, '#c4d0d6', '#dde5e5'),
      house(190, 100, 150, 480, '#ccd6d9', '#e2e9e7'),
      house(370, 100, 170, 340, '#c6d1d7', '#dfe6e6'),
      house(-490, 150, 230, 250, '#a9b8c2', '#ffe9a8'),
      house(-200, 150, 190, 310, '#9fb0bb', '#c9d6da'),
      house(30, 150, 230, 220, '#a9b8c2', '#c9d6da'),
      house(300, 150, 200, 290, '#9fb0bb', '#ffe9a8'),
      block(left, 146, width, 460, 0, fade('#dedacd', '#cbc5b4')),
      block(left, 146, width, 12, 0, '#b8b2a3'),
      ...[-440, -270, -100, 70, 240, 410].map((x) => path(`M${x - 40} 350h84l-44 250h-124z`, '#f4f1ea', 0.8)),
    ].join('')}
  />
);

interface CrowdSettings {
  name: string;
  y: number;
  scale: number;
  /**
   * Distance between neighbours. The last of the nine starts at 400 - 8 * gap and must still be
   * beyond the left edge at -480 when the clip ends: with 170 it goes from -960 to -510 in 5
   * seconds.
   */
  gap: number;
}
const Crowd = ({ name, y, scale, gap }: CrowdSettings) => (
  <node name={name}>
    {Array.from({ length: 9 }, (_, index) => (
      <Actor x={400 - index * gap} y={y} scale={scale} data={others[index % 3]!} motion="run" />
    ))}
  </node>
);

/** Everybody goes the same way, and one of them lags behind. */
export const street: Chapter = {
  lines: [
    {
      zh: '大家都一样…也没什么不好…',
      'zh-tw': '大家都一樣…也沒什麼不好…',
      en: "There's nothing wrong with being ordinary...",
      ja: 'みんなと同じ。それも悪くない…',
      ko: '다들 비슷하게 살지… 나쁘진 않아…',
    },
    {
      zh: '累一点…也正常吧…',
      'zh-tw': '累一點…也正常吧…',
      en: "A bit tired... but who isn't?",
      ja: '少し疲れてる… まあ、ふつうだよね…',
      ko: '좀 피곤한 것도… 당연하지…',
    },
  ],
  parts: [
    <City />,
    <Crowd name="CrowdFar" y={-230} scale={1.05} gap={170} />,
    <Actor name="Worker" x={20} y={-370} scale={1.75} data={worker} motion="idle_2" />,
    <Crowd name="CrowdNear" y={-800} scale={2} gap={330} />,
  ],
  play(second, part) {
    // The nearer crowd moves faster, which gives depth. Both shifts follow from the whole second
    // and not from a step per frame, so they count from the resting place.
    part('CrowdFar').x += 90 * second;
    part('CrowdNear').x += 150 * second;
  },
};
