/** @jsxImportSource @uikit */
// What the player taps.
import {
  ByPage,
  type Children,
  emoji,
  type Fill,
  type ObjectProps,
  type Paged,
  type PageTest,
  type PanelProps,
  pages,
  type Source,
  selected,
} from '@uikit';
import { type Dress, dresses } from './dress';
import { font, gloss, ground, ink, lift, rest, rim } from './ink';
import { type DotName, RedDot } from './parts';
import { VideoSign } from './video-sign';

type Tone = keyof typeof ground;

export type ButtonLook = ObjectProps & {
  name: string;
  text?: Paged<string>;
  icon?: Source;
  width?: number;
  height?: number;
  dot?: DotName;
  pages?: PanelProps['pages'];
  /** What code binds besides title and icon. */
  children?: Children;
};

/** What a button is made of. `tone` may follow a page. */
export function ButtonBody({ width, height, tone }: { width: number; height: number; tone: Paged<Tone> }) {
  const radius = Math.min(40, height * 0.38);
  return (
    <>
      <box
        width={width}
        height={height}
        radius={radius}
        fill={mapped(tone, (one): Fill => rim[one])}
        shadow={lift}
        pinX="stretch"
        pinY="stretch"
      />
      <box
        at={[4, 4, width - 8, height - 16]}
        radius={radius - 4}
        fill={mapped(tone, (one): Fill => ground[one])}
        pinX="stretch"
        pinY="stretch"
      />
      <box at={[16, 9, width - 32, height * 0.31]} radius={radius - 14} fill={gloss} pinX="stretch" />
    </>
  );
}

/**
 * The others are this one in their colours. Here colour and text may follow a page, and the picture may show on some pages only:
 * `iconWhen`. `video`: it asks for one, and has its sign for a picture.
 */
export function Button({
  text,
  icon,
  video,
  iconWhen,
  dot,
  tone,
  children,
  width = 400,
  height = 124,
  ...place
}: ButtonLook & { tone: Paged<Tone>; video?: boolean; iconWhen?: PageTest }) {
  const letters = Math.min(44, height * 0.36);
  // Too low for two large lines, so that a long translation rather gets smaller letters.
  const room = letters * 1.7;
  const hasIcon = icon || video;
  const left = hasIcon ? height * 0.84 : 24;
  const picture = { x: height * 0.07, y: height * 0.07, width: height * 0.48, height: height * 0.48 };
  const from = iconWhen ? whether(iconWhen, left, 24) : left;
  return (
    <button {...place} width={width} height={height}>
      <ButtonBody width={width} height={height} tone={tone} />
      {hasIcon && (
        <panel x={height * 0.16} y={height * 0.13} when={iconWhen}>
          <box width={height * 0.62} height={height * 0.62} radius={height * 0.31} fill={ink.white} />
          {icon && <image name="icon" src={icon} {...picture} />}
          {video && <VideoSign {...picture} />}
        </panel>
      )}
      <text
        name="title"
        at={[from, height / 2 - 5 - room / 2, mapped(from, (x) => width - x - 24), room]}
        text={text}
        size={letters}
        align="center"
        color={mapped(tone, (one): string => (one === 'cream' ? ink.dark : ink.white))}
        outline={mapped(tone, (one): string => (one === 'cream' ? '' : rim[one]))}
      />
      {children}
      {dot && <RedDot of={dot} x={width - 30} y={-12} />}
    </button>
  );
}

const mapped = <T, U>(value: Paged<T>, change: (value: T) => U): Paged<U> =>
  value instanceof ByPage ? value.map(change) : change(value);

/** More pages than any controller of a button has. */
const mostPages = 8;
const whether = <T,>(test: PageTest, yes: T, no: T) =>
  new ByPage(
    test.on,
    Array.from({ length: mostPages }, (_, page) => (test.holds(page) ? yes : no)),
  );

export const PrimaryButton = (p: ButtonLook) => <Button {...p} tone="orange" />;
export const SecondaryButton = (p: ButtonLook) => <Button {...p} tone="green" />;
/** Leads on from each of many rows, so that the one to tap now stands out. */
export const QuietButton = (p: ButtonLook) => <Button {...p} tone="cream" />;
/** Currency and number; code sets `icon` and `title`. */
export const PriceButton = (p: ButtonLook) => (
  <Button icon={emoji('coin')} text="0" width={260} height={96} {...p} tone="orange" />
);

/** One less, or one more. */
export const Step = ({ isMore, ...own }: ObjectProps & { name: string; isMore?: boolean }) => (
  <button {...own} width={84} height={84}>
    <box width={84} height={84} radius={42} fill={ground.orange} border={ink.white} shadow={rest} />
    <box at={[24, 37, 36, 10]} radius={5} fill={ink.white} />
    {isMore && <box at={[37, 24, 10, 36]} radius={5} fill={ink.white} />}
  </button>
);

export interface TabLook {
  name: string;
  text: string;
  selects: PageTest;
  dot?: DotName;
  /** Holds while it cannot be opened yet. */
  locked?: PageTest;
  /** What code binds besides. */
  children?: Children;
}

/** A tab that is not chosen. */
const waiting = { fill: '#f3d6a6', rim: '#dcb47c' };

/**
 * One of a row of tabs. `Screen` and `Page` make them of its look; in a list of tabs it is the cell, whose text code writes. `by`: says
 * whether it is chosen.
 */
export const Tab = ({
  width = 220,
  look = dresses.everyday.sign,
  by = selected,
  ...p
}: Partial<TabLook> & Pick<PanelProps, 'pages'> & { width?: number; look?: Dress['sign']; by?: typeof selected }) => (
  <button name={p.name} width={width} height={88} selects={p.selects} pages={p.pages}>
    <box
      width={width}
      height={88}
      radius={30}
      fill={by.pick<Fill>(waiting.fill, look.fill)}
      border={by.pick(waiting.rim, look.rim)}
    />
    <text
      name="title"
      at={[12, 0, width - 24, 86]}
      text={p.text}
      size={font.body}
      align="center"
      color={by.pick<string>(ink.soft, ink.white)}
      outline={by.pick('', look.rim)}
    />
    {p.dot && <RedDot of={p.dot} x={width - 30} y={-10} />}
    {p.locked && <image src={emoji('locked')} at={[width - 54, -12, 56, 56]} when={p.locked} />}
    {p.children}
  </button>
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
    <box at={[25, 41, 42, 10]} angle={45} radius={5} fill={ink.white} />
    <box at={[25, 41, 42, 10]} angle={-45} radius={5} fill={ink.white} />
  </button>
);

const affordable = pages('EnoughCtrl', 'yes', 'no');
/** What can also be had for gems. The price is its child `nums`. */
export const GemButton = ({
  width = 232,
  height = 96,
  isQuiet,
  ...p
}: Omit<ButtonLook, 'text' | 'icon'> & { isQuiet?: boolean }) => (
  <Button
    tone={isQuiet ? 'cream' : 'orange'}
    {...p}
    icon={emoji('gem-stone')}
    width={width}
    height={height}
    pages={[affordable]}
  >
    <text
      name="nums"
      at={[height * 0.84, height * 0.14, width - height * 0.84 - 24, height * 0.62]}
      text="0"
      size={Math.min(44, height * 0.4)}
      align="center"
      color={isQuiet ? affordable.pick<string>(ink.dark, ink.bad) : affordable.pick(ink.white, '#ffe0d2')}
      outline={isQuiet ? undefined : affordable.pick<string>(rim.orange, ink.bad)}
    />
  </Button>
);
