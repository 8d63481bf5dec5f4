/** @jsxImportSource @uikit */
// Marks that mean the same wherever they stand: stars, arrows, gains, what is chosen, what can be had.
import {
  type Children,
  type Fill,
  type ObjectProps,
  type PageSet,
  type PageTest,
  pages,
  type Source,
  sizeOf,
} from '@uikit';
import { group, line, path, picture } from '../../../common_bundle/World/paint';
import { font, ground, ink, lift, rest, rim, sand } from './ink';

// Stars

const star = 'M0 -12.5L3.9 -4.6L12.6 -3.4L6.3 2.7L7.8 11.4L0 7.3L-7.8 11.4L-6.3 2.7L-12.6 -3.4L-3.9 -4.6Z';
export const litStar = picture(
  [-16, -16, 32, 32],
  path(star, '#b2620f') +
    line(star, '#b2620f', 5.4) +
    path(star, '#ffc52e') +
    line(star, '#ffc52e', 1.6) +
    path('M0 -12.5L3.9 -4.6L0 -1L-3.9 -4.6ZM-12.6 -3.4L-3.9 -4.6L0 -1L-6.3 2.7Z', '#ffe88a'),
);
const starOff = picture([-16, -16, 32, 32], path(star, '#5a2f0f', 0.2) + line(star, '#5a2f0f', 4, 0.2));

/** Stars lit and stars possible, each counted from 0: one star is page 0. */
const level = pages('Lv', 6);
const maxLevel = pages('MaxLv', 6);

/** `name`: with the controllers "Lv" and "MaxLv"; always in the middle of its width. */
export const StarRow = ({ name, size = 44, ...place }: ObjectProps & { name: string; size?: number }) => (
  <panel name={name} {...place} width={size * 6} height={size} pages={[level, maxLevel]}>
    <panel x={maxLevel.pick(...[5, 4, 3, 2, 1, 0].map((missing) => (missing * size) / 2))}>
      {[0, 1, 2, 3, 4, 5].map((i) => (
        <panel x={i * size} when={maxLevel.from(i)}>
          <image src={starOff} width={size} height={size} />
          <Star size={size} when={level.from(i)} index={i} />
        </panel>
      ))}
    </panel>
  </panel>
);

/** Of a window's own controller, where page 0 is none. */
export const Stars = ({
  by,
  count = 5,
  size = 44,
  ...place
}: ObjectProps & { by: PageSet<number>; count?: number; size?: number }) => (
  <panel {...place} width={size * count} height={size}>
    {Array.from({ length: count }, (_, i) => (
      <panel x={i * size}>
        <image src={starOff} width={size} height={size} />
        <Star size={size} when={by.from(i + 1)} index={i} />
      </panel>
    ))}
  </panel>
);

/** Lit one after the other when a moment arrives. */
const Star = ({ size, when, index }: { size: number; when: PageTest; index: number }) => (
  <image
    src={litStar}
    width={size}
    height={size}
    when={when}
    moves={{ arrive: { delay: 0.55 + 0.13 * index, time: 0.4, scale: [0, 1.7, 0.9, 1], angle: [-70, 0, 0] } }}
  />
);

// Arrows

/** To the next or the one before. */
export const Arrow = ({ name, to, ...place }: ObjectProps & { name: string; to: 'left' | 'right' }) => (
  <button name={name} {...place} width={92} height={92}>
    <box width={92} height={92} radius={46} fill={ground.orange} border={ink.white} borderWidth={5} shadow={lift} />
    <panel width={92} height={92} angle={to === 'left' ? 0 : 180}>
      <box at={[28, 28, 38, 11]} angle={-45} radius={5} fill={ink.white} />
      <box at={[28, 53, 38, 11]} angle={45} radius={5} fill={ink.white} />
    </panel>
  </button>
);

/** Stands between old and new. */
export const onward = picture(
  [-42, -38, 84, 76],
  path('M-34 -12H0V-28L34 0L0 28V12H-34Z', ground.orange[1]) +
    line('M-34 -12H0V-28L34 0L0 28V12H-34Z', rim.orange, 6) +
    path('M-30 -9H3V-20L26 -2H-30Z', ground.orange[0]),
);

// Lines

interface StatNames {
  /** Code writes the picture here. */
  icon?: string;
  name?: string;
  value?: string;
  /** What it will be, or has become. */
  next?: string;
  /** How much more that is. */
  gain?: string;
}

/**
 * One property: picture, name, value, and what it grows by. `names`: of the parts that code writes; a part without a name there
 * and without a content here is left out.
 */
