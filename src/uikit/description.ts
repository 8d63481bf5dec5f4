/*
 * How screens are described. A TSX file evaluates to plain records, once; the kit builds any number of objects from them.
 * Its first line is the comment @jsxImportSource @uikit. What can be wrong in a description (a page test on a controller
 * that nothing around it has, two children of one name, a component without size) throws when the description is evaluated
 * or its package loads, so one test that loads every package finds it.
 */
import type { Picture, SkeletonData } from '@engine';

/** What every TSX expression evaluates to. Opaque to authors. */
export interface Description {
  readonly element: string;
  readonly props: Readonly<Record<string, unknown>>;
  readonly children: readonly Description[];
}
/** What may stand between tags, so that `{test && <text …/>}` and `list.map(…)` work. */
export type Children = Description | readonly Children[] | null | undefined | false | '';

// Components

export type UIComponent = (props: InstanceProps) => Description;

/** What a component is made from. Its package writes the names when it is defined. */
export class ComponentDefinition {
  /** Name of the export. */
  name = '';
  packageName = '';
  packageId = '';

  constructor(
    readonly root: Description,
    readonly id: string,
  ) {}

  get address(): Address {
    return `ui://${this.packageName}/${this.name}`;
  }
}

const definitions = new WeakMap<object, ComponentDefinition>();

/**
 * A component of a package: `export const RosterCell = component(<button …>…</button>)`. Its name is that of the export. It
 * is an element itself: `<RosterCell name="item0"/>` puts an instance there, made as the class that `setClass` names for it.
 * `id`: the item id, for the few components in `fixedAddresses`.
 */
export function component(root: Description, id = ''): UIComponent {
  const definition = new ComponentDefinition(root, id);
  const instance: UIComponent = (props) => ({ element: 'instance', props: { ...props, definition }, children: [] });
  definitions.set(instance, definition);
  return instance;
}

/** What `component` was given; undefined for anything that is no component. */
export function definitionOf(value: unknown): ComponentDefinition | undefined {
  return typeof value === 'function' ? definitions.get(value) : undefined;
}

// Addresses and pictures

/**
 * Where a component or picture is: `ui://Package/item`, or `ui://` + package id (8 letters) + item id; pictures and skeletons
 * also `bundle://path` (an asset of that bundle) and `https://…`. '' is nothing.
 */
export type Address = string;
/** Descriptions may also hold the picture itself. */
export type Source = Address | Picture;

/** The engine's; passed on because screens are full of it. */
export { emoji } from '@engine/picture';

/** `export const pictures: Pictures = { icon_jinbi: emoji('coin') }` */
export type Pictures = Readonly<Record<string, Picture>>;
/** The same for many: functions make their picture on first use. */
export type LazyPictures = Readonly<Record<string, Picture | (() => Picture)>>;

/** Ids that price texts and game code use in place of names. A test checks that each finds its item. */
export const fixedAddresses = {
  /** Package Common, id 9jbpzbom: the rewarded-ad button, and the platform's coin inside price texts. */
  adButton: 'ui://9jbpzbomrwhyto',
  platformCoin: 'ui://9jbpzbomf76bvd',
  /** Package UIRestaurant, id iizxe9q1. */
  mapSwitcher: 'ui://iizxe9q1r47ovj',
  /** Package UIDecoration, id w167rszp. */
  previewCell: 'ui://w167rszpyq12zt',
  /** Package UIEmployee, id gibx9lnq: heading row, row of three cells, cell. */
  rosterHeading: 'ui://gibx9lnqog16h215q',
  rosterRow: 'ui://gibx9lnqwi6ph214v',
  rosterCell: 'ui://gibx9lnqwi6ph214o',
} as const;

// Pages

export interface PageSet<P extends string | number> {
  readonly controller: string;
  /** Holds on these pages. */
  is(...pages: P[]): PageTest;
  /** Holds on this page and all later ones: stars, hearts, levels. */
  from(page: P): PageTest;
  /** A value for each page, in order; pages beyond the last value take that one. */
  pick<T>(...values: readonly T[]): ByPage<T>;
}
export interface PageTest {
  readonly on: PageSet<never>;
  /** The page that a tab with this test shows. */
  readonly first: number;
  holds(page: number): boolean;
}
export class ByPage<T> {
  constructor(
    readonly on: PageSet<never>,
    readonly values: readonly T[],
  ) {}

