/** @jsxImportSource @uikit */
// Pop-ups and full screens. They set every distance; a window only says what is on it.
import {
  type ByPage,
  type Children,
  type Description,
  type ObjectProps,
  type Paged,
  type PanelProps,
  type Source,
  sizeOf,
} from '@uikit';
import { CloseButton, Tab, type TabLook } from './buttons';
import { type Dress, dresses, lamps, type Season } from './dress';
import { Beam, Frame, Mask, Safe, Sheet, TitleSign } from './frames';
import { font, ink, rule } from './ink';

/** From the outer edge of a frame to what stands on its paper. */
const border = 44;

/**
 * A pop-up. Its contents stand in a column, and the frame fits them. `width`: at least. `titleName`: for code that writes the title. `spare`: how
 * much of the lower end some pages do not need. `grow`: with a list or text in it that changes its height while the game runs.
 */
export function Popup(p: {
  title: Paged<string>;
  titleName?: string;
  dress?: Season;
  /** Looks over the upper edge: the portrait of somebody who has to do with it. */
  host?: Source;
  /** Name of its close button, for code that does more than close. */
  close?: string;
  width?: number;
  gap?: number;
  spare?: ByPage<number>;
  grow?: boolean;
  pages?: PanelProps['pages'];
  children: Children;
}) {
  const width = Math.min(1024, Math.max(p.width ?? 900, sizeOf(<column>{p.children}</column>).width + border * 2));
  const { frame, sign, corner } = dresses[p.dress ?? 'everyday'] as Dress;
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
          at={[
            (1080 - width) / 2,
            p.spare?.map((spare) => (1920 - height + spare) / 2) ?? (1920 - height) / 2,
            width,
            p.spare?.map((spare) => height - spare) ?? height,
          ]}
          pinY="center"
          grow={p.grow}
        >
          {p.host && <image src={p.host} at={[24, -184, 200, 200]} touchable={false} />}
          <Frame width={width} height={height} look={frame} />
          {contents}
          {corner && <image src={corner} at={[-34, -144, 320, 260]} touchable={false} />}
          <TitleSign x={(width - 460) / 2} y={-52} text={p.title} name={p.titleName} look={sign} />
          <CloseButton name={p.close} x={width - 74} y={-24} />
        </panel>
      </panel>
    </panel>
  );
}

/**
 * A pop-up of paper: mails, stories, notices, résumés. Its contents stand in a column 788 wide below the heading, and the sheet
 * fits them. `heading`: name of the text; code writes it.
 */
export function Letter(p: {
  heading: string;
  text?: string;
  gap?: number;
  grow?: boolean;
  pages?: PanelProps['pages'];
  children: Children;
}) {
  const contents = (
    <column x={56} y={176} width={788} gap={p.gap ?? 28}>
      {p.children}
    </column>
  );
  const height = sizeOf(contents).height + 176 + 64;
  return (
    <panel width={1080} height={1920} pages={p.pages}>
      <Mask />
      <panel width={1080} height={1920} pinX="center" pinY="center">
        <panel at={[90, (1920 - height) / 2, 900, height]} pinY="center" grow={p.grow}>
          <Sheet width={900} height={height} />
          <text
            name={p.heading}
            at={[150, 52, 620, 84]}
            text={p.text}
            size={font.title}
            align="center"
            color={ink.dark}
          />
          <box at={[150, 142, 600, 4]} radius={2} fill={rule} />
          {contents}
          <CloseButton x={826} y={-24} />
        </panel>
      </panel>
    </panel>
  );
}

// Pages

/** Of everything that stands on the paper of a full screen. */
const pageWidth = 936;
const gap = 20;

interface Slots {
  /** They share the whole width. A list that code fills with tabs may stand here, too. */
  tabs?: readonly TabLook[] | Description;
  /** Stays above the list. */
  head?: Children;
  /** Takes all the room there is: a list, or one thing for each tab, `when` that shows. It needs neither place nor size. */
  list?: Children;
  /** Stays below the list. */
  foot?: Children;
}

