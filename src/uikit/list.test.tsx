/** @jsxImportSource @uikit */
import { game } from '@engine';
import { seededRandom } from '@engine/testing';
import { afterEach, expect, test } from 'vitest';
import { makeComponent } from './build';
import { component, definitionOf, type ListProps, selected } from './description';
import type { UIList } from './list';
import { definePackage, setClass } from './package';
import { UIPanel } from './panel';
import { packages } from './registry';
import { UIRoot } from './root';
import type { UIText } from './text';

/**
 * Cells built since the last `makeList`, which sets it back to zero once the list stands.
 */
let made = 0;
class CountedCell extends UIPanel {
  override onConstruct(): void {
    made++;
  }
}

/**
 * It has the page controller `selected`, through which the selection test reads what a cell shows.
 */
const Row = component(
  <panel width={300} height={100} pages={[selected]}>
    <text name="title" width={300} height={40} />
  </panel>,
);
const Heading = component(<panel width={300} height={60} />);
const contents = definePackage('Lists', { './lists.tsx': { Row, Heading } });
packages.set('Lists', contents);
setClass('ui://Lists/Row', CountedCell);
setClass('ui://Lists/Heading', CountedCell);

function makeList(props: Omit<ListProps, 'item'> = {}): UIList {
  const Holder = component(
    <panel width={300} height={500}>
      <list name="list" item={Row} width={300} height={500} {...props} />
    </panel>,
  );
  const root = new UIRoot(game.stage);
  root.add(makeComponent(definitionOf(Holder)!));
  made = 0;
  return (root.children[0] as UIPanel).child<UIList>('list')!;
}

/**
 * `from` and `to` are distances below the upper edge of the list. World y runs upwards from there,
 * so they are subtracted from 960. A drag from 450 to 150 lifts the finger by 300, 30 in each of
 * ten frames, and scrolls forward.
 */
function drag(from: number, to: number, frames = 10): void {
  game.press(0, { x: -400, y: 960 - from });
  for (let frame = 1; frame <= frames; frame++) {
    game.move(0, { x: -400, y: 960 - from + ((from - to) * frame) / frames });
    game.step();
  }
  game.release(0, { x: -400, y: 960 - to });
  game.step();
}

afterEach(() => game.reset());

