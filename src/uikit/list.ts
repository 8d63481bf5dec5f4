import { host } from '@engine/host';
import { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import type { NodeTouch } from '@engine/touch';
import { type Address, ComponentDefinition } from './description';
import { UIObject } from './object';
import type { UIPanel } from './panel';
import { findItem } from './registry';
import { RowLengths } from './row-lengths';
import { Scroller } from './scroller';
import { sizeOf } from './size-of';

export interface ListSettings {
  definition: ComponentDefinition;
  make(definition: ComponentDefinition): UIPanel;
  horizontal?: boolean;
  columns?: number;
  gap?: number;
  margin?: number;
  center?: boolean;
  select?: 'one' | 'many';
}

interface Cell {
  readonly object: UIPanel;
  readonly definition: ComponentDefinition;
  index: number;
}

/** Shadows and red dots may stick out of the list by so much across the way it scrolls. */
const overhang = 40;
/** Rendering may change lengths, which brings further cells into view; a renderer that always does must not hang the game. */
const mostRounds = 50;

/**
 * Shows its `items` in cells along a way that scrolls. With a `renderer` only the cells in view exist (a virtual list), and a
 * cell that leaves the view is given to another item: each rendering must set everything that differs. Without one, every item
 * has its own cell, which code fills through `cellAt`.
 */
export class UIList<Item = number> extends UIObject {
  /** Fills a cell. It may hide it (its space stays) and change its length (the following cells move). */
  // biome-ignore lint/suspicious/noExplicitAny: the game knows the class of its cells
  renderer: ((item: Item, cell: any, index: number) => void) | null = null;
  /** Which component stands for an item; null: always `cellAddress`. An item whose component changes gets another cell. */
  cellFor: ((item: Item, index: number) => Address) | null = null;

  private readonly settings: ListSettings;
  private readonly columns: number;
  private readonly margin: number;
  private readonly horizontal: boolean;
  private readonly view = new Node('view');
  private readonly content = new Node('content');
  private readonly scroller: Scroller;

  private shownItems: readonly Item[] = [];
  /** The component of each item. */
  private kinds: readonly ComponentDefinition[] = [];
  /** Lengths of the rows, each with the gap after it. */
  private rows = new RowLengths([]);
  private readonly shown = new Map<number, Cell>();
  private readonly spares = new Map<ComponentDefinition, Cell[]>();
  private readonly cells = new WeakMap<UIObject, Cell>();

  private position = 0;
  /** Where it was when `scroll` was last heard. */
  private announced = 0;
  private isArranging = false;
  private again = false;
  /** A dirty flag: the cells in view have to be rendered anew. */
  private isStale = false;

  private readonly selection = new Set<number>();
  private showsSelection: boolean;
  private tapped: Cell | null = null;

  constructor(settings: ListSettings) {
    super();
    this._isSolid = true;
    this._pushes = true;
    this.settings = settings;
    this.horizontal = !!settings.horizontal;
    this.columns = settings.columns ?? 1;
    this.margin = settings.margin ?? 0;
    this.showsSelection = !!settings.select;
    this.node.add(this.view);
    this.view.add(this.content);
    this.view.clip = true;
    this.content.on('tap', this.onCellTap, this);
    this.scroller = this.makeScroller();
  }

  /**
   * What it shows. Writing them, also the same ones, renders every cell in view before the write returns and keeps the place it
   * is scrolled to as far as there are items; [] takes all cells away.
   */
  get items(): readonly Item[] {
    return this.shownItems;
  }
  set items(value: readonly Item[]) {
    this.shownItems = value;
    for (const index of this.selection) if (index >= value.length) this.selection.delete(index);
    this.refresh();
  }

  /** Writing it makes the numbers from 0 on its items, for cells that need no more. */
  get count(): number {
    return this.items.length;
  }
  set count(value: number) {
    const numbers = Array.from({ length: Math.max(0, Math.floor(value) || 0) }, (_, index) => index);
    this.items = numbers as Item[];
  }

  /** The default cell's component, for `setClass`. */
  get cellAddress(): Address {
    return this.settings.definition.address;
  }

  /** Renders the cells in view again. */
  refresh(): void {
    if (!this.alive) return;
    this.isStale = true;
    this.arrange();
  }

  /** The cell that shows the item now; null when it has none. Right after a scroll at once, too. */
  cellAt<T extends UIPanel = UIPanel>(index: number): T | null {
    return (this.shown.get(index)?.object ?? null) as T | null;
  }

  /** The item that the cell shows now, −1 for a cell of another list. */
  indexOf(cell: UIObject): number {
    return this.cells.get(cell)?.index ?? -1;
  }

  // Scrolling

  /** The shortest way to show the whole cell; `smooth` takes 0.3 s. Any index beyond the ends counts as the last or first. */
  scrollTo(index: number, smooth = false): void {
    if (!this.count) return;
    const row = Math.floor(Math.max(0, Math.min(this.count - 1, index)) / this.columns);
    this.scrollBy(() => {
      const start = this.rows.before(row);
      const end = start + this.rows.of(row) - this.gap + this.margin * 2;
      return Math.min(start, Math.max(this.position, end - this.viewLength));
    }, smooth);
  }
  scrollToEnd(smooth = false): void {
    this.scrollBy(() => this.limit, smooth);
  }

  /** How far it is scrolled. Writing moves it at once and ends every other motion; it may be tweened. */
  get scrolled(): number {
    return this.position;
  }
  set scrolled(value: number) {
    this.scroller.stop();
    this.moveTo(this.inRange(value));
  }

  /** False: no finger scrolls it, and one that does has to let go. Taps go on. */
  get scrollable(): boolean {
    return this.scroller.enabled;
  }
  set scrollable(value: boolean) {
    this.scroller.enabled = value;
  }

  /** Free space between cells. */
  get gap(): number {
    return this.settings.gap ?? 0;
  }

  /** Makes the list as long as its cells need, but not longer than so many rows; the others scroll. */
  fitCells(mostRows = Number.POSITIVE_INFINITY): void {
    // Cells that come into view may be longer than assumed.
    for (let round = 0; round < mostRounds; round++) {
      const change = this.lengthOfRows(Math.min(mostRows, this.rows.count)) - this.viewLength;
      if (!change) return;
      this._growBy(this.horizontal ? change : 0, this.horizontal ? 0 : change);
    }
  }

  /**
   * Makes spare default cells, unseen, until there are that many: the next filling is then quick. They come so many seconds after
   * one another, so that nothing stutters meanwhile.
   */
  warm(spare: number, pause: number): void {
    const { definition } = this.settings;
    const spares = this.sparesOf(definition);
    const makeOne = () => spares.length < spare && spares.push(this.makeCell(definition));
    for (let cell = 0; cell < spare; cell++) scheduler.after(cell * pause, makeOne, this);
  }

  // Selection

  /** The selected item, the first of several; −1 none. Kept by item, shown by its cell's `selected`. No event. */
  get selectedIndex(): number {
    return this.selection.size ? Math.min(...this.selection) : -1;
  }
  set selectedIndex(value: number) {
    this.selection.clear();
    if (value >= 0 && value < this.count) this.selection.add(value);
    this.showSelection();
  }
  selectAll(on: boolean): void {
    this.selection.clear();
    for (let index = 0; on && index < this.count; index++) this.selection.add(index);
    this.showSelection();
  }

  // For the kit

  override _childResized(child: UIObject): void {
    const cell = this.cells.get(child);
    if (cell && this.shown.get(cell.index) === cell) this.arrange();
  }

  override _release(child: UIObject): void {
    const cell = this.cells.get(child);
    if (!cell) return;
    this.cells.delete(child);
    if (this.shown.get(cell.index) === cell) this.shown.delete(cell.index);
    const spares = this.sparesOf(cell.definition);
    if (spares.includes(cell)) spares.splice(spares.indexOf(cell), 1);
  }

  protected override _resized(): void {
    const { width, height } = this;
    const [x, y] = this.horizontal ? [0, overhang] : [overhang, 0];
    this.view.anchorX = x / (width + x * 2) || 0;
    this.view.anchorY = 1 - (y / (height + y * 2) || 0);
    this.view.width = width + x * 2;
    this.view.height = height + y * 2;
    this.arrange();
  }

  /** Cells that wait for an item lie nowhere, so nothing else ends them. */
  override _ended(): void {
    super._ended();
    for (const cells of this.spares.values()) for (const { object } of cells.slice()) object.destroy();
  }

  // Arranging: the one place where cells are given out and put in theirs

  private arrange(): void {
    if (!this.alive) return;
    this.again = true;
    if (this.isArranging) return;
    this.isArranging = true;
    for (let round = 0; this.again && round < mostRounds; round++) {
      this.again = false;
      this.arrangeOnce();
    }
    this.isArranging = false;
    this.putSparesAway();
    if (this.position === this.announced) return;
    this.announced = this.position;
    this.emit('scroll');
  }

  private arrangeOnce(): void {
    const rendersAll = this.isStale;
    this.isStale = false;
    if (rendersAll) this.measureItems();
    if (!this.scroller.isMoving) this.position = this.inRange(this.position);

    const { rows } = this;
    const first = this.renderer ? rows.at(this.position - this.margin) : 0;
    const end = this.renderer ? this.position - this.margin + this.viewLength : Number.POSITIVE_INFINITY;
    let start = rows.before(first);
    let last = first;
    while (last < rows.count && (last === first || start < end)) start += rows.of(last++);
    this.takeBack(first * this.columns, last * this.columns);

    start = rows.before(first);
    for (let row = first; row < last; row++) {
      this.fillRow(row, start, rendersAll);
      if (this.again && this.isStale) return;
      start += rows.of(row);
    }
    this.showPosition();
  }

  /** Which component each item has now, and how long its row is likely to be. */
  private measureItems(): void {
    const { items, count, columns, rows: before, kinds: kindsBefore } = this;
    const kinds = items.map((item, index) => this.definitionFor(item, index));
    const lengths: number[] = [];
    for (let start = 0; start < count; start += columns) {
      const row = start / columns;
      let isSame = row < before.count;
      let length = 0;
      for (let index = start; index < Math.min(count, start + columns); index++) {
        isSame &&= kinds[index] === kindsBefore[index];
        length = Math.max(length, this.lengthOf(sizeOf(kinds[index]!.root)));
      }
      // What its cells have grown to is a better guess than their description.
      lengths.push(isSame ? before.of(row) : length + this.gap);
    }
    this.kinds = kinds;
    this.rows = new RowLengths(lengths);
  }

  private definitionFor(item: Item, index: number): ComponentDefinition {
    const component = this.cellFor && findItem(this.cellFor(item, index));
    return component instanceof ComponentDefinition ? component : this.settings.definition;
  }

  /** Cells of items outside the range, or whose component has changed, serve others. */
  private takeBack(from: number, to: number): void {
    for (const cell of [...this.shown.values()]) {
      const { index, definition } = cell;
      if (index >= from && index < to && this.kinds[index] === definition) continue;
      this.shown.delete(index);
      cell.index = -1;
      this.sparesOf(definition).push(cell);
    }
  }

  private fillRow(row: number, start: number, rendersAll: boolean): void {
    let length = 0;
    for (let column = 0; column < this.columns; column++) {
      const index = row * this.columns + column;
      if (index >= this.kinds.length) break;
      const known = this.shown.get(index);
      const cell = known ?? this.giveCell(index);
      if (!known || rendersAll) this.render(cell);
      length = Math.max(length, this.lengthOf(cell.object));
      this.place(cell, column, start);
    }
    const change = length + this.gap - this.rows.of(row);
    if (!change) return;
    this.rows.set(row, length + this.gap);
    // What the player looks at stays where it is.
    if (start + this.margin < this.position) this.position += change;
    this.again = true;
  }

  private giveCell(index: number): Cell {
    const definition = this.kinds[index]!;
    const cell = this.sparesOf(definition).pop() ?? this.makeCell(definition);
    cell.index = index;
    cell.object.visible = true;
    this.shown.set(index, cell);
    if (cell.object.node.parent !== this.content) this.content.add(cell.object.node);
    return cell;
  }

  private render(cell: Cell): void {
    if (this.showsSelection) this.showSelected(cell);
    try {
      this.renderer?.(this.items[cell.index]!, cell.object, cell.index);
    } catch (error) {
      host.reportError(error);
    }
  }

  private place({ object }: Cell, column: number, start: number): void {
    const { horizontal, columns, gap } = this;
    const isCentred = !!this.settings.center;
    const spare = isCentred && horizontal ? Math.max(0, this.width - this.lengthOfRows(this.rows.count)) : 0;
    const along = this.margin + start + spare / 2;
    const breadth = horizontal ? object.height : object.width;
    const all = (isCentred && !horizontal ? Math.min(columns, this.count) : columns) * (breadth + gap) - gap;
    const across = ((horizontal ? this.height : this.width) - all) / 2 + column * (breadth + gap);
    object.x = horizontal ? along : across;
    object.y = horizontal ? across : along;
  }

  private makeCell(definition: ComponentDefinition): Cell {
    const object = this.settings.make(definition);
    const cell: Cell = { object, definition, index: -1 };
    object._holder = this;
    object._isSolid = true;
    object.node.on('tap', () => {
      this.tapped = cell;
    });
    this.cells.set(object, cell);
    return cell;
  }

  private sparesOf(definition: ComponentDefinition): Cell[] {
    let cells = this.spares.get(definition);
    if (!cells) {
      cells = [];
      this.spares.set(definition, cells);
    }
    return cells;
  }

  private putSparesAway(): void {
    for (const cells of this.spares.values()) for (const { object } of cells) object.node.detach();
  }

  // Places

  private get viewLength(): number {
    return this.lengthOf(this);
  }

  private lengthOf(size: { width: number; height: number }): number {
    return this.horizontal ? size.width : size.height;
  }

  /** Length of the first rows, including the margins. */
  private lengthOfRows(count: number): number {
    return count && this.rows.before(count) - this.gap + this.margin * 2;
  }

  private get limit(): number {
    return Math.max(0, this.lengthOfRows(this.rows.count) - this.viewLength);
  }

  private inRange(position: number): number {
    return Math.max(0, Math.min(this.limit, position)) || 0;
  }

  private moveTo(position: number): void {
    this.position = position;
    this.arrange();
  }

  /** Cells that come into view may change what is the right place, so it is looked for until it stays. */
  private scrollBy(placeToGo: () => number, smooth: boolean): void {
    this.scroller.stop();
    const go = () => {
      for (let round = 0; round < mostRounds; round++) {
        const place = this.inRange(placeToGo());
        if (place === this.position) return;
        this.moveTo(place);
      }
    };
    if (smooth) this.scroller.glideTo(() => this.inRange(placeToGo()), 0.3, go);
    else go();
  }

  private showPosition(): void {
    if (this.horizontal) this.content.x = -this.position;
    else this.content.y = this.position;
  }

  private makeScroller(): Scroller {
    const list = this;
    return new Scroller(this.node, this.horizontal ? 'x' : 'y', {
      get position() {
        return list.position;
      },
      set position(value) {
        list.moveTo(value);
      },
      get limit() {
        return list.limit;
      },
    });
  }

  // Taps and selection

  private onCellTap(touch: NodeTouch): void {
    const cell = this.tapped;
    this.tapped = null;
    if (!cell) return;
    this.selectByTap(cell.index);
    this.emit('celltap', this.items[cell.index], cell.object, touch);
  }

  private selectByTap(index: number): void {
    const { select } = this.settings;
    if (!select || index < 0) return;
    if (select === 'one') this.selection.clear();
    if (select === 'many' && this.selection.has(index)) this.selection.delete(index);
    else this.selection.add(index);
    this.showSelection();
  }

  private showSelection(): void {
    this.showsSelection = true;
    for (const cell of this.shown.values()) this.showSelected(cell);
  }

  private showSelected({ object, index }: Cell): void {
    object.controller('selected')?.showQuietly(this.selection.has(index) ? 1 : 0);
  }
}
