/** @jsxImportSource @uikit */
// The round buttons of the main screen.
import { edge, font, groove, ground, ink, paper, rest, rim, rule } from '@theme';
import {
  type ButtonProps,
  type Children,
  emoji,
  type Fill,
  type ObjectProps,
  type Paged,
  type PageSet,
  pages,
  type Source,
} from '@uikit';
import { tones } from '../../common_bundle/World/paint';

const lock = pages('UnlockState', 'open', 'locked');

type Look = ObjectProps & { name: string; text: string; icon: Source; halo?: Children; children?: Children };

/** Something waits behind the button. With a dozen of them around the yard, they must not shout as in a window. */
export const NewsDot = (place: { x: number; y: number }) => (
  <panel {...place} name="redDot" width={30} height={30} visible={false} touchable={false}>
    <box width={30} height={30} radius={15} fill={ground.urgent} border={ink.white} borderWidth={4} />
  </panel>
);

/** A function of the game: its picture on a round of paper, its name below. `halo`: lies under the name. `foot`: room for more under it. */
function FunctionButton({
  size,
  foot = 0,
  text,
  icon,
  halo,
  children,
  pages: own = [],
  ...place
}: Look & { size: number; foot?: number; pages?: readonly PageSet<never>[] }) {
  const face = size - 8;
  return (
    <button {...(place as ButtonProps)} width={size} height={size + 18 + foot} pages={[lock, ...own]}>
      <box at={[4, 0, face, face]} radius={face * 0.36} fill={ground.wood} border={rim.wood} shadow={rest} />
      <box
        at={[11, 7, face - 14, face - 14]}
        radius={face * 0.3}
        fill={lock.pick<Fill>(paper, [rule, groove.fill])}
        border={lock.pick(edge, groove.rim)}
        borderWidth={3}
      />
      <image
        name="icon"
        src={icon}
        at={[size * 0.21, size * 0.12, size * 0.58, size * 0.58]}
        greyed={lock.pick(false, true)}
      />
      {halo}
      <text
        name="title"
        at={[-10, size - 32, size + 20, 40]}
        text={text}
        size={font.label}
        align="center"
        color={ink.white}
        outline={ink.dark}
      />
      <image src={emoji('locked')} at={[size - 44, -6, 46, 46]} when={lock.is('locked')} />
      {children}
      <panel when={lock.is('open')}>
        <NewsDot x={size - 26} y={-2} />
      </panel>
    </button>
  );
}

export const DockButton = (p: Look) => <FunctionButton size={140} {...p} />;
export const SideButton = (p: Look & { foot?: number; pages?: readonly PageSet<never>[] }) => (
  <FunctionButton size={112} {...p} />
);

/** An offer or event that runs for some days, written below its name. */
export const EventButton = (p: Look) => (
  <SideButton {...p} foot={26}>
    <panel x={-18} y={118}>
      <box width={148} height={36} radius={18} fill={tones.coral[1]} border={ink.white} borderWidth={3} />
      <text name="lbTime" at={[8, 0, 132, 36]} size={font.small} align="center" color={ink.white} />
    </panel>
  </SideButton>
);

export const SmallRound = (p: Omit<ButtonProps, 'children'> & { icon: Paged<Source>; children?: Children }) => (
  <button {...p} width={88} height={88}>
    <box width={88} height={88} radius={44} fill={ground.wood} border={rim.wood} shadow={rest} />
    <image src={p.icon} at={[18, 18, 52, 52]} />
    {p.children}
  </button>
);