test('whatever happens to a long list, its cells cover the view, each with its own item', () => {
  // The fixed seed repeats the same steps in each run of the test, so a failure can be followed
  // again.
  const random = seededRandom(7);
  const pick = (limit: number) => Math.floor(random() * limit);
  for (let run = 0; run < 40; run++) {
    const list = makeList({ gap: pick(20), margin: pick(30) });
    let lengths: number[] = [];
    let kinds: string[] = [];
    const resize = () => {
      // Always 300 entries, 40 to 199 high: `count` stays below 300, so any item finds its length
      // and kind.
      lengths = Array.from({ length: 300 }, () => 40 + pick(160));
      kinds = lengths.map(() => (pick(4) ? 'Row' : 'Heading'));
    };
    resize();
    list.cellFor = (index) => `ui://Lists/${kinds[index]}`;
    // Leaves the index and the height on the cell, so that the checks below can tell which item it
    // was last drawn for.
    list.renderer = (index, cell: UIPanel) => {
      cell.data = index;
      cell.height = lengths[index]!;
    };
    list.count = pick(300);

    // Each step disturbs the list in one way and returns the item that must be in view afterwards,
    // or undefined if it promises none.
    const steps: (() => number | undefined)[] = [
      () => {
        // May lie far beyond the end of a short list; the cells must cover the view even then.
        list.scrolled = random() * 40_000;
      },
      () => {
        list.scrolled += random() * 300 - 150;
      },
      () => {
        const index = pick(list.count || 1);
        list.scrollTo(index);
        return index;
      },
      () => {
        list.scrollToEnd();
        return list.count - 1;
      },
      () => {
        list.count = pick(300);
      },
      () => {
        resize();
        list.refresh();
      },
      () => {
        // Most items have no cell at a given moment. The list itself then stands in, and the check
        // of the index skips what is not one of its cells.
        const index = list.indexOf(list.cellAt(pick(300)) ?? list);
        // The height changes behind the renderer's back, and `lengths` with it, so the expectation
        // stays true while the list has to move the cells that follow.
        if (index >= 0) list.cellAt(index)!.height = lengths[index] = 40 + pick(160);
      },
    ];
    for (let step = 0; step < 100; step++) {
      const wanted = steps[pick(steps.length)]!();
      const cells = shownCells(list);
      const { gap } = list;
      const first = cells[0] ? list.indexOf(cells[0]) : 0;
      const items = cells.map((_, place) => first + place);
      const look = cells.map((cell) => [list.indexOf(cell), cell.data, cell.height, cell.name]);
      // Items must follow one another without a hole, and a reused cell must carry the data,
      // height and component of its present item.
      expect(look).toEqual(items.map((index) => [index, index, lengths[index], kinds[index]]));
      const isNext = (cell: UIPanel, before: UIPanel) => Math.abs(cell.y - before.y - before.height - gap) < 0.01;
      expect(cells.slice(1).every((cell, place) => isNext(cell, cells[place]!))).toBe(true);
      // An empty list has nothing to show, though the steps still return 0 or -1 for it.
      if (wanted !== undefined && list.count) expect(isInView(list, list.cellAt(wanted)!)).toBe(true);
      if (!list.count) expect(cells).toEqual([]);
      else {
        const last = cells.at(-1)!;
        if (first > 0) expect(cells[0]!.y).toBeLessThanOrEqual(list.scrolled);
        if (list.indexOf(last) < list.count - 1) {
          // The gap counts as covered, because the view may end in the space between two cells.
          expect(last.y + last.height + gap).toBeGreaterThanOrEqual(list.scrolled + 500);
        }
      }
    }
    // 13 of the shortest cells fill the view, of either component.
    expect(made).toBeLessThanOrEqual(2 * 15);
  }
});

function shownCells(list: UIList): UIPanel[] {
  const cells: UIPanel[] = [];
  for (let index = 0; index < list.count; index++) {
    const cell = list.cellAt(index);
    if (cell) cells.push(cell);
  }
  return cells;
}

function isInView(list: UIList, cell: UIPanel): boolean {
  const { y, height } = cell.area;
  return y >= list.area.y - 0.01 && y + height <= list.area.y + 500.01;
}

test('5,000 items need no more cells than fit the view and two more', () => {
  const list = makeList();
  list.renderer = (index, cell: UIPanel) => {
    cell.child<UIText>('title')!.text = `${index}`;
  };
  list.count = 5000;
  // Steps of 37 are shorter than a cell of 100, so cells come into view one at a time. The last
  // place is 19,980, where item 199, from 19,900 to 20,000, still shows.
  for (let way = 0; way < 20_000; way += 37) list.scrolled = way;
  expect(made).toBeLessThanOrEqual(7);
  expect(list.cellAt(199)!.child<UIText>('title')!.text).toBe('199');
});

test('a plain list has a cell for every item, and the range and place hold at its ends', () => {
  const list = makeList({ count: 12, columns: 2, gap: 10 });
  expect(list.cellAt(11)).not.toBeNull();
  // With two columns item 2 opens the second row, at 100 + 10.
  expect(list.cellAt(2)!.y).toBe(110);
  list.scrollTo(99);
  // Twelve items make six rows, 650 high with their gaps, so the furthest place is 150; an index
  // beyond the last item ends there too.
  expect(list.scrolled).toBe(6 * 110 - 10 - 500);
  list.count = 2;
  // One row of 100 fits into 500, so the list must fall back to its start.
  expect([list.scrolled, list.cellAt(2)]).toEqual([0, null]);
  list.count = 6;
  list.fitCells(2);
  // Two rows and a gap make 210; without a number all three rows count, 320.
  expect(list.height).toBe(210);
  list.fitCells();
  expect(list.height).toBe(320);
});

