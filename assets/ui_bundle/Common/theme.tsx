/** @jsxImportSource @uikit */
// The blocks every window is made of. A window says what stands where; how a thing looks is said here.
import { Picture } from '@engine';
import {
  type ByPage,
  type Children,
  emoji,
  type Fill,
  type ObjectProps,
  type PageTest,
  type PanelProps,
  pages,
  type Shadow,
  type Source,
  selected,
  sizeOf,
} from '@uikit';

// Colours, sizes of letters, shadows

export const ink = {
  dark: '#5f3a1e',
  soft: '#9a744c',
  white: '#fffdf6',
  rim: '#b8651a',
  good: '#4f9a2f',
  bad: '#d9482f',
};
export const paper: Fill = ['#fffaf0', '#fff0d6'];
export const sand = '#f8e2bd';
export const type = { title: 52, heading: 38, body: 32, label: 28, small: 24 };
export const lift: Shadow = { color: '#5a2f0f55', y: 8, blur: 18 };
export const rest: Shadow = { color: '#5a2f0f33', y: 4, blur: 10 };

/** What signs, buttons and marks are made of, from top to bottom; and their rims. */
export const ground = {
  wood: ['#d99a58', '#b06e37'],
  sign: ['#ff9f52', '#ec6f2a'],
  orange: ['#ffc054', '#f98a25'],
  green: ['#b4dd63', '#6cb53a'],
  violet: ['#bda2ff', '#8664e6'],
} as const satisfies Record<string, Fill>;
export const rim = { wood: '#7d4720', sign: '#8e3d12', orange: '#a9500c', green: '#3d7a1b', violet: '#4f35a8' };
/** Over what a pop-up covers. */
export const shade = '#2b1608b0';

/** Frame and ground of each quality: six for items and ordinary staff, then five for special staff. */
const qualities: readonly [frame: string, top: string, bottom: string][] = [
  ['#a9b98d', '#f1f6e4', '#cfdcb8'],
  ['#7fbf5a', '#ecf9df', '#b5e08f'],
  ['#5aa9e0', '#e2f4ff', '#9fd3f5'],
  ['#a57be0', '#f3e9ff', '#cfb1f5'],
  ['#f2a93b', '#fff4d2', '#ffd37a'],
  ['#ec6a50', '#ffeae0', '#ffb39a'],
  ['#6cc7a5', '#e4fff5', '#a3ebd0'],
  ['#58b7c9', '#e2fbff', '#9ce6f2'],
  ['#7f8ef0', '#eaedff', '#b5c0ff'],
  ['#ef7fb2', '#ffe9f4', '#ffb5d6'],
  ['#f06a4a', '#ffeedd', '#ffb08a'],
];
/** For every component with a quality frame: `pages={[quality]}`. */
export const quality = pages('QualityCtrl', qualities.length);
export const qualityFrame = quality.pick(...qualities.map((q) => q[0]));
export const qualityGround = quality.pick(...qualities.map((q): Fill => [q[1], q[2]]));

// Windows

/** Darkens what lies behind a pop-up and takes its touches; a tap closes the window. */
export const Mask = () => <box name="Mask" width={1080} height={1920} pinX="stretch" pinY="stretch" fill={shade} />;

/** Wood outside, paper inside. It follows the size of the panel around it. */
export function Frame(p: { width: number; height: number }) {
  const layer = (inset: number, look: { radius: number; fill?: Fill; border: string; shadow?: Shadow }) => (
    <box
      x={inset}
      y={inset}
      width={p.width - inset * 2}
      height={p.height - inset * 2}
      pinX="stretch"
      pinY="stretch"
      {...look}
    />
  );
  return (
    <>
      {layer(0, { radius: 58, fill: ground.wood, border: rim.wood, shadow: lift })}
      {layer(9, { radius: 50, border: '#efbd82' })}
      {layer(22, { radius: 38, fill: paper, border: '#8f5528' })}
    </>
  );
}

/** The board with the window's name, hung over the upper edge of the frame. */
export const TitleSign = (p: { x: number; y: number; text: string; name?: string }) => (
  <panel x={p.x} y={p.y}>
    <box width={460} height={112} radius={40} fill={ground.sign} border={rim.sign} borderWidth={5} shadow={lift} />
    <box x={10} y={9} width={440} height={90} radius={31} border="#ffd09a" borderWidth={3} />
    <text
      name={p.name}
      x={40}
      y={6}
      width={380}
      height={98}
      text={p.text}
      size={type.title}
      align="center"
      color={ink.white}
      outline={rim.sign}
    />
  </panel>
);

