/** @jsxImportSource @uikit */
// Small parts that stand on windows, rows and cells.
import { type Children, component, emoji, type ObjectProps, pages, type Source, sizeOf } from '@uikit';
import type { RedDotNames } from '@/game/common/vocabulary';
import { edge, font, groove, ground, ink, quality, rest, rim, sand } from './ink';
import { QualityFrame } from './quality';

/** A field on the paper that holds things together. */
export const Card = (p: ObjectProps & { width: number; height: number; children?: Children }) => (
  <panel {...p}>
    <box width={p.width} height={p.height} radius={Math.min(40, p.height / 2.6)} fill={sand} />
    {p.children}
  </panel>
);

export const Dot = component(
  <panel touchable={false} visible={false}>
    <box width={40} height={40} radius={20} fill={ground.urgent} border={ink.white} shadow={rest} />
    <box at={[17, 9, 6, 13]} radius={3} fill={ink.white} />
    <box at={[17, 25, 6, 6]} radius={3} fill={ink.white} />
  </panel>,
);

/** Of a `RedDot` that shows by itself; true: code shows it. */
export type DotName = `${RedDotNames}` | boolean;

/** Something new waits here. `of`: the name of the red dot; without one it is hidden until code shows it. */
export const RedDot = ({ name = 'redDot', of, ...place }: { x: number; y: number; name?: string; of?: DotName }) => (
  <Dot {...place} name={name} data={of === true ? undefined : of} />
);

/** On the corner of a button that needs a card: shows as long as the player has none of those in `data`. */
export const CardLock = component(
  <panel touchable={false}>
    <image src={emoji('locked')} width={56} height={56} />
  </panel>,
);

/** Done, owned or enough. */
export const Tick = ({ size, ...place }: ObjectProps & { size: number }) => (
  <panel {...place} width={size} height={size}>
    <box width={size} height={size} radius={size / 2} fill={ground.green} border={ink.white} shadow={rest} />
    <box at={[size * 0.21, size * 0.52, size * 0.28, size * 0.12]} angle={45} radius={size * 0.06} fill={ink.white} />
    <box at={[size * 0.34, size * 0.43, size * 0.46, size * 0.12]} angle={-50} radius={size * 0.06} fill={ink.white} />
  </panel>
);

/** Stands where a button stood, once there is nothing left to do. */
export const Done = ({ text, width = 440, ...place }: ObjectProps & { text: string; width?: number }) => (
  <panel {...place} width={width} height={112}>
    <box width={width} height={112} radius={40} fill={ink.white} border={edge} />
    <Tick x={24} y={24} size={64} />
    <text at={[100, 0, width - 124, 110]} text={text} size={font.heading} align="center" color={ink.good} />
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
        fill={groove.fill}
        border={groove.rim}
        borderWidth={3}
        pinX="stretch"
      />
      <box name="bar" at={[4, 4, width - 8, height - 8]} radius={height / 2 - 4} fill={ground[tone]} />
      <text
        name="title"
        width={width}
        height={height}
        text="{value=0}/{max=0}"
        size={height * 0.68}
        align="center"
        color={ink.white}
        outline={rim.wood}
        pinX="stretch"
      />
    </bar>
  );
}

/** A few letters on a corner of a cell. */
export function Badge({ text, tone, ...place }: ObjectProps & { text: string; tone: 'hot' | 'calm' }) {
  // Translations may be longer than the Chinese.
  const letters = sizeOf(<text text={text} size={font.small} />).width;
  const width = Math.max(text.length * 26 + 32, letters + 24);
  return (
    <panel {...place}>
      <box width={width} height={42} radius={21} fill={tone === 'hot' ? ['#ff9a6b', '#e8542f'] : ground.slate} />
      <text width={width} height={41} text={text} size={font.small} align="center" color={ink.white} />
    </panel>
  );
}

/** An item and its count: rewards, costs, contents of a gift. */
export const RewardCell = ({ name, size = 168 }: { name?: string; size?: number }) => (
  <button name={name} width={size} height={size} pages={[quality]}>
    <QualityFrame width={size} height={size} />
    <image name="icon" at={[size * 0.14, size * 0.1, size * 0.72, size * 0.72]} floor={size * 0.18 - 8} />
    <text
      name="lbNums"
      at={[12, size - 52, size - 26, 44]}
      text="x{nums=1}"
      size={font.body}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
  </button>
);

/** The same for a row or cell that itself has the icon and the count. */
export const Prize = ({ size = 124, ...place }: ObjectProps & { size?: number }) => (
  <panel {...place} width={size} height={size}>
    <box width={size} height={size} radius={size * 0.2} fill={ground.cream} border={edge} borderWidth={4} />
    <image name="icon" at={[size * 0.16, size * 0.08, size * 0.68, size * 0.68]} floor={size * 0.24 - 4} />
    <text
      name="lbNums"
      at={[6, size * 0.66, size - 14, size * 0.32]}
      text="x1"
      size={font.label}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
  </panel>
);

/** How long something still lasts. `name`: the countdown; `text`: what ends or begins then. */
export function Timer({ name, text, width, ...place }: ObjectProps & { name: string; text: string; width?: number }) {
  const label = sizeOf(<text text={text} size={font.label} />).width;
  const needed = 62 + label + 16 + 150 + 20;
  const left = ((width ?? needed) - needed) / 2;
  return (
    <panel {...place} width={width ?? needed} height={52}>
      <panel x={left}>
        <box width={needed} height={52} radius={26} fill={sand} />
        <image src={emoji('alarm-clock')} at={[14, 5, 42, 42]} />
        <text at={[62, 0, label + 4, 50]} text={text} size={font.label} color={ink.soft} />
        <text name={name} at={[62 + label + 16, 0, 150, 50]} text="00:00:00" size={font.label} color={ink.dark} />
      </panel>
    </panel>
  );
}

/** Page controller of everything that is compared with what the player has. */
export const enough = pages('Color', 'yes', 'no');

/** What something costs beside what the player has: see `setCostNums`. */
export const Cost = ({ name, icon = emoji('coin'), ...place }: ObjectProps & { icon?: Source }) => (
  <panel name={name} {...place} width={360} height={72} pages={[enough]}>
    <box width={360} height={72} radius={36} fill={sand} />
    <image name="Icon" src={icon} at={[14, 4, 64, 64]} />
    <text
      name="Nums"
      at={[84, 0, 132, 70]}
      text="0"
      size={font.heading}
      align="right"
      color={enough.pick(ink.good, ink.bad)}
    />
    <text name="NeedNums" at={[218, 0, 130, 70]} text="/0" size={font.heading} color={ink.dark} />
  </panel>
);