/** What is on the paper of a screen. For itself: a tab with a head of its own, or a page that is a component. */
export function Page({
  tabs,
  head,
  list,
  foot,
  width = pageWidth,
  height = 1338,
  look,
  ...own
}: Slots & PanelProps & { width?: number; height?: number; look?: Dress['sign'] }) {
  const upper = (
    <column width={width} gap={gap}>
      {Array.isArray(tabs) ? <Tabs tabs={tabs} width={width} look={look} /> : (tabs as Description | undefined)}
      {head}
    </column>
  );
  const lower = (
    <column width={width} gap={gap}>
      {foot}
    </column>
  );
  const below = ({ height }: { height: number }) => height && height + gap;
  const [above, under] = [below(sizeOf(upper)), below(sizeOf(lower))];
  const room = { y: above, width, height: height - above - under };
  return (
    <panel {...own} width={width} height={height}>
      {upper}
      {(<panel>{list}</panel>).children.map((part) => fill(part, room))}
      {under > 0 && (
        <panel at={[0, height - under + gap, width, under - gap]} pinY="end">
          {lower}
        </panel>
      )}
    </panel>
  );
}

function Tabs({ tabs, width, look }: { tabs: readonly TabLook[]; width: number; look?: Dress['sign'] }) {
  const each = (width - (tabs.length - 1) * 16) / tabs.length;
  return (
    <row width={width} gap={16}>
      {tabs.map((tab) => (
        <Tab {...tab} width={each} look={look} />
      ))}
    </row>
  );
}

/** Puts a part into the room, and its parts follow as they do on taller screens. */
function fill(part: Description, room: { y: number; width: number; height: number }): Description {
  const higher = room.height - sizeOf(part).height;
  const children = part.element === 'panel' ? part.children.map((child) => follow(child, higher)) : part.children;
  return { ...part, props: { ...part.props, ...room, pinY: 'stretch' }, children };
}

function follow(child: Description, higher: number): Description {
  const { pinY, y = 0 } = child.props as { pinY?: ObjectProps['pinY']; y?: number };
  if (pinY === 'stretch') {
    const { width, height } = sizeOf(child);
    return fill(child, { y, width, height: height + higher });
  }
  if (pinY !== 'end' && pinY !== 'center') return child;
  return { ...child, props: { ...child.props, y: y + (pinY === 'end' ? higher : higher / 2) } };
}

/**
 * A full screen: counters on the truck's beam, a page in a frame that grows with the screen, buttons on the meadow. `dress`: the
 * season it is made up for. `children` lie on the frame, 1024 × 1440 and without buttons 160 higher.
 */
export function Screen({
  title,
  counters,
  buttons,
  pages,
  children,
  ...slots
}: Slots & {
  /** May follow the tabs. */
  title: Paged<string>;
  titleName?: string;
  dress?: Season;
  counters?: Children;
  buttons?: Children;
  pages?: PanelProps['pages'];
  children?: Children;
}) {
  const { titleName, dress = 'everyday', ...page } = slots;
  const { sky, land, frame, motif, sign, corner, pendant, ...roof } = dresses[dress] as Dress;
  const height = buttons ? 1440 : 1600;
  return (
    <panel width={1080} height={1920} pages={pages}>
      <box width={1080} height={1920} pinX="stretch" pinY="stretch" fill={sky} />
      <image src={land} at={[-260, 1020, 1600, 900]} pinX="center" pinY="end" />
      <Safe>
        <panel at={[28, 262, 1024, height]} pinX="center" pinY="stretch">
          <Frame width={1024} height={height} look={frame} />
          <image src={motif} at={[24, height - 324, 976, 300]} pinY="end" touchable={false} />
          {(page.tabs || page.head || page.list || page.foot) && (
            <Page x={44} y={66} height={height - 102} look={sign} pinY="stretch" {...page} />
          )}
          {children}
        </panel>
        <Roof {...roof}>{counters}</Roof>
        <panel width={1080} pinX="center">
          {pendant && <image src={pendant} at={[778, 106, 170, 230]} touchable={false} />}
          {corner && <image src={corner} at={[-6, 118, 320, 260]} touchable={false} />}
          <TitleSign x={310} y={186} text={title} name={titleName} look={sign} />
          <CloseButton x={958} y={222} />
        </panel>
        <panel at={[0, 1724, 1080, 160]} pinX="center" pinY="end">
          <row width={1080} height={160} justify="center" gap={36}>
            {buttons}
          </row>
        </panel>
      </Safe>
    </panel>
  );
}

/** The truck's beam and awning, as wide as the screen. */
export const Roof = ({ awning, beam, children }: Pick<Dress, 'awning' | 'beam'> & { children: Children }) => (
  <>
    <image src={awning} at={[-540, 104, 2160, 150]} pinX="center" />
    <Beam height={112} look={beam} />
    <panel width={1080} pinX="center">
      {children ? (
        <row x={36} y={24} width={1008} justify="between">
          {children}
        </row>
      ) : (
        <image src={lamps} at={[-540, 14, 2160, 100]} />
      )}
    </panel>
  </>
);