export function StatLine({
  names = {},
  icon,
  text,
  width = 720,
  height = 76,
  numbers = names.next ? 300 : names.gain ? 250 : width * 0.36,
  children,
  ...own
}: ObjectProps & {
  names?: StatNames;
  icon?: Source;
  text?: string;
  width?: number;
  height?: number;
  /** The room that the name leaves to them. */
  numbers?: number;
  children?: Children;
}) {
  const side = height * 0.74;
  const start = width - numbers - 20;
  const half = (numbers - 64) / 2;
  return (
    <panel {...own} width={width} height={height}>
      <box width={width} height={height} radius={Math.min(30, height / 2.6)} fill={sand} />
      <image name={names.icon} src={icon} at={[14, (height - side) / 2, side, side]} />
      <text
        name={names.name}
        at={[side + 26, 0, start - side - 34, height - 2]}
        text={text}
        size={font.label}
        color={ink.soft}
      />
      {names.value && (
        <text
          name={names.value}
          at={[start, 0, names.next ? half : names.gain ? numbers * 0.55 : numbers, height - 2]}
          text="0"
          size={font.body}
          align="right"
          color={ink.dark}
        />
      )}
      {names.next && <image src={onward} at={[start + half + 10, (height - 40) / 2, 44, 40]} />}
      {names.next && (
        <text
          name={names.next}
          at={[start + half + 60, 0, half + 4, height - 2]}
          text="0"
          size={font.heading}
          align="right"
          color={ink.good}
        />
      )}
      {names.gain && !names.next && (
        <text
          name={names.gain}
          at={[start + numbers * 0.55 + 8, 0, numbers * 0.45 - 8, height - 2]}
          text="+0"
          size={font.body}
          align="right"
          color={ink.good}
        />
      )}
      {children}
    </panel>
  );
}

// What is chosen, what can be had

/** Around the one cell of many that counts now. It lies outside the cell's own frame. */
export const Chosen = ({
  width,
  height,
  when,
}: {
  width: number;
  height: number;
  when?: PageTest | readonly PageTest[];
}) => (
  <panel at={[-12, -12, width + 24, height + 24]} when={when} touchable={false}>
    <box
      width={width + 24}
      height={height + 24}
      radius={42}
      border="#ffa01f"
      borderWidth={9}
      shadow={{ color: '#ffb62e', y: 0, blur: 22 }}
    />
    <box at={[6, 6, width + 12, height + 12]} radius={36} border="#fff3c4" borderWidth={3} />
  </panel>
);

const tick = line('M-8 0L-2.5 6L9 -6', ink.white, 5);
const padlock =
  line('M-5.5 -1V-5A5.5 5.5 0 0 1 5.5 -5V-1', ink.white, 3.6) + path('M-9 -1.5H9V9.5Q0 12 -9 9.5Z', ink.white);
const flag = path('M-7 -11H-3.5V12H-7ZM-3.5 -10L10 -5L-3.5 1Z', ink.white);
const spark = path('M0 -12L3.4 -3.4L12 0L3.4 3.4L0 12L-3.4 3.4L-12 0L-3.4 -3.4Z', ink.white);
const house = path('M-11 0L0 -10L11 0H7.5V9H-7.5V0Z', ink.white);

const states = {
  used: { text: '使用中', fill: ['#8ccb4c', '#4f9a2f'], sign: tick },
  owned: { text: '已拥有', fill: ['#c08a52', '#96622f'], sign: house },
  new: { text: '新', fill: ['#ff8f62', '#e04a26'], sign: spark },
  special: { text: '达人', fill: ['#ee4b6a', '#c22a4f'], sign: path(star, '#ffe58a') },
  event: { text: '活动', fill: ['#a98cf5', '#7150d3'], sign: flag },
  locked: { text: '未解锁', fill: ground.slate, sign: padlock },
} as const satisfies Record<string, { text: string; fill: Fill; sign: string }>;

/**
 * How things stand with something, the same everywhere. `name`: of the text, for a condition that code writes ("Level 12") and that
 * takes the given width.
 */
export function Status({
  is,
  name,
  text,
  width,
  ...place
}: ObjectProps & { is: keyof typeof states; name?: string; text?: string; width?: number }) {
  const { fill, sign, ...state } = states[is];
  const says = text ?? state.text;
  const letters = sizeOf(<text text={says} size={font.small} />).width;
  const whole = width ?? letters + 72;
  return (
    <panel {...place} width={whole} height={48}>
      <box width={whole} height={48} radius={24} fill={fill} border={ink.white} borderWidth={3} shadow={rest} />
      <image src={picture([-18, -18, 36, 36], group(0, 0, 1, sign))} at={[10, 7, 34, 34]} />
      <text name={name} at={[48, 0, whole - 66, 47]} text={says} size={font.small} align="center" color={ink.white} />
    </panel>
  );
}