test('few cells stand in the middle when the list is told so', () => {
  const place = (props: object) => {
    const list = makeList({ count: 2, gap: 10, center: true, width: 1000, ...props });
    return [0, 1].map((index) => list.cellAt(index)!.x);
  };
  // Two cells and a gap take 610 of 1000, which leaves 195 on each side. Equal margins do not
  // shift that, and at a width of 400 the cells no longer fit and begin at 0.
  expect(place({ columns: 3 })).toEqual([195, 505]);
  expect(place({ horizontal: true, margin: 20 })).toEqual([195, 505]);
  expect(place({ horizontal: true, width: 400 })).toEqual([0, 310]);
});

test('a finger scrolls the list, which swings on, comes back from beyond its end and does not tap', () => {
  const list = makeList({ count: 20 });
  const taps: number[] = [];
  list.on('celltap', (item) => taps.push(item));
  drag(450, 150);
  const dropped = list.scrolled;
  expect(dropped).toBeGreaterThan(250);
  for (let frame = 0; frame < 120; frame++) game.step();
  expect(list.scrolled).toBeGreaterThan(dropped + 50);
  expect(taps).toEqual([]);

  list.scrolled = 0;
  drag(50, 400);
  // Pulled down at its start, the list gives way beyond it, and the frames that follow must bring
  // it back to exactly 0.
  expect(list.scrolled).toBeLessThan(-50);
  for (let frame = 0; frame < 120; frame++) game.step();
  expect(list.scrolled).toBe(0);

  list.scrollable = false;
  drag(450, 150);
  expect(list.scrolled).toBe(0);
  game.press(0, { x: -400, y: 960 - 110 });
  game.release(0, { x: -400, y: 960 - 110 });
  game.step();
  // Item 1 lies from 100 to 200. Being the sole entry, it also shows that none of the drags
  // counted as a tap.
  expect(taps).toEqual([1]);
});

test('a list gets to the place that it was sent to, whoever taps on it meanwhile; a finger that drags it decides anew', () => {
  const list = makeList({ count: 20 });
  const end = 20 * 100 - 500;
  list.scrollToEnd(true);
  game.step();
  game.press(0, { x: -400, y: 960 - 110 });
  game.release(0, { x: -400, y: 960 - 110 });
  for (let frame = 0; frame < 60; frame++) game.step();
  expect(list.scrolled).toBe(end);

  list.scrolled = 0;
  list.scrollToEnd(true);
  // The finger pushes the same way as the running scroll, but only by 100, so reaching the end
  // would mean that the old target survived.
  drag(450, 350);
  for (let frame = 0; frame < 120; frame++) game.step();
  expect(list.scrolled).toBeLessThan(end);
});

test('a tap selects before it is heard, and the selection stays with its item', () => {
  const list = makeList({ select: 'many' });
  const shown = (index: number) => list.cellAt(index)?.controller('selected')?.page;
  // The renderer does nothing, so the pages seen below are set by the list and not by the test.
  list.renderer = () => {};
  list.count = 50;
  const heard: (readonly [number, number | undefined])[] = [];
  list.on('celltap', (item) => heard.push([item, shown(item)]));
  // These places hit items 0, 2 and 0 again; the third tap takes the first back, which leaves item
  // 2 selected.
  for (const y of [50, 250, 50]) {
    game.press(0, { x: -400, y: 960 - y });
    game.release(0, { x: -400, y: 960 - y });
    game.step();
  }
  expect(heard).toEqual([
    [0, 1],
    [2, 1],
    [0, 0],
  ]);
  expect(list.selectedIndex).toBe(2);
  list.scrollTo(40);
  // Item 40 was never tapped, so a cell that it takes over from a selected item must not bring the
  // selection along.
  expect(shown(40)).toBe(0);
  list.scrollTo(2);
  expect(shown(2)).toBe(1);
});
