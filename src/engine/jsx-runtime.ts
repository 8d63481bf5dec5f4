import type { Camera } from './camera';
import { Component, type ComponentClass } from './component';
import type { Node } from './node';
import type { Ref } from './ref';

/** A TSX element: a plain record. */
export interface Description {
  readonly type: 'node' | ComponentClass;
  readonly settings: Readonly<Record<string, unknown>>;
  readonly children: readonly Description[];
}
export type Descriptions = Description | readonly Descriptions[] | boolean | null | undefined;

type Setting<T> = T | Ref<T> | (T extends readonly (infer U)[] ? readonly (U | Ref<U>)[] : never);

/** What TSX can set on a component: its own public members that are not functions. */
export type Settings<C extends Component> = {
  [K in keyof C as K extends keyof Component
    ? never
    : C[K] extends (...args: never[]) => unknown
      ? never
      : K]?: Setting<C[K]>;
};

export interface NodeSettings
  extends Partial<
    Pick<
      Node,
      | 'name'
      | 'rank'
      | 'active'
      | 'x'
      | 'y'
      | 'angle'
      | 'scale'
      | 'scaleX'
      | 'scaleY'
      | 'pivotX'
      | 'pivotY'
      | 'width'
      | 'height'
      | 'anchorX'
      | 'anchorY'
      | 'opacity'
      | 'clip'
      | 'touchable'
      | 'touchArea'
    >
  > {
  camera?: Ref<Camera>;
  /** Components and child nodes, each in its own order. */
  children?: Descriptions;
}

/**
 * Places its child nodes one after another, centred in its box, while the description is made; their widths and heights
 * must be given. Its own are what they need, unless given.
 */
export interface LineSettings extends NodeSettings {
  gap?: number;
}

export declare namespace JSX {
  type Element = Description;
  /** Tags: the ones below, component classes, and functions that return a description. */
  type ElementType = keyof IntrinsicElements | ComponentClass | ((settings: never) => Element);
  interface ElementClass extends Component {}
  interface ElementChildrenAttribute {
    children: unknown;
  }
  type LibraryManagedAttributes<Tag, Given> = Tag extends ComponentClass<infer C> ? Settings<C> : Given;
  interface IntrinsicElements {
    node: NodeSettings;
    /** Left to right. */
    row: LineSettings;
    /** Top to bottom. */
    column: LineSettings;
  }
}

/** The compiler hands over a setting named `key` apart from the others. */
export function jsx(tag: JSX.ElementType, others: object, key?: unknown): Description {
  const settings = key === undefined ? others : { ...others, key };
  if (tag === 'node') return describe(settings);
  if (tag === 'row') return line(settings, 'width', 'height');
  if (tag === 'column') return line(settings, 'height', 'width');
  if (isComponentClass(tag)) return { type: tag, settings: settings as Record<string, unknown>, children: [] };
  if (typeof tag === 'function') return tag(settings as never);
  throw new Error(`<${String(tag)}> is neither a tag of the engine nor a component`);
}

export const jsxs = jsx;

function isComponentClass(tag: unknown): tag is ComponentClass {
  return typeof tag === 'function' && tag.prototype instanceof Component;
}

function describe({ children, ...settings }: NodeSettings): Description {
  return { type: 'node', settings, children: flatten(children) };
}

function flatten(children: Descriptions): Description[] {
  if (!children || children === true) return [];
  if (isList(children)) return children.flatMap(flatten);
  return [children];
}

const isList = (children: Descriptions): children is readonly Descriptions[] => Array.isArray(children);

/** `along` is the side in whose direction the children follow each other. */
function line({ gap = 0, ...given }: LineSettings, along: 'width' | 'height', across: 'width' | 'height'): Description {
  const { settings, children } = describe(given);
  const nodes = children.filter((child) => child.type === 'node');
  const sides = nodes.map((child) => ({ along: sideOf(child, along), across: sideOf(child, across) }));
  const needed = sides.reduce((sum, side) => sum + side.along + gap, -gap);
  const box = {
    [along]: nodes.length ? needed : 0,
    [across]: Math.max(0, ...sides.map((side) => side.across)),
    ...settings,
  } as { width: number; height: number; anchorX?: number; anchorY?: number };

  const middle = { x: (0.5 - (box.anchorX ?? 0.5)) * box.width, y: (0.5 - (box.anchorY ?? 0.5)) * box.height };
  let done = 0;
  const placed = new Map<Description, Description>();
  nodes.forEach((child, index) => {
    const side = sides[index]!;
    const offset = done + side.along / 2 - needed / 2;
    done += side.along + gap;
    const centre = along === 'width' ? { x: middle.x + offset, y: middle.y } : { x: middle.x, y: middle.y - offset };
    placed.set(child, { ...child, settings: { ...child.settings, ...originFor(child, centre) } });
  });
  return {
    type: 'node',
    settings: box as object as Description['settings'],
    children: children.map((child) => placed.get(child) ?? child),
  };
}

function sideOf(child: Description, side: 'width' | 'height'): number {
  const value = child.settings[side];
  if (typeof value === 'number') return value;
  throw new Error(`"${child.settings.name ?? 'A node'}" stands in a row or column and needs a ${side}`);
}

/** Where the child's anchor point lies when the middle of its box is at `centre`. */
function originFor({ settings }: Description, centre: { x: number; y: number }): { x: number; y: number } {
  const { width, height, anchorX = 0.5, anchorY = 0.5 } = settings as Record<string, number>;
  return { x: centre.x + (anchorX - 0.5) * width!, y: centre.y + (anchorY - 0.5) * height! };
}
