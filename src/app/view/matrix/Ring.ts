import { type Node, tweens } from '#engine';

/** An angle in degrees as the same angle from -180 to 180. */
const shortest = (degrees: number): number => degrees - 360 * Math.round(degrees / 360);

/** Keeps the children of a box on the ellipse inside it. At an item's home offset it stands at the bottom, in front. */
export class Ring {
  readonly items: readonly Node[];
  isTurning = false;
  private degrees = 0;

  /** `scaleAt` gets 0 at the top of the ellipse and 1 at its bottom. `stepMs` is the time from one item to the next. */
  constructor(
    private readonly box: Node,
    private readonly scaleAt: (depth: number) => number,
    private readonly stepMs: number,
  ) {
    this.items = [...box.children];
  }

  get offset(): number {
    return this.degrees;
  }

  set offset(degrees: number) {
    this.degrees = degrees;
    const { box, items } = this;
    for (const [i, item] of items.entries()) {
      const angle = ((i * this.step + 90 + degrees) * Math.PI) / 180;
      const depth = (Math.sin(angle) + 1) / 2;
      item.moveTo((box.width * (Math.cos(angle) + 1)) / 2, box.height * depth);
      item.setScale(this.scaleAt(depth));
    }
    for (const [i, item] of [...items].sort((a, b) => a.y - b.y).entries()) box.setChildIndex(item, i);
  }

  /** The item that is nearest to the front. */
  get frontIndex(): number {
    return this.wrap(Math.round(-this.degrees / this.step));
  }

  wrap(index: number): number {
    const count = this.items.length;
    return ((index % count) + count) % count;
  }

  jumpTo(index: number): void {
    this.stop();
    this.offset = this.homeOf(index);
  }

  /** Turns the short way round. */
  turnTo(index: number, done?: () => void): void {
    this.stop();
    const offset = this.homeOf(index);
    const way = shortest(offset - this.degrees);
    this.degrees = offset - way;
    this.isTurning = true;
    tweens.to(this as Ring, { offset }, (Math.abs(way) / this.step) * this.stepMs, {
      done: () => {
        this.isTurning = false;
        done?.();
      },
    });
  }

  stop(): void {
    tweens.clearAll(this);
    this.isTurning = false;
  }

  private get step(): number {
    return 360 / this.items.length;
  }

  private homeOf(index: number): number {
    return this.wrap(-index) * this.step;
  }
}