export const CloseButton = ({ name = 'BtnClose', ...place }: { name?: string; x: number; y: number }) => (
  <button name={name} {...place}>
    <box
      width={92}
      height={92}
      radius={46}
      fill={['#ff8a6b', '#de4a2f']}
      border="#fff3dc"
      borderWidth={6}
      shadow={lift}
    />
    <box x={25} y={41} width={42} height={10} angle={45} radius={5} fill={ink.white} />
    <box x={25} y={41} width={42} height={10} angle={-45} radius={5} fill={ink.white} />
  </button>
);

/**
 * A pop-up. Its contents stand in a column, and the frame fits them. `titleName`: for code that writes the title. `spare`: how
 * much of the lower end some pages do not need. `grow`: with a list or text in it that changes its height while the game runs.
 */
export function Popup(p: {
  title: string;
  titleName?: string;
  width?: number;
  gap?: number;
  spare?: ByPage<number>;
  grow?: boolean;
  pages?: PanelProps['pages'];
  children: Children;
}) {
  const width = p.width ?? 900;
  const contents = (
    <column x={22} y={98} width={width - 44} gap={p.gap ?? 28}>
      {p.children}
    </column>
  );
  const height = sizeOf(contents).height + 98 + 72;
  return (
    <panel width={1080} height={1920} pages={p.pages}>
      <Mask />
      <panel width={1080} height={1920} pinX="center" pinY="center">
        <panel
          x={(1080 - width) / 2}
          y={p.spare?.map((spare) => (1920 - height + spare) / 2) ?? (1920 - height) / 2}
          width={width}
          height={p.spare?.map((spare) => height - spare) ?? height}
          pinY="center"
          grow={p.grow}
        >
          <Frame width={width} height={height} />
          {contents}
          <TitleSign x={(width - 460) / 2} y={-52} text={p.title} name={p.titleName} />
          <CloseButton x={width - 74} y={-24} />
        </panel>
      </panel>
    </panel>
  );
}

const meadow = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1080 2400">
<defs><linearGradient id="s" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#ffd596"/><stop offset=".7" stop-color="#ffe9bd"/></linearGradient></defs>
<rect width="1080" height="2400" fill="url(#s)"/>
<path d="M0 1900 Q260 1800 560 1890 T1080 1850 V2400 H0Z" fill="#c3da8b"/>
<path d="M0 2030 Q300 1930 640 2010 T1080 1980 V2400 H0Z" fill="#a5cb70"/>
<path d="M0 2150 Q420 2060 1080 2130 V2400 H0Z" fill="#8bbb5a"/></svg>`,
  1080,
  2400,
);

const awning = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1080 150">${Array.from({ length: 12 }, (_, i) => {
    const stripe = `d="M${i * 90} 0 h90 v82 a45 45 0 0 1 -90 0z"`;
    return `<path ${stripe} transform="translate(0 12)" fill="#5a2f0f" opacity=".22"/><path ${stripe} fill="${i % 2 ? '#fff6e2' : '#f0694a'}"/>`;
  }).join('')}<rect width="1080" height="16" fill="#5a2f0f" opacity=".25"/></svg>`,
  1080,
  150,
);

/**
 * A full screen: counters on the truck's beam, a frame of 1024 × 1440 that grows with the screen, buttons on the meadow. Without
 * buttons the frame is 160 higher.
 */
export const Screen = (p: {
  title: string;
  counters: Children;
  buttons?: Children;
  pages?: PanelProps['pages'];
  children: Children;
}) => (
  <panel width={1080} height={1920} pages={p.pages}>
    <image src={meadow} cover width={1080} height={1920} pinX="stretch" pinY="stretch" />
    <panel x={28} y={262} width={1024} height={p.buttons ? 1440 : 1600} pinX="center" pinY="stretch">
      <Frame width={1024} height={p.buttons ? 1440 : 1600} />
      {p.children}
    </panel>
    <panel width={1080} pinX="center">
      <image src={awning} y={104} width={1080} height={150} />
      <box
        x={-12}
        y={-40}
        width={1104}
        height={152}
        radius={20}
        fill={['#c98749', '#9c5c2b']}
        border="#6f3d19"
        shadow={rest}
      />
      <row x={36} y={24} width={1008} justify="between">
        {p.counters}
      </row>
      <TitleSign x={310} y={186} text={p.title} />
      <CloseButton x={958} y={222} />
    </panel>
    <panel y={1724} width={1080} height={160} pinX="center" pinY="end">
      <row width={1080} height={160} justify="center" gap={36}>
        {p.buttons}
      </row>
    </panel>
  </panel>
);

