import type { Node } from '../tree/Node';

/** A cell and the row that it shows. */
export interface Slot {
  readonly cell: Node;
  /** -1 until it has shown a row. */
  index: number;
  /** It must be rendered again. */
  stale: boolean;
}

/** The cells of a list: neighbours in row order, reused as the list scrolls. */
export class Cells {
  #slots: Slot[] = [];
  #spare: Node[] = [];
  #first = 0;

  constructor(
    private readonly content: Node,
    private readonly make: () => Node,
    private readonly place: (cell: Node, index: number) => void,
  ) {}

  get slots(): readonly Slot[] {
    return this.#slots;
  }

  at(index: number): Slot | undefined {
    return this.#slots[index - this.#first];
  }

  /** Ensures `count` cells for the rows from `first` on. Rows that stay keep their cells. */
  have(first: number, count: number): void {
    const slots = this.#slots;
    const shift = first - this.#first;
    this.#first = first;
    if (Math.abs(shift) < slots.length) this.#turn(shift);
    while (slots.length > count) this.#spare.push(this.content.removeChild(slots.pop()!.cell));
    while (slots.length < count) {
      const cell = this.take();
      slots.push({ cell, index: -1, stale: true });
      this.content.addChild(cell);
    }
    for (const [i, slot] of slots.entries()) {
      if (slot.index === first + i) continue;
      slot.index = first + i;
      slot.stale = true;
      this.place(slot.cell, slot.index);
    }
  }

  /** Puts all cells where they belong now. */
  placeAll(): void {
    for (const { cell, index } of this.#slots) this.place(cell, index);
  }

  /** After scrolling, moves the cells that left one end to the other. */
  #turn(shift: number): void {
    const slots = this.#slots;
    for (let i = 0; i < shift; i++) {
      slots.push(slots.shift()!);
      this.content.setChildIndex(slots.at(-1)!.cell, slots.length - 1);
    }
    for (let i = 0; i > shift; i--) {
      slots.unshift(slots.pop()!);
      this.content.setChildIndex(slots[0].cell, 0);
    }
  }

  /** An unused cell. */
  take(): Node {
    return this.#spare.pop() ?? this.make();
  }

  give(cell: Node): void {
    this.#spare.push(cell);
  }

  clear(): void {
    for (const cell of [...this.#spare, ...this.#slots.map(slot => slot.cell)]) cell.destroy();
    this.#slots = [];
    this.#spare = [];
  }
}