  /** Pages outside the description take the nearest one's value. */
  at(page: number): T {
    return this.values[Math.max(0, Math.min(this.values.length - 1, page))] as T;
  }

  /** Copy with each value changed. */
  map<U>(change: (value: T) => U): ByPage<U> {
    return new ByPage(this.on, this.values.map(change));
  }
}
/** A value, or one that follows a controller. Code may overwrite it; the next change of page writes it again. */
export type Paged<T> = T | ByPage<T>;

/**
 * A page controller and its pages, named in order, `pages('LockCtrl', 'owned', 'missing')`, or numbered, `pages('Lv', 6)`. The
 * component that lists it in `pages` has it; everything described inside that component, however deep, may follow it.
 */
export function pages<const P extends string>(controller: string, ...names: P[]): PageSet<P>;
export function pages(controller: string, count: number): PageSet<number>;
export function pages(controller: string, ...names: (string | number)[]): PageSet<string | number> {
  const numbered = typeof names[0] === 'number';
  const indexOf = (page: string | number) => {
    const index = numbered ? Number(page) : names.indexOf(page);
    if (index < 0) throw new Error(`The controller "${controller}" has no page "${page}"`);
    return index;
  };
  const set: PageSet<string | number> = {
    controller,
    is(...wanted) {
      const indices = wanted.map(indexOf);
      return { on: set, first: indices[0] ?? 0, holds: (page) => indices.includes(page) };
    },
    from(wanted) {
      const first = indexOf(wanted);
      return { on: set, first, holds: (page) => page >= first };
    },
    pick: (...values) => new ByPage(set, values),
  };
  return set;
}

/** Every button has this one: it follows `selected`. */
export const selected: PageSet<'no' | 'yes'> = pages('selected', 'no', 'yes');

// Transitions

/**
 * What a transition does to one child. The values of a list are spread evenly over `time` and eased in and out. `x`, `y` and
 * `angle` are added to the child's own, `scale` and `alpha` multiply them.
 */
export interface Move {
  time: number;
  delay?: number;
  x?: readonly number[];
  y?: readonly number[];
  angle?: readonly number[];
  scale?: readonly number[];
  alpha?: readonly number[];
}

// Elements

/** When the parent's size changes, along one axis: keep the distance to its start, its middle or its end, or stretch. */
export type Pin = 'start' | 'center' | 'end' | 'stretch';
/** Colours are #rrggbb or #rrggbbaa; a pair runs from top to bottom. */
export type Fill = string | readonly [string, string];
export type Align = 'left' | 'center' | 'right';

type Side = Paged<number> | undefined;

export interface ObjectProps {
  name?: string;
  /** Place and size in one, in place of the next four. */
  at?: readonly [x: Side, y: Side, width: Side, height: Side];
  x?: Paged<number>;
  y?: Paged<number>;
  /** Without them a panel or button is as large as its children need, and a text always as large as its letters. */
  width?: Paged<number>;
  height?: Paged<number>;
  angle?: number;
  alpha?: number;
  visible?: boolean;
  /** Shown only while every test holds. */
  when?: PageTest | readonly PageTest[];
  touchable?: Paged<boolean>;
  greyed?: Paged<boolean>;
  /** Default 'start'. */
  pinX?: Pin;
  pinY?: Pin;
  /**
   * Its part in transitions of the component it stands in (for an instance: the one around it), by their names:
   * `moves={{ t0: { time: 0.8, y: [0, -12, 0] } }}`.
   */
  moves?: Readonly<Record<string, Move>>;
}

/** `title` and `icon` go to its children of these names. */
export interface InstanceProps extends ObjectProps {
  title?: Paged<string>;
  icon?: Paged<Source>;
  /** For its class: the item that a counter counts, the name of a red dot. */
  data?: unknown;
}