/** A field on the paper that holds things together. */
export const Card = (p: ObjectProps & { width: number; height: number; children?: Children }) => (
  <panel {...p}>
    <box width={p.width} height={p.height} radius={Math.min(40, p.height / 2.6)} fill={sand} />
    {p.children}
  </panel>
);

// Buttons

type ButtonLook = ObjectProps & {
  name: string;
  text?: string;
  icon?: Source;
  width?: number;
  height?: number;
  dot?: boolean;
  /** What code binds besides title and icon. */
  children?: Children;
};

function TextButton({
  text,
  icon,
  dot,
  tone,
  children,
  width = 400,
  height = 124,
  ...place
}: ButtonLook & { tone: keyof typeof ground }) {
  const dark = rim[tone];
  const radius = Math.min(40, height * 0.38);
  const left = icon ? height * 0.84 : 24;
  const letters = Math.min(44, height * 0.36);
  // Too low for two large lines, so that a long translation rather gets smaller letters.
  const room = letters * 1.7;
  return (
    <button {...place} width={width} height={height}>
      <box width={width} height={height} radius={radius} fill={dark} shadow={lift} />
      <box x={4} y={4} width={width - 8} height={height - 16} radius={radius - 4} fill={ground[tone]} />
      <box
        x={16}
        y={9}
        width={width - 32}
        height={height * 0.31}
        radius={radius - 14}
        fill={['#ffffff80', '#ffffff18']}
      />
      {icon && (
        <box
          x={height * 0.16}
          y={height * 0.13}
          width={height * 0.62}
          height={height * 0.62}
          radius={height * 0.31}
          fill={ink.white}
        />
      )}
      {icon && (
        <image name="icon" src={icon} x={height * 0.23} y={height * 0.2} width={height * 0.48} height={height * 0.48} />
      )}
      <text
        name="title"
        x={left}
        y={height / 2 - 5 - room / 2}
        width={width - left - 24}
        height={room}
        text={text}
        size={letters}
        align="center"
        color={ink.white}
        outline={dark}
      />
      {children}
      {dot && <RedDot x={width - 30} y={-12} />}
    </button>
  );
}
export const PrimaryButton = (p: ButtonLook) => <TextButton {...p} tone="orange" />;
export const SecondaryButton = (p: ButtonLook) => <TextButton {...p} tone="green" />;
export const VideoButton = (p: ButtonLook) => <TextButton icon={emoji('clapper-board')} {...p} tone="violet" />;
/** Currency and number; code sets `icon` and `title`. */
export const PriceButton = (p: ButtonLook) => (
  <TextButton icon={emoji('coin')} text="0" width={260} height={96} {...p} tone="orange" />
);

/** How much of a currency the player has; with a plus where a tap buys more. */
export const Counter = (p: { name: string; icon: Source; plus?: boolean }) => (
  <button name={p.name} width={300} height={76}>
    <box x={22} y={6} width={278} height={64} radius={32} fill="#6b3a17" border="#e9b577" borderWidth={3} />
    <text
      name="title"
      x={84}
      y={6}
      width={p.plus ? 148 : 196}
      height={62}
      text="0"
      size={34}
      align="center"
      color={ink.white}
    />
    <image name="icon" src={p.icon} width={76} height={76} />
    {p.plus && (
      <panel x={240} y={14}>
        <box width={48} height={48} radius={24} fill={ground.green} border={ink.white} borderWidth={3} />
        <box x={13} y={21} width={22} height={6} radius={3} fill={ink.white} />
        <box x={21} y={13} width={6} height={22} radius={3} fill={ink.white} />
      </panel>
    )}
  </button>
);

