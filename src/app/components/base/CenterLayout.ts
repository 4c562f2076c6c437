import { List, type Node, type Point, Script } from '#engine';

/** Between two cells where the list has no gap of its own. */
const GAP = 6;

/** Centres the cells of a list that has room for more of them. */
export class CenterLayout extends Script {
  /** The size of a cell; 0 takes it from the first one. */
  ColumnWidth = 0;
  RowHeight = 0;
  HorizontalGap = GAP;
  VerticalGap = GAP;

  /** Centres the cells of a list anew. */
  static refresh(list: Node): void {
    list.getScript(CenterLayout)?.layOut();
  }

  override onAwake(): void {
    this.owner.on('rendered', this, this.layOut);
    this.owner.on('resize', this, this.layOut);
    this.layOut();
  }

  private layOut(): void {
    const list = this.owner;
    if (!(list instanceof List)) return;
    const [first] = list.cells;
    if (!first) return;
    const width = this.ColumnWidth || first.width;
    const height = this.RowHeight || first.height;
    const stepX = width + (list.gapX || this.HorizontalGap || GAP);
    const stepY = height + (list.gapY || this.VerticalGap || GAP);
    const across = { room: list.width, size: width, step: stepX };
    const down = { room: list.height, size: height, step: stepY };
    const count = list.array.length;
    const { columns, rows } = list;

    if (columns > 1 && rows > 1) {
      const lines = Math.ceil(count / columns);
      const top = startOf(down, lines);
      if (!top) return;
      this.place(index => {
        const row = Math.floor(index / columns);
        const left = startOf(across, Math.min(columns, count - row * columns));
        return { x: left + (index % columns) * stepX, y: top + row * stepY };
      });
    } else if (columns > 1) {
      const left = startOf(across, count);
      this.place((index, cell) => ({
        x: left ? left + index * stepX : cell.x,
        y: (list.height - cell.height * cell.scaleY) / 2,
      }));
    } else if (rows > 1) {
      const top = startOf(down, count);
      this.place((index, cell) => ({
        x: (list.width - cell.width * cell.scaleX) / 2,
        y: top ? top + index * stepY : cell.y,
      }));
    }
  }

  private place(at: (index: number, cell: Node) => Point): void {
    const list = this.owner as List;
    for (let index = 0; index < list.array.length; index++) {
      const cell = list.getCell(index);
      if (!cell) continue;
      const { x, y } = at(index, cell);
      cell.moveTo(x, y);
    }
  }
}

interface Line {
  room: number;
  size: number;
  step: number;
}

/** Where a line of cells begins so that it stands in the middle; 0 where there is no room to spare. */
function startOf({ room, size, step }: Line, count: number): number {
  const total = size + (count - 1) * step;
  return total >= room ? 0 : Math.round(room / 2 - Math.round(total / 2));
}