/** Without a name it only groups: code finds its children as if it were not there. */
export interface PanelProps extends ObjectProps {
  pages?: readonly PageSet<never>[];
  /** Nothing in it is drawn or touched outside its rectangle. */
  clip?: boolean;
  /** As high as the screen, but for what notches and rounded corners hide: backgrounds stay outside. */
  safe?: boolean;
  /**
   * While the game runs, its size changes by as much as that of a text, list or growing panel in it: speech bubbles, cells as
   * long as their text. The side named by its pins stays in place; children pinned to 'stretch' follow and do not push.
   */
  grow?: boolean;
  children?: Children;
}

export interface ButtonProps extends PanelProps {
  /** A tap turns `selected` over, before anybody hears of the tap. */
  toggle?: boolean;
  /** Tabs: a tap first shows this page, announced; the button is selected while the page shows. */
  selects?: PageTest;
}

export interface TextProps extends ObjectProps {
  /**
   * Chinese; other languages come from the strings file. `{name=default}` is a place for `fill`. With a width it breaks lines,
   * with a height too its letters shrink until all fits.
   */
  text?: Paged<string>;
  /** Largest size of the letters. Default 32. */
  size?: number;
  color?: Paged<string>;
  /** Colour of the line around the letters. */
  outline?: Paged<string>;
  /** Default 'left'. With a height, the text stands in the middle of it. */
  align?: Align;
  /** Names and numbers of players stay as they are. Elsewhere the eye gets 1,234,567, while code reads and writes 1234567. */
  plain?: boolean;
  /** Code writes it letter by letter. In other texts of a few lines, the last one is never left with a single word. */
  written?: boolean;
  /** The letters keep their size, and what is longer than the rectangle scrolls under the finger: notices, rules, mail. */
  scroll?: boolean;
}

export interface ImageProps extends ObjectProps {
  src?: Paged<Source>;
  /** Covers the rectangle and is cut off at its edges, instead of fitting inside. */
  cover?: boolean;
  /** How far below the rectangle its cell ends: people who end at the belt reach down to there. Other pictures stay inside. */
  floor?: number;
}

export interface BoxProps extends ObjectProps {
  fill?: Paged<Fill>;
  /** Radius of all corners, or of the upper and the lower ones. */
  radius?: number | readonly [number, number];
  border?: Paged<string>;
  /** It lies inside the rectangle. Default 4. */
  borderWidth?: number;
  shadow?: Shadow;
}
export interface Shadow {
  color: string;
  y: number;
  blur: number;
}

/** The figure's own place, between its feet, is the middle of the lower edge. */
export interface SkeletonProps extends ObjectProps {
  src?: Address | SkeletonData;
  /** Scale of the figure, which is not fitted to the rectangle. Default 1. */
  scale?: number;
  /** Loops from the start. */
  play?: string;
}

/**
 * Its child 'bar', as long as at the full value, is the filling, and grows with the whole; in its child 'title' the places
 * value and max are filled.
 */
export interface BarProps extends PanelProps {
  value?: number;
  max?: number;
  /** The filling grows from the bottom. */
  upward?: boolean;
}

export interface InputProps extends ObjectProps {
  /** Shown while it is empty. */
  placeholder?: string;
  maxLength?: number;
  size?: number;
  color?: string;
  align?: Align;
}

export interface ListProps extends ObjectProps {
  item: UIComponent;
  horizontal?: boolean;
  /** Cells side by side across the way it scrolls. Default 1. */
  columns?: number;
  gap?: number;
  /** Free space before the first cell and after the last. */
  margin?: number;
  /** Cells too few for its width stand in the middle of it. */
  center?: boolean;
  /** A tap on a cell selects it before `celltap`: with 'one' it alone; with 'many' another tap takes it back. */
  select?: 'one' | 'many';
  /** Items it has from the start. */
  count?: number;
}

/**
 * Puts its children side by side or one below the other while the description is evaluated, and is gone then: they are
 * children of the panel around it.
 */
export interface LineProps {
  x?: number;
  y?: number;
  /** Default: what the children need. */
  width?: number;
  height?: number;
  gap?: number;
  /** Along the line; 'between' spreads the children over its whole length. Default 'start'. */
  justify?: 'start' | 'center' | 'end' | 'between';
  /** Across the line. Default 'center'. */
  align?: 'start' | 'center' | 'end';
  children?: Children;
}