/** One of a row of tabs. */
export const Tab = ({
  width = 220,
  ...p
}: {
  name: string;
  text: string;
  selects: PageTest;
  width?: number;
  dot?: boolean;
}) => (
  <button name={p.name} width={width} height={84} selects={p.selects}>
    <box
      width={width}
      height={84}
      radius={30}
      fill={selected.pick<Fill>('#f3d6a6', ['#ffb45c', '#f28530'])}
      border={selected.pick('#e2b981', '#b85a17')}
    />
    <text
      name="title"
      x={14}
      width={width - 28}
      height={82}
      text={p.text}
      size={34}
      align="center"
      color={selected.pick('#8d6036', ink.white)}
    />
    {p.dot && <RedDot x={width - 30} y={-10} />}
  </button>
);

// Small parts

/** Something new waits here. Hidden until code shows it. */
export const RedDot = (p: { x: number; y: number }) => (
  <panel name="redDot" x={p.x} y={p.y} visible={false} touchable={false}>
    <box width={40} height={40} radius={20} fill={['#ff7a5c', '#e2341d']} border={ink.white} shadow={rest} />
    <box x={17} y={9} width={6} height={13} radius={3} fill={ink.white} />
    <box x={17} y={25} width={6} height={6} radius={3} fill={ink.white} />
  </panel>
);

/** Done, owned or enough. */
export const Tick = ({ size, ...place }: ObjectProps & { size: number }) => (
  <panel {...place} width={size} height={size}>
    <box width={size} height={size} radius={size / 2} fill={ground.green} border={ink.white} shadow={rest} />
    <box
      x={size * 0.21}
      y={size * 0.52}
      width={size * 0.28}
      height={size * 0.12}
      angle={45}
      radius={size * 0.06}
      fill={ink.white}
    />
    <box
      x={size * 0.34}
      y={size * 0.43}
      width={size * 0.46}
      height={size * 0.12}
      angle={-50}
      radius={size * 0.06}
      fill={ink.white}
    />
  </panel>
);

export function ProgressBar({
  width,
  height = 40,
  tone = 'green',
  ...place
}: ObjectProps & { width: number; height?: number; tone?: keyof typeof ground }) {
  return (
    <bar {...place} width={width} height={height}>
      <box
        width={width}
        height={height}
        radius={height / 2}
        fill="#e7c593"
        border="#c99a61"
        borderWidth={3}
        pinX="stretch"
      />
      <box name="bar" x={4} y={4} width={width - 8} height={height - 8} radius={height / 2 - 4} fill={ground[tone]} />
      <text
        name="title"
        width={width}
        height={height}
        text="{value=0}/{max=0}"
        size={height * 0.68}
        align="center"
        color={ink.white}
        outline="#7a4a20"
        pinX="stretch"
      />
    </bar>
  );
}

/** Ground and frame of a cell in the colours of its quality. */
export const QualityFrame = (p: { width: number; height: number }) => (
  <box
    width={p.width}
    height={p.height}
    radius={30}
    fill={qualityGround}
    border={qualityFrame}
    borderWidth={6}
    shadow={rest}
  />
);

/** The ground a person or an animal stands before, in the colours of its quality. */
export const PortraitGround = (p: { x: number; y: number; width: number; height: number }) => (
  <panel x={p.x} y={p.y}>
    <box width={p.width} height={p.height} radius={24} fill={qualityGround} />
    <box
      x={(p.width - p.height) / 2 + 16}
      y={20}
      width={p.height - 32}
      height={p.height - 32}
      radius={p.height / 2}
      fill="#ffffff70"
    />
  </panel>
);

/** A few letters on a corner of a cell. */
export function Badge({ text, tone, ...place }: ObjectProps & { text: string; tone: 'hot' | 'calm' }) {
  // Translations may be longer than the Chinese.
  const letters = sizeOf(<text text={text} size={type.small} />).width;
  const width = Math.max(text.length * 26 + 32, letters + 24);
  return (
    <panel {...place}>
      <box width={width} height={42} radius={21} fill={tone === 'hot' ? ['#ff9a6b', '#e8542f'] : '#6f8fb3e6'} />
      <text width={width} height={41} text={text} size={type.small} align="center" color={ink.white} />
    </panel>
  );
}

/** An item and its count: rewards, costs, contents of a gift. */
export const RewardCell = ({ name, size = 168 }: { name?: string; size?: number }) => (
  <button name={name} width={size} height={size} pages={[quality]}>
    <QualityFrame width={size} height={size} />
    <image name="icon" x={size * 0.14} y={size * 0.1} width={size * 0.72} height={size * 0.72} />
    <text
      name="lbNums"
      x={12}
      y={size - 52}
      width={size - 26}
      height={44}
      text="x{nums=1}"
      size={type.body}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
  </button>
);

