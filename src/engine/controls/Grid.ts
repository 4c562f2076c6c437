import { clamp, type Point, type Size } from '../base/geometry';

interface GridOptions {
  /** True when the lines are stacked vertically. */
  vertical: boolean;
  cell: Size;
  gapX: number;
  gapY: number;
  /** Cells in a line. */
  across: number;
}

/** The geometry of a list: lines of equal cells, in the direction of scrolling. */
export class Grid {
  /** The distance between two lines. */
  readonly step: number;
  readonly across: number;
  readonly #line: number;

  constructor(private readonly options: GridOptions) {
    const { vertical, cell, gapX, gapY, across } = options;
    this.across = across;
    this.#line = vertical ? cell.height : cell.width;
    // A negative gap as large as a cell would make an infinite number of lines fit.
    this.step = Math.max(1, this.#line + (vertical ? gapY : gapX));
  }

  place(index: number): Point {
    const { vertical, cell, gapX, gapY, across } = this.options;
    const line = Math.floor(index / across);
    const seat = index % across;
    const [column, row] = vertical ? [seat, line] : [line, seat];
    return { x: column * (cell.width + gapX), y: row * (cell.height + gapY) };
  }

  /** The line of a cell, as a distance from the first. */
  lineOf(index: number): number {
    return Math.floor(index / this.options.across) * this.step;
  }

  /** The size that a number of cells takes. */
  size(count: number): Size {
    const { vertical, cell, gapX, gapY, across } = this.options;
    if (!count) return { width: 0, height: 0 };
    const lines = Math.ceil(count / across);
    const seats = Math.min(count, across);
    const [columns, rows] = vertical ? [seats, lines] : [lines, seats];
    return {
      width: columns * (cell.width + gapX) - gapX,
      height: rows * (cell.height + gapY) - gapY,
    };
  }

  /**
   * The first cell and the number of cells for a viewport at `value`. The number of lines does not depend on the
   * position, so that scrolling creates and destroys no cells.
   */
  window(value: number, length: number, count: number): { first: number; shown: number } {
    const { across } = this.options;
    const lines = Math.ceil((length + this.#line) / this.step);
    const shown = Math.min(count, lines * across);
    const last = Math.max(0, Math.ceil(count / across) - lines);
    const line = Math.floor((value - this.#line) / this.step) + 1;
    const first = clamp(0, last, line) * across;
    return { first, shown: Math.min(shown, count - first) };
  }
}

/** How many sizes fit into a length. */
export const fitting = (length: number, size: number, gap: number): number =>
  Math.max(1, Math.floor((length + gap + 0.001) / Math.max(1, size + gap)));
