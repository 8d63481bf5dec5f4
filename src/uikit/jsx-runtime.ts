/*
 * Evaluates TSX tags to plain description records, innermost first. A component is a function and
 * makes its own record; for other tags the children are flattened to one list. Rows and columns
 * place their parts at once, and the element around them takes those parts over.
 */
import type {
  BarProps,
  BoxProps,
  ButtonProps,
  Children,
  Description,
  ImageProps,
  InputProps,
  LineProps,
  ListProps,
  ObjectProps,
  PanelProps,
  SkeletonProps,
  TextProps,
} from './description';
import { line, withoutLines } from './line-layout';

export declare namespace JSX {
  type Element = Description;
  interface ElementChildrenAttribute {
    children: unknown;
  }
  interface IntrinsicElements {
    panel: PanelProps;
    button: ButtonProps;
    text: TextProps;
    image: ImageProps;
    box: BoxProps;
    skeleton: SkeletonProps;
    bar: BarProps;
    /** A bar whose child 'grip' the player drags. */
    slider: BarProps;
    input: InputProps;
    list: ListProps;
    row: LineProps;
    column: LineProps;
  }
}

export function jsx(element: string | ((props: never) => Description), props: object): Description {
  if (typeof element === 'function') return element(props as never);
  const { children, at, ...others } = props as { children?: Children; at?: ObjectProps['at'] };
  // Single props are spread last and win over `at`: with `at` of 10, 20, 100, 50 and a width of
  // 80, the width is 80.
  const own = at ? { x: at[0], y: at[1], width: at[2], height: at[3], ...others } : others;
  const parts = partsOf(children);
  if (element === 'row' || element === 'column') return line(element, own, parts);
  return { element, props: own, children: parts.flatMap(withoutLines) };
}
export const jsxs = jsx;

export function Fragment(props: { children?: Children }): Description {
  return { element: 'fragment', props: {}, children: partsOf(props.children) };
}

/** What stands between two tags, one by one. A row or column in it is still one part, so that a line can place it. */
function partsOf(children: Children): readonly Description[] {
  if (!children || typeof children !== 'object') return [];
  if (isList(children)) return children.flatMap(partsOf);
  // One level is enough, since a fragment's children went through `partsOf` when it was made.
  return children.element === 'fragment' ? children.children : [children];
}

const isList = (children: Children): children is readonly Children[] => Array.isArray(children);
