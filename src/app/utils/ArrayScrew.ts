import { Direction } from '#enums/Direction';

const { Right, Up, Left, Down } = Direction;

const WAYS = {
  [Right]: { dx: 1, dy: 0, next: Up },
  [Up]: { dx: 0, dy: 1, next: Left },
  [Left]: { dx: -1, dy: 0, next: Down },
  [Down]: { dx: 0, dy: -1, next: Right },
} as const;

/** A walk over cells in a square spiral: the first cell, then ring after ring around it. */
export class ArrayScrew {
  x: number;
  y: number;
  private ring = 0;
  private direction: keyof typeof WAYS = Right;

  constructor(
    private readonly originX: number,
    private readonly originY: number,
    private readonly lastRing: number,
  ) {
    this.x = originX;
    this.y = originY;
  }

  /** False once the last ring is complete. */
  get isNext(): boolean {
    return this.ring <= this.lastRing;
  }

  nextPos(): void {
    const { dx, dy, next } = WAYS[this.direction];
    this.x += dx;
    this.y += dy;
    const distance = dx * (this.x - this.originX) + dy * (this.y - this.originY);
    if (this.direction !== Right) {
      if (distance === this.ring) this.direction = next;
    } else if (distance > this.ring) {
      this.ring++;
      this.direction = next;
    }
  }
}

/** The same over a grid, from its middle outwards. It also leaves the grid: the cells to use are those in range. */
export class TileScrew extends ArrayScrew {
  constructor(
    private readonly columns: number,
    private readonly lines: number,
  ) {
    super(Math.floor(columns / 2), Math.floor(lines / 2), Math.ceil(columns / 2));
  }

  get isRange(): boolean {
    return this.x >= 0 && this.x < this.columns && this.y >= 0 && this.y < this.lines;
  }
}
