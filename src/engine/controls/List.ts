import type { Size } from '../base/geometry';
import { type Callback, callBack } from '../base/Handler';
import { log } from '../base/log';
import { idle } from '../input/near';
import type { Pointer } from '../input/Pointer';
import { rows } from '../input/subjects';
import { layouts } from '../time';
import { moveCorner } from '../tree/margins';
import type { Node } from '../tree/Node';
import { Cells } from './Cells';
import { type CellKind, cellMaker } from './cellMaker';
import { fitting, Grid } from './Grid';
import { Scroller } from './Scroller';

/**
 * Shows the items of an array in equal cells, which exist only for what is in view and are reused. Changes
 * are drawn at the end of the step, or as soon as a cell is requested or touched.
 *
 * Events: `tap` with index and cell, also on the selected cell; `rendered` after cells were filled; `scroll`.
 */
export class List extends Scroller {
  /** Called on each change of the selected index, by tap or by code. */
  selectHandler: Callback<[index: number]> = null;
  /** Whether a tap on a cell selects it. In a bar of one line, a cell that is cut off comes wholly into view. */
  selectEnable = false;

  #items: unknown[] = [];
  #render: Callback<[cell: Node, index: number]> = null;
  #make: (() => Node) | null = null;
  readonly #cells = new Cells(
    this.content,
    () => this.#make!().on('click', this, this.#tap),
    (cell, index) => this.#place(cell, index),
  );
  #cellSize: Size | null = null;
  #gapX = 0;
  #gapY = 0;
  #columns = 0;
  #rows = 0;
  #selected = -1;
  /** The cached geometry; reset when a size, a gap or the number of columns changes. */
  #grid: Grid | null = null;
  /** The geometry with which the cells were last placed. */
  #placed: Grid | null = null;
  #dirty = false;

  constructor() {
    super();
    idle.set(this, () => !this.selectEnable && !this.hasListener('tap'));
  }

  // --- Cells -------------------------------------------------------------------------------

  set cell(kind: CellKind) {
    this.#cells.clear();
    this.#make = cellMaker(kind);
    this.#cellSize = null;
    this.fit();
  }

  /** Fills a cell, which may have shown another item before. */
  set renderHandler(handler: Callback<[cell: Node, index: number]>) {
    this.#render = handler;
    this.redraw();
  }

  /** The cells in row order. */
  get cells(): readonly Node[] {
    this.#settle();
    return this.#cells.slots.map(slot => slot.cell);
  }

  /** The cell that shows an item; nothing where it is out of view. */
  getCell<T extends Node = Node>(index: number): T | undefined {
    this.#settle();
    return this.#cells.at(index)?.cell as T | undefined;
  }

  get gapX(): number {
    return this.#gapX;
  }
  set gapX(gap: number) {
    this.#gapX = gap;
    this.fit();
  }

  get gapY(): number {
    return this.#gapY;
  }
  set gapY(gap: number) {
    this.#gapY = gap;
    this.fit();
  }

  /** Columns in view: as many as fit, unless a number was set. */
  get columns(): number {
    return this.#vertical ? this.#across : this.#linesInView;
  }
  set columns(columns: number) {
    this.#columns = columns;
    this.fit();
  }

  /** Rows in view: as many as fit, unless a number was set. */
  get rows(): number {
    return this.#vertical ? this.#linesInView : this.#across;
  }
  set rows(rows: number) {
    this.#rows = rows;
    this.fit();
  }

  // --- Items -------------------------------------------------------------------------------

  /** The list keeps the array itself. Setting one starts at the top. */
  get array(): unknown[] {
    return this.#items;
  }
  set array(items: unknown[] | null) {
    this.#items = items ?? [];
    this.redraw();
    this.stopDrag();
    this.scrollBar.value = 0;
  }

  /** Shows other items without moving. */
  update(items: unknown[] | null): void {
    this.#items = items ?? [];
    this.redraw();
  }

  /** Fills all cells anew, also where the array itself was changed. */
  redraw(): void {
    if (this.#selected >= this.#items.length) this.#selected = -1;
    for (const slot of this.#cells.slots) slot.stale = true;
    this.fit();
  }

  redrawItem(index: number): void {
    const slot = this.#cells.at(index);
    if (!slot) return;
    slot.stale = true;
    this.#soon();
  }

  getItem<T>(index: number): T | undefined {
    return this.#items[index] as T | undefined;
  }

  setItem(index: number, item: unknown): void {
    if (!(index in this.#items)) return;
    this.#items[index] = item;
    this.redrawItem(index);
  }

  insertItem(index: number, item: unknown): void {
    this.#items.splice(index, 0, item);
    this.redraw();
  }

  deleteItem(index: number): void {
    if (!(index in this.#items)) return;
    this.#items.splice(index, 1);
    this.redraw();
  }

  // --- Selection ---------------------------------------------------------------------------

  /** -1 is none. */
  get selectedIndex(): number {
    return this.#selected;
  }
  set selectedIndex(index: number) {
    if (index === this.#selected) return;
    this.selectQuietly(index);
    callBack(this.selectHandler, index);
  }

  /** Sets the index without calling the handler, as when a tab is rejected. */
  selectQuietly(index: number): void {
    const before = this.#selected;
    this.#selected = index;
    this.redrawItem(before);
    this.redrawItem(index);
  }

  get selectedItem(): unknown {
    return this.#items[this.#selected];
  }

  #tap(pointer: Pointer): void {
    const slot = this.#cells.slots.find(({ cell }) => cell === pointer.currentTarget);
    if (!slot) return;
    const { cell, index } = slot;
    if (this.selectEnable) {
      if (this.#across === 1) this.scrollIntoView(index);
      this.selectedIndex = index;
    }
    this.emit('tap', index, cell);
  }

  // --- Scrolling ---------------------------------------------------------------------------

  /** Scrolls an item to the start of the viewport, or as near as the end allows. Its cell is rendered at once. */
  scrollTo(index: number): void {
    this.scrollBar.value = this.#lineOf(index);
    this.#settle();
  }

  /** Scrolls only as far as needed to show an item whole. */
  scrollIntoView(index: number): void {
    const { scrollBar } = this;
    const start = this.#lineOf(index);
    const end = start + (this.#vertical ? this.#measure().height : this.#measure().width);
    const length = this.#vertical ? this.height : this.width;
    scrollBar.value = Math.min(start, Math.max(scrollBar.value, end - length));
    this.#settle();
  }

  tweenTo(index: number, ms: number): void {
    this.scrollBar.tweenTo(this.#lineOf(index), ms);
  }

  /** After scrolling: cells that came into view are rendered before the next frame. */
  protected override moved(): void {
    if (this.#dirty) return;
    this.#dirty = true;
    this.#settle();
  }

  // --- Layout ------------------------------------------------------------------------------

  get #vertical(): boolean {
    return this.direction !== 'horizontal';
  }

  #lineOf(index: number): number {
    return this.#make ? this.#plan.lineOf(index) : 0;
  }

  /** Cells in a line. */
  get #across(): number {
    const requested = this.#vertical ? this.#columns : this.#rows;
    return requested || this.#fitting(this.#vertical ? 'width' : 'height') || 1;
  }

  get #linesInView(): number {
    const requested = this.#vertical ? this.#rows : this.#columns;
    return (
      this.#fitting(this.#vertical ? 'height' : 'width') || requested || Math.ceil(this.#items.length / this.#across)
    );
  }

  /** How many cells fit into a size that the list was given; 0 where it was given none. */
  #fitting(size: 'width' | 'height'): number {
    if (!this.#make || !(size === 'width' ? this.hasOwnWidth : this.hasOwnHeight)) return 0;
    return fitting(this[size], this.#measure()[size], size === 'width' ? this.#gapX : this.#gapY);
  }

  get #plan(): Grid {
    if (!this.#grid)
      this.#grid = new Grid({
        vertical: this.#vertical,
        cell: this.#measure(),
        gapX: this.#gapX,
        gapY: this.#gapY,
        across: this.#across,
      });
    return this.#grid;
  }

  protected override contentSize(): Size {
    return this.#make && this.#items.length ? this.#plan.size(this.#items.length) : { width: 0, height: 0 };
  }

  /** Without a size of its own the list shows the lines that were requested, else all of them. */
  protected override naturalSize(): Size {
    const size = super.naturalSize();
    const lines = this.#vertical ? this.#rows : this.#columns;
    if (!lines || !this.#make) return size;
    const window = this.#plan.size(lines * this.#plan.across);
    return this.#vertical ? { ...size, height: window.height } : { ...size, width: window.width };
  }

  protected override fit(): void {
    this.#grid = null;
    super.fit();
    this.#soon();
  }

  #soon(): void {
    this.#dirty = true;
    layouts.call(this, this.#settle);
  }

  #settle(): void {
    if (!this.#dirty || this.destroyed) return;
    this.#dirty = false;
    this.#arrange();
    this.#fill();
  }

  /** Ensures and places a cell for each item in view. */
  #arrange(): void {
    const count = this.#make ? this.#items.length : 0;
    if (!count) {
      this.#cells.have(0, 0);
      return;
    }
    const grid = this.#plan;
    const length = this.#vertical ? this.height : this.width;
    const { first, shown } = grid.window(this.scrollBar.value, length, count);
    this.#cells.have(first, shown);
    if (grid !== this.#placed) this.#cells.placeAll();
    this.#placed = grid;
  }

  #fill(): void {
    let filled = false;
    for (const slot of [...this.#cells.slots]) {
      // A handler may have changed or destroyed the list.
      if (!slot.stale || this.#cells.at(slot.index) !== slot || slot.index >= this.#items.length) continue;
      slot.stale = false;
      filled = true;
      rows.set(slot.cell, this.#items[slot.index]);
      this.fillCell(slot.cell, slot.index);
    }
    if (filled) this.emit('rendered');
  }

  protected fillCell(cell: Node, index: number): void {
    callBack(this.#render, cell, index);
  }

  #place(cell: Node, index: number): void {
    const { x, y } = this.#plan.place(index);
    moveCorner(cell, x, y);
  }

  /** All cells are as large as the first one made. */
  #measure(): Size {
    if (!this.#cellSize) {
      const cell = this.#cells.take();
      const width = cell.width * Math.abs(cell.scaleX);
      const height = cell.height * Math.abs(cell.scaleY);
      this.#cells.give(cell);
      if (!width || !height) log.error('the cells of a list have no size', this.name);
      this.#cellSize = { width: width || 100, height: height || 100 };
    }
    return this.#cellSize;
  }

  override destroy(): void {
    this.#cells.clear();
    super.destroy();
  }
}
