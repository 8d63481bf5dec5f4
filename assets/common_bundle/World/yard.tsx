// The dining-car room on a busy evening: how ground, scenery, things and people come together.
import { type Description, emoji, type Picture, Prefab, Skeleton, type SkeletonData, Sprite } from '@engine';
import { type Look, person, pet } from './figures';
import { block, disc, fade, line, Piece, path, shine } from './paint';
import {
  Bush,
  blossoms,
  drop,
  Fence,
  FirePlace,
  FlowerBed,
  IconBubble,
  LetterBox,
  Log,
  MenuBoard,
  ProgressBubble,
  RoofSign,
  SpeechBubble,
  Stove,
  StringLights,
  Table,
  Tent,
  TipJar,
  Tree,
  TruckBody,
  TruckCounter,
  tuft,
  WishPool,
} from './places';

// Ground and far scenery. Colours grow paler and warmer with distance

const at = (x: number, y: number, size: number, art: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${art}</g>`;
/**
 * The outline stands on y 0 and reaches up to -130, and scaling works from that foot. So each tree
 * keeps its foot at -938 whatever its size: at 1.1 the tip lies at -938 - 143 = -1081, at 0.7 at
 * -1029. Only x and size need choosing.
 */
const pine = (x: number, size: number) =>
  at(x, -938, size, path('M0 -130Q34 -70 40 -50H26Q50 -20 56 0H-56Q-50 -20 -26 -50H-40Q-34 -70 0 -130Z', '#a3c97b'));
/**
 * The outline runs from -80 to 124 along y 0 and closes there, so x and y place the flat underside
 * and the puffs rise above it.
 */
const cloud = (x: number, y: number, size: number) =>
  at(x, y, size, path('M-80 0a36 36 0 0 1 66 -22a50 50 0 0 1 92 -4a34 34 0 0 1 46 26z', '#fffaf0', 0.85));

/**
 * The order of the list is the order of painting: sky, sun, clouds, then one ridge after another
 * towards the viewer. The pines come before the last ridge, whose crest covers their feet; listed
 * after it they would seem to float. Every ridge runs down to -660, the lower end of the box,
 * while the ground begins at -760. Those 100 units of overlap keep a gap from showing between the
 * two pictures.
 */
const Scenery = () => (
  <Piece
    name="Scenery"
    box={[-1024, -1560, 2048, 900]}
    art={[
      block(-1024, -1560, 2048, 620, 0, fade('#ffc67c', '#fff3d0')),
      disc(-430, -1130, 420, 420, shine('#fffbe8')),
      disc(-430, -1130, 62, 62, '#fffdf2'),
      cloud(200, -1230, 1),
      cloud(-800, -1330, 0.8),
      cloud(640, -1330, 0.8),
      path('M-1024 -1040Q-760 -1180 -420 -1060T240 -1090T1024 -1080V-660H-1024Z', '#e0eaab'),
      path('M-1024 -960Q-640 -1060 -200 -980T560 -1020T1024 -980V-660H-1024Z', '#c9de8b'),
      pine(-980, 1.1),
      pine(-900, 0.9),
      pine(-560, 0.8),
      pine(-490, 1),
      pine(-250, 0.9),
      pine(-180, 0.7),
      pine(300, 0.8),
      pine(370, 1),
      pine(440, 0.75),
      pine(700, 0.9),
      pine(960, 1.1),
      path('M-1024 -900Q-500 -980 60 -910T1024 -920V-660H-1024Z', fade('#bedb7e', '#b2d36f')),
    ].join('')}
  />
);

/** The trodden ground between truck, tables and road. */
const clearing = [
  'M-500 -268H470C600 -268 690 -160 676 -60C664 60 640 160 656 250C680 320 780 336 1100 318V452C900 466 740 446 690 500C650 560 640 640 664 716',
  'C724 790 900 770 1100 770V950C900 990 700 960 560 990C300 1036 -300 1036 -560 990C-700 960 -900 990 -1100 950V770C-900 770 -740 790 -664 716',
  'C-630 600 -690 480 -666 300C-640 180 -700 60 -660 -60C-660 -170 -620 -262 -500 -268Z',
].join('');

/** The way from the road to the counter. */
const flagstones = Array.from({ length: 26 }, (_, i) => {
  // Two stones make a row, the even one on the left and the odd one on the right: i = 5 gives row
  // 2, side 1. The 26 stones thus fill rows 0 to 12.
  const [row, side] = [i >> 1, i % 2 ? 1 : -1];
  // Sines of row and side stand in for chance, so the path looks uneven yet comes out the same
  // each time. The width stays between 78 and 106.
  const width = 92 + 14 * Math.sin(row * 1.7 + side * 2);
  // The first term sets the middle of the stone 43 to 61 units off the axis. The second depends on
  // the row alone, so both stones of a row sway together and the path bends as a whole. Taking off
  // half the width turns the middle into the left edge that block starts from.
  const x = side * (52 + 9 * Math.sin(row * 2.1 + side)) + 14 * Math.sin(row * 0.7) - width / 2;
  // Left stones sit 28 units higher than right ones, which breaks the seams like brickwork. In row
  // 0 they start at -6 and 22, and the last stone, in row 12, starts at 814. Rows are 66 apart and
  // stones 42 high, so 24 units of sand stay between neighbours on one side.
  const y = 8 + row * 66 + side * 14;
  // The darker copy goes first and 3 units lower, so that only its bottom edge peeps out as
  // thickness.
  return block(x, y + 3, width, 42, 19, '#dcc08a', 0.8) + block(x, y, width, 42, 19, '#eedbb0');
}).join('');

/**
 * These are drawing coordinates, in which y grows downwards, while y grows upwards for the nodes
 * of the room. Something at 420 here lies near a node at -420. Each entry yields two stones, the
 * smaller one to the lower right.
 */
const pebbles = [
  [-570, 150],
  [560, 420],
  [-500, 760],
  [480, 720],
  [-230, -40],
  [300, 60],
] as const;
/**
 * Set by hand along the rim of the clearing and in the grass. They don't follow the outline, so a
 * change to the clearing means moving them too.
 */
const tufts = [
  [-664, -30],
  [-656, 200],
  [-686, 420],
  [-640, 650],
  [676, -30],
  [650, 190],
  [690, 520],
  [-900, 776],
  [880, 778],
  [-420, -330],
  [520, -330],
  [-700, -480],
  [690, -470],
] as const;
/**
 * Each entry is the middle of a group of four blossoms. Thanks to "as const" the tone keeps its
 * literal type instead of widening to string.
 */
const meadowFlowers = [
  [-700, 120, 'pink'],
  [-716, 640, 'cream'],
  [712, 60, 'cream'],
  [716, 650, 'pink'],
  [520, -410, 'yellow'],
  [-40, -740, 'pink'],
  [-120, 1200, 'cream'],
  [150, 1236, 'pink'],
  [0, 1120, 'yellow'],
] as const;

/**
 * The clearing is painted three times. The green copy, 9 units higher, shows only where the rim
 * faces up and looks like the edge of the turf; the sand covers the rest of it; the line, 5 units
 * lower, shades the border. Stones, pebbles and plants must follow, or the sand would hide them.
 * The road reaches x -1100 and 1100, past the box at -1024 and 1024, so that its ends stay out of
 * the picture.
 */
const Ground = () => (
  <Piece
    name="Ground"
    box={[-1024, -760, 2048, 2320]}
    art={[
      block(-1024, -760, 2048, 2320, 0, fade('#b2d36f', '#86b851')),
      disc(-560, -470, 330, 70, '#d8ec96', 0.35),
      disc(600, -420, 300, 62, '#d8ec96', 0.35),
      disc(0, 1190, 520, 60, '#d8ec96', 0.35),
      at(0, -9, 1, path(clearing, '#77a845')),
      path(clearing, fade('#f2d89f', '#f7e4b6')),
      at(0, 5, 1, line(clearing, '#dfbd80', 9, 0.6)),
      disc(0, 330, 600, 620, shine('#fff4d6')),
      flagstones,
      ...pebbles.map(([x, y]) => disc(x, y, 11, 6, '#e0c48d') + disc(x + 22, y + 8, 7, 4, '#e0c48d')),
      ...tufts.map(([x, y]) => tuft(x, y)),
      ...meadowFlowers.map(([x, y, tone]) =>
        blossoms(
          [
            [x - 26, y],
            [x, y + 13],
            [x + 25, y - 2],
            [x + 6, y - 14],
          ],
          tone,
        ),
      ),
    ].join('')}
  />
);

// People

const guests = {
  boy: { hair: 'swept', hairColor: 'chestnut', skin: 'rosy', clothes: 'hoodie', color: 'teal' },
  girl: { hair: 'bob', hairColor: 'black', clothes: 'dress', color: 'pink' },
  granny: { hair: 'knot', hairColor: 'grey', skin: 'rosy', clothes: 'dress', color: 'plum', glasses: true },
  camper: {
    hair: 'short',
    hairColor: 'brown',
    beard: true,
    skin: 'rosy',
    clothes: 'shirt',
    color: 'green',
    legs: 'bark',
  },
  dancer: { hair: 'afro', hairColor: 'black', skin: 'dark', color: 'yellow', legs: 'plum' },
  painter: { hair: 'bob', hairColor: 'blond', hat: 'beret', hatColor: 'coral', clothes: 'stripes', color: 'navy' },
  panda: { head: emoji('panda'), skin: 'night', clothes: 'hoodie', color: 'orange' },
  fox: { head: emoji('fox'), skin: 'ginger', clothes: 'suit', color: 'teal', legs: 'slate' },
  lady: { hair: 'long', hairColor: 'chestnut', hat: 'straw', hatColor: 'pink', clothes: 'dress', color: 'yellow' },
  kid: {
    hair: 'short',
    hairColor: 'red',
    hat: 'cap',
    hatColor: 'blue',
    clothes: 'dungarees',
    color: 'blue',
    holds: emoji('soft-ice-cream'),
  },
} as const satisfies Record<string, Look>;
/**
 * The keys stay exact because guests is checked with satisfies instead of being annotated as a
 * Record. A misspelt name at a table therefore fails to compile.
 */
type Guest = keyof typeof guests;

/**
 * These are built once, when the module loads, and used as data directly. The guests above remain
 * plain looks until person() is called for them.
 */
const staff = {
  cook: person({ hair: 'short', hat: 'toque', hatColor: 'white', clothes: 'coat', color: 'coral' }, 'chef'),
  baker: person(
    { hair: 'bob', hairColor: 'chestnut', hat: 'toque', hatColor: 'white', clothes: 'coat', color: 'yellow' },
    'chef',
  ),
  waitress: person(
    { hair: 'tail', hairColor: 'red', clothes: 'shirt', color: 'white', apron: 'green', legs: 'bark' },
    'waiter',
  ),
  waiter: person(
    { hair: 'swept', hairColor: 'black', skin: 'tan', clothes: 'waistcoat', color: 'navy', legs: 'slate' },
    'waiter',
  ),
  cashier: person(
    { hair: 'knot', hairColor: 'black', skin: 'tan', clothes: 'shirt', color: 'white', apron: 'coral' },
    'cashier',
  ),
};
const cat = pet({ coat: 'ginger', marks: 'stripes' });
/**
 * A coin goes through Actor just like a person or the cat, as skeleton data with a motion.
 */
const coin = drop(emoji('coin'));

interface ActorSettings {
  x?: number;
  y?: number;
  data: SkeletonData;
  motion: string;
  left?: boolean;
}
/**
 * Only x and y are left in place for the node. Mirroring happens about the node's own origin, so
 * turning a figure to the left doesn't shift where it stands.
 */
const Actor = ({ data, motion, left, ...place }: ActorSettings) => (
  <node {...place} scaleX={left ? -1 : 1}>
    <Skeleton data={data} motion={motion} />
  </node>
);

/** A table with who sits there and what they eat, by seat. In the game, code puts both there. */
function served(table: Description, seats: Record<number, readonly [who?: Guest, dish?: Picture]>): Description {
  // Walks down the tree of the table and finds the places by the names of the parts. This needs
  // the children of the table to be there already when it is handed over.
  const fill = (part: Description): Description => {
    const name = String(part.settings.name ?? '');
    // The last character is the number of the seat, so Seat3 and Food3 both belong to entry 3, and
    // numbers beyond 9 can't be told apart. A part without a name, or with a letter at the end,
    // gives NaN, finds no entry and gains nothing.
    const i = Number(name.at(-1));
    const [who, dish] = seats[i] ?? [];
    // A dish makes the guest eat, otherwise they just sit; seats 0 and 1 use the first variant of
    // the motion, the others the second. With 3: ['granny', cake], Seat3 gets her with eat_2 and
    // Food3 the cake. With 2: ['boy'] he plays idle_sit_2 and no food appears. An undefined guest
    // leaves just the plate.
    const more = [
      who && name.startsWith('Seat') && (
        <Actor data={person(guests[who])} motion={`${dish ? 'eat' : 'idle_sit'}_${i < 2 ? 1 : 2}`} />
      ),
      dish && name.startsWith('Food') && <Sprite picture={dish} />,
    ].filter((child) => !!child);
    // Returns a copy, leaving the table passed in as it was. The settings survive, and with them
    // the y by which the table is sorted later. Additions come after the part's own children and
    // aren't walked themselves.
    return { ...part, children: [...part.children.map(fill), ...more] };
  };
  return fill(table);
}

// The room

/** Where the middle of a cell stands. */
const cell = (x: number, y: number) => ({ x: (x + (y % 2) / 2) * 100 - 950, y: y * 25 - 1012.5 });
/** What stands further down is nearer. The game sorts before each drawing. */
const standing = (things: Description[]) => things.sort((a, b) => Number(b.settings.y) - Number(a.settings.y));

/**
 * The children are layers, not sorted by y: the cooks come after the body and before stove and
 * counter, which can then cover them. For its surroundings the truck counts as one thing with one
 * y, and the positions inside are relative to it.
 */
const FoodTruck = (place: { x: number; y: number }) => (
  <node {...place}>
    <TruckBody level={2} />
    <RoofSign x={70} y={514} dish={emoji('hamburger')} />
    <Actor x={-40} y={150} data={staff.cook} motion="work_1" />
    <Actor x={170} y={150} data={staff.baker} motion="work_2" />
    <Stove x={65} y={64} />
    <TruckCounter level={2} />
  </node>
);

/**
 * The origin is the middle of the room, so its height of 3120 spans -1560 to 1560, like the two
 * pictures together. Whatever stands on the ground goes into Standing and needs a y there; equal
 * values keep their listed order. Lights and bubbles come later and so lie over everybody. Bubbles
 * are placed by hand: the lady at cell(8, 5) stands at (-100, -887.5), and her speech at (-100,
 * -670) won't follow if she moves.
 */
export default new Prefab(
  <node name="DiningCar" width={2048} height={3120}>
    <Scenery />
    <Ground />
    <node name="Standing">
      {standing([
        // behind the truck
        <Tree x={-700} y={800} scale={0.75} tone="haze" />,
        <Tree x={720} y={810} scale={0.8} tone="haze" />,
        <Tree x={610} y={850} scale={0.6} tone="haze" />,
        <Tree x={-330} y={640} scale={0.9} tone="green" />,
        <Tree x={-170} y={700} scale={0.7} />,
        <Tree x={400} y={650} scale={0.95} />,
        <Tree x={270} y={720} scale={0.7} tone="green" />,
        <Tent x={-590} y={560} scaleX={-0.9} scaleY={0.9} tone="yellow" />,
        <Tent x={620} y={570} scale={0.9} tone="teal" />,
        // beside it
        <Tree x={-800} y={380} scale={1.2} tone="green" />,
        <Tree x={815} y={370} scale={1.2} />,
        <FirePlace x={-628} y={320} />,
        <Log x={-640} y={244} />,
        <WishPool x={594} y={280} />,
        <FoodTruck x={-30} y={160} />,
        // in the yard
        <LetterBox x={-640} y={20} />,
        <MenuBoard x={-215} y={84} dishes={[emoji('hamburger'), emoji('spaghetti'), emoji('shortcake')]} />,
        <TipJar x={430} y={110} />,
        <Actor x={90} y={98} data={cat} motion="sleep" left />,
        served(<Table {...cell(6, 30)} level={3} />, {
          0: ['fox', emoji('hamburger')],
          1: ['girl', emoji('spaghetti')],
          3: ['granny', emoji('shortcake')],
        }),
        served(<Table {...cell(13, 30)} level={3} />, { 2: ['boy'] }),
        <Table {...cell(6, 22)} level={2} />,
        served(<Table {...cell(13, 22)} level={2} />, {
          0: ['camper', emoji('curry-rice')],
          2: ['dancer', emoji('pancakes')],
        }),
        served(<Table {...cell(6, 14)} level={1} />, { 0: ['panda'] }),
        served(<Table {...cell(13, 14)} level={1} />, { 0: [undefined, emoji('fork-and-knife-with-plate')] }),
        <Actor {...cell(8, 30)} data={staff.waitress} motion="work" left />,
        <Actor {...cell(15, 30)} data={staff.cashier} motion="cashier" left />,
        <Actor {...cell(15, 14)} data={staff.waiter} motion="clean" left />,
        <Actor {...cell(8, 5)} data={person(guests.lady)} motion="idle_1" />,
        <Actor {...cell(9, 5)} data={person(guests.kid)} motion="idle_1" />,
        <Actor x={-560} y={-880} data={person(guests.painter)} motion="run" />,
        // the near edge
        <Bush x={-725} y={-190} />,
        <Bush x={735} y={-130} tone="green" flowers="pink" />,
        <Bush x={-735} y={-560} tone="green" flowers="yellow" />,
        <Bush x={735} y={-650} />,
        <Fence x={-760} y={-1036} length={1520} />,
        <FlowerBed x={-540} y={-1112} state={4} flower={emoji('tulip')} />,
        <FlowerBed x={-270} y={-1112} state={3} flower={emoji('tulip')} />,
        <FlowerBed x={270} y={-1112} state={2} flower={emoji('tulip')} />,
        <FlowerBed x={540} y={-1112} state={4} flower={emoji('sunflower')} />,
        <Bush x={-700} y={-1290} scale={2} tone="green" />,
        <Bush x={700} y={-1290} scale={2} tone="green" />,
        <Bush x={-480} y={-1330} scale={1.5} />,
        <Bush x={480} y={-1330} scale={1.5} />,
      ])}
    </node>
    <StringLights x={-740} y={640} to={[400, 30]} sag={70} lamps={5} />
    <StringLights x={330} y={670} to={[410, -20]} sag={70} lamps={5} />
    <node name="Bubbles">
      <Actor {...cell(9, 26)} data={coin} motion="idle" />
      <ProgressBubble x={467} y={-66} icon={emoji('memo')} left={0.7} />
      <IconBubble x={-467} y={-456} icon={emoji('hamburger')} />
      <SpeechBubble x={-100} y={-670} text="好香啊！" />
    </node>
  </node>,
);
