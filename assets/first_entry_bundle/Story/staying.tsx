/*
 * Draws the closing chapter, an evening meal around a food truck, and gives its two lines in five
 * languages. The parts are listed from back to front: the painted evening, the trees, the truck,
 * the lamps, then the table with its guests and dishes. Inside the truck the cook stands between
 * body and counter, so that the counter covers his lower half. The figures move by the motions of
 * their own skeletons, and play adds nothing but the light.
 */
import { emoji, Sprite } from '@engine';
import { person } from '../../common_bundle/World/figures';
import { block, disc, fade, Piece, path, shine } from '../../common_bundle/World/paint';
import { pet } from '../../common_bundle/World/pets';
import { Bush, StringLights, Tree } from '../../common_bundle/World/places';
import { Table } from '../../common_bundle/World/tables';
import { TruckBody, TruckCounter } from '../../common_bundle/World/truck';
import { Actor, type Chapter, hero, left, ramp, reader, sleeper, top, width } from './chapter';

/**
 * What follows the spread wins: the hero keeps face and hair but gets the coat and the hat. A
 * change of the hero's look elsewhere therefore shows up here too.
 */
const cook = person({ ...hero, clothes: 'coat', hat: 'toque', hatColor: 'white' }, 'chef');
const girl = person({ hair: 'bob', hairColor: 'black', clothes: 'dress', color: 'pink' });
const boy = person({
  hair: 'short',
  hairColor: 'red',
  hat: 'cap',
  hatColor: 'blue',
  clothes: 'dungarees',
  color: 'blue',
});
const cat = pet({ coat: 'ginger', marks: 'stripes' });

/**
 * Each row is x, y and radius. In painted art y grows downwards, so -530 lies close to the upper
 * edge at -600, whereas for nodes y grows upwards.
 */
const stars = [
  [-400, -530, 5],
  [-290, -430, 4],
  [-150, -550, 6],
  [20, -470, 4],
  [140, -560, 5],
  [420, -420, 4],
  [-440, -330, 4],
] as const;

/**
 * Later shapes cover earlier ones. The sky reaches down to 160, where the hills already hide its
 * straight edge, and the pale light comes last so that it falls on the grass as well.
 */
const Evening = () => (
  <Piece
    box={[left, top, width, 1200]}
    art={[
      block(left, top, width, 760, 0, fade('#5d6aa6', '#f6b98c')),
      ...stars.map(([x, y, size]) => disc(x, y, size, size, '#fffaf0', 0.9)),
      disc(310, -470, 120, 120, shine('#fff1bd'), 0.7),
      disc(310, -470, 46, 46, '#fff7dc'),
      path('M-480 -40Q-260 -150 0 -50T480 -80V300H-480Z', '#8f9f86'),
      path('M-480 60Q-100 0 480 50V620H-480Z', fade('#8db165', '#6b9a4a')),
      disc(0, 330, 470, 190, '#f0d7a0'),
      disc(0, 240, 430, 300, shine('#ffe9a8'), 0.8),
    ].join('')}
  />
);

/** The wish comes true: a truck, warm lamps and the first guests. */
export const staying: Chapter = {
  lines: [
    { zh: '想呆在这里', 'zh-tw': '想呆在這裡', en: 'I want to stay here.', ja: 'ここにいたい', ko: '여기 있고 싶다' },
    {
      zh: '做点喜欢的事情',
      'zh-tw': '做喜歡的事',
      en: 'And do what I love.',
      ja: '好きなことをして',
      ko: '좋아하는 일을 하면서',
    },
  ],
  parts: [
    <Evening />,
    <Tree x={-400} y={-30} scale={1.1} tone="green" />,
    <Tree x={410} y={-20} scale={1.15} tone="green" />,
    <node name="Truck" x={10} y={-170} scale={0.84}>
      <TruckBody level={4} />
      <Actor x={70} y={150} data={cook} motion="work_2" />
      <TruckCounter level={4} />
    </node>,
    <StringLights name="Lamps" x={-480} y={300} to={[960, 20]} sag={70} lamps={9} />,
    <Table x={-170} y={-480} scale={1.35} level={4} />,
    <Actor x={-328} y={-477} scale={1.4} data={person(reader)} motion="eat_1" />,
    <Actor x={-12} y={-477} scale={1.4} data={person(sleeper)} motion="eat_2" />,
    ...[emoji('shallow-pan-of-food'), emoji('pancakes')].map((dish, index) => (
      <node x={-212 + 84 * index} y={-352} width={70} height={70}>
        <Sprite picture={dish} />
      </node>
    )),
    <Actor name="Girl" x={120} y={-400} scale={1.45} data={girl} motion="special" isLeft />,
    <Actor name="Boy" x={300} y={-470} scale={1.45} data={boy} motion="special" isLeft />,
    <Actor name="Cat" x={60} y={-575} scale={1.1} data={cat} motion="sleep" isLeft />,
    <Bush x={-430} y={-590} scale={1.4} flowers="pink" />,
  ],
  play(second, part) {
    // Nothing until 0.9 seconds, half the opacity at 1.2, all of it from 1.5 on.
    part('Glow').opacity = 255 * ramp(second, 0.9, 1.5);
  },
};
