/*
 * Works out the room a description takes before anything is built from it. A side that is given
 * wins; a missing one comes from a measure chosen by element, which may ask `sizeOf` again for
 * children, components and cells. Natural sizes are kept by description object, so later changes
 * of strings or font do not reach them. A place or side that follows pages counts with its largest
 * value.
 */
import type { Picture, Size } from '@engine';
import { Label } from '@engine/text';
import { layOut } from '@engine/text-layout';
import { readMarks } from '@engine/text-marks';
import { ByPage, type ComponentDefinition, type Description, type Paged } from './description';
import { translated } from './strings';
import { fillTemplate } from './template';

export const defaultTextSize = 32;

/** The size a description takes, for building blocks that fit their contents. */
export function sizeOf(description: Description): Size {
  const { width, height } = description.props as { width?: Paged<number>; height?: Paged<number> };
  // With both sides given, nothing inside is measured.
  if (width !== undefined && height !== undefined) return { width: largest(width), height: largest(height) };
  const own = naturalSize(description);
  return {
    width: width === undefined ? own.width : largest(width),
    height: height === undefined ? own.height : largest(height),
  };
}

/** Where a value follows pages, room for each of them is needed. */
const largest = (value: Paged<number>) => (value instanceof ByPage ? Math.max(...value.values) : value);

const naturalSizes = new WeakMap<Description, Size>();

function naturalSize(description: Description): Size {
  let size = naturalSizes.get(description);
  if (!size) {
    // Elements without a measure of their own are as large as their children need.
    size = (measures[description.element] ?? extent)(description);
    naturalSizes.set(description, size);
  }
  return size;
}

const measures: Record<string, (description: Description) => Size> = {
  instance: ({ props }) => sizeOf((props.definition as ComponentDefinition).root),
  text: textSize,
  image: imageSize,
  list: listSize,
};

/** Size that the children need, from the upper left corner. */
function extent({ children }: Description): Size {
  // Starting from 0, an empty description takes no room, and children left of or above the corner
  // add none there.
  const size = { width: 0, height: 0 };
  for (const child of children) {
    const { x = 0, y = 0 } = child.props as { x?: Paged<number>; y?: Paged<number> };
    const { width, height } = sizeOf(child);
    // Largest place and largest width are added even if they belong to different pages: x of 0 or
    // 50 and width of 10 or 30 give 80.
    size.width = Math.max(size.width, largest(x) + width);
    size.height = Math.max(size.height, largest(y) + height);
  }
  return size;
}

function textSize({ props }: Description): Size {
  const {
    text = '',
    size = defaultTextSize,
    width = 0,
  } = props as { text?: Paged<string>; size?: number; width?: Paged<number> };
  const font = Label.font?.family ?? '';
  // Translated before it is filled, because the unfilled template is the key.
  const sizes = (text instanceof ByPage ? text.values : [text]).map((source) =>
    layOut(
      readMarks(fillTemplate(translated(source)), () => undefined),
      size,
      font,
      {
        width: largest(width),
        height: 0,
        shrink: false,
      },
    ),
  );
  // Width and height may come from different pages.
  return { width: Math.max(...sizes.map((s) => s.width)), height: Math.max(...sizes.map((s) => s.height)) };
}

/** One side given: the other follows the picture's shape. */
function imageSize({ props }: Description): Size {
  // The picture of the first page sets the shape.
  const source = props.src instanceof ByPage ? props.src.values[0] : props.src;
  // An address tells nothing about the size of its picture.
  if (!source || typeof source !== 'object') return { width: 0, height: 0 };
  const picture = source as Picture;
  const { width, height } = props as { width?: Paged<number>; height?: Paged<number> };
  // The 0 is never used: `sizeOf` puts the given side in its place.
  if (width !== undefined) return { width: 0, height: (largest(width) * picture.height) / picture.width };
  if (height !== undefined) return { width: (largest(height) * picture.width) / picture.height, height: 0 };
  return { width: picture.width, height: picture.height };
}

/** Size of a list with the cells that it has from the start. */
function listSize({ props }: Description): Size {
  const {
    item,
    horizontal,
    columns = 1,
    gap = 0,
    margin = 0,
    count = 0,
  } = props as {
    item: (props: object) => Description;
    horizontal?: boolean;
    columns?: number;
    gap?: number;
    margin?: number;
    count?: number;
  };
  const cell = sizeOf(item({}));
  // No gap after the last cell: 3 cells of 100 with gap 10 take 320. No cells give 0, not a
  // negative gap.
  const span = (cells: number, side: number) => Math.max(0, cells * (side + gap) - gap);
  const rows = Math.ceil(count / columns);
  // The margin counts at both ends of the scrolling direction, and not for an empty list.
  const length = rows ? span(rows, horizontal ? cell.width : cell.height) + margin * 2 : 0;
  // All columns count, even when there are fewer cells.
  const breadth = span(columns, horizontal ? cell.height : cell.width);
  return horizontal ? { width: length, height: breadth } : { width: breadth, height: length };
}