/** Page controller of everything that is compared with what the player has. */
export const enough = pages('Color', 'yes', 'no');

/** What something costs beside what the player has: see `setCostNums`. */
export const Cost = ({ name, icon = emoji('coin'), ...place }: ObjectProps & { name: string; icon?: Source }) => (
  <panel name={name} {...place} width={360} height={72} pages={[enough]}>
    <box width={360} height={72} radius={36} fill={sand} />
    <image name="Icon" src={icon} x={14} y={4} width={64} height={64} />
    <text
      name="Nums"
      x={84}
      width={132}
      height={70}
      text="0"
      size={type.heading}
      align="right"
      color={enough.pick(ink.good, ink.bad)}
    />
    <text name="NeedNums" x={218} width={130} height={70} text="/0" size={type.heading} color={ink.dark} />
  </panel>
);

// The restaurant's level

/** What each group of three levels is named after, and the colours of its badge. */
const levelGroups: readonly [picture: Source, top: string, bottom: string][] = [
  [emoji('hot-dog'), '#ffe3b0', '#f3b562'],
  [emoji('minibus'), '#ffd2a8', '#ef8f4e'],
  [emoji('sunflower'), '#d9f0a6', '#8cc152'],
  [emoji('fire'), '#ffc6a4', '#e0663f'],
  [emoji('tulip'), '#ffd0e4', '#ea84b4'],
  [emoji('meat-on-bone'), '#ffdf9a', '#e59a2d'],
  [emoji('crescent-moon'), '#c2d4ff', '#6f8fe8'],
  [emoji('party-popper'), '#e0ccff', '#9a78e0'],
  [emoji('crown'), '#ffc2b8', '#d9534a'],
  [emoji('glowing-star'), '#b8f0ee', '#3fa9b8'],
];
const levelGroup = pages('Lv', levelGroups.length);
const levelStar = pages('StarLv', 'none', 'one', 'two', 'three');
/** Whether the scores suffice for the next level. */
const levelUp = pages('UpgradeCtrl', 'ready', 'waiting');

const emptyStar = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><path d="M16 3.5l3.9 8 8.7 1.2-6.3 6.1 1.5 8.7-7.8-4.1-7.8 4.1 1.5-8.7-6.3-6.1 8.7-1.2z" fill="#8f6238" stroke="#6b3a17" stroke-width="2.5" stroke-linejoin="round"/></svg>`,
  64,
  64,
);

/** The restaurant's level: a picture for each group of three levels, and a star for each level in it. See `showLevel`. */
export function LevelBadge({ size = 168, ...place }: ObjectProps & { size?: number }) {
  const star = size * 0.3;
  const stars = [levelStar.from('one'), levelStar.from('two'), levelStar.from('three')];
  return (
    <button {...place} width={size} height={size} pages={[levelGroup, levelStar, levelUp]}>
      <panel width={size} height={size} moves={{ UpGrade: { time: 1.2, scale: [1, 1.08, 1, 1.08, 1] } }}>
        <box
          width={size}
          height={size}
          radius={size / 2}
          fill={['#d99a58', '#9c5c2b']}
          border={rim.wood}
          borderWidth={5}
          shadow={lift}
        />
        <box
          x={size * 0.07}
          y={size * 0.07}
          width={size * 0.86}
          height={size * 0.86}
          radius={size * 0.43}
          fill={levelGroup.pick(...levelGroups.map(([, top, bottom]): Fill => [top, bottom]))}
          border={levelUp.pick('#ffd34d', '#fff3dc')}
          borderWidth={6}
        />
        <image
          src={levelGroup.pick(...levelGroups.map(([picture]) => picture))}
          x={size * 0.24}
          y={size * 0.16}
          width={size * 0.52}
          height={size * 0.52}
        />
        {stars.map((isShown, index) => (
          <panel x={size / 2 + (index - 1.5) * star} y={size * (index === 1 ? 0.74 : 0.68)}>
            <image src={emptyStar} width={star} height={star} />
            <image src={emoji('star')} width={star} height={star} when={isShown} />
          </panel>
        ))}
      </panel>
    </button>
  );
}
